import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import { BEAUTY, type TroviaCategory } from '../common/categories';

interface KivoTroviaCategoryProps {
  data: TroviaCategory[];
  selectedId: string;
  onChangeCategory: (id: string) => void;
}

const CHIP_WIDTH = CustomSpacing(84);

export function KivoTroviaCategory({ data, selectedId, onChangeCategory }: KivoTroviaCategoryProps) {
  const row = useRef<ScrollView>(null);
  const categories = [BEAUTY, ...data];
  const chipsBefore = Math.max(0, categories.findIndex(({ _id }) => _id === selectedId) - 2);

  useEffect(() => row.current?.scrollTo({ x: chipsBefore * CHIP_WIDTH }), [chipsBefore]);

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {categories.map(({ _id, title, icon }) => {
        const isSelected = _id === selectedId;
        return (
          <Pressable
            key={_id}
            role="tab"
            aria-selected={isSelected}
            style={styles.chip}
            onPress={() => onChangeCategory(_id)}
          >
            <Image
              source={{ uri: icon }}
              defaultSource={images.TROVIA_DEFAULT_CATEGORY_ICON}
              resizeMode="cover"
              style={[styles.icon, isSelected && styles.selectedIcon]}
            />
            <Text
              type="textBaseSmallBold"
              numberOfLines={2}
              style={[styles.title, isSelected && styles.selectedTitle]}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: Colors.WHITE },
  chips: { paddingVertical: CustomSpacing(16), paddingHorizontal: CustomSpacing(4) },
  chip: { alignItems: 'center', gap: CustomSpacing(6), width: CHIP_WIDTH },
  icon: {
    width: CustomSpacing(60),
    height: CustomSpacing(60),
    borderWidth: 2,
    borderRadius: 12,
    borderColor: Colors.WHITE,
  },
  selectedIcon: { borderColor: Colors.FLAMINGO_600 },
  title: { textAlign: 'center' },
  selectedTitle: { color: Colors.BUTTON_RED },
});
