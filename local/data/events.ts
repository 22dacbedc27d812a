/*
 * Keeps the sample events as short rows and turns them into full records on each call. A row says
 * only how many days away its event is; the start, the phase and the number of viewers are worked
 * out from that, so the events stay live, upcoming or past whenever the server runs. Ids come from
 * the position in the list.
 */
import { daysAgo } from '../dates';

/** A cooking event: live now, still to come, or one to watch again. */
export interface CookingEvent {
  id: number;
  title: string;
  about: string;
  icons: string;
  host: number;
  kind: 'Competition' | 'Cooking Class' | 'Talk';
  start: string;
  /**
   * Set once from the row's day offset when the record is built. It does not move on by itself as
   * the start time passes.
   */
  phase: 'live_now' | 'upcoming_event' | 'watch_again';
  viewers: number;
  /** The recipe that is cooked. */
  recipe?: number;
  poll?: number;
}

/**
 * The places count: a row with a poll but no recipe needs undefined in between, or the poll's id
 * would be read as a recipe.
 */
type Row = [
  title: string,
  about: string,
  icons: string,
  host: number,
  kind: CookingEvent['kind'],
  /** Days from now; the running ones began a little ago. */
  inDays: number,
  recipe?: number,
  poll?: number,
];

/**
 * Add new rows at the end. The first one is event 6001, and a sample message about the laing class
 * points to that id.
 */
const ROWS: Row[] = [
  [
    'Laing, Slowly',
    'Liza cooks her mother’s laing and answers every question.',
    'leafy-green+coconut',
    5,
    'Cooking Class',
    -0.02,
    2017,
  ],
  [
    'Battle of the Barangays',
    'Three cooks, one basket, your vote.',
    'trophy+pot-of-food',
    15,
    'Competition',
    -0.01,
    undefined,
    705,
  ],
  [
    'Inasal Night',
    'Chef Andoy lights the coals. Bring your questions on marinades.',
    'meat-on-bone+fire',
    4,
    'Cooking Class',
    1.2,
    2018,
  ],
  [
    'Ensaymada From Scratch',
    'Tess shows the coil, the rise and the patience.',
    'croissant+butter',
    7,
    'Cooking Class',
    3.1,
    2024,
  ],
  ['Ask a Nutritionist', 'Salt, sugar and the truth about white rice.', 'green-salad+heart-suit', 11, 'Talk', 5.4],
  [
    'Noche Buena Rehearsal',
    'We cook the whole table in ninety minutes.',
    'christmas-tree+spaghetti',
    5,
    'Cooking Class',
    9.2,
    2004,
  ],
  [
    'Sisig Championship Final',
    'Pork, fish or tofu: who takes the pan home?',
    'trophy+hot-pepper',
    15,
    'Competition',
    12,
    undefined,
    704,
  ],
  [
    'Knife Skills for Beginners',
    'An hour that changes every dinner after it.',
    'kitchen-knife+onion',
    4,
    'Cooking Class',
    -8,
    2001,
  ],
  ['Leche Flan Clinic', 'Bubbles, cracks and other sorrows, solved.', 'custard+egg', 7, 'Cooking Class', -15, 2012],
];

/**
 * The sign is turned because daysAgo counts backwards: 1.2 days ahead becomes -1.2 days ago. Above
 * 0 is upcoming, from 0 down to just above -1 is live, and -1 or less is to watch again. Viewers
 * fall by 30 a row, from 340 for the first to 100 for the ninth; a thirteenth row that is not
 * upcoming would get -20.
 */
export const events = (): CookingEvent[] =>
  ROWS.map(([title, about, icons, host, kind, inDays, recipe, poll], index) => ({
    id: 6001 + index,
    title,
    about,
    icons,
    host,
    kind,
    start: daysAgo(-inDays),
    phase: inDays > 0 ? 'upcoming_event' : inDays > -1 ? 'live_now' : 'watch_again',
    viewers: inDays > 0 ? 0 : 340 - index * 30,
    recipe,
    poll,
  }));
