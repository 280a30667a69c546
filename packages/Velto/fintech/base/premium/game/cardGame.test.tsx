/*
 * Plays the card game on its real screen, with fake timers, made-up accelerometer readings and a
 * simulated finger. Each test starts the app through begin, which settles what can be won, then
 * shakes, waits out the shuffle and burns a card, or leaves early. The results are read from the
 * screen, the store and the current route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { premiumEpics } from '../premiumEpics';
import { setGamificationConfigAction } from '../premiumPlanActions';
import type { GameParams } from './gameRoutes';
import { TpGamificationScreen } from './TpGamificationScreen';

/**
 * Holds the callback that the mocked hook was last given. It is set while the shake indicator
 * renders, so tilt works only after begin has rendered the screen.
 */
let push: (x: number) => void;
jest.mock('@tavreno/common/platform/accelerometer', () => ({
  useSidewaysPush: (onReading: typeof push) => {
    push = onReading;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The async form of advancing lets promises settle between timers, which the claim needs as it
 * awaits both a request and a timeout.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tilt = async (...readings: readonly number[]): Promise<void> => {
  act(() => readings.forEach((x) => push(x)));
  await wait(20);
};

interface Options {
  won?: string;
  params?: Partial<GameParams>;
  instead?: (request: SentRequest) => Answer | undefined;
}

/**
 * The game is switched on in the store before the screen renders. An empty `won` gives the offer
 * of 35 per cent, as the table of wins below shows.
 */
const begin = async ({ won = '', params, instead }: Options = {}) => {
  const app = await startPayRent({ epics: premiumEpics, instead });
  await app.decide('planGame', won);
  app.dispatch(setGamificationConfigAction({ gamificationEnabled: true }));
  const page = renderWith(app, TpGamificationScreen, { isLanding: true, ...params });
  await settle();
  return { ...app, ...page };
};

/**
 * Eight tilts, beginning with a positive reading: exactly as many as it takes to start the
 * shuffle.
 */
const ALTERNATING = [3, -3, 3, -3, 3, -3, 3, -3];

/**
 * Goes from the shake to the burnt card. 5500 ms outlast the shuffle, whose last card starts after
 * 400 ms and runs for 5000. The finger then drags card 2 up by 150 points, and 3000 ms outlast the
 * 1600 for which a card burns at least.
 */
const burnCard = async (): Promise<void> => {
  await tilt(...ALTERNATING);
  await wait(5500);
  const finger = createGestureController('gameCard2');
  act(() => {
    finger.begin();
    finger.activate({ translationY: 0 });
    finger.update({ translationY: -150 });
    finger.end({ translationY: -150 });
  });
  await wait(3000);
};

// The first -3 is ignored because a positive reading has to come first, and of the 3s after it
// only one counts. Six alternating readings bring the count to 7, and the last -3 makes it 8.
test('tilts count when they alternate, the right one first, and the board follows the shuffle', async () => {
  await begin();
  await tilt(-3, 3, 3, 3, 3, 3, 3, 3, 3);
  expect(screen.getByTestId('gameShake')).toBeOnTheScreen();
  await tilt(-3, 3, -3, 3, -3, 3);
  expect(screen.getByTestId('gameShake')).toBeOnTheScreen();
  await tilt(-3);
  expect(screen.getByTestId('gameShuffle')).toBeOnTheScreen();
  // The shuffle ends 5400 ms after it starts. With the 20 ms inside tilt, this wait stops at about
  // 5320 and the next one at about 5470, so the two checks stand on either side of the end.
  await wait(5300);
  expect(screen.queryByTestId('gameBoard')).toBeNull();
  await wait(150);
  expect(screen.getByTestId('gameBoard')).toBeOnTheScreen();
});

// Only the win in per cent keeps its value and its offer id. Cashback counts as applied but
// carries 0 and null.
test.each([
  ['per cent', '', { discountApplied: true, discountValue: 35, gameOfferId: 800 }],
  ['cashback', 'cashback', { discountApplied: true, discountValue: 0, gameOfferId: null }],
  ['nothing', 'nothing', { discountApplied: false, discountValue: 0, gameOfferId: null }],
])('who wins %s takes it to the plans', async (_what, won, discount) => {
  const { getState, navigation } = await begin({ won });
  await burnCard();
  expect(getState().tpGuidedFlow.gamificationDiscount).toMatchObject(discount);
  fireEvent.press(screen.getByTestId('gameTakeOffer'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});

// The answer depends on isDown at the time of each request, so flipping it lets the second burn
// succeed within the same game.
test('a card whose offer didn’t come can be burnt again', async () => {
  let isDown = true;
  await begin({
    instead: ({ url }) => (isDown && url.includes('game/offers') ? { status: 500, text: '' } : undefined),
  });
  await burnCard();
  expect(screen.queryByTestId('gameWonCard')).toBeNull();
  isDown = false;
  await burnCard();
  expect(screen.getByTestId('gameWonCard')).toHaveTextContent(/35% off/);
});

// The event count starts from zero just before the way out, so that nothing sent while the game
// opened is counted. Continuing must lead back to the shake before the second attempt really
// leaves.
test.each([
  ['who was leaving the plans leaves them too', true, 1],
  ['who came to play stays at the plans', false, 0],
])('on the way out, %s', async (_who, isLeaving, times) => {
  const { navigation } = await begin({ params: { isLeaving } });
  jest.mocked(NewBridgeModule.sendNavigationEvent).mockClear();
  fireEvent.press(screen.getByTestId('gameClose'));
  fireEvent.press(screen.getByTestId('gameContinue'));
  expect(screen.getByTestId('gameShake')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('gameClose'));
  fireEvent.press(screen.getByTestId('gameExit'));
  await wait(600);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  expect(NewBridgeModule.sendNavigationEvent).toHaveBeenCalledTimes(times);
});
