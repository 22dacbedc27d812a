/*
 * Sends the user id, the gender and the age range to the analytics service, with 'unknown' for a
 * missing or empty gender or birthday.
 */
import { analytics } from '@/platform/analytics';

import type { EntityId } from '../records/paging';
import { calculateAgeRange } from './people';

/** What the analytics service is told about who uses the app. */
export const GAHelper = {
  configUserProperties(userId: EntityId, birthday?: string | null, gender?: string | null) {
    const knownGender = gender || 'unknown';
    const age = birthday ? calculateAgeRange(birthday) : 'unknown';
    analytics.setUserId(String(userId));
    // Each value goes out under two property names, so a change to one must reach both.
    analytics.setUserProperties({
      user_gender: knownGender,
      user_age: age,
      userGender: knownGender,
      userAgeBracket: age,
    });
  },
};
