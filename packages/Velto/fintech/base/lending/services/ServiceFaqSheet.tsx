/*
 * Puts a heading and a ServiceFaqList into one scrolling sheet, so that the heading scrolls away
 * with the questions. Analytics source and labels pass straight through to the list.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { CurvedSectionHeader } from './CurvedSectionHeader';
import { ServiceFaqList } from './ServiceFaqList';

interface ServiceFaqSheetProps {
  /**
   * Required here, so the list's fallback to the rent questions doesn't come into play. An empty
   * list leaves the heading alone.
   */
  faqList: readonly FaqItem[];
  source?: string;
  eventLabel?: Label;
}

export const ServiceFaqSheet = ({ faqList, source, eventLabel }: ServiceFaqSheetProps) => (
  <ScrollView showsVerticalScrollIndicator={false} style={styles.sheet} testID="service_faqs">
    <CurvedSectionHeader headerText={otherServicesStrings.someQuesAsked} />
    <ServiceFaqList data={faqList} eventLabel={eventLabel} source={source} style={styles.list} />
  </ScrollView>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: ROLES.light.card },
  list: { paddingHorizontal: 24, paddingBottom: 24 },
});
