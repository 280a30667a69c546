import { getInitialRouteAndParams } from './getInitialRouteAndParams';
import { NEWS_CONSTANTS } from './NEWS_CONSTANTS';

const BASE = NEWS_CONSTANTS.NEWS_BASE_URL;

test.each([
  [{}, 'newsScreen', {}],
  [{ articleId: '12' }, 'articlesDedicatedPage', { article: { id: 12 } }],
  [{ url: `${BASE}/a-flat/?utm_source=x` }, 'articlesDedicatedPage', { article: { slug: 'a-flat' } }],
  [{ url: `${BASE}/renting/a-flat` }, 'webView', { url: `${BASE}/renting/a-flat` }],
  [{ url: 'https://elsewhere.test/a-flat' }, 'webView', { url: 'https://elsewhere.test/a-flat' }],
])('opened with %j it starts at %s', (props, route, params) => {
  expect(getInitialRouteAndParams(props)).toEqual({ route, params });
});
