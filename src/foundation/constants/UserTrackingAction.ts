/** What the member did with a popup. */
export const UserTrackingAction = {
  CLICK: 'click',
  SKIP: 'skip',
} as const;
export type UserTrackingAction = (typeof UserTrackingAction)[keyof typeof UserTrackingAction];
