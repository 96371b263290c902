/*
 * Draws the story template made of a decorated panel and a promotional footer. The panel stacks
 * the title and product boxes, with the handle and an invitation pinned near its foot and small
 * icons scattered from a table. Unlike the other templates it uses no background picture, only
 * colours and icons. Texts come from the shared collection, and boxes from props.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, Layout } from '@/theme';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { Boxes, TEMPLATE_WIDTH, type TemplateProps } from './Boxes';
import { LAYOUTS_C } from './boxLayouts';
import { useSharedCollection } from './useSharedCollection';

/** Each is pinned by its distance from the right, or else stands at the left edge. */
const DECORATIONS: {
  icon: IconComponent;
  width: number;
  height: number;
  /**
   * Also serves as the React key when the icons are drawn, so no two entries may share the same
   * value.
   */
  top: number;
  /**
   * Zero is a real value that pins the icon to the right edge, which is why the drawing code tests
   * for undefined and not for a falsy value.
   */
  right?: number;
}[] = [
  { icon: svgIcons.LIPSTICK, width: 23, height: 43, top: 24 },
  { icon: svgIcons.CREAM, width: 23, height: 43, top: 216 },
  { icon: svgIcons.STAR_ICON_PINK, width: 9, height: 9, top: 11, right: 8 },
  { icon: svgIcons.STAR_ICON, width: 12, height: 12, top: 16, right: 17 },
  { icon: svgIcons.STAR_ICON, width: 16, height: 16, top: 235, right: 16 },
  { icon: svgIcons.STROKE_HAMMER_ICON, width: 22, height: 12, top: 197, right: 8 },
  { icon: svgIcons.STROKE_BOX_ICON, width: 22, height: 12, top: 203, right: 0 },
  { icon: svgIcons.STROKE_BOX_FILL, width: 22, height: 12, top: 205, right: 0 },
];

/**
 * An observer, so a change in the observables behind the title or handle redraws the template. A
 * missing count means one box, which gives the chooser its preview.
 */
export const ShareTemplateC = observer(function ShareTemplateC({
  numberOfBoxes = 1,
  selectedProducts,
}: TemplateProps) {
  const { title, handle } = useSharedCollection();
  // The decorations come last in the panel, so they are painted over the title and boxes where
  // they overlap. Taking `icon`, `top` and `right` out of an entry leaves just its width and
  // height to spread into the icon. The handle reuses the invitation's style, and its 9 replaces
  // the shared font size of 7 because it comes later in the array. The offer shrinks its font to
  // stay within two lines.
  return (
    <View style={styles.template}>
      <View style={styles.panel}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Boxes layout={LAYOUTS_C[numberOfBoxes]} products={selectedProducts} />
        <View style={styles.signature}>
          <Text type="textDecorativeBold" style={[styles.line, { fontSize: CustomSpacing(9) }]}>
            {handle}
          </Text>
          <Text type="textDecorativeBold" style={styles.line}>
            {t('Share Collectionmu & temukan inspirasi dari beauty lovers lainnya!')}
          </Text>
        </View>
        {DECORATIONS.map(({ icon, top, right, ...size }) => (
          <Icon
            key={top}
            {...size}
            xml={icon}
            style={{
              position: 'absolute',
              top: CustomSpacing(top),
              ...(right === undefined ? { left: 0 } : { right: CustomSpacing(right) }),
            }}
          />
        ))}
      </View>
      <View style={styles.footer}>
        <Icon xml={svgIcons.LOGO_KIVO} width={66} height={38} />
        <View style={styles.pitch}>
          <Text adjustsFontSizeToFit numberOfLines={2} style={styles.offer}>
            {t('Saatnya checkout produk favoritmu dengan promo cantik setiap hari!')}
          </Text>
          <View style={styles.badges}>
            <Icon xml={svgIcons.KIVO_S_LOGO} width={16} height={16} />
            <Icon xml={svgIcons.INSTALL_SHOP_NOW} width={52} height={16} />
          </View>
        </View>
      </View>
    </View>
  );
});

/**
 * The panel has a fixed height and clips what runs past it. The signature is absolute, so boxes
 * that grow too tall would run under it and not push it down. Its insets of 29 on both sides of a
 * 180 wide template leave 122 for the text, while the title gets 142. In the footer, 180 less two
 * paddings of 6 leaves 168 for the logo and the 90 wide pitch, so widening either narrows the
 * space between them.
 */
const styles = StyleSheet.create({
  template: { width: TEMPLATE_WIDTH, backgroundColor: Colors.PALE_PINK },
  panel: { height: CustomSpacing(264), paddingTop: CustomSpacing(26), overflow: 'hidden' },
  title: {
    alignSelf: 'center',
    width: CustomSpacing(142),
    fontFamily: FONT_FAMILY.PLAYFAIR_DISPLAY,
    fontSize: CustomSpacing(12),
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.BLUSH,
  },
  signature: {
    position: 'absolute',
    right: CustomSpacing(29),
    bottom: CustomSpacing(24),
    left: CustomSpacing(29),
    gap: CustomSpacing(8),
  },
  line: { fontSize: CustomSpacing(7), textAlign: 'center', color: Colors.FLAMINGO_700 },
  footer: {
    ...Layout.flexRowBetween,
    height: CustomSpacing(57),
    paddingHorizontal: CustomSpacing(6),
    borderTopLeftRadius: CustomSpacing(13.33),
    borderTopRightRadius: CustomSpacing(13.33),
    backgroundColor: Colors.LAVENDER_BLUSH_16,
  },
  pitch: { width: CustomSpacing(90), gap: CustomSpacing(6) },
  offer: { fontSize: CustomSpacing(5.5), color: Colors.BLACK_THIN },
  badges: { flexDirection: 'row', gap: CustomSpacing(4.2) },
});
