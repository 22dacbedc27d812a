/*
 * Gives the rest of the app one object for opening and closing dialogs, sheets, menus and toasts.
 * Methods that open a dialog turn their arguments into one options object, whose screen names the
 * content, and pass it through show to AppNavigator; hiding the overlay and showing toasts go to
 * the dialog host directly. The end of a session is the one flow with state: a flag and a handler
 * kept in this module let the first failure open a locked dialog, and its closing starts the
 * sign-out. The handler has to be set before that for a real sign-out to happen.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { INotification } from '@/foundation/records/notifications';
import type { Product } from '@/foundation/records/shop';
import { I18n } from '@/foundation/texts/I18n';

import { AppNavigator } from './AppNavigator';
import type {
  BasicDialogProps,
  BiometricDialogProps,
  CommentMenuProps,
  DatePickerProps,
  DialogContents,
  EditCommentProps,
  FavoriteDialogProps,
  IDecisionBottomSheetProps,
  ISelectOptionBottomSheetProps,
  MenuRow,
  TabMenuProps,
} from './dialogs/DialogContents';
import type { ClosableDialog, DialogFrame, DialogOptions } from './dialogs/DialogOptions';
import { type BottomSheetKind, type BottomSheetOptions, SHEETS, sheetStyle } from './dialogs/sheets';

export type {
  IDecisionBottomSheetProps,
  IDecisionOption,
  ISelectOptionBottomSheetProps,
} from './dialogs/DialogContents';
export type { ClosableDialog } from './dialogs/DialogOptions';

/**
 * Lets the options be left out for a kind of sheet whose options are all optional, and demands
 * them as soon as one is required.
 */
type OptionsOf<Kind extends BottomSheetKind> =
  object extends BottomSheetOptions<Kind> ? [options?: BottomSheetOptions<Kind>] : [options: BottomSheetOptions<Kind>];

/** Signs the person out and then calls back, whatever the server said. */
type EndSession = (how: { needKillThisSession: boolean }, done: () => void) => void;

/** The loading overlay's own id, so that hiding it never closes anything else. */
const LOADING_ID = 1;

/**
 * The common way in for everything that opens a dialog. Its result is the new dialog's id, or
 * undefined when none was opened.
 */
const show = (options: DialogOptions) => AppNavigator.showDialog(options);

/**
 * Until setEndSession is called, this stand-by handler reports back at once, so the loading
 * overlay doesn't stay up.
 */
let endSession: EndSession = (_how, done) => done();
/**
 * True from the opening of the session dialog until the handler calls back, which covers the
 * dialog, its closing and the sign-out itself.
 */
let isSessionEnding = false;

/** Requests that fail together open one dialog, and its closing signs the person out once. */
const showSessionDialog = (message: string, how: { needKillThisSession: boolean }) => {
  // The first failure wins: a later one is dropped along with its message and its
  // needKillThisSession.
  if (isSessionEnding) return;
  // The handler must call this on failure as well. Otherwise the overlay stays up and no later
  // session end is ever shown.
  const finish = () => {
    isSessionEnding = false;
    AppDialog.hideLoading();
  };
  // Runs after the dialog has closed. The overlay goes up before the handler starts, so it covers
  // the whole sign-out.
  const onDialogClosed = () => {
    AppDialog.showLoading();
    endSession(how, finish);
  };
  // If no dialog could be opened, the flag stays false, so the next failed request can ask again
  // instead of being ignored for good.
  isSessionEnding = AppDialog.showDialogError({ message, lockDialog: true, onDialogClosed }) !== undefined;
};

/**
 * Opens and closes every dialog, from anywhere. Calls that open one give its id where a caller can need it, and nothing
 * while a locked dialog is up.
 */
export const AppDialog = {
  /** The root says how a session ends. */
  setEndSession(handler: EndSession) {
    // There is one handler for the whole app; a later call replaces it.
    endSession = handler;
  },

  showLoading() {
    // Carries the fixed id that hideLoading looks for. Without it the overlay could not be told
    // apart from other dialogs.
    show({ screen: 'Loading', modalId: LOADING_ID, customContainerStyle: styles.clear });
  },
  /** Closes the loading overlay and nothing else. */
  hideLoading: () => AppNavigator.getDialogRef()?.closeDialog(LOADING_ID),

  // The screen comes after the spread, so options can't redirect the call to other content.
  showDialogInfo: (options: BasicDialogProps & DialogFrame = {}) => show({ ...options, screen: 'BasicDialog' }),
  // The defaults come before the spread, so a caller's title or button text wins. A key passed as
  // undefined also counts and removes the default.
  showDialogError: (options: BasicDialogProps & DialogFrame = {}) =>
    AppDialog.showDialogInfo({ title: 'Sorry!', titleButton: 'Ok', ...options }),
  showDialogExpiredSession: () =>
    showSessionDialog(I18n.t('Your_session_has_expired,_please_login_again'), { needKillThisSession: false }),
  showDialogBlockedSession: (message: string) => showSessionDialog(message, { needKillThisSession: true }),
  /** Stands beside what is up. Its button closes it and leads to what the message is about. */
  showInAppMessage: ({ title, decs }: INotification, onOpen: () => void) =>
    AppDialog.showDialogInfo({
      title,
      message: decs,
      titleButton: I18n.t('Open'),
      isTopDialog: false,
      canCancel: true,
      // The message starts to close before onOpen runs, so whatever onOpen does comes after it.
      onTappedButton(close) {
        close();
        onOpen();
      },
    }),

  /** A short text at the bottom that goes by itself. */
  showToast: (message: string, containerStyle?: StyleProp<ViewStyle>) =>
    AppNavigator.getDialogRef()?.showToast({ message, containerStyle }),

  showBottomSheet<Kind extends BottomSheetKind>(kind: Kind, ...[options]: OptionsOf<Kind>) {
    // Not every kind has isError and the options may be missing, hence both checks before it is
    // read. Anything but true counts as no error.
    const isError = options && 'isError' in options && options.isError === true;
    const customContainerStyle = sheetStyle(kind, isError);
    // The order sets who decides: a caller's customContainerStyle replaces the one from
    // sheetStyle, while screen and dialogType stay fixed by the kind. The cast is needed because
    // the compiler can't link a generic kind to its matching options.
    return show({ customContainerStyle, ...options, screen: SHEETS[kind], dialogType: 'bottom' } as DialogOptions);
  },
  /** A question in the middle of the screen with a column of answers. */
  showDecisionSheet: ({ titleIcon, titleStyle, ...options }: IDecisionBottomSheetProps, canCancel = true) =>
    show({
      ...options,
      screen: 'DecisionBottomSheet',
      canCancel,
      titleStyle: styles.centred,
      desciptionStyle: styles.centredDescription,
      customContainerStyle: styles.flush,
    }),
  /** The same question as a sheet. */
  showDecisionBottomSheet: (
    { desciptionStyle, ...options }: IDecisionBottomSheetProps,
    canCancel = true,
    isTopDialog?: boolean,
    modalId?: number,
  ) =>
    show({
      ...options,
      screen: 'DecisionBottomSheet',
      dialogType: 'bottom',
      canCancel,
      isTopDialog,
      modalId,
      customContainerStyle: styles.flush,
    }),
  /** A sheet that the caller draws. */
  showCustomContentBottomSheet: (Content: ComponentType<ClosableDialog>, isTopDialog?: boolean) =>
    show({
      screen: 'Custom',
      Content,
      dialogType: 'bottom',
      canCancel: true,
      isTopDialog,
      customContainerStyle: styles.flush,
    }),
  // Option carries the caller's own type through to the callbacks and values in the props. The
  // fixed settings follow the spread and can't be overridden.
  showSelectOptionBottomSheet: <Option>(options: ISelectOptionBottomSheetProps<Option>) =>
    show({
      ...options,
      screen: 'SelectOptionBottomSheet',
      dialogType: 'bottom',
      canCancel: true,
      customContainerStyle: styles.bare,
    }),

  showDatePicker: (options: DatePickerProps) =>
    show({
      ...options,
      screen: 'DatePicker',
      dialogType: 'bottom',
      canCancel: true,
      customContainerStyle: styles.flush,
    }),

  // The position comes last in the style array, so it wins over the shared menu styles. Top and
  // right are offsets within the dialog's area, supplied by the caller.
  showUserTabMenuDialog: <Item extends MenuRow>(
    menuItems: readonly Item[],
    { top, right }: { top: number; right: number },
    onItemPressed: TabMenuProps<Item>['onItemPressed'],
  ) =>
    show({
      screen: 'UserTabMenu',
      menuItems,
      onItemPressed,
      dialogType: 'right',
      canCancel: true,
      customContainerStyle: [styles.bare, styles.userMenu, { top, right }],
      customModalStyle: styles.toTheRight,
    }),
  // Works like the user menu but is placed from the bottom edge.
  showMoreTabMenuDialog: <Item extends MenuRow>(
    menuItems: readonly Item[],
    { bottom, right }: { bottom: number; right: number },
    onItemPressed: TabMenuProps<Item>['onItemPressed'],
  ) =>
    show({
      screen: 'MoreTabMenu',
      menuItems,
      onItemPressed,
      dialogType: 'bottom',
      canCancel: true,
      customContainerStyle: [styles.bare, styles.moreMenu, { bottom, right }],
      customModalStyle: styles.toTheRight,
    }),
  // Unlike the two menus above, this one has no styles of its own: position, frame and backdrop
  // are the caller's, and undefined is passed on when they are left out.
  showCommentMenuDialog: <Item extends { title: string }>(
    menuItems: readonly Item[],
    onItemPressed: CommentMenuProps<Item>['onItemPressed'],
    customContainerStyle?: StyleProp<ViewStyle>,
    customModalStyle?: StyleProp<ViewStyle>,
    backdropOpacity?: number,
  ) =>
    show({
      screen: 'CommentMenu',
      menuItems,
      onItemPressed,
      dialogType: 'right',
      canCancel: true,
      customContainerStyle,
      customModalStyle,
      backdropOpacity,
    }),

  // A canCancel inside options beats the third argument, since the spread follows it: with
  // canCancel false in options the dialog can't be cancelled, even though the argument defaults to
  // true.
  showDialog: <Name extends 'ReportReview' | 'WriteReview'>(
    screen: Name,
    options: DialogContents[Name] & DialogFrame,
    canCancel = true,
  ) => show({ canCancel, ...options, screen } as DialogOptions),
  showEditCommentDialog: (options: EditCommentProps) => show({ ...options, screen: 'EditComment' }),
  showProductFavorite: (options: FavoriteDialogProps & DialogFrame) =>
    show({ ...options, screen: 'AddProductFavoriteDialog' }),
  showTopicFavorite: (options: FavoriteDialogProps & DialogFrame) =>
    show({ ...options, screen: 'AddTopicFavoriteDialog' }),
  showAddToCart: (product: Product) => show({ screen: 'AddToCartPopup', data: product }),
  showWinGame: (data: { message: string }) =>
    show({ screen: 'WinGameSuccess', data, canCancel: true, customContainerStyle: styles.prize }),
  // The dialogType here is part of the content's data and has nothing to do with the frame's
  // dialogType, such as 'bottom'. The third argument ends up nested as data.data.
  showLoginBiometric: (
    onAuthenSuccess: BiometricDialogProps['data']['onAuthenSuccess'],
    dialogType: BiometricDialogProps['data']['dialogType'],
    data?: BiometricDialogProps['data']['data'],
  ) => show({ screen: 'LoginBiometricDialog', data: { onAuthenSuccess, dialogType, data } }),
};

/**
 * Defined below its users, which works because they read it only when called, after the module has
 * loaded. Don't use it in code that runs during loading further up.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  flush: { paddingTop: 0 },
  bare: { paddingTop: 0, paddingBottom: 0 },
  centred: { textAlign: 'center' },
  centredDescription: { textAlign: 'center', paddingHorizontal: 15 },
  // Frames no larger than what is seen of them: a tap beside it closes the dialog.
  prize: { width: 'auto', backgroundColor: 'transparent' },
  moreMenu: { width: 152, backgroundColor: 'transparent' },
  userMenu: { width: 130, alignSelf: 'flex-start' },
  toTheRight: { justifyContent: 'flex-end' },
});
