import type { ScreenProps } from '@/types/navigation';
import { SignOnPage } from './SignOnPage';

export const QuovinaScreen = ({ route }: ScreenProps<'QuovinaScreen'>) => (
  <SignOnPage url={route.params.webView} />
);
