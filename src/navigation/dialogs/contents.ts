import type { ComponentType } from 'react';

import type { DialogContents } from './DialogContents';
import type { ClosableDialog, DialogName } from './DialogOptions';

type Contents = { [Name in DialogName]: () => ComponentType<DialogContents[Name] & ClosableDialog> };

/** What each dialog draws. It loads when the dialog first opens. */
const CONTENTS: Partial<Contents> = {
  Loading: () => (require('./Loading') as typeof import('./Loading')).Loading,
  Custom: () => (require('./Custom') as typeof import('./Custom')).Custom,
  BasicDialog: () => (require('./BasicDialog') as typeof import('./BasicDialog')).BasicDialog,
  DecisionBottomSheet: () =>
    (require('./DecisionBottomSheet') as typeof import('./DecisionBottomSheet')).DecisionBottomSheet,
  AddToCartSuccess: () => (require('./AddToCartSuccess') as typeof import('./AddToCartSuccess')).AddToCartSuccess,
  AddReminderSuccess: () =>
    (require('./AddReminderSuccess') as typeof import('./AddReminderSuccess')).AddReminderSuccess,
  CustomBottomSuccess: () =>
    (require('./CustomBottomSuccess') as typeof import('./CustomBottomSuccess')).CustomBottomSuccess,
  InformationBottomSheet: () =>
    (require('./InformationBottomSheet') as typeof import('./InformationBottomSheet')).InformationBottomSheet,
  VerifyEmailDialog: () => (require('./VerifyEmailDialog') as typeof import('./VerifyEmailDialog')).VerifyEmailDialog,
};

export const contentOf = (name: DialogName) =>
  (
    CONTENTS[name] ?? (() => (require('./PlainDialog') as typeof import('./PlainDialog')).PlainDialog)
  )() as ComponentType<any>;
