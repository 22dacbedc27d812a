/*
 * Finds the component that draws a dialog from the dialog's name. contentOf looks the name up in a
 * table, runs the function it finds there and returns the component. A name without an entry gets
 * PlainDialog, so a dialog can be opened before it has a component of its own.
 */
import type { ComponentType } from 'react';

import { AddReminderSuccess } from './AddReminderSuccess';
import { AddToCartSuccess } from './AddToCartSuccess';
import { BasicDialog } from './BasicDialog';
import { BrandsPopup } from './BrandsPopup';
import { ChoosingBottomSheet } from './ChoosingBottomSheet';
import { CommentMenu } from './CommentMenu';
import { Custom } from './Custom';
import { CustomBottomSuccess } from './CustomBottomSuccess';
import { DatePicker } from './DatePicker';
import { DecisionBottomSheet } from './DecisionBottomSheet';
import { ImagePickerSheet } from './ImagePickerSheet';
import { InformationBottomSheet } from './InformationBottomSheet';
import { Loading } from './Loading';
import { LoginBiometricDialog } from './LoginBiometricDialog';
import { MoreTabMenu } from './MoreTabMenu';
import { SelectCountryBottomSheet } from './SelectCountryBottomSheet';
import { SelectOptionBottomSheet } from './SelectOptionBottomSheet';
import { UserTabMenu } from './UserTabMenu';
import { VerifyEmailDialog } from './VerifyEmailDialog';
import { WinGameSuccess } from './WinGameSuccess';
import type { DialogContents } from './DialogContents';
import type { ClosableDialog, DialogName } from './DialogOptions';
import { PlainDialog } from './PlainDialog';

/**
 * Ties each name to a component that accepts that dialog's own props and closeDialog, so an entry
 * with a component for other props doesn't compile.
 */
type Contents = { [Name in DialogName]: () => ComponentType<DialogContents[Name] & ClosableDialog> };

/** What each dialog draws. Behind a function, so that a module runs when its dialog first opens. */
const CONTENTS: Partial<Contents> = {
  // The import is read inside the arrow, when it is called. A bare reference would read it while
  // the table is built, and a bundler that inlines imports could no longer put off running the
  // module.
  Loading: () => Loading,
  Custom: () => Custom,
  BasicDialog: () => BasicDialog,
  DecisionBottomSheet: () => DecisionBottomSheet,
  AddToCartSuccess: () => AddToCartSuccess,
  AddReminderSuccess: () => AddReminderSuccess,
  CustomBottomSuccess: () => CustomBottomSuccess,
  InformationBottomSheet: () => InformationBottomSheet,
  LoginBiometricDialog: () => LoginBiometricDialog,
  VerifyEmailDialog: () => VerifyEmailDialog,
  WinGameSuccess: () => WinGameSuccess,
  UserTabMenu: () => UserTabMenu,
  MoreTabMenu: () => MoreTabMenu,
  CommentMenu: () => CommentMenu,
  SelectOptionBottomSheet: () => SelectOptionBottomSheet,
  ChoosingBottomSheet: () => ChoosingBottomSheet,
  SelectCountryBottomSheet: () => SelectCountryBottomSheet,
  DatePicker: () => DatePicker,
  BrandsPopup: () => BrandsPopup,
  ImagePickerSheet: () => ImagePickerSheet,
};

/**
 * The name is known only at run time, so the cast gives up checking the props. The caller must
 * pass those that belong to the name, and screen too, which PlainDialog shows on its button.
 */
export const contentOf = (name: DialogName) => (CONTENTS[name]?.() ?? PlainDialog) as ComponentType<any>;
