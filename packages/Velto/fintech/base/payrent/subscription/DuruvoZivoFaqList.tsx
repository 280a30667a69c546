/*
 * Lists questions with their answers as accordion items, cut short until the reader asks for the
 * rest. One piece of state, isExpanded, decides both which items are drawn and what the toggle
 * below them says.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { subscriptionTexts } from './subscriptionTexts';

/**
 * The cut and the toggle depend on the same number: 4 questions show in full without a toggle,
 * while 5 show four and the toggle.
 */
const FIRST = 4;

interface DuruvoZivoFaqListProps {
  faqs: readonly AnswerFields[];
  darkMode?: boolean;
}

/** What payers ask about the subscription. The first four show, the others on demand. */
export const DuruvoZivoFaqList = ({ faqs, darkMode = false }: DuruvoZivoFaqListProps) => {
  const [isExpanded, setExpanded] = useState(false);
  const { text, accent } = ROLES[darkMode ? 'dark' : 'light'];
  // The dividers follow this list and not faqs, so that the last item drawn has none. With 6
  // questions that is index 3 when folded and index 5 when unfolded.
  const shown = isExpanded ? faqs : faqs.slice(0, FIRST);
  return (
    <View>
      <SimpleText
        accessibilityRole="header"
        fontType="medium"
        style={{ color: text }}
        text={subscriptionTexts.faq}
        type={textTypes.large}
      />
      {shown.map((faq, index) => (
        <FaqAccordionItem
          key={textOf(faq.qus) || textOf(faq.question)}
          darkMode={darkMode}
          faqTabName={String(index)}
          index={index}
          item={{ ...faq, qus: textOf(faq.question), ans: textOf(faq.answer) }}
          showDivider={index < shown.length - 1}
        />
      ))}
      {faqs.length > FIRST && (
        <PressArea hitSlop={12} onPress={() => setExpanded(!isExpanded)} style={styles.more}>
          <SimpleText
            style={{ color: accent }}
            text={isExpanded ? subscriptionTexts.lessDetails : subscriptionTexts.moreDetails}
            type={textTypes.regular}
          />
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ more: { alignSelf: 'flex-start', marginTop: 8 } });
