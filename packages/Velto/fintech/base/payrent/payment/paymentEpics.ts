import { map, switchMap, timer } from 'rxjs';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import {
  decryptResponseData,
  encryptRequestedBody,
} from '@tavreno/common/frame/network/sealing/sealedRequests';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { RentProtectUtils } from '../../insurance/protectionEligibility';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { WalletActions } from '../../rewards/wallet/WalletActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { isPayersMistake, Refused, saidBy } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { checkAmountValidity, parseRentTypeItem } from '../categories/categoryOptions';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { parseCoupons } from '../offers/parseCoupons';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { InitiatePaymentResponse, InitiatePaymentResult, KycAnswer } from '../state/pocTypes';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { saveCashfreeSession } from './cashfreeSession';
import { paidActions } from './paidActions';
import { readConvFee, readOrder } from './paymentAnswers';
import { convFeeBody, orderBody, type PocOrderRequest } from './paymentBodies';
import { parsePaymentSignatureData } from './paymentOutcome';
import {
  consumeAndInitiatePaymentV9,
  getConvenienceChargeV9,
  getKycEligibility,
  openCashfreeSession,
  setPgDropOffExp,
  verifyPaymentSignatureCashfree,
  verifyPaymentSignatureRazorpay,
} from './paymentUrls';
import { telling } from './telling';

type Answer = { data?: unknown; message?: unknown } | null;

const strings = otherServicesStrings;
const PAUSE = 500;

/** The sealed part of an answer. Empty when there is none. */
const sealedIn = (answer: Answer): string => textOf(fieldsOf(answer?.data).data);

const fetchConvFee = telling(
  (error) => (error instanceof Refused ? error.reason : error),
  suiteRequest({
    on: POCActions.fetchConvFee,
    overlap: 'latest',
    debounce: PAUSE,
    request: ({ payload }, state, { ajax }) => {
      const body = convFeeBody(payload, state);
      const [{ rentTypeId, amount }] = body;
      const category = parseRentTypeItem(POCSelectors.getFendlowOptions(state), rentTypeId);
      if (!checkAmountValidity(amount, category?.minAmount, category?.maxAmount))
        throw new Refused(strings.pleaseEnterAmount);
      return ajax
        .post<Answer>(
          getConvenienceChargeV9(),
          encryptRequestedBody(body, state),
          headersWithAuthToken(state),
        )
        .pipe(
          map(({ response }) => ({ response: readConvFee(decryptResponseData(sealedIn(response), state)) })),
        );
    },
    done: (fee, { payload }, state) => {
      const codes = fee.pocFee?.appliedRUCouponCodes ?? [];
      const isMissing = payload.isApply && !codes.includes(payload.currCoupon?.couponCode ?? '');
      payload.callback?.(fee);
      return [
        POCActions.fetchConvFeeSuccessNewPaymentFlow(fee),
        CouponActions.applyCouponFromConv(parseCoupons(codes, CouponSelector.getAvailableCoupon(state))),
        ...(isMissing ? [showNewToast(strings.youCannotApply)] : []),
        ...(payload.fromCheckoutScreen ? [POCActions.setCheckeoutConvFee()] : []),
      ];
    },
    failed: (error, { payload }) => {
      // Without a reason it is a failure all the same: the payer must not read a total that lacks the fee.
      const told = (error instanceof Refused && error.reason) || error;
      payload.callback?.(told);
      return [
        POCActions.fetchConvFeeFailure(told),
        ...(isPayersMistake(error) ? [showNewToast(saidBy(error))] : []),
      ];
    },
  }),
);

/** Only a clear "no check is needed" lets the payer go on. */
const isKnown = (answer: Answer): boolean => fieldsOf(answer?.data).kycVerificationStatus === false;

const readPayer = (answer: Answer): KycAnswer => {
  const { kycRequestId, userType, delayPayout } = fieldsOf(answer?.data);
  return {
    kycRequestId: typeof kycRequestId === 'number' ? kycRequestId : textOf(kycRequestId),
    userType: textOf(userType),
    payoutDelayed: delayPayout === true,
  };
};

const checkIdentity = telling(
  () => 'failure',
  suiteRequest({
    on: POCActions.fetchKYCReq,
    debounce: PAUSE,
    request: ({ payload }, state, { ajax }) => {
      const body = orderBody(payload, state);
      RentProtectUtils.triggerInsuranceEvents(body.details.rentProtect, body.details.cyberInsurance);
      return ajax.post<Answer>(
        getKycEligibility(POCSelectors.getSessionStartTime(state)),
        body,
        headersWithAuthToken(state),
      );
    },
    answer: (answer) => ({ isKycVerified: isKnown(answer) }),
    done: (answer) => [
      isKnown(answer) ? POCActions.fetchKYCSuccess(readPayer(answer)) : POCActions.fetchKYCFailure(false),
      WalletActions.updateIsWalletFullPayment(false),
    ],
    failed: () => POCActions.fetchKYCFailure(false),
  }),
);

interface Created {
  details: PocOrderRequest['details'];
  response: InitiatePaymentResponse;
  result: InitiatePaymentResult;
}

const readCreated = (answer: Answer, details: Created['details'], state: SuiteState): Created => {
  const sealed = sealedIn(answer);
  const order = sealed ? readOrder(decryptResponseData(sealed, state)) : undefined;
  const response = order?.responseDtos[0]?.initiatePaymentResponse;
  if (!order || !response)
    throw new Refused(
      answer,
      isEmpty(answer?.message) ? strings.somethingWentWrongError : JSON.stringify(answer?.message),
    );
  const isCashfreePayment = POCSelectors.getIsCashfreePayment(state);
  const result = { ...order, isCashfreePayment, pg: POCSelectors.getPaymentGateway(state) };
  return { details, response, result };
};

const createOrder = telling(
  (error) => (error instanceof Refused ? error.reason : error.response),
  suiteRequest({
    on: POCActions.initiatePayment,
    debounce: PAUSE,
    // Two orders can be two charges.
    once: true,
    request: ({ payload }, state, { ajax, dispatch }) => {
      const body = orderBody(payload, state);
      const { landlordInformation, rentInformation } = body.details;
      if (!landlordInformation.name || isEmpty(rentInformation.convenienceFees))
        throw new Refused({ statusCode: '4XX' });
      dispatch(DuruvoZivoActions.clearApplySubscription());
      return ajax
        .post<Answer>(
          consumeAndInitiatePaymentV9(),
          encryptRequestedBody(body, state),
          headersWithAuthToken(state),
        )
        .pipe(map(({ response }) => ({ response: readCreated(response, body.details, state) })));
    },
    answer: ({ result }) => result,
    done: ({ details, response, result }) => [
      CheckoutActions.setOrderDetails(details),
      POCActions.fetchIntiatePaymentSuccess({ reqBody: details, response }),
      POCActions.saveConsumeInitiatePayload(result),
      POCActions.saveOrderEntityId({ orderId: result.entityId }),
      POCActions.fetchAutoCategorizationPriority(),
      POCActions.resetAllCardRecentConvFee(),
      CouponActions.removeAllCoupon(),
    ],
    failed: (error) =>
      error instanceof Refused
        ? POCActions.fetchIntiatePaymentFailure(error.shown)
        : [
            POCActions.fetchIntiatePaymentFailure(error.response),
            POCActions.fetchOrderLimitsReq(),
            CouponActions.removeAllCoupon(),
          ],
  }),
);

const openCashfree = suiteRequest({
  on: POCActions.fetchCashfreeSession,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.post<Answer>(openCashfreeSession(), {}, headersWithAuthToken(state)),
  done: (answer) => saveCashfreeSession(textOf(fieldsOf(answer?.data).sessionId)),
});

/** The gateway's result may come before the back end has heard of it. */
const VERIFICATION_DELAY = 1000;

const verifyPayment = suiteRequest({
  on: POCActions.fetchPaymentSignatureReq,
  // The money has gone: the back end must hear of it, also when the payer signs out at once.
  outlivesUser: true,
  request: ({ payload: { body, isCashfreePayment } }, _state, { ajax }) =>
    timer(VERIFICATION_DELAY).pipe(
      switchMap(() =>
        ajax.post<Answer>(
          isCashfreePayment ? verifyPaymentSignatureCashfree() : verifyPaymentSignatureRazorpay(),
          body,
          defaultHeaders,
        ),
      ),
    ),
  answer: (answer, { payload: { onlySubscription } }) => {
    const { rentData, pocSubscriptionData } = parsePaymentSignatureData(answer?.data);
    return { isVerified: Boolean(onlySubscription ? pocSubscriptionData : rentData) };
  },
  done: (answer, { payload: { paymentFlow, hasPayerLeft } }) => {
    if (hasPayerLeft) return undefined;
    if (isEmpty(answer?.data)) return POCActions.setIsRentPaid(false);
    return paidActions(parsePaymentSignatureData(answer?.data), paymentFlow);
  },
  failed: (error, { payload: { hasPayerLeft } }) =>
    hasPayerLeft
      ? undefined
      : [
          POCActions.fetchPaymentSignatureFailure(error),
          POCActions.setIsRentPaid(false),
          POCActions.fetchOrderLimitsReq(),
        ],
});

/** The payer has left the gateway without paying. */
const reportDropOff = suiteRequest({
  on: POCActions.setPOCGatewayDropoffCall,
  once: true,
  request: (_action, state, { ajax }) => ajax.get(setPgDropOffExp(''), headersWithAuthToken(state)),
  done: (_answer, { payload }) => payload?.cb?.(),
});

/** From the fee to the verified payment. */
export const paymentEpics = [
  fetchConvFee,
  checkIdentity,
  createOrder,
  openCashfree,
  verifyPayment,
  reportDropOff,
];
