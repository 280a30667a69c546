/*
 * Checks which benefits a plan's card picks, and walks the upgrade screen from a failed load
 * through a retry to the sheet that breaks down the tax. The screen test runs on fake timers, so
 * each step has to advance the clock before it looks at the result.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderWith, type Answer } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { TpDashboardModalHost } from '../dashboard/TpDashboardModalHost';
import { upgradeEpics } from '../requests/upgradeEpics';
import { planCardBenefits } from './planCardBenefits';
import { TPUpgradePlans } from './TPUpgradePlans';

// Three places: a manager further down takes the third one, and one already among the first three
// changes nothing.
test.each([
  ['A B C manager', 'A B manager'],
  ['A manager C D', 'A manager C'],
  ['A B C D', 'A B C'],
  ['A manager', 'A manager'],
  ['', ''],
])('of the benefits "%s" a card shows "%s"', (all, shown) => {
  // The empty case splits into one '' which, like the leading null, is no record and has to be
  // dropped.
  const list = all.split(' ').map((key) => key && { key, text: key });
  expect(planCardBenefits([null, ...list]).map(({ key }) => key)).toEqual(shown.split(' ').filter(Boolean));
});

const plan = (id: number, priority: number, detail: object) => ({
  product_id: id,
  priority,
  product_detail: [{ name: `Plan ${id}`, ...detail }],
});

test('plans that didn’t load can be asked for again, and tell what they cost with tax', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  // Read anew at each request, so assigning it later changes what the retry gets.
  let answer: Answer = { status: 500, text: '' };
  const app = await startPayRent({ epics: upgradeEpics, instead: () => answer });
  renderWith(
    app,
    <>
      <TPUpgradePlans />
      <TpDashboardModalHost />
    </>,
  );
  await wait(1000);
  // 1998 less 50% is 999. Tax of 18% on that is 179.82, shown as 180, and the sum of 1178.82 is
  // shown as 1,179.
  const products = [plan(1, 1, { default_price: 1998, discount: 50 }), plan(2, 3, { default_price: 5000 })];
  answer = { body: { data: { products } } };
  fireEvent.press(screen.getByTestId('upgradesRetry'));
  await wait(1000);
  // The plan with priority 3 comes first, although the answer lists it last.
  expect(
    screen.getAllByText(/^Plan \d$/).map(({ props }) => (props as { children: string }).children),
  ).toEqual(['Plan 2', 'Plan 1']);
  const card = within(screen.getByTestId('upgradePlan_1'));
  for (const price of ['₹ 999', '₹ 1998']) expect(card.getByText(price)).toBeOnTheScreen();
  fireEvent.press(card.getByTestId('upgradeGst'));
  await wait(1000);
  for (const price of ['₹999', '₹180', '₹1,179']) expect(screen.getByText(price)).toBeOnTheScreen();
});
