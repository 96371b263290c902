import Toast, { type ToastShowParams } from 'react-native-toast-message';

export interface ToastOptions extends ToastShowParams {
  type: 'success' | 'error' | 'successWithClose' | 'successWithUndo';
  /** A translation key, or a text shown as it is. */
  text1: string;
}

export const showToast = (options: ToastOptions) => Toast.show(options);

export const showErrorToast = (text1: string, options?: Partial<ToastOptions>) =>
  showToast({ type: 'error', text1, ...options });

export const showSuccessToast = (text1: string, options?: Partial<ToastOptions>) =>
  showToast({ type: 'success', text1, ...options });
