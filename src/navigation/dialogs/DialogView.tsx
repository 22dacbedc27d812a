import { type PropsWithChildren, useSyncExternalStore } from 'react';

import { AppNavigator } from '../AppNavigator';
import { createDialogHost } from './dialogHost';
import { DialogLayer } from './DialogLayer';

const host = createDialogHost();
AppNavigator.setRefDialog(host);

/** Draws every dialog above the app. */
export const DialogView = ({ children }: PropsWithChildren) => {
  const { dialogs } = useSyncExternalStore(host.subscribe, host.getOnScreen);
  return (
    <>
      {children}
      {dialogs.map((dialog) => (
        <DialogLayer key={dialog.layer} dialog={dialog} />
      ))}
    </>
  );
};
