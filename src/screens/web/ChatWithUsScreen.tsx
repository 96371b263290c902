import { envConfig } from '@/config/envConfig';
import { SignOnPage } from './SignOnPage';

/** One chat serves both markets. */
export const ChatWithUsScreen = () => <SignOnPage url={`${envConfig.TAVRINE_WEB_URL}/live-chat`} />;
