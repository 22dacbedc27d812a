import { StatusBar, StyleSheet } from 'react-native';

/** Text styles that many screens share, and the switches of the status bar. */
export const StyleUtils = {
  ...StyleSheet.create({
    textUnderline: { textDecorationLine: 'underline' },
    textStrikeThrough: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  }),
  setStatusBarLight: () => StatusBar.setBarStyle('light-content'),
  setStatusBarDark: () => StatusBar.setBarStyle('dark-content'),
  hideStatusBar: () => StatusBar.setHidden(true, 'fade'),
  showStatusBar: () => StatusBar.setHidden(false, 'slide'),
};
