export interface Hmac {
  /** HMAC-SHA256 in hexadecimal. */
  sha256(key: string, text: string): Promise<string>;
}
