import type { ViewProps } from 'react-native';

/** The properties of a view that stays drawn where nobody sees it: no screen reader and no keyboard finds it there. */
export type OutOfReach = (isAway: boolean) => ViewProps;
