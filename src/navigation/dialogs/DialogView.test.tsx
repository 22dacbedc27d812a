/*
 * Drives the real `AppDialog` and `DialogView` together and checks what the user sees after taps,
 * back presses and passing time. `open`, `settle` and `pressBack` wrap each step in `act`, so
 * React has updated before the next check. One host, made when `DialogView` is loaded, serves all
 * the tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppDialog } from '../AppDialog';
import { DialogView } from './DialogView';

// The phone's double has a key that a test can press.
jest.mock('@/platform/hardwareBack', () => jest.requireActual('@/platform/hardwareBack/index.web'));
// Dialogs leave and notices expire by timers, so time passes only where a test moves it.
jest.useFakeTimers();

/**
 * `void` drops the opener's result, so `act` receives nothing it could wait for.
 */
const open = (opening: () => unknown) => {
  act(() => void opening());
};
/**
 * Runs the timers waiting now, not those that they set in turn.
 */
const settle = () => act(() => void jest.runOnlyPendingTimers());
const pressBack = () => act(() => globalThis.device.back());

beforeEach(() => {
  // Given metrics let the provider render its children without waiting for a native measurement.
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  const insets = { top: 0, left: 0, right: 0, bottom: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <DialogView />
    </SafeAreaProvider>,
  );
});

// `onTapped` opens the next dialog before the sheet closes itself, which shows that a sheet's
// close doesn't hit its successor.
test('a decision tells its button, then the sheet, and its next question stays', () => {
  const told: string[] = [];
  const onTapped = () => {
    told.push('button');
    AppDialog.showDialogInfo({ title: 'Really?' });
  };
  open(() =>
    AppDialog.showDecisionBottomSheet({
      title: 'Delete it?',
      lstDecisions: [{ title: 'Yes', onTapped }],
      onDecide: ({ title }) => told.push(title),
    }),
  );
  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  settle();
  expect(told).toEqual(['button', 'Yes']);
  expect(screen.getByText('Really?')).toBeVisible();
  expect(screen.queryByText('Delete it?')).toBeNull();
});

test('the hardware back key closes what may be cancelled and leaves the rest', () => {
  open(() => AppDialog.showDecisionSheet({ title: 'Sort by', lstDecisions: [] }, false));
  pressBack();
  settle();
  expect(screen.getByText('Sort by')).toBeVisible();
  open(() => AppDialog.showDecisionSheet({ title: 'Filter', lstDecisions: [] }));
  pressBack();
  settle();
  expect(screen.queryByText('Filter')).toBeNull();
});

test('an error shows its message, and its button decides alone', () => {
  const onTappedButton = jest.fn();
  open(() => AppDialog.showDialogError({ message: { status: 400, message: 'Out of stock' }, onTappedButton }));
  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  settle();
  expect(screen.getByText('Out of stock')).toBeVisible();
  // The first argument of the first call is the dialog's own `close`; until it is called, the
  // dialog stays.
  act(() => onTappedButton.mock.calls[0][0]());
  settle();
  expect(screen.queryByText('Out of stock')).toBeNull();
});

test('a notice leaves after three seconds and takes nothing else with it', () => {
  open(() => AppDialog.showBottomSheet('CustomBottomScreen', { description: 'Joined' }));
  expect(screen.getByText('Success!')).toBeVisible();
  act(() => void jest.advanceTimersByTime(2000));
  open(() => AppDialog.showBottomSheet('InformationBottomSheet', { description: 'Still pending' }));
  // The first notice would expire at 3000 ms, which is 1000 ms into this step. The second is then
  // 2900 ms old and must still stand; 300 ms more take it past its three seconds.
  act(() => void jest.advanceTimersByTime(2900));
  expect(screen.getByText('Still pending')).toBeVisible();
  act(() => void jest.advanceTimersByTime(300));
  expect(screen.queryByText('Still pending')).toBeNull();
});
