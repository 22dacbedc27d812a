/*
 * Fills a sample inbox by going round a short list of rows until there are 45 messages. The rows
 * hold what differs between messages; the id and the read mark come from the position.
 */
import type { NotificationMessage } from '@/foundation/records/notifications';

/**
 * An empty nid means that the message points to no single piece of content.
 */
type Row = [type: string, action: string, nid: string, subject: string, text: string];

/**
 * The nids are fixed text, while the ids of events and discussions follow their order. Moving the
 * first row of either list would make 6001 or 4001 open something else.
 */
const ROWS: Row[] = [
  [
    'recipe',
    'none',
    '2004',
    'New from Chef Andoy',
    'Smoked Kare-Kare with Oxtail is online. Set aside a slow afternoon.',
  ],
  ['forum', 'none', '4001', 'Mang Ramon answered you', 'He left a comment in "Which vinegar for kinilaw?"'],
  ['event', 'none', '6001', 'We are live!', 'Kusina ni Liza is cooking laing right now. Come in and ask.'],
  [
    'shop',
    'back_to_available',
    '1001',
    'Back in stock',
    'The 1.9 L bottle of Classic Soy Sauce is here again, 10% off.',
  ],
  [
    'article',
    'none',
    '3018',
    'Worth a coffee',
    'Who was the first to put hotdogs into spaghetti? The story of a party dish.',
  ],
  ['user', 'my_reward', '', 'You earned 50 points', 'Thank you for your review of Creamy Leche Flan.'],
  ['general', 'daily_mission', '', 'New missions today', 'Read an article and comment on it for 20 extra points.'],
  ['post', 'upload_recipe', '2022', 'Your recipe is published', "Marya's Humba with Pineapple passed our kitchen."],
  [
    'general',
    'none',
    '',
    'A note from the team',
    'The app got a new look for its recipe pages. Tell us how you like it.',
  ],
];

/** An inbox with three pages; the newest ones are unread. */
export const messages = (): NotificationMessage[] =>
  Array.from({ length: 45 }, (_, index) => {
    // With nine rows each one turns up five times: index 9 gives 9 % 9 = 0, so message 8010
    // repeats the words of 8001.
    const [type, action, nid, subject, text] = ROWS[index % ROWS.length]!;
    return {
      message_id: String(8001 + index),
      type,
      action,
      nid,
      in_app_subject: subject,
      in_app_message: text,
      text,
      is_read: index < 5 ? '0' : '1',
    };
  });
