// What an answer of the back end says, field by field: one that is missing, or isn't what it should be, reads as empty.

export type AnswerFields = Readonly<Record<string, unknown>>;

export const fieldsOf = (value: unknown): AnswerFields =>
  typeof value === 'object' && value !== null ? (value as AnswerFields) : {};

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

export const numberOf = (value: unknown): number => (typeof value === 'number' ? value : 0);

/** Throws when there is no list: then the answer is none, and whoever asked is told so. */
export const recordsOf = (value: unknown): AnswerFields[] => {
  if (!Array.isArray(value)) throw new Error('The answer has no list');
  return value.map(fieldsOf);
};
