/*
 * Checks which screen the news opens on for given props, and that article links are recognised
 * under both base addresses.
 */
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { getInitialRouteAndParams } from './getInitialRouteAndParams';
import { NEWS_CONSTANTS } from './NEWS_CONSTANTS';
import { newsStore } from './newsStore';

const BASE = NEWS_CONSTANTS.NEWS_BASE_URL;

// An article link has one path part after the base, so "/renting/a-flat" goes to the web view. A
// url that isn't text counts as none.
test.each([
  [{}, 'newsScreen', {}],
  [{ articleId: '12' }, 'articlesDedicatedPage', { article: { id: 12 } }],
  [{ url: `${BASE}/a-flat/?utm_source=x` }, 'articlesDedicatedPage', { article: { slug: 'a-flat' } }],
  [{ url: `${BASE}/renting/a-flat` }, 'webView', { url: `${BASE}/renting/a-flat` }],
  [{ url: 'https://elsewhere.test/a-flat' }, 'webView', { url: 'https://elsewhere.test/a-flat' }],
  [{ url: 42 as never }, 'newsScreen', {}],
])('opened with %j it starts at %s', (props, route, params) => {
  expect(getInitialRouteAndParams(props)).toEqual({ route, params });
});

test('another base address was configured: links with either one open in the app', () => {
  // This changes the shared store for whatever runs after it.
  newsStore.dispatch(saveRemoteConfig({ newsBaseUrl: 'https://news.test' }));
  for (const base of [BASE, 'https://news.test'])
    expect(getInitialRouteAndParams({ url: `${base}/a-flat` }).params).toEqual({
      article: { slug: 'a-flat' },
    });
});
