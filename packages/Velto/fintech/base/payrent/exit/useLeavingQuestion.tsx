/*
 * Decides what happens when a payer presses back: a wheel, a survey, a plain question or nothing
 * but leaving. The hook reads the store at the moment of the press, takes the first case that fits
 * and opens at most one sheet. Each sheet gets callbacks that close the modal, and those that
 * leave hand goBack to hideModal. Only the survey has to wait for an answer, so it alone needs a
 * guard against a second press and a fallback when it fails.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { delayedPromise } from '@tavreno/common/shared/utilities/selfClearTimeout';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { ExitIntentActions } from '../offers/ExitIntentActions';
import { ExitIntentSelectors } from '../offers/ExitIntentSelectors';
import { surveyActions } from '../profile/surveyActions';
import { parseUserSurveyData } from '../setup/parseUserSurveyData';
import { POCSelectors } from '../state/POCSelectors';
import { getExitFeedbackOptions } from '../support/exitFeedback';
import { fetchExitFeedbackOptions } from '../support/supportActions';
import { getOfferAmount } from './exitOffer';
import { RentPayExitFeedback } from './RentPayExitFeedback';
import { SpinWheelSheet } from './SpinWheelSheet';
import { UserSurveySheet } from './UserSurveySheet';

type SuiteStore = Pick<Store<SuiteState>, 'dispatch' | 'getState'>;

const MONTH = 30 * 24 * 60 * 60 * 1000;
/** Nobody who leaves waits longer for a question. */
const PATIENCE = 1500;

/**
 * Wrapped so that a press event given to the callback never reaches hideModal, whose argument is
 * what to do after closing.
 */
const stay = (): void => hideModal();

/**
 * Due when more than 30 days have passed since it was last shown. Without a stored time the 0
 * counts from 1970, so a first survey is due at once.
 */
const isSurveyDue = (state: SuiteState): boolean =>
  Boolean(getIsLoggedIn(state)) &&
  Date.now() - (POCSelectors.getLastShownUserSurveyModal(state) ?? 0) > MONTH;

const offerWheel = ({ dispatch }: SuiteStore, goBack: () => void): void => {
  dispatch(ExitIntentActions.setExitIntentCurrentSession());
  dispatch(ExitIntentActions.incrementSessionShown());
  dispatch(ExitIntentActions.setExitIntentModalVisibility(true));
  // Clearing the data also ends the timer in exitOfferEpics, so no toast about an expired discount
  // follows somebody who has left. Staying clears nothing, and a won offer keeps running.
  const exit = (): void => {
    dispatch(ExitIntentActions.clearExitIntentData());
    hideModal(goBack);
  };
  showPocModal({
    renderedComponent: () => <SpinWheelSheet onExit={exit} onStay={stay} />,
    onModalClose: () => dispatch(ExitIntentActions.setExitIntentModalVisibility(false)),
  });
};

/** Rejects when there is nothing to ask, or when that takes too long. */
const showUserSurvey = async ({ dispatch }: SuiteStore, goBack: () => void): Promise<void> => {
  // Loses the race if the answer comes within 1500 ms. Its later rejection does no harm then,
  // because Promise.race has already attached a handler to it.
  const late = delayedPromise(PATIENCE).then(() => Promise.reject(new Error('The survey is late')));
  const answer = await Promise.race([
    createPromiseDispatch(surveyActions.fetchUserSurveyOptions, dispatch, {}),
    late,
  ]);
  const { question, options } = fieldsOf(answer);
  const survey = parseUserSurveyData(question, options);
  if (!survey.options.length) throw new Error('There is nothing to choose');
  // Noted only once there is something to show, so a late, failed or empty survey stays due for
  // the next time. An answer is not needed: showing it is enough to start the month.
  dispatch(surveyActions.setLastShownUserSurveyModal(Date.now()));
  showPocModal({
    renderedComponent: () => (
      <UserSurveySheet
        goBack={() => hideModal(goBack)}
        id={fieldsOf(question).id}
        onCloseModal={stay}
        survey={survey}
      />
    ),
  });
};

const askWhetherToLeave = ({ getState }: SuiteStore, goBack: () => void): void =>
  showPocModal({
    renderedComponent: () => (
      <RentPayExitFeedback
        dark
        disableFeedback={!getIsLoggedIn(getState())}
        goBack={() => hideModal(goBack)}
        onClose={stay}
        source="pay_rent"
      />
    ),
  });

/**
 * Asks one thing at most before a payer leaves a payment, and goes back unless they stay: a guest gets the wheel, others
 * the survey once a month, or else the question whether they mean it. Who has typed nothing leaves at once.
 */
export const useLeavingQuestion = (): ((goBack: () => void) => void) => {
  const store = useStore<SuiteState>();
  // A ref and not state, because a second press may come before any render and must see the new
  // value.
  const isAsking = useRef(false);

  // The reasons to choose from are there by then.
  useEffect(() => {
    if (!getExitFeedbackOptions()) store.dispatch(fetchExitFeedbackOptions());
  }, [store]);

  return (goBack) => {
    const state = store.getState();
    if (isAsking.current) return;
    // Comes before the check of the amount, so whoever is eligible gets the wheel even with
    // nothing typed. An offer of 0 falls through to the other cases, as a wheel would have nothing
    // to give.
    if (ExitIntentSelectors.getIsExitIntentEligible(state) && getOfferAmount(state) > 0) {
      offerWheel(store, goBack);
      return;
    }
    if (!POCSelectors.getAmount(state)) {
      goBack();
      return;
    }
    if (!isSurveyDue(state)) {
      askWhetherToLeave(store, goBack);
      return;
    }
    isAsking.current = true;
    showUserSurvey(store, goBack)
      .catch(() => askWhetherToLeave(store, goBack))
      .finally(() => {
        isAsking.current = false;
      });
  };
};
