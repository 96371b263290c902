import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, MarkedText } from '@/components';
import { markMatches } from '@/components/search/keywordRules';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

/** The list holds nothing for the keyword; offers to search the whole shop. */
export function NoResultFound({ keyword = '' }: { keyword?: string }) {
  const navigation = useNavigation();
  return (
    <View style={styles.block}>
      <Icon xml={svgIcons.API_ERROR_NOT_FOUND} width={70} height={64} />
      <MarkedText pieces={markMatches(t('noProductFound', { keyword }), /(“[^”]*”)/)} style={styles.text} />
      <GlobalButton
        size="large36"
        label={t('Search in tavrine')}
        buttonStyle={styles.button}
        onPress={() => navigation.navigate('SearchResultScreen', { isfromLocalSeach: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: CustomSpacing(16), padding: CustomSpacing(32) },
  text: { textAlign: 'center' },
  button: { paddingHorizontal: CustomSpacing(24) },
});
