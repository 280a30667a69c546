import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { openInBrowser } from '../../shared/utilities/openInBrowser';
import { BaseText } from '../text/BaseText';
import { HighlightedText } from '../text/HighlightedText';
import { foundIn } from './faqTexts';

/** A web address. What ends the sentence doesn’t belong to it. */
const ADDRESS = /(https?:\/\/[^\s<>"]*[^\s<>"'.,;:!?)])/i;

interface FaqAnswerProps {
  text: string;
  style: StyleProp<TextStyle>;
  /** They are marked. */
  searchWords: string;
  highlightStyle: StyleProp<TextStyle>;
}

/** An answer. A press on an address in it opens the page. */
export const FaqAnswer = ({ text, style, searchWords, highlightStyle }: FaqAnswerProps) => (
  <BaseText look={style}>
    {text.split(ADDRESS).map((part, index) =>
      // Every second part is an address.
      index % 2 ? (
        <BaseText
          key={index}
          accessibilityRole="link"
          look={styles.link}
          onPress={() => void openInBrowser(part)}
        >
          {part}
        </BaseText>
      ) : (
        <HighlightedText
          key={index}
          highlightStyle={highlightStyle}
          text={part}
          wordsToHighlight={foundIn(part, searchWords)}
        />
      ),
    )}
  </BaseText>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
