import type { MediaRecord } from '../records/media';
import type { UserIdpData } from '../records/people';

/** The address of an uploaded file. */
export const getMediaFile = (media?: MediaRecord | null) =>
  media?.absolute_url || media?.field_media_image?.absolute_url || undefined;

/** The name under which a person is shown. */
export const getNameUser = (user?: Partial<UserIdpData> | null) =>
  user?.field_u_alias || user?.field_first_name || 'No Name';
