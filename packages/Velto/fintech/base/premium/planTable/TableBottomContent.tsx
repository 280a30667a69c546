/*
 * Stacks what follows the table's rows: links to the sachet plans and the tax details, the coupon
 * strip, the social proof and the FAQ entry. The actions and the plan state come from useTP, so a
 * press here works on the same selection and coupon as the rest of the page. On mount it also
 * requests the testimonials and articles, which SocialProofingTabs reads from the store by itself.
 * The coupon strip gives way once a discount has been won in the game.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { GST_BOTTOM_VALUES } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { replaceAll } from '@tavreno/common/shared/strings/replaceAll';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { hasWonDiscount } from '../game/hasWonDiscount';
import type { TablePartProps } from '../kit/planSheets';
import { useTP } from '../kit/useTP';
import { getTpFeaturedIn, getTpTestimonials } from '../premiumPlanActions';
import { getGstValueForTp } from '../state/ConfigDataSelectors';
import { getCouponMetaData } from '../state/coupons';
import { STRINGS } from '../state/guidedFlowStrings';
import { CouponStrip } from './CouponStrip';
import { SocialProofingTabs } from './SocialProofingTabs';

/**
 * Two links that wrap onto separate lines when they don't fit side by side. Both take their
 * handlers from useTP, so the component needs no props.
 */
const TpTableBottomLinks = () => {
  // The tax link passes on the currently selected plan, unlike the chips in the table's head,
  // which pass the plan of their own column.
  const { state, onSachetPlans, onToggleGstModal } = useTP();
  // Fills the gstvalue placeholder in the link's text, so the rate shown here and in the price
  // notes comes from the same selector.
  const gst = useSuiteSelector(getGstValueForTp);
  return (
    <View style={styles.links}>
      <PressArea
        activeOpacity={0.8}
        hitSlop={8}
        onPress={onSachetPlans}
        style={styles.link}
        testID="tpTrialPlans"
      >
        <BaseText look={styles.underlined}>{PHRASES.VIEW_SACHET_PLANS}</BaseText>
        <ChevronRight color={COLORS.royalPink} size={14} />
      </PressArea>
      <PressArea
        activeOpacity={0.8}
        hitSlop={8}
        onPress={() => onToggleGstModal(state.selectedItem)}
        style={styles.link}
        testID="tpGstLink"
      >
        <BaseText look={styles.text}>{replaceAll(GST_BOTTOM_VALUES, { '<gstvalue>': gst })}</BaseText>
        <CircleAlert color={COLORS.royalPink} size={14} />
      </PressArea>
    </View>
  );
};

/**
 * The title takes the free width, which pushes the chevron to the right edge of the row.
 */
const FaqEntryRow = () => (
  <PressArea activeOpacity={0.9} onPress={useTP().onToggleFaqModal} style={styles.faq} testID="tpFaqEntry">
    <CircleQuestionMark color={COLORS.royalPink} size={20} />
    <BaseText look={styles.faqTitle}>{STRINGS.FREQUENTLY_ASKED_QUESTION}</BaseText>
    <ChevronRight color={COLORS.white} size={18} />
  </PressArea>
);

/** What stands under the table. */
export const TableBottomContent = ({ variant }: TablePartProps) => {
  // The coupon strip's press and remove handlers both come from here, next to the state they act
  // on, so the strip itself only displays and reports.
  const { state, onToggleApplyModal, onClearAppliedCoupon } = useTP();
  const dispatch = useSuiteDispatch();
  // A won discount hides the coupon strip altogether, so a coupon can be neither opened nor
  // removed from here then.
  const hasWon = useSuiteSelector(hasWonDiscount);
  // Runs after the first render and again only if dispatch changes. Until both lists are in the
  // store, the tabs draw nothing and the FAQ row stands alone in the panel.
  useEffect(() => {
    dispatch(getTpTestimonials());
    dispatch(getTpFeaturedIn());
  }, [dispatch]);
  // The value has no fixed type here, so it goes through Number below. "15" becomes 15, while a
  // missing value or text gives NaN, and NaN and 0 both end as undefined: the strip never gets a
  // zero or NaN.
  const { value } = fieldsOf(getCouponMetaData(state.couponMetaInfo));

  // The variant is needed only for the tabs' tracking; it doesn't change the layout here.
  return (
    <View style={styles.whole}>
      <TpTableBottomLinks />
      {!hasWon && (
        <CouponStrip
          couponText={state.coupon}
          onPress={onToggleApplyModal}
          onRemove={onClearAppliedCoupon}
          value={Number(value) || undefined}
        />
      )}
      <Gradient colors={[COLORS.white10, COLORS.white0]} style={styles.panel}>
        <SocialProofingTabs variant={variant} />
        <FaqEntryRow />
      </Gradient>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { paddingBottom: 80 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 20,
    paddingHorizontal: 16,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...SubTitles.s12_400, color: COLORS.white },
  underlined: { ...Buttons.b12_400_u, color: COLORS.white },
  panel: { marginTop: 24, borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  faq: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 16,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#4a3d44',
  },
  faqTitle: { ...Titles.t12_500, flex: 1, color: COLORS.white },
});
