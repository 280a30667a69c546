/*
 * Shows the frequently asked questions as an accordion in a tall sheet with a fixed header. The
 * questions and the loading flag come from useTpFaqs, and an empty list is shown either as a
 * spinner or as an offer to try again. It builds on DraggableBottomSheet directly and not on
 * ShopSheet, whose body scrolls as a whole, so that here the header stays in place.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { FaqAccordionItem } from '@tavreno/common/ui/faqs/FaqAccordionItem';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { DraggableBottomSheet } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { TpV2ModalHeader } from '../../kit/TpV2ModalHeader';
import { fetchFaqs } from '../../premiumPlanActions';
import { STRINGS } from '../../state/guidedFlowStrings';
import { useTpFaqs } from '../../state/useTpFaqs';
import { PAGE_SIDE } from './sectionStyles';

/** What is often asked about the plan. */
export const TpFaqModal = () => {
  const dispatch = useSuiteDispatch();
  const { bottom } = useDeviceInsets();
  // Questions that are already there stay visible during a later load, because the spinner and the
  // retry both need an empty list. Pressing retry dispatches fetchFaqs again.
  const [faqs, isLoading] = useTpFaqs();
  // The height is the screen's less 100, so 800 gives 700. The question is the React key, so two
  // entries must not have the same wording.
  return (
    <DraggableBottomSheet fixedHeight={getHeight() - 100} showHeader>
      <View style={styles.header}>
        <TpV2ModalHeader icon={PREMIUM_PLAN_IMAGES.faq} title={STRINGS.FREQUENTLY_ASKED_QUESTION} />
      </View>
      <ScrollView
        contentContainerStyle={{ paddingBottom: 40 + bottom }}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      >
        {faqs.map((item, index) => (
          <FaqAccordionItem key={item.question} darkMode index={index} item={item} />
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
    </DraggableBottomSheet>
  );
};

/**
 * With flex: 1 the list fills what the header leaves of the fixed height and scrolls within it.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 12 },
  list: { flex: 1, paddingHorizontal: PAGE_SIDE },
});
