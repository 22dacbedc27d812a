/*
 * Holds the loaded translations and the chosen locale, each replaced without touching the other.
 */
import type { Translations } from '@/foundation/texts/I18n';

import type { loadTranslations, setLocale } from './actions';

export interface I18nState {
  translations?: Translations;
  locale?: string;
}

type Known = ReturnType<typeof loadTranslations> | ReturnType<typeof setLocale>;

const initialState: I18nState = {};

export const i18nReducer = (state = initialState, action: { type: string }): I18nState => {
  // Only a cast for the compiler: any action of the store can arrive here, which is why the
  // default branch must return the state unchanged.
  const known = action as Known;
  switch (known.type) {
    case '@@i18n/LOAD_TRANSLATIONS':
      return { ...state, translations: known.translations };
    case '@@i18n/SET_LOCALE':
      return { ...state, locale: known.locale };
    default:
      return state;
  }
};
