import { DateTimeHelper } from '@/foundation/helpers/DateTimeHelper';
import { sameId } from '@/foundation/helpers/lists';
import { processNotificationData } from '@/foundation/helpers/processNotificationData';
import type { LastLoginInfo, UserInfo } from '@/foundation/records/account';
import { displayNotification } from '@/navigation/notifications/displayNotification';

/** Reminds a member of the missions of the day. */
export const DailyMissionHelper = {
  /** One notice at a time; its press opens the missions. */
  sendDailyMissionNotification: (title: string, text: string) =>
    displayNotification(
      processNotificationData({
        message_id: 'DailyMissionNotification01',
        type: 'general',
        action: 'daily_mission',
        is_push: 'true',
        in_app_subject: title,
        text,
      }),
    ),

  /** The day is that of the device. */
  checkIfFirstLoginToday: (last?: LastLoginInfo, user?: UserInfo) =>
    !last ||
    !user ||
    !sameId(last.userId, user.entity_id) ||
    (last.timeStamp ?? 0) < DateTimeHelper.startDayOf(new Date()).getTime(),
};
