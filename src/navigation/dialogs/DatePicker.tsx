/*
 * Lets the user pick a day in `MonthCalendar` and holds the pick in state until the button
 * confirms it. Closing in any other way leaves `onChangeDate` uncalled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { DateTimeHelper } from '@/foundation/helpers/DateTimeHelper';
import { I18n } from '@/foundation/texts/I18n';

import type { DatePickerProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { MonthCalendar } from './MonthCalendar';

/**
 * The text is parsed only when both it and its format are given. The fallback is the present
 * moment, so a date confirmed untouched then carries the current time of day.
 */
const startDate = ({ dateDefault, format }: DatePickerProps) => {
  const date = dateDefault && format ? DateTimeHelper.parseString(dateDefault, format) : undefined;
  return DateTimeHelper.isValidDate(date) ? date : new Date();
};

/** A day of a calendar, given back only when it is confirmed. */
export const DatePicker = ({ closeDialog, ...props }: DatePickerProps & ClosableDialog) => {
  const [date, setDate] = useState(() => startDate(props));
  // Kept in state so that the latest allowed day stays the same object across renders.
  const [today] = useState(() => new Date());

  const confirm = () => {
    props.onChangeDate(date);
    closeDialog();
  };

  return (
    <View>
      <MonthCalendar chosen={date} latest={props.isBirthday ? today : undefined} onChoose={setDate} />
      <ButtonSubmit title={I18n.t('Confirm')} onTapped={confirm} containerStyle={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 0 } });
