/*
 * Shows the coupon history as one scrolling list under a header with a close button. The years
 * from the store are flattened into rows, and `growingList` combines them with the state of the
 * request so that `PagedListView` can show rows, spinner, empty text or failure. Reaching the end
 * or pressing to try again dispatches `fetchAllCoupons`, whose answer comes back through the same
 * selectors.
 */
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PagedListView, type ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { growingList, rowsOfSections } from '@tavreno/common/ui/lists/ShownList';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { WalletSelectors } from '../wallet/WalletSelectors';
import { CouponActions } from './CouponActions';
import { CouponHistoryItem } from './CouponHistoryItem';
import { couponHistoryStrings } from './couponHistoryStrings';
import { CouponSelector } from './CouponSelector';

const ROWS = 10;

/**
 * Kept outside the component so that its identity stays the same between renders; a new one each
 * time would remount the list and lose the scroll position. The threshold is counted in lengths of
 * the visible list, so the next page is asked for while 0.8 of a screen is still left, and it
 * follows the spread so that props cannot override it.
 */
const EarlyList = <Item,>(props: ScrollingListProps<Item>) => (
  <FlatList {...props} onEndReachedThreshold={0.8} />
);

/** All coupons that there ever were, by year. Whoever opens it asks for the first page. */
export const CouponHistoryList = ({ closeModal }: { closeModal: () => void }) => {
  const dispatch = useDispatch();
  const { line } = useRoles();
  const years = useSuiteSelector(CouponSelector.getAllCoupon);
  // Only the number is taken from the details, so this component has no need of a stable object
  // here.
  const start = useSuiteSelector((state) => CouponSelector.getAllCouponDetails(state).start);
  const hasMore = useSuiteSelector((state) => CouponSelector.getAllCouponDetails(state).moreRecords);
  const request = useSuiteSelector(CouponSelector.getAllCouponRequest);
  const isWalletAsked = useSuiteSelector(WalletSelectors.getWalletHistoryFetchLoader);
  // The wallet's own history request counts as loading too, so the list does not claim to be empty
  // while either of the two is still under way. A failure is taken from the coupon request alone.
  const list = growingList(rowsOfSections(years), {
    isLoading: request === 'pending' || isWalletAsked,
    hasFailed: request === 'error',
    hasMore,
  });

  // Serves both the next page and a retry. The offset is the one in the store at the last render,
  // so the reducer decides what is fetched, not this list.
  const fetchNext = (): void => {
    dispatch(CouponActions.fetchAllCoupons({ start, rows: ROWS }));
  };

  // Rows are flat, so a year's heading is drawn with its first row, the one whose `place` is 0.
  // `index` runs on across the years instead. The key is the entry's id, or the coupon code when
  // it has none.
  return (
    <PagedListView
      List={EarlyList}
      contentContainerStyle={styles.content}
      empty={<RoleText tone="quiet">{couponHistoryStrings.noHistory}</RoleText>}
      failureText={couponHistoryStrings.historyFailed}
      header={
        <View style={styles.header}>
          <RoleText kind="heading">{otherServicesStrings.couponHistory}</RoleText>
          <PressArea hitSlop={12} onPress={closeModal}>
            <RoleText tone="accent">{couponHistoryStrings.close}</RoleText>
          </PressArea>
        </View>
      }
      idOf={({ item: { id, couponCode } }) => String(id ?? couponCode)}
      list={list}
      onMore={fetchNext}
      onTryAgain={fetchNext}
      renderItem={({ item, place, title }, index) => (
        <>
          {place === 0 && (
            <View style={styles.year}>
              <RoleText kind="note" tone="quiet">
                {title}
              </RoleText>
              <View style={[styles.line, { backgroundColor: line }]} />
            </View>
          )}
          <CouponHistoryItem index={index} item={item} />
        </>
      )}
      spinner={
        <Loading style={styles.loading}>
          <ActivityIndicator color={VELTO_COLORS.white} size="large" />
        </Loading>
      }
      testID="coupon_history"
    />
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', minHeight: 44 },
  year: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12 },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  loading: { padding: 24, alignItems: 'center' },
});
