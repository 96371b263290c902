import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { svgIcons } from '@/assets';
import { BagHeaderIcon, IconButton, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

export function KivoTroviaHeader({ backgroundColor = 'transparent', title = 'KIVO Trovia' }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const color = backgroundColor === 'transparent' ? Colors.WHITE : Colors.BLACK_NEUTRAL_900;

  return (
    <View style={[styles.bar, { backgroundColor, paddingTop: top, height: top + CustomSpacing(56) }]}>
      <IconButton
        accessibilityLabel={t('Back')}
        iconSource={svgIcons.ARROW_BACK_ICON}
        fill={color}
        onPress={navigation.goBack}
      />
      <Text role="heading" type="baseMediumBold" numberOfLines={1} style={[Layout.flex, { color }]}>
        {title}
      </Text>
      <BagHeaderIcon colors={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
  },
});
