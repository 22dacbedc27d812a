/*
 * Maps the keys tav_icon_1 to tav_icon_51 to the PNG files of the same names in the blue-icon
 * folder. Each property is a getter, so a picture is looked up when its key is read and the other
 * fifty stay untouched. The getters share no state and can be read in any order. Listing all the
 * values, for instance with Object.values for a picker, runs all 51 lookups at once.
 */
import type { ImageSourcePropType } from 'react-native';

/** Blue icons of food and kitchen things. */
export const ImagesBlueIcon = {
  // Numbering starts at 1, so a zero-based position needs one added: position 0 is tav_icon_1 and
  // position 50 is tav_icon_51. There is no tav_icon_0.
  get tav_icon_1(): ImageSourcePropType {
    // The path is written out in each getter because Metro needs a literal to find the file; a
    // template with the number in it would fail. Computing the key is fine, since
    // ImagesBlueIcon['tav_icon_' + n] merely picks one of these getters, though TypeScript needs
    // the result typed as one of the keys.
    return require('../../assets/images/blue-icon/tav_icon_1.png');
  },
  get tav_icon_2(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_2.png');
  },
  get tav_icon_3(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_3.png');
  },
  get tav_icon_4(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_4.png');
  },
  get tav_icon_5(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_5.png');
  },
  get tav_icon_6(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_6.png');
  },
  get tav_icon_7(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_7.png');
  },
  get tav_icon_8(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_8.png');
  },
  get tav_icon_9(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_9.png');
  },
  // Numbers have no leading zeros. Sorted as text, tav_icon_10 comes before tav_icon_2, so order
  // the keys by their number when the sequence matters.
  get tav_icon_10(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_10.png');
  },
  get tav_icon_11(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_11.png');
  },
  get tav_icon_12(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_12.png');
  },
  get tav_icon_13(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_13.png');
  },
  get tav_icon_14(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_14.png');
  },
  get tav_icon_15(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_15.png');
  },
  get tav_icon_16(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_16.png');
  },
  get tav_icon_17(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_17.png');
  },
  get tav_icon_18(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_18.png');
  },
  get tav_icon_19(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_19.png');
  },
  get tav_icon_20(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_20.png');
  },
  get tav_icon_21(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_21.png');
  },
  get tav_icon_22(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_22.png');
  },
  get tav_icon_23(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_23.png');
  },
  get tav_icon_24(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_24.png');
  },
  get tav_icon_25(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_25.png');
  },
  // The number is all that ties a caller to a picture. Renumbering or swapping files compiles
  // without complaint but changes what existing callers show, so a new icon is best added at the
  // end.
  get tav_icon_26(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_26.png');
  },
  get tav_icon_27(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_27.png');
  },
  get tav_icon_28(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_28.png');
  },
  get tav_icon_29(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_29.png');
  },
  get tav_icon_30(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_30.png');
  },
  get tav_icon_31(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_31.png');
  },
  get tav_icon_32(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_32.png');
  },
  get tav_icon_33(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_33.png');
  },
  get tav_icon_34(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_34.png');
  },
  get tav_icon_35(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_35.png');
  },
  get tav_icon_36(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_36.png');
  },
  get tav_icon_37(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_37.png');
  },
  get tav_icon_38(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_38.png');
  },
  get tav_icon_39(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_39.png');
  },
  get tav_icon_40(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_40.png');
  },
  get tav_icon_41(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_41.png');
  },
  get tav_icon_42(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_42.png');
  },
  get tav_icon_43(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_43.png');
  },
  get tav_icon_44(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_44.png');
  },
  get tav_icon_45(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_45.png');
  },
  get tav_icon_46(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_46.png');
  },
  get tav_icon_47(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_47.png');
  },
  get tav_icon_48(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_48.png');
  },
  get tav_icon_49(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_49.png');
  },
  get tav_icon_50(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_50.png');
  },
  // The highest number; tav_icon_52 would read as undefined. To spread any whole number n from 0
  // upward over the set, use n % 51 + 1: 50 gives 51, and 51 starts again at 1. Adding an icon
  // means changing that 51 wherever a caller relies on it.
  get tav_icon_51(): ImageSourcePropType {
    return require('../../assets/images/blue-icon/tav_icon_51.png');
  },
};
