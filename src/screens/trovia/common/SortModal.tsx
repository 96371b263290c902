import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, Icon, Text, useSheet } from '@/components';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN, touchSlop } from '@/theme';
import { Chip } from './Chip';

const FILTER = [
  { title: 'Point Tertinggi - Terendah', shortTitle: 'Point Tertinggi', sortKey: '-value_point' },
  { title: 'Point Terendah - Tertinggi', shortTitle: 'Point Terendah', sortKey: 'value_point' },
  { title: 'Harga Tertinggi - Terendah', shortTitle: 'Harga Tertinggi', sortKey: '-value_amount' },
  { title: 'Harga Terendah - Tertinggi', shortTitle: 'Harga Terendah', sortKey: 'value_amount' },
];
const POINT_SORTS = FILTER.slice(0, 2);

export const DEFAULT_SORT = 'value_point';

interface SortProps {
  sort?: string;
  onChangeSort: (sort: string) => void;
}

function SortModal({ options, sort = DEFAULT_SORT, onChangeSort }: SortProps & { options: typeof FILTER }) {
  const sheet = useSheet();

  function pick(sortKey: string) {
    onChangeSort(sortKey);
    sheet.close();
  }

  return (
    <>
      <Pressable role="button" hitSlop={touchSlop(44, 32)} style={styles.chip} onPress={sheet.present}>
        <Text type="textBaseSmall">
          {'Sort: '}
          <Text type="textBaseSmallBold">{options.find(({ sortKey }) => sortKey === sort)?.shortTitle}</Text>
        </Text>
        <View style={sort.startsWith('-') && styles.upsideDown}>
          <Icon xml={svgIcons.SORT_DOWN} width={14} height={14} fill={Colors.BLACK_NEUTRAL_900} />
        </View>
      </Pressable>
      <BaseModal
        innerRef={sheet.ref}
        enableDynamicSizing
        bottomSafeAreaHeight
        headerParams={{ title: 'Sort by' }}
        onClose={sheet.close}
      >
        <View role="radiogroup">
          {options.map(({ title, sortKey }) => (
            <Pressable
              key={sortKey}
              role="radio"
              aria-checked={sortKey === sort}
              style={styles.option}
              onPress={() => pick(sortKey)}
            >
              <Text style={Layout.flex}>{title}</Text>
              {sortKey === sort && <Icon xml={svgIcons.CIRCLE_CHECKMARK_PINK} />}
            </Pressable>
          ))}
        </View>
      </BaseModal>
    </>
  );
}

interface ProductSortBarProps extends SortProps {
  /** Null while it is not known. */
  totalProduk: number | null;
}

export const ProductSortBar = ({ totalProduk, ...sorting }: ProductSortBarProps) => (
  <View style={[Layout.flexRowBetween, styles.strip]}>
    <Text type="textBaseSmall">
      {totalProduk !== null && `${totalProduk} product${totalProduk > 1 ? 's' : ' '}`}
    </Text>
    <SortModal {...sorting} options={FILTER} />
  </View>
);

interface VoucherSortBarProps extends SortProps {
  tags?: string[];
  tag: string;
  /** Gets the empty text when the pick is cleared. */
  onChangeTags: (tag: string) => void;
}

export const VoucherSortBar = ({ tags, tag, onChangeTags, ...sorting }: VoucherSortBarProps) => (
  <View style={styles.voucherBar}>
    <SortModal {...sorting} options={POINT_SORTS} />
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
      {tags?.map((label) => (
        <Chip
          key={label}
          label={label}
          isSelected={label === tag}
          onPress={() => onChangeTags(label === tag ? '' : label)}
        />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.NEUTRAL_100,
  },
  voucherBar: { flexDirection: 'row', paddingVertical: CustomSpacing(12), paddingLeft: CustomSpacing(16) },
  tags: { gap: CustomSpacing(8), paddingHorizontal: CustomSpacing(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    height: CustomSpacing(32),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(16),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CustomSpacing(48),
    marginHorizontal: PAGE_MARGIN,
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
});
