/** How the member signed in. */
export const LOGIN_TYPE = {
  PASSWORD: 'password',
  SOCIAL: 'social',
  BIOMETRIC: 'biometric',
} as const;
export type LOGIN_TYPE = (typeof LOGIN_TYPE)[keyof typeof LOGIN_TYPE];
