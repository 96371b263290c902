import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { PROFILE_CARD } from '../cardStyle';

const NONE_MADE = {
  title: 'Tambahkan Koleksi baru',
  text: 'Kumpulkan beauties favoritmu di sini & bagikan koleksimu sekarang!',
  button: 'CREATE_COLLECTION_TEXT',
} as const;
const NONE_FEATURED = {
  title: 'Tampilkan koleksimu',
  text: 'Yuk, pin koleksi beauties yang paling recommended buat followers-mu!',
  button: 'ATUR_KOLEKSI',
} as const;

/** Invites the user to make a first collection (`isEmpty`), or to feature some. */
export function EmptyCollection({ isEmpty, onPress }: { isEmpty?: boolean; onPress: () => void }) {
  const { title, text, button } = isEmpty ? NONE_MADE : NONE_FEATURED;

  return (
    <View style={styles.box}>
      <View style={styles.circle} />
      <Icon xml={svgIcons.ADD_COLLECTION_ICON} width={64} height={64} />
      <View style={styles.texts}>
        <Text type="textBaseBold">{t(title)}</Text>
        <Text type="textBaseSmall">{t(text)}</Text>
        <GlobalButton label={t(button)} buttonStyle={styles.button} onPress={onPress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...PROFILE_CARD,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    overflow: 'hidden',
    backgroundColor: Colors.LAVENDER_BLUSH_400,
  },
  circle: {
    position: 'absolute',
    top: CustomSpacing(-40),
    right: CustomSpacing(-30),
    width: CustomSpacing(110),
    height: CustomSpacing(110),
    borderRadius: CustomSpacing(55),
    opacity: 0.5,
    backgroundColor: Colors.FLAMINGO_200,
  },
  texts: { flex: 1, gap: CustomSpacing(6) },
  button: { width: dimensions.screenWidth / 2, marginTop: CustomSpacing(4) },
});
