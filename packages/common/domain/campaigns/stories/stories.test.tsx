/*
 * Checks how stories get from the back end into the store and how the player shows them. The first
 * half dispatches a real request action into a store made of the stories slice and its epics, with
 * the network and the picture loading replaced, and compares the addresses asked, the state and
 * the calls of the callback. The second half renders the player with three slides and drives it by
 * presses, load events and fake time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { answerRequests, type Answer } from '../../../../../tools/jest/network';
import { createBundleStore } from '../../../frame/state/createBundleStore';
import { setUserData } from '../../../frame/state/common/userActions';
import { stories } from './stories';
import { StoriesActions, type StoryRequest } from './StoriesActions';
import { storiesEpics } from './storiesEpics';
import { StoryPlayer } from './StoryPlayer';

const story = (id: number) => ({
  id,
  fullScreenUrl: `/${id}/full`,
  contentUrl: `/${id}/card`,
  foldedImageUrl: `/${id}/round`,
});

const there = (): Promise<boolean> => Promise.resolve(true);

/**
 * Sends one story request through a fresh store and returns what can be seen of it afterwards. The
 * user must be set before the request is dispatched, because the epic reads the login from the
 * state.
 */
const fetchStories = async (
  request: StoryRequest,
  answer: Answer,
  { isLoggedIn = true, load = there as (url: string) => Promise<boolean>, wait = 0 } = {},
) => {
  jest.spyOn(Image, 'prefetch').mockImplementation(load);
  const store = createBundleStore({ slices: { stories }, epics: storiesEpics });
  if (isLoggedIn) store.dispatch(setUserData({ loginAuthToken: 'token' }));
  const sent = answerRequests(() => answer);
  const cb = jest.fn();
  store.dispatch(StoriesActions.fetchStoryDataReq({ ...request, cb }));
  // Lets the pending promise callbacks run, so the answer and the settled pictures have reached
  // the store before it is read. It needs the real setImmediate, which is why the test with fake
  // timers leaves that one out.
  await new Promise(setImmediate);
  if (wait) await jest.advanceTimersByTimeAsync(wait);
  const { storiesData, loader } = store.getState().stories;
  return { urls: sent.map(({ url }) => url), storiesData, loader, calls: cb.mock.calls };
};

const home: StoryRequest = { pageType: 'Home', serviceType: 'RENT', campaignType: 'STORY' };
const found = { body: { data: [story(1), story(2)] } };
const kept = { Home: { rent: [story(1), story(2)] } };
const url = expect.stringMatching(/v3\/campaign\/content\?page=HOME&service=RENT&campaign=STORY$/);
const error = expect.any(Error);
/**
 * One of the six pictures of the two stories fails and the other five load, which is enough to
 * reject the whole lot.
 */
const lose = (url: string) => (url === '/2/round' ? Promise.reject(new Error('lost')) : there());

// The columns are title, request, answer, circumstances, then the expected addresses, stories and
// callback calls. The callback stays silent on success and for a guest who is turned away; it gets
// two nulls for an empty list and one error for a failure.
test.each([
  ['stories are kept under the page as it asked', home, found, {}, [url], kept, []],
  ['a guest is asked for nothing', home, found, { isLoggedIn: false }, [], {}, []],
  [
    'but sees what is for all',
    { ...home, showForLogoutUser: true },
    found,
    { isLoggedIn: false },
    [url],
    kept,
    [],
  ],
  ['no stories are told with two nulls', home, { body: { data: [] } }, {}, [url], {}, [[null, null]]],
  ['a failure is told', home, { status: 500 }, {}, [url], {}, [[error]]],
  [
    'what has no picture, or is none, is left out',
    home,
    { body: { data: [null, story(1), { ...story(3), contentUrl: 7 }, story(2)] } },
    {},
    [url],
    kept,
    [],
  ],
  ['a text for a list is a failure', home, { body: { data: 'soon' } }, {}, [url], {}, [[error]]],
  ['one lost picture drops them all', home, found, { load: lose }, [url], {}, [[error]]],
])('%s', async (_what, request, answer, circumstances, urls, storiesData, calls) => {
  expect(await fetchStories(request, answer, circumstances)).toEqual({
    urls,
    storiesData,
    loader: false,
    calls,
  });
});

// The two rows stand on either side of the 30,000 ms limit for pictures: at 29,000 the loader is
// still on and nothing was told, at 30,000 the request has failed.
test.each([
  [29_000, true, []],
  [30_000, false, [[error]]],
])('after %p ms the stories still wait for a picture: %p', async (wait, loader, calls) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  // A promise that never settles plays the picture that never comes, so nothing but the time limit
  // can end the wait.
  const load = (url: string) => (url === '/2/round' ? new Promise<boolean>(() => {}) : there());
  expect(await fetchStories(home, found, { load, wait })).toMatchObject({ storiesData: {}, loader, calls });
});

describe('the player', () => {
  // Undefined when no picture is rendered, so callers check it before they fire an event on it.
  const picture = () => screen.getByTestId('storyPlayer').findAllByType(Image)[0];
  const source = () => (picture()?.props.source as { uri?: string } | undefined)?.uri;
  const play = () => {
    const onClose = jest.fn();
    // The blank in the second address shows that the player encodes it: the picture's source
    // becomes /b%20c.
    render(<StoryPlayer duration={1000} onClose={onClose} slides={['/a', '/b c', '/d']} />);
    return onClose;
  };
  const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

  test('a tap leads on and back, and closing tells how far it went', () => {
    const onClose = play();
    // On the first slide there is nothing before, so the press leaves /a in place.
    press('Previous');
    expect(source()).toBe('/a');
    press('Next');
    expect(source()).toBe('/b%20c');
    press('Previous');
    press('Close');
    // The player was back on the first slide when it closed, yet it tells 2: the furthest slide
    // reached, counted from one.
    expect(onClose.mock.calls).toEqual([[2]]);
  });

  test('time runs once a picture is there, and the last slide ends the story', () => {
    jest.useFakeTimers();
    const onClose = play();
    // Five times the slide's duration passes without a load event, and the first slide must still
    // be there.
    act(() => jest.advanceTimersByTime(5000));
    expect(source()).toBe('/a');
    // Each round loads the shown picture and lets 1100 ms pass, just over the duration of 1000.
    // The third round has no next slide, so /d stays and the story closes with 3.
    for (const next of ['/b%20c', '/d', '/d']) {
      const shown = picture();
      if (shown) fireEvent(shown, 'load');
      act(() => jest.advanceTimersByTime(1100));
      expect(source()).toBe(next);
    }
    expect(onClose.mock.calls).toEqual([[3]]);
  });

  test('a slide that was held for a minute goes on where it was', () => {
    jest.useFakeTimers();
    play();
    const shown = picture();
    if (shown) fireEvent(shown, 'load');
    // 600 of the 1000 ms are used up before the hold. After it, 250 more make 850, still the first
    // slide, and another 250 make 1100, which brings the second. Had the hold counted, or the
    // slide begun anew, one of the two checks would fail.
    act(() => jest.advanceTimersByTime(600));
    fireEvent(screen.getByLabelText('Next'), 'longPress');
    act(() => jest.advanceTimersByTime(60_000));
    expect(source()).toBe('/a');
    fireEvent(screen.getByLabelText('Next'), 'pressOut');
    act(() => jest.advanceTimersByTime(250));
    expect(source()).toBe('/a');
    act(() => jest.advanceTimersByTime(250));
    expect(source()).toBe('/b%20c');
  });
});
