/*
 * Draws the scrapbook-style story template: a background picture with the title and tilted product
 * boxes, above a bar with the handle and the logo. Title and handle come from the shared
 * collection, while the box count and products come as props. The chooser renders it without props
 * as a preview.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Colors, CustomSpacing, FONT_FAMILY, Layout } from '@/theme';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { Boxes, TEMPLATE_WIDTH, type TemplateProps } from './Boxes';
import { LAYOUTS_A } from './boxLayouts';
import { useSharedCollection } from './useSharedCollection';

export const ShareTemplateA = observer(function ShareTemplateA({
  numberOfBoxes = 1,
  selectedProducts,
}: TemplateProps) {
  // Observables that the hook reads during render are tracked by `observer`, so the template
  // redraws when they change.
  const { title, handle } = useSharedCollection();
  // The background fills the picture area and comes first, so the title and boxes are painted over
  // it. A box count missing from `LAYOUTS_A` leaves just the title.
  return (
    <View style={styles.template}>
      <View style={styles.picture}>
        <Image
          source={images.INSTAGRAM_SHARE_TEMPLATE_A}
          useLoader={false}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Boxes isScrapbook layout={LAYOUTS_A[numberOfBoxes]} products={selectedProducts} />
      </View>
      <View style={styles.bar}>
        <Text type="textDecorativeBold" style={styles.handle}>
          {handle}
        </Text>
        <Icon xml={svgIcons.LOGO_KIVO} width={36} height={8} />
      </View>
    </View>
  );
});

/**
 * The picture's 302 and the bar's 18 make up the template's 320, so change them together. `top:
 * -8` moves the bar up over the picture's lower edge without affecting the layout.
 */
const styles = StyleSheet.create({
  template: { width: TEMPLATE_WIDTH, height: CustomSpacing(320) },
  picture: { height: CustomSpacing(302), paddingTop: CustomSpacing(14) },
  title: {
    marginHorizontal: CustomSpacing(20),
    fontFamily: FONT_FAMILY.LA_BELLE_AURORE,
    fontSize: CustomSpacing(15),
    lineHeight: CustomSpacing(20),
    textAlign: 'center',
  },
  bar: {
    ...Layout.flexRowBetween,
    top: -8,
    height: CustomSpacing(18),
    paddingLeft: CustomSpacing(6),
    paddingRight: CustomSpacing(14),
    backgroundColor: Colors.WHITE,
  },
  handle: { fontSize: CustomSpacing(8) },
});
