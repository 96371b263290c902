import { StyleSheet } from 'react-native';
import { images } from '@/assets';
import { BaseModal, HostedImage, type Sheet, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

export function ModalExpertCoverInfo({ sheet }: { sheet: Sheet }) {
  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: t('Cover Expert Image').toUpperCase() }}
      onClose={sheet.close}
    >
      <HostedImage picture={images.COVER_EXPERT_BANNER} style={styles.sample} />
      <Text style={styles.text}>
        {t(
          'Gambar cover digunakan untuk menampilkan foto profil user expert dalam ukuran portrait pada halaman Expert.Gambar cover ini mempunyai dimensi 9:16 dengan minimal resolusi 360 x 640 px dan maksimal ukuran file 5MB.',
        )}
      </Text>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  sample: { width: '100%', height: CustomSpacing(162) },
  text: { padding: CustomSpacing(16), lineHeight: CustomSpacing(20) },
});
