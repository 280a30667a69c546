/*
 * Draws the foot of the payment form: notices, consent, the pay button with the total, and the
 * sheet that breaks the total down. The store says whether the form is complete, the fee is known
 * and a payment is running, and these decide between a waiting, a disabled, a usable and a
 * try-again state. The same button props serve the bar and the sheet, so both show the same total
 * and state. Either way a payment goes through `pay`, which is wrapped in the consent guard; from
 * the sheet it is handed to `closeModal` to begin after closing.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { toggleProtection } from '../../insurance/toggleProtection';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getIsPaying } from '../payment/paymentRun';
import { getMayBePaid } from '../payment/rentPayment';
import { usePOCLandingContext } from '../payment/usePOCLandingContext';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { EA, EC } from '../shared/payRentEvents';
import { SelfTransferBanner } from '../shared/SelfTransferBanner';
import { useConvFeeOnValidForm } from '../shared/useConvFeeOnValidForm';
import { useResetSelfTransferCheck } from '../shared/useResetSelfTransferCheck';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import { toggleSubscription } from '../subscription/subscriptionOffer';
import { getIsFormComplete, getIsTooMuchForUpi } from './payeeRules';
import { PaidUsersLine } from './PaidUsersLine';
import { PAGE_PADDING } from './PaymentPage';
import { PaymentDetailsSheet, type PaymentDetailsSheetHandle } from './PaymentDetailsSheet';
import { TotalPayButton } from './TotalPayButton';
import { useConsent } from './useConsent';
import { usePaymentDetailsData } from './usePaymentDetailsData';
import { UpiLimitNotice } from './UpiLimitNotice';
import { UserTerms } from './UserTerms';

/**
 * Stands in for the fee data while the form is incomplete, so the button then gets a total of 0
 * and not one worked out for earlier input.
 */
const NOTHING = { totalPayableAmount: 0 };

/**
 * The category under which a flow's presses are tracked. The map is partial, so a lookup can give
 * undefined.
 */
const SOURCES: Partial<Record<PocPaymentFlow, string>> = {
  [pocPaymentFlows.PAYMENT_FORM]: EC.PAY_NEW_FLOW,
  [pocPaymentFlows.EDIT_CARD]: EC.POC_EDIT_FLOW,
};

interface FormPayBarProps {
  flow: PocPaymentFlow;
  /** Whether it says how many others have paid. */
  tellsPaidUsers?: boolean;
}

/**
 * Pays what stands in the form, once all of it is there. It pays the total that it shows: while that is asked for it
 * waits, and when that failed it asks again.
 */
export const FormPayBar = ({ flow, tellsPaidUsers = true }: FormPayBarProps) => {
  // The store itself is needed besides the selectors: `pay` reads it at the moment of the press,
  // and the two toggles take it as an argument.
  const store = useStore<SuiteState>();
  const breakUp = useRef<PaymentDetailsSheetHandle>(null);
  const { onPayButtonPressed } = usePOCLandingContext();
  const { fetchConvFee } = useConvFeeOnValidForm(flow);
  useResetSelfTransferCheck();
  const consent = useConsent();
  const details = usePaymentDetailsData({ flow });
  const isComplete = useSuiteSelector(getIsFormComplete);
  // Any one of three things blocks payment: an amount too high for UPI, a used-up category, or a
  // disabled transfer to oneself. The used-up category alone has a way out: it doesn't count when
  // `getMayBePaid` allows the payment for this flow.
  const isRefused = useSuiteSelector(
    (state) =>
      getIsTooMuchForUpi(state) ||
      (POCSelectors.isSelectedCategoryExhausted(state) && !getMayBePaid(state, { paymentFlow: flow })) ||
      POCSelectors.getIsSelfTransferDisabled(state),
  );
  const isFeeAsked = useSuiteSelector(POCSelectors.getConvFeeLoader);
  const isFeeKnown = useSuiteSelector((state) => Boolean(POCSelectors.getNewPaymentConvChargeData(state)));
  const isPaying = useSuiteSelector(getIsPaying);
  // Only a complete form can be busy. If the fee is being asked for while a field is emptied, the
  // button shows 0 and is disabled instead of showing a loader.
  const isBusy = isComplete && (isFeeAsked || isPaying);

  // Both buttons pay through this one guarded function, so the sheet can't get past the consent.
  // The keyboard is dismissed before the payment is handed to the landing context.
  const pay = consent.guard(() => {
    const source = SOURCES[flow];
    trackEvent(source, EA.TOTAL_PAY_CLICKED, { rent_type_id: POCSelectors.getRentTypeId(store.getState()) });
    trackEvent(EC.RU_FLOW, EA.OPENED);
    Keyboard.dismiss();
    onPayButtonPressed(null, flow);
  });

  // Complete, no fee known and nothing running means that the total can't be shown, so a retry
  // takes the place of the whole bar. Dropping the `isBusy` test would show the failure during
  // each first request. This return has to stay below the hooks, since React needs them called in
  // the same order on every render.
  if (isComplete && !isFeeKnown && !isBusy)
    return (
      <View>
        <RoleText accessibilityRole="alert" kind="note" style={styles.notice} tone="quiet">
          We couldn’t work out the total.
        </RoleText>
        <PrimaryButton onPress={fetchConvFee} title={otherServicesStrings.tryAgain} />
      </View>
    );

  // Shared by the bar and the sheet. Missing consent only dims the button and doesn't disable it,
  // so that a press can still reach the consent guard.
  const button = {
    data: isComplete ? details.convenienceData : NOTHING,
    disabled: !isComplete || isRefused,
    isDimmed: !consent.isGiven,
    loader: isBusy,
    convFeeTestID: FENDLOW_FORM_TEST_IDS.TOTAL_SAVINGS,
    testID: flow === pocPaymentFlows.EDIT_CARD ? 'ru_payment_edit_flow_total_pay_cta' : 'cta',
  };
  return (
    <View testID={FENDLOW_FORM_TEST_IDS.RU_PAYMENT_FROM_FORM_CTA_CONTAINER}>
      <View style={styles.banner}>
        <SelfTransferBanner resourceID={FENDLOW_FORM_TEST_IDS.SELF_TRANSFER_BANNER} />
      </View>
      <UpiLimitNotice />
      <UserTerms consent={consent} />
      <TotalPayButton
        {...button}
        loaderTestID="loader"
        onArrowPress={() => {
          trackEvent(SOURCES[flow], EA.PAYMENT_DETAILS_CLICKED);
          Keyboard.dismiss();
          // The ref is empty until the sheet is mounted, hence the optional call.
          breakUp.current?.openModal();
        }}
        onPress={pay}
      />
      {tellsPaidUsers && (
        <View style={styles.paidUsers}>
          <PaidUsersLine />
        </View>
      )}
      <PaymentDetailsSheet
        ref={breakUp}
        data={details}
        onProtectionPress={() => toggleProtection(store, flow)}
        onSubscriptionPress={() => toggleSubscription(store, flow)}
        renderCta={() => (
          <TotalPayButton
            {...button}
            fromRetScreen
            loaderTestID="modal_loader"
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
  notice: { marginBottom: 8, textAlign: 'center' },
  paidUsers: { marginTop: 8 },
  // It keeps its distance from the screen's sides by itself.
  banner: { marginHorizontal: -PAGE_PADDING },
});
