import type { AnswerFields } from '../../shared/utilities/answerFields';

/** A question: our own spelling, or the back end's. */
export interface FaqItem extends AnswerFields {
  readonly id?: number | string;
  readonly qus?: string;
  readonly ans?: string;
  readonly question?: string;
  readonly answer?: string;
}
