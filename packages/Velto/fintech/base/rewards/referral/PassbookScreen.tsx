/*
 * Lists the entries of the referral wallet page by page. On mounting, the screen clears the stored
 * list and asks for the first page; the list view then calls for further pages as needed. The
 * entries, the counts and the loading and error flags live in the store, while the screen itself
 * remembers just where the last requested page began.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { growingList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { transactionTypes, WalletUtils } from '../wallet/WalletUtils';
import {
  fetchReferralTransactions,
  resetReferralTransactions,
  type PassbookEntry,
} from './ReferralActionTypes';

/**
 * Entries asked for per page.
 */
const ROWS = 10;

const Entry = ({ entry }: { entry: PassbookEntry }) => {
  const { line } = useRoles();
  const { amount, createdAt, transactionType } = entry;
  // Whatever isn't marked as a debit counts as a credit, an entry without a type included. The
  // choice sets the colour, the form of the sum and the name used when the entry brings none.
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
  const [asked, setAsked] = useState(0);
  // The next page starts at the count already fetched: after 10 entries it asks for `start: 10`.
  // Trying again after a failure takes the same way.
  const fetchNext = (): void => {
    setAsked(fetchedDataCount);
    dispatch(fetchReferralTransactions({ start: fetchedDataCount, rows: ROWS }));
  };

  // The reset must come before the request, or entries from an earlier visit would still stand in
  // the list.
  const begin = useEffectEvent(() => {
    dispatch(resetReferralTransactions());
    dispatch(fetchReferralTransactions({ start: 0, rows: ROWS }));
  });
  // The empty list makes this run once per mount.
  useEffect(() => begin(), []);

  const hasMore = fetchedDataCount < totalCount;
  // A page counts as loading from the moment it is asked for. With 10 of 25 fetched, `fetchNext`
  // sets `asked` to 10, which equals `fetchedDataCount` until the answer raises it to 20.
  const list = growingList(data, {
    isLoading: fetching || (hasMore && asked === fetchedDataCount),
    hasFailed: isError && !fetching,
    hasMore,
  });

  return (
    <Screen dark scroll={false} testID="passbook" title="Passbook">
      <PagedListView
        contentContainerStyle={styles.list}
        empty={<Notice text="When a friend pays with your code, you see it here." title="Nothing here yet" />}
        failureText="Your passbook didn’t load"
        idOf={({ id }, index) => `${index} ${String(id)}`}
        list={list}
        onMore={fetchNext}
        onTryAgain={fetchNext}
        renderItem={(entry) => <Entry entry={entry} />}
      />
    </Screen>
  );
};

/**
 * `texts` takes the free width, so the sums line up on the right.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 24, paddingBottom: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 2 },
});
