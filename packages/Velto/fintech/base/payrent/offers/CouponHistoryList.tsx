/*
 * Shows the coupon history as a list with one section per year, read from the store, and loads
 * further pages as the end comes near. The store holds the offset, the more-records flag and the
 * request status; fetchNext sends that offset back with a fixed page size, for scrolling as well
 * as for a retry. Each item also gets a number that runs on across the years: with 3 coupons in
 * the first year, the item at index 1 of the second gets 3 + 1 = 4.
 */
import { ActivityIndicator, SectionList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import type { CouponsOfYear } from '../../rewards/coupons/couponHistory';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { WalletSelectors } from '../../rewards/wallet/WalletSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponHistoryItem } from './CouponHistoryItem';
import { offerStrings } from './offerStrings';

/**
 * Size of one page, the same for each request, so that the offset from the store and the count
 * asked for fit together.
 */
const ROWS = 10;

/** The place of an entry among those of all years. */
export const getRunningIndex = (
  sections: readonly CouponsOfYear[],
  section: CouponsOfYear,
  index: number,
): number =>
  sections.slice(0, sections.indexOf(section)).reduce((count, { data }) => count + data.length, index);

/** All coupons that there ever were, by year. Whoever opens it asks for the first page. */
export const CouponHistoryList = ({ closeModal }: { closeModal: () => void }) => {
  const dispatch = useDispatch();
  const { line } = useRoles();
  // The same array feeds the list and getRunningIndex, which finds a section by identity. With
  // copied sections indexOf would give -1, and slice(0, -1) would then count all years but the
  // last.
  const years = useSuiteSelector(CouponSelector.getAllCoupon);
  const start = useSuiteSelector((state) => CouponSelector.getAllCouponDetails(state).start);
  const hasMore = useSuiteSelector((state) => CouponSelector.getAllCouponDetails(state).moreRecords);
  const request = useSuiteSelector(CouponSelector.getAllCouponRequest);
  const isWalletAsked = useSuiteSelector(WalletSelectors.getWalletHistoryFetchLoader);
  // The wallet history counts as well, so the spinner stays until both requests are done.
  const isAsked = request === 'pending' || isWalletAsked;

  // Sends whatever offset the store holds at the last render; it has no guard of its own, so
  // callers decide when asking is allowed.
  const fetchNext = (): void => {
    dispatch(CouponActions.fetchAllCoupons({ start, rows: ROWS }));
  };

  // The order matters: loading hides an earlier error, and an error hides the empty notice, so a
  // failed first page isn't taken for a history without coupons.
  const footer = () => {
    if (isAsked)
      return (
        <Loading style={styles.loading}>
          <ActivityIndicator color={VELTO_COLORS.white} size="large" />
        </Loading>
      );
    if (request === 'error') return <TryAgain onPress={fetchNext} text={offerStrings.historyFailed} />;
    return years.length === 0 ? <RoleText tone="quiet">{offerStrings.noHistory}</RoleText> : null;
  };

  return (
    <SectionList
      ListFooterComponent={footer()}
      ListHeaderComponent={
        <View style={styles.header}>
          <RoleText kind="heading">{otherServicesStrings.couponHistory}</RoleText>
          <PressArea hitSlop={12} onPress={closeModal}>
            <RoleText tone="accent">{offerStrings.close}</RoleText>
          </PressArea>
        </View>
      }
      contentContainerStyle={styles.content}
      keyExtractor={({ id, couponCode }) => String(id ?? couponCode)}
      onEndReached={() => {
        // The list can report its end more than once. Requiring 'success' keeps a running request
        // from being repeated with the same offset, and leaves a failed one to the retry in the
        // footer.
        if (hasMore && request === 'success') fetchNext();
      }}
      onEndReachedThreshold={0.8}
      renderItem={({ item, index, section }) => (
        <CouponHistoryItem index={getRunningIndex(years, section, index)} item={item} />
      )}
      renderSectionHeader={({ section: { title } }) => (
        <View style={styles.year}>
          <RoleText kind="note" tone="quiet">
            {title}
          </RoleText>
          <View style={[styles.line, { backgroundColor: line }]} />
        </View>
      )}
      sections={years}
      stickySectionHeadersEnabled={false}
      style={styles.list}
      testID="coupon_history"
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', minHeight: 44 },
  year: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12 },
  line: { flex: 1, height: StyleSheet.hairlineWidth },
  loading: { padding: 24, alignItems: 'center' },
});
