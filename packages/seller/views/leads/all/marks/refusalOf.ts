import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { MARKS } from './MARKS';

const UNAUTHORIZED = 401;

/** Why something failed, in the back end's own words if it has any. */
export const refusalOf = ({ status, response }: Pick<HttpError, 'status' | 'response'>): string => {
  const { error, errors } = fieldsOf(response);
  return textOf(status === UNAUTHORIZED ? error : [errors].flat()[0]) || MARKS.SUPPORT_MSG;
};
