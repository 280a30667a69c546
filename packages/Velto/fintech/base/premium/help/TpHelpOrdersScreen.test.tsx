/*
 * Runs the page of plan orders against an answer that first fails and then succeeds. It checks
 * that trying again brings the order, and that pressing the order opens the chat with it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, type Answer } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { premiumEpics } from '../premiumEpics';
import { TpHelpOrdersScreen } from './TpHelpOrdersScreen';

const ORDER = {
  id: 71,
  orderId: 71,
  orderType: 'TENANT_MONETIZATION',
  status: 'SUCCESS',
  totalAmount: 2301,
  productName: 'Premium',
};

test('a buyer tries again, and asks about a plan order', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // `instead` reads this variable at each request, so assigning it later changes what the next try
  // gets.
  let answer: Answer = { status: 500, text: '' };
  const app = await startPayRent({
    epics: premiumEpics,
    instead: ({ url }) => (url.includes('premium/orders') ? answer : undefined),
  });
  const { opened } = renderWith(app, TpHelpOrdersScreen);
  const arrive = async (): Promise<void> => {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    await settle();
  };
  await arrive();
  // The null beside the order is a broken record, which must not keep the good one from showing.
  answer = { status: 200, text: JSON.stringify({ data: [ORDER, null] }) };
  fireEvent.press(screen.getByTestId('tpHelpOrdersTryAgain'));
  await arrive();
  // The amount 2301 is expected with its thousands grouped.
  expect(screen.getByTestId('helpTransaction_71')).toHaveTextContent(/^Premium.*2,301/);
  fireEvent.press(screen.getByTestId('helpTransaction_71'));
  expect(opened).toMatchObject([{ name: 'TP_CHAT_SCREENS', params: { data: { order: { id: 71 } } } }]);
});
