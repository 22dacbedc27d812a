/** A version of the app that the store pages offer, and how strongly it is to be taken. */
export interface AppVersionRecord {
  version: string;
  type: 'force_update' | 'soft_update';
}
