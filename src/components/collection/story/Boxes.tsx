/*
 * Draws the framed product pictures of a story template from a layout of rows. The layout says
 * where each box stands and how it is turned, and the products fill the boxes by position, counted
 * across the rows. The three share templates each pick a layout by box count and pass it in.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/assets';
import { CustomSpacing, Layout } from '@/theme';
import type { CollectionProductEntry } from '@/types/collection';
import { Image } from '../../Image/Image';
import type { Box, BoxLayout } from './boxLayouts';

export interface TemplateProps {
  /**
   * Used by the templates to look up a layout; `Boxes` itself takes the number of boxes from the
   * layout's rows.
   */
  numberOfBoxes?: number;
  selectedProducts?: CollectionProductEntry[];
}

/**
 * The templates' width and also the chooser's page width. The two must stay equal, or paging would
 * stop between templates.
 */
export const TEMPLATE_WIDTH = CustomSpacing(180);

interface BoxesProps {
  /**
   * Undefined when a template has no layout for the asked count; then nothing is drawn.
   */
  layout: BoxLayout | undefined;
  products?: CollectionProductEntry[];
  /** Tilted frames that stand at the left, in place of plain ones in the middle. */
  isScrapbook?: boolean;
}

const sized = ([width, height]: Box['box']) => ({
  width: CustomSpacing(width),
  height: CustomSpacing(height),
});

/**
 * `turn` rotates the whole box, picture included, and `productTurn` is added to the picture alone:
 * a turn of 10 with a product turn of -10 tilts the frame and leaves the picture upright. Without
 * an image the empty frame still shows.
 */
function ProductBox({ look, image, frame }: { look: Box; image?: string; frame: number }) {
  const { box, product, turn = 0, productTurn = 0, shift: [x, y] = [0, 0], onTop, atRight } = look;
  // The shift moves the box without moving its neighbours. `zIndex` lifts it over boxes it
  // overlaps in its row, and the auto margin takes up the free space on its left, pushing it to
  // the right.
  const place: ViewStyle = {
    left: CustomSpacing(x),
    top: CustomSpacing(y),
    zIndex: onTop ? 1 : 0,
    marginLeft: atRight ? 'auto' : 0,
  };
  return (
    <View style={[Layout.flexCenterMid, sized(box), place, { transform: [{ rotate: `${turn}deg` }] }]}>
      <Image source={frame} useLoader={false} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {image ? (
        <Image
          source={{ uri: image }}
          priority="high"
          style={[sized(product), { transform: [{ rotate: `${productTurn}deg` }] }]}
        />
      ) : null}
    </View>
  );
}

export function Boxes({ layout, products = [], isScrapbook }: BoxesProps) {
  if (!layout) return null;
  const { rows, top = 0, sides = 0, rowGap = 0 } = layout;
  const frame = isScrapbook
    ? images.TEMPLATE_A_PRODUCT_BACKGROUND
    : images.INSTAGRAM_TEMPLATE_PRODUCT_BACKGROUND;
  let count = 0;
  // Numbering runs on from row to row, so it must follow reading order. Rows of 2 and 1 boxes get
  // places 0, 1 and 2, and the third product lands in the second row.
  const numbered = rows.map((row) => row.map((look) => ({ look, place: count++ })));

  return (
    <View
      style={{
        gap: CustomSpacing(rowGap),
        paddingTop: CustomSpacing(top),
        paddingHorizontal: CustomSpacing(sides),
      }}
    >
      {numbered.map((row) => (
        <View key={row[0]?.place} style={[Layout.flexRow, !isScrapbook && styles.centred]}>
          {row.map(({ look, place }) => (
            <ProductBox key={place} look={look} frame={frame} image={products[place]?.image} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { justifyContent: 'center', gap: CustomSpacing(8) },
});
