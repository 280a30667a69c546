/*
 * Lists questions as accordion items under a heading, with a faint shadow along the top. The
 * parent decides which questions to pass and may supply the header and footer. That is how the
 * dashboard shortens the list and puts its toggle beneath it, while this section holds no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { MORTGAGE_DASHBOARD_FAQS } from '../MORTGAGE_DASHBOARD_FAQS';
import { RadialGradientShadow } from './RadialGradientShadow';

interface MortgageFaqSectionProps {
  /**
   * The type follows the constant, so the shape of a question is defined in one place. Each item
   * needs an id of its own, as it becomes the React key.
   */
  data: typeof MORTGAGE_DASHBOARD_FAQS;
  /** Takes the place of the heading. */
  renderHeader?: () => ReactNode;
  renderFooter?: () => ReactNode;
  /**
   * Passed to each accordion item as its trackEvent. The first argument is the state before the
   * press.
   */
  onTrackEvent?: (wasExpanded: boolean, label: { question: string }) => void;
}

/**
 * Stands in when no renderHeader is given. A renderHeader that returns null removes the heading
 * altogether.
 */
const MortgageFaqHeader = () => (
  <View>
    <RoleText kind="heading">{HEADINGS.FAQS}</RoleText>
    <RoleText kind="note" tone="quiet">
      {PHRASES.MORTGAGE_FAQS_SUBTITLE}
    </RoleText>
  </View>
);

/** What partners have asked before. */
export const MortgageFaqSection = ({
  data,
  renderHeader = () => <MortgageFaqHeader />,
  renderFooter,
  onTrackEvent = EMPTY_STATE.METHOD,
}: MortgageFaqSectionProps) => (
  <View style={styles.block} testID="mortgageFaqs">
    <RadialGradientShadow style={styles.shadow} />
    {renderHeader()}
    {data.map((item, index) => (
      <FaqAccordionItem
        key={item.id}
        faqTabName="mortgage"
        index={index}
        item={item}
        trackEvent={onTrackEvent}
      />
    ))}
    {renderFooter?.()}
  </View>
);

const styles = StyleSheet.create({
  block: { padding: 16, paddingTop: 20, backgroundColor: ROLES.light.page },
  shadow: { position: 'absolute', top: 0, left: 0 },
});
