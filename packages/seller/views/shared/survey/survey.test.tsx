/*
 * Tests when an owner is asked and what happens to the reply, from the rule alone up to the
 * mounted sheet. The larger cases run a real store with the survey's epics and mount a small
 * screen that holds both the hook and the modal, since the opening reaches the modal through its
 * registered ref. Single requests can be answered differently to play failures. Time is moved by
 * hand, so the delay before the sheet opens can be stopped halfway.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StackActions } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import { fetchNPSStatus } from './npsActions';
import { npsEpics } from './npsEpics';
import { isNpsDue, setSellerNpsModalRef } from './openSellerNpsModal';
import { SellerNpsModal } from './SellerNpsModal';
import { SurveyChoiceOptions } from './SurveyChoiceOptions';
import { SurveyTextOption } from './SurveyTextOption';
import { useSellerNps } from './useSellerNps';

const NOW = Date.now();

// The gap must be exceeded, not just reached: exactly 12 hours is too soon, and one millisecond
// more is enough.
test.each([
  ['an owner who never was', true, 'Owner', true, false, null],
  ['one who was 12 hours ago', false, 'Owner', true, false, NOW - 12 * ONE_HOUR],
  ['one who was a moment earlier', true, 'Owner', true, false, NOW - 12 * ONE_HOUR - 1],
  ['one who has answered', false, 'Owner', true, true, null],
  ['one whom nobody wants to ask', false, 'Owner', false, false, null],
  ['a broker', false, 'Broker', true, false, null],
])('%s is asked: %s', (_name, isAsked, userType, isWanted, isDone, lastShown) => {
  // The rule reads the clock itself. Pinning it to the same moment the table was built from keeps
  // the one-millisecond cases exact.
  jest.setSystemTime(NOW);
  expect(isNpsDue(userType, isWanted, isDone, lastShown)).toBe(isAsked);
});

const Tab = () => {
  useSellerNps('Listings');
  return <SellerNpsModal ref={setSellerNpsModalRef} />;
};

/**
 * The argument may answer a request by its address; where it returns undefined, the kit's usual
 * answer is used.
 */
const open = async (instead: (url: string) => Answer | undefined = () => undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: npsEpics,
    person: 'arjun-mehta',
    instead: ({ url }) => instead(url),
  });
  store.dispatch(setTypeOfUser({ userType: 'Owner' }));
  await store.decide('sellerNps', 'asked');
  // The status is fetched before the screen is rendered, so the back end's wish to ask is already
  // in the store on mounting.
  await store.send(fetchNPSStatus());
  return { ...store, ...renderWith(store, Tab) };
};

const isSubmitOff = (): unknown => screen.getByTestId('submitNps').props.accessibilityState?.disabled;
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

test('who leaves within the second isn’t asked elsewhere, and counts as never asked', async () => {
  const { navigation, getState } = await open();
  // 900 of the 1000 milliseconds have passed, so the timer is still pending when the next screen
  // is pushed.
  act(() => jest.advanceTimersByTime(900));
  act(() => navigation.dispatch(StackActions.push('before')));
  await settle();
  expect(screen.queryByTestId('sellerNps')).toBeNull();
  // The time is stamped on opening, and nothing has opened. That is why coming back below brings
  // the survey up at once and not 12 hours later.
  expect(getState().npsSeller.lastNpsShownTime).toBeNull();
  act(() => navigation.goBack());
  await settle();
  screen.getByTestId('sellerNps');
  expect(getState().npsSeller.lastNpsShownTime).not.toBeNull();
});

test('an answer needs its options, and stays until it is sent', async () => {
  // Each entry fails one request and is then removed: first the loading of the feedback options,
  // later the first submission. A repeat of either finds no entry and gets the usual answer.
  const failures = ['option_present=true', 'answers'];
  const { getState, sent } = await open((url) => {
    const index = failures.findIndex((part) => url.includes(part));
    if (index < 0) return undefined;
    failures.splice(index, 1);
    return { status: 500 };
  });
  await settle();
  press('rating8');
  fireEvent.changeText(screen.getByTestId('npsComment'), ' Fine ');
  const colourOf = (id: string) =>
    StyleSheet.flatten(screen.getByTestId(id).props.style as object) as { backgroundColor?: string };
  expect(colourOf('rating1').backgroundColor).toBe('#e9862f');
  expect(colourOf('rating9').backgroundColor).toBe('#f2f3f8');
  // A rating is chosen, yet without the feedback options there is no id to file the answer under.
  expect(isSubmitOff()).toBe(true);

  fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(isSubmitOff()).toBe(false);
  press('submitNps');
  await settle();
  // The failed submission is over but not counted as done, and the comment is still there with its
  // spaces.
  expect(getState().npsSeller).toMatchObject({ isNpsDone: false, submitingNpsDetail: false });
  expect(screen.getByTestId('npsComment').props.value).toBe(' Fine ');

  press('submitNps');
  await settle();
  expect(screen.queryByTestId('sellerNps')).toBeNull();
  expect(getState().npsSeller.isNpsDone).toBe(true);
  // No listing is chosen here, so the ids of property and slot are absent. The comment arrives
  // trimmed, under the last feedback option.
  expect(JSON.parse(String(sent.at(-1)?.body))).toEqual({
    nps_data: { rating: 8, type: 'owner subscription purhcase nps' },
    question: { id: '72' },
    options: [{ id: '723', value: 'Fine' }],
    service_info: { service_type: 'buy', listing_profile_type: 'Owner' },
    source: 'USER_APP',
  });
});

test('a question that nobody could answer can be asked for again', async () => {
  let isBroken = true;
  // The address part matches both question sets, so both fail at first, though their status is
  // 200.
  await open((url) =>
    isBroken && url.includes('questions')
      ? { status: 200, body: { data: { question_list: [{ question: null, options: [] }] } } }
      : undefined,
  );
  await settle();
  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  await settle();
  press('rating8');
  expect(isSubmitOff()).toBe(false);
});

test('the last choice can’t be taken back, and a text that is deleted still stands', () => {
  const options = ['a', 'b'].map((value) => ({ value, optionId: value }));
  const told = jest.fn();
  const typed = jest.fn();
  renderWith(
    undefined,
    <>
      <SurveyChoiceOptions options={options} question="Why?" setMCQAnswer={told} />
      <SurveyTextOption question="Why?" setInputTxtAnswer={typed} />
    </>,
  );
  // Traced: "b" gives [b], "a" gives [b, a], and "b" again leaves [a]. The last press on "a" would
  // leave nothing, so it is ignored and the callback hears three calls, not four.
  for (const name of ['b', 'a', 'b', 'a']) {
    fireEvent.press(screen.getByText(name));
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(told.mock.calls).toEqual([[['b']], [['b', 'a']], [['a']]]);
  fireEvent.changeText(screen.getByTestId('surveyText'), 'More');
  fireEvent.changeText(screen.getByTestId('surveyText'), '');
  // The null comes from mounting, before anything is typed. Clearing the box makes no call, so
  // "More" remains the last answer told.
  expect(typed.mock.calls).toEqual([[null], ['More']]);
});
