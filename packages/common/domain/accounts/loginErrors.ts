import type { HttpError } from '../../platform/httpRequest';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { isEmpty } from '../../shared/utilities/isEmpty';

/** What the back end says of a refused request. */
export const getErrorPayload = (error: Pick<HttpError, 'response'> | null | undefined): AnswerFields =>
  fieldsOf(error?.response);

/** The same in words for the person. */
export const loginErrorMessage = (error: Pick<HttpError, 'response'> | null | undefined): string => {
  const { message, error: cause } = getErrorPayload(error);
  const text = isEmpty(message) ? cause : message;
  return typeof text === 'string' && text ? text : LOGIN_CONSTANTS.ERROR_MSG;
};
