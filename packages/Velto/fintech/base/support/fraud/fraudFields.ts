import { fromDayMonthYear } from '@tavreno/common/shared/dates/dateTexts';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import type { FormInputProps } from '@tavreno/common/ui/fields/FormInput';

interface Question extends Pick<
  FormInputProps,
  'type' | 'keyboardType' | 'maxlength' | 'onlyNumber' | 'onlyPrice'
> {
  /** Under which the answer is sent. */
  readonly name: string;
  readonly placeholder: string;
  /** What is wrong with an answer that can't be right. */
  readonly errorText: string;
  /** In place of the rule of its type. */
  readonly isRight?: (answer: string) => boolean;
}

/** A day of the calendar that has come. */
const isPastDay = (text: string): boolean => {
  const [, day] = /^(\d{1,2})\D\d{1,2}\D\d{4}$/.exec(text) ?? [];
  const date = fromDayMonthYear(text);
  return date.getDate() === Number(day) && date.getTime() <= Date.now();
};

/** What the report asks for in a line each. */
export const FRAUD_FIELDS: readonly Question[] = [
  { name: 'name', placeholder: 'Your name', type: 'name', errorText: 'Please enter a valid name' },
  { name: 'phone', placeholder: 'Phone number', type: 'tel', errorText: 'Please enter a valid phone number' },
  {
    name: 'email',
    placeholder: 'Email address',
    type: 'mail',
    errorText: 'Please enter a valid email address',
  },
  {
    name: 'cardLastDigits',
    placeholder: 'Last 4 digits of the card',
    keyboardType: 'number-pad',
    maxlength: 4,
    onlyNumber: true,
    errorText: 'Please enter 4 digits',
    isRight: (answer) => /^\d{4}$/.test(answer),
  },
  { name: 'amount', placeholder: 'Amount', type: 'price', errorText: 'Please enter a valid amount' },
  {
    name: 'transactionDate',
    placeholder: 'Day of the payment (DD/MM/YYYY)',
    keyboardType: 'numbers-and-punctuation',
    maxlength: 10,
    errorText: 'Please enter a day such as 05/01/2026',
    isRight: isPastDay,
  },
];

export const isAnswerRight = ({ type, isRight }: Question, answer: string): boolean =>
  isRight ? isRight(answer) : validationMap(type)(answer, '+91');
