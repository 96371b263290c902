import { showSuccessToast } from '@/utils/toast';

export const welcomeBack = () => showSuccessToast('LOGIN_SUCCESS', { visibilityTime: 3000 });
