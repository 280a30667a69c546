/*
 * Builds a survey from two sources: its texts from JSON in the entry's value, its choices from the
 * options.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

export interface UserSurvey {
  /**
   * Only options of type select get here, in their given order; anything but an array gives an
   * empty list.
   */
  options: { text: string; id: unknown }[];
  title?: string;
  question?: string;
  message?: string;
}

/**
 * Broken JSON costs the texts but not the choices, since the caller gets an empty object instead
 * of an exception.
 */
const parsed = (json: unknown): unknown => {
  try {
    return JSON.parse(textOf(json) || '{}');
  } catch {
    return {};
  }
};

/** The survey's texts come from the configuration, what can be answered from the survey itself. */
export const parseUserSurveyData = (entry: unknown = {}, options: unknown = []): UserSurvey => {
  const { title, question, message } = fieldsOf(parsed(fieldsOf(entry).value));
  return {
    options: (Array.isArray(options) ? options : [])
      .map(fieldsOf)
      .filter(({ type }) => type === 'select')
      .map(({ option_text, id }) => ({ text: textOf(option_text), id })),
    title: textOf(title),
    question: textOf(question),
    message: textOf(message),
  };
};
