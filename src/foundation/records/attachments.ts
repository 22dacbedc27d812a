/** A photo or video that a form holds until it is uploaded. */
export interface AttachedMediaFileType {
  id: string;
  uri: string;
  /** Bytes. */
  size: number;
  type: 'image' | 'video';
  /** The MIME type; missing when the picker didn't tell it. */
  mineType?: string;
}

export interface MediaKindLimitation {
  /** Megabytes. */
  minSize?: number;
  maxSize?: number;
  maxCount?: number;
  minSizeMessage?: string;
  maxSizeMessage?: string;
  maxCountMessage?: string;
}

/** What a form accepts. A limit of 0 is none; a message takes the place of the built-in text of its check. */
export interface MediaUploadLimitation {
  image?: MediaKindLimitation;
  video?: MediaKindLimitation;
  /** All files together. */
  total?: {
    maxCount?: number;
    maxSize?: number;
    /** MIME types. */
    acceptTypes?: readonly string[];
    maxCountMessage?: string;
    maxSizeMessage?: string;
    acceptTypeMessage?: string;
  };
}
