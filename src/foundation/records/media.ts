import type { EntityId } from './paging';

/** A reference to an uploaded file: its address lies directly in the record or one level down. */
export interface MediaRecord {
  absolute_url?: string;
  url?: string;
  fid?: EntityId;
  filemime?: string;
  field_media_image?: { absolute_url?: string; url?: string };
}

/** A video: an uploaded file or the address of an embedded one. */
export interface VideoRecord {
  field_media_video_file?: MediaRecord;
  field_media_oembed_video?: string;
}

export interface AdBannerRecord {
  field_ad_image_mobile?: MediaRecord[];
  /** The picture when the list above is empty. */
  field_image_mobile_banner?: MediaRecord;
  /** The banner can be tapped only when it has an address. */
  field_ad_url?: string;
}
