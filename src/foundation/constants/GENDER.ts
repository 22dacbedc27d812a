/** The value is stored and is also the text key of the option's label. */
export const GENDER = {
  MALE: 'Male',
  FEMALE: 'Female',
  OTHERS: 'Non-binary',
} as const;
export type GENDER = (typeof GENDER)[keyof typeof GENDER];
