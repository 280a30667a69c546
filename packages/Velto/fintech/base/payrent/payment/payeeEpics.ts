/*
 * Checks the payee with the back end: bank branch, UPI id, transfer to oneself and payment limit.
 * Each epic listens for one action, sends a request and turns the outcome into a success or
 * failure action. The readers throw `Refused` when an answer holds no valid payee data, which lets
 * `failed` tell a refusal from a request that went wrong. The branch and UPI checks follow typing,
 * so they wait for a pause and drop answers that the state no longer awaits.
 */
import { dematerialize, filter, map, materialize, of, type Observable } from 'rxjs';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { encryptRequestedBody } from '@tavreno/common/frame/network/sealing/sealedRequests';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberIn, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { reportNonFatalError } from '../../shared/nonFatalReports';
import { isPayersMistake, Refused, saidBy } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import type { SuiteState } from '../../shared/state/SuiteState';
import { EA } from '../shared/payRentEvents';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { BeneficiaryLimit, IfscData, UpiData } from '../state/pocTypes';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';
import { beneficiaryLimitBody, selfTransferBody } from './paymentBodies';
import { fetchBeneficiaryLimit, validateSelfTransfer, validateVPAExternal, verifyIfsc } from './paymentUrls';
import { createEncryptedTimeString, decryptRemoteAesKey } from './sealedTime';
import { telling } from './telling';

type Answer = { data?: unknown } | null;

const strings = otherServicesStrings;
/**
 * In milliseconds, counted from the last change, so a code typed without a break is asked for
 * once.
 */
const TYPING_PAUSE = 500;

/**
 * Fills the places where `telling` and `suiteRequest` take a function but these checks have
 * nothing to give.
 */
const nothing = (): undefined => undefined;

/** The payer may have changed the payee meanwhile: then the answer, good or bad, is nobody's. */
const whileAwaited =
  <Value>(isAwaited: (state: SuiteState) => boolean, dispatch: Dispatch) =>
  (call: Observable<Value>): Observable<Value> =>
    call.pipe(
      materialize(),
      filter(() => dispatch((_dispatch, getState) => isAwaited(getState() as SuiteState))),
      dematerialize(),
    );

/**
 * Empty data means that no branch was found. If the answer leaves out the code, the one asked for
 * stands in.
 */
const readBranch = (answer: Answer, asked: string): IfscData => {
  const branch = fieldsOf(answer?.data);
  if (isEmpty(branch)) throw new Refused();
  return {
    code: textOf(branch.ifsc) || asked,
    address: `${textOf(branch.bankName)}, ${textOf(branch.branchName)}`,
    status: reqStatus.success,
  };
};

const checkIfsc = telling(
  nothing,
  suiteRequest({
    on: POCActions.verfiyIfscReq,
    debounce: TYPING_PAUSE,
    // `whileAwaited` stands before `map`, so an outdated answer is gone before `readBranch` could
    // refuse it. It also turns errors into values for a moment, which is how an outdated failure
    // is dropped too.
    request: ({ payload: { ifscCode } }, _state, { ajax, dispatch }) =>
      ajax.get<Answer>(verifyIfsc(ifscCode), defaultHeaders).pipe(
        whileAwaited((state) => POCSelectors.getIsIfscAwaited(state, ifscCode), dispatch),
        map(({ response }) => ({ response: readBranch(response, ifscCode) })),
      ),
    answer: nothing,
    // The callback takes an error first and the branch second. It runs before the success action
    // is returned, so it can't count on the store holding the branch yet.
    done: (branch, { payload }) => {
      payload.callback?.(null, branch);
      return POCActions.verfiyIfscSuccess(branch);
    },
    // The state gets the same message in both cases; only the toast tells a wrong code from a
    // check that failed.
    failed: (error, { payload }) => {
      payload.callback?.(strings.somethingWentWrongError);
      return [
        POCActions.verfiyIfscFailure(strings.somethingWentWrongError),
        showNewToast(error instanceof Refused ? strings.inValidIfsc : strings.ifscValidationError),
      ];
    },
  }),
);

/**
 * Only a literal true counts as success; 1 or 'true' is refused.
 */
const readUpi = (answer: Answer, asked: string): UpiData => {
  const { success, vpa, customerName } = fieldsOf(answer?.data);
  if (success !== true) throw new Refused();
  return { upiId: textOf(vpa) || asked, upiName: textOf(customerName), status: reqStatus.success };
};

/** The bank can't be asked now. A payment doesn't wait for that. */
const BANK_SILENT = '420';

const checkUpi = telling(
  nothing,
  suiteRequest({
    on: POCActions.verifyUpiReq,
    overlap: 'latest',
    debounce: TYPING_PAUSE,
    // It only asks.
    once: false,
    // `asked` is the state here, not the payload: the key for the encrypted time in the header is
    // read from it.
    request: ({ payload: { upiId } }, asked, { ajax, dispatch }) =>
      ajax
        .post<Answer>(
          validateVPAExternal(),
          { vpa: upiId, orderType: orderTypes.TAVRENO_RENT },
          { ...defaultHeaders, encryptedData: createEncryptedTimeString(decryptRemoteAesKey(asked)) },
        )
        .pipe(
          whileAwaited((state) => POCSelectors.getIsUpiAwaited(state, upiId), dispatch),
          map(({ response }) => ({ response: readUpi(response, upiId) })),
        ),
    answer: nothing,
    done: (upi) => POCActions.verifyUpiSuccess(upi),
    // The order of the cases matters: an id that was refused, then a mistake the back end explains
    // in its own words, then a check that couldn't be made.
    failed: (error, { payload: { upiId } }) => {
      if (error instanceof Refused)
        return [POCActions.verifyUpiFailure(), showNewToast(strings.inCorrectUpi)];
      if (isPayersMistake(error)) return [POCActions.verifyUpiFailure(), showNewToast(saidBy(error))];
      // Both conditions are needed. Status 420, as number or text, with an id that passes the
      // `upi` rule is let through; the same status with a malformed id fails, and so does any
      // other status.
      const isLetThrough =
        String(fieldsOf(error.response).statusCode) === BANK_SILENT && validationMap('upi')(upiId);
      // Goes out with the success action, yet its `timeout` status and `isBypass` keep it apart
      // from an id that was confirmed. The name stays empty, as nobody supplied one.
      const unchecked: UpiData = { upiId, upiName: '', status: reqStatus.timeout, isBypass: true };
      return [
        isLetThrough ? POCActions.verifyUpiSuccess(unchecked) : POCActions.verifyUpiFailure(),
        showNewToast(strings.upiValidationError),
      ];
    },
  }),
);

/** Without a login, or without a whole account, there is nothing to compare. */
const checkSelfTransfer = telling(
  nothing,
  suiteRequest({
    on: ValidateTransfersActions.initiateApiValidateSelfTransfer,
    // Clears the previous result, so it isn't taken for that of the account now being compared.
    begin: (_action, state) => (getIsLoggedIn(state) ? ValidateTransfersActions.resetData() : undefined),
    request: ({ payload }, state, { ajax }): Observable<{ response: Answer | string }> => {
      // A plain string instead of an answer marks the missing login; `done` turns it into an error
      // without any call being made.
      if (!getIsLoggedIn(state)) return of({ response: 'Please login to continue' });
      const body = selfTransferBody(payload, state);
      // The text travels as the `reason` of the refusal, where `failed` picks it up.
      if (!body) throw new Refused('Please enter valid details');
      return ajax.post<Answer>(
        validateSelfTransfer(),
        encryptRequestedBody(body, state),
        headersWithAuthToken(state),
      );
    },
    answer: (answer) => typeof answer !== 'string' && Boolean(fieldsOf(answer?.data).selfTransferDisabled),
    done: (answer) => {
      if (typeof answer === 'string') return ValidateTransfersActions.error(answer);
      const data = fieldsOf(answer?.data);
      const selfTransferDisabled = Boolean(data.selfTransferDisabled);
      // The flag follows the spread so that its boolean form replaces the raw value. Empty data is
      // still a success, with null.
      return ValidateTransfersActions.success(isEmpty(data) ? null : { ...data, selfTransferDisabled });
    },
    failed: (error) =>
      ValidateTransfersActions.error(error instanceof Refused ? textOf(error.reason) : error.message),
  }),
);

/**
 * Evens out the answer: a code 200 becomes '200', a missing one '', and a missing `rentTypeId`
 * null. Other fields pass as they came.
 */
const readLimit = (answer: Answer): BeneficiaryLimit => {
  if (isEmpty(answer?.data)) throw new Refused();
  const { rentTypeId, responseCode, responseMessage, ...rest } = fieldsOf(answer?.data);
  return {
    ...rest,
    rentTypeId: numberIn(rentTypeId) ?? null,
    responseCode: String(responseCode ?? ''),
    responseMessage: textOf(responseMessage),
  };
};

const checkPayeeLimit = telling(
  (error) => (error instanceof Refused ? error.reason : fieldsOf(error.response).error),
  suiteRequest({
    on: POCActions.checkBeneficiaryLimitReq,
    request: ({ payload }, state, { ajax }) => {
      const body = beneficiaryLimitBody(payload, state);
      const payee: { upi?: string; accountNumber?: string } = body.landlordInformation;
      // One of the two is enough. With neither, the gap is reported and the check refused before a
      // request is sent.
      if (!payee.upi && !payee.accountNumber) {
        reportNonFatalError({
          errorMsg: strings.beneficiaryLimitError,
          tags: { moduleName: strings.Velto },
          extras: body,
        });
        throw new Refused(strings.somethingWentWrongError);
      }
      return ajax
        .post<Answer>(fetchBeneficiaryLimit(), encryptRequestedBody(body, state), headersWithAuthToken(state))
        .pipe(map(({ response }) => ({ response: readLimit(response) })));
    },
    done: () => POCActions.checkBeneficiaryLimitSuccess(),
    failed: (error, { payload }, state) => {
      const category = textOf(fieldsOf(fieldsOf(error.response).extraInfo).category);
      // The body is built again because `failed` gets only the action and the state. The event is
      // left out when the error names no category; the failure action is sent either way.
      const { rentTypeId } = beneficiaryLimitBody(payload, state).rentInformation;
      return [
        ...(category ? [trackEventAction(category, EA.ERROR_SEEN, { rent_type_id: rentTypeId })] : []),
        POCActions.checkBeneficiaryLimitFailure(),
      ];
    },
  }),
);

/** Whom the payer wants to pay: does the account exist, may it be paid, and how much? */
export const payeeEpics = [checkIfsc, checkUpi, checkSelfTransfer, checkPayeeLimit];
