import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';

import type { ClosableDialog } from './DialogOptions';

/** Stands in for a dialog that isn't built yet. It goes when the last one stands. */
export const PlainDialog = ({ screen, closeDialog }: { screen: string } & ClosableDialog) => (
  <ButtonSubmit title={`Close ${screen}`} onTapped={closeDialog} />
);
