/*
 * Lists the banks found in the route and lets the payer pick one. The choice travels through the
 * checkout state and not through the route: a press stores it with saveErrorAndValuesInNetModes
 * and goes back, and this page reads it from there to mark the bank when it is opened again.
 * Nothing is paid here.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { BankList } from '@tavreno/common/domain/checkout/pages/BankList';
import { CheckoutPage } from '@tavreno/common/domain/checkout/pages/CheckoutPage';
import { getSubPaymentModes } from '@tavreno/common/domain/checkout/pages/getSubPaymentModes';
import { useCheckout } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { useCheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

/** Every bank. The chosen one is paid with on the page before. */
export const BankListPage = ({ navigation, routes }: PageProps) => {
  const { actions } = useCheckoutVariant();
  const dispatch = useDispatch();
  const { selectedBank } = useCheckout('getNetBankingPreservedValuesAndErrors');
  return (
    <CheckoutPage navigation={navigation} scroll={false} style={styles.page}>
      <BankList
        banks={getSubPaymentModes(routes)}
        onSelectBank={(bank) => {
          // Stored before going back, so the page underneath finds the new bank when it shows
          // again.
          dispatch(actions.saveErrorAndValuesInNetModes({ selectedBank: bank }));
          navigation.goBack();
        }}
        selectedBank={selectedBank}
      />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.white } });
