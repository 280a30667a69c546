/*
 * Runs the two requests of the PAN check: one asks for a payee's status, the other sends in a PAN.
 * A status answer is reduced to a known status, handed to the callback in the payload and filed
 * under the payee's key. An accepted PAN is reported with the same kind of key, which makes the
 * reducer count an attempt and start the wait. `Refused` marks an answer that came but can't be
 * used, as opposed to a request that failed.
 */
import { map, tap } from 'rxjs';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { Refused } from '../../shared/Refused';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { CheckoutSelectors } from '../checkout/CheckoutSelectors';
import { telling } from '../payment/telling';
import {
  getCheckBeneficiaryPanVerifiedBody,
  getKeyFromAccountInformation,
  getUpdatedPanDetailsObj,
} from './panAccount';
import { PanKycActions } from './PanKycActions';
import { PanKycSelectors } from './PanKycSelectors';
import { readPanAnswer } from './panStatus';

type Answer = { data?: unknown; error?: unknown; statusCode?: unknown } | null;

const checkBeneficiaryPanVerified = (): string => rentPayUrl('v1/payee-pan/status');
const submitPanKycForm = (): string => rentPayUrl('v1/payee-pan');

/** Looks of the sheet and a new payment may meet. */
const PAUSE = 500;

const checkPan = telling(
  (error) => (error instanceof Refused ? error.reason : error),
  suiteRequest({
    on: PanKycActions.checkBeneficiaryPanVerified,
    debounce: PAUSE,
    request: ({ payload }, state, { ajax, dispatch }) => {
      // The payment gate names its flow; looks that carry none use the checkout's.
      const paymentFlow = payload.paymentFlow ?? CheckoutSelectors.paymentFlow(state);
      const body = getCheckBeneficiaryPanVerifiedBody(state, paymentFlow);
      // Taken from the body that is sent, so the answer is filed under the payee it was asked for,
      // even if the account changes meanwhile.
      const key = getKeyFromAccountInformation(body.accountInformation);
      return ajax.post<Answer>(checkBeneficiaryPanVerified(), body, headersWithAuthToken(state)).pipe(
        map(({ response }) => {
          if (!response || isEmpty(response.data)) throw new Refused(response?.error);
          return { response: { key, answer: { ...response, data: readPanAnswer(response.data) } } };
        }),
        tap({
          next: ({ response }) => payload.cb?.(null, response.answer.data, dispatch),
          // A refusal reaches the callback with neither error nor answer.
          error: (error: unknown) => payload.cb?.(error instanceof Refused ? null : error, null, dispatch),
        }),
      );
    },
    answer: ({ answer }) => answer,
    done: ({ key, answer }) => PanKycActions.checkBeneficiaryPanVerifiedSuccess({ ...answer.data, key }),
    failed: (error) =>
      PanKycActions.checkBeneficiaryPanVerifiedFailure(error instanceof Refused ? undefined : error),
  }),
);

const ACCEPTED = '2XX';

const submitForm = suiteRequest({
  on: PanKycActions.submitPanKycForm,
  // Each PAN that is sent counts as an attempt: a second press is none.
  overlap: 'first',
  request: (_action, state, { ajax }) => {
    // Read once and carried along to `done`, so the PAN that is stored is the one that was sent,
    // even if the field has changed since.
    const panNumber = PanKycSelectors.getPanNumber(state);
    const { accountInformation } = getCheckBeneficiaryPanVerifiedBody(
      state,
      CheckoutSelectors.paymentFlow(state),
    );
    const body = { pan: panNumber, accountInformation, isDigioApiSwitchExp: true };
    return ajax.post<Answer>(submitPanKycForm(), body, headersWithAuthToken(state)).pipe(
      map(({ response }) => {
        // An exact match is needed: '200' counts as a refusal.
        if (response?.statusCode !== ACCEPTED) throw new Refused();
        return { response: { accountInformation, panNumber } };
      }),
    );
  },
  done: ({ accountInformation, panNumber }, _action, state) =>
    PanKycActions.submitPanKycFormSuccess({
      key: getKeyFromAccountInformation(accountInformation),
      panDetailsObj: getUpdatedPanDetailsObj(PanKycSelectors.getPanDetailsObj(state), accountInformation, {
        panNumber,
      }),
    }),
  // Neither outcome moves the sheet or costs an attempt, since the reducer does both only on
  // success.
  failed: (error) => [
    showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG),
    error instanceof Refused
      ? PanKycActions.submitPanKycFormFailure()
      : PanKycActions.checkBeneficiaryPanVerifiedFailure({ error }),
  ],
});

export const panKycEpics = [checkPan, submitForm];
