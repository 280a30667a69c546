/*
 * Hosts the PAN sheet: the store says whether it is visible and which view it is at, and this
 * component opens or closes the modal and renders the matching view. While a check is running, an
 * interval keeps asking for the status, and the callback passed along handles the answer. The
 * payment that was stopped for the PAN is taken back when the sheet goes: handed on after success,
 * dropped on any other way out.
 */
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocModal, type PocModalHandle } from '../modal/PocModal';
import { takeStoppedPayment } from '../payment/stoppedPayment';
import { getPocPanKycPollingTimer } from '../shared/payrentExperiments';
import { PanKycActions, panKycViews } from './PanKycActions';
import { PanKycFailureView } from './PanKycFailureView';
import { PanKycPendingView } from './PanKycPendingView';
import { PanKycSelectors } from './PanKycSelectors';
import { PanKycSuccessView } from './PanKycSuccessView';
import { PanKycUtils } from './PanKycUtils';
import { PanKycVerifyView } from './PanKycVerifyView';

/** Asks again and again how far the verification is, for as long as somebody waits for it. */
const useStatusChecks = (): void => {
  const dispatch = useDispatch();
  const isChecking = useSuiteSelector(PanKycSelectors.getIsCheckingPanVerificationStatus);
  const pause = useSuiteSelector(getPocPanKycPollingTimer);
  useEffect(() => {
    if (!isChecking) return undefined;
    const cb = PanKycUtils.showPanKycVerificationStatusOnApiResponse;
    // The first question comes after one full pause, not at once. The interval doesn't wait for
    // answers, and it starts anew when the pause changes.
    const timer = setInterval(() => dispatch(PanKycActions.checkBeneficiaryPanVerified({ cb })), pause);
    return () => clearInterval(timer);
  }, [isChecking, pause, dispatch]);
};

/**
 * The height follows the picture's 360 by 517 proportions: a window 720 wide gives 1034.
 */
const Background = () => (
  <KitImage
    source={require('../../assets/img/payrent/pan/background.webp') as number}
    style={{ width: WINDOW_WIDTH, height: (WINDOW_WIDTH * 517) / 360 }}
  />
);

/** The sheet that takes over when a payment stops at the payee's PAN. */
export const PanKycModal = () => {
  const dispatch = useDispatch();
  const modal = useRef<PocModalHandle>(null);
  const isVisible = useSuiteSelector(PanKycSelectors.getIsPanKycVisible);
  const current = useSuiteSelector(PanKycSelectors.getPanKycComponentCounter);
  // While it slides out it shows what it showed.
  const [view, setView] = useState(current);
  // Setting state during render is fine here because the comparison stops it once both are equal.
  // A hidden sheet ignores changes of the current view.
  if (isVisible && view !== current) setView(current);
  useStatusChecks();

  useEffect(() => {
    // This also runs on mount, so a sheet that starts hidden gets a closeModal call right away.
    if (isVisible) modal.current?.openModal();
    else modal.current?.closeModal();
  }, [isVisible]);

  return (
    <PocModal
      ref={modal}
      extraView={view === panKycViews.form && <Background />}
      onModalClose={() => {
        // The result is thrown away on purpose: closing without the success button gives up the
        // stopped payment. The success view takes it first and passes it to closeModal.
        takeStoppedPayment();
        PanKycUtils.closePanKycModal({ dispatch });
      }}
      runBackHandler
      useBottomInset
    >
      {view === panKycViews.form && <PanKycVerifyView />}
      {view === panKycViews.waiting && <PanKycPendingView />}
      {view === panKycViews.success && (
        <PanKycSuccessView onContinue={() => modal.current?.closeModal(takeStoppedPayment())} />
      )}
      {view === panKycViews.failure && <PanKycFailureView />}
    </PocModal>
  );
};
