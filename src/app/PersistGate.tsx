import { type PropsWithChildren, useSyncExternalStore } from 'react';

import { persistor } from '@/store/store';

/** Nothing is drawn until the saved state has been read back. */
export const PersistGate = ({ children }: PropsWithChildren) =>
  useSyncExternalStore(persistor.subscribe, persistor.isRestored, persistor.isRestored) ? children : null;
