import type { CountryRecord } from '@/foundation/data/CountryRecord';
import type { AppVersionRecord } from '@/foundation/records/AppVersionRecord';
import type { VocabularyTerm } from '@/foundation/records/content';
import type { AdBannerRecord } from '@/foundation/records/media';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toList, toPage, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi, IndentifyApi } from './clients';
import { pathOf } from './http/addresses';

/** What many screens take from the content service: banners, vocabularies, suggestions. */
export const contentRequests = {
  /** The banners of a section. A screen does without them when they don't come. */
  getAdBanner: (section: string): Promise<AdBannerRecord[]> =>
    CmsApi.get(ApiEndPoint.getAdBanner, { section })
      .then(toPage<AdBannerRecord>)
      .then(
        ({ results }) => results,
        () => [],
      ),

  getCollectionRegister: (type: string) =>
    CmsApi.get(pathOf(ApiEndPoint.getCollectionRegister, { type })).then(toPage<VocabularyTerm>),
  searchTagsRequest: (searchKey: string) =>
    CmsApi.get(ApiEndPoint.searchTag, { name: searchKey }).then(toPage<VocabularyTerm>),
  /** The same for everybody, so it is asked for without a session. */
  getCountries: () => IndentifyApi.get(ApiEndPoint.getCountries, {}, { authorization: '' }).then(toList<CountryRecord>),

  /** The newest version first. A session that has ended mustn't hide it. */
  getAppVersions: () =>
    IndentifyApi.get(ApiEndPoint.appVersion, {}, { authorization: '' }).then(toList<AppVersionRecord>),

  /** How much of each kind a word would find. */
  getSearchSuggestion: (word: string) =>
    CmsApi.get(ApiEndPoint.getSearchSuggestion, { word }).then(toRecord<{ result?: Record<string, number> }>),

  /** Notes that somebody viewed or shared a recipe or an article. */
  trackingAction: (type: string, action: string, id: EntityId) =>
    CmsApi.post(ApiEndPoint.trackingAction, { action, bundle: type, entity_type: 'node', entity_id: id }).then(toDone),
};
