import { envConfig } from '@/config/envConfig';
import type { ScreenProps } from '@/types/navigation';
import { path } from '@/utils/address';
import { SignOnPage } from './SignOnPage';

export const AboutTavrineDetail = ({ route }: ScreenProps<'AboutTavrineDetailScreen'>) => (
  <SignOnPage url={path`${envConfig.TAVRINE_WEB_VN_URL}/page/${route.params.title}`} />
);
