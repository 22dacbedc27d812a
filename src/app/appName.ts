/** The name under which the phone's own code finds the app's root component. */
export const APP_NAME = 'SourceDefault';
