/*
 * Builds the body of the thanks: a picture, a title, a subtitle, and then either the gift or the
 * plan's first benefits. What it says about the purchase is read from the store, and its one prop,
 * `closeSuccessModal`, goes down to the gift. The gift status alone decides the last part:
 * unclaimed shows the gift, any other value the benefits. A press on the gift closes the thanks
 * first, and the gifts open from the callback.
 */
import { StyleSheet, View } from 'react-native';
import { TP_SURPRISE_STATUS } from '@tavreno/common/shared/constants/premiumPlan';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KIT_IMAGES } from '@tavreno/common/ui/images/KIT_IMAGES';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { openGifts } from '../gift/openGifts';
import { SurpriseGiftCard } from '../gift/SurpriseGiftCard';
import { getAvatarImage } from '../kit/EMOJI_MAPPER';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { getSurpriseGiftCardDetails } from '../state/ConfigDataSelectors';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

/**
 * An upper limit, not a fixed count: of five benefits `slice(0, 3)` takes the first three, of two
 * it takes both.
 */
const SHOWN_BENEFITS = 3;

/**
 * The text fills the rest of the row and wraps there, while the tick stays beside its first line.
 */
export const TpPlanAckItem = ({ title }: { title: string }) => (
  <View style={styles.item}>
    <KitImage resizeMode="contain" source={KIT_IMAGES.whiteCheckMark} style={styles.tick} />
    <BaseText look={styles.benefit}>{title}</BaseText>
  </View>
);

/** The first things that a plan brings. */
const TpAckPlanBenefits = () => {
  const benefits = useSuiteSelector(TpPlanSelectors.getTPackagePBenifitsByName);
  // Without benefits the heading goes too, so it never stands over an empty list.
  if (!benefits.length) return null;
  // The title serves as the key as well, so the titles shown must differ from each other.
  return (
    <View style={styles.benefits} testID="tp_ack_benefits">
      <View style={styles.headingRow}>
        <BaseText look={styles.heading}>{otherServicesStrings.planBenefits}</BaseText>
        <View style={styles.line} />
      </View>
      {benefits.slice(0, SHOWN_BENEFITS).map((title) => (
        <TpPlanAckItem key={title} title={title} />
      ))}
    </View>
  );
};

/** What follows the thanks, as another sheet, begins in `whenGone`. */
export type CloseThanks = (whenGone: () => void) => void;

/** The gift that comes with the plan. */
const TpAckGift = ({ closeSuccessModal }: { closeSuccessModal: CloseThanks }) => {
  const dispatch = useSuiteDispatch();
  const details = useSuiteSelector(getSurpriseGiftCardDetails);
  // Once the thanks are gone, nothing is left of the purchase.
  const orderId = useSuiteSelector(TpPlanSelectors.getOrderIdOfTpOrder);
  // The arrow holds on to the order id of this render, so it is still known when the callback
  // runs. Dispatched beside `closeSuccessModal` and not inside it, the gifts would open while the
  // thanks are still there.
  return (
    <View style={styles.gift} testID="tp_surprise_gift_card_ack">
      <SurpriseGiftCard
        item={details}
        onPress={() => closeSuccessModal(() => dispatch(openGifts(orderId, 'TP_ACK_MODAL')))}
        type="2"
      />
    </View>
  );
};

/** Thanks a buyer, and says what they have bought. */
export const TpPlanAckContent = ({ closeSuccessModal }: { closeSuccessModal: CloseThanks }) => {
  const giftStatus = useSuiteSelector(TpPlanSelectors.getSurpriseGiftStatusFromStore);
  // Each text is compared with '' below, and an empty one loses its whole element, so no gap is
  // left for it. The zigzag between them is drawn either way.
  const { title, subTitle } = useSuiteSelector(TpPlanSelectors.getFormmatedTitles);
  const { buyingProduct } = useSuiteSelector(TpPlanSelectors.getBuyingProductState);
  // The product's own icon wins. `||` also passes over an empty string, so such a product, or none
  // at all, gets its picture from `getAvatarImage`.
  return (
    <View style={styles.content} testID="main-container">
      <KitImage
        resizeMode="contain"
        source={buyingProduct?.rgIcon || getAvatarImage(buyingProduct)}
        style={styles.avatar}
        testID="img"
      />
      {title !== '' && (
        <BaseText accessibilityRole="header" look={styles.title}>
          {title}
        </BaseText>
      )}
      <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.zigzag} style={styles.divider} />
      {subTitle !== '' && <BaseText look={styles.text}>{subTitle}</BaseText>}
      {giftStatus === TP_SURPRISE_STATUS.UNCLAIMED ? (
        <TpAckGift closeSuccessModal={closeSuccessModal} />
      ) : (
        <TpAckPlanBenefits />
      )}
    </View>
  );
};

/**
 * `content` centres its children, so gift and benefits need `alignSelf: 'stretch'` to use the full
 * width. In the heading row, `line` has `flex: 1` and fills what the heading leaves. The tick is
 * 14 high beside lines of 18, and its top margin of 2, half the difference, centres it on the
 * first line.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 14, paddingTop: 14, paddingHorizontal: 24 },
  avatar: { width: 96, height: 96 },
  title: { ...Headings.h18_500, lineHeight: 24, color: COLORS.white, textAlign: 'center' },
  divider: { width: 120, height: 12 },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: Generic.white80, textAlign: 'center' },
  gift: { alignSelf: 'stretch' },
  benefits: { alignSelf: 'stretch', gap: 12 },
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { ...Titles.t14_500, color: COLORS.white },
  line: { flex: 1, height: 1, backgroundColor: COLORS.white02 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  tick: { width: 14, height: 14, marginTop: 2 },
  benefit: { ...SubTitles.s14_400, lineHeight: 18, flex: 1, color: Generic.white80 },
});
