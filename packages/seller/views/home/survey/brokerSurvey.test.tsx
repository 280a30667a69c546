/*
 * Runs the survey against a started store with the real seller slices and survey epics. The first
 * tests ask isBrokerSurveyDue after the package end has been fetched; the last one drives the
 * mounted sheet from its first page to its thanks. Replies are swapped per test through the
 * `instead` callback, where undefined leaves the usual reply in place.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { getSurveyPopupRef, setSurveyPopupRef } from '../surveyPopup';
import { isBrokerSurveyDue } from './brokerNPS';
import { BrokerSurveySheet } from './BrokerSurveySheet';
import { fetchActivePkgsEndDate, setSurveyShownTime } from './brokerSurveyActions';
import { brokerSurveyEpics } from './brokerSurveyEpics';

type Options = Parameters<typeof startStore<typeof sellerSlices>>[0];

/**
 * Sets the user type and the package end before fetching, since the reply to that one fetch also
 * sets off the status request by itself.
 */
const start = async (packageEnd: string, userType = 'Builder', instead?: Options['instead']) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: brokerSurveyEpics,
    person: 'vikram-shetty',
    instead,
  });
  store.dispatch(setTypeOfUser({ userType }));
  await store.decide('packageEnd', packageEnd);
  await store.send(fetchActivePkgsEndDate());
  return store;
};

// The owner's row differs from the first only in the user type, so it shows that an ending package
// alone isn't enough.
test.each([
  ['a builder whose package ends soon', 'soon', 'Builder', true],
  ['a builder whose package lasts', '', 'Builder', false],
  ['an owner', 'soon', 'Owner', false],
])('%s is asked by the home: %s', async (_who, packageEnd, userType, isAsked) => {
  const { getState } = await start(packageEnd, userType);
  expect(isBrokerSurveyDue(getState())).toBe(isAsked);
});

test('nobody is asked before it is known whether they have answered, nor twice within 12 hours', async () => {
  // A failed status request leaves the filled flag at its starting false; the survey must not take
  // that for an answer.
  const unknown = await start('soon', 'Broker', ({ url }) =>
    url.includes('broker-survey/status') ? { status: 500 } : undefined,
  );
  expect(isBrokerSurveyDue(unknown.getState())).toBe(false);
  const { send, getState } = await start('soon', 'Broker');
  await send(setSurveyShownTime());
  expect(isBrokerSurveyDue(getState())).toBe(false);
  // The extra millisecond matters, because a gap of exactly 12 hours doesn't count as over.
  jest.setSystemTime(Date.now() + 12 * ONE_HOUR + 1);
  expect(isBrokerSurveyDue(getState())).toBe(true);
});

test('all answers go in one request, which can fail without losing them', async () => {
  let hasFailed = false;
  // Only the first POST gets a 500. GET requests, and the second attempt to send, go through as
  // usual.
  const store = await start('soon', 'Builder', ({ method }) => {
    if (method !== 'POST' || hasFailed) return undefined;
    hasFailed = true;
    return { status: 500 };
  });
  renderWith(store, () => <BrokerSurveySheet ref={setSurveyPopupRef} />);
  act(() => getSurveyPopupRef()?.openPopup?.());
  await settle();
  // Lets a second of fake time pass inside act after each press, so that timers and pending
  // replies are done before the next lookup.
  const press = async (button: Parameters<typeof fireEvent.press>[0]): Promise<void> => {
    fireEvent.press(button);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    await settle();
  };
  const goOn = () => press(screen.getByTestId('surveyNext'));
  await goOn();
  await press(screen.getByText('The app'));
  await goOn();
  await press(screen.getByText('Nothing'));
  await goOn();
  fireEvent.changeText(screen.getByTestId('surveyText'), ' Fine ');
  await goOn();
  // The failed attempt must not reach the thanks. The next press sends again without anything
  // being filled in anew.
  expect(screen.queryByTestId('surveyThanks')).toBeNull();
  await goOn();
  screen.getByTestId('surveyThanks');
  // Reads the last request, which is the second attempt: it still holds both choices, and ' Fine '
  // has been trimmed to 'Fine'.
  expect(JSON.parse(String(store.sent.at(-1)?.body))).toMatchObject({
    answers: [
      { question_id: '81', option_ids: [813] },
      { question_id: '82', option_ids: [824] },
      { question_id: '83', text: 'Fine' },
    ],
  });
  expect(isBrokerSurveyDue(store.getState())).toBe(false);
});
