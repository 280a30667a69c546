import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Section } from '@tavreno/common/ui/screens/Section';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useInAppNotificationOnFocus } from '../../shared/useInAppNotificationOnFocus';
import { CouponActions } from '../coupons/CouponActions';
import { CouponSelector } from '../coupons/CouponSelector';
import { CashbackTile } from './CashbackTile';
import { ExpiredCashback } from './ExpiredCashback';
import { RewardDetailModal } from './RewardDetailModal';

/** All cards with cashback, and what has expired. */
export const CashbackRewardsScreen = () => {
  const dispatch = useDispatch();
  const [detail, setDetail] = useState<{ id: number | string; isOpen: boolean }>({ id: '', isOpen: false });
  const cards = useSuiteSelector(CouponSelector.getAllCouponsRewards);
  const request = useSuiteSelector(CouponSelector.getCouponCardsRequest);
  const start = useSuiteSelector(CouponSelector.getCouponsRewardsStart);
  const hasMore = useSuiteSelector(CouponSelector.getHasMoreCouponCards);
  const shownBefore = useRef(0);
  useInAppNotificationOnFocus({ screenName: 'CASHBACK_SCREEN' });

  const load = (from: number) => dispatch(CouponActions.fetchCouponRewards({ start: from }));
  const loadMore = (): void => {
    if (hasMore && request === 'success') load(start);
  };
  useEffect(() => {
    dispatch(CouponActions.fetchCouponRewards({ start: 0 }));
  }, [dispatch]);

  // A page whose cards all held nothing adds no row: no scrolling would ask for the next one.
  useEffect(() => {
    if (request !== 'success') return;
    if (hasMore && cards.length === shownBefore.current)
      dispatch(CouponActions.fetchCouponRewards({ start }));
    shownBefore.current = cards.length;
  }, [dispatch, request, hasMore, start, cards.length]);

  const renderEnd = () => {
    if (request === 'error')
      return <TryAgain onPress={() => load(start)} style={styles.end} text="These cards didn’t load" />;
    if (request !== 'success' || hasMore)
      return (
        <Loading style={styles.end}>
          <ActivityIndicator color={COLORS.white} />
        </Loading>
      );
    return (
      <>
        {!cards.length && (
          <Notice text="Each payment earns a card with cashback. Yours will be here." title="No cards yet" />
        )}
        <Section name="Expired cashback">
          <ExpiredCashback />
        </Section>
      </>
    );
  };

  return (
    <Screen dark scroll={false} testID="cashback_rewards" title={otherServicesStrings.cashbackRewards}>
      <FlatList
        ItemSeparatorComponent={() => <View style={styles.between} />}
        ListFooterComponent={<View>{renderEnd()}</View>}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        data={cards}
        keyExtractor={({ couponId }) => String(couponId)}
        numColumns={2}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => (
          <CashbackTile item={item} onDetail={(id) => setDetail({ id, isOpen: true })} />
        )}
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
