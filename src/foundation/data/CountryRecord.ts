/** A country of the phone-number fields. */
export interface CountryRecord {
  name: string;
  field_dial_code: string;
  /** On the default country only. */
  selected?: boolean;
  phoneValidateRegexPattern?: string;
}
