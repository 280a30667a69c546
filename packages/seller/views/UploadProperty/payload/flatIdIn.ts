import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** The number of a listing that has been created. */
export const flatIdIn = (response: AnswerFields): number | string | undefined => {
  const { flat_id: id } = fieldsOf(fieldsOf(response.data).response);
  return typeof id === 'number' || typeof id === 'string' ? id || undefined : undefined;
};
