/** Brand of a saved payment card. */
export const CARD_TYPE = {
  VISA: 'visa',
  JCB: 'jcb',
  MASTER_CARD: 'master-card',
} as const;
export type CARD_TYPE = (typeof CARD_TYPE)[keyof typeof CARD_TYPE];
