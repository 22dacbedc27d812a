/*
 * Shows the code entry and holds the typed digits, while `useVerification` supplies the expiry and
 * does the submitting. The type of verification picks the texts.
 */
import { useState } from 'react';

import { ForgotPasswordView, OTPView } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import type { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';

import { useVerification } from './useVerification';

const TEXTS = {
  sms: {
    title: 'Verify_Phone_number',
    text: 'A_security_code_has_been_send_to_your_number_phone!_Please_input_the_code_here',
  },
  email: {
    title: 'Verify_Email',
    text: 'A_security_code_has_been_send_to_your_email!_Please_input_the_code_here_',
  },
};

/** Proves an e-mail address or a mobile number by the code that was sent to it. */
export const VerifyOTPScreen = ({ route: { params } }: ScreenProps<typeof ROUTE_NAMES.VERIFY_OTP>) => {
  const [code, setCode] = useState('');
  // The hook never holds the code; it is passed in at submit, along with whether the view regards
  // it as expired.
  const { otpWillExpireIn, submit } = useVerification(params);
  // These are translation keys. A title from the route is shown as it is and wins over the
  // default, unless it is empty.
  const { title, text } = TEXTS[params.verifyType];
  return (
    <ForgotPasswordView title={params.title || I18n.t(title)}>
      <OTPView
        title={I18n.t(text)}
        code={code}
        onChangeCode={setCode}
        onSubmit={(isExpired) => submit(isExpired, code)}
        otpWillExpireIn={otpWillExpireIn}
      />
    </ForgotPasswordView>
  );
};
