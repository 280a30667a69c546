/*
 * Lists questions as accordion items under a heading with a curved stroke, and reports the ones
 * being opened. Frames and dividers exclude each other: `faqWrapper` puts a border around the
 * items, and without it lines run between them.
 */
import { StyleSheet, View } from 'react-native';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import type { FaqItem } from '@tavreno/common/ui/faqs/FaqItem';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';

interface LandingFaqSectionProps {
  /**
   * The question is the React key, so it has to be unique in the list. Unframed, three items get a
   * divider after index 0 and 1 but not after 2.
   */
  faqs: readonly FaqItem[];
  heading?: string;
  /** Each question in a frame of its own. */
  faqWrapper?: boolean;
  showIconStart?: boolean;
}

const tellOfOpening = (wasOpen: boolean, label: { question: string }): void => {
  // `wasOpen` is the state before the press: false means the item opens now and is reported, true
  // means it closes.
  if (!wasOpen) trackEvent(EC.LISTING_UPLOAD_NEW, EA.FAQ_OPEN, label);
};

/** What others have asked before. */
export const LandingFaqSection = ({
  faqs,
  heading = 'FAQs',
  faqWrapper = false,
  showIconStart = false,
}: LandingFaqSectionProps) => (
  <View>
    <RoleText kind="heading">{heading}</RoleText>
    <View style={styles.curve} />
    {faqs.map((item, index) => (
      <View key={item.question} style={faqWrapper && styles.frame}>
        <FaqAccordionItem
          faqTabName={String(index)}
          index={index}
          item={item}
          showDivider={!faqWrapper && index < faqs.length - 1}
          showIconStart={showIconStart}
          trackEvent={tellOfOpening}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  curve: {
    width: 40,
    height: 8,
    marginBottom: 12,
    borderBottomWidth: 3,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    borderColor: COLORS.melt_yellow,
  },
  frame: {
    marginBottom: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ROLES.light.line,
  },
});
