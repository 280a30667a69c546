import { useEffect, useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { Keyboard, TextInput } from 'react-native';
import { isIos } from '../../platform/platform';

/** Kept free between the field and what lies beneath it. */
const ROOM = 16;

const reveal = (scrollView: ScrollView | null, content: View | null): void => {
  const field = TextInput.State.currentlyFocusedInput();
  const frame = scrollView?.getNativeScrollRef();
  if (!field || !content || !frame) return;
  frame.measureInWindow((_left, frameTop, _width, frameHeight) =>
    content.measureInWindow((_contentLeft, contentTop) =>
      field.measureLayout(content, (_x, y, _fieldWidth, height) => {
        const wanted = y + height + ROOM - frameHeight;
        if (wanted > frameTop - contentTop) scrollView?.scrollTo({ y: wanted });
      }),
    ),
  );
};

/**
 * Android scrolls to the field that is typed in when the keyboard makes a page shorter; iOS has to be told. The answer
 * is for the scroll view and its content.
 */
export const useRevealedField = () => {
  const scrollView = useRef<ScrollView>(null);
  const innerView = useRef<View>(null) as NonNullable<ScrollViewProps['innerViewRef']>;
  useEffect(() => {
    if (!isIos()) return undefined;
    const listener = Keyboard.addListener('keyboardDidShow', () =>
      reveal(scrollView.current, innerView.current),
    );
    return () => listener.remove();
  }, []);
  return { scrollView, innerView };
};
