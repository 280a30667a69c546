/*
 * Writes the numbers of the payer's plan into the terms and questions, which arrive as templates
 * with names in braces. Both exported functions build their own table of values, run each text
 * through fill and return new objects, so the templates can be filled again when the plan changes.
 */
import { addDays } from '@tavreno/common/shared/dates/buildDates';
import { formattedDate } from '@tavreno/common/shared/dates/formatDate';
import { formatPriceInWords } from '@tavreno/common/shared/format/formatPriceInWords';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SubscriptionDetails } from './DuruvoZivoActions';

/**
 * A value that is undefined is written as empty text, but a name in braces that isn't in the table
 * stays as it stands.
 */
type Values = Readonly<Record<string, number | string | undefined>>;

/** Off every fee by itself. */
const COIN_DISCOUNT = 20;
/**
 * In days, so dates drift from the calendar: 6 months are 180 days, and 17 December leads to 15
 * June.
 */
const MONTH = 30;

/** Puts each value wherever its name stands in braces. */
const fill = (template: unknown, values: Values): string =>
  Object.entries(values).reduce(
    (text, [name, value = '']) => text.replaceAll(`{${name}}`, () => String(value)),
    textOf(template),
  );

/**
 * Terms without a proper list of sections give an empty list, not an error.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

export interface SubscriptionTerms extends AnswerFields {
  readonly title: string;
  readonly header: string;
  readonly footer: string;
  readonly button: string;
  readonly tnCsDesc: readonly {
    readonly header: string;
    readonly text: string | readonly string[];
  }[];
}

/** The terms of this plan. */
export const getDuruvoZivoTncWithValue = (
  { displayPrice, validityInMonths, maxQuotaTimes, discount }: SubscriptionDetails,
  template: AnswerFields,
): SubscriptionTerms => {
  const write = (text: unknown): string =>
    fill(text, {
      Price: displayPrice,
      PriceInWords: formatPriceInWords(displayPrice),
      ValidityInMonths: validityInMonths,
      MaxQuotaTimes: maxQuotaTimes,
      Discount: discount,
    });
  // The template is spread first so that its other fields survive and the filled texts replace the
  // raw ones.
  return {
    ...template,
    title: write(template.title),
    header: write(template.header),
    footer: write(template.footer),
    button: write(template.button),
    tnCsDesc: listOf(template.tnCsDesc)
      .map(fieldsOf)
      .map((section) => ({
        ...section,
        header: write(section.header),
        text: Array.isArray(section.text) ? section.text.map(write) : write(section.text),
      })),
  };
};

/** The questions about this plan. The other fields of an entry pass through. */
export const getDuruvoZivoFaqsWithValue = (
  { maxQuotaTimes, validityInMonths = 0, discount = 0 }: SubscriptionDetails,
  faqs?: readonly AnswerFields[],
) => {
  // Read once, so that both dates count from the same moment even around midnight.
  const today = Date.now();
  const dayOf = (time: Date | number): string => formattedDate(time, false, true);
  const write = (text: unknown): string =>
    fill(text, {
      MaxQuotaTimes: maxQuotaTimes,
      ValidityInMonths: validityInMonths,
      CurrentDate: dayOf(today),
      EndDate: dayOf(addDays(today, MONTH * validityInMonths)),
      CoinDiscount: COIN_DISCOUNT,
      DuruvoZivoDiscount: discount,
      TotalDiscount: COIN_DISCOUNT + discount,
    });
  return faqs?.map((faq) => ({ ...faq, question: write(faq.question), answer: write(faq.answer) }));
};
