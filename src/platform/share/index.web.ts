/*
 * Shares through the browser's Web Share API, where a closed sheet arrives as a rejection named
 * AbortError.
 */
import type { Share } from './types';

export const share: Share = async ({ message, title }) => {
  if (!navigator.share) throw new Error('This browser cannot share');
  try {
    await navigator.share({ text: message, title });
    return true;
  } catch (error) {
    if (error instanceof Error && error.name === 'AbortError') return false;
    throw error;
  }
};
