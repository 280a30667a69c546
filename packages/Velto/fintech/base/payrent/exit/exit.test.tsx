/*
 * Runs the leaving question against a real store and its epics, with the modal replaced by a list
 * of the options it was opened with. A test starts the store, calls the hook's function through
 * pressBack, and draws the latest sheet when it wants to press something in it. Fake timers stand
 * for all waiting, so the survey's patience and the offer's minutes pass at once. The last two
 * tests check the helpers of spinUtils alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { filter, ignoreElements, tap } from 'rxjs';
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { setPocModalRef } from '../../shared/modalRefs';
import type { SuiteState } from '../../shared/state/SuiteState';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import type { PocModalOptions } from '../modal/POC_DEFAULT_VALUES';
import { ExitIntentSelectors } from '../offers/ExitIntentSelectors';
import { updateInputValue } from '../state/POCActions';
import { startPayRent } from '../testKit/startPayRent';
import { exitOfferEpics } from './exitOfferEpics';
import { surveyEpics } from './surveyEpics';
import { getRemainingWidth, randomizeArrayIndices } from './spinUtils';
import { useLeavingQuestion } from './useLeavingQuestion';

/**
 * The async variant also lets promises settle between timers, which the survey's race and its
 * fallback need; act applies the renders that follow.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Sets no duration, so getOfferTime falls back to its five minutes, which the waits in the wheel
 * test count on.
 */
const CONFIG = { Discount: { LimitedTimeOffer: { maxLimit: 2, discount: { value: 100 } } } };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Starts as a logged-in payer with an amount typed, the case in which the survey is due. A slow
 * value above 0 makes the requests answer with a 500 only after that many milliseconds.
 */
const start = async ({ isGuest = false, amount = '20,000', slow = 0 } = {}) => {
  const toasts: unknown[] = [];
  // Records the message of each toast and emits nothing itself; without ignoreElements the toast
  // action would be dispatched again, without end.
  const listen: AppEpic<SuiteState> = (actions) =>
    actions.pipe(
      filter(({ type }) => type === SHOW_NEW_TOAST),
      tap(({ payload }) => toasts.push(fieldsOf(payload).message)),
      ignoreElements(),
    );
  const store = await startPayRent({
    epics: [...exitOfferEpics, ...surveyEpics, listen],
    instead: slow
      ? () => new Promise((resolve) => void setTimeout(() => resolve({ status: 500 }), slow))
      : undefined,
  });
  if (isGuest) store.dispatch(unsetUserData());
  store.dispatch(PocConfigActions.fetchConfigGroupsSuccess(CONFIG));
  store.dispatch(updateInputValue({ component: 'amount', value: amount, isValid: true }));

  const sheets: PocModalOptions[] = [];
  // Stands in for the modal: opening only records the options, and closing runs its callback at
  // once, so goBack can be counted right after a press.
  setPocModalRef({
    openModal: (options: PocModalOptions) => void sheets.push(options),
    closeModal: (whenGone?: () => void) => whenGone?.(),
  });
  const goBack = jest.fn();
  // Replaced at each render of Page, so pressBack uses the function from the latest one.
  let leave: ReturnType<typeof useLeavingQuestion> = () => {};
  const Page = () => {
    leave = useLeavingQuestion();
    return null;
  };
  const draw = (element: ReactElement) => render(<Provider store={store.redux}>{element}</Provider>);
  draw(<Page />);
  return {
    ...store,
    toasts,
    goBack,
    sheets,
    pressBack: () => leave(goBack),
    drawSheet: () => draw(<>{sheets.at(-1)?.renderedComponent()}</>),
  };
};

test('a guest gets the wheel once, and what it wins runs out', async () => {
  const { pressBack, drawSheet, sheets, goBack, getState, toasts } = await start({
    isGuest: true,
    amount: '',
  });
  pressBack();
  drawSheet();
  fireEvent.press(screen.getByTestId('spinWheelGo'));
  await wait(4000);
  expect(screen.getByText('₹100 OFF')).toBeOnTheScreen();
  expect(ExitIntentSelectors.getDiscountEligibility(getState())).toBe(true);
  // The win falls within the first 4 seconds, so the offer ends between 300 and 304 seconds. At
  // 244 seconds it still holds; the last minute brings the clock to 304, past the end in either
  // case.
  await wait(4 * 60_000);
  expect(ExitIntentSelectors.getDiscountEligibility(getState())).toBe(true);
  expect(toasts).toEqual([]);
  await wait(60_000);
  expect(ExitIntentSelectors.getDiscountEligibility(getState())).toBe(false);
  expect(toasts).toEqual(['₹100 OFF expired']);

  // The wheel is not offered again, so the empty amount decides: goBack runs directly and no
  // second sheet opens.
  pressBack();
  expect([sheets.length, goBack.mock.calls.length]).toEqual([1, 1]);
});

test('others get the survey once a month, and else the question whether they mean it', async () => {
  const { pressBack, drawSheet, sheets, goBack } = await start();
  pressBack();
  // Comes while the survey is still being fetched; isAsking swallows it, hence one sheet and not
  // two.
  pressBack();
  await wait(1000);
  expect(sheets).toHaveLength(1);
  const survey = drawSheet();
  expect(screen.getByText('Before you go')).toBeOnTheScreen();
  survey.unmount();

  // Showing the survey has recorded the time, so it is no longer due and the plain question
  // follows.
  pressBack();
  await wait(1000);
  drawSheet();
  expect(goBack).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('exitFeedbackExit'));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a survey that stays away keeps nobody waiting', async () => {
  const { pressBack, drawSheet, sheets } = await start({ slow: 20_000 });
  pressBack();
  // Longer than the 1500 ms of patience but far shorter than the 20 seconds of the answer, so the
  // fallback has to be open by now.
  await wait(2000);
  expect(sheets).toHaveLength(1);
  drawSheet();
  expect(screen.getByTestId('exitFeedback')).toBeOnTheScreen();
  // Lets the slow answer arrive as well: the race is long decided, and no second sheet may open.
  await wait(30_000);
  expect(sheets).toHaveLength(1);
});

test('who has typed nothing leaves at once', async () => {
  const { pressBack, goBack, sheets } = await start({ amount: '' });
  pressBack();
  expect([sheets.length, goBack.mock.calls.length]).toEqual([0, 1]);
});

// Half the time left gives 300 * 5 / 10 = 150. A total of zero or less, or nothing remaining,
// gives 0 instead of a division by zero or a negative width.
test('the bar drains with the time', () => {
  expect([
    getRemainingWidth(300, 10, 5),
    getRemainingWidth(300, 0, 5),
    getRemainingWidth(300, -1, 5),
    getRemainingWidth(300, 10, 0),
  ]).toEqual([150, 0, 0, 0]);
});

// The same array comes back, shuffled in place, so toBe holds; a caller that needs the old order
// has to copy first.
test('shuffling loses nothing', () => {
  const list = [1, 2, 3, 4, 5, 6];
  expect(randomizeArrayIndices(list)).toBe(list);
  expect([...list].sort()).toEqual([1, 2, 3, 4, 5, 6]);
});
