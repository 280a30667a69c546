/*
 * Lists the wallets of the wallet payment method and lets the payer choose one. The choice lives
 * in the store, from which the selected row is worked out again, and a new choice starts a refresh
 * of the fee. Rows are disabled while a payment runs.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { paymentMethodsCode } from '../payment/paymentMethods';
import { getIsPaying } from '../payment/paymentRun';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import type { ChosenWallet } from './checkoutTypes';
import { refreshFee } from './refreshFee';
import { readWallet, WalletOption } from './WalletOption';

/** The wallets that can pay. */
export const WalletSection = () => {
  // The whole store is needed, not just dispatch, because refreshFee takes it.
  const store = useStore<SuiteState>();
  const methods = useSuiteSelector(CheckoutSelectors.paymentMethods);
  // Undefined when no wallet is chosen. An unreadable record has no id either, so the rows test
  // for undefined before comparing, or such a record would look selected.
  const selectedId = useSuiteSelector(CheckoutSelectors.selectedWalletId);
  const isPaying = useSuiteSelector(getIsPaying);
  const wallets = methods.find(({ code }) => code === paymentMethodsCode.wallet)?.subPaymentModes ?? [];
  if (wallets.length === 0) return null;

  const choose = (wallet: ChosenWallet): void => {
    // Pressing the chosen wallet again asks for no new fee.
    if (wallet.walletId === selectedId) return;
    // Dispatched first, because refreshFee is given the store and not the wallet.
    store.dispatch(CheckoutActions.setSelectedWallet(wallet));
    void refreshFee(store, null);
  };
  return (
    <View style={styles.section}>
      <RoleText kind="heading">{checkoutStrings.wallet}</RoleText>
      {wallets.map((wallet) => (
        <WalletOption
          key={String(wallet.code)}
          data={wallet}
          disabled={isPaying}
          isSelected={selectedId !== undefined && readWallet(wallet)?.walletId === selectedId}
          onWalletPress={choose}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ section: { gap: 12 } });
