/*
 * Lists the buyers' questions as an accordion on a tinted panel, and reports both the visit and
 * each question that is opened. The questions come from a hook; while there are none, the section
 * stays in place without its panel. Its id is what the header's chip for questions scrolls to.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../../shared/analytics';
import { useTpFaqs } from '../../state/useTpFaqs';
import { dashboardEvents, hitPostPurchageEvents } from '../dashboardEvents';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';

/**
 * The tint goes from 10% opacity to none, and with the stops at 0 and 0.2 it has faded out after a
 * fifth of the gradient's length.
 */
const GROUND = ['rgba(255, 166, 208, 0.1)', 'rgba(255, 166, 208, 0)'];

/** What buyers often ask. */
export const TPFaqs = (_props: DashboardSectionProps) => {
  const [faqs] = useTpFaqs();
  // Runs once, on mount, whether or not the questions have come by then and wherever the page is
  // scrolled.
  useEffect(() => trackEvent(dashboardEvents.PAGE, dashboardEvents.SECTION_SEEN), []);
  // The divider goes between items and not after the last: of three questions, those at index 0
  // and 1 have one, and index 2 has none.
  return (
    <DashboardSection id={componentStrings.TP_FAQS} style={styles.section}>
      {faqs.length > 0 && (
        <Gradient colors={GROUND} locations={[0, 0.2]} style={styles.panel}>
          <BaseText accessibilityRole="header" look={styles.title}>
            {HEADINGS.FAQS}
          </BaseText>
          <View testID="tavreno_premium_faq_content">
            {faqs.map((item, index) => (
              <FaqAccordionItem
                key={index}
                darkMode
                faqTabName={String(index)}
                index={index}
                item={item}
                showDivider={index < faqs.length - 1}
                trackEvent={(wasExpanded, { question }) => {
                  // Closing a question is not reported, so a question opened and closed again
                  // counts once.
                  if (!wasExpanded)
                    hitPostPurchageEvents({ cta_type: dashboardEvents.FAQ_EXPANDED, faq_text: question });
                }}
              />
            ))}
          </View>
        </Gradient>
      )}
    </DashboardSection>
  );
};
TPFaqs.displayName = componentStrings.TP_FAQS;

const styles = StyleSheet.create({
  section: { backgroundColor: COLORS.violet1d },
  panel: { gap: 8, paddingTop: 21, paddingBottom: 32, paddingHorizontal: 20 },
  title: { ...Headings.h18_500, color: COLORS.white },
});
