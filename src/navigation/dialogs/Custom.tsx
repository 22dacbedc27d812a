/*
 * Renders the caller's `Content`, handing it `closeDialog` and nothing else.
 */
import type { DialogContents } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';

export const Custom = ({ Content, closeDialog }: DialogContents['Custom'] & ClosableDialog) => (
  <Content closeDialog={closeDialog} />
);
