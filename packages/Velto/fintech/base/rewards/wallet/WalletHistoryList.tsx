/*
 * Shows the wallet: a summary with balance, expiring sum and conversion button on top, and the
 * history as a paged list below. The parent loads the first page and reports its failure, while
 * this list fetches the later ones and keeps their failure in its own state. Entries come from the
 * store, and those of unknown kinds are hidden only when drawn, so paging still counts them.
 */
import { StyleSheet, View } from 'react-native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { numberOfDaysBetweenTwoDateTimeStamps as daysBetween } from '@tavreno/common/shared/dates/dateDifferences';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { growingList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponSelector } from '../coupons/CouponSelector';
import { TurnIntoCoupon } from './TurnIntoCoupon';
import { WalletActions, type ExpiringBalance } from './WalletActions';
import { WalletHistoryRow } from './WalletHistoryRow';
import { WalletSelectors } from './WalletSelectors';
import { WalletUtils } from './WalletUtils';

export interface WalletHistoryListProps {
  /** The first page didn't come. */
  hasFailed: boolean;
  /** Asks for it anew. */
  load: () => void;
}

const ROWS = 20;

/**
 * The defaults keep the text whole when fields are missing. The caller shows this line only for an
 * amount that isn't 0, so in practice the missing date is the case that matters.
 */
const expiryLine = ({ amount = 0, expirationDate }: ExpiringBalance): string => {
  const days = expirationDate === undefined ? 0 : daysBetween(Date.now(), expirationDate);
  return otherServicesStrings.amountExpiryText(amount, days);
};

const Summary = ({ load }: { load: () => void }) => {
  const dispatch = useDispatch();
  const balance = useSuiteSelector(WalletSelectors.getWalletBalText);
  // Compared with 0 below so that nothing is drawn for zero. A bare `earned &&` would put the
  // number 0 outside a text, which React Native doesn't allow.
  const earned = useSuiteSelector(CouponSelector.getEarnedAmount);
  const expiring = useSuiteSelector(WalletSelectors.getExpiringBalance);
  // Only the balance is asked for here. The history comes through `load`, which the conversion
  // button also uses to refresh it.
  useEffect(() => {
    dispatch(WalletActions.fetchWalletBalance());
  }, [dispatch]);
  return (
    <View style={styles.summary}>
      <RoleText tone="quiet">{otherServicesStrings.walletBalance}</RoleText>
      <RoleText style={styles.balance} testID="wallet_balance">
        {`${SYMBOLS.RUPEE_SYMBOL}${balance}`}
      </RoleText>
      {expiring?.amount ? (
        <RoleText style={styles.expiring} testID="wallet_expiring">
          {expiryLine(expiring)}
        </RoleText>
      ) : null}
      {earned > 0 && (
        <RoleText kind="note" tone="quiet">
          {`${SYMBOLS.RUPEE_SYMBOL}${numberWithCommas(earned)} earned so far`}
        </RoleText>
      )}
      <TurnIntoCoupon reloadHistory={load} />
      <RoleText kind="heading" style={styles.title}>
        {otherServicesStrings.walletHistory}
      </RoleText>
    </View>
  );
};

/**
 * The lookup that knows how to present a kind doubles as the filter: what it has no data for gets
 * no row.
 */
const isShown = ({ transactionTypeId }: AnswerFields): boolean =>
  WalletUtils.getTransactionDataBasedOnType(transactionTypeId) !== undefined;

/** The wallet's entries, newest first. Kinds that this app doesn't know are left out. */
export const WalletHistoryList = ({ hasFailed, load }: WalletHistoryListProps) => {
  const dispatch = useDispatch();
  const entries = useSuiteSelector(CouponSelector.getNonExpiredTransactionHistory);
  const total = useSuiteSelector(CouponSelector.getHistoryDataCount);
  const isLoading = useSuiteSelector(WalletSelectors.getWalletHistoryFetchLoader);
  const [hasMoreFailed, setMoreFailed] = useState(false);
  const rows = entries.filter(isShown);
  // `hasMore` compares all entries with the total, not the visible rows. With 20 entries, 3 of
  // them hidden, and a total of 45, there are 17 rows, and 20 < 45 means more to come. Counting
  // rows, a fully loaded history with hidden kinds would seem unfinished for ever. An empty
  // history has no more either, because its first page is the parent's to load.
  const list = growingList(rows, {
    isLoading,
    hasFailed: hasFailed || hasMoreFailed,
    hasMore: entries.length > 0 && entries.length < total,
  });

  // The old failure is taken back first, so the list doesn't go on showing it while the new
  // request runs.
  const fetchNext = (): void => {
    setMoreFailed(false);
    const cb = (error?: unknown): void => setMoreFailed(error !== undefined);
    // Starts after all the entries held, hidden ones included. Starting at the 17 visible rows of
    // the case above would fetch three entries again.
    dispatch(WalletActions.fetchWalletHistory({ start: entries.length, rows: ROWS, cb }));
  };

  // The two failures part here: if the first page failed, the text, the retry and page 1 all refer
  // to the first load, otherwise to the older entries. The index in `idOf` keeps keys distinct
  // even when ids are missing or repeated.
  return (
    <PagedListView
      contentContainerStyle={styles.list}
      empty={<Notice text="Cashback that you win comes here." title={otherServicesStrings.noTransactions} />}
      failureText={hasFailed ? 'Your history didn’t load' : 'Older entries didn’t load'}
      // The whole page says that it loads.
      firstLoad={null}
      header={<Summary load={load} />}
      idOf={({ id }, index) => `${index} ${String(id)}`}
      list={hasFailed ? { ...list, page: 1 } : list}
      onMore={fetchNext}
      onTryAgain={hasFailed ? load : fetchNext}
      renderItem={(entry) => <WalletHistoryRow entry={entry} />}
      testID="wallet_history"
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 24, paddingBottom: 32 },
  summary: { gap: 4 },
  balance: { fontSize: 32, lineHeight: 40 },
  expiring: { color: VELTO_COLORS.orange },
  title: { marginTop: 24, marginBottom: 4 },
});
