/*
 * Checks the score rules as plain functions and the cards and nudges against a real store. The
 * tables cover how far the bar fills and which suggestions remain. The later tests follow a nudge
 * to its end: a toast without a connection, or a web page for a plot.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import type { ListingRecord } from '../ListingRecord';
import { followNudge } from './followNudge';
import { ListingScoreProgressBar } from './ListingScoreProgressBar';
import { ownerScoreTasks } from './ownerScoreTasks';
import { ScoreCardCarouselItem } from './ScoreCardCarouselItem';
import { SCORE_TASKS, scoreSuggestions } from './scoreSuggestions';

// Half of 200 is 100. The last two rows lie outside 0 to 1 and give an empty bar, not a full or a
// negative one.
test.each([
  [0.5, 100],
  [1, 200],
  [1.2, 0],
  [-0.1, 0],
])('a bar at %d fills %d of 200', (progress, width) => {
  render(<ListingScoreProgressBar color="green" progress={progress} style={{ width: 200 }} />);
  expect(screen.getByTestId('scoreFilled')).toHaveStyle({ width });
});

/**
 * The base that the tests spread over: no photos and no verification status, so nothing counts as
 * done.
 */
const flat: ListingRecord = { id: 7, status: 'ACTIVE', total_images_count: 0 };

// `scoreSuggestions` doesn't read the verification status, so the verified row simply leaves
// `verify` out of what is offered. At 95 only 5 is left to win, which cuts 20 and 10 both to 5,
// and at 100 nothing remains.
test.each<[string, Partial<ListingRecord>, readonly string[], number, readonly unknown[]]>([
  ['has nothing', {}, SCORE_TASKS, 30, ['addPhotos 15', 'verify 20', 'addDetails 10']],
  ['has photos', { total_images_count: 4 }, SCORE_TASKS, 30, ['verify 20', 'addDetails 10']],
  ['is verified', {}, ['addPhotos', 'addDetails'], 30, ['addPhotos 15', 'addDetails 10']],
  ['is nearly complete', { total_images_count: 4 }, SCORE_TASKS, 95, ['verify 5', 'addDetails 5']],
  ['is complete', { total_images_count: 4 }, SCORE_TASKS, 100, []],
])('a listing that %s', (_kind, more, offered, score, expected) => {
  const shown = scoreSuggestions({ ...flat, ...more }, offered, score).filter(({ isVisible }) => isVisible);
  expect(shown.map(({ key, count }) => `${key} ${count}`)).toEqual(expected);
});

test('what an owner has done stays in sight, and what they can’t do is left out', () => {
  const listing = { ...flat, total_images_count: 3 };
  // With 3 photos `addPhotos` is done and stays, here even though it is offered. `verify` is
  // neither done nor offered, so it drops out.
  const tasks = ownerScoreTasks(listing, ['addPhotos', 'addDetails']);
  expect(tasks.map(({ key, isVisible }) => [key, isVisible])).toEqual([
    ['addPhotos', false],
    ['addDetails', true],
  ]);
});

test('without a connection, “verify” says so', async () => {
  const store = await startStore({ slices: sellerSlices, epics: [], person: 'arjun-mehta' });
  store.dispatch(netStatusChanged('offline'));
  // Set after the store has gone offline, so the spy doesn't record that change.
  const dispatch = jest.spyOn(store, 'dispatch');
  followNudge('verify', { listing: flat, service: 'buy', isCommercial: false }, store, ['', {}]);
  expect(dispatch).toHaveBeenCalledWith(showNewToast(SELLER_CONSTANTS.INTERNET_ERROR_MESSAGE));
});

test('a plot is verified on the web, and what its owner may do last is only up to a score', async () => {
  const store = await startStore({ slices: sellerSlices, epics: [], person: 'arjun-mehta' });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  store.dispatch(netStatusChanged('online'));
  const target = { listing: { ...flat, property_type_id: 37 }, service: 'buy', isCommercial: false };
  // No score is given, so it counts as 0 and the gains of 20 and 10 stay uncapped.
  const [, verify, addDetails] = scoreSuggestions(target.listing, SCORE_TASKS);
  const page = renderWith(
    store,
    <>
      {[verify, addDetails].map(
        (item) =>
          item && (
            <ScoreCardCarouselItem
              key={item.key}
              item={item}
              source={SCREENS.SELLER_HOME_SCREEN}
              target={target}
            />
          ),
      )}
    </>,
  );
  // The press navigates through this reference and not through a prop, so it has to point at the
  // rendered page for `page.opened` to record it.
  setNavigationRef('SELLER', { current: page.navigation } as never);
  // `getByText` throws if the text is missing, so these bare calls are checks.
  screen.getByText('20% ');
  screen.getByText('Up to 10% ');
  fireEvent.press(screen.getByTestId('scoreTask_verify'));
  await settle();
  expect(page.opened.at(-1)).toMatchObject({
    name: 'SELLER_WEBVIEW_SCREEN',
    params: { source: 'verify_now' },
  });
  // The reference lives outside the test, so it is emptied again.
  setNavigationRef('SELLER', { current: null });
});
