import { Validations } from '@/foundation/helpers/Validations';

export type LoginMode = keyof typeof LOGIN_MODES;

/** What the user name is, and the keys of what the form says about it. */
export const LOGIN_MODES = {
  email: {
    label: 'Email',
    switchTo: 'Login_with_Mobile_no_',
    placeholder: 'Enter_your_Email',
    keyboardType: 'email-address',
    pattern: Validations.VALID_EMAIL,
    patternMessage: 'Please_provide_a_valid_email_address',
  },
  mobile: {
    label: 'Mobile_number',
    switchTo: 'Login_with_email',
    placeholder: 'Enter_your_mobile_no_',
    keyboardType: 'phone-pad',
    pattern: Validations.VALID_NUMBERIC,
    patternMessage: 'Please_provide_a_valid_phone_number',
  },
} as const;
