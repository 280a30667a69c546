/*
 * Plays through a seller’s first visit and the ones after it against one real store. The video
 * screen is rendered first, fed with messages as its web page would send them, and closed; then
 * the tooltip is shown until its limit is reached. Both openings are asked at each stage whether
 * they are due, so the order of the steps matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerSlices } from '../../slices';
import { AnalyticsEventBuffer } from '../analytics';
import { setListingUploadTrainingVideo, setShowTutorialVideoTooltips } from '../home';
import { SellerVideoScreen } from './SellerVideoScreen';
import { trainingTooltipOpening, trainingVideoOpening } from './trainingVideoHome';
import { TrainingVideoTooltip } from './TrainingVideoTooltip';

test('the video tells how far it was seen, and doesn’t play by itself again', async () => {
  // The whole buffer is compared below, so events left from before would break the match.
  AnalyticsEventBuffer.clear();
  const { dispatch, getState, ...store } = await startStore({
    slices: sellerSlices,
    epics: [],
    person: 'ravi-teja',
  });
  dispatch(
    setListingUploadTrainingVideo({ showVideo: true, videoUrl: 'https://tavreno.example/</script>.mp4' }),
  );
  // The video comes first in the pair, the tooltip second.
  const dues = () => [trainingVideoOpening, trainingTooltipOpening].map(({ isDue }) => isDue(getState()));
  expect(dues()).toEqual([true, false]);

  const { navigation } = renderWith({ ...store }, SellerVideoScreen, { fromAutoPlay: true });
  const player = screen.UNSAFE_getByType(WebView);
  // The address holds a closing script tag on purpose; a single match proves that it can’t end the
  // page’s own script early.
  expect((player.props.source as { html: string }).html.match(/<\/script>/g)).toHaveLength(1);
  for (const [event, time] of [
    ['playing', 0],
    ['pause', 9],
    ['ended', 9.5],
  ])
    act(() => player.props.onMessage?.({ nativeEvent: { data: JSON.stringify({ event, time }) } } as never));
  fireEvent.press(screen.getByTestId('closeVideo'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  const facts = { seller_uuid: getState().common.user.data.profile_uuid, auto_play: true };
  expect(AnalyticsEventBuffer.events.map(({ action, label }) => [action, label])).toEqual([
    ['video_started', { ...facts, timestamp: 0 }],
    ['video_completed', { ...facts, timestamp: 9 }],
    ['video_dismissed', facts],
  ]);

  // The next start finds out that it has played.
  expect(dues()).toEqual([false, false]);
  dispatch(setShowTutorialVideoTooltips(true));
  // Three dismissals take the count from 0 to 3, so the fourth round finds the tooltip no longer
  // due and ends the loop.
  for (const isDue of [true, true, true, false]) {
    expect(dues()).toEqual([false, isDue]);
    if (!isDue) break;
    const { unmount } = renderWith({ ...store }, TrainingVideoTooltip);
    fireEvent.press(screen.getByText('Ok, got it'));
    act(() => jest.advanceTimersByTime(1000));
    unmount();
  }
});
