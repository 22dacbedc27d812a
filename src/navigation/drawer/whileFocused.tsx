import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

const WhileFocused = ({ children }: { children: ReactElement }) => (useIsFocused() ? children : null);

/** A screen's layout that ends it when the person leaves, so that it starts afresh at the next visit. */
export const whileFocused = ({ children }: { children: ReactElement }) => <WhileFocused>{children}</WhileFocused>;
