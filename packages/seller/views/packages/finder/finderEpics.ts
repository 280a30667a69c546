/*
 * Fetches the finder's questions and then the recommendation, and turns each raw answer into an
 * action for the store. Both requests build on the same state: the questions kept from the first
 * supply the option id that the second sends along with the owner's answers. Neither trusts the
 * shape of what comes back, so fields are read and converted one at a time before an action is
 * made.
 */
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { concatAnswerList } from '../owner/finderAnswers';
import { packageUrls } from '../packageUrls';
import { FINDER_TEXTS } from './FINDER_TEXTS';
import {
  fetchQuestionList,
  fetchRecommendedPackage,
  questionListFailed,
  setErrorMessage,
  setQuestionList,
  setRecommendedPackage,
  type FinderQuestion,
} from './finderActions';
import { OTHER_OPTION } from './OptionIcon';

/**
 * Builds each question anew from id, question and optionList alone, so other fields of the answer
 * never reach the store.
 */
const readQuestions = (answer: unknown): readonly FinderQuestion[] =>
  recordsIn(fieldsOf(fieldsOf(answer).data).questions).map(({ id, question, optionList }) => ({
    id: numberOf(id),
    question: textOf(question),
    optionList: recordsIn(optionList).map((one) => ({
      id: numberOf(one.id),
      option: textOf(one.option),
      imgKey: textOf(one.imgKey),
    })),
  }));

/** Each leads to the next: where one can’t be asked or answered, nobody gets to the end. */
const canBeAnswered = ({ id, question, optionList }: FinderQuestion): boolean =>
  Boolean(id && question) && optionList.some((one) => one.id && one.option);

const questionsEpic = sellerRequest({
  on: fetchQuestionList,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(packageUrls.finderQuestions(), loginHeader(state)),
  done: (answer: unknown) => {
    const data = readQuestions(answer);
    // A single question that can't be answered rejects the whole list. The length is checked first
    // because every() is true for an empty list, which would otherwise count as success.
    return data.length && data.every(canBeAnswered) ? setQuestionList({ data }) : questionListFailed();
  },
  failed: () => questionListFailed(),
});

const answersIn = ({ ownerRecommendations: finder }: SellerState) => {
  // Looks for the option that carries the OTHER_OPTION picture key and is among the picked ones.
  // If it wasn't picked, an empty string goes to concatAnswerList in place of its id, even when
  // text was typed.
  const other = finder.questionList
    .flatMap(({ optionList }) => optionList)
    .find(
      ({ id, imgKey }) =>
        imgKey === OTHER_OPTION && finder.multipleChoiceList.some((one) => one.optionId === id),
    );
  return {
    listingId: finder.selectedListing?.id,
    service: finder.selectedListing?.service,
    answers: concatAnswerList(
      finder.answersList,
      finder.multipleChoiceList,
      finder.otherService.trim(),
      other?.id ?? '',
    ),
  };
};

const recommendationEpic = sellerRequest({
  on: fetchRecommendedPackage,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.post(packageUrls.finderRecommendation(), answersIn(state), loginHeader(state)),
  done: (answer: unknown) => {
    const { data } = fieldsOf(answer);
    const packageId = wordOf(fieldsOf(data).packageId);
    if (packageId) return setRecommendedPackage({ packageId });
    // An answer without data counts as a failure, whereas data without a package id means that
    // nothing suited these answers.
    return setErrorMessage(data === undefined ? FINDER_TEXTS.FAILED : FINDER_TEXTS.NONE_FOUND);
  },
  failed: () => setErrorMessage(FINDER_TEXTS.FAILED),
});

export const finderEpics: readonly AppEpic<SellerState>[] = [questionsEpic, recommendationEpic];
