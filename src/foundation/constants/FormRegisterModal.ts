/** The picker sheets that a profile field opens instead of a keyboard. */
export const FormRegisterModal = {
  BIRTHDAY: 'birthday',
  GENDER: 'gender',
  DESCRIPTION: 'description',
  COOKING_LEVEL: 'cooking_level',
} as const;
export type FormRegisterModal = (typeof FormRegisterModal)[keyof typeof FormRegisterModal];
