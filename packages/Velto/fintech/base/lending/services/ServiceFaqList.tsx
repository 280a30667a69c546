/*
 * Shows questions as accordion items and reports each opening and closing to analytics. The
 * questions come from the data prop or else from the store, and the caller's labels are merged
 * into what an item reports.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { VeltoFaqSelector } from '../../support/faq/VeltoFaqSelector';

interface ServiceFaqListProps {
  /** The questions about paying rent, without it. */
  data?: readonly FaqItem[];
  /** The category in analytics. */
  source?: string;
  eventLabel?: Label;
  darkMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ServiceFaqList = ({
  data,
  source = '',
  eventLabel = EMPTY_STATE.OBJECT,
  darkMode = false,
  style,
}: ServiceFaqListProps) => {
  // Read even when data is given, since a hook can't be called conditionally.
  const rentPayFaqData = useSuiteSelector(VeltoFaqSelector.getPocFaqs);
  // Only a missing list falls back; an empty one stays empty.
  const faqs = data ?? rentPayFaqData;
  // With 3 questions, dividers follow the first two. wasExpanded is the state before the press,
  // hence faq_collapsed when it is true.
  return (
    <View style={style}>
      {faqs.map((item, index) => (
        <FaqAccordionItem
          key={item.id ?? index}
          darkMode={darkMode}
          index={index}
          item={item}
          showDivider={index < faqs.length - 1}
          trackEvent={(wasExpanded, label) =>
            trackEvent(source, wasExpanded ? 'faq_collapsed' : 'faq_expanded', { ...eventLabel, ...label })
          }
        />
      ))}
    </View>
  );
};
