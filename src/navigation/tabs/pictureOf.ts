import type { ImageSourcePropType } from 'react-native';

import { Images } from '@/foundation/theme/Images';

import type { MenuRow } from '../dialogs/DialogContents';

/** The pictures of a menu row, where the table has them. */
export const pictureOf = ({ field_icon_code: code }: MenuRow) => {
  const pictures = Images as Record<string, ImageSourcePropType | undefined>;
  return { source: code ? pictures[code] : undefined, focusedSource: code ? pictures[`${code}_active`] : undefined };
};
