/*
 * Draws a framed field that looks like an input but opens a sheet when tapped. The picked value
 * comes back through the owner's `value`, as the field stores nothing. Label and disabled state go
 * both to the frame and to the tappable box in it.
 */
import { Image, StyleSheet } from 'react-native';

import { FormRegisterModal } from '@/foundation/constants/FormRegisterModal';
import { Images } from '@/foundation/theme/Images';
import { AppDialog } from '@/navigation/AppDialog';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { Pressable } from './Pressable';
import { Text } from './Text';

/**
 * Read off the first parameter of `AppDialog.showBottomSheet`, so the two can't drift apart.
 */
type SheetName = Parameters<typeof AppDialog.showBottomSheet>[0];

export interface PickerInputProps extends FieldFrameProps {
  /** The sheet that a tap opens; the owner opens that of a `FormRegisterModal` itself. */
  dialogName: string;
  dataDialog?: object;
  /**
   * Called only for a name from `FormRegisterModal`; with any other name it is ignored.
   */
  onPress?: () => void;
  /** Shows a calendar in place of the arrow. */
  isBirthday?: boolean;
  value?: string;
  placeholder?: string;
}

/**
 * Compares with the values of `FormRegisterModal`, not with its keys.
 */
const isOwners = (name: string) => (Object.values(FormRegisterModal) as string[]).includes(name);

/** A field whose value is picked on a sheet. */
export const PickerInput = ({
  dialogName,
  dataDialog,
  onPress,
  isBirthday = false,
  value,
  placeholder = '',
  ...frame
}: PickerInputProps) => {
  const open = () => {
    if (isOwners(dialogName)) onPress?.();
    else AppDialog.showBottomSheet(dialogName as SheetName, dataDialog as never);
  };
  // An empty string counts as a value, so the placeholder shows only while `value` is undefined.
  return (
    <FieldFrame {...frame}>
      <Pressable aria-label={frame.label} disabled={frame.disabled} onPress={open} style={styles.box}>
        <Text numberOfLines={1} style={styles.value}>
          {value ?? placeholder}
        </Text>
        <Image source={isBirthday ? Images.calendar : Images.icon_arrow_down} style={styles.icon} />
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  value: { flex: 1, fontSize: 16 },
  icon: { width: 20, height: 20 },
});
