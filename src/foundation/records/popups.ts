import type { POPUP_CONTENT_TYPE } from '../constants/POPUP_CONTENT_TYPE';
import type { MediaRecord, VideoRecord } from './media';
import type { EntityId } from './paging';

/** What the content service shows once on a screen: a tutorial or an advertisement. */
export interface PopupContentRecord {
  bundle: POPUP_CONTENT_TYPE;
  entity_id?: EntityId;

  // A tutorial
  name?: string;
  field_pm_t_description?: string;
  field_pm_t_image?: MediaRecord[];
  field_pm_t_video?: VideoRecord[];

  // An advertisement
  field_pm_t_image_mobile?: MediaRecord;
  /** An address, or a path of the web site. */
  field_redirect?: string;
}
