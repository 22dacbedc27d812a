/*
 * Draws a form field that looks like an input but acts as a button: it shows the chosen value or a
 * placeholder, and a tap leads to the sheet where the value is picked. It holds no value of its
 * own. The owner passes `value` in and must render again with a new one after a choice. Props that
 * aren't taken out by name go on to `FieldFrame`, so a new prop of this field's own has to be
 * named in the parameter list too.
 */
import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';

import { FormRegisterModal } from '@/foundation/constants/FormRegisterModal';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Images } from '@/foundation/theme/Images';
import { AppDialog } from '@/navigation/AppDialog';

import { Pressable } from '../basics/Pressable';
import { Text } from '../basics/Text';
import { RenderHtml } from '../markup/RenderHtml';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

/**
 * Taken from the signature of `showBottomSheet`, so it follows that function when the set of
 * sheets changes.
 */
type SheetName = Parameters<typeof AppDialog.showBottomSheet>[0];

export interface PickerInputProps extends FieldFrameProps {
  /** The sheet that a tap opens; the owner opens that of a `FormRegisterModal` itself. */
  dialogName: string;
  /**
   * Handed to the sheet as it is; unused when the owner opens the sheet itself.
   */
  dataDialog?: object;
  /**
   * Called only when `dialogName` is one of the `FormRegisterModal` values; with any other name a
   * tap ignores it.
   */
  onPress?: () => void;
  /** Shows a calendar in place of the arrow. */
  isBirthday?: boolean;
  value?: string;
  placeholder?: string;
  /** The text has markup. */
  isHTMLContent?: boolean;
  customHTMLElementModels?: ComponentProps<typeof RenderHtml>['customHTMLElementModels'];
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
  isHTMLContent = false,
  customHTMLElementModels,
  ...frame
}: PickerInputProps) => {
  const open = () => {
    // Both casts below switch off type checking, because `dialogName` is a plain string. The
    // caller has to make sure that the sheet exists and that `dataDialog` fits it.
    if (isOwners(dialogName)) onPress?.();
    else AppDialog.showBottomSheet(dialogName as SheetName, dataDialog as never);
  };
  // Only null or undefined gives way to the placeholder; an empty string counts as a value and
  // leaves the field blank. With `isHTMLContent` the placeholder is rendered as markup too.
  const text = value ?? placeholder;
  return (
    <FieldFrame {...frame}>
      <Pressable aria-label={frame.label} disabled={frame.disabled} onPress={open} style={styles.box}>
        {isHTMLContent ? (
          <RenderHtml
            source={{ html: text }}
            width={DeviceHelper.dimensions.width}
            customHTMLElementModels={customHTMLElementModels}
            defaultTextProps={{ numberOfLines: 1, style: styles.markup }}
            containerStyle={styles.value}
          />
        ) : (
          <Text numberOfLines={1} style={styles.value}>
            {text}
          </Text>
        )}
        <Image source={isBirthday ? Images.calendar : Images.icon_arrow_down} style={styles.icon} />
      </Pressable>
    </FieldFrame>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  value: { flex: 1, fontSize: 16 },
  markup: { fontSize: 13 },
  icon: { width: 20, height: 20 },
});
