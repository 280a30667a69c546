import { map } from 'rxjs';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Refused } from '../shared/Refused';

/** Throws when it isn't one, or says nothing. */
export const recordIn = (data: unknown): AnswerFields => {
  if (isEmpty(data) || typeof data !== 'object' || Array.isArray(data)) throw new Refused('no data');
  return fieldsOf(data);
};

/** The record that an answer holds. One that holds none is a failure, and nothing is broken. */
export const answeredData = map(({ response }: { response: unknown }) => ({
  response: recordIn(fieldsOf(response).data),
}));

/** Rupees, as a number or as text; null for who has none. Throws at anything else: what isn't known isn't nothing. */
export const sumOf = (value: unknown): number => {
  const sum = typeof value === 'string' && value.trim() ? Number(value) : (value ?? 0);
  if (typeof sum !== 'number' || Number.isNaN(sum)) throw new Refused('no sum');
  return sum;
};
