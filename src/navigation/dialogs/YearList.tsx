/*
 * Lays out the years from 1900 to the last one in a scrolling grid and jumps to the chosen year as
 * soon as the list has its size.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CalendarCell } from './CalendarCell';

interface Props {
  chosen: number;
  last: number;
  onChoose: (year: number) => void;
}

const FIRST = 1900;
const COLUMNS = 4;
/**
 * The scroll position is right only while a cell is this high.
 */
const ROW = 44;

/** Opens where the chosen year stands. */
export const YearList = ({ chosen, last, onChoose }: Props) => {
  const list = useRef<ScrollView>(null);
  const years = Array.from({ length: last - FIRST + 1 }, (_, index) => FIRST + index);
  // For 2024 this is 124 / 4 = row 31. The list scrolls to (31 - 2) * 44 = 1276, which leaves two
  // rows above it.
  const row = Math.floor((chosen - FIRST) / COLUMNS);
  return (
    <ScrollView
      ref={list}
      onLayout={() => list.current?.scrollTo({ y: (row - 2) * ROW, animated: false })}
      style={styles.list}
      contentContainerStyle={styles.years}
    >
      {years.map((year) => (
        <CalendarCell
          key={year}
          text={String(year)}
          columns={COLUMNS}
          isChosen={year === chosen}
          onTapped={() => onChoose(year)}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { height: 30 + 6 * ROW },
  years: { flexDirection: 'row', flexWrap: 'wrap' },
});
