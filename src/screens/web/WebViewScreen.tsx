import type { ScreenProps } from '@/types/navigation';
import { inAppsMode } from './appsMode';
import { SignOnPage } from './SignOnPage';

export const WebViewScreen = ({ route }: ScreenProps<'WebViewScreen'>) => (
  <SignOnPage url={inAppsMode(route.params.url)} overlayLimitMs={2000} />
);
