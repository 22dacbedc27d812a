/*
 * Prepares the country list with its default entry and decides by readiness, version and expiry
 * whether metadata is still valid.
 */
import type { CountryRecord } from '../data/CountryRecord';
import { PHILIPPINES } from '../data/PHILIPPINES';

interface Metadata {
  isReady?: boolean;
  version?: number;
  /** Milliseconds since 1970. */
  expiredDate?: number;
}

export const MetadataHelper = {
  /** 15 days in milliseconds. */
  METADATA_VALID_PERIOD: 15 * 24 * 60 * 60 * 1000,
  METADATA_CURRENT_VERSION: 5,

  /** Marks the default country, and gives it back beside the list. */
  processCountriesMetadata(countries: readonly CountryRecord[]): [CountryRecord[], CountryRecord | undefined] {
    // The country's own fields come last and win; the constant only fills in what is absent, such
    // as a missing `selected`.
    const marked = countries.map((country) =>
      country.name === PHILIPPINES.name ? { ...PHILIPPINES, ...country } : country,
    );
    return [marked, marked.find(({ name }) => name === PHILIPPINES.name)];
  },

  // A missing version or expiry counts as 0 and so fails.
  metaDataIsValid: (metadata?: Metadata | null) =>
    !!metadata?.isReady &&
    (metadata.version ?? 0) >= MetadataHelper.METADATA_CURRENT_VERSION &&
    Date.now() < (metadata.expiredDate ?? 0),

  calculateNewExpiredDate: () => Date.now() + MetadataHelper.METADATA_VALID_PERIOD,
};
