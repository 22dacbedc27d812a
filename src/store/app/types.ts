import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { RedirectData } from '@/foundation/data/RedirectData';

export interface MainMenuItem {
  id: string;
  uuid: string;
  revision_id: string;
  revision_created: string;
  changed: string;
  title: string;
  /** The name of the tab that the entry opens. */
  field_field_screen_schema: string;
  /** The key of the entry's picture. */
  field_icon_code: string;
  [other: string]: string | null;
}

/** One term of a vocabulary, as the content service sends it. */
export interface VocabularyTerm {
  entity_id: string;
  name: string;
  [other: string]: unknown;
}

export interface PollChoice {
  id: string;
  choice: string;
  [other: string]: unknown;
}

export interface PollDetail {
  id: string;
  question: string;
  choice: PollChoice[];
  /** 0 while the member has not voted, 1 after. */
  voted: number;
  poll_background_color?: string;
  poll_text_color?: string;
}

export interface PollRecord {
  entity_id: string;
  poll_detail_object: PollDetail;
}

export interface AppVersionRecord {
  version: string;
  type: 'force_update' | 'soft_update';
}

/** A screen location whose popup was fetched, with the popup when there was one. */
export interface DisplayedPopupRecord {
  key: string;
  popupContent?: unknown;
}

export interface AppState {
  mainMenu: MainMenuItem[];
  isAppReady: boolean;
  collectionRegister: Record<string, VocabularyTerm[]>;
  historiesSearch: string[] | undefined;
  countries: CountryRecord[];
  countryDefault: CountryRecord | null;
  pollData: PollRecord[];
  mainTabSafeBottomSpace: number;
  appVersion: AppVersionRecord[] | null;
  afterAuthRedirectData?: RedirectData;
  needAlertSetupBiometric: boolean;
  gaUserNeedUpdateInfo?: boolean;
  isFirstTimeOpenApp: boolean;
  hasLoggedIn: boolean;
  displayedPopupContent: DisplayedPopupRecord[];
}
