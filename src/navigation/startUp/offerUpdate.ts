import { AppConstants } from '@/foundation/constants/AppConstants';
import { UPDATE_APP_TYPE } from '@/foundation/constants/UPDATE_APP_TYPE';
import { compareVersion } from '@/foundation/helpers/compareVersion';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { settings } from '@/foundation/settings';
import { I18n } from '@/foundation/texts/I18n';
import { updates } from '@/platform/updates';
import type { AppVersionRecord } from '@/foundation/records/AppVersionRecord';

import { AppDialog } from '../AppDialog';
import { AppNavigator } from '../AppNavigator';
import { ROUTE_NAMES } from '../routeNames';

/** Milliseconds that the screen after the splash screen gets to come in. */
const DELAY = 300;

interface Offer {
  update: () => void;
  isForced: boolean;
  /** The question is still there for a person who comes back without having updated. */
  staysOpen?: boolean;
}

/** A newer version in the store counts before a package that waits. */
const findOffer = async (versions: readonly AppVersionRecord[] | null): Promise<Offer | undefined> => {
  const newest = versions?.[0];
  if (newest?.version && compareVersion(newest.version, settings.VERSION_NAME) === 1) {
    const isForced = newest.type === UPDATE_APP_TYPE.FORCE_UPDATE;
    return { update: DeviceHelper.openStore, isForced, staysOpen: isForced };
  }
  const hotFixPackageInfo = await updates.check().catch(() => undefined);
  return (
    hotFixPackageInfo && {
      update: () => AppNavigator.replaceStack(ROUTE_NAMES.UPDATE_ASSISTANT, { hotFixPackageInfo }),
      isForced: hotFixPackageInfo.isMandatory,
    }
  );
};

/** Asks a person whose app is out of date to update it. */
export const offerUpdate = async (versions: readonly AppVersionRecord[] | null) => {
  const offer = await findOffer(versions);
  if (!offer) return;
  const { update, isForced, staysOpen } = offer;
  setTimeout(() => {
    AppDialog.showDecisionBottomSheet(
      {
        title: I18n.t('Update_Required'),
        desciption: I18n.t('A_new_version_of_the_application_is_available__please_update_to_the_latest_version'),
        lstDecisions: [
          { title: I18n.t('Update'), decisionType: 'positive', onTapped: update },
          ...(isForced ? [] : [{ title: I18n.t('Not_Now'), decisionType: 'negative' } as const]),
        ],
        isForceUpdate: staysOpen,
      },
      !isForced,
      false,
      AppConstants.UPDATE_DIALOG_ID,
    );
  }, DELAY);
};
