import { Validations } from '../helpers/Validations';
import type { CountryRecord } from './CountryRecord';

/** Stands in until the countries have arrived. */
export const PHILIPPINES: CountryRecord = {
  name: 'Philippines',
  field_dial_code: '+63',
  selected: true,
  phoneValidateRegexPattern: Validations.PHILIPPINES_PHONE_FORMAT.source,
};
