import { settings } from '@/foundation/settings';
import { en } from '@/foundation/texts/en';
import { I18n } from '@/foundation/texts/I18n';

import { startupRequest } from './app/actions';
import { createStore } from './createStore';
import { loadTranslations, setLocale } from './i18n/actions';
import { createPersistor } from './persistence/persistor';
import { createSavedRecord } from './persistence/savedRecord';

export const store = createStore();

I18n.bind({
  translations: () => store.getState().i18n.translations ?? {},
  locale: () => store.getState().i18n.locale ?? '',
});
store.dispatch(loadTranslations({ en }));
store.dispatch(setLocale('en'));

export const persistor = createPersistor(store, createSavedRecord(settings.PERSIST_ENCRYPTION_KEY));
// The start-up is reduced before the first screen draws: the saved state says that the app is ready.
void persistor.start(() => store.dispatch(startupRequest()));
