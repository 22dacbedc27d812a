import { type RefObject, useEffect, useRef } from 'react';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';

const FOCUS_AFTER = 100;

/**
 * Moves into a field as soon as it shows. Android opens the keyboard only for a screen that already stands; elsewhere the
 * field's own `autoFocus` does it, whose value this gives.
 */
export const useLateFocus = (field: RefObject<{ focus(): void } | null>, autoFocus: boolean) => {
  const isLate = useRef(autoFocus && DeviceHelper.isAndroid());
  useEffect(() => {
    if (!isLate.current) return undefined;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, [field]);
  return autoFocus && DeviceHelper.isIOS();
};
