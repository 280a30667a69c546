/*
 * Lists the offers for an order as checkboxes of which at most one counts at a time. The selected
 * offer lives in the store: a press dispatches either the offer's coupon or a reset, and the new
 * selection comes back through the selector. Each offer is also tried against the order, and one
 * that is too large for it is disabled and says so. An offer whose first coupon is a flash voucher
 * shows a countdown as well.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Circle from 'lucide-react-native/icons/circle';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HomeSelectors } from '../../shared/home';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { FlashDiscountTimer } from '../countdown/FlashDiscountTimer';
import { isSameOffer } from '../offers/getOwnerOffers';
import { resetSelectedOffer, setSelectedOffer } from '../offers/offerActions';
import { isOfferTooLarge } from '../order/getOwnerOrder';
import type { OrderWish } from '../order/OwnerOrder';
import type { OfferCoupon, OwnerOffer } from '../pricing/offers';
import { getFlashDis } from '../pricing/vouchers';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewCard } from './ReviewCard';

/** Until when the voucher holds that counts as an offer. */
const FlashTime = () => {
  const { voucherData } = useSellerSelector(HomeSelectors.getFlashDiscountData);
  // The timer needs a positive end. Otherwise the component returns false, which React renders as
  // nothing.
  const end = numberOf(getFlashDis(voucherData).expiryDate);
  return end > 0 && <FlashDiscountTimer bgColor={COLORS.purple8} expiryDate={end} />;
};

/**
 * The placeholder with the key bigText comes first. If it is missing or its text is empty, the
 * code of the first coupon stands in.
 */
const textOfOffer = ({ coupons, placeholders }: OfferCoupon): string =>
  textOf(placeholders?.find(({ key }) => key === 'bigText')?.value) || wordOf(coupons?.[0]?.code);

interface OffersCardProps {
  offers: readonly OwnerOffer[];
  /** What is ordered. */
  wish: OrderWish;
}

/** The offers for this order: one of them counts, and none has to. */
export const OffersCard = ({ offers, wish }: OffersCardProps) => {
  const dispatch = useSellerDispatch();
  const selected = useSellerSelector(HomeSelectors.getSelectedOffer);
  // Each offer is tried as if it were the selected one, whichever is selected now. The filter
  // returns a new array on every run, so shallowEqual compares the entries, and the card renders
  // again only when different offers are too large.
  const tooLarge = useSellerSelector(
    (state) => offers.filter(({ coupon }) => isOfferTooLarge(state, { ...wish, selectedOffer: coupon })),
    shallowEqual,
  );
  // Stands after the hooks, because they have to run in the same order on every render.
  if (!offers.length) return null;
  return (
    <ReviewCard testID="offers" title={REVIEW_TEXTS.OFFERS_FOR_YOU}>
      {offers.map((offer) => {
        const { coupon = {} } = offer;
        // Identifies the row as React key and test id, and is the small text under the offer as
        // long as it fits the order.
        const code = wordOf(coupon.coupons?.[0]?.code);
        // Compares by reference, which works because the filter above keeps the very objects of
        // offers.
        const isTooLarge = tooLarge.includes(offer);
        // An offer that has become too large shows as unchecked even while the store still holds
        // it as selected.
        const isChosen = !isTooLarge && isSameOffer(coupon, selected);
        // The capital letter matters: JSX would take a lowercase name for a built-in element and
        // not for this variable.
        const Mark = isChosen ? CircleCheck : Circle;
        return (
          <PressArea
            key={code}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen, disabled: isTooLarge }}
            disabled={isTooLarge}
            onPress={() => dispatch(isChosen ? resetSelectedOffer() : setSelectedOffer(coupon))}
            style={[styles.offer, isChosen && styles.chosen]}
            testID={`offer_${code}`}
          >
            <View style={styles.texts}>
              <RoleText>{textOfOffer(coupon)}</RoleText>
              <RoleText kind="note" tone="quiet">
                {isTooLarge ? REVIEW_TEXTS.OFFER_TOO_LARGE : code}
              </RoleText>
              {coupon.coupons?.[0]?.isflashVoucher && <FlashTime />}
            </View>
            <Mark color={isChosen ? ROLES.light.accent : ROLES.light.quiet} size={20} />
          </PressArea>
        );
      })}
    </ReviewCard>
  );
};

const styles = StyleSheet.create({
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
  },
  chosen: { borderColor: ROLES.light.accent },
  texts: { flex: 1, rowGap: 4 },
});
