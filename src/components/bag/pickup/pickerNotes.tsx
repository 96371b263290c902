import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';
import { Icon } from '../../icons/Icon';
import { LoadingOverlay } from '../../LoadingOverlay/LoadingOverlay';
import { Text } from '../../Text/Text';
import { NoteBanner } from '../NoteBanner';

export const EmptySearch = ({ isLoading }: { isLoading: boolean }) => (
  <View style={styles.centred}>
    {isLoading ? (
      <LoadingOverlay show fillAbsolute={false} />
    ) : (
      <>
        <Icon xml={svgIcons.EMPTY_STORE_SEARCH} width={140} height={110} />
        <Text style={styles.text}>
          {t(
            'Maaf :( Lokasi yang kamu cari tidak ditemukan. Mohon kunjungi Tavrine Store di lokasi lainnya.',
          )}
        </Text>
      </>
    )}
  </View>
);

export const LocationNeeded = ({ isRefused }: { isRefused: boolean }) => (
  <View style={styles.centred}>
    <Icon xml={svgIcons.ENABLE_LOCATION_ICON} width={160} height={130} />
    <Text type="baseMediumBold" style={styles.text}>
      {t(isRefused ? 'REJECTED_LOCATION_TITLE' : 'ENABLE_LOCATION_TITLE')}
    </Text>
    <Text style={styles.text}>
      {t(isRefused ? 'REJECTED_LOCATION_SUBTITLE' : 'ENABLE_LOCATION_SUBTITLE')}
    </Text>
  </View>
);

export function NotesNoSameItem({ onClose }: { onClose: () => void }) {
  const [before, link, after] = isVietnam()
    ? [
        `${t('Notes no same item product 1')} `,
        t('Notes no same item product 2'),
        ` ${t('Notes no same item product 3')}`,
      ]
    : [t('Notes no same item product'), t('Ganti ke Delivery')];

  return (
    <NoteBanner>
      {before}
      <Text role="link" type="textBaseSmallBold" style={styles.link} onPress={onClose}>
        {link}
      </Text>
      {after}
    </NoteBanner>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: CustomSpacing(12), padding: CustomSpacing(32) },
  text: { textAlign: 'center', lineHeight: CustomSpacing(20) },
  link: { color: Colors.BUTTON_RED },
});
