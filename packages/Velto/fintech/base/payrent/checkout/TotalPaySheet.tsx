import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { toggleProtection } from '../../insurance/toggleProtection';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PaymentDetailsSheet, type PaymentDetailsSheetHandle } from '../form/PaymentDetailsSheet';
import { TotalPayButton } from '../form/TotalPayButton';
import { useConsent } from '../form/useConsent';
import { usePaymentDetailsData } from '../form/usePaymentDetailsData';
import { UserTerms } from '../form/UserTerms';
import { getCurrentPayment } from '../payment/currentPayment';
import { getDearerOrder, getIsPaying } from '../payment/paymentRun';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { pocPaymentFlows } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { IinDetails } from '../state/pocTypes';
import { toggleSubscription } from '../subscription/subscriptionOffer';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import { refreshFee } from './refreshFee';

interface TotalPaySheetProps {
  onPress: () => void;
  /** Whether what stands above the button can pay. */
  isValid: boolean;
  /** Of the card that pays. */
  iinDetails: IinDetails | null;
}

const price = (rupees: number): string => getFormattedPrice(rupees, true, false);

/**
 * The pay button of the card pages, with what the total is made of behind its arrow. It pays what it shows: while the
 * total is asked for it waits, and when that failed it asks again.
 */
export const TotalPaySheet = ({ onPress, isValid, iinDetails }: TotalPaySheetProps) => {
  const store = useStore<SuiteState>();
  const breakUp = useRef<PaymentDetailsSheetHandle>(null);
  const consent = useConsent();
  // Most payers have given it on the way here.
  const [asksConsent] = useState(!consent.isGiven);
  const flow = useSuiteSelector(CheckoutSelectors.paymentFlow) ?? pocPaymentFlows.PAYMENT_FORM;
  const details = usePaymentDetailsData({ flow });
  const isPaying = useSuiteSelector(getIsPaying);
  const dearer = useSuiteSelector((state) =>
    getDearerOrder(state, getCurrentPayment(state, { paymentFlow: flow })),
  );
  const isFeeAsked = useSuiteSelector(
    (state) =>
      POCSelectors.getConvFeeLoader(state) || CheckoutSelectors.iinData(state).status === reqStatus.pending,
  );
  const hasFailed = useSuiteSelector((state) => Boolean(POCSelectors.getConvFeeError(state)));
  const isBusy = isFeeAsked || isPaying;

  // A question that failed leaves no total. What the payer has read stays in sight.
  const total = details.convenienceData.totalPayableAmount;
  const [knownTotal, setKnownTotal] = useState(total);
  if (total > 0 && total !== knownTotal) setKnownTotal(total);

  if (!isBusy && (hasFailed || total === 0))
    return (
      <View style={styles.bar}>
        <RoleText accessibilityRole="alert" kind="note" style={styles.notice} tone="quiet">
          {checkoutStrings.feeUnknown(knownTotal > 0 ? getFormattedPrice(knownTotal, true, false) : '')}
        </RoleText>
        <PrimaryButton
          onPress={() => void refreshFee(store, iinDetails, { isAutoApplyCoupons: true })}
          testID={CHECKOUT_TEST_IDS.CTA}
          title={checkoutStrings.askAgain}
        />
      </View>
    );

  const button = {
    data: { ...details.convenienceData, totalPayableAmount: total || knownTotal },
    disabled: !isValid,
    isDimmed: !consent.isGiven,
    loader: isBusy,
    loaderTestID: CHECKOUT_TEST_IDS.CENTER_LOADER,
  };
  const pay = consent.guard(onPress);
  // The choice counts at once: until its price has come, nobody pays.
  const change = (toggle: () => void) => (): void => {
    toggle();
    void refreshFee(store, iinDetails, { isAutoApplyCoupons: true });
  };
  return (
    <View style={styles.bar}>
      {asksConsent && <UserTerms consent={consent} />}
      {dearer && (
        <RoleText accessibilityRole="alert" kind="note" style={styles.notice} testID="dearer_order">
          {checkoutStrings.dearer(price(dearer.shown), price(dearer.total))}
        </RoleText>
      )}
      <TotalPayButton
        // It pays something else now: a second tap on the old sum doesn't count for the new one.
        key={dearer?.total}
        {...button}
        onArrowPress={() => {
          Keyboard.dismiss();
          breakUp.current?.openModal();
        }}
        onPress={pay}
        testID={CHECKOUT_TEST_IDS.POC_COMMON_PAY_BUTTON}
      />
      <PaymentDetailsSheet
        ref={breakUp}
        data={details}
        fromCheckoutScreen
        onProtectionPress={change(() => toggleProtection(store, flow, true))}
        onSubscriptionPress={change(() => toggleSubscription(store, flow, true))}
        renderCta={() => (
          <TotalPayButton
            {...button}
            fromRetScreen
            onArrowPress={() => breakUp.current?.closeModal()}
            onPress={() => breakUp.current?.closeModal(pay)}
          />
        )}
        source={flow}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 24, paddingTop: 4, paddingBottom: 12 },
  notice: { marginBottom: 8, textAlign: 'center' },
});
