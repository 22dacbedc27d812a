import type { ComponentType, PropsWithChildren } from 'react';
import {
  Image,
  type ImageSourcePropType,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { normalize } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from '../basics/Text';
import { BackButton } from '../headers/BackButton';

interface Props {
  title?: string;
  /** In place of the title. */
  HeaderCustom?: ComponentType;
  headerContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  showButtonBack?: boolean;
  /** Lies under the band, which then needs a see-through ground. */
  imageBackground?: ImageSourcePropType;
}

/** Where the white sheet begins. On a wide screen the band would take half of it. */
const BAND = Math.min(normalize(250), 300);
const CORNER = 20;

/** The frame of the account screens: a coloured band at the top and a white sheet with the content over its lower part. */
export const AuthenticationView = ({
  title,
  HeaderCustom,
  headerContainerStyle,
  contentStyle,
  showButtonBack,
  imageBackground,
  children,
}: PropsWithChildren<Props>) => {
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {imageBackground ? <Image source={imageBackground} resizeMode="cover" style={styles.picture} /> : null}
      <View style={[styles.band, { paddingTop: top }, headerContainerStyle]}>
        {HeaderCustom ? (
          <HeaderCustom />
        ) : (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        )}
      </View>
      <View style={[styles.sheet, contentStyle]}>{children}</View>
      {showButtonBack ? (
        <View style={[styles.back, { top: top + 10 }]}>
          <BackButton isWhite />
        </View>
      ) : null}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  picture: { position: 'absolute', top: 0, width: '100%', height: BAND + CORNER },
  band: {
    height: BAND + CORNER,
    paddingBottom: CORNER,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
  title: { width: 236, fontFamily: Fonts.Urbanist_Bold, fontSize: 24, color: Colors.white, textAlign: 'center' },
  sheet: {
    flex: 1,
    marginTop: -CORNER,
    paddingTop: 30,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: Colors.white,
  },
  back: { position: 'absolute', left: 17 },
});
