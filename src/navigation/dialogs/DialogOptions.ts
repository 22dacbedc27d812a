import type { StyleProp, ViewStyle } from 'react-native';

import type { DialogContents } from './DialogContents';

/** How a dialog stands on the screen and when it goes. */
export interface DialogFrame {
  /** A sheet along the bottom edge or a card from the right; a centred card when left out. */
  dialogType?: 'bottom' | 'right';
  /** A tap outside and the hardware back key close it. */
  canCancel?: boolean;
  /** Nothing else opens or closes until this one has gone. */
  lockDialog?: boolean;
  /** `false` lets it stand under the top dialog instead of taking its place. */
  isTopDialog?: boolean;
  modalId?: number;
  /** Runs once, half a second after the dialog began to go, or at once when another takes its place. */
  onDialogClosed?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  customModalStyle?: StyleProp<ViewStyle>;
  backdropOpacity?: number;
}

export type DialogName = keyof DialogContents;

/** A dialog by its name, how it stands, and what it shows. */
export type DialogOptions = { [Name in DialogName]: { screen: Name } & DialogFrame & DialogContents[Name] }[DialogName];

/** What every content receives besides its own properties: the way to close this very dialog. */
export interface ClosableDialog {
  closeDialog: () => void;
}

export interface Toast {
  message: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the app can ask of the place where dialogs are drawn. */
export interface DialogHost {
  /** Gives the dialog's id, or nothing while a locked dialog is up. */
  showDialog(options: DialogOptions): number | undefined;
  /** Closes the top dialog when no id is given. */
  closeDialog(id?: number): void;
  checkDialogIsLockingDown(): boolean;
  showToast(toast: Toast): void;
}
