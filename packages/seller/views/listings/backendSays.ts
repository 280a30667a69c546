import type { HttpError } from '@tavreno/common/platform/httpRequest';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** Why the back end has refused, in its own words. Empty when it hasn't spoken: a lost connection, say. */
export const backendSays = ({ response }: Pick<HttpError, 'response'>): string => {
  const { apiErrors, message, error } = fieldsOf(response);
  const { display_phrase: phrase, displayPhrase } = fieldsOf(apiErrors);
  return [phrase, displayPhrase, message, error].map(textOf).find(Boolean) ?? '';
};
