/*
 * Turns one question as sent into the shape the survey shows.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

interface SurveyQuestion {
  id: string;
  question: string;
  /** None, when the answer is in one's own words. */
  options: readonly { value: string; optionId: number | string }[];
}

/**
 * A question_id of 81 becomes '81', while an option id of 813 stays a number. Options whose id is
 * neither number nor string are dropped, and a missing question_id gives ''.
 */
export const surveyQuestionOf = (sent: AnswerFields | undefined): SurveyQuestion => {
  const { question_id: id, question, options } = fieldsOf(sent);
  return {
    id: String(id ?? ''),
    question: textOf(question),
    options: recordsIn(options).flatMap(({ id: optionId, value }) =>
      typeof optionId === 'number' || typeof optionId === 'string'
        ? [{ optionId, value: textOf(value) }]
        : [],
    ),
  };
};
