/*
 * Frames a pay button that the caller passes in as children: the terms with their link above, and
 * optionally the number of payers and a payment security mark below. The footer itself only
 * arranges these and keeps no state. The number is read from the store by a small component of its
 * own, which also asks for it.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { getIsLoggedIn } from '../../shared/selectors/UserSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { SecurePayments } from '../shared/SecurePayments';
import { usePocSafeAreaInsets } from '../shared/usePocSafeAreaInsets';
import { fetchPaidUser } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { PocTncLinkText } from './PocTncLinkText';

/** How many others have paid since yesterday. Asked for by who is logged in, while nobody knows. */
const PaidUsersLine = () => {
  const dispatch = useDispatch();
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const count = useSuiteSelector(POCSelectors.getPaidUserCount) ?? 0;
  // The dependencies keep this to one request per mount, login or change of the count. A count
  // that stays 0 doesn't ask again by itself.
  useEffect(() => {
    if (isLoggedIn && count === 0) dispatch(fetchPaidUser());
  }, [dispatch, isLoggedIn, count]);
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

interface PayButtonFooterProps {
  /** The pay button. */
  children: ReactNode;
  /**
   * Leaves the line with the count unmounted, so this footer doesn't send the request for it
   * either.
   */
  disableUserCount?: boolean;
  /**
   * Adds `SecurePayments` as the last item, beneath the count.
   */
  showRzpShield?: boolean;
  /** Nothing else keeps it clear of the system's bar. */
  fromPurifyHomePage?: boolean;
}

/** What stands around a pay button: the terms above it, and beneath it how many others trust it. */
export const PayButtonFooter = ({
  children,
  disableUserCount = false,
  showRzpShield = false,
  fromPurifyHomePage = false,
}: PayButtonFooterProps) => {
  // The inset at the bottom of the screen. It becomes padding only with `fromPurifyHomePage`;
  // elsewhere it would add a second gap to the one that the surroundings already leave.
  const { bottom } = usePocSafeAreaInsets();
  return (
    <View style={[styles.footer, fromPurifyHomePage && { paddingBottom: bottom }]}>
      <PocTncLinkText
        isBold
        label={otherServicesStrings.tC}
        linkStyle={{ color: VELTO_COLORS.veryLightBlue }}
        text={otherServicesStrings.rentAgreeTo}
        url={otherServicesStrings.pocTncUrl}
      />
      {children}
      {!disableUserCount && <PaidUsersLine />}
      {showRzpShield && <SecurePayments />}
    </View>
  );
};

/**
 * The gap spaces whatever is present, so leaving out the count or the mark leaves no hole.
 */
const styles = StyleSheet.create({ footer: { gap: 8 }, centred: { textAlign: 'center' } });
