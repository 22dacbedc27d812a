/** A picture that the web site draws from icons (see `pictures.ts`), or one that was uploaded and has its address. */
export const picture = (icons: string, size = '') => {
  const address = icons.startsWith('/') ? icons : `/site/pictures/${icons}.png${size}`;
  return { absolute_url: address, url: address, filemime: 'image/png' };
};

/** How the content service wraps pictures that editors have picked. */
export const media = (icons: string, size?: string) => ({ field_media_image: picture(icons, size) });

/** A picture or video that a member has uploaded, or the address of a drawn one. */
export const upload = (address: string) => ({ absolute_url: address, url: address });
