/*
 * Fetches the popups for one place in the app and reports back what became of them, all through
 * `CmsApi`. The id of a fetched popup is what the two reports need: one flags it as displayed, the
 * other records an action of the member on it.
 */
import type { POPUP_CONTENT_TYPE } from '@/foundation/constants/POPUP_CONTENT_TYPE';
import type { POPUP_LOCATION_TYPE } from '@/foundation/constants/POPUP_LOCATION_TYPE';
import type { UserTrackingAction } from '@/foundation/constants/UserTrackingAction';
import type { EntityId } from '@/foundation/records/paging';
import type { PopupContentRecord } from '@/foundation/records/popups';

import { toDone, toPage } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { CmsApi } from './clients';
import { pathOf } from './http/addresses';

interface PopupAction {
  popupId: EntityId;
  popupType: POPUP_CONTENT_TYPE;
  action: UserTrackingAction;
}

/** The popups of the screens. */
export const popupContentRequests = {
  // The platform is fixed, so callers choose by location alone.
  getPopupContentRequest: (location: POPUP_LOCATION_TYPE) =>
    CmsApi.get(ApiEndPoint.getPopupContent, { location, platform: 'mobile' }).then(toPage<PopupContentRecord>),

  /** The member has seen it. */
  flagDisplayedContent: (id: EntityId) => CmsApi.post(pathOf(ApiEndPoint.flagPopupContent, { id }), {}).then(toDone),

  // Renames the fields for the tracking service: the popup's type travels as `bundle`, its id as
  // `entity_id`. The entity type is the same for all popups.
  trackUserActionOnPopup: ({ popupId, popupType, action }: PopupAction) =>
    CmsApi.post(ApiEndPoint.trackingAction, {
      action,
      entity_id: popupId,
      bundle: popupType,
      entity_type: 'popup_message_entity',
    }).then(toDone),
};
