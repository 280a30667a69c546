import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { transactionTypes, WalletUtils } from '../../payrent/offers/WalletUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import {
  fetchReferralTransactions,
  resetReferralTransactions,
  type PassbookEntry,
} from './ReferralActionTypes';

const ROWS = 10;

const Entry = ({ entry }: { entry: PassbookEntry }) => {
  const { line } = useRoles();
  const { amount, createdAt, transactionType } = entry;
  const isCredit = transactionType?.transactionAccountingType !== transactionTypes.debit;
  return (
    <View style={[styles.row, { borderColor: line }]}>
      <View style={styles.texts}>
        <RoleText>{textOf(transactionType?.name) || (isCredit ? 'Earned' : 'Spent')}</RoleText>
        {(typeof createdAt === 'number' || typeof createdAt === 'string') && (
          <RoleText kind="note" tone="quiet">
            {getHumanReadableDate(createdAt)}
          </RoleText>
        )}
      </View>
      <RoleText accessibilityRole="text" kind="heading" tone={isCredit ? 'success' : 'text'}>
        {WalletUtils.getCreditDebitPrice(isCredit, numberOf(amount))}
      </RoleText>
    </View>
  );
};

/** What invited friends have brought, newest first. */
export const PassbookScreen = () => {
  const dispatch = useDispatch();
  const { data, fetchedDataCount, totalCount, isError, fetching } = useSuiteSelector(
    ({ referralTransactions }) => referralTransactions,
  );
  /** Where the page began that was asked for last. */
  const asked = useRef(0);
  const fetchPage = (start: number): void => {
    asked.current = start;
    dispatch(fetchReferralTransactions({ start, rows: ROWS }));
  };

  const begin = useEffectEvent(() => {
    dispatch(resetReferralTransactions());
    fetchPage(0);
  });
  useEffect(() => begin(), []);

  const hasMore = fetchedDataCount < totalCount;
  const loadMore = (start: number): void => {
    if (hasMore && !isError && asked.current < start) fetchPage(start);
  };
  // A page of entries that have all expired makes the list no longer.
  const goOn = useEffectEvent(loadMore);
  useEffect(() => {
    if (data.length < ROWS) goOn(fetchedDataCount);
  }, [data.length, fetchedDataCount]);

  const renderEnd = () => {
    if (isError)
      return <TryAgain onPress={() => fetchPage(fetchedDataCount)} text="Your passbook didn’t load" />;
    return fetching || hasMore ? (
      <Loading style={styles.more}>
        <ActivityIndicator color={COLORS.white} />
      </Loading>
    ) : null;
  };

  return (
    <Screen dark scroll={false} testID="passbook" title="Passbook">
      <FlatList
        ListEmptyComponent={
          isError || fetching || hasMore ? null : (
            <Notice text="When a friend pays with your code, you see it here." title="Nothing here yet" />
          )
        }
        ListFooterComponent={renderEnd()}
        contentContainerStyle={styles.list}
        data={data}
        keyExtractor={({ id }, index) => `${index} ${String(id)}`}
        onEndReached={() => loadMore(fetchedDataCount)}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => <Entry entry={item} />}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: 24, paddingBottom: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 2 },
  more: { paddingVertical: 20 },
});
