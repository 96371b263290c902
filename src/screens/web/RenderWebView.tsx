import { SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from '@/platform/WebView';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isWebAddress } from '@/utils/address';

/** A page without sign-on. Its address comes from a banner, so nothing but a web address is loaded. */
export const RenderWebView = ({ route: { params } }: ScreenProps<'RenderWebView'>) => (
  <SafeAreaView style={Layout.flex}>
    {isWebAddress(params.url) && <WebView source={{ uri: params.url }} />}
  </SafeAreaView>
);
