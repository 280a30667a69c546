import { Platform } from 'react-native';

export type PhoneOS = 'android' | 'ios';

export const phoneOS = (): PhoneOS => (Platform.OS === 'ios' ? 'ios' : 'android');
export const isAndroid = (): boolean => phoneOS() === 'android';
export const isIos = (): boolean => phoneOS() === 'ios';

/** The operating system's release as a text: "12", "15", "17.2". */
export const osRelease = (): string =>
  String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version);
