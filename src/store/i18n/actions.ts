/*
 * Plain action creators whose data sits beside the type, not in a payload.
 */
import type { Translations } from '@/foundation/texts/I18n';

export const loadTranslations = (translations: Translations) => ({
  type: '@@i18n/LOAD_TRANSLATIONS' as const,
  translations,
});
export const setLocale = (locale: string) => ({ type: '@@i18n/SET_LOCALE' as const, locale });
