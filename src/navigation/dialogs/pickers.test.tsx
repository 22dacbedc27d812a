/*
 * Renders the dialogs for options, dates and brands, and works them as a person would, by pressing
 * buttons found through their accessible names. Callbacks and mocked platform calls write down
 * what they were told, and each test compares that record, its order included. Date tests run on a
 * fixed clock, so that "today" is the same at each run.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { links } from '@/platform/links';

import { AppNavigator } from '../AppNavigator';
import { BrandsPopup } from './BrandsPopup';
import { DatePicker } from './DatePicker';
import type { ISelectOptionBottomSheetProps } from './DialogContents';
import { SelectOptionBottomSheet } from './SelectOptionBottomSheet';

/**
 * getByRole throws unless exactly one button bears the name, so each tap also checks that the
 * button is there and is unique.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isChosen = (name: string) => screen.getByRole('button', { name }).props.accessibilityState?.selected;

const Phone = ({ children }: PropsWithChildren) => {
  // The provider holds its children back until it knows the insets. No native side measures them
  // in a test, so without these first metrics nothing would be drawn.
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 0, left: 0, right: 0, bottom: 0 };
  return <SafeAreaProvider initialMetrics={{ frame, insets }}>{children}</SafeAreaProvider>;
};

describe('options', () => {
  // The two names differ on purpose: buttons are found by the text of toString ('EASY'), while the
  // callbacks report the field ('easy').
  const option = (name: string) => ({ name, toString: () => name.toUpperCase() });

  // Each case gives extra props, the taps, and what must be told. 'easy' is chosen at the start,
  // so in the last case HARD is added, the first EASY takes 'easy' away and the second brings it
  // back; closeOnSelect: false keeps 'closed' out of the list. In the first case a tap on the
  // chosen option still counts as choosing it.
  test.each<[string, Partial<ISelectOptionBottomSheetProps>, string[], string[]]>([
    ['one of them, also the one that was chosen before', {}, ['EASY'], ['+easy', 'closed']],
    ['the first of several', { isMultipleSelect: true }, ['HARD'], ['+hard', 'closed']],
    [
      'several, one after the other',
      { isMultipleSelect: true, closeOnSelect: false },
      ['HARD', 'EASY', 'EASY'],
      ['+hard', '-easy', '+easy'],
    ],
  ])('%s', (_case, props, taps, expected) => {
    const told: string[] = [];
    render(
      <SelectOptionBottomSheet
        options={['easy', 'hard'].map(option)}
        // Another record of the same fields.
        selectedOptions={[{ name: 'easy' }]}
        onSelectOption={({ name }) => told.push(`+${name}`)}
        onUnSelectOption={({ name }) => told.push(`-${name}`)}
        closeDialog={() => told.push('closed')}
        {...props}
      />,
      { wrapper: Phone },
    );
    // Asked before any tap, so this sees the selection the sheet was opened with.
    expect([isChosen('EASY'), isChosen('HARD')]).toEqual([true, false]);
    taps.forEach(tap);
    expect(told).toEqual(expected);
  });
});

describe('a date of birth', () => {
  // Months count from 0, so this is 10 February 2024, three in the afternoon.
  beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 1, 10, 15) }));
  afterEach(() => void jest.useRealTimers());

  const open = (dateDefault: string) => {
    const onChangeDate = jest.fn<void, [Date]>();
    const props = { dateDefault, format: 'DD/MM/YYYY', isBirthday: true, onChangeDate, closeDialog: jest.fn() };
    render(<DatePicker {...props} />);
    // Gives a function and not a list, so that a test can ask both before and after the
    // confirmation. toDateString drops the time of day from the comparison.
    return () => onChangeDate.mock.calls.map(([date]) => date.toDateString());
  };

  test('is chosen by year, month and day, and told when it is confirmed', () => {
    const told = open('31/01/2001');
    expect(isChosen('31')).toBe(true);
    tap('January 2001');
    tap('2000');
    // From January to February 2000, a leap year, so the 29th can be tapped. In 2001 there would
    // be no such button.
    tap('Next');
    tap('29');
    expect(told()).toEqual([]);
    tap('Confirm');
    expect(told()).toEqual(['Tue Feb 29 2000']);
  });

  test('begins with today when it can not be read, and never lies after it', () => {
    // April has 30 days, so this text is no date. Reading it leniently as 1 May 2000 would end in
    // a date of that year, and the last line would fail.
    const told = open('31/04/2000');
    // Tomorrow, and then the next month, are both beyond today: neither tap may have an effect.
    // Had Next led to March, the result would be 10 March.
    tap('11');
    tap('Next');
    tap('9');
    tap('10');
    tap('Confirm');
    expect(told()).toEqual(['Sat Feb 10 2024']);
  });
});

test('a brand leads out of the app when it has a link, else to its page', () => {
  const told: unknown[] = [];
  jest.spyOn(links, 'open').mockImplementation(async (address) => void told.push(address));
  jest.spyOn(AppNavigator, 'navigate').mockImplementation((...target) => void told.push(target));
  const plain = { tid: 3, name: 'Plain' };
  const data = [{ tid: 2, name: 'Foreign', externalLink: 'https://brand.example/' }, plain];
  render(<BrandsPopup data={data} closeDialog={() => told.push('closed')} />);
  ['Foreign', 'Plain'].forEach(tap);
  expect(told).toEqual([
    'closed',
    'https://brand.example/',
    'closed',
    ['PRODUCT_STACK', { screen: 'PRODUCT_CATE_DETAIL', params: { data: plain, isBrand: true } }],
  ]);
});
