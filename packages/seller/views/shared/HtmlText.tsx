/*
 * Shows HTML as native text: `readHtml` cuts it into parts, each with its text and whether it is
 * bold or italic. Plain parts stay strings and inherit the style of the text around them, while
 * the others get an element of their own inside it.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { readHtml } from './readHtml';

/** A short text that the back end has written as HTML. */
export const HtmlText = ({ html, style }: { html: string; style?: StyleProp<TextStyle> }) => (
  <RoleText style={style}>
    {readHtml(html).map(({ text, bold, italic }, index) =>
      bold || italic ? (
        <BaseText key={index} look={[bold && styles.bold, italic && styles.italic]}>
          {text}
        </BaseText>
      ) : (
        text
      ),
    )}
  </RoleText>
);

/**
 * Bold changes the font family and italic the font style, so a part that is both gets both, and
 * neither replaces the other.
 */
const styles = StyleSheet.create({
  bold: { fontFamily: FONTS.appFontMedium },
  italic: { fontStyle: 'italic' },
});
