/** In what the four clients differ. */
export interface ClientRules {
  /** Bodies carry the app's `client_id` and `client_secret`. */
  sendsCredentials: boolean;
  /** A guest's refusal is the caller's business; elsewhere it ends the session like a member's. */
  leavesGuestsAlone: boolean;
  /** A 400 can say that the account is blocked, which ends the session. */
  blocksAccounts: boolean;
  /** The caller of a forbidden request gets the server's own fields, not just a message. */
  explainsForbidden: boolean;
  /** Language and user agent stay in the headers when the session ends. */
  keepsAgent: boolean;
}
