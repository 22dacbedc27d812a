/*
 * Draws an advertisement as one large tappable picture with a close button on it. Closing is
 * reported to the server as a skip and a tap as a click. Both then call `onClose`, except that a
 * tap on a banner without a redirect is counted and leaves the popup open.
 */
import { StyleSheet, View } from 'react-native';

import { POPUP_CONTENT_TYPE } from '@/foundation/constants/POPUP_CONTENT_TYPE';
import { UserTrackingAction } from '@/foundation/constants/UserTrackingAction';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { checkedNoLeadingSlashUrl, getLinkWeb, openExternalLink } from '@/foundation/helpers/links';
import { getMediaFile } from '@/foundation/helpers/media';
import { Validations } from '@/foundation/helpers/Validations';
import type { PopupContentRecord } from '@/foundation/records/popups';
import { AppNavigator } from '@/navigation/AppNavigator';
import { popupContentRequests } from '@/services/popupContentRequests';
import { actions } from '@/store/actions';
import { useAction } from '@/store/hooks';

import { MediaPlaceHolder } from '../basics/MediaPlaceHolder';
import { NetWorkImage } from '../basics/NetWorkImage';
import { Pressable } from '../basics/Pressable';
import { PopupClose } from './PopupClose';

interface Props {
  data: PopupContentRecord;
  onClose: () => void;
}

/** An advertisement over a screen. */
export const PopupAdBanner = ({ data, onClose }: Props) => {
  const { startExploreWevo } = useAction({ startExploreWevo: actions.startExploreWevo });
  const { entity_id: popupId, field_redirect: redirect, field_pm_t_image_mobile: picture } = data;

  const track = (action: UserTrackingAction) => {
    // Reports need the popup's id. A failed one is swallowed, since nobody waits for it and it
    // must not disturb closing or opening.
    if (popupId === undefined) return;
    popupContentRequests
      .trackUserActionOnPopup({ popupId, popupType: POPUP_CONTENT_TYPE.AD_BANNER, action })
      .catch(() => undefined);
  };
  const close = () => {
    track(UserTrackingAction.SKIP);
    onClose();
  };
  const open = () => {
    track(UserTrackingAction.CLICK);
    if (!redirect) return;
    // A redirect that is a valid URL is used as it stands; anything else goes through the link
    // helpers to become one.
    const link = Validations.isValidURL(redirect) ? redirect : getLinkWeb(checkedNoLeadingSlashUrl(redirect));
    onClose();
    if (link.includes('/dine')) {
      // The current route is read before the link opens, while it still names the screen under the
      // banner.
      startExploreWevo({ currRoute: AppNavigator.getCurrentRoute(), interactionType: 'banner_click' });
    }
    openExternalLink(link);
  };

  return (
    <View style={styles.box}>
      <Pressable role="link" aria-label="Advertisement" activeOpacity={0.9} onPress={open}>
        <NetWorkImage
          source={{ uri: getMediaFile(picture) }}
          contentFit="cover"
          loadingImageComponent={() => <MediaPlaceHolder isSquare />}
          style={styles.picture}
        />
      </Pressable>
      <PopupClose isOnPicture onPress={close} />
    </View>
  );
};

/** Width divided by height. */
const SHAPE = 0.8;

/**
 * The smaller limit wins. If `wp(90)` gives 360 and `hp(80)` gives 640, the box is 360 wide, as
 * 640 * 0.8 = 512 is more; if `hp(80)` gives 300, it is 240 wide and the picture 300 high.
 */
const styles = StyleSheet.create({
  // On a wide screen its height counts, or the way out would lie outside.
  box: { width: Math.min(DeviceHelper.wp(90), DeviceHelper.hp(80) * SHAPE) },
  picture: { width: '100%', aspectRatio: SHAPE },
});
