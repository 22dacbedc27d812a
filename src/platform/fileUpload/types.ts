export interface FileUpload {
  address: string;
  /** Local address of the file, as the picker gave it. */
  uri: string;
  headers: Record<string, string>;
  /** Milliseconds. */
  timeout?: number;
}

export interface FileUploadAnswer {
  status: number;
  headers: Record<string, string>;
  body: string;
}

/** Posts a file's bytes as the raw body. Resolves with any answer, rejects when none came. */
export type UploadFile = (upload: FileUpload) => Promise<FileUploadAnswer>;
