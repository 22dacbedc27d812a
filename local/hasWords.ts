/** Whether every word stands somewhere in the text. */
export const hasWords = (text: string, words: string | null = '') => {
  const lower = text.toLowerCase();
  return (words ?? '')
    .toLowerCase()
    .split(/\s+/)
    .every((word) => lower.includes(word));
};
