import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { IconButton, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { toTitleCase } from '@/utils/text';

export const PickerHeader = ({ showMinimum, onClose }: { showMinimum: boolean; onClose: () => void }) => (
  <View style={styles.header}>
    <View style={styles.handle} />
    <View style={Layout.flexRowBetween}>
      <Text role="heading" type="baseBold16Label">
        {toTitleCase(t('ADD_PRODUCT'))}
      </Text>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        width={18}
        height={18}
        hitSlop={12}
        onPress={onClose}
      />
    </View>
    {showMinimum && (
      <Text>
        {`${t('Add Minimum').trim()} `}
        <Text type="textBaseBold">{t('Three products')}</Text>
        {` ${t('To your collection')}`}
      </Text>
    )}
  </View>
);

interface HeaderCountProps {
  keyword: string;
  /** Null while it is not known. */
  searchProductResultCount: number | null;
  loading: boolean;
}

export const HeaderCount = ({ keyword, searchProductResultCount, loading }: HeaderCountProps) => (
  <View style={styles.count}>
    <Text type="textBaseBold" numberOfLines={1}>
      {keyword ? `${t('Search for')} “${keyword}”` : t('Recommendation')}
    </Text>
    {!keyword && <Text type="timeLabel">{t('Recommendation product for you')}</Text>}
    {keyword !== '' && !loading && searchProductResultCount !== null && (
      <Text type="timeLabel">{`${searchProductResultCount} ${t('product found')}`}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: CustomSpacing(8), padding: CustomSpacing(16), paddingTop: CustomSpacing(8) },
  handle: {
    alignSelf: 'center',
    width: CustomSpacing(40),
    height: CustomSpacing(4),
    marginBottom: CustomSpacing(4),
    borderRadius: CustomSpacing(2),
    backgroundColor: Colors.NEUTRAL_300,
  },
  count: {
    minHeight: CustomSpacing(64),
    gap: CustomSpacing(4),
    padding: CustomSpacing(16),
    paddingBottom: CustomSpacing(8),
  },
});
