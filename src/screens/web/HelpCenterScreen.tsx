import { observer } from 'mobx-react-lite';
import { envConfig } from '@/config/envConfig';
import type { WebViewProps } from '@/platform/WebView';
import { useStores } from '@/stores/useStores';
import { inAppsMode } from './appsMode';
import { SignOnPage } from './SignOnPage';

const OPTIONS: Partial<WebViewProps> = {
  setSupportMultipleWindows: false,
  cacheEnabled: true,
  cacheMode: 'LOAD_CACHE_ELSE_NETWORK',
  javaScriptEnabled: true,
  domStorageEnabled: true,
  mixedContentMode: 'always',
};

export const HelpCenterScreen = observer(() => {
  const { country } = useStores().authStore;
  const site = country === 'Vietnam' ? envConfig.TAVRINE_WEB_VN_URL : envConfig.KIVO_WEB_URL;
  return (
    <SignOnPage url={inAppsMode(`${site}/page/help`)} keepsPlace overlayLimitMs={500} options={OPTIONS} />
  );
});
