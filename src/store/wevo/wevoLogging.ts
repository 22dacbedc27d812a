import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { getErrorMessage } from '@/foundation/helpers/errors';
import type { WevoIframeInfo } from '@/foundation/records/wevo';
import { settings } from '@/foundation/settings';
import { wevoRequests } from '@/services/wevoRequests';

import { store } from '../store';
import { endExploreWevo } from './actions';
import { WevoSelector } from './selectors';

/** What a member's data lacks, in the words of the log. */
const MISSING = {
  both: 'Phone number and email are required',
  phone: 'Phone number is required',
  email: 'Email is required',
  verify_phone: 'Phone number need verify',
  mail_and_verify_phone: 'Phone number need verify and missing email',
};

const SystemInteraction = {
  GO_TO_DINE: 'Go to dine page',
  REQUIRED_UPDATE_INFO: 'Display form required user update info',
  DISPLAY_ERROR: 'Display Error',
  LOAD_IFRAME: 'Load iframe',
  DISPLAY_SERVICE_NOT_AVAILABLE: 'Display Deliver Service is not available',
  IFRAME_LOADED: 'Iframe Dine loaded',
} as const;

interface WevoLogRecord {
  event: string;
  details?: object;
  result?: {
    status: 'success' | 'failed';
    message?: string;
    description?: string;
    system_interaction: (typeof SystemInteraction)[keyof typeof SystemInteraction];
  };
}

/** The steps of a visit, in the order in which they are sent. */
enum Step {
  Exploring,
  SignOn,
  Page,
  Prompt,
  Leaving,
}

const device = () =>
  `${DeviceHelper.isAndroid() ? 'AndroidPhone' : 'IPhone'}/${settings.APP_NAME}/${settings.VERSION_NAME}`;

/** Of a burst of calls only the last one acts. */
const afterQuiet = (delay: number, act: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(act, delay);
  };
};

let pending: Partial<Record<Step, WevoLogRecord>> = {};
let outcome: { isSuccess: boolean; infoUpdating?: string } | undefined;
let page: { info: WevoIframeInfo; error?: unknown } | undefined;

const send = afterQuiet(800, () => {
  const records = Object.values(pending);
  pending = {};
  // What follows a failure would tell of a visit that never began.
  void (async () => {
    for (const record of records) await wevoRequests.sendWevoLogging(record);
  })().catch(() => undefined);
});

const write = (step: Step, record: WevoLogRecord) => {
  pending[step] = record;
  send();
};

const writeExploring = afterQuiet(500, () => {
  const visit = WevoSelector.getExploringWevoInfo(store.getState());
  if (!visit || !outcome) return;
  const { isSuccess, infoUpdating = '' } = outcome;
  outcome = undefined;
  write(Step.Exploring, {
    event: 'user_exploring',
    details: { interaction_type: visit.interactionType, referrer_page: visit.currRoute, device: device() },
    result: isSuccess
      ? { status: 'success', system_interaction: SystemInteraction.GO_TO_DINE }
      : {
          status: 'failed',
          message: 'User information need to update',
          description: Object.hasOwn(MISSING, infoUpdating) ? MISSING[infoUpdating as keyof typeof MISSING] : '',
          system_interaction: SystemInteraction.REQUIRED_UPDATE_INFO,
        },
  });
  store.dispatch(endExploreWevo());
});

const writePage = afterQuiet(500, () => {
  if (!page) return;
  const { info, error } = page;
  write(Step.Page, {
    event: 'iframe_initiation',
    details: {
      iframe_url: info.wevo_estore_url,
      device: device(),
      sso_expiry: info.sso_expiry,
      // The token itself is nobody else's business.
      sso_token: '',
      user_interaction: 'user_load_iframe',
    },
    result: error
      ? {
          status: 'failed',
          message: 'Iframe load not success',
          description: getErrorMessage(error),
          system_interaction: SystemInteraction.DISPLAY_SERVICE_NOT_AVAILABLE,
        }
      : {
          status: 'success',
          message: 'Iframe has been loaded',
          system_interaction: SystemInteraction.IFRAME_LOADED,
        },
  });
});

/** Tells the identity service how a visit to the partner's store went. Screens report, and wait for nothing. */
export const wevoLogging = {
  /** Whether the member's data let the store open; a visit that no banner or menu began isn't told. */
  exploringWevo(isSuccess: boolean, infoUpdating?: string) {
    outcome = { isSuccess, infoUpdating };
    writeExploring();
  },
  ssoSignedIn(ok: boolean, description?: string) {
    write(Step.SignOn, {
      event: 'user_sso_wevo',
      details: {},
      result: {
        status: ok ? 'success' : 'failed',
        message: ok ? undefined : 'Wevo sign in not success',
        description,
        system_interaction: ok ? SystemInteraction.LOAD_IFRAME : SystemInteraction.DISPLAY_SERVICE_NOT_AVAILABLE,
      },
    });
  },
  /** The end of loading that follows a failure doesn't undo it. */
  iframeLoadCompleted(info: WevoIframeInfo, error?: { code?: unknown; message?: string }) {
    page = { info, error: error ?? page?.error };
    writePage();
  },
  promptUpdateInfo(ok: boolean, details: object, message?: string) {
    write(Step.Prompt, {
      event: 'user_prompt_update_info',
      details,
      result: {
        status: ok ? 'success' : 'failed',
        message,
        system_interaction: ok ? SystemInteraction.GO_TO_DINE : SystemInteraction.DISPLAY_ERROR,
      },
    });
  },
  leaveWevo() {
    if (!page) return;
    page = undefined;
    write(Step.Leaving, { event: 'user_leaving' });
  },
};
