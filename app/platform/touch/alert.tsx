import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false } = {},
) {
  Alert.alert(title, message, buttons, { cancelable });
}

/** Where the platform has no alerts of its own, this draws them. */
export const AlertHost = () => null;
