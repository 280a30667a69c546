/*
 * Turns submitted reports into requests and their answers into actions. Each request waits for its
 * submit action and posts the payload; done and failed then name what is dispatched. For the card
 * report a failure gives both a toast and a failed action, so the person learns of it and the form
 * can be sent again.
 */
import { getLoginAuthToken } from '@tavreno/common/domain/accounts/UserSelectors';
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import { API_ERROR_MSG } from '@tavreno/common/shared/strings/outcomeStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { FraudReportActions as Actions } from './FraudReportActions';

const { COMMON_ERROR } = API_ERROR_MSG;

const submitCreditFraudUrl = (): string => rentPayUrl('v1/fraud-reports/credit');
const submitOtherReport = (): string => rentPayUrl('v1/fraud-reports/other');

/** A number or a text. */
const idOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));

const submitCreditFraud = suiteRequest({
  on: Actions.submitCreditReport,
  once: true,
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(submitCreditFraudUrl(), payload, headersWithAuthToken(state)),
  done: (answer) => {
    // An answer of { data: { referenceId: 42 } } gives the ticket '42'. Without a reference the
    // text is empty, and the report counts as failed although the request itself went through.
    const referenceId = idOf(fieldsOf(fieldsOf(answer).data).referenceId);
    return referenceId
      ? Actions.submitCrditFraudSuccess(referenceId)
      : [showNewToast(COMMON_ERROR), Actions.submitCrditFraudFailed(COMMON_ERROR)];
  },
  // A text such as 'Too late' is shown as the server sent it. A record in its place gives no text,
  // so the common message is used.
  failed: (error) => [
    showNewToast(textOf(fieldsOf(error.response).data) || COMMON_ERROR),
    Actions.submitCrditFraudFailed(error),
  ],
});

const submitOtherFraud = suiteRequest({
  on: Actions.submitOtherReport,
  once: true,
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(submitOtherReport(), payload, { login_auth_token: getLoginAuthToken(state) ?? '' }),
  done: (answer) =>
    isEmpty(answer) ? showNewToast(COMMON_ERROR) : Actions.submitOtherFraudSuccess(fieldsOf(answer).message),
  failed: (error) => [showNewToast(COMMON_ERROR), Actions.submitOtherFraudFailed(error)],
});

export const fraudReportEpics = [submitCreditFraud, submitOtherFraud];
