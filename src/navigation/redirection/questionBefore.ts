import type { RedirectData } from '@/foundation/data/RedirectData';
import { I18n } from '@/foundation/texts/I18n';

interface Question {
  title: string;
  desciption: string;
  /** The answer that leads on. */
  yes: string;
}

/** What a member has to agree to first: nobody is signed out, and no points are spent, by a mere link. */
export const questionBefore = ({ type, action, data }: RedirectData): Question | undefined => {
  if (type === 'forgot_password') {
    return {
      title: I18n.t('Reset_password'),
      desciption: 'You will be logged out of this device to choose a new password.',
      yes: I18n.t('Log_Out'),
    };
  }
  const { code, autoRedeem } = (data ?? {}) as { code?: string; autoRedeem?: boolean };
  if (type === 'user' && action === 'voucher_detail' && autoRedeem) {
    return {
      title: I18n.t('Redeem_the_voucher'),
      desciption: `Your points will be spent on the voucher "${code}".`,
      yes: I18n.t('Redeem'),
    };
  }
  return undefined;
};
