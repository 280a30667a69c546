/*
 * Lists questions and answers as an accordion, a few at first and the rest on demand. The raw
 * entries come through useLoadedList, which gets the selector and the action that belong together,
 * and readQuestion brings them into the one shape that the accordion takes. Whether the list is
 * expanded is known only here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { otherServicesStrings as strings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { trackEvent } from '../../shared/analytics';
import { InsuranceActions } from '../InsuranceActions';
import { EA, EC } from '../insuranceEvents';
import { InsuranceSelectors } from '../InsuranceSelectors';
import { sectionStyles } from './sectionStyles';
import { useLoadedList } from './useLoadedList';

/**
 * Up to four questions stand there without a button. Of six, four are shown until it is pressed.
 */
const SHOWN = 4;

/**
 * Entries may use the short or the long field names, even mixed; the short ones go first. The
 * array lets flatMap drop an entry: without a question it adds nothing, while a question without
 * an answer stays.
 */
const readQuestion = ({ qus, question, ans, answer }: AnswerFields) => {
  const asked = textOf(qus) || textOf(question);
  return asked ? [{ question: asked, answer: textOf(ans) || textOf(answer) }] : [];
};

/** The questions that customers ask. */
export const InsuranceFaqSection = () => {
  const { line } = useRoles();
  const [isExpanded, setExpanded] = useState(false);
  const faqs = useLoadedList(
    InsuranceSelectors.getInsurancefaqsData,
    InsuranceActions.getInsuranceFaqs,
  ).flatMap(readQuestion);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!faqs.length) return null;

  // The animation is configured before the state changes, to be in place for the layout that
  // follows.
  const toggle = (): void => {
    configureLayoutAnimation();
    setExpanded(!isExpanded);
  };
  // Counts only the opening of a question, not its closing.
  const track = (wasOpen: boolean, { question }: { question: string }): void => {
    if (!wasOpen) trackEvent(EC.INSURANCE_LANDING_PAGE, EA.FAQ_EXPANDED, { faq_text: question });
  };
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <RoleText kind="heading" style={sectionStyles.heading}>
          {strings.FAQs}
        </RoleText>
        <View style={[styles.rule, { backgroundColor: line }]} />
      </View>
      {faqs.slice(0, isExpanded ? undefined : SHOWN).map((faq, index) => (
        <FaqAccordionItem
          key={index}
          darkMode
          index={index}
          item={faq}
          questionOpacity={0.85}
          showDivider={index < faqs.length - 1}
          trackEvent={track}
        />
      ))}
      {faqs.length > SHOWN && (
        <PressArea accessibilityState={{ expanded: isExpanded }} onPress={toggle} style={styles.more}>
          <RoleText style={sectionStyles.underlined} tone="quiet">
            {isExpanded ? strings.lessDetail : strings.moreDetail}
          </RoleText>
        </PressArea>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginHorizontal: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  rule: { flex: 1, height: 1 },
  more: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
});
