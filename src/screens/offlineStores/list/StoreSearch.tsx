import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Icon, SimpleSearchBar, type SimpleSearchBarProps, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { textLengthFormater } from '@/utils/text';

interface StoreSearchProps extends SimpleSearchBarProps {
  value: string;
  placeholderLength?: number;
  hasShadow?: boolean;
}

/** The widest screen on which the placeholder has to be cut. */
export const NARROW_SCREEN = 412;

export const StoreSearch = ({ placeholderLength = 100, hasShadow, ...bar }: StoreSearchProps) => (
  <View style={[styles.band, hasShadow && styles.shadow]}>
    <SimpleSearchBar
      searchIconColor={Colors.CHARCOAL_400}
      {...bar}
      placeholder={textLengthFormater(
        t('Enter area, city, or building (e.g. Jakarta Barat)'),
        placeholderLength,
      )}
      style={[styles.field, bar.value !== '' && styles.filled]}
    />
  </View>
);

export const NoStoreFound = ({
  icon = svgIcons.STORES_NOT_FOUND_ICON,
  children,
}: PropsWithChildren<{ icon?: IconComponent }>) => (
  <View style={styles.notFound}>
    <Icon xml={icon} width={137} height={113} />
    <Text style={styles.sentence}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.WHITE,
  },
  shadow: { boxShadow: `0 2px 4px ${Colors.BLACK_20}` },
  field: { gap: CustomSpacing(8), borderWidth: 1, borderColor: Colors.NEUTRAL_100 },
  filled: { borderColor: Colors.NEUTRAL_300, backgroundColor: Colors.WHITE },
  notFound: { alignItems: 'center', gap: CustomSpacing(16), padding: CustomSpacing(40) },
  sentence: { lineHeight: CustomSpacing(20), textAlign: 'center' },
});
