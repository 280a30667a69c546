/*
 * Shows a centred line with the number of recent payers and fetches that number when it is
 * missing. The count lives in the store, so the line appears through the selector once the fetch
 * has filled it in.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchPaidUser } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

/** How many others have paid since yesterday. Asked for by who is logged in; nothing while nobody knows. */
export const PaidUsersLine = () => {
  const dispatch = useDispatch();
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  // A missing count and a count of 0 are treated alike: both lead to a request and hide the line.
  const count = useSuiteSelector(POCSelectors.getPaidUserCount) ?? 0;
  // Runs at mount and when the login or the count changes. Logging in later therefore sends the
  // request then, while an answer of 0 changes nothing and doesn't start a loop of requests.
  useEffect(() => {
    if (isLoggedIn && count === 0) dispatch(fetchPaidUser());
  }, [dispatch, isLoggedIn, count]);
  if (count === 0) return null;
  const grouped = numberWithCommas(count);
  return (
    <RoleText kind="note" style={styles.centred}>
      {otherServicesStrings.users(grouped)}
      <RoleText kind="note" tone="quiet">
        {otherServicesStrings.paidInTheLast24Hours(grouped)}
      </RoleText>
    </RoleText>
  );
};

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
