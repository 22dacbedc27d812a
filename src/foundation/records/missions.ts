import type { EntityId } from './paging';

export interface DailyMissionRecord {
  entity_id: EntityId;
  title?: string;
  field_description?: string;
  field_mission_image_icon?: { absolute_url?: string };
  field_points_description?: string;
  field_mission_type?: { field_interaction_type?: string };
  /** 1 when the mission can be done today. */
  is_available?: number;
  /** Interactions counted today. */
  field_num_of_interact?: number;
  /** Interactions needed a day. */
  field_maximum_times_per_day?: number;
  field_url_redirect?: string;
  /** The UTC day on which the member started it, YYYY-MM-DD. */
  missionDate?: string;
}
