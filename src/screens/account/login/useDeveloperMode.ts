import { createElement, useRef } from 'react';

import { CheckDeveloperMode } from '@/components';
import { readPushToken } from '@/foundation/helpers/readPushToken';
import { useDebouncer } from '@/foundation/hooks/useDebouncer';
import { settings } from '@/foundation/settings';
import { AppDialog, type ClosableDialog } from '@/navigation/AppDialog';
import { clipboard } from '@/platform/clipboard';

const TAPS = 20;
const PAUSE = 500;

const check = async (code: string) => {
  if (code !== settings.CLIENT_SECRET_API) {
    AppDialog.showDialogInfo({ title: 'Warning', message: 'Invalid secret code', titleButton: 'Ok' });
    return;
  }
  await clipboard.setText(await readPushToken());
  AppDialog.showDialogInfo({ message: 'Enable developer mode successfully', titleButton: 'Ok' });
};

const Sheet = ({ closeDialog }: ClosableDialog) =>
  createElement(CheckDeveloperMode, { closeDialog, onSubmit: ({ clientSecretAPI }) => void check(clientSecretAPI) });

/**
 * Puts the push token of this device on the clipboard for whoever knows the app's secret. The way there: the phrase as
 * user name, then quick taps, which the function given back counts.
 */
export const useDeveloperMode = (readUsername: () => string) => {
  const taps = useRef(0);
  const { debounce } = useDebouncer({ delayTimeInMiliSeconds: PAUSE });
  return () => {
    taps.current += 1;
    debounce(() => {
      const isAsked = taps.current >= TAPS && !!settings.DEVELOPER_MODE_PHRASE;
      taps.current = 0;
      if (isAsked && readUsername() === settings.DEVELOPER_MODE_PHRASE) AppDialog.showCustomContentBottomSheet(Sheet);
    });
  };
};
