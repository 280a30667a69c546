/*
 * Lists the coupons that brands offer the payer and claims the one that is pressed. The list lives
 * in the store as null, empty or filled, and a local flag tells whether this page has asked for it
 * yet. Focus clears the store, loads and sets the flag; losing focus undoes both. From these and
 * the loader the section decides between the list, an offer to try again, and nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { BrandOfferList } from '../brandOffers/BrandOfferList';
import { getCouponTheme } from '../couponThemes';
import { offersOf } from '../offerDocument';
import { RewardActions } from '../RewardActions';
import type { UnclaimedCouponItem } from '../rewardOffers';
import { EA, EC, EL } from '../rewardsEvents';
import { RewardsSelectors } from '../RewardsSelectors';
import { useOnFocus } from '../useOnFocus';

/** Coupons of brands that the payer can still take. They are asked for anew each time the page is seen. */
export const UnclaimedCouponsSection = () => {
  const dispatch = useDispatch();
  const coupons = useSuiteSelector(RewardsSelectors.getUnclaimedCoupons);
  const isLoading = useSuiteSelector(({ rewards }) => rewards.loaders.unclaimedCoupons);
  const [isAsked, setAsked] = useState(false);
  const clear = () => dispatch(RewardActions.setUnclaimedCoupons(null));
  const load = () => dispatch(RewardActions.fetchUnclaimedCoupons());
  // Clearing comes before loading, so that null afterwards means that no answer was stored. With
  // an older list left in place, a failure would go unseen.
  useOnFocus(() => {
    clear();
    load();
    setAsked(true);
    return () => {
      clear();
      setAsked(false);
    };
  });
  // All three parts are needed. Before the first request the list is null as well, and so it is
  // while the request runs; neither is a failure.
  const hasFailed = isAsked && !isLoading && coupons === null;
  const claim = (coupon: UnclaimedCouponItem): void => {
    trackEvent(EC.REWARDS_PAGE, EA.OFFER_CLAIMED, { [EL.COUPON_CODE]: String(coupon.code) });
    // A brand may have several: the one that was pressed is claimed.
    const offers = offersOf(coupon.rawData).filter(({ id }) => id === coupon.offer.offerId);
    // The copy keeps the other fields of the brand's raw data, but its offers are narrowed to the
    // pressed one. With offers 31 and 32, a press on 32 sends only 32.
    dispatch(RewardActions.claimRewardCoupon({ ...coupon.rawData, offers }));
  };
  // Null and an empty list both end here, but only null can have failed. A payer without coupons
  // sees no section at all.
  if (!coupons?.length)
    return hasFailed ? (
      <TryAgain onPress={load} style={styles.failure} text="Your coupons didn’t load" />
    ) : null;
  return (
    <View style={styles.section} testID="unclaimed_coupons">
      <SimpleText
        accessibilityRole="header"
        fontType="medium"
        style={styles.title}
        text={otherServicesStrings.claim_your_coupons}
        type={textTypes.large}
      />
      <SimpleText style={styles.text} text={otherServicesStrings.you_can_claim} type={textTypes.small} />
      <BrandOfferList
        freeScroll
        getTheme={getCouponTheme}
        horizontal
        onClaimNowPressed={claim}
        onEndReachedThreshold={0.3}
        rewards={coupons}
        source="FENDLOW_REWARDS"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 28 },
  title: { marginHorizontal: 24, color: COLORS.white },
  text: { marginHorizontal: 24, marginTop: 4, marginBottom: 12, color: COLORS.white50 },
  failure: { marginHorizontal: 24, marginBottom: 28 },
});
