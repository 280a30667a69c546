import type { HttpError } from '../../platform/httpRequest';
import { LOGIN_CONSTANTS } from '../../shared/constants/LOGIN_CONSTANTS';
import { fieldsOf, textOf, type AnswerFields } from '../../shared/utilities/answerFields';

type Refusal = Pick<HttpError, 'response'> | null | undefined;

/** What the back end says of a refused request. */
export const getErrorPayload = (error: Refusal): AnswerFields => fieldsOf(error?.response);

/** The back end has ended the login, or never knew it. */
export const isUnknownLogin = ({ status, response }: HttpError): boolean =>
  status === 401 || Boolean(fieldsOf(response).unauthorized);

export const TRY_LATER = 'Something went wrong. Try again later!';

/** The same in words for the person; `texts` has others for some of the back end's own. */
export const loginErrorMessage = (
  error: Refusal,
  texts: Readonly<Record<string, string>> = {},
  otherwise: string = LOGIN_CONSTANTS.ERROR_MSG,
): string => {
  const { message, error: cause } = getErrorPayload(error);
  const text = textOf(message || cause);
  return texts[text] || text || otherwise;
};
