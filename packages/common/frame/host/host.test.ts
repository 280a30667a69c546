import { NativeModules, Platform } from 'react-native';
import type { Dispatch } from '../state/epics';
import { navigationRefs, type NavigationHolder } from '../navigation/navigationRefs';
import { addExtraQueryParamsGostrin } from './addExtraQueryParamsGostrin';
import { getFlashSaleData } from './getFlashSaleData';
import { getLocalitiesAndPropertyCount, type getBulkSearchCount } from './getLocalitiesAndPropertyCount';

const bridge = NativeModules.NewBridgeModule as Record<string, unknown>;
const answerWith = (method: string, answer: unknown) => {
  bridge[method] = (callback: (answer: unknown) => void) => callback(answer);
};

const localities = [{ uuid: 'a' }];
const search = { localities: [], ownerPropertiesCount: 0, url: '/count?q=1' };

test.each([
  [
    'android',
    JSON.stringify({ localities, ownerPropertiesCount: 4 }),
    { localities, ownerPropertiesCount: 4 },
  ],
  ['android', JSON.stringify(search), { localities: [], ownerPropertiesCount: 12 }],
  ['android', JSON.stringify({ ...search, url: '/empty' }), { localities: [], ownerPropertiesCount: 0 }],
  ['android', JSON.stringify({ ...search, url: '/fails' }), {}],
  ['android', JSON.stringify({ localities: [], ownerPropertiesCount: 0 }), {}],
  ['android', 'nonsense', {}],
  ['android', null, {}],
  ['ios', search, search],
  ['ios', null, {}],
] as const)('on %s the locality count of %j', async (os, answer, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  answerWith('fetchLocalityAndPropertyCount', answer);
  const counted = jest.fn(({ type, payload }: ReturnType<typeof getBulkSearchCount>) => {
    expect(type).toBe('GET_BULK_SEARCH_COUNT');
    if (payload.urlParams === '/fails') payload.reject(new Error('no'));
    else payload.resolve(payload.urlParams === '/empty' ? null : { data: { total: 12 } });
  });
  await expect(getLocalitiesAndPropertyCount(counted as unknown as Dispatch)).resolves.toEqual(expected);
});

test.each([
  ['{"flashSaleTime":"90","isFlashSale":"true"}', [{ flashSaleTime: 90, flashSale: true }]],
  [{ flashSaleTime: 'soon', isFlashSale: 1 }, [{ flashSaleTime: 0, flashSale: false }]],
  ['nonsense', []],
  [undefined, []],
])('the flash sale of %j', (answer, expected) => {
  answerWith('getTpLandingPageTimer', answer);
  const callback = jest.fn();
  getFlashSaleData(callback);
  expect(callback.mock.calls.flat()).toEqual(expected);
});

test('addExtraQueryParamsGostrin tells the app and the screen', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const pairs = (url: string) => new URLSearchParams(url.split('?')[1]);
  const unknown = pairs(addExtraQueryParamsGostrin('/credits?a=1'));
  expect([...unknown.keys()]).toEqual(['a', 'user-agent', 'app-version', 'page-type', 'app_name']);
  expect(unknown.get('page-type')).toBe('');

  navigationRefs.setNavigationRef('SELLER', {
    current: { getCurrentRoute: () => ({ name: 'LEADS' }) },
  } as unknown as NavigationHolder);
  const known = pairs(addExtraQueryParamsGostrin('/credits?a=1'));
  expect([known.get('user-agent'), known.get('page-type')]).toEqual(['native/android', 'LEADS']);
  expect(addExtraQueryParamsGostrin('')).toBe('');
});
