/*
 * Draws a row of icon buttons, one for each social provider, and reports the pressed one to the
 * parent.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Images } from '@/foundation/theme/Images';
import type { SocialProvider } from '@/foundation/records/account';

/**
 * The order here is the order on screen. The icons are functions, so an image is looked up at
 * rendering and not when the module loads.
 */
const PROVIDERS: [SocialProvider, name: string, icon: () => ImageSourcePropType][] = [
  ['google', 'Google', () => Images.button_google],
  ['fb', 'Facebook', () => Images.button_facebook],
  ['tiktok', 'TikTok', () => Images.button_tiktok],
  ['apple', 'Apple', () => Images.button_apple],
];

/**
 * Apple is filtered out unless the device runs iOS: four buttons there, three elsewhere.
 */
export const SocialButtons = ({ onTapped }: { onTapped: (provider: SocialProvider) => void }) => (
  <View style={styles.row}>
    {PROVIDERS.filter(([provider]) => provider !== 'apple' || DeviceHelper.isIOS()).map(([provider, name, icon]) => (
      <Pressable key={provider} aria-label={name} onPress={() => onTapped(provider)}>
        <Image source={icon()} style={styles.icon} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  icon: { width: 40, height: 40 },
});
