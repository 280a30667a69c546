/*
 * Opens single tabs of the transaction list over a stubbed answer with one rent order, and checks
 * where the insurance promotion shows and where its button leads.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import * as build from '@tavreno/common/platform/buildConfig';
import { renderWith, settle } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { TransactionTabList } from '../cards/TransactionTabList';
import { tabsData } from '../tabsData';
import { transactionEpics } from '../transactionEpics';

const HOOK = 'mtpScreen_insuranceCard';

const openTab = async (tab: 0 | 1 | 2) => {
  const order = { id: 1, orderType: 'TAVRENO_RENT', createdAt: Date.now() };
  const app = await startPayRent({
    epics: transactionEpics,
    // Only addresses with 'transactions?' in them get this answer; undefined is returned for the
    // others.
    instead: ({ url }) =>
      url.includes('transactions?') ? { body: { data: [{ order }], totalCount: 1 } } : undefined,
  });
  const page = renderWith(app, <TransactionTabList openDetails={() => {}} route={tabsData[tab]} />);
  await settle();
  return page;
};

test('payments and subscriptions lead to the insurance against fraud, policies don’t', async () => {
  // The tab without the promotion goes first, since screen follows the latest render.
  await openTab(2);
  expect(screen.queryByTestId(HOOK)).toBeNull();
  const { opened } = await openTab(0);
  fireEvent.press(screen.getByTestId('mtpScreen_insuranceKnowMoreButton'));
  expect(opened).toEqual([{ name: 'InsuranceLandingPage', params: { type: 'CYBER_INSURANCE' } }]);
});

test('the pay-rent app sells no insurance', async () => {
  // Mocked before the tab is opened, so the first render already sees it.
  jest.spyOn(build, 'isPocApp').mockReturnValue(true);
  await openTab(0);
  expect(screen.queryByTestId(HOOK)).toBeNull();
});
