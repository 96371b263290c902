import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { svgIcons } from '@/assets';
import { BagHeaderIcon, IconButton, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

export const HEADER_HEIGHT = CustomSpacing(56);

/** Lies over the top of the page. */
export function CollectionDetailsHeader({ backgroundColor }: { backgroundColor: string }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: top + HEADER_HEIGHT, paddingTop: top, backgroundColor }]}>
      <IconButton
        accessibilityLabel={t('Back')}
        iconSource={svgIcons.ARROW_BACK_ICON}
        hitSlop={12}
        onPress={navigation.goBack}
      />
      <Text role="heading" type="textBaseBold" numberOfLines={1} style={styles.title}>
        {t('Detail Collection')}
      </Text>
      <BagHeaderIcon />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...Layout.flexRowCenter,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    gap: CustomSpacing(16),
    paddingHorizontal: PAGE_MARGIN,
  },
  title: { flex: 1, fontSize: CustomSpacing(18), lineHeight: CustomSpacing(24) },
});
