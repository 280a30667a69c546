/*
 * Offers a button that converts the whole wallet balance into a coupon. A press starts the
 * conversion, then has the history reloaded, then waits for a fresh balance, and the button stays
 * busy throughout. Both requests are Redux actions wrapped in promises, so their outcome can be
 * awaited here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { createPromiseDispatch, type Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponActions } from '../coupons/CouponActions';
import { WalletActions } from './WalletActions';
import { WalletSelectors } from './WalletSelectors';
import { walletStrings } from './walletStrings';

const convertToCoupon = (waiting: Waiting) => CouponActions.convertToCoupon({ ...waiting });
const fetchBalance = (waiting: Waiting) => WalletActions.fetchWalletBalance({ ...waiting });

/** Makes a coupon of all the cashback: that is how it is spent. Nothing while there is none. */
export const TurnIntoCoupon = ({ reloadHistory }: { reloadHistory: () => void }) => {
  const dispatch = useDispatch();
  const balance = numberWithCommas(useSuiteSelector(WalletSelectors.getWalletBal));
  // Compared as a number, since `balance` above is already formatted text with commas.
  const hasMoney = useSuiteSelector((state) => WalletSelectors.getWalletBal(state) > 0);
  const [isTurning, setTurning] = useState(false);

  const turn = async (): Promise<void> => {
    setTurning(true);
    // Both outcomes become a boolean, so a failure doesn't skip the steps below.
    const isDone = await createPromiseDispatch(convertToCoupon, dispatch).then(
      () => true,
      () => false,
    );
    // The text still names the sum from before the conversion, because this closure keeps the
    // balance of the render in which the button was pressed.
    if (isDone) dispatch(showNewToast(walletStrings.turned(balance)));
    // Also after a failure: only the answer may have been lost. Until the new balance is there, nothing can be turned.
    reloadHistory();
    // A failed fetch is swallowed, or the button would stay busy for good.
    await createPromiseDispatch(fetchBalance, dispatch).catch(() => undefined);
    setTurning(false);
  };

  if (!hasMoney) return null;
  return (
    <View style={styles.offer}>
      <PrimaryButton
        isBusy={isTurning}
        onPress={() => void turn()}
        testID="wallet_to_coupon"
        title={walletStrings.turn(balance)}
      />
      <RoleText kind="note" style={styles.note} tone="quiet">
        {walletStrings.turnReason}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({ offer: { gap: 8, marginTop: 16 }, note: { textAlign: 'center' } });
