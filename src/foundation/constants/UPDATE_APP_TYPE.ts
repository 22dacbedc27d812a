/** Kind of a newer app version in the server's version list. */
export const UPDATE_APP_TYPE = {
  FORCE_UPDATE: 'force_update',
  SOFT_UPDATE: 'soft_update',
} as const;
export type UPDATE_APP_TYPE = (typeof UPDATE_APP_TYPE)[keyof typeof UPDATE_APP_TYPE];
