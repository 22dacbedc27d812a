import Renderer, {
  type CustomTagRendererRecord,
  defaultSystemFonts,
  type HTMLElementModelRecord,
  type MixedStyleRecord,
  type RenderHTMLProps,
} from '@native-html/render';
import { type StyleProp, type TextProps, View, type ViewProps, type ViewStyle } from 'react-native';

import { openExternalLink } from '@/foundation/helpers/links';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { allowedMarkup } from './allowedMarkup';
import { HTMLElementModels } from './HTMLElementModels';
import { MarkupFrame } from './MarkupFrame';
import { MarkupImage } from './MarkupImage';
import { MarkupVideo } from './MarkupVideo';

interface Props {
  source: { html?: string | null };
  /** Of the text, in layout units. */
  width: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** They replace the app's own, tag by tag. */
  customHTMLElementModels?: HTMLElementModelRecord;
  systemFonts?: readonly string[];
  defaultTextProps?: TextProps;
  defaultViewProps?: ViewProps;
  customTagsStyles?: MixedStyleRecord;
}

const RENDERERS: CustomTagRendererRecord = { img: MarkupImage, video: MarkupVideo, iframe: MarkupFrame };

const FONTS = [...defaultSystemFonts, ...Object.values(Fonts)];
const BASE = { fontFamily: Fonts.Urbanist_Regular, fontSize: 16, color: Colors.black };

/** What a text may say about its own looks: enough to stress something, too little to pose as a part of the app. */
const STYLES: RenderHTMLProps['allowedStyles'] = [
  'backgroundColor',
  'color',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'textAlign',
  'textDecorationLine',
];

/** A text with markup from a server or a member, drawn by the app itself in its own type. */
export const RenderHtml = ({
  source: { html },
  width,
  containerStyle,
  customHTMLElementModels,
  systemFonts = [],
  defaultTextProps,
  defaultViewProps,
  customTagsStyles,
}: Props) => {
  return (
    <View style={containerStyle}>
      <Renderer
        source={{ dom: allowedMarkup(html ?? '') }}
        contentWidth={width}
        customHTMLElementModels={{ ...HTMLElementModels, ...customHTMLElementModels }}
        renderers={RENDERERS}
        renderersProps={{ a: { onPress: (_event, address) => openExternalLink(address) } }}
        systemFonts={[...FONTS, ...systemFonts]}
        baseStyle={BASE}
        allowedStyles={STYLES}
        defaultTextProps={{ allowFontScaling: false, ...defaultTextProps }}
        defaultViewProps={defaultViewProps}
        tagsStyles={{
          a: { color: Colors.primary },
          ol: { listStyleType: 'decimal' },
          ul: { listStyleType: 'disc' },
          ...customTagsStyles,
        }}
      />
    </View>
  );
};
