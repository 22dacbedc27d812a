/** The review state of what a member uploaded, as the content server names it. */
export const ModerationState = {
  Approved: 'published',
  Pending: 'draft',
  Denied: 'archived',
} as const;
export type ModerationState = (typeof ModerationState)[keyof typeof ModerationState];
