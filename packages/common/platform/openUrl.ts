import { Linking } from 'react-native';

/** Whether the phone has an app for this address. */
export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openUrl = (url: string): Promise<void> => Linking.openURL(url);
