/*
 * Puts together the page on which an earlier payment is changed. The form itself lives in the
 * store, which editPayment fills before it navigates here, so the children get little more than
 * layout from this page. Two things are settled here: whether the payer's name is asked for, and
 * how the last tile of PayeeList opens AddPayeeSheet, which goes through a ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { ProtectionAddOn } from '../../insurance/ProtectionAddOn';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { AmountField } from '../categories/AmountField';
import { FormPayBar } from '../form/FormPayBar';
import { PAGE_PADDING, PaymentPage } from '../form/PaymentPage';
import { PayerName } from '../form/PayerName';
import { OffersSection } from '../offers/OffersSection';
import { InfoMessagesBanner } from '../shared/InfoMessagesBanner';
import { SecurePayments } from '../shared/SecurePayments';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { AddPayeeSheet, type AddPayeeSheetHandle } from './AddPayeeSheet';
import { editBasketStrings } from './editStrings';
import { PayeeList } from './PayeeList';
import { useNextEligibleCategory } from './useNextEligibleCategory';

/** An earlier payment, to be changed before it is paid again. */
export const EditScreen = () => {
  useNextEligibleCategory();
  // The state is read once at mount instead of being selected. If asksPayer followed the store,
  // the name field would vanish as soon as the typed name became valid.
  const { getState } = useStore<SuiteState>();
  const payeeSheet = useRef<AddPayeeSheetHandle>(null);
  // May be an empty string, since editPayment makes up a category with an empty rentType when it
  // doesn't know the id. That is why the title falls back with || and not with ??.
  const category = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType);
  // Most earlier payments know who paid.
  const [asksPayer] = useState(() => !POCSelectors.getIsTenantNameValid(getState()));
  return (
    <View style={styles.page}>
      <PaymentPage
        canChangeCategory
        footer={<FormPayBar flow={pocPaymentFlows.EDIT_CARD} />}
        testID="editPayment"
        title={category || editBasketStrings.editReq}
      >
        <PayeeList inset={PAGE_PADDING} onAddPress={() => payeeSheet.current?.open()} />
        <AmountField inset={PAGE_PADDING} />
        <View style={styles.rest}>
          {asksPayer && <PayerName />}
          <OffersSection fromFendlowDark />
          <ProtectionAddOn />
          <InfoMessagesBanner containerStyle={styles.message} />
          <SecurePayments />
        </View>
      </PaymentPage>
      <AddPayeeSheet ref={payeeSheet} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  rest: { gap: 16, marginTop: 24 },
  message: { marginHorizontal: 0, marginBottom: 0 },
});
