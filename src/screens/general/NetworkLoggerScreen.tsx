import { Page } from '@/components';
import { NetworkLogViewer } from '@/platform/networkLog';

export const NetworkLoggerScreen = () => (
  <Page>
    <NetworkLogViewer />
  </Page>
);
