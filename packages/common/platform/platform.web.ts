import { hostPage } from './hostPage';

export type PhoneOS = 'android' | 'ios';

/** In a browser the page says which phone it plays. */
export const phoneOS = (): PhoneOS => hostPage().os;
export const isAndroid = (): boolean => phoneOS() === 'android';
export const isIos = (): boolean => phoneOS() === 'ios';
export const osRelease = (): string => hostPage().osRelease;
