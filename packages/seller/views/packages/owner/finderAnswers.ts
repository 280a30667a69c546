import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';

type Id = number | string;

/** What an owner has answered on the way to the package that suits them: the options by the questions’ ids. */
export type Answers = Readonly<Record<string, Id>>;

export interface Choice {
  readonly questionId?: Id;
  readonly optionId: Id;
  readonly [field: string]: unknown;
}

/** Those that take several answers: for who sells, and for who lets. */
const MULTIPLE_CHOICES = [8, 16];

export const isMultipleChoice = (questionId: Id | undefined): boolean =>
  MULTIPLE_CHOICES.includes(Number(questionId));

/** Whether there is an answer to go on with. On the first page it is the listing. */
export const isOptionSelected = ({
  screenIndex,
  hasFreeListings,
  selectedListing,
  answer,
  questionId,
  multipleChoiceList,
}: {
  screenIndex: number;
  hasFreeListings: boolean;
  selectedListing?: unknown;
  answer?: Id;
  questionId?: Id;
  multipleChoiceList: readonly Choice[];
}): boolean => {
  if (screenIndex === 0) return !hasFreeListings || !isEmpty(selectedListing);
  return isMultipleChoice(questionId) ? multipleChoiceList.length > 0 : answer !== undefined && answer !== '';
};

const FIRST_QUESTIONS = [1, 9];

/** Which later questions an answer to the first leaves out, by the option: the one for who sells, and for who lets. */
const LEFT_OUT: Readonly<Record<string, readonly (readonly [sale: string, rent: string])[]>> = (() => {
  const [second, third] = [['2', '10'] as const, ['3', '11'] as const];
  const [one, two, three] = [[third], [second], [third, second]];
  return { 1: one, 28: one, 2: two, 29: two, 3: three, 30: three };
})();

/** The answers that still count after this one. */
export const parseAnswerListChoice = (
  answers: Answers,
  questionId: Id,
  optionId: Id,
  isRent = Number(questionId) === FIRST_QUESTIONS[1],
): Answers => {
  if (!FIRST_QUESTIONS.includes(Number(questionId))) return answers;
  const dropped = (LEFT_OUT[optionId] ?? []).map(([sale, rent]) => (isRent ? rent : sale));
  return Object.fromEntries(Object.entries(answers).filter(([id]) => !dropped.includes(id)));
};

/** All answers in one list. The option "other" comes with what was typed. Empty while some are missing. */
export const concatAnswerList = (
  answers: Answers,
  multipleChoiceList: readonly Choice[],
  otherDetails: string,
  otherOptionId: Id,
): readonly Choice[] => {
  if (isEmpty(answers) || !multipleChoiceList.length) return [];
  return [
    ...Object.entries(answers).map(([questionId, optionId]) => ({
      questionId: Number(questionId),
      optionId: Number(optionId),
    })),
    ...multipleChoiceList.map((choice) =>
      choice.optionId === otherOptionId ? { ...choice, otherDetails } : choice,
    ),
  ];
};

/** 4,7,12 */
export const mergeMultipleOptions = (choices: readonly Choice[], extraId: Id = ''): string =>
  choices.length
    ? [...choices.map(({ optionId }) => optionId), extraId].filter((id) => id !== '').join(',')
    : '';
