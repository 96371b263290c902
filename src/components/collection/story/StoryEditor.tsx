/*
 * Draws one step of the story builder: a row of box counts, a preview between two arrows, and a
 * strip of product tiles. It holds no state of its own. Each press builds a new `Story` with the
 * rules in `boxChoice` and hands it to `onChange`, and the result is seen once the parent passes
 * it back as `story`. The number of boxes limits how many products can be chosen, and the chosen
 * products in turn limit how far the number can go down.
 */
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CollectionProductEntry } from '@/types/collection';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { Text } from '../../Text/Text';
import { BetweenArrows } from './BetweenArrows';
import {
  canShow,
  isFull,
  isSelected,
  type Story,
  stepBoxes,
  TEMPLATE_BOX_OPTIONS,
  toggleProduct,
} from './boxChoice';
import { TEMPLATES } from './templates';

interface StoryEditorProps {
  story: Story;
  /**
   * Its length is the upper limit for the number of boxes, so a collection of 3 never offers 4 or
   * 6.
   */
  products: CollectionProductEntry[];
  /** The view that is captured. */
  frame: Ref<View>;
  /**
   * Gets the whole story, not a change to it. An arrow press that leads nowhere passes the same
   * object back: from 4 boxes with 5 products the next count is 6, so `stepBoxes` returns `story`
   * itself.
   */
  onChange: (story: Story) => void;
}

export function StoryEditor({ story, products, frame, onChange }: StoryEditorProps) {
  const { template, numberOfBoxes, selectedProducts } = story;
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const Template = TEMPLATES[template];

  // A full story disables just the tiles that are not chosen, so a chosen one can still be taken
  // out to make room. Taking out the first of two and choosing it again puts it last, which also
  // changes its box.
  function tile({ item }: { item: CollectionProductEntry }) {
    const isChosen = isSelected(story, item);
    return (
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        accessibilityLabel={item.name}
        disabled={!isChosen && isFull(story)}
        style={({ pressed }) => pressed && styles.pressed}
        onPress={() => onChange(toggleProduct(story, item))}
      >
        <Image source={{ uri: item.image }} style={styles.tile} />
        {isChosen && (
          <View style={styles.check}>
            <Icon xml={svgIcons.CIRCLE_CHECKMARK_PINK} fill={Colors.FLAMINGO} width={24} height={24} />
          </View>
        )}
      </Pressable>
    );
  }

  // With 3 products and 2 chosen, the options 2 and 3 can be pressed, 1 is too small and 4 is too
  // large; only the too large ones turn grey. `collapsable={false}` keeps a native view behind
  // `frame`, without which Android may drop it and leave nothing to capture.
  return (
    <View style={styles.step}>
      <View role="radiogroup" style={styles.options}>
        {TEMPLATE_BOX_OPTIONS[template].map(({ no_of_product: boxes, icon }) => (
          <IconButton
            key={boxes}
            role="radio"
            aria-checked={boxes === numberOfBoxes}
            accessibilityLabel={String(boxes)}
            disabled={!canShow(story, boxes, products.length)}
            iconSource={svgIcons[icon]}
            width={32}
            height={32}
            spacerSize={0}
            fill={boxes > products.length ? Colors.NEUTRAL_200 : Colors.CHARCOAL_200}
            containerStyle={[styles.option, boxes === numberOfBoxes && styles.current]}
            onPress={() => onChange({ ...story, numberOfBoxes: boxes })}
          />
        ))}
      </View>
      <BetweenArrows onStep={(step) => onChange(stepBoxes(story, step, products.length))}>
        <View ref={frame} collapsable={false}>
          <Template {...{ numberOfBoxes, selectedProducts }} />
        </View>
      </BetweenArrows>
      <View style={styles.texts}>
        <Text type="buttonLabelDecorative" style={{ color: Colors.BLACK }}>
          {t('CHOOSE PRODUCTS')}
        </Text>
        <Text style={{ color: Colors.CHARCOAL_400 }}>
          {t(numberOfBoxes > 1 ? 'CHOOSE_MAX_PRODUCTS' : 'CHOOSE_MAX_PRODUCT', {
            selectedBox: numberOfBoxes,
          })}
        </Text>
      </View>
      <FlatList
        horizontal
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={tile}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: CustomSpacing(16), paddingVertical: CustomSpacing(26) },
  options: { flexDirection: 'row', justifyContent: 'center', gap: CustomSpacing(16) },
  option: { borderWidth: 2, borderRadius: 4, borderColor: Colors.WHITE, backgroundColor: Colors.WHITE },
  current: { borderColor: Colors.FLAMINGO },
  texts: { gap: CustomSpacing(2), paddingHorizontal: PAGE_MARGIN },
  strip: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  tile: {
    width: 80,
    height: 80,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  pressed: { opacity: 0.5 },
  check: {
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: CustomSpacing(12),
    backgroundColor: Colors.WHITE,
  },
});
