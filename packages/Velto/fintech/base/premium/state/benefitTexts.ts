import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** What a plan brings, in words. The back end lists records, or texts alone. */
export const benefitTextsOf = (benefits: unknown): string[] =>
  (Array.isArray(benefits) ? (benefits as unknown[]) : [])
    .map((benefit) => {
      const { mobileText, text } = fieldsOf(benefit);
      return textOf(benefit) || textOf(mobileText) || textOf(text);
    })
    .filter(Boolean);
