/*
 * Greets the buyer by name at the top of the dashboard and places the payment notices right below.
 * The name is read from the store, and the greeting is drawn again when it changes.
 */
import { StyleSheet } from 'react-native';
import { getUserName } from '@tavreno/common/domain/accounts/UserSelectors';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { PlanPaymentNotices } from '../../purchase/PlanPaymentNotices';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';

/** Greets the buyer, and tells of payments whose end they haven't seen: for an add-on, or for another plan. */
export const TPDashboardTitle = (_props: DashboardSectionProps) => {
  // Without the fallback, a missing name would be written into the greeting as the word
  // "undefined" or "null". The same string goes into the text and into the words to highlight, so
  // the two can't differ.
  const name = useSuiteSelector(getUserName) ?? '';
  // The notices stand beside the section, not in it, so they take on neither its id nor its
  // padding.
  return (
    <>
      <DashboardSection id={componentStrings.TP_DASHBOARD_TITLE} style={styles.section}>
        <HighlightedText
          highlightStyle={FONTS.getFontStyle('500')}
          style={styles.text}
          text={`${commonStrings.HI}, ${name}`}
          wordsToHighlight={[name]}
        />
      </DashboardSection>
      <PlanPaymentNotices />
    </>
  );
};
TPDashboardTitle.displayName = componentStrings.TP_DASHBOARD_TITLE;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 16 },
  text: { ...FONTS.getFontStyle('300'), fontSize: 25, lineHeight: 32, color: COLORS.white },
});
