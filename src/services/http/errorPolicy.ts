import { AppConstants } from '@/foundation/constants/AppConstants';
import { checkAccountBlocked, checkTokenExpired, getErrorMessage } from '@/foundation/helpers/errors';
import type { ApiError } from '@/foundation/records/api';
import { AppDialog } from '@/navigation/AppDialog';

import type { ClientRules } from './ClientRules';
import { type ClientName, defaultHeaders } from './defaultHeaders';
import { checkHeartbeat, checkSite } from './outages';
import type { Answer } from './send';
import { showServerPage } from './serverPage';
import { fieldsOf, serverProblem } from './failures';

/** Milliseconds in which the loading overlay closes before a dialog opens. */
const PAUSE = 300;

export interface Failure {
  client: ClientName;
  rules: ClientRules;
  /** Missing when no whole answer came. */
  answer?: Answer;
  /** The session under which the request was sent. */
  authorization?: string;
  isAuthor?: boolean;
}

/** Decides what the member sees at once and what the caller gets. The first rule that fits holds. */
export const meetFailure = ({ client, rules, answer, authorization, isAuthor }: Failure): ApiError => {
  const { status = 0, body } = answer ?? {};
  const fields = fieldsOf(body);
  const unexplained = { message: AppConstants.UNKNOW_ERROR_MESSAGE };
  const isCallersBusiness = rules.leavesGuestsAlone && !authorization;

  /** What ended was another session when somebody has signed in or out since. */
  const lose = (tell: () => void): ApiError => {
    if (defaultHeaders[client].Authorization === authorization) {
      AppDialog.hideLoading();
      setTimeout(tell, PAUSE);
    }
    return {};
  };

  switch (status) {
    case 400:
      return rules.blocksAccounts && checkAccountBlocked(fields)
        ? lose(() => AppDialog.showDialogBlockedSession(getErrorMessage(fields)))
        : fields;
    case 401:
      return isCallersBusiness || isAuthor
        ? { code: status, ...unexplained, ...fields }
        : lose(AppDialog.showDialogExpiredSession);
    case 403:
      if (!isCallersBusiness && checkTokenExpired({ data: body })) return lose(AppDialog.showDialogExpiredSession);
      showServerPage(body);
      return rules.explainsForbidden ? { code: status, ...unexplained, ...fields } : { name: '', ...unexplained };
    case 500:
      return { ...fields, message: 'no_internet_connection' };
    case 503:
      checkHeartbeat(client);
      return serverProblem();
    default:
      if (status > 500 || !answer) {
        checkSite();
        return serverProblem();
      }
      return Object.keys(fields).length > 0 ? fields : unexplained;
  }
};
