import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { BaseText } from './BaseText';

interface HighlightedTextProps extends Pick<TextProps, 'style' | 'numberOfLines' | 'onLayout'> {
  text?: string;
  wordsToHighlight?: readonly string[];
  highlightStyle?: StyleProp<TextStyle>;
  /** Gets the part that was pressed. */
  onHighlightedTextPress?: (part: string) => void;
}

const splitAtWords = (text: string, words: readonly string[]): string[] => {
  const escaped = words.filter(Boolean).map((word) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  // The group keeps what it matched among the parts.
  return escaped.length ? text.split(new RegExp(`(${escaped.join('|')})`, 'gi')) : [text];
};

/** A text in which some words look different. They must be written just as in the list, capitals included. */
export const HighlightedText = ({
  text = '',
  style,
  wordsToHighlight = [],
  highlightStyle,
  onHighlightedTextPress,
  ...rest
}: HighlightedTextProps) => (
  <BaseText {...rest} look={style}>
    {splitAtWords(text, wordsToHighlight).map((part, index) =>
      part && wordsToHighlight.includes(part) ? (
        <BaseText
          key={index}
          look={highlightStyle}
          onPress={onHighlightedTextPress && (() => onHighlightedTextPress(part))}
        >
          {part}
        </BaseText>
      ) : (
        part
      ),
    )}
  </BaseText>
);
