/** Seals texts under a key of 16 characters. Every sealing takes a fresh random value, so equal texts differ when sealed. */
export interface Cipher {
  seal(text: string, key: string): Promise<string>;
  /** Rejects what another key sealed and what was changed since. */
  open(sealed: string, key: string): Promise<string>;
}
