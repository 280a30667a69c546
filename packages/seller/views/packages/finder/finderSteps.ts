import type { Answers } from '../owner/finderAnswers';
import type { FinderQuestion } from './finderActions';

/** What the questions are about, in their order: for who sells, and again for who lets. */
export const headerIconsKey = [
  'time',
  'reason',
  'patience',
  'experience',
  'look',
  'visits',
  'seekers',
  'wishes',
] as const;

export type HeaderKey = (typeof headerIconsKey)[number];

const [FIRST, SECOND, , , SNAPSHOTS] = headerIconsKey;

export const keyOfQuestion = ({ id }: FinderQuestion): HeaderKey =>
  headerIconsKey[(id - 1) % headerIconsKey.length] ?? FIRST;

/** It is answered by how a listing looks. */
export const hasSnapshots = (question: FinderQuestion): boolean => keyOfQuestion(question) === SNAPSHOTS;

/** Of two questions the first answer leaves one, or none. */
const AFTER_FIRST: Readonly<Record<string, number>> = { 1: 1, 28: 1, 2: 2, 29: 2 };

/** Which question comes after this one. Without an answer it stays. */
export const getNextQuestionIndex = (
  questionKey: HeaderKey | '',
  optionId: number | string | undefined,
  index: number,
): number => {
  if (!questionKey || !optionId) return index;
  if (questionKey === FIRST) return index + (AFTER_FIRST[optionId] ?? 3);
  return index + (questionKey === SECOND ? 2 : 1);
};

const nextAfter = (questions: readonly FinderQuestion[], answers: Answers, index: number): number => {
  const question = questions[index];
  return question ? getNextQuestionIndex(keyOfQuestion(question), answers[question.id], index) : index;
};

/** Which question was asked before this one. */
export const getPreviousQuestionIndex = (
  questions: readonly FinderQuestion[],
  answers: Answers,
  index: number,
): number => {
  let at = 0;
  for (;;) {
    const next = nextAfter(questions, answers, at);
    if (next === at || next >= index) return at;
    at = next;
  }
};

const LETTING_FROM = 9;

/** Those for who sells, or for who lets. */
export const questionsFor = (
  questions: readonly FinderQuestion[],
  isRent: boolean,
): readonly FinderQuestion[] => questions.filter(({ id }) => id >= LETTING_FROM === isRent);

const DASH_SEPARATOR = ' - ';

/** What a question is about, and the question itself. */
export const splitHeaderTexts = (text: string, separator = DASH_SEPARATOR): readonly string[] =>
  text.split(separator);
