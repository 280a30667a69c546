import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { Id } from '../state/planTypes';

/** What somebody is offered who left without paying. */
export interface DropOffOffer {
  /** In per cent. */
  readonly discount: number;
  /** How long it holds, in minutes. */
  readonly validFor: number;
}

const MINUTES = 15;

/** Without a discount there is nothing to offer. */
export const readDropOffOffer = (data: unknown): DropOffOffer | undefined => {
  const { discount, validFor } = fieldsOf(data);
  const percent = Number(discount);
  if (!(percent > 0) || percent > 100) return undefined;
  return { discount: percent, validFor: Number(validFor) > 0 ? Number(validFor) : MINUTES };
};

export interface SurveyOption {
  readonly id: Id;
  readonly text: string;
  readonly type: string;
}

/** Why somebody may have left: the options alone, or with the question. */
export const readSurvey = (data: unknown): { question: string; options: readonly SurveyOption[] } => {
  const { question, options } = Array.isArray(data) ? { question: '', options: data } : fieldsOf(data);
  return {
    question: textOf(question),
    options: recordsOf(options).flatMap(({ id, text, type }, index) => {
      const shown = textOf(text).trim();
      return shown ? [{ id: (id as Id | undefined) ?? index, text: shown, type: textOf(type) }] : [];
    }),
  };
};

export const isPriceIssue = (optionText: string): boolean => optionText.includes('expensive');
export const isTechnicalIssue = (optionText: string): boolean => optionText.includes('technical');
/** An answer in one's own words. */
export const isTypeText = (optionType: string): boolean => optionType === 'text';
