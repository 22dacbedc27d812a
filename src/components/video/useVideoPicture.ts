import { useEffect, useState } from 'react';

import { getVideoFrame } from '@/platform/videoFrame';
import type { VideoPicture } from '@/platform/videoFrame/types';

interface Attempt {
  picture?: VideoPicture;
  /** Whether there is a picture or never will be. */
  isSettled: boolean;
}

/** A picture of the video's beginning. Without an address it waits. */
export const useVideoPicture = (url: string): Attempt => {
  const [attempt, setAttempt] = useState<Attempt>({ isSettled: false });
  useEffect(() => {
    if (!url) return undefined;
    let isCurrent = true;
    const settle = (picture?: VideoPicture) => {
      if (isCurrent) setAttempt({ picture, isSettled: true });
    };
    getVideoFrame(url).then(settle, () => settle());
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return attempt;
};
