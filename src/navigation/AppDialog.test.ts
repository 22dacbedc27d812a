/*
 * Runs AppDialog against a dialog host without drawing a screen, and reads the results from the
 * host's list of dialogs and its toast. Each test gets a new host, while fake timers step through
 * the delays of closings and toasts.
 */
import { AppDialog } from './AppDialog';
import { AppNavigator } from './AppNavigator';
import { createDialogHost } from './dialogs/dialogHost';

jest.useFakeTimers();

let host: ReturnType<typeof createDialogHost>;
/**
 * A closed dialog can stay in the host's list, marked as leaving, so the list alone doesn't tell
 * what is still open.
 */
const up = () => host.getOnScreen().dialogs.filter(({ isLeaving }) => !isLeaving);
/**
 * A dialog without a title goes by its screen, which is how the overlay shows up as 'Loading'.
 */
const names = () => up().map(({ options }) => ('title' in options && options.title) || options.screen);
/** What a person does to the dialog in front, through the closing that its content received. */
const closeFront = () => up().at(-1)?.close();

beforeEach(() => {
  host = createDialogHost();
  AppNavigator.setRefDialog(host);
});

test('hiding the loading overlay closes nothing that opened meanwhile', () => {
  AppDialog.showLoading();
  AppDialog.showDialogError({ title: 'No stock left' });
  // The error is the newest dialog here, so a hide that simply closed the front one would take it
  // away.
  AppDialog.hideLoading();
  expect(names()).toEqual(['No stock left']);

  AppDialog.showLoading();
  AppDialog.hideLoading();
  expect(names()).toEqual([]);
});

test('a dialog that takes the place of another keeps the place, and what stands below stays', () => {
  const below = AppDialog.showDialogInfo({ title: 'Below', isTopDialog: false });
  AppDialog.showDialogInfo({ title: 'First' });
  const { layer } = up().at(-1)!;
  AppDialog.showDialogInfo({ title: 'Second' });
  expect(up().at(-1)).toMatchObject({ layer, options: { title: 'Second' } });
  // Opened last, yet it lands under 'Second', because only top dialogs take the front place.
  AppDialog.showDialogInfo({ title: 'Also below', isTopDialog: false });
  expect(names()).toEqual(['Below', 'Also below', 'Second']);

  host.closeDialog();
  expect(names()).toEqual(['Below', 'Also below']);
  // No top dialog is left, so closing without an id does nothing; the id on the next line is what
  // removes 'Below'.
  host.closeDialog();
  host.closeDialog(below);
  expect(names()).toEqual(['Also below']);
});

test('every closed callback runs once: half a second after the closing, or at once when replaced', () => {
  const closed: string[] = [];
  const open = (title: string) => AppDialog.showDialogInfo({ title, onDialogClosed: () => closed.push(title) });
  open('Replaced');
  open('Closed');
  expect(closed).toEqual(['Replaced']);
  const { close } = up()[0]!;
  // The second call must not bring a second callback.
  close();
  close();
  jest.advanceTimersByTime(200);
  open('Closed soon after');
  closeFront();
  // 200 + 299 = 499 ms since 'Closed' was closed, one short of its callback. 'Closed soon after'
  // is due at 700.
  jest.advanceTimersByTime(299);
  expect(closed).toEqual(['Replaced']);
  jest.advanceTimersByTime(1);
  expect(closed).toEqual(['Replaced', 'Closed']);
  jest.runAllTimers();
  expect(closed).toEqual(['Replaced', 'Closed', 'Closed soon after']);
  expect(host.getOnScreen().dialogs).toEqual([]);
});

test('closing a dialog late leaves the one that took its place, even under the same id', () => {
  AppDialog.showDialogInfo({ title: 'Old', modalId: 7 });
  const { close } = up()[0]!;
  AppDialog.showDialogInfo({ title: 'New', modalId: 7 });
  // This function belongs to the old dialog itself, so sharing id 7 doesn't lead it to the new
  // one.
  close();
  expect(names()).toEqual(['New']);
});

describe('a session that ends', () => {
  const ended: object[] = [];
  let signedOut = () => {};
  beforeEach(() => {
    ended.length = 0;
    AppDialog.setEndSession((how, done) => {
      ended.push(how);
      // Keeping the callback lets a test decide when the sign-out is finished.
      signedOut = done;
    });
  });

  test('asks once, lets nothing else open or close, and signs out once', () => {
    const sheet = AppDialog.showDialogInfo({ title: 'Sheet', isTopDialog: false });
    AppDialog.showLoading();
    AppDialog.showDialogExpiredSession();
    AppDialog.showDialogBlockedSession('Blocked');
    AppDialog.hideLoading();
    // The session dialog is locked, so neither this call nor the one with the sheet's id may close
    // anything.
    host.closeDialog();
    host.closeDialog(sheet);
    expect(AppDialog.showDialogError({ title: 'Other' })).toBeUndefined();
    expect(names()).toEqual(['Sheet', 'Sorry!']);

    closeFront();
    // Another request comes back refused before the sign-out has begun.
    AppDialog.showDialogExpiredSession();
    AppDialog.showDialogInfo({ title: 'Other' });
    closeFront();
    jest.advanceTimersByTime(500);
    // Only the first reason counts: the blocked session reported meanwhile leaves no trace.
    expect(ended).toEqual([{ needKillThisSession: false }]);
    expect(names()).toEqual(['Sheet', 'Loading']);

    signedOut();
    expect(names()).toEqual(['Sheet']);
    AppDialog.showDialogBlockedSession('Blocked');
    closeFront();
    jest.advanceTimersByTime(500);
    expect(ended).toEqual([{ needKillThisSession: false }, { needKillThisSession: true }]);
    // The flag for an ending session lives in the module and outlasts the host, so it has to be
    // cleared here.
    signedOut();
  });
});

test('a toast goes by itself and not with an older one', () => {
  AppDialog.showToast('First');
  jest.advanceTimersByTime(2000);
  AppDialog.showToast('Second');
  // At 4000 ms the first toast's time is over, but the second is only 2000 old and must still be
  // there.
  jest.advanceTimersByTime(2000);
  expect(host.getOnScreen().toast).toMatchObject({ message: 'Second' });
  jest.advanceTimersByTime(1500);
  expect(host.getOnScreen().toast).toBeUndefined();
});
