/*
 * An icon that closes the drawer and opens the code scanner, shared by both drawer headers; its
 * label gives screen readers the name that the icon lacks.
 */
import { Pressable } from '@/components/basics/Pressable';
import { AppConstants } from '@/foundation/constants/AppConstants';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';

export const QrCodeButton = () => (
  <Pressable
    aria-label="Scan code"
    hitSlop={AppConstants.hitSlop}
    onPress={() => {
      AppNavigator.closeDrawer();
      AppNavigator.navigate(ROUTE_NAMES.QR_CODE_STACK);
    }}
  >
    <ImageSvgs.QRCodeIcon />
  </Pressable>
);
