/*
 * Shows the cashback cards in a two-column list that loads page by page, with the expired cashback
 * below it. Opening the screen asks for the page at 0, and later pages start where the store says.
 * Selectors bring cards and request state back, growingList turns them into one list value, and
 * PagedListView draws from that. A tile reports its coupon id through onDetail, which opens the
 * detail modal for that card.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PagedListView, type ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { growingList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { CouponActions } from '../coupons/CouponActions';
import { CouponSelector } from '../coupons/CouponSelector';
import { CashbackTile } from './CashbackTile';
import { ExpiredCashback } from './ExpiredCashback';
import { RewardDetailModal } from './RewardDetailModal';

/**
 * FlatList puts this between rows, not between the two tiles of a row, which the row style spreads
 * apart instead.
 */
const Between = () => <View style={styles.between} />;

/**
 * It stands at module level so that PagedListView gets the same component on each render. Made
 * inside the screen, it would be a new type every time, and React would remount the list and lose
 * its scroll position.
 */
const TwoColumns = <Item,>(props: ScrollingListProps<Item>) => (
  <FlatList {...props} ItemSeparatorComponent={Between} columnWrapperStyle={styles.row} numColumns={2} />
);

/** All cards with cashback, and what has expired. */
export const CashbackRewardsScreen = () => {
  const dispatch = useDispatch();
  // The id and the open flag are kept apart: closing changes only isOpen, so the modal still has
  // its card to draw while it fades out. Until the first tap the id is an empty string.
  const [detail, setDetail] = useState<{ id: number | string; isOpen: boolean }>({ id: '', isOpen: false });
  const cards = useSuiteSelector(CouponSelector.getAllCouponsRewards);
  const request = useSuiteSelector(CouponSelector.getCouponCardsRequest);
  const start = useSuiteSelector(CouponSelector.getCouponsRewardsStart);
  const hasMore = useSuiteSelector(CouponSelector.getHasMoreCouponCards);
  useInAppNotificationOnFocus({ screenName: 'CASHBACK_SCREEN' });

  useEffect(() => {
    dispatch(CouponActions.fetchCouponRewards({ start: 0 }));
  }, [dispatch]);

  // This serves both scrolling on and trying again. The start comes from the store, so a retry
  // asks from whatever position the store holds at that moment.
  const loadNext = () => dispatch(CouponActions.fetchCouponRewards({ start }));
  // Any state but 'success' counts as loading, also the one before the first request has been
  // sent. On 'error' both isLoading and hasFailed are true, so growingList has to tell the two
  // apart.
  const list = growingList(cards, {
    isLoading: request !== 'success',
    hasFailed: request === 'error',
    hasMore,
  });
  // One element is handed over twice, within the empty view and in the footer, so expired cashback
  // has a place with or without cards.
  const expired = (
    <Section name="Expired cashback">
      <ExpiredCashback />
    </Section>
  );

  return (
    <Screen dark scroll={false} testID="cashback_rewards" title={otherServicesStrings.cashbackRewards}>
      <PagedListView
        List={TwoColumns}
        contentContainerStyle={styles.list}
        empty={
          <>
            <Notice
              text="Each payment earns a card with cashback. Yours will be here."
              title="No cards yet"
            />
            {expired}
          </>
        }
        failureText="These cards didn’t load"
        footer={<View style={styles.end}>{expired}</View>}
        idOf={({ couponId }) => String(couponId)}
        list={list}
        onMore={loadNext}
        onTryAgain={loadNext}
        renderItem={(item) => <CashbackTile item={item} onDetail={(id) => setDetail({ id, isOpen: true })} />}
      />
      <RewardDetailModal
        onClose={() => setDetail({ ...detail, isOpen: false })}
        openGiftCardDetailsModal={detail.isOpen}
        selectedGiftCardOrderId={detail.id}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 24, paddingTop: 20, paddingBottom: 84 },
  row: { justifyContent: 'space-between' },
  between: { height: 25 },
  end: { marginTop: 24 },
});
