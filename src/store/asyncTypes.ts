/** The three action types of a request family. */
export const asyncTypes = <Name extends string>(name: Name) =>
  ({ REQUEST: `${name}_REQUEST`, SUCCESS: `${name}_SUCCESS`, FAILED: `${name}_FAILED` }) as const;
