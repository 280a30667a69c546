import { Alert } from 'react-native';

/** The phone's own window, with the button that agrees last. */
export const showAlert = (
  title: string,
  message: string,
  buttons: { text: string; onPress?: () => void }[],
): void => Alert.alert(title, message, buttons);
