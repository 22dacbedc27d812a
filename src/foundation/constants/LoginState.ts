/** One day of the login calendar: not yet done, checked in, missed. */
export const LoginState = {
  PENDING: 'PENDING',
  DONE: 'DONE',
  MISSED: 'MISSED',
} as const;
export type LoginState = (typeof LoginState)[keyof typeof LoginState];
