/** Push topics that every device joins, after the prefix of the build. */
export const COMMON_FCM_TOPIC = {
  ALL: 'all',
} as const;
export type COMMON_FCM_TOPIC = (typeof COMMON_FCM_TOPIC)[keyof typeof COMMON_FCM_TOPIC];
