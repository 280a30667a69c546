/*
 * Runs the stories screen in a started app with fake time and checks when it closes by itself.
 * Each slide's clock begins at the load of its picture.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { renderWith, settle } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { trackEvent } from '../../shared/analytics';
import { premiumEpics } from '../premiumEpics';
import { TpConfigActions } from '../state/TpConfigActions';
import { PremiumStoriesScreen } from './PremiumStoriesScreen';

jest.mock('../../shared/analytics', () => ({
  ...jest.requireActual<object>('../../shared/analytics'),
  trackEvent: jest.fn(),
}));

test('the story is over five seconds after its last picture has come', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const app = await startPayRent({ epics: premiumEpics });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  const { navigation } = renderWith(app, PremiumStoriesScreen);
  await settle();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  // Each round waits 4900 ms, just short of five seconds, and expects no event. The next 200 ms
  // reach 5100 and pass the limit, so the following picture is there for the next round.
  for (let slide = 1; slide <= 3; slide += 1) {
    const picture = screen.UNSAFE_getAllByType(Image).find(({ props }) => props.onLoad);
    if (picture) fireEvent(picture, 'load');
    await wait(4900);
    expect(trackEvent).not.toHaveBeenCalled();
    await wait(200);
  }
  // Exactly one event is expected, with slides counted from 1.
  expect(jest.mocked(trackEvent).mock.calls).toEqual([['premium_info_story', 'story_closed', { slide: 3 }]]);
  expect(navigation.getCurrentRoute()?.name).toBe('before');
});
