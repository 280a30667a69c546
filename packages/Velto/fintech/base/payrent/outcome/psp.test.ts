/*
 * Checks how the tiles of the success page are fetched, kept and cleared, and how the placeholders
 * in their texts are filled. The first test runs the epics and the reducer together through a
 * store; the others call the plain functions of `PSPUtils`.
 */
import type { Answer } from 'test-kit';
import { startPayRent } from '../testKit/startPayRent';
import { PSPActions } from './PSPActions';
import { pspEpics as epics } from './pspEpics';
import { PSPUtils } from './PSPUtils';

const { checkAndReplacePSPTilesValue: fill, formatPSPTiles } = PSPUtils;

beforeEach(() => {
  // Months count from zero, so this is 29 December 2024 at noon; the January case below rests on
  // it.
  jest.useFakeTimers({ now: new Date(2024, 11, 29, 12) });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('tiles stay until there are newer ones', async () => {
  let answer: Answer | undefined;
  const { send, getState } = await startPayRent({ epics, instead: () => answer });
  const names = () => getState().pspReducer.tiles.map(({ tileName }) => tileName);
  await send(PSPActions.fetchPSPTiles());
  const first = names();
  expect(first[0]).toBe('Pay Again Next Month');
  // The loop assigns the outer `answer`, which `instead` reads at each request. An empty list, a
  // body without data and a failure must all leave the first tiles in place.
  for (answer of [{ body: { data: { tiles: [] } } }, { body: {} }, { status: 500 }]) {
    await send(PSPActions.fetchPSPTiles());
    expect(names()).toEqual(first);
  }
  await send(PSPActions.clearPSPTiles());
  expect(names()).toEqual([]);
});

// A null among the placeholders or the tiles is skipped, and the tile's id 4 becomes the key
// 'tile4'.
test('the later of two values with one key counts', () => {
  const placeholders = [{ key: 'a', value: 1 }, null, { key: 'a', value: 2 }];
  expect(formatPSPTiles([{ tile: { id: 4 }, placeholders }, null])).toMatchObject([
    { key: 'tile4', offerPlaceHolders: { a: 2 } },
  ]);
});

/**
 * What a text may be filled from; the fee and the subscription take their types from `fill`
 * itself.
 */
interface Known {
  config?: object;
  fee?: Parameters<typeof fill>[2];
  subscription?: Parameters<typeof fill>[3];
}

// A placeholder that occurs twice is filled twice, and a configured 0 gives way to 300. The total
// adds 40 applied to 60 saved. The days until January come from the clock, 3 from 29 December, and
// the configured 9 is ignored.
test.each<[string, string, Known]>([
  ['{NextMonthDiscount}, {NextMonthDiscount}', '50, 50', { config: { NextMonthDiscount: 50 } }],
  ['up to {MaxReferrerCashbackValue}', 'up to 300', { config: { MaxReferrerCashbackValue: 0 } }],
  ['{DuruvoZivoMissedDiscount}', '11', { fee: { chargeInRupees: 150 } }],
  [
    '{DuruvoZivoDiscount} of {DuruvoZivoTotalDiscount}',
    '40 of 100',
    { fee: { discounts: { appliedDiscounts: [{ id: 2, amount: 40 }] } }, subscription: { totalSavings: 60 } },
  ],
  ['{NextMonth} in {NextMonthStartsInDays}', 'January in 3', { config: { NextMonthStartsInDays: 9 } }],
  ['plain', 'plain', {}],
])('%p reads %p', (text, read, { config, fee, subscription }) => {
  expect(fill(text, { ...config }, fee, subscription)).toBe(read);
});
