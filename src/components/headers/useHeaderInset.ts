import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';

/** How far below the top of the screen a header's own content begins. */
export const useHeaderInset = () => useSafeAreaInsets().top + (DeviceHelper.isDeviceIOS() ? 10 : 20);
