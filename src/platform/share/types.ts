export interface ShareContent {
  message: string;
  title?: string;
}

/** Opens the system's share sheet: true once a target was chosen, false when the member closed it. */
export type Share = (content: ShareContent) => Promise<boolean>;
