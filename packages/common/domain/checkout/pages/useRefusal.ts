import { useRef } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import type { FooterBtnHandle } from './FooterBtn';

/** By then the reason is drawn. */
const SOON = 100;

/** Refuses a pay press: the button shakes, and the reason at the page's end comes into sight. */
export const useRefusal = () => {
  const footer = useRef<FooterBtnHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  const refuse = (): void => {
    Keyboard.dismiss();
    footer.current?.startVibration();
    setTimeout(() => scrollView.current?.scrollToEnd(), SOON);
  };
  return { footer, scrollView, refuse };
};
