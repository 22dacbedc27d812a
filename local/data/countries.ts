/*
 * Turns the foundation's country data into a list with one dial code each, the usual countries
 * first and the others by name, and finds a name by its id.
 */
import { dataCountries } from '../../src/foundation/data/dataCountries';

/** Where most members live; they stand first. */
const USUAL = [
  'Philippines',
  'Australia',
  'Canada',
  'Hong Kong',
  'Italy',
  'Japan',
  'Qatar',
  'Saudi Arabia',
  'Singapore',
  'United Arab Emirates',
  'United Kingdom',
  'United States',
];

/**
 * Cuts at " and " and then drops whatever is not a digit: "+1-809 and 1-829" would give "+1809".
 * Without digits a bare "+" remains, which the filter below removes.
 */
const codeOf = (written: string) => `+${written.replace(/ and .*|\D/g, '')}`;

const all = dataCountries
  .map(({ name, field_dial_code }) => ({ name, field_dial_code: codeOf(field_dial_code) }))
  .filter(({ field_dial_code }) => field_dial_code !== '+')
  .sort((one, other) => one.name.localeCompare(other.name));

/**
 * The ids follow the position, so a change to USUAL renumbers countries.
 */
export const countries = [
  ...USUAL.flatMap((usual) => all.filter(({ name }) => name === usual)),
  ...all.filter(({ name }) => !USUAL.includes(name)),
].map((country, index) => ({ tid: String(2301 + index), ...country }));

export const countryName = (id: unknown) => countries.find(({ tid }) => tid === String(id))?.name;
