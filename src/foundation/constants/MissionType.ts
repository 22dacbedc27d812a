/** What a member does for a daily mission, by the names of the service. */
export const MissionType = {
  CommentArticle: 'commented_article',
  CommentDiscussion: 'comment_discussion',
  SharedRecipe: 'shared_recipe',
  TipTrickRecipe: 'tip_trick_recipe',
  SharedArticle: 'shared_article',
  /** Games report themselves. */
  PlayGame: 'play_game',
  ReferFriends: 'refer_friends',
  JoinGroup: 'join_a_group',
  ReadArticle: 'read_an_article',
  WatchRecipeVideo: 'watch_a_recipe_video',
  FollowUser: 'follow_another_user',
  BrowseShop: 'browse_the_shop_30s',
  AnswerPoll: 'answer_a_poll',
  /** Opening the page that the mission names. */
  ReadSpecificContent: 'view_a_specific_content',
} as const;
export type MissionType = (typeof MissionType)[keyof typeof MissionType];
