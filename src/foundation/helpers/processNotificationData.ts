import type { INotification, NotificationMessage } from '../records/notifications';
import { I18n } from '../texts/I18n';

const routeData = ({ type, nid, idp_user_name, idp_id }: NotificationMessage) => {
  switch (type) {
    case 'recipe':
    case 'article':
    case 'post':
    case 'shop':
      return { data: { entity_id: nid } };
    case 'crm':
      return { code: nid };
    case 'forum':
    case 'event':
      return { id: nid };
    case 'message':
      return { entity_id: nid, user: idp_user_name, idOtherUser: idp_id };
    default:
      return {};
  }
};

/** Turns a push message or an inbox entry into the app's record. */
export const processNotificationData = (message: NotificationMessage): INotification => ({
  id: String(message.message_id ?? ''),
  type: message.type ?? '',
  action: message.action ?? '',
  title: message.type === 'message' ? I18n.t('New_message') : (message.in_app_subject ?? ''),
  decs: (message.type === 'crm' ? message.in_app_message : message.text) ?? '',
  dataDetail: JSON.stringify(routeData(message)),
  hasRead: message.is_read === '1' ? 'true' : 'false',
  idp_user_name: message.idp_user_name ?? '',
  idp_id: message.idp_id ?? '',
  is_in_app: message.is_in_app ?? 'false',
  is_push: message.is_push ?? '',
});
