/** A target in the one routing vocabulary of push messages, the inbox, links and QR codes. */
export interface RedirectData {
  type: string;
  action: string;
  data?: unknown;
}
