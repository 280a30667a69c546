import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView, ScrollViewProps, View } from 'react-native';
import { Keyboard } from 'react-native';
import { isIos } from '../../platform/platform';
import { revealField } from './revealField';

/**
 * Android scrolls to the field that is typed in when the keyboard makes a page shorter; iOS has to be told. So has
 * everybody when a button appears beneath the field. The answer is for the scroll view and its content.
 */
export const useRevealedField = () => {
  const scrollView = useRef<ScrollView>(null);
  const frameHeight = useRef(0);
  const innerView = useRef<View>(null) as NonNullable<ScrollViewProps['innerViewRef']>;
  useEffect(() => {
    if (!isIos()) return undefined;
    const listener = Keyboard.addListener('keyboardDidShow', () =>
      revealField(scrollView.current, innerView.current),
    );
    return () => listener.remove();
  }, []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent): void => {
    const { height } = nativeEvent.layout;
    if (height < frameHeight.current) revealField(scrollView.current, innerView.current);
    frameHeight.current = height;
  };
  return { scrollView, innerView, onLayout };
};
