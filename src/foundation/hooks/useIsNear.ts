import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { nearness } from '@/platform/nearness';

/** False until the view with this `ref` comes within the distance of what is visible, and true from then on. */
export const useIsNear = (distance = 0) => {
  const ref = useRef<View>(null);
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    if (isNear || !ref.current) return undefined;
    return nearness.watch(ref.current, distance, () => setIsNear(true));
  }, [isNear, distance]);
  return { ref, isNear };
};
