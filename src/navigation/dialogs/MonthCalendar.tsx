/*
 * Shows the days of a month as a grid, or a list of years in its place. The shown month is state
 * of its own, moved by the arrows and the year list, while the chosen day belongs to the parent
 * and changes only through onChoose. An optional latest day holds back all three: later days and
 * the Next arrow are disabled, and a year picked too far ahead falls back to the latest month.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/basics/Pressable';
import { Text } from '@/components/basics/Text';
import { DateTimeHelper } from '@/foundation/helpers/DateTimeHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';

import { CalendarCell } from './CalendarCell';
import { YearList } from './YearList';

interface Props {
  chosen: Date;
  /** No later day can be chosen. */
  latest?: Date;
  onChoose: (date: Date) => void;
}

/**
 * Sunday comes first because getDay() counts from it. The blank before day 1 is as many sevenths
 * wide: 3 for a month that starts on a Wednesday.
 */
const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];
const LAST_YEAR = 2099;

/** One month at a time. A tap on its name leads to another year. */
export const MonthCalendar = ({ chosen, latest, onChoose }: Props) => {
  // The first of a month, so that a step can't overflow as it would from 31 January into March. It
  // is read from chosen on mount only.
  const [month, setMonth] = useState(() => new Date(chosen.getFullYear(), chosen.getMonth()));
  const [isChoosingYear, setIsChoosingYear] = useState(false);
  const year = month.getFullYear();

  const dayOf = (day: number) => new Date(year, month.getMonth(), day);
  // Days are built at midnight, so the latest day itself can be chosen whatever its time: 15 May
  // 00:00 isn't after 15 May 09:30.
  const isTooLate = (date: Date) => latest !== undefined && date > latest;
  // Date carries months across the year's end: month 12 of 2024 is January 2025.
  const move = (months: number) => setMonth(new Date(year, month.getMonth() + months));

  // Day 0 of the next month is the last of this one: new Date(2024, 2, 0) is 29 February, so 29
  // days.
  const days = Array.from({ length: new Date(year, month.getMonth() + 1, 0).getDate() }, (_, index) => index + 1);
  const isLastMonth = isTooLate(new Date(year, month.getMonth() + 1));

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Pressable aria-label="Previous" onPress={() => move(-1)} style={[styles.arrow, styles.mirrored]}>
          <ImageSvgs.ArrowRightBlack />
        </Pressable>
        <Pressable
          aria-expanded={isChoosingYear}
          onPress={() => setIsChoosingYear(!isChoosingYear)}
          style={styles.name}
        >
          <Text style={styles.title}>{DateTimeHelper.toString(month, 'MMMM YYYY')}</Text>
          <ImageSvgs.ArrowDownBlack />
        </Pressable>
        <Pressable
          aria-label="Next"
          disabled={isLastMonth}
          onPress={() => move(1)}
          style={[styles.arrow, isLastMonth && styles.faint]}
        >
          <ImageSvgs.ArrowRightBlack />
        </Pressable>
      </View>
      {isChoosingYear ? (
        <YearList
          chosen={year}
          last={latest?.getFullYear() ?? LAST_YEAR}
          onChoose={(other) => {
            const date = new Date(other, month.getMonth());
            // Picking 2025 from August 2023, with 10 March 2025 as the latest day, shows March
            // 2025. A date is too late only if latest is set, so the assertions hold.
            setMonth(isTooLate(date) ? new Date(latest!.getFullYear(), latest!.getMonth()) : date);
            setIsChoosingYear(false);
          }}
        />
      ) : (
        <View style={styles.days}>
          {WEEKDAYS.map((name) => (
            <Text key={name} style={styles.weekday}>
              {name}
            </Text>
          ))}
          <View style={{ width: `${(100 / 7) * month.getDay()}%` }} />
          {days.map((day) => (
            <CalendarCell
              key={day}
              text={String(day)}
              columns={7}
              isChosen={dayOf(day).toDateString() === chosen.toDateString()}
              disabled={isTooLate(dayOf(day))}
              onTapped={() => onChoose(dayOf(day))}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 480, alignSelf: 'center', padding: 15 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
  faint: { opacity: 0.3 },
  name: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17, color: Colors.black1 },
  // Six weeks, so that nothing moves from month to month.
  days: { height: 30 + 6 * 44, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  weekday: { width: `${100 / 7}%`, height: 30, fontSize: 13, textAlign: 'center', color: Colors.black2 },
});
