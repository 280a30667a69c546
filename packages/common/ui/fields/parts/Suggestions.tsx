/*
 * Draws a sideways strip of suggestions, placed absolutely in its parent, and hands the pressed
 * one to `onPress`. The entries come from `suggestionsFor`, which gets the context's source only
 * when `isNarrowed` is set. Taps have to persist: otherwise, with the keyboard open, the first
 * press would only close it and choose nothing. Each entry's text is also its React key, so the
 * entries must differ from one another.
 */
import { use } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { ScrollView as NestedScrollView } from 'react-native-gesture-handler';
import { PressArea } from '../../buttons/PressArea';
import type { PartIds } from '../core/partIds';
import { SuggestionSourceContext, suggestionsFor } from '../core/suggestions';
import type { FieldLook } from './fieldLook';
import { FieldText } from './FieldText';

interface SuggestionsProps {
  look: FieldLook;
  type?: string;
  text: string;
  /** Offers only what fits the text, and closes the keyboard after the choice. */
  isNarrowed: boolean;
  onPress: (item: string) => void;
  isNested?: boolean;
  textStyle?: StyleProp<TextStyle>;
  partId: PartIds;
}

export const Suggestions = ({
  look,
  type,
  text,
  isNarrowed,
  onPress,
  isNested = false,
  textStyle,
  partId,
}: SuggestionsProps) => {
  const source = use(SuggestionSourceContext);
  // Gesture Handler's scroll view takes part in that library's gesture handling, which the plain
  // one does not. A change of `isNested` on a mounted strip mounts it anew, as the component type
  // changes.
  const Strip = isNested ? NestedScrollView : ScrollView;
  const choose = (item: string): void => {
    onPress(item);
    // The text comes first: a closing keyboard would write its own over it.
    if (isNarrowed) setTimeout(Keyboard.dismiss);
  };
  return (
    <Strip
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, look.styles.suggestions]}
    >
      {suggestionsFor(type, text, isNarrowed ? source : undefined).map((item, index) => (
        <PressArea
          {...partId(`suggestion_${index}`)}
          key={item}
          onPress={() => choose(item)}
          style={look.styles.suggestionRow}
        >
          <FieldText look={[look.styles.suggestion, textStyle]}>{item}</FieldText>
        </PressArea>
      ))}
    </Strip>
  );
};

const styles = StyleSheet.create({ strip: { position: 'absolute', left: 0, right: 0 } });
