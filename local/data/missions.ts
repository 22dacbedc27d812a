/** What a member can do today, and how often it counts. */
export const missions: [
  type: string,
  title: string,
  about: string,
  points: number,
  times: number,
  icon: string,
  path: string,
][] = [
  ['read_an_article', 'Read two articles', 'Open an article on the Discover tab.', 10, 2, 'newspaper', 'articles'],
  ['commented_article', 'Say what you think', 'Leave a comment on any article.', 15, 1, 'speech-balloon', 'articles'],
  ['watch_a_recipe_video', 'Watch and learn', 'Play the video of a recipe.', 10, 1, 'clapper-board', 'recipes'],
  ['shared_recipe', 'Spread the taste', 'Share a recipe with a friend.', 20, 3, 'incoming-envelope', 'recipes'],
  ['join_a_group', 'Find your people', 'Join a group of the community.', 25, 1, 'houses', 'forum'],
  ['answer_a_poll', 'Your voice counts', 'Answer the poll of the day.', 10, 1, 'bar-chart', 'articles'],
  ['browse_the_shop_30s', 'Window shopping', 'Look around the shop for 30 seconds.', 10, 1, 'shopping-bags', 'shop'],
  ['view_a_specific_content', 'What’s live?', 'Open the events page.', 10, 1, 'studio-microphone', 'events'],
];
