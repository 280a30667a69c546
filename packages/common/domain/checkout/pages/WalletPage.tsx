/*
 * Lets the payer choose one wallet and pays with it from the footer button. The chosen wallet lies
 * in the checkout state, not in the page: WalletsContent reports a press through
 * WalletPaymentContext, the page dispatches it, and the selector brings it back as selectedItem.
 * Only the note about a missing choice is the page's own state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutErrorModal } from './CheckoutErrorModal';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { ErrorLineView } from './ErrorLineView';
import { FooterBtn } from './FooterBtn';
import { getOfferedSubModes } from './getSubPaymentModes';
import { useCheckout } from './useCheckout';
import { usePayPress } from './usePayPress';
import { useRefusal } from './useRefusal';
import { WalletPaymentContext } from './useWalletPayment';
import { WalletsContent } from './WalletsContent';

/** Pays from a wallet. */
export const WalletPage = ({ navigation, routes }: PageProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { pay, isPaying, errorModal } = usePayPress(navigation);
  const refusal = useRefusal();
  const { selectedItem } = useCheckout('getWalletsSavedValuesAndErrors');
  // Set by a press without a wallet and cleared by the next choice, so the error line isn't there
  // before the first press.
  const [isMissing, setMissing] = useState(false);

  const press = (): void => {
    // The return matters: with a wallet chosen, the refusal below must not run. Only the wallet's
    // code goes to the gateway.
    if (selectedItem) return void pay({ method: 'wallet', wallet: selectedItem.code });
    // Comes before refuse, which scrolls to the page's end after a short wait, when the error line
    // should be there.
    setMissing(true);
    refusal.refuse();
  };

  return (
    <CheckoutPage
      footer={<FooterBtn ref={refusal.footer} isLoading={isPaying} onPress={press} />}
      isPaying={isPaying}
      navigation={navigation}
      scrollView={refusal.scrollView}
    >
      <ContentTitle style={styles.title} title={checkoutStrings.select_wallets} />
      <WalletPaymentContext
        value={{
          wallets: getOfferedSubModes(routes),
          selectedItem,
          onSetWallet: (wallet) => {
            dispatch(actions.saveErrorAndValuesInWalletMode({ selectedItem: wallet }));
            setMissing(false);
          },
        }}
      >
        <Card style={styles.card}>
          <WalletsContent />
        </Card>
      </WalletPaymentContext>
      {isMissing && <ErrorLineView title={checkoutStrings.pls_slt_a_wallet_to_proceed} />}
      <CheckoutErrorModal ref={errorModal} />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({ title: { marginBottom: 16 }, card: { paddingVertical: 4 } });
