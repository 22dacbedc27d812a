/** The `data-type` of a media item in the body of an article. */
export const RichTextActionType = {
  Media: 'media',
  Video: 'video',
  Image: 'image',
  YoutubeEmbed: 'youtube-link',
} as const;
export type RichTextActionType = (typeof RichTextActionType)[keyof typeof RichTextActionType];
