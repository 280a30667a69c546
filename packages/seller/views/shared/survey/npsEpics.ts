/*
 * Turns the survey's actions into requests to the feedback service and the answers into actions
 * for the reducer. One epic learns whether the owner should be asked, two load question sets from
 * the same address with a different flag, and the last posts the reply. An answer with no usable
 * question is stored as a failure, just like a failed request, so the survey sheet can offer a
 * retry. Sending reports back through the callback in the action as well as through the store.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { showErrorMessage } from '../generalActions';
import { loginHeader } from '../loginHeader';
import { getAPIUrl } from '../sellerHosts';
import { sellerRequest } from '../state/sellerRequest';
import {
  fetchNPSStatus,
  fetchSellerNpsData,
  fetchSellerNpsFeedbackOptions,
  saveSellerNpsData,
  saveSellerNpsFeedbackOptions,
  saveSellerNpsStatus,
  sellerNpsDetailsSubmitted,
  setNpsDone,
  submitSellerNpsDetails,
  type NpsAnswer,
} from './npsActions';
import { npsQuestionOf } from './npsQuestion';
import { npsFetchingStates } from './npsSeller';

const npsUrls = {
  /** `{ data: { is_eligible } }` */
  status: () => getAPIUrl('feedback', 'seller-nps/status'),
  /** `{ data: { question_list: [{ question: { question_id, question, subtext }, options: [{ id, value }] }] } }` */
  questions: (isOptionPresent: boolean) =>
    getAPIUrl('feedback', 'seller-nps/questions') + queryOf({ option_present: String(isOptionPresent) }),
  answers: () => getAPIUrl('feedback', 'seller-nps/answers'),
};

const statusEpic = sellerRequest({
  on: fetchNPSStatus,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(npsUrls.status(), loginHeader(state)),
  // Only a literal true counts. A missing field or the text "true" means the owner isn't asked.
  done: (answer) =>
    saveSellerNpsStatus({ showSellerNPS: fieldsOf(fieldsOf(answer).data).is_eligible === true }),
});

/**
 * Carries no message, so the reducer empties the stored question, and the sheet's check for
 * missing data lets it be requested again.
 */
const FAILED: NpsAnswer = { error: npsFetchingStates.ERROR };

/** A question that nobody could answer is none. */
const answerOf = (answer: unknown): NpsAnswer => {
  const message = fieldsOf(fieldsOf(answer).data);
  // A set such as `[{ question: null, options: [] }]` comes with a good status but has zero
  // options, so it ends as a failure.
  return npsQuestionOf(message)?.options.length ? { message } : FAILED;
};

const questionEpic = sellerRequest({
  on: fetchSellerNpsData,
  overlap: 'first',
  request: (_action, state, { ajax }) => ajax.get(npsUrls.questions(false), loginHeader(state)),
  done: (answer) => saveSellerNpsData(answerOf(answer)),
  failed: () => saveSellerNpsData(FAILED),
});

const optionsEpic = sellerRequest({
  on: fetchSellerNpsFeedbackOptions,
  overlap: 'first',
  // The flag is the sole difference from the request above. This set is never drawn; its question
  // and option ids go into the submission.
  request: (_action, state, { ajax }) => ajax.get(npsUrls.questions(true), loginHeader(state)),
  done: (answer) => saveSellerNpsFeedbackOptions(answerOf(answer)),
  failed: () => saveSellerNpsFeedbackOptions(FAILED),
});

const submitEpic = sellerRequest({
  on: submitSellerNpsDetails,
  overlap: 'first',
  once: true,
  // The callback is a function and no part of the answer, so it is taken out before the rest
  // becomes the body.
  request: ({ payload: { callback: _callback, ...answers } }, state, { ajax }) =>
    ajax.post(npsUrls.answers(), answers, loginHeader(state)),
  done: (_answer, { payload: { callback } }) => {
    callback?.(true);
    return setNpsDone();
  },
  // The sheet is told first and stays open, then the error is shown. The survey isn't marked done,
  // so it can be sent again.
  failed: (err, { payload: { callback } }) => {
    callback?.(false);
    return showErrorMessage({ err });
  },
  // Switches the submit button's busy state off. It has to follow a failure too, or the button
  // would stay busy and block another try.
  ended: () => sellerNpsDetailsSubmitted(),
});

export const npsEpics = [statusEpic, questionEpic, optionsEpic, submitEpic];
