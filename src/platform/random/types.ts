/** Cryptographically secure and synchronous. */
export interface Random {
  bytes(count: number): Uint8Array;
  uuid(): string;
}
