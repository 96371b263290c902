import { Platform } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { WebView, type WebViewProps } from './WebView';

interface PdfViewProps extends Pick<WebViewProps, 'style' | 'accessibilityLabel' | 'onLoadEnd'> {
  url: string;
}

/** Android's web view cannot draw a PDF, so an online viewer draws it there. */
export function PdfView({ url, ...props }: PdfViewProps) {
  const uri =
    Platform.OS === 'android' ? `${envConfig.DOCUMENT_VIEWER_URL}/gview?embedded=true&url=${url}` : url;
  return <WebView {...props} source={{ uri }} allowFileAccess />;
}
