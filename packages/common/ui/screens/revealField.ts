import type { ScrollView, View } from 'react-native';
import { TextInput } from 'react-native';

/** Kept free between the field and what lies beneath it. */
const ROOM = 16;

/** Scrolls to the field that is typed in, when it has gone out of sight below. */
export const revealField = (scrollView: ScrollView | null, content: View | null): void => {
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
