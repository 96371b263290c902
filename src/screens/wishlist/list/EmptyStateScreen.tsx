import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { EmptyPlaceholder, GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { StackNavigation } from '@/types/navigation';

export function EmptyStateScreen({
  isFiltered,
  onResetFilter,
}: {
  isFiltered: boolean;
  onResetFilter: () => void;
}) {
  const navigation = useNavigation<StackNavigation>();

  function shopNow() {
    navigation.pop(2);
    navigation.navigate('ShopScreen');
  }

  if (isFiltered) {
    return (
      <View style={styles.half}>
        <EmptyPlaceholder
          useDefaultChild
          useBoldTitle
          icon={svgIcons.NOT_FOUND_ICON}
          label={t('Sorry dear, no result found')}
          notes={t('We cant find any brand & product matching your filter')}
          buttonLabel={t('reset filter')}
          style={styles.atTop}
          onPress={onResetFilter}
        />
      </View>
    );
  }
  return (
    <View style={styles.panel}>
      <Icon xml={svgIcons.EMPTY_WISHLIST_ICON} width={144} height={144} />
      <Text style={styles.text}>{t('NO_WISHLIST_DATA')}</Text>
      <GlobalButton
        type="outline"
        size="xlarge"
        label={t('SHOP NOW')}
        buttonStyle={styles.button}
        onPress={shopNow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  half: { height: dimensions.screenHeight / 2, paddingHorizontal: CustomSpacing(32) },
  atTop: { justifyContent: 'flex-start' },
  panel: {
    alignItems: 'center',
    gap: CustomSpacing(16),
    paddingTop: CustomSpacing(96),
    paddingHorizontal: CustomSpacing(40),
  },
  text: { textAlign: 'center', lineHeight: CustomSpacing(20), color: Colors.CHARCOAL_400 },
  button: { minWidth: CustomSpacing(160) },
});
