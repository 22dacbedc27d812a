import type { ListPager } from './paging';

/** A push message's data or an inbox entry, as the server sends it. */
export interface NotificationMessage {
  message_id?: string;
  type?: string;
  action?: string;
  /** What the message is about. */
  nid?: string;
  text?: string;
  in_app_subject?: string;
  in_app_message?: string;
  /** "1" once read. */
  is_read?: string;
  idp_user_name?: string;
  idp_id?: string;
  is_in_app?: string;
  is_push?: string;
}

/** The app's notification record: texts only, so that it can travel as the data of a local notice. */
export interface INotification {
  id: string;
  type: string;
  action: string;
  title: string;
  decs: string;
  /** Where it leads, as JSON text. */
  dataDetail: string;
  hasRead: 'true' | 'false';
  idp_user_name: string;
  idp_id: string;
  is_in_app: string;
  is_push: string;
}

/** A page of the inbox. */
export interface NotificationPage<Entry = NotificationMessage> {
  results?: Entry[];
  pager?: Partial<ListPager>;
  unread?: { count?: number };
}
