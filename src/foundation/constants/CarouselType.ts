/** The `field_type` of a carousel request. */
export const CarouselType = {
  Recipe: 'recipe',
  Article: 'article',
  Shop: 'shop',
} as const;
export type CarouselType = (typeof CarouselType)[keyof typeof CarouselType];
