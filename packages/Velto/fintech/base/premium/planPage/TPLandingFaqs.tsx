/*
 * Shows the frequent questions as a dialog over the page, with a header that stays put and a list
 * that scrolls. The questions and their loading flag come from useTpFaqs; this component keeps no
 * state of its own. While there are no questions it shows a spinner or, once loading has ended, a
 * button that dispatches fetchFaqs again. Closing and tracking are left to the caller through the
 * two callbacks.
 */
import X from 'lucide-react-native/icons/x';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { PAGE_COLOUR } from '../kit/TpCommonPageStyles';
import { fetchFaqs } from '../premiumPlanActions';
import { STRINGS } from '../state/guidedFlowStrings';
import { useTpFaqs } from '../state/useTpFaqs';

interface TPLandingFaqsProps {
  /**
   * The caller has to unmount the dialog here, not just hide it, because the fade-out runs on
   * removal from the tree.
   */
  onClose: () => void;
  /**
   * Gets the text of a question when it is opened, not when it is folded up again.
   */
  onExpandQuestion?: (question: string) => void;
}

/** What is often asked about the plan, over all that lies beneath it. Whoever shows it closes it with the back button. */
export const TPLandingFaqs = ({ onClose, onExpandQuestion }: TPLandingFaqsProps) => {
  const dispatch = useSuiteDispatch();
  // The bottom inset is added inside the scrolled content, so the last question can be moved clear
  // of the screen's edge: an inset of 34 gives a padding of 50.
  const { top, bottom } = useSafeAreaInsets();
  // isLoading matters only while faqs is empty, so questions already there stay in sight during a
  // new fetch.
  const [faqs, isLoading] = useTpFaqs();
  return (
    <Animated.View
      aria-modal
      entering={FadeIn}
      exiting={FadeOut}
      role="dialog"
      style={[styles.page, { paddingTop: top }]}
      testID="tpFaqs"
    >
      <View style={styles.header}>
        <BaseText accessibilityRole="header" look={styles.title}>
          {STRINGS.FREQUENTLY_ASKED_QUESTION}
        </BaseText>
        <PressArea accessibilityLabel="Close" hitSlop={12} onPress={onClose} testID="tpFaqsClose">
          <X color={COLORS.white} size={20} />
        </PressArea>
      </View>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 16 + bottom }]}>
        {faqs.map((item, index) => (
          <FaqAccordionItem
            key={item.question}
            darkMode
            index={index}
            item={item}
            trackEvent={(wasExpanded, { question }) => wasExpanded || onExpandQuestion?.(question)}
          />
        ))}
        {faqs.length === 0 &&
          (isLoading ? (
            <Loading>
              <ActivityIndicator color={COLORS.white} />
            </Loading>
          ) : (
            <TryAgain isLight onPress={() => void dispatch(fetchFaqs())} />
          ))}
      </ScrollView>
    </Animated.View>
  );
};

/**
 * The page fills its parent, not the window, so it belongs in a parent as large as the screen.
 * elevation accompanies zIndex because Android also orders overlapping siblings by it.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 2, elevation: 2, backgroundColor: PAGE_COLOUR },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  title: { ...Headings.h18_500, flex: 1, color: COLORS.white },
  list: { paddingHorizontal: 16 },
});
