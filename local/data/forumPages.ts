/** Pages that the editors of the community keep. */
export const getStarted = [
  {
    title: 'Get Started',
    body: '<h3>Welcome to the community</h3><p>Join a group, say hello, and ask the question that you have always wanted to ask.</p><ul><li>Be kind. We all burned rice once.</li><li>Show photos. They say more than a recipe.</li><li>Say thank you. Somebody typed that with floury hands.</li></ul>',
  },
];

/**
 * The title is plain text and the body is HTML, so a new answer needs its own paragraph tags.
 * Discussions differ: their rows hold bare text and get the tags when they are built.
 */
export const forumQuestions = [
  { title: 'How do I start a discussion?', body: '<p>Open the Community tab and tap the plus sign.</p>' },
  { title: 'Who sees what I write?', body: '<p>Everybody who uses the app, also without an account.</p>' },
  { title: 'Somebody is rude. What now?', body: '<p>Report the comment, or block the person on their profile.</p>' },
];

/**
 * These ids are written by hand, so the order can change without renumbering. The icons are bare
 * names joined by a plus, without the folder and the .png that the files of a discussion carry.
 */
export const guidelines = [
  {
    id: 1,
    title: 'Cook with respect',
    icons: 'red-heart+pot-of-food',
    body: '<p>Every kitchen is different. Nobody’s mother is wrong.</p>',
  },
  {
    id: 2,
    title: 'Share what is yours',
    icons: 'camera+spaghetti',
    body: '<p>Post your own photos and name the source of a recipe.</p>',
  },
  {
    id: 3,
    title: 'Keep it safe',
    icons: 'thermometer+poultry-leg',
    body: '<p>No advice that makes people ill. When in doubt, cook it longer.</p>',
  },
];
