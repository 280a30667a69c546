import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { trackEvent } from '../../shared/analytics';
import { getDocumentUploadModalRef } from '../../shared/modalRefs';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { DocumentUploadActions } from '../documents/DocumentUploadActions';
import type { DocumentUploadModalHandle } from '../documents/DocumentUploadModal';
import { editPayment } from '../edit/editPayment';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { resetActionOnHomePressed } from '../navigator/openInstead';
import { PanKycActions } from '../pan/PanKycActions';
import { PanKycSelectors } from '../pan/PanKycSelectors';
import { PanKycUtils } from '../pan/PanKycUtils';
import { EA, EC } from '../shared/payRentEvents';
import { SelfTransferPrompt } from '../shared/SelfTransferPrompt';
import { getPocUserType } from '../shared/userTypes';
import { POCActions } from '../state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../state/pocPaymentFlows';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption, PayeeRequest, PocOrderDetail } from '../state/pocTypes';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { getCurrentPayment } from './currentPayment';
import { changeCategory, LimitReachedSheet } from './LimitReachedSheet';
import { LIMIT_EXHAUSTED } from './paymentErrors';
import { paymentStrings } from './paymentStrings';
import { PaymentStopped, stopWith, type PaymentRoad } from './runPayment';
import { stopUntilShown } from './stoppedPayment';

const { ONBOARDING, PAY_AGAIN_CARD } = pocPaymentFlows;

export interface StartedPayment {
  paymentFlow: PocPaymentFlow;
  /** The earlier payment that is repeated. */
  orderDetail?: PocOrderDetail | null;
  /** The place of its card. */
  paymentCardIndex?: number | null;
  /** The payee's PAN has just been checked. */
  skipPanCheck?: boolean;
  /** The payer has just said whether they want a protection. */
  skipProtectionOffer?: boolean;
}

/** A payment on its way to the checkout, which each check can stop. */
export interface CheckedPayment {
  road: PaymentRoad;
  started: StartedPayment;
  /** Begins it again, perhaps changed. */
  startAgain: (change: Partial<StartedPayment>) => void;
}

/** Without a form that the payer could change: it is an earlier one as it was. */
export const getRepeatedOrder = ({ paymentFlow, orderDetail }: StartedPayment): PocOrderDetail | undefined =>
  (paymentFlow === PAY_AGAIN_CARD && orderDetail) || undefined;

const payeeOf = (started: StartedPayment): PayeeRequest => {
  const ruPayAgainCardDetails = getRepeatedOrder(started);
  return ruPayAgainCardDetails ? { ruPayAgainCardDetails } : {};
};

/** A check that fails lets the payment go on: the back end looks again. */
export const checkSelfTransfer = async ({ road, started }: CheckedPayment): Promise<void> => {
  const { dispatch } = road.store;
  const isOwnAccount = await createPromiseDispatch(
    ValidateTransfersActions.initiateApiValidateSelfTransfer,
    dispatch,
    payeeOf(started),
  ).catch(() => false);
  if (!isOwnAccount) return;

  trackEvent(EC.SELF_TRANSFER_PROMPT, EA.BLOCKED);
  const startAnew = (): void => {
    dispatch(POCActions.resetPocFormData());
    dispatch(ValidateTransfersActions.reset());
    dispatch(POCActions.updateOnboardingIndex(1));
    hideModal(resetActionOnHomePressed);
  };
  const editPayee = (): void =>
    hideModal(() => {
      const repeated = getRepeatedOrder(started);
      if (repeated) editPayment(road, repeated);
      // In the other forms the payee stands beside the button.
      else if (started.paymentFlow === ONBOARDING) road.navigation.navigate('SUMMARY_SCREEN');
    });
  throw new PaymentStopped(() =>
    showPocModal({
      renderedComponent: () => (
        <SelfTransferPrompt editCurrentPayment={editPayee} initiateNewPayment={startAnew} />
      ),
    }),
  );
};

export const checkPayeeLimit = async ({ road, started, startAgain }: CheckedPayment): Promise<void> => {
  const { dispatch, getState } = road.store;
  const { rentTypeId, responseCode, responseMessage } = await createPromiseDispatch(
    POCActions.checkBeneficiaryLimitReq,
    dispatch,
    payeeOf(started),
  ).catch((error: unknown) => {
    throw error instanceof RequestDropped ? error : stopWith(road, textOf(error) || undefined);
  });
  if (!rentTypeId && responseCode !== LIMIT_EXHAUSTED) return;

  const categories = POCSelectors.getFendlowSectionsData(getState());
  const payment = getCurrentPayment(getState(), started);
  const next = rentTypeId ? categories[rentTypeId] : undefined;
  const repeated = getRepeatedOrder(started);
  const choose = (item: CategoryOption): void => {
    if (!repeated) changeCategory(road.store, item);
    hideModal(() => {
      if (repeated) startAgain({ orderDetail: { ...repeated, rentTypeId: item.id } });
    });
  };
  const change = (): void =>
    hideModal(() => {
      if (repeated) editPayment(road, repeated);
    });
  throw new PaymentStopped(() => {
    if (next && !repeated) changeCategory(road.store, next);
    showPocModal({
      renderedComponent: () => (
        <LimitReachedSheet
          amount={payment.amount}
          category={categories[payment.rentTypeId ?? 0]}
          isNextChosen={!repeated}
          message={responseMessage}
          next={next}
          onChangePress={change}
          onChoose={choose}
        />
      ),
    });
  });
};

/** Whose PAN is in doubt isn't paid. The payment waits until that is settled. */
export const checkPan = async ({ road, started, startAgain }: CheckedPayment): Promise<void> => {
  const { paymentFlow, paymentCardIndex, orderDetail: paymentCardData, skipPanCheck } = started;
  const { dispatch, getState } = road.store;
  const isPassed =
    skipPanCheck || (await PanKycUtils.triggerPanKycVerification(paymentFlow, dispatch as Dispatch));
  dispatch(PanKycActions.setContinuePanVerificationFlow(!isPassed));
  if (isPassed) return;
  dispatch(CheckoutActions.setCurrentFlow({ paymentFlow, paymentCardIndex, paymentCardData }));
  // The sheet that asks for the PAN is open already, unless nobody could say whether one is needed.
  throw PanKycSelectors.getIsPanKycVisible(getState())
    ? stopUntilShown(road, EMPTY_STATE.METHOD, () => startAgain({ skipPanCheck: true }))
    : stopWith(road, paymentStrings.panUnknown);
};

/** Tells also who takes the payment. */
export const checkDocuments = async ({
  road,
  started,
  startAgain,
}: CheckedPayment): Promise<string | undefined> => {
  const { uploadRequired, paymentGateway } = await createPromiseDispatch(
    DocumentUploadActions.checkIfDocumentExists,
    road.store.dispatch,
    payeeOf(started),
  );
  if (!uploadRequired) return paymentGateway;
  const { paymentFlow, orderDetail } = started;
  const openSheet = (): void => {
    const userType = getPocUserType(POCSelectors.getIsReturningUser(road.store.getState()));
    trackEvent(EC.DOCUMENT_UPLOAD_FLOW, EA.OPEN, { source: paymentFlow, userType });
    (getDocumentUploadModalRef() as DocumentUploadModalHandle | null)?.openModal({
      orderDetail,
      paymentFlow,
    });
  };
  throw stopUntilShown(road, openSheet, () => startAgain({ skipPanCheck: false }));
};
