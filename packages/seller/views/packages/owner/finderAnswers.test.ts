/*
 * Checks the pure functions that decide whether an owner may go on from a question, which answers
 * survive a changed first one, and how answers are joined into one list or one string.
 */
import {
  concatAnswerList,
  isOptionSelected,
  mergeMultipleOptions,
  parseAnswerListChoice,
} from './finderAnswers';

/**
 * A page other than the first, so the rows below reach the rule about answers unless they set the
 * page back to 0.
 */
const nothing = { screenIndex: 3, hasFreeListings: true, multipleChoiceList: [] };

test.each([
  ['no listing is chosen', { ...nothing, screenIndex: 0 }, false],
  ['there is none to choose', { ...nothing, screenIndex: 0, hasFreeListings: false }, true],
  ['one answer is given', { ...nothing, questionId: 3, answer: 5 }, true],
  ['several are wanted', { ...nothing, questionId: '16', answer: 5 }, false],
  ['several are given', { ...nothing, questionId: 8, multipleChoiceList: [{ optionId: 4 }] }, true],
])('when %s one can go on: %p', (_case, state, canGoOn) => {
  expect(isOptionSelected(state)).toBe(canGoOn);
});

test.each([
  [1, 1, ['1', '2', '10', '11']],
  [1, 2, ['1', '3', '10', '11']],
  [9, 30, ['1', '2', '3']],
  [4, 1, ['1', '2', '3', '10', '11']],
])('after question %d with option %d these answers count', (question, option, left) => {
  // Question 1 with option 1 leaves out only '3', and question 9 with option 30 leaves out both
  // '10' and '11'. Question 4 isn't a first question, so nothing goes.
  const answers = { 1: 1, 2: 5, 3: 6, 10: 7, 11: 8 };
  expect(Object.keys(parseAnswerListChoice(answers, question, option))).toEqual(left);
});

test('all answers are sent in one list', () => {
  const choices = [
    { questionId: 8, optionId: 4 },
    { questionId: 8, optionId: 7 },
  ];
  expect(concatAnswerList({ 1: '2' }, choices, 'a garden', 7)).toEqual([
    { questionId: 1, optionId: 2 },
    { questionId: 8, optionId: 4 },
    { questionId: 8, optionId: 7, otherDetails: 'a garden' },
  ]);
  expect(concatAnswerList({ 1: 2 }, [], '', 7)).toEqual([]);
  expect([
    mergeMultipleOptions(choices, 12),
    mergeMultipleOptions(choices),
    mergeMultipleOptions([], 12),
  ]).toEqual(['4,7,12', '4,7', '']);
});
