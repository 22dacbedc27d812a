import type { HTMLElementModelRecord } from '@native-html/render';
import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { BiometricPromptDialogType } from '@/foundation/constants/BiometricPromptDialogType';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { BiometricCredential } from '@/foundation/helpers/SensitiveInfoStorageHelper';
import type { BrandTile, Product } from '@/foundation/records/shop';

import type { ClosableDialog } from './DialogOptions';

export interface BasicDialogProps {
  title?: string;
  /** An error shows its own message. */
  message?: unknown;
  titleButton?: string;
  /** Decides what the button does; without it the button closes the dialog. */
  onTappedButton?: (close: () => void) => void;
  titleButtonCancel?: string;
  customTextButtonCancel?: StyleProp<TextStyle>;
  noteText?: string;
  /** A part at the end of the note that can be tapped. */
  noteTextNeedHighlight?: string;
  onTappedHighlightText?: (close: () => void) => void;
  descCustomStyle?: StyleProp<TextStyle>;
  buttonCustomStyle?: StyleProp<ViewStyle>;
}

export interface IDecisionOption {
  title: string;
  /** The look alone: every button can be tapped. */
  decisionType?: 'positive' | 'negative' | 'cancel' | 'emotionless' | 'disable';
  onTapped?: () => void;
  LeftIcon?: ComponentType;
  customButtonStyle?: StyleProp<ViewStyle>;
}

export interface IDecisionBottomSheetProps {
  title?: string;
  titleIcon?: ReactElement;
  titleStyle?: StyleProp<TextStyle>;
  desciption?: string;
  desciptionStyle?: StyleProp<TextStyle>;
  /** Drawn bolder wherever it occurs in the description. */
  searchWords?: string;
  lstDecisions: IDecisionOption[];
  onDecide?: (option: IDecisionOption) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The sheet stays whichever button is tapped. */
  isForceUpdate?: boolean;
}

export interface NoticeProps {
  title?: string;
  description: string;
  isError?: boolean;
}

/** An option is shown by its text form; two options are the same when their JSON texts are equal. */
export interface ISelectOptionBottomSheetProps<Option = any> {
  options: readonly Option[];
  selectedOptions?: readonly Option[];
  onSelectOption?: (option: Option) => void;
  onUnSelectOption?: (option: Option) => void;
  closeOnSelect?: boolean;
  isMultipleSelect?: boolean;
  isHTMLContent?: boolean;
  customHTMLElementModels?: HTMLElementModelRecord;
}

export interface ChoosingProps<Entry extends { name: string; selected?: boolean } = any> {
  data: Entry[];
  /** Gets all entries with the new choice marked. Kept, they show it when the sheet opens again. */
  onDone: (entry: Entry, entries: Entry[]) => void;
}

export interface SelectCountryProps {
  data: readonly CountryRecord[];
  /** Shows the dial codes too. */
  contentType?: 'phoneCode';
  onDone: (country: CountryRecord) => void;
}

export interface DatePickerProps {
  onChangeDate: (date: Date) => void;
  /** The day to begin with; today when it can't be read. */
  dateDefault?: string;
  /** How `dateDefault` is written. */
  format?: string;
  /** No day after today. */
  isBirthday?: boolean;
}

export interface BrandsPopupProps {
  data: readonly BrandTile[];
  /** Categories rather than brands. */
  isCate?: boolean;
}

export interface FavoriteDialogProps {
  /** Just added; else the dialog asks before removing. */
  isAdded: boolean;
  onSubmit: () => void;
}

export interface WriteReviewProps {
  entityId: string | number;
  onSubmitReview: (review: { content: string; recipe_id: string | number; vote: number; images?: string[] }) => void;
  uploadImageSideEffect?: (photo: any) => Promise<string>;
}

export interface ReportReviewProps {
  entity_id: string | number;
  onDone: (reason: string, entityId: string | number, reasonId?: string) => void;
}

export interface MenuRow {
  title: string;
  /** Replaces the title in the menu of the hidden tabs. */
  invisibleTitle?: string;
  field_field_screen_schema?: string;
  field_icon_code?: string;
}

export interface MenuPress<Item> {
  item: Item;
  index: number;
}

export interface TabMenuProps<Item extends MenuRow = any> {
  menuItems: readonly Item[];
  onItemPressed: (press: MenuPress<Item>) => void;
}

export interface CommentMenuProps<Item extends { title: string } = any> {
  menuItems: readonly Item[];
  onItemPressed: (press: { menuItem: Item; index: number }) => void;
}

export interface BiometricDialogProps {
  data: {
    /** Gets what lies behind the finger or face, or what was just put there. */
    onAuthenSuccess: (credential: BiometricCredential) => void;
    dialogType: BiometricPromptDialogType;
    /** What is to be kept. */
    data?: BiometricCredential;
  };
}

export interface EditCommentProps {
  /** The comment's HTML text. */
  initialContent: string;
  mentionRefs?: any[];
  onSubmitNewComment: (html: string) => void;
}

/** The properties of every dialog by its name. A new one adds its line here and in `contents.ts`. */
export interface DialogContents {
  /** A content that its caller draws. */
  Custom: { Content: ComponentType<ClosableDialog> };
  Loading: object;
  BasicDialog: BasicDialogProps;
  DecisionBottomSheet: IDecisionBottomSheetProps;

  AddToCartSuccess: object;
  AddReminderSuccess: object;
  CustomBottomSuccess: NoticeProps;
  InformationBottomSheet: { description: string };
  WinGameSuccess: { data: { message: string } };
  VerifyEmailDialog: object;

  SelectOptionBottomSheet: ISelectOptionBottomSheetProps;
  ChoosingBottomSheet: ChoosingProps;
  SelectCountryBottomSheet: SelectCountryProps;
  DatePicker: DatePickerProps;
  BrandsPopup: BrandsPopupProps;
  ImagePickerSheet: object;

  UserTabMenu: TabMenuProps;
  MoreTabMenu: TabMenuProps;
  CommentMenu: CommentMenuProps;

  AddProductFavoriteDialog: FavoriteDialogProps;
  AddTopicFavoriteDialog: FavoriteDialogProps;
  AddToCartPopup: { data: Product };
  WriteReview: WriteReviewProps;
  ReportReview: ReportReviewProps;
  EditComment: EditCommentProps;
  LoginBiometricDialog: BiometricDialogProps;
}
