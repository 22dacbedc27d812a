/*
 * Holds the groups of the community and the discussions in them, both written as short rows and
 * widened into records. Ids come from the position in each list, and a discussion names its group
 * by that position, counted from 1. The groups are built once when the module loads and are shared
 * by whoever imports them. The discussions are built anew on each call, so their dates count back
 * from that moment and a caller may change its own copies.
 */
import { daysAgo } from '../dates';

export interface Group {
  id: number;
  name: string;
  about: string;
  icon: string;
  joined: number;
}

/**
 * The order carries meaning: rows in TOPICS refer to a group by its place here. A new group
 * belongs at the end, since one put in between would move later discussions into the wrong group.
 */
const GROUPS: [name: string, about: string, icon: string, joined: number][] = [
  ['Adobo Nation', 'One dish, endless arguments. Bring your version.', 'poultry-leg', 12_480],
  ['Baking for a Living', 'Prices, packaging, and ovens that die on a Friday.', 'cupcake', 8_310],
  ['First Kitchen', 'No question is too small. We all burned rice once.', 'cooked-rice', 15_920],
  ['Grill Weekend', 'Smoke, marinades and patient neighbours.', 'meat-on-bone', 6_740],
  ['Meatless Monday', 'Vegetables as the main event.', 'leafy-green', 4_205],
  ['Baon Club', 'Lunch boxes for work and school.', 'bento-box', 9_870],
  ['Cooking Abroad', 'Where to find malunggay in Milan, and other quests.', 'globe-showing-asia-australia', 5_530],
  ['Market Finds', 'What is cheap, fresh and in season this week.', 'basket', 3_990],
];

/**
 * Ids run from 3501 to 3508.
 */
export const groups: Group[] = GROUPS.map(([name, about, icon, joined], index) => ({
  id: 3501 + index,
  name,
  about,
  icon,
  joined,
}));

/** A discussion. */
export interface Topic {
  id: number;
  title: string;
  body: string;
  author: number;
  /**
   * The full id of the group, such as 3501, not the small number that a row in TOPICS holds.
   */
  group: number;
  tags: number[];
  /** Addresses of pictures and videos. */
  files: string[];
  created: string;
  likes: number;
  views: number;
  shares: number;
  poll?: number;
  /**
   * The samples are all published; the other two states do not occur in the rows below.
   */
  state: 'published' | 'draft' | 'archived';
}

/**
 * Here group is the place in GROUPS, from 1 to 8, and author is a member's id, which counts from 1
 * in the list of people. A poll without icons needs undefined before it, as in the row about
 * humba.
 */
type Row = [title: string, body: string, author: number, group: number, icons?: string, poll?: number];

/**
 * Twenty rows give the ids 4001 to 4020, the same range for which the sample comments are made. A
 * row added at the end has no comments until the count there grows too.
 */
const TOPICS: Row[] = [
  [
    'Which vinegar for kinilaw?',
    'I have cane and coconut at home. My uncle swears by a third one that he will not name. What do you use?',
    1,
    1,
    'fish+lime',
  ],
  [
    'My first pandesal order: 200 pieces',
    'A school wants them on Thursday at six in the morning. How do you plan the night before?',
    7,
    2,
    'bread+alarm-clock',
  ],
  [
    'Rice too wet, every single time',
    'New rice cooker, old habits. I measure with my finger like my mother. What am I missing?',
    2,
    3,
  ],
  [
    'Pineapple in humba, yes or no?',
    'We nearly did not speak at lunch. Please vote and save this family.',
    6,
    1,
    undefined,
    704,
  ],
  [
    'Charcoal that lasts for three hours',
    'Coconut shell burns hot but fast. Is anyone mixing it with briquettes?',
    10,
    4,
    'fire+meat-on-bone',
  ],
  [
    'Tofu sisig that fooled my father',
    'Press it, freeze it, press it again. Then very hot oil. He asked for more "pork".',
    8,
    5,
    'beans+onion',
  ],
  [
    'What fits into a lunch box that travels two hours?',
    'No fridge at work and a long way there. I am tired of bread.',
    11,
    6,
    'bento-box+bus',
  ],
  ['Found calamansi in Rome!', 'Eleven euros a kilo. I cried a little and bought three pieces.', 9, 7, 'lime+airplane'],
  [
    'Tilapia is at ₱110 in Balintawak',
    'Fresh this morning, stall near the second gate. Bring your own bag.',
    14,
    8,
    'fish+basket',
  ],
  ['How sour is your sinigang?', 'Mine makes visitors close one eye. They always come back.', 3, 1],
  [
    'Oven died with forty ensaymada inside',
    'Thank you to the neighbour who carried them to his pizza oven. All sold.',
    7,
    2,
    'croissant+fire',
  ],
  ['A knife for small hands?', 'I am 1.50 m and the usual chef knife feels like a sword.', 13, 3, 'kitchen-knife'],
  ['Smoking tinapa on a balcony', 'Possible without the fire brigade? Asking for a very hungry friend.', 12, 4],
  [
    'Monggo without fish sauce?',
    'My daughter is vegetarian since last week. What gives it depth?',
    5,
    5,
    'beans+leafy-green',
  ],
  ['Show us your baon today', 'Mine: rice, tortang talong, half a mango. ₱47.', 8, 6, 'bento-box+mango'],
  ['Banana leaves in Toronto', 'Frozen ones tear. Do you thaw them in hot water or over the flame?', 9, 7],
  [
    'Mangoes from Guimaras are here',
    'Small, ugly, and the sweetest of the year. Three weeks, then they are gone.',
    14,
    8,
    'mango+basket',
  ],
  ['Is MSG back?', 'My lola never stopped. The whole street smells her kitchen and nobody complains.', 4, 1],
  [
    'Pricing a tray of leche flan',
    'Eggs went up again. Do you tell your regulars first or just change the list?',
    13,
    2,
    'custard+money-bag',
  ],
  [
    'Burned the bottom, saved the top',
    'Do not stir! Move the good rice to another pot and lay bread on it for five minutes.',
    10,
    3,
  ],
];

/**
 * The numbers come from the position and not from chance, so they are the same on each call. The
 * fourth row has index 3: group 1 becomes 3501, likes are 111 % 90 = 21, views 900 - 93 = 807 and
 * shares 15 % 12 = 3. It was created 1.9 days ago. Views would drop below zero from the
 * thirty-first row on. Joined icons stay one file name, such as fish+lime.png; without icons the
 * list of files is empty, not missing.
 */
export const topics = (): Topic[] =>
  TOPICS.map(([title, body, author, group, icons, poll], index) => ({
    id: 4001 + index,
    title,
    body: `<p>${body}</p>`,
    author,
    group: 3500 + group,
    tags: [],
    files: icons ? [`/site/pictures/${icons}.png`] : [],
    created: daysAgo(index * 0.6 + 0.1),
    likes: (index * 37) % 90,
    views: 900 - index * 31,
    shares: (index * 5) % 12,
    poll,
    state: 'published',
  }));
