import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** Comes as a text, and is none. */
const AMENITIES = 'EligibleAmenitiesConfigV2';

const readValue = (name: string, { value_type: type, value }: AnswerFields): unknown => {
  if (type === 'JSON' || (type === 'TEXT' && name === AMENITIES)) return JSON.parse(textOf(value) || '{}');
  return type === 'TEXT' ? textOf(value) : undefined;
};

/** Each entry under its own name, which begins with a small letter here. Throws when one can’t be read. */
export const parseOwnerConfig = (answer: unknown): AnswerFields => {
  const { data } = fieldsOf(answer);
  const entries = (Array.isArray(data) ? data : []).map(fieldsOf).flatMap((entry) => {
    const name = textOf(fieldsOf(entry.config_mapping).config_name);
    const value = name && readValue(name, entry);
    return value === undefined || !name ? [] : [[name.charAt(0).toLowerCase() + name.slice(1), value]];
  });
  return Object.fromEntries(entries) as AnswerFields;
};
