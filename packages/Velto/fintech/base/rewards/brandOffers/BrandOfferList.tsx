/*
 * Draws brand offers as a FlatList of cards, down the page or across it. The coupons, the claim
 * handler and the theme come from the caller, while the id of the coupon whose claim is loading is
 * read from the store and handed to each card.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { CouponTheme } from '../couponThemes';
import { RewardsSelectors } from '../RewardsSelectors';
import { BrandOfferCard } from './BrandOfferCard';
import type { BrandOffer } from './RentPayUtils';

interface BrandOfferListProps<Coupon extends BrandOffer> {
  rewards: readonly Coupon[];
  onClaimNowPressed: (coupon: Coupon) => void;
  /**
   * Called here with isExpired false for each card, so only the index varies the theme.
   */
  getTheme: (isExpired: boolean, index: number) => CouponTheme;
  /** The route of the page. */
  source: string;
  horizontal?: boolean;
  /** It stops anywhere, not only at a card. */
  freeScroll?: boolean;
  onEndReachedThreshold?: number;
}

/**
 * Across the page a snap step is CARD + GAP = 268 + 12 = 280, so changing the card's width or the
 * gap means changing these too.
 */
const GAP = 12;
const CARD = 268;

export const BrandOfferList = <Coupon extends BrandOffer>({
  rewards,
  onClaimNowPressed,
  getTheme,
  source,
  horizontal = false,
  freeScroll = false,
  onEndReachedThreshold,
}: BrandOfferListProps<Coupon>) => {
  // Also given as extraData: a claim that starts leaves rewards the same array, and FlatList would
  // otherwise not render its rows again.
  const loadingCouponId = useSuiteSelector(RewardsSelectors.getLoadingCouponId);
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={rewards}
      extraData={loadingCouponId}
      horizontal={horizontal}
      keyExtractor={({ offer }, index) => `${index} ${String(offer.offerId)}`}
      onEndReachedThreshold={onEndReachedThreshold}
      renderItem={({ item, index }) => (
        <BrandOfferCard
          coupon={item}
          horizontal={horizontal}
          index={index}
          loadingCouponId={loadingCouponId}
          onClaim={onClaimNowPressed}
          source={source}
          theme={getTheme(false, index)}
        />
      )}
      showsHorizontalScrollIndicator={false}
      snapToInterval={horizontal && !freeScroll ? CARD + GAP : undefined}
    />
  );
};

const styles = StyleSheet.create({ list: { gap: GAP, paddingHorizontal: 24 } });
