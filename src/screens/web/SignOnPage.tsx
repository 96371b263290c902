import { useNavigation } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingOverlay } from '@/components';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/WebView';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import { webIdentity } from '@/utils/ssoCookies';
import { usePageOverlay } from './usePageOverlay';

interface SignOnPageProps {
  url: string;
  /** Keeps the page and its history while another screen is in front, where it would start over. */
  keepsPlace?: boolean;
  overlayLimitMs?: number;
  options?: Partial<WebViewProps>;
}

function Page({ url, keepsPlace, overlayLimitMs, options }: SignOnPageProps) {
  const { authStore, shopStore } = useStores();
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  const overlay = usePageOverlay(overlayLimitMs);
  const [identity] = useState(() => webIdentity(authStore.ssoToken, url));
  const [visit, setVisit] = useState(0);

  useEffect(
    () =>
      reaction(
        () => shopStore.refreshWebview,
        () => view.current?.reload(),
      ),
    [shopStore],
  );

  useEffect(
    () => (keepsPlace ? undefined : navigation.addListener('blur', () => setVisit((count) => count + 1))),
    [navigation, keepsPlace],
  );

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={Layout.flex}>
      <WebView
        key={visit}
        ref={view}
        source={{ uri: url }}
        {...identity}
        {...options}
        {...overlay.handlers}
      />
      <LoadingOverlay show={overlay.shown} full />
    </SafeAreaView>
  );
}

/**
 * A web page that is signed in exactly when the user was on opening it. The script is made for one
 * address, so another address gets a new page.
 */
export const SignOnPage = (props: SignOnPageProps) => <Page key={props.url} {...props} />;
