/*
 * Shows a question that unfolds its answer when pressed or while a search is on. Whether it is
 * open is local state, which a press flips and each change of the search words resets. The same
 * words then go to the question and the answer, where matches are marked.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { configureLayoutAnimation } from '../../platform/configureLayoutAnimation';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import { PressArea } from '../buttons/PressArea';
import { HighlightedText } from '../text/HighlightedText';
import { COLORS } from '../theme/COLORS';
import { FONTS } from '../theme/FONTS';
import { ROLES, TEXT_STYLES } from '../theme/roles';
import { FaqAnswer } from './FaqAnswer';
import type { FaqItem } from './FaqItem';
import { faqTexts, foundIn } from './faqTexts';
import { getVeltoLandingFaqResourceId } from './getVeltoLandingFaqResourceId';

interface FaqAccordionItemProps {
  item?: FaqItem;
  /** Its place in the list. */
  index?: number;
  /**
   * Goes, like `index`, only into the test ID and isn't shown.
   */
  faqTabName?: string;
  /** What somebody searches for. It is marked, and every answer shows. */
  searchWords?: string;
  /** Hears of every press: whether the answer showed before it, and which question it was. */
  trackEvent?: (wasExpanded: boolean, label: { question: string }) => void;
  /**
   * Laid over the default look of found words, in the question and the answer alike.
   */
  highlightStyle?: StyleProp<TextStyle>;
  showDivider?: boolean;
  darkMode?: boolean;
  questionOpacity?: number;
  /** The sign stands before the question, not after it. */
  showIconStart?: boolean;
}

/** A question. Its answer unfolds below it. */
export const FaqAccordionItem = ({
  item = EMPTY_STATE.OBJECT,
  index = 0,
  faqTabName = '',
  searchWords = '',
  trackEvent = EMPTY_STATE.METHOD,
  highlightStyle,
  showDivider = true,
  darkMode = false,
  questionOpacity = 1,
  showIconStart = false,
}: FaqAccordionItemProps) => {
  const [isExpanded, setExpanded] = useState(searchWords !== '');
  const [searched, setSearched] = useState(searchWords);
  // Setting state while rendering makes React render again at once, before the old state reaches
  // the screen, which an effect would let happen. `searched` has to be updated here too, or this
  // would repeat without end. Going from "fee" to "feel" reopens an answer closed by hand;
  // clearing the search closes even one opened by hand.
  if (searched !== searchWords) {
    setSearched(searchWords);
    setExpanded(searchWords !== '');
  }
  const { text, quiet, line } = ROLES[darkMode ? 'dark' : 'light'];
  const { question, answer } = faqTexts(item);
  const Icon = isExpanded ? Minus : Plus;

  // The animation is set up before the state changes, so that it applies to the layout that
  // follows. `isExpanded` still has its old value in the last line, which is what `trackEvent`
  // expects: the first press reports false.
  const toggle = (): void => {
    configureLayoutAnimation();
    setExpanded(!isExpanded);
    trackEvent(isExpanded, { question });
  };

  // The test ID changes with the state, as from "faq_0" to "faq_0_expanded", so it has to be
  // looked up anew after a press.
  return (
    <View style={showDivider && [styles.divided, { borderBottomColor: line }]}>
      <PressArea
        accessibilityState={{ expanded: isExpanded }}
        activeOpacity={0.6}
        onPress={toggle}
        style={[styles.row, showIconStart && styles.fromEnd]}
        testID={getVeltoLandingFaqResourceId(faqTabName, index, isExpanded)}
      >
        <HighlightedText
          highlightStyle={[styles.found, highlightStyle]}
          style={[styles.question, isExpanded && styles.open, { color: text, opacity: questionOpacity }]}
          text={question}
          wordsToHighlight={foundIn(question, searchWords)}
        />
        <Icon color={quiet} size={14} />
      </PressArea>
      {isExpanded && (
        <FaqAnswer
          highlightStyle={[styles.found, highlightStyle]}
          searchWords={searchWords}
          style={[styles.answer, { color: quiet }]}
          text={answer}
        />
      )}
    </View>
  );
};

/**
 * The answer's right padding of 30 is the sign's 14 plus the gap of 16, so it ends where the
 * question does when the sign stands after it. Its margin of -6 cuts the row's bottom padding of
 * 16 to a gap of 10.
 */
const styles = StyleSheet.create({
  divided: { borderBottomWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, paddingVertical: 16 },
  fromEnd: { flexDirection: 'row-reverse' },
  question: { ...TEXT_STYLES.body, flex: 1 },
  open: FONTS.getFontStyle('500'),
  answer: { ...TEXT_STYLES.body, marginTop: -6, paddingBottom: 16, paddingRight: 30 },
  found: { color: '#ffffff99', backgroundColor: COLORS.purple_5e },
});
