/*
 * Takes the share button through the real news store, from the configuration to the logged event,
 * with the share sheet mocked. The first configuration has a base address, so a press must share
 * and log; the second has none, so the button must go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Share } from 'react-native';
import { Provider } from 'react-redux';
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { fetchRemoteConfigData } from '../NewsApp';
import { newsStore } from '../newsStore';
import { NewsShareButton } from './NewsShareButton';

jest.mock('@tavreno/common/ui/webPage/ClosableWebViewScreen', () => ({ ClosableWebViewScreen: () => null }));

const { fetchRemoteConfigData: answerConfig, logAnalyticsEvent } = NativeModules.NewBridgeModule as Record<
  string,
  jest.Mock
>;

/**
 * Plays the native side's answer as a JSON string and dispatches the values read from it. The
 * dispatch is wrapped in act so that the mounted button has rendered again before anything is
 * checked.
 */
const configure = async (config: object) => {
  answerConfig?.mockResolvedValue(JSON.stringify(config));
  await fetchRemoteConfigData({
    saveConfigValues: (payload) =>
      act(() => void newsStore.dispatch({ type: 'SAVE_REMOTE_CONFIG', payload })),
  });
};

test('an article is shared by its public address, and not at all without one', async () => {
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  // The logged event is expected to carry this route's name, so it is set before the press.
  setNavigationRef('NEWS', {
    current: { getCurrentRoute: () => ({ name: 'newsScreen' }) },
  } as unknown as NavigationHolder);
  render(<NewsShareButton item={{ id: 7, slug: 'a-flat', title: 'A flat' }} source="news_slider" />, {
    wrapper: ({ children }) => <Provider store={newsStore.redux}>{children}</Provider>,
  });

  await configure({ news_base_url: { value: 'https://news.test/' } });
  // The async act lets the promises of the share settle, as the event is logged only after the
  // sheet has answered.
  await act(async () => fireEvent.press(screen.getByTestId('shareArticle')));
  expect(sheet.mock.calls[0]?.[0]).toMatchObject({ url: 'https://news.test/a-flat' });
  expect(logAnalyticsEvent).toHaveBeenCalledWith('newsScreen', 'news_article', 'share', {
    article_id: 7,
    from: 'news_slider',
  });

  // Without news_base_url the stored address becomes empty rather than keeping its former value,
  // and 'Yes' is read as true.
  await configure({ sentry_error_tracking: { value: 'Yes' } });
  expect(newsStore.getState().abTesting).toMatchObject({ sentryErrorTracking: true, newsBaseUrl: '' });
  expect(screen.queryByTestId('shareArticle')).toBeNull();
});
