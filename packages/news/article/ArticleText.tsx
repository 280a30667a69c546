/*
 * Draws an article's spans as one text element with a nested text for each span, so that they wrap
 * together as running text. `look` styles the whole, and `lookOf` adds what a single span needs on
 * top. A pressed link hands its address to `openLink`, which the caller provides.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import type { Span } from './readArticle';

/**
 * React Native skips the entries that are false or undefined, and a later style wins over an
 * earlier one.
 */
const lookOf = ({ bold, italic, underlined, struck, href }: Span): StyleProp<TextStyle> => [
  bold && styles.bold,
  italic && styles.italic,
  underlined && styles.underlined,
  struck && styles.struck,
  href !== undefined && styles.link,
];

interface ArticleTextProps {
  spans: readonly Span[];
  look: StyleProp<TextStyle>;
  isHeading?: boolean;
  openLink: (url: string) => void;
}

/** Running text with its styles and links. */
export const ArticleText = ({ spans, look, isHeading = false, openLink }: ArticleTextProps) => (
  <BaseText accessibilityRole={isHeading ? 'header' : undefined} look={look}>
    {spans.map((span, index) => {
      // `href` is a constant of its own, so the check below still narrows its type inside
      // `onPress`.
      const { text, href } = span;
      return href ? (
        <BaseText key={index} accessibilityRole="link" look={lookOf(span)} onPress={() => openLink(href)}>
          {text}
        </BaseText>
      ) : (
        <BaseText key={index} look={lookOf(span)}>
          {text}
        </BaseText>
      );
    })}
  </BaseText>
);

const styles = StyleSheet.create({
  bold: { fontFamily: FONTS.appFontMedium },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  link: { color: COLORS.purple, textDecorationLine: 'underline' },
});
