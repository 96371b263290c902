import RenderHtml, {
  type DomVisitorCallbacks,
  defaultHTMLElementModels,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type RenderHTMLProps,
} from '@native-html/render';
import { memo, useMemo } from 'react';
import { links } from '@/platform/links';
import { dimensions, FONT_FAMILY } from '@/theme';
import { EmbeddedPage } from './EmbeddedPage';
import { BASE_STYLE, withBoldFace, withOwnTagStyles } from './htmlStyles';

/** Pass styles as constants: a new object has the markup parsed again. */
export interface HtmlTextProps {
  /** Shorten it first with `clipHtml`. */
  html?: string | null;
  contentWidth?: number;
  baseStyle?: MixedStyleDeclaration;
  /** Paragraphs have no margins unless these give them some. */
  tagsStyles?: MixedStyleRecord;
  /** Limits each block of text. */
  numberOfLines?: number;
  hideImages?: boolean;
  /** Sets pictures on the line of the text around them. */
  inlineImages?: boolean;
  /** Shows iframes, in a web view. */
  withIframes?: boolean;
  /** Drops a line break that ends a block, as browsers do. */
  collapseBreaks?: boolean;
}

const SYSTEM_FONTS = Object.values(FONT_FAMILY);
const IMAGE_TAGS = ['img'];
const OPENABLE = /^(https?|mailto|tel):/i;

const DOM_VISITORS: DomVisitorCallbacks = {
  onElement({ attribs }) {
    if (attribs.style) attribs.style = withBoldFace(attribs.style);
  },
};

const LINKS: RenderHTMLProps['renderersProps'] = {
  a: { onPress: (_, href) => OPENABLE.test(href) && links.open(href).catch(() => undefined) },
};

const INLINE_IMAGES = {
  customHTMLElementModels: {
    img: defaultHTMLElementModels.img.extend({ contentModel: HTMLContentModel.mixed }),
  },
};

const IFRAMES = {
  renderers: { iframe: EmbeddedPage },
  customHTMLElementModels: {
    iframe: HTMLElementModel.fromCustomModel({
      tagName: 'iframe',
      contentModel: HTMLContentModel.block,
      isOpaque: true,
    }),
  },
};

/** Markup from the back end, drawn as native text in the app's faces. Scripts never run. */
export const HtmlText = memo(function HtmlText({
  html,
  contentWidth = dimensions.screenWidth,
  baseStyle,
  tagsStyles,
  numberOfLines,
  hideImages,
  inlineImages,
  withIframes,
  collapseBreaks,
}: HtmlTextProps) {
  const source = useMemo(() => ({ html: html ?? '' }), [html]);
  const base = useMemo(() => ({ ...BASE_STYLE, ...baseStyle }), [baseStyle]);
  const tags = useMemo(() => withOwnTagStyles(tagsStyles), [tagsStyles]);
  const textProps = useMemo(() => ({ numberOfLines }), [numberOfLines]);
  if (!html) return null;

  return (
    <RenderHtml
      {...(inlineImages && INLINE_IMAGES)}
      {...(withIframes && IFRAMES)}
      source={source}
      contentWidth={contentWidth}
      baseStyle={base}
      tagsStyles={tags}
      defaultTextProps={textProps}
      systemFonts={SYSTEM_FONTS}
      domVisitors={DOM_VISITORS}
      renderersProps={LINKS}
      ignoredDomTags={hideImages ? IMAGE_TAGS : undefined}
      enableExperimentalBRCollapsing={collapseBreaks}
    />
  );
});
