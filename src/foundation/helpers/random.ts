import { random } from '@/platform/random';

/** From 0 up to, but not including, 1; good enough to draw prizes with. */
export const getRandomNumber = () => random.bytes(4).reduce((number, byte) => number * 256 + byte, 0) / 2 ** 32;

const randomWhole = (from: number, count: number) => from + Math.floor(getRandomNumber() * count);

/** An id for what the server doesn't know yet: temporary records, picked files, dialogs. */
export const generateUniqueId = () => Date.now() * 1000 + randomWhole(1, 1000);

/** The ground of a round avatar that shows initials. */
export const generateColor = () => `hsl(${randomWhole(0, 360)}, ${randomWhole(50, 21)}%, ${randomWhole(25, 35)}%)`;
