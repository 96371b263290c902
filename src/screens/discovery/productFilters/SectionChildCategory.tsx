import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Category } from '@/types/category';

interface CategoryRowProps {
  label: string;
  isSelected?: boolean;
  isBold?: boolean;
  isIndented?: boolean;
  onPress: () => void;
}

export const CategoryRow = ({
  label,
  isSelected = false,
  isBold = isSelected,
  isIndented,
  onPress,
}: CategoryRowProps) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    style={[styles.row, isIndented && styles.indented, isSelected && styles.selected]}
    onPress={onPress}
  >
    <Text type={isBold ? 'textBaseBold' : 'default'}>{label}</Text>
  </Pressable>
);

interface SectionChildCategoryProps {
  child: Category;
  isSelected: (node: Category) => boolean;
  onChoose: (node: Category) => void;
}

export function SectionChildCategory({ child, isSelected, onChoose }: SectionChildCategoryProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (!child.children?.length) return <CategoryRow label={child.name} onPress={() => onChoose(child)} />;

  return (
    <>
      <Pressable role="button" aria-expanded={isOpen} style={styles.row} onPress={() => setIsOpen(!isOpen)}>
        <Text>{child.name}</Text>
        <View style={isOpen && styles.turned}>
          <Icon xml={svgIcons.SLIM_CHEVRON_DOWN} width={14} height={14} />
        </View>
      </Pressable>
      {isOpen &&
        [child, ...child.children].map((node) => (
          <CategoryRow
            key={node._id}
            isIndented
            label={node === child ? `All ${node.name}` : node.name}
            isSelected={isSelected(node)}
            onPress={() => onChoose(node)}
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
  },
  indented: { paddingLeft: CustomSpacing(32) },
  selected: { backgroundColor: Colors.ROSSIE_200 },
  turned: { transform: [{ rotate: '180deg' }] },
});
