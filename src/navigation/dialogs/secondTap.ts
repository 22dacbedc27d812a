import type { GestureResponderEvent } from 'react-native';

/** Milliseconds and points within which two taps are one double tap. */
const TIME = 500;
const DISTANCE = 20;

let newest = { x: 0, y: 0, at: 0 };

const read = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({ x: pageX, y: pageY, at: Date.now() });

/** Keeps where the app was last tapped, and leaves the tap to whom it is meant for. */
export const followTaps = (event: GestureResponderEvent) => {
  newest = read(event);
  return false;
};

/** Whether this tap ends a double tap on the app: it is meant for what opened the dialog, not for what lies there now. */
export const isSecondTap = (event: GestureResponderEvent) => {
  const { x, y, at } = read(event);
  return at - newest.at < TIME && Math.hypot(x - newest.x, y - newest.y) < DISTANCE;
};
