import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { hardwareBack } from '@/platform/hardwareBack';

import { Pressable } from '../basics/Pressable';

interface Props {
  /** Dark, so that it stands out from any picture. */
  isOnPicture?: boolean;
  onPress: () => void;
}

/** The button in the corner of a popup; the hardware back key does the same. */
export const PopupClose = ({ isOnPicture = false, onPress }: Props) => {
  const press = useEffectEvent(onPress);
  useEffect(
    () =>
      hardwareBack.onPress(() => {
        press();
        return true;
      }),
    [],
  );
  return (
    <Pressable aria-label="Close" hitSlop={AppConstants.hitSlopCloseButton} onPress={onPress} style={styles.button}>
      {isOnPicture ? <ImageSvgs.CloseBanner /> : <ImageSvgs.CloseLight />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
});
