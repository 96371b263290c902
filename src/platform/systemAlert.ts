import { Alert } from 'react-native';

export interface SystemAlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

/** Use this in place of React Native's `Alert`, which shows nothing in a browser. */
export const showSystemAlert = (title: string, message?: string, buttons?: SystemAlertButton[]) =>
  Alert.alert(title, message, buttons);
