/*
 * Talks to the back end about the questions for owners, in three steps that are linked by actions.
 * `getFeedbackData` asks whether the owner has told already; if not, the form is switched on and
 * the questions are fetched. `submitFeedbackData` later sends the choices gathered in the
 * `ownerQuestions` state, and its success switches the form off.
 */
import { loginErrorMessage } from '@tavreno/common/domain/accounts/loginErrors';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { getAPIUrl } from '../../shared/sellerHosts';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { accountOptions } from '../accountOptions';
import {
  fetchProfileQuestions,
  getFeedbackData,
  setProfileQuestions,
  shouldShowForm,
  submitFeedbackData,
} from './ownerQuestionsActions';

/**
 * The same form is named in all three requests, so the check, the questions and the answers belong
 * together.
 */
const FORM = 'owner_data_profiling';

const tellFailure = (error: HttpError): FluxAction =>
  showNewToast(loginErrorMessage(error, accountOptions.errorTexts));

const profileUuid = (state: SellerState): string => textOf(UserSelectors.getProfile(state).profile_uuid);

const askWhetherTold = sellerRequest({
  on: getFeedbackData,
  // Without a profile uuid there is nobody to ask about, so no request is made.
  request: (_action, state, { ajax }) => {
    const uuid = profileUuid(state);
    return uuid
      ? ajax.get(getAPIUrl('feedback', `forms/${FORM}/given?profile_uuid=${encodeURIComponent(uuid)}`))
      : undefined;
  },
  done: (answer) => {
    // An explicit false means not told, and so does an empty value such as []. With true the form
    // is switched off.
    const { feedback_given: given } = fieldsOf(fieldsOf(answer).message);
    return given === false || isEmpty(given)
      ? [shouldShowForm(true), fetchProfileQuestions()]
      : shouldShowForm(false);
  },
});

const fetchQuestions = sellerRequest({
  on: fetchProfileQuestions,
  begin: () => showLoader(),
  request: (_action, _state, { ajax }) => ajax.get(getAPIUrl('feedback', `forms/${FORM}/questions`)),
  done: (answer) => {
    const { message } = fieldsOf(answer);
    // An empty list is not stored; the loader still goes, because `ended` hides it.
    return isEmpty(message) ? undefined : setProfileQuestions(message);
  },
  failed: tellFailure,
  ended: () => hideLoader(),
});

/** The profile’s own number, or else the login’s. */
const phoneOf = (state: SellerState): unknown => {
  // Falls back to the login's number when the list is absent, is empty or has a first entry
  // without a number.
  const { phone_numbers } = UserSelectors.getProfile(state);
  const [first] = Array.isArray(phone_numbers) ? phone_numbers : [];
  return fieldsOf(first).number || UserSelectors.getUserPhoneNos(state);
};

const submitAnswers = sellerRequest({
  on: submitFeedbackData,
  overlap: 'first',
  once: true,
  begin: () => showLoader(),
  request: (_action, state, { ajax }) => {
    const { profile_details } = UserSelectors.getProfile(state);
    // Name and email come from these details, so nothing is sent without them.
    if (isEmpty(profile_details)) return undefined;
    return ajax.post(getAPIUrl('feedback', 'forms/answers'), {
      feedback_form_slug: FORM,
      name: profile_details?.name,
      email: profile_details?.email_id,
      phone: phoneOf(state),
      profile_uuid: profileUuid(state),
      question_list: state.ownerQuestions.optionSelected.map(({ qId, opt }) => ({
        question: { id: qId },
        options: [{ id: opt }],
      })),
    });
  },
  // This also empties the choices, since the reducer goes back to its start on false.
  done: () => shouldShowForm(false),
  failed: tellFailure,
  ended: () => hideLoader(),
});

export const ownerQuestionsEpics: readonly AppEpic<SellerState>[] = [
  askWhetherTold,
  fetchQuestions,
  submitAnswers,
];
