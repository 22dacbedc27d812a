export const contactSheet = (_root: string): string => ''
