/** A picture that the web site draws from icons (see `pictures.ts`), or one that was uploaded and has its address. */
export const picture = (icons: string, size = '') => {
  const address = icons.startsWith('/') ? icons : `/site/pictures/${icons}.png${size}`;
  return { absolute_url: address, url: address, filemime: 'image/png' };
};

/** How the content service wraps pictures that editors have picked. */
export const media = (icons: string, size?: string) => ({ field_media_image: picture(icons, size) });

const VIDEO = /\.(mp4|webm|mov|quicktime)$/;

/** The id that an uploaded file has; its address holds it. */
export const fileIdOf = (address: string) => /^\/site\/files\/(\d+)\//.exec(address)?.[1] ?? '';

/** A picture or video by its address. */
export const upload = (address: string) => ({
  fid: fileIdOf(address),
  absolute_url: address,
  url: address,
  filemime: VIDEO.test(address) ? `video/${address.split('.').pop()}` : 'image/png',
});
