/*
 * Keeps the questions for owners, their choices so far and whether the form is shown. The raw
 * answer of the back end is turned into typed questions here, before it reaches the state, so
 * readers needn't check it again.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import {
  selectOption,
  setProfileQuestions,
  shouldShowForm,
  type OwnerQuestion,
  type QuestionAnswer,
} from './ownerQuestionsActions';

interface OwnerQuestionsState {
  isFormShown: boolean;
  questions: readonly OwnerQuestion[];
  /** One choice for each question, in the order in which they were made. */
  optionSelected: readonly QuestionAnswer[];
}

const start: OwnerQuestionsState = { isFormShown: false, questions: [], optionSelected: [] };

/**
 * Tests the type and not the truth of the value, so an id of 0 is valid.
 */
const isId = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

/**
 * Serves questions and their options alike, as both have an id and a text; entries without either
 * are dropped.
 */
const entriesOf = (value: unknown) =>
  (Array.isArray(value) ? value : []).map(fieldsOf).flatMap(({ id, text, options }) => {
    return isId(id) && textOf(text) ? [{ id, text: textOf(text), options }] : [];
  });

/** A question that nobody could answer is none. */
const questionsOf = (answer: unknown): OwnerQuestion[] =>
  entriesOf(answer)
    .map(({ options, ...question }) => ({
      ...question,
      options: entriesOf(options).map(({ id, text }) => ({ id, text })),
    }))
    .filter(({ options }) => options.length > 0);

/** What we ask owners on their profile, until they have told. */
export const ownerQuestions: Slice<OwnerQuestionsState> = {
  reducer: createImmutableReducer<OwnerQuestionsState>(start, (on) => {
    // False clears the questions and choices too, not just the flag.
    on(shouldShowForm, (state, isFormShown) => (isFormShown ? { ...state, isFormShown } : start));
    on(setProfileQuestions, (state, answer) => ({ ...state, questions: questionsOf(answer) }));
    // The older choice is removed and the new one goes last: answering 11, 12 and then 11 again
    // leaves 12, 11.
    on(selectOption, (state, chosen) => ({
      ...state,
      optionSelected: [...state.optionSelected.filter(({ qId }) => qId !== chosen.qId), chosen],
    }));
  }),
  onSignOut: 'clear',
};
