export interface VideoPicture {
  uri: string;
  width: number;
  height: number;
}

/** A picture of the beginning of a video. Rejects when none can be made. */
export type GetVideoFrame = (address: string) => Promise<VideoPicture>;
