/*
 * Runs the saving, reading and loading of the city list against a file system held in a Map, under
 * a fixed clock. A recorder gathers what is dispatched, so the expectations cover the order of the
 * actions as well as their content. The files are emptied before each test, and what is left in
 * them afterwards shows what the device would keep.
 */
import { defer, of, throwError } from 'rxjs';
import type { FluxAction } from '../../frame/state/action';
import type { Dispatch } from '../../frame/state/epics';
import { loadCityList, parseCityList, readCityData, saveCityData, shouldUpdateData } from './cityList';

/**
 * Jest hoists the mock factory below above the other statements and lets it refer to outer
 * variables only if their names begin with "mock".
 */
const mockFiles = new Map<string, string>();
const mockMove = jest.fn(async (from: string, to: string) => {
  // As iOS does.
  if (mockFiles.has(to)) throw new Error('There is a file already');
  mockFiles.set(to, mockFiles.get(from) ?? '');
  mockFiles.delete(from);
});

jest.mock('@dr.pogodin/react-native-fs', () => ({
  DocumentDirectoryPath: '/documents',
  exists: async (path: string) => mockFiles.has(path),
  unlink: async (path: string) => mockFiles.delete(path),
  writeFile: async (path: string, text: string) => mockFiles.set(path, text),
  // The arrow looks mockMove up when a move happens. Passed directly, it would be read while the
  // imports load, before it is assigned.
  moveFile: (from: string, to: string) => mockMove(from, to),
  readFile: async (path: string) => {
    const text = mockFiles.get(path);
    if (text === undefined) throw new Error('ENOENT');
    return text;
  },
}));

const FILE = '/documents/citySelectData.txt';
const WEEK = 604_800_000;
/**
 * Months count from zero, so this is 12 May, in local time.
 */
const NOW = new Date(2026, 4, 12).getTime();
const pune = { buy: { top_cities: [{ name: 'Pune' }] } };
const mumbai = { buy: { top_cities: [{ name: 'Mumbai' }] } };

const recorder = () => {
  const sent: FluxAction[] = [];
  const dispatch = ((action: FluxAction) => sent.push(action)) as unknown as Dispatch;
  return { sent, dispatch };
};

// Date.now() stands still at NOW, so sync times can be compared exactly.
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  mockFiles.clear();
});

// The boundary belongs to the old side: at exactly a week the list is out of date, a millisecond
// earlier it is not. Zero counts as a very old time, undefined as no time at all.
test.each([
  [NOW - WEEK + 1, false],
  [NOW - WEEK, true],
  [0, true],
  [undefined, false],
])('a list synced at %p is out of date: %p', (time, expected) => {
  expect(shouldUpdateData(time)).toBe(expected);
});

test.each([
  [undefined, {}],
  [{}, {}],
  [pune, pune],
  [
    { ...pune, paying_guest: { top_cities: [] } },
    { ...pune, pg: { top_cities: [] } },
  ],
])('parseCityList(%j)', (answer, expected) => {
  expect(parseCityList(answer)).toStrictEqual(expected);
});

// The mocked move refuses a target that exists, so the second save succeeds only if the first file
// is gone by then. The single key at the end shows that no helper file stays behind.
test('a saved list replaces the one before and is read again', async () => {
  const { sent, dispatch } = recorder();
  await saveCityData(mumbai, dispatch);
  await saveCityData(pune, dispatch);
  await readCityData(dispatch);
  expect(sent).toEqual([
    { type: 'UPDATE_CITIES_LAST_SYNC_TIME', payload: { time: NOW } },
    { type: 'UPDATE_CITIES_LAST_SYNC_TIME', payload: { time: NOW } },
    { type: 'FETCHED_CITIES_LIST', payload: pune },
  ]);
  expect([...mockFiles.keys()]).toEqual([FILE]);
});

test.each([undefined, '{"buy": {"top_ci'])('a file with %p gives a failure', async (text) => {
  if (text) mockFiles.set(FILE, text);
  const { sent, dispatch } = recorder();
  await readCityData(dispatch);
  expect(sent).toEqual([{ type: 'FETCHED_CITIES_LIST', payload: expect.any(Error), error: true }]);
});

// The last two columns are the payloads in order and the number of requests. A list that had to be
// fetched is announced before its sync time, and a kept one brings no new sync time.
test.each([
  ['fresh, and readable', NOW - WEEK + 1, JSON.stringify(mumbai), [mumbai], 0],
  ['fresh, but broken', NOW - 1, '{"buy": {"top_ci', [pune, { time: NOW }], 1],
  ['fresh, but lost', NOW - 1, undefined, [pune, { time: NOW }], 1],
  ['fresh, but empty', NOW - 1, '{}', [pune, { time: NOW }], 1],
  ['a week old', NOW - WEEK, JSON.stringify(mumbai), [pune, { time: NOW }], 1],
  ['never synced', 0, undefined, [pune, { time: NOW }], 1],
])('a list that is %s', async (_what, syncedAt, text, payloads, requests) => {
  if (text) mockFiles.set(FILE, text);
  const { sent, dispatch } = recorder();
  // Runs on subscription only, so its calls count the requests really sent.
  const ask = jest.fn(() => of({ response: pune }));
  await loadCityList({ syncedAt, request: defer(ask), dispatch });
  expect(sent.map(({ payload }) => payload)).toEqual(payloads);
  expect(ask).toHaveBeenCalledTimes(requests);
});

// The second answer does have entries, but none with a usable name.
test.each([{ error: true, status: 'FAILED' }, { buy: { top_cities: [null, {}, { name: { a: 1 } }] } }])(
  'an answer without cities isn’t kept for a week: %j',
  async (response) => {
    const { sent, dispatch } = recorder();
    await loadCityList({ syncedAt: 0, request: of({ response }), dispatch });
    expect(sent).toEqual([{ type: 'FETCHED_CITIES_LIST', payload: expect.any(Error), error: true }]);
    expect(mockFiles.size).toBe(0);
  },
);

test('a failed request is announced and keeps the file; a failed write leaves the sync time', async () => {
  mockFiles.set(FILE, JSON.stringify(mumbai));
  const { sent, dispatch } = recorder();
  const error = new Error('offline');
  await loadCityList({ syncedAt: 0, request: throwError(() => error), dispatch });
  expect(sent).toEqual([{ type: 'FETCHED_CITIES_LIST', payload: error, error: true }]);
  expect(mockFiles.get(FILE)).toBe(JSON.stringify(mumbai));

  // The move fails once: the new list is still announced, but no sync time follows.
  mockMove.mockRejectedValueOnce(new Error('The disk is full'));
  await loadCityList({ syncedAt: 0, request: of({ response: pune }), dispatch });
  expect(sent.slice(1)).toEqual([{ type: 'FETCHED_CITIES_LIST', payload: pune }]);
});
