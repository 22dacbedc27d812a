/** For places that want a component where nothing is to be seen. */
export const Nothing = () => null;
