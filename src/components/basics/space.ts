/**
 * Turns a named space or a plain number into a size.
 */
const SPACES = { smalll: 5, medium: 15, large: 30 };

export type Space = keyof typeof SPACES | number;

export const sizeOf = (space: Space = 'smalll') => (typeof space === 'number' ? space : SPACES[space]);
