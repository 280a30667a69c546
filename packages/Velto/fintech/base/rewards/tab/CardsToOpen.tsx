/*
 * Shows the cashback section of the rewards tab: up to three cards, a tile that leads to all of
 * them, and the detail of a chosen card. Each focus of the page asks for cards from the start; the
 * selectors then give the list and the state of its request, which together choose between
 * placeholders, a retry, a line of text and the grid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponActions } from '../coupons/CouponActions';
import { CouponSelector } from '../coupons/CouponSelector';
import { isExpired, isUnclaimed, type RewardItem } from '../rewardCards';
import { useOnFocus } from '../useOnFocus';
import { CashbackTile } from './CashbackTile';
import { RewardDetailModal } from './RewardDetailModal';
import { SeeAllCardsTile } from './SeeAllCardsTile';
import { TILE_WIDTH } from './TILE_WIDTH';

/** With the tile that leads to all of them, two rows. */
const SHOWN = 3;

/**
 * Closed ones lead. The list keeps how a card came, so one that is opened here stays where it is until the page is
 * seen anew.
 */
const firstOf = (cards: readonly RewardItem[]): readonly RewardItem[] => {
  const valid = cards.filter(({ rewardStatus }) => !isExpired(rewardStatus));
  const closed = valid.filter(({ rewardStatus }) => isUnclaimed(rewardStatus));
  // Both groups keep the order of the list. With A claimed, B expired, C unclaimed, D claimed and
  // E unclaimed, B drops out and the result is C, E, A.
  return [...closed, ...valid.filter((card) => !closed.includes(card))].slice(0, SHOWN);
};

export const CardsToOpen = () => {
  const dispatch = useDispatch();
  const { inset } = useRoles();
  // The id is kept when the modal closes; only isOpen changes.
  const [detail, setDetail] = useState<{ id: number | string; isOpen: boolean }>({ id: '', isOpen: false });
  const cards = useSuiteSelector(CouponSelector.getAllCouponsRewards);
  const request = useSuiteSelector(CouponSelector.getCouponCardsRequest);
  const load = () => dispatch(CouponActions.fetchCouponRewards({ start: 0 }));
  useOnFocus(() => void load());

  const renderCards = () => {
    // Cards already in the list win over the state of the request, so a reload or its failure
    // doesn't replace them on the screen. The placeholders also cover 'init', before the first
    // request has started.
    if (!cards.length && (request === 'pending' || request === 'init'))
      return (
        <Loading style={styles.grid}>
          {[0, 1].map((place) => (
            <View key={place} style={[styles.place, { width: TILE_WIDTH, backgroundColor: inset }]} />
          ))}
        </Loading>
      );
    if (!cards.length && request === 'error')
      return <TryAgain onPress={load} text="Your cards didn’t load" />;
    if (!cards.length)
      return <RoleText tone="quiet">Each payment earns a card. Yours will be here.</RoleText>;
    // The list isn't empty here, but its cards may all be expired; then the tile stands alone.
    return (
      <View style={styles.grid}>
        {firstOf(cards).map((item) => (
          <CashbackTile key={item.couponId} item={item} onDetail={(id) => setDetail({ id, isOpen: true })} />
        ))}
        <SeeAllCardsTile />
      </View>
    );
  };

  return (
    <View style={styles.section}>
      <RoleText kind="heading">{otherServicesStrings.cashbackRewards}</RoleText>
      {renderCards()}
      <RewardDetailModal
        onClose={() => setDetail({ ...detail, isOpen: false })}
        openGiftCardDetailsModal={detail.isOpen}
        selectedGiftCardOrderId={detail.id}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 24, marginBottom: 28 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  place: { height: scale(133), borderRadius: 10 },
});
