import { nativeModule } from './nativeModule';

interface Clipboard {
  setString(text: string): void;
}

/** Puts a text where the person can paste it from. False when this host has no such place. */
export const copyText = (text: string): boolean => {
  const clipboard = nativeModule<Clipboard>('Clipboard');
  clipboard?.setString(text);
  return clipboard !== undefined;
};
