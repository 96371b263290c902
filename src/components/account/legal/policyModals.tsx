import { StyleSheet, View } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { saveDocument } from '@/platform/downloads';
import { PdfView } from '@/platform/PdfView';
import { WebView } from '@/platform/WebView';
import { Colors, Layout } from '@/theme';
import { logFailure, toApiFailure } from '@/utils/failure';
import { TextLink } from '../../TextLink/TextLink';
import { BottomDialog, type DialogProps } from './BottomDialog';

function PageModal({ page, ...dialog }: DialogProps & { title: string; page: string }) {
  const uri = `${envConfig.KIVO_WEB_URL}/page/${page}?appsmode=1`;
  return (
    <BottomDialog {...dialog} tall>
      <View style={styles.frame}>
        <WebView source={{ uri }} accessibilityLabel={dialog.title} style={Layout.flex} />
      </View>
    </BottomDialog>
  );
}

function PdfModal({
  url,
  fileName,
  ...dialog
}: DialogProps & { title: string; url: string; fileName: string }) {
  const download = () =>
    saveDocument(url, fileName, 'application/pdf').catch((error) =>
      logFailure('BLOB ERROR -> ', toApiFailure(error)),
    );
  const action = <TextLink role="link" type="textBaseBold" label="Tải xuống" onPress={download} />;
  return (
    <BottomDialog {...dialog} tall action={action}>
      <View style={styles.frame}>
        <PdfView url={url} accessibilityLabel={dialog.title} style={Layout.flex} />
      </View>
    </BottomDialog>
  );
}

export const ModalPrivacyPolicy = (props: DialogProps) => (
  <PageModal {...props} title={t('Privacy Policy')} page="privacypolicy" />
);

export const ModalTermnOfServices = (props: DialogProps) => (
  <PageModal {...props} title={t('Terms Of Services')} page="termsandconditions" />
);

export const ModalPrivacyPolicyVN = (props: DialogProps) => (
  <PdfModal
    {...props}
    title="Chính Sách Quyền Riêng Tư"
    url={envConfig.PRIVACY_POLICY_VN_URL}
    fileName="privacy-policy.pdf"
  />
);

export const ModalTermnOfServicesVN = (props: DialogProps) => (
  <PdfModal
    {...props}
    title="Điều Khoản Dịch Vụ"
    url={envConfig.TERMS_OF_SERVICE_VN_URL}
    fileName="term-of-services.pdf"
  />
);

const styles = StyleSheet.create({
  frame: { flex: 1, borderWidth: 1, borderColor: Colors.NEUTRAL_300, borderRadius: 4, overflow: 'hidden' },
});
