import type { CountryRecord } from '../data/CountryRecord';
import { PHILIPPINES } from '../data/PHILIPPINES';
import { Validations } from './Validations';

/** A mobile number with its dial code. A stored one has it already. */
export const withDialCode = (number: string, country?: CountryRecord | null) =>
  number.startsWith('+') ? number : (country?.field_dial_code ?? PHILIPPINES.field_dial_code) + number;

/** By what a member is known to the service: an e-mail address or a mobile number. The other one is empty. */
export const contactOf = (username: string, country?: CountryRecord | null) =>
  Validations.isValidEmail(username)
    ? { email: username, phone: '' }
    : { email: '', phone: withDialCode(username, country) };
