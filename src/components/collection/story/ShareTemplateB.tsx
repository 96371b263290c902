/*
 * Draws the story template with a header image behind a white title, plain centred product boxes,
 * the handle near the picture's foot and a bar with the logo. As in the other templates, the texts
 * come from the shared collection and the boxes from props, so it can also be drawn empty as a
 * preview.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Colors, CustomSpacing, FONT_FAMILY, Layout } from '@/theme';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { Boxes, TEMPLATE_WIDTH, type TemplateProps } from './Boxes';
import { LAYOUTS_B } from './boxLayouts';
import { useSharedCollection } from './useSharedCollection';

/**
 * The default of one box is what the chooser's preview shows; the count selects the layout and
 * does not depend on how many products are given.
 */
export const ShareTemplateB = observer(function ShareTemplateB({
  numberOfBoxes = 1,
  selectedProducts,
}: TemplateProps) {
  const { title, handle } = useSharedCollection();
  // Later siblings are painted over earlier ones, so the order matters: background, header image,
  // title, boxes. Putting the header after the title would cover the text.
  return (
    <View style={styles.template}>
      <View style={styles.picture}>
        <Image
          source={images.INSTAGRAM_SHARE_TEMPLATE_B}
          useLoader={false}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Image
          source={images.INSTAGRAM_TEMPLATE_B_HEADER}
          useLoader={false}
          resizeMode="cover"
          style={styles.header}
        />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Boxes layout={LAYOUTS_B[numberOfBoxes]} products={selectedProducts} />
        <Text type="textDecorativeBold" style={styles.handle}>
          {handle}
        </Text>
      </View>
      <View style={styles.bar}>
        <Icon xml={svgIcons.LOGO_KIVO} width={36} height={8} />
      </View>
    </View>
  );
});

/**
 * The header and handle are positioned absolutely, so they take no room in the column, and `gap`
 * only separates the title from the boxes. The title is white and relies on the header behind it
 * for contrast. No height is set on the template; it follows from 302 for the picture and 18 for
 * the bar, 320 in all.
 */
const styles = StyleSheet.create({
  template: { width: TEMPLATE_WIDTH },
  picture: { height: CustomSpacing(302), gap: CustomSpacing(2), paddingTop: CustomSpacing(18) },
  header: { position: 'absolute', top: 0, width: TEMPLATE_WIDTH, height: CustomSpacing(106) },
  title: {
    marginHorizontal: CustomSpacing(20),
    fontFamily: FONT_FAMILY.DM_SERIF_DISPLAY,
    fontSize: CustomSpacing(14),
    textAlign: 'center',
    color: Colors.WHITE,
  },
  handle: {
    position: 'absolute',
    bottom: CustomSpacing(16),
    alignSelf: 'center',
    fontSize: CustomSpacing(9),
  },
  bar: { ...Layout.flexCenterMid, height: CustomSpacing(18), backgroundColor: Colors.WHITE },
});
