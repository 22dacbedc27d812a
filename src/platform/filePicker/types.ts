export interface PickedFile {
  uri: string;
  /** MIME type, as the system tells it. */
  type?: string;
  fileSize?: number;
  fileName?: string;
  width?: number;
  height?: number;
}

export interface FilePickerOptions {
  media: 'photo' | 'video' | 'mixed';
  /** How many files may be picked; 0 is any number, 1 when left out. */
  limit?: number;
  /** Compression of pictures, 0 to 1. */
  quality?: number;
}

export interface FilePicker {
  /** Opens the gallery. Resolves with nothing when the member cancels. */
  pick(options: FilePickerOptions): Promise<PickedFile[] | undefined>;
}
