/*
 * Lets the payer choose a bank and starts the payment with its code. The chosen bank and the error
 * flag live in the checkout store, while the page itself only remembers whether the full list is
 * open. The grid and the row for other banks get their data and callbacks through a context, so
 * both end in the same `selectBank` and `openList`. The footer button pays when there is a bank
 * and refuses otherwise.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { COLORS } from '../../../ui/theme/COLORS';
import type { SubPaymentMode } from '../variant/checkoutState';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { BankList } from './BankList';
import { CheckoutErrorModal } from './CheckoutErrorModal';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { ErrorLineView } from './ErrorLineView';
import { FooterBtn } from './FooterBtn';
import { getOfferedSubModes } from './getSubPaymentModes';
import { NetBankingOtherOption } from './NetBankingOtherOption';
import { NetBankingTopBanks } from './NetBankingTopBanks';
import { useCheckout } from './useCheckout';
import { NetbankingPaymentContext } from './useNetbankingPaymentContext';
import { usePayPress } from './usePayPress';
import { useRefusal } from './useRefusal';

/**
 * Six fill two rows of the three-column grid. With fewer banks on offer, say four, the slice
 * simply gives those four.
 */
const TOP_BANKS = 6;

/** Pays through the payer's bank. */
export const NetBankingPage = ({ navigation, routes }: PageProps) => {
  const { actions, getPages } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { pay, isPaying, errorModal } = usePayPress(navigation);
  const refusal = useRefusal();
  const { selectedBank, isError } = useCheckout('getNetBankingPreservedValuesAndErrors');
  const [isListVisible, setListVisible] = useState(false);
  const banks = getOfferedSubModes(routes);

  // Serves both the grid and the list drawn in place. Hiding the list changes nothing when the
  // press came from the grid.
  const selectBank = (bank: SubPaymentMode): void => {
    dispatch(actions.saveErrorAndValuesInNetModes({ selectedBank: bank }));
    setListVisible(false);
  };
  // A variant that names a `banksRoute` gets a page of its own for the list, with the same banks
  // as params. Without one, the list takes the place of this page's content.
  const openList = (): void => {
    const { banksRoute } = getPages();
    if (banksRoute) navigation.navigate(banksRoute, { subPaymentModes: banks });
    else setListVisible(true);
  };
  // A payment needs a bank code, so a press without a bank raises the error flag in the store,
  // which draws the error line, and then signals the refusal.
  const press = (): void => {
    if (selectedBank) return void pay({ method: 'netbanking', bank: selectedBank.code });
    dispatch(actions.saveErrorAndValuesInNetModes({ isError: true }));
    refusal.refuse();
  };

  // This return has to stay below all the hooks, or their order would change when the list opens.
  // Going back from here hides the list and doesn't call the navigation.
  if (isListVisible)
    return (
      <CheckoutPage
        navigation={navigation}
        onBack={() => setListVisible(false)}
        scroll={false}
        style={styles.list}
      >
        <BankList banks={banks} onSelectBank={selectBank} selectedBank={selectedBank} />
      </CheckoutPage>
    );
  return (
    <CheckoutPage
      footer={<FooterBtn ref={refusal.footer} isLoading={isPaying} onPress={press} />}
      isPaying={isPaying}
      navigation={navigation}
      scrollView={refusal.scrollView}
    >
      <NetbankingPaymentContext
        value={{
          topBanks: banks.slice(0, TOP_BANKS),
          selectedBank,
          onSelectBank: selectBank,
          onToggleBankList: openList,
        }}
      >
        <View style={styles.content}>
          <ContentTitle title={checkoutStrings.select_bank} />
          <NetBankingTopBanks />
          <NetBankingOtherOption />
        </View>
      </NetbankingPaymentContext>
      {isError && <ErrorLineView title={checkoutStrings.pls_select_bnk} />}
      <CheckoutErrorModal ref={errorModal} />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({ content: { gap: 16 }, list: { backgroundColor: COLORS.white } });
