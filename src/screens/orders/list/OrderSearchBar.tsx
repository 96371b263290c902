import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { IconButton, SimpleSearchBar, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import { textLengthFormater } from '@/utils/text';

interface OrderSearchBarProps {
  keyword: string;
  onChange: (keyword: string) => void;
  onFilter: () => void;
}

// On a narrow Android phone a longer placeholder wraps.
const PLACEHOLDER_LENGTH = Platform.OS === 'android' && dimensions.screenWidth <= 413 ? 34 : 100;

export function OrderSearchBar({ keyword, onChange, onFilter }: OrderSearchBarProps) {
  const [wasFocused, setFocused] = useState(false);
  const isActive = wasFocused || keyword !== '';

  return (
    <View style={[orderStyles.row, styles.bar]}>
      <SimpleSearchBar
        value={keyword}
        placeholder={textLengthFormater(t('Cari produk, brand, ID order, store...'), PLACEHOLDER_LENGTH)}
        autoCapitalize="none"
        showCrossButton={isActive}
        style={[styles.field, isActive && styles.activeField]}
        textInputCustomeStyle={styles.input}
        onFocus={() => setFocused(true)}
        onKeywordChange={(text) => text !== keyword && onChange(text)}
      />
      <IconButton
        iconSource={svgIcons.ORDER_FILTER}
        width={16}
        height={16}
        containerStyle={styles.filter}
        onPress={onFilter}
      >
        <Text type="textBaseSmallBold">{t('Filter')}</Text>
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: CustomSpacing(16) },
  field: { flex: 1, gap: CustomSpacing(8), borderWidth: 1, borderColor: Colors.NEUTRAL_100 },
  activeField: { borderColor: Colors.NEUTRAL_300, backgroundColor: Colors.WHITE },
  input: { fontSize: FONT_SIZE.small },
  filter: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: CustomSpacing(10),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
});
