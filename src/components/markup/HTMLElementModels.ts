/*
 * Extends the library's default element models with the app's fonts, sizes and margins. Bold and
 * italic elements set only a font family, so they keep the size of the text around them. Video and
 * iframe become opaque blocks: the library does not render their children, and a renderer draws
 * the whole element instead.
 */
import { defaultHTMLElementModels as models, HTMLContentModel } from '@native-html/render';

import { Fonts } from '@/foundation/theme/Fonts';

const text = { fontSize: 16, fontFamily: Fonts.Urbanist_Regular };
/**
 * The left padding leaves room for the bullets and numbers.
 */
const list = { ...text, lineHeight: 20, paddingLeft: 30, marginBottom: 8 };
/**
 * Spread first in each heading, so that h4 and h5 can replace the bold face with the semi-bold
 * one.
 */
const heading = { fontFamily: Fonts.Urbanist_Bold, marginTop: 8, marginBottom: 4 };

/** How the elements of the servers' and members' texts look in the app. */
export const HTMLElementModels = {
  p: models.p.extend({ mixedUAStyles: { ...text, marginBottom: 8 } }),
  div: models.div.extend({ mixedUAStyles: text }),
  // Each weight and slope is a face of its own.
  strong: models.strong.extend({ mixedUAStyles: { fontFamily: Fonts.Urbanist_Bold } }),
  b: models.b.extend({ mixedUAStyles: { fontFamily: Fonts.Urbanist_Bold } }),
  em: models.em.extend({ mixedUAStyles: { fontFamily: Fonts.Urbanist_Italic } }),
  i: models.i.extend({ mixedUAStyles: { fontFamily: Fonts.Urbanist_Italic } }),
  ul: models.ul.extend({ mixedUAStyles: list }),
  ol: models.ol.extend({ mixedUAStyles: list }),
  li: models.li.extend({ mixedUAStyles: { marginBottom: 4 } }),
  h1: models.h1.extend({ mixedUAStyles: { ...heading, fontSize: 28 } }),
  h2: models.h2.extend({ mixedUAStyles: { ...heading, fontSize: 24 } }),
  h3: models.h3.extend({ mixedUAStyles: { ...heading, fontSize: 20 } }),
  h4: models.h4.extend({ mixedUAStyles: { ...heading, fontSize: 17, fontFamily: Fonts.Urbanist_SemiBold } }),
  h5: models.h5.extend({ mixedUAStyles: { ...heading, fontSize: 15, fontFamily: Fonts.Urbanist_SemiBold } }),
  video: models.video.extend({ contentModel: HTMLContentModel.block, isOpaque: true }),
  iframe: models.iframe.extend({ contentModel: HTMLContentModel.block, isOpaque: true }),
};
