/*
 * Shows that the verification failed, lists what the payer should check, and offers another
 * attempt while the limit allows it. The attempts counted for the current key and the limit, both
 * from the store, decide whether the button is disabled and whether a toast asks the payer to come
 * back later. A retry changes the store only; which view comes next is up to the sheet around it.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getPocPanKycTrialLimit } from '../shared/payrentExperiments';
import { EA, EC } from '../shared/payRentEvents';
import { WarningMark } from '../shared/WarningMark';
import { inComponentKeys } from '../state/formComponents';
import { POCActions } from '../state/POCActions';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';
import { PanKycActions } from './PanKycActions';
import { PanKycCta } from './PanKycCta';
import { PanKycSelectors } from './PanKycSelectors';
import { PanKycUtils } from './PanKycUtils';

const TEXTS = otherServicesStrings;

/** The PAN isn't the payee's. There are only so many attempts. */
export const PanKycFailureView = () => {
  const dispatch = useDispatch();
  const attempts = useSuiteSelector(PanKycSelectors.getPanKycTrialCounterForCurrentCounterKey);
  const limit = useSuiteSelector(getPocPanKycTrialLimit);
  // The check is given one more than the stored count: with 2 attempts counted it is asked about
  // 3.
  const isExhausted = PanKycUtils.checkIfPanVerificationTrailsExhausted(attempts + 1, limit);

  // An effect event reads the current value without making it a dependency, so the effect below
  // can run on mount alone.
  const tellOnce = useEffectEvent(() => {
    if (isExhausted) dispatch(showNewToast(TEXTS.plsTryAgainInSomeTime));
  });
  // Runs each time the view is mounted and not on re-renders, so one failure brings at most one
  // toast.
  useEffect(() => tellOnce(), []);

  const retry = (): void => {
    trackEvent(EC.PAN_FLOW, EA.RETRY_CLICKED);
    dispatch(PanKycActions.onRetryPressed());
    // The KYC name typed for the failed attempt is emptied and marked invalid too, so it has to be
    // entered again.
    const { kycName: component } = inComponentKeys;
    dispatch(POCActions.updateInputValue({ component, value: '', isValid: false }));
  };
  return (
    <View style={styles.view} testID={PAN_KYC_TEST_IDS.PAN_CARD_FAILURE_MODAL}>
      <WarningMark size={40} />
      <RoleText kind="title" style={styles.title}>
        {TEXTS.verificationFailed}
      </RoleText>
      {[TEXTS.enterValidPAN, TEXTS.beneficiaryNameMatch, TEXTS.thenNameOnPan].map((line) => (
        <RoleText key={line} style={styles.line} tone="quiet">
          {line}
        </RoleText>
      ))}
      <PanKycCta
        disabled={isExhausted}
        onPress={retry}
        testID={PAN_KYC_TEST_IDS.PAN_CARD_CTA_TRY_AGAIN}
        text={TEXTS.tryAgain}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingHorizontal: 24 },
  title: { marginTop: 16, marginBottom: 8, textAlign: 'center' },
  line: { textAlign: 'center' },
});
