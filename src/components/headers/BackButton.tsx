/*
 * Draws the back arrow that the headers share.
 */
import { Image } from 'react-native';

import { AppConstants } from '@/foundation/constants/AppConstants';
import { I18n } from '@/foundation/texts/I18n';
import { Images } from '@/foundation/theme/Images';
import { AppNavigator } from '@/navigation/AppNavigator';

import { Pressable } from '../basics/Pressable';

interface Props {
  /** For a coloured ground. */
  isWhite?: boolean;
  /** Goes back unless given. */
  onTapped?: () => void;
}

/**
 * The default also applies when a header passes an undefined handler through. The arrow function
 * around `onTapped` keeps the press event from reaching it as an argument.
 */
export const BackButton = ({ isWhite = false, onTapped = AppNavigator.goBack }: Props) => (
  <Pressable aria-label={I18n.t('Back')} hitSlop={AppConstants.hitSlop} onPress={() => onTapped()}>
    <Image source={isWhite ? Images.icon_back_white : Images.icon_back} style={{ width: 24, height: 24 }} />
  </Pressable>
);
