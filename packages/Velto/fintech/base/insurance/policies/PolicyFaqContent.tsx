/*
 * Lists the questions of the policy's plan in a scroll area of limited height, followed by a rule
 * and a mail address for anything else. `planIdOf` decides the height and `usePolicyPlan` supplies
 * the questions.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { faqTexts } from '@tavreno/common/ui/faqs/faqTexts';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { insurancePlanIdMapper, type Policy } from '../insuranceTypes';
import { policyStrings } from './policyStrings';
import { planIdOf, usePolicyPlan } from './usePolicyPlan';

/**
 * Upper bounds, not fixed heights: they go into `maxHeight`, so a short list takes less room and a
 * long one scrolls inside.
 */
const HEIGHT = { rentProtect: 400, other: 600 };

/** The questions about the plan of a policy. */
export const PolicyFaqContent = ({ selectedItem }: { selectedItem: Policy }) => {
  const { line } = useRoles();
  // Empty when no plan is found as well as when the plan has no `faqs`; the mail address is still
  // shown below.
  const faqs = usePolicyPlan(selectedItem)?.faqs ?? [];
  // Goes by the plan id, so an older order that names no plan counts as rent protection too when
  // its type maps to that id.
  const isRent = planIdOf(selectedItem) === insurancePlanIdMapper.RENT_PROTECT;
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: isRent ? HEIGHT.rentProtect : HEIGHT.other }}
      testID="policyFaqs"
    >
      {faqs.map((faq, index) => (
        <FaqAccordionItem
          key={faqTexts(faq).question}
          darkMode
          index={index}
          item={faq}
          questionOpacity={0.85}
          showDivider={index < faqs.length - 1}
        />
      ))}
      <View style={[styles.rule, { backgroundColor: line }]} />
      <RoleText style={styles.other} tone="quiet">
        {policyStrings.FOR_OTHER}
        <RoleText
          accessibilityRole="link"
          onPress={() => void openInBrowser(`mailto:${policyStrings.MAIL}`)}
          style={FONTS.getFontStyle('500')}
        >
          {policyStrings.MAIL}
        </RoleText>
      </RoleText>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  rule: { height: 1, marginTop: 16, marginBottom: 20 },
  other: { textAlign: 'center' },
});
