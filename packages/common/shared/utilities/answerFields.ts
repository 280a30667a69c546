// What an answer of the back end says, field by field: one that is missing, or isn't what it should be, reads as empty.

export type AnswerFields = Readonly<Record<string, unknown>>;

export const fieldsOf = (value: unknown): AnswerFields =>
  typeof value === 'object' && value !== null ? (value as AnswerFields) : {};

export const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

/** Also one that comes as a text. */
export const numberIn = (value: unknown): number | undefined => {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

export const numberOf = (value: unknown): number => numberIn(value) ?? 0;

/** Throws when there is no list: then the answer is none, and whoever asked is told so. */
export const recordsOf = (value: unknown): AnswerFields[] => {
  if (!Array.isArray(value)) throw new Error('The answer has no list');
  return value.map(fieldsOf);
};
