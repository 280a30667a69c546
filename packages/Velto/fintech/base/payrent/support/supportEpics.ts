/*
 * Connects the support actions to the back end: each epic turns one action into at most one
 * request, and its answer into further actions, a call to the waiting `callback`, or both.
 * Payloads may carry callbacks, which are taken out before the body is built. What comes back is
 * read through `fieldsOf` and `textOf` because its shape isn't assured. Most results go to the
 * store, but the exit feedback options and their flag go to the module variables of
 * `exitFeedback`.
 */
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { ActionCreator } from '@tavreno/common/frame/state/createImmutableReducer';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewAdvancedToast, showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { tenantDetailsUrl } from '../../landing/landingUrls';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { saveNewReceiptUrl, saveWhatsappConsent } from '../state/rentPayActions';
import { setExitFeedbackOptions, toggleShowExitFeedback } from './exitFeedback';
import { HelpAndSupportActions } from './HelpAndSupportActions';
import {
  fetchExitFeedbackOptions,
  fetchTenantDetails,
  generateNewRentReceipt,
  kycStatus,
  setKycVerificationStatus,
  submitFeedback,
  submitKycDetails,
  submitNativeFeedback,
  submitNativeFeedbackFailed,
  submitNativeFeedbackSuccess,
  submitRPExitFeedback,
  submitSupportForm,
  toggleWhatsAppConsent,
} from './supportActions';
import {
  chatRecordUrl,
  exitFeedbackOptionsUrl,
  kycUrl,
  paymentFeedbackUrl,
  rentReceiptUrl,
  submitNativeFeedbackOptionsUrl,
  supportMailUrl,
  whatsAppConsentUrl,
} from './supportUrls';

type Answer = { data?: unknown } | null;

const { COMMON_ERROR } = API_ERROR_MSG;

const recordChatAnswer = suiteRequest({
  on: HelpAndSupportActions.fetchChatRecord,
  // Without an order there is nothing to ask about, so no request is made; the caller still hears
  // of it through `reject`.
  request: ({ payload: { orderId, orderType, chatId, optionId } }, state, { ajax }) =>
    orderId
      ? ajax.post<Answer>(
          chatRecordUrl(),
          { orderId, orderType, chatId, optionId },
          headersWithAuthToken(state),
        )
      : undefined,
  answer: (answer) => answer?.data,
  // An empty answer is turned into an error, so that whoever waits is rejected instead of being
  // given an empty record.
  done: (answer) => {
    if (isEmpty(answer?.data)) throw new Error('The chat has nothing to say');
    return HelpAndSupportActions.fetchChatRecordSuccess(answer?.data);
  },
});

/**
 * Gives an action only for a real boolean. A record that lacks the field, or holds null or text,
 * leaves the stored consent as it was. Both the change of consent and the tenant's record go
 * through here.
 */
const consentOf = (record: unknown): FluxAction[] => {
  const { optWhatsapp } = fieldsOf(record);
  return typeof optWhatsapp === 'boolean' ? [saveWhatsappConsent({ optWhatsapp })] : [];
};

const changeWhatsAppConsent = suiteRequest({
  on: toggleWhatsAppConsent,
  // The last word counts.
  overlap: 'latest',
  request: ({ payload: { optWhatsapp, fromVeltoSerivces = false } }, state, { ajax }) =>
    ajax.put<unknown>(
      whatsAppConsentUrl(optWhatsapp, fromVeltoSerivces),
      undefined,
      headersWithAuthToken(state),
    ),
  done: consentOf,
  failed: () => showNewToast(COMMON_ERROR),
});

const sendNativeFeedback = suiteRequest({
  on: submitNativeFeedback,
  // The callback is dropped from the body; the rest of the payload is sent unchanged.
  request: ({ payload: { successCallback: _callback, ...feedback } }, state, { ajax }) =>
    ajax.post(submitNativeFeedbackOptionsUrl(), feedback, headersWithAuthToken(state)),
  done: (_answer, { payload }) => {
    payload.successCallback?.();
    return submitNativeFeedbackSuccess();
  },
  // The toast tells the payer, and the second action lowers the loader in `rentPayFeedback`, which
  // would otherwise stay up after a failure.
  failed: () => [showNewToast(COMMON_ERROR), submitNativeFeedbackFailed()],
});

/** Sends what a payer wrote, as it is. */
const send = <Creator extends ActionCreator<AnswerFields>>(
  on: Creator,
  url: () => string,
  done?: () => FluxAction | void,
) =>
  suiteRequest({
    on,
    request: ({ payload }, state, { ajax }) => ajax.post(url(), payload, headersWithAuthToken(state)),
    done,
    failed: () => showNewToast(COMMON_ERROR),
  });

const checkKyc = suiteRequest({
  on: submitKycDetails,
  request: ({ payload: { callback: _callback, ...documentDetails } }, state, { ajax }) =>
    ajax.post<Answer>(kycUrl(), { sourceId: 1, domainId: 7, documentDetails }, headersWithAuthToken(state)),
  // Only the number 1 counts as verified; true or "1" would be told as an error. The callback
  // hears either verdict, and nothing is put into the store from here.
  done: (answer, { payload: { callback } }) => {
    if (fieldsOf(answer?.data).verified === 1) callback?.(kycStatus.SUCCESS);
    else callback?.(kycStatus.ERROR, reasonOf(answer));
  },
  // The body of a failed request has the same shape as a refusal, so `reasonOf` reads both.
  failed: (error, { payload }) => payload.callback?.(kycStatus.ERROR, reasonOf(error.response)),
});

/**
 * Takes the back end's own words if there are any: { error: { msg: 'Blurred' } } gives "Blurred",
 * while an answer that is null or has no message gives the common error.
 */
const reasonOf = (answer: unknown): string => textOf(fieldsOf(fieldsOf(answer).error).msg) || COMMON_ERROR;

/** Nobody consents by being asked about: what the record says of WhatsApp is kept, and nothing is sent. */
const fetchTenant = suiteRequest({
  on: fetchTenantDetails,
  request: (_action, state, { ajax }) =>
    getIsLoggedIn(state) ? ajax.get<Answer>(tenantDetailsUrl(), headersWithAuthToken(state)) : undefined,
  // Consent is taken over only if the caller asked for it. The identity is only ever set to
  // verified here: any other value of `kycVerified` sends no action and so doesn't take back an
  // earlier true.
  done: (answer, { payload }) => [
    ...(payload?.checkForWhatsAppOptin ? consentOf(answer?.data) : []),
    ...(fieldsOf(answer?.data).kycVerified === 'VERIFIED'
      ? [setKycVerificationStatus({ isVerified: true })]
      : []),
  ],
});

const fetchExitOptions = suiteRequest({
  on: fetchExitFeedbackOptions,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<Answer>(exitFeedbackOptionsUrl()),
  done: (answer) => {
    // An empty list or another shape is ignored, so `getExitFeedbackOptions` keeps what it had,
    // which is null before the first good answer.
    if (Array.isArray(answer?.data) && answer.data.length) setExitFeedbackOptions(answer.data);
  },
});

const makeRentReceipt = suiteRequest({
  on: generateNewRentReceipt,
  request: ({ payload: { orderId, propertyAddress, selectedMonth } }, state, { ajax }) =>
    ajax.put<Answer>(
      rentReceiptUrl(orderId),
      { propertyAddress, selectedMonth },
      headersWithAuthToken(state),
    ),
  // A good status isn't enough: without an address in the answer the caller hears false and the
  // address saved before stays.
  done: (answer, { payload: { callback } }) => {
    const url = textOf(fieldsOf(answer?.data).absoluteUrl);
    if (url) callback?.(true, url);
    else callback?.(false);
    return url ? saveNewReceiptUrl({ newRentReceiptUrl: url }) : undefined;
  },
  // No toast here, unlike the other forms: telling the payer is left to the caller.
  failed: (_error, { payload }) => payload.callback?.(false),
});

/** The small services around a payment. */
export const supportEpics = [
  recordChatAnswer,
  changeWhatsAppConsent,
  sendNativeFeedback,
  send(submitFeedback, paymentFeedbackUrl),
  send(submitSupportForm, supportMailUrl, () =>
    showNewAdvancedToast({ message: otherServicesStrings.supportTeamWillGetInTouch, longTimeToast: true }),
  ),
  checkKyc,
  fetchTenant,
  fetchExitOptions,
  send(submitRPExitFeedback, paymentFeedbackUrl, () => toggleShowExitFeedback(false)),
  makeRentReceipt,
];
