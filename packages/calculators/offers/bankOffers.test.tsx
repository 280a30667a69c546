/*
 * Sends bank offer requests through the calculators' real store while the network gives prepared
 * answers, then looks at the stored list and the toasts. Time is faked, so pauses between attempts
 * cost nothing. The last table renders the row by itself, without the store.
 */
import { render, screen } from '@testing-library/react-native';
import { answerRequests, type Answer } from '../../../tools/jest/network';
import { calcStore } from '../calcStore';
import { CALCULATOR_CONSTANTS } from '../CALCULATOR_CONSTANTS';
import { bankEmiRequestSubmit, type BankOffer } from './bankOffers';
import { BankOfferRow } from './BankOfferRow';

/**
 * Jest lifts jest.mock above the other statements and lets its factory name outer variables only
 * if they begin with "mock".
 */
const mockToast = jest.fn();
jest.mock('@tavreno/common/platform/toast', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/toast'),
  // The arrow looks mockToast up when a toast is shown; handing it over directly could read it
  // before it is set.
  showAndroidToast: (message: string) => mockToast(message),
  showIosToast: (message: string) => mockToast(message),
}));

const offer = (...rates: number[]): BankOffer => ({
  bank: 'Axis Bank',
  bank_logo: 'https://logos.example/axis.png',
  interest_rates: rates.map((rate) => ({ interest_rate: rate })),
});

/**
 * Gives one answer to each attempt in turn, and status 500 once they have run out, so an empty
 * list means a service that fails throughout. Ten seconds of faked time let the pauses between
 * attempts pass. Returns the requests that were sent.
 */
const ask = async (answers: Answer[]) => {
  const left = [...answers];
  const sent = answerRequests(() => left.shift() ?? { status: 500 });
  calcStore.dispatch(bankEmiRequestSubmit());
  await jest.advanceTimersByTimeAsync(10_000);
  return sent;
};
const bankList = () => calcStore.getState().calculatorReducer.bankList;

// The store is one for all tests, so its list has to be emptied before each of them, as do the
// toasts counted so far.
beforeEach(() => {
  jest.useFakeTimers();
  mockToast.mockClear();
  calcStore.dispatch({ type: 'RESET_ALL_REDUCERS' });
});

test('three failures are made good by the fourth attempt', async () => {
  const sent = await ask([{ status: 500 }, { status: 0 }, { status: 503 }, { body: { data: [offer(8.5)] } }]);
  expect(bankList()).toEqual([offer(8.5)]);
  expect(mockToast).not.toHaveBeenCalled();
  expect(sent).toHaveLength(4);
  expect(sent[3]).toMatchObject({ method: 'POST', body: '{}' });
  expect(sent[3]?.url).toMatch(/\/rentpay\/brantis\/v1\/bank-offers\?nofilter=true$/);
});

test('a service that stays away is told, and what was there stays', async () => {
  await ask([{ body: { data: [offer(8.5)] } }]);
  // The first attempt and three more all get 500, yet only one toast may come of them.
  const sent = await ask([]);
  expect(sent).toHaveLength(4);
  expect(mockToast.mock.calls).toEqual([[CALCULATOR_CONSTANTS.ERR_MSG]]);
  expect(bankList()).toHaveLength(1);
});

test('a silent service is told after half a minute', async () => {
  answerRequests(() => 'never');
  calcStore.dispatch(bankEmiRequestSubmit());
  await jest.advanceTimersByTimeAsync(30_500);
  expect(mockToast).toHaveBeenCalledTimes(1);
});

test.each<[string, unknown, readonly BankOffer[]]>([
  ['an empty list', { data: [] }, []],
  ['no list', {}, []],
  ['a bank without rates', { data: [{ bank: 'Axis Bank' }] }, [{ ...offer(), bank_logo: '' }]],
  [
    'what can be shown of banks that were written badly',
    {
      data: [
        null,
        { bank: { name: 'Axis Bank' }, interest_rates: 8 },
        { bank: 'Axis Bank', bank_logo: 7, interest_rates: [null, 'x', { interest_rate: '8.5%' }] },
      ],
    },
    [{ ...offer(8.5), bank_logo: '' }],
  ],
])('%s takes the place of the offers before', async (_name, body, expected) => {
  // Fills the list first: an empty list afterwards then shows that the answer replaced it, not
  // that nothing was ever stored.
  await ask([{ body: { data: [offer(8.5)] } }]);
  await ask([{ body }]);
  expect(bankList()).toEqual(expected);
});

test.each([
  [[8.5, 9.1, 10.2], '8.5% - 10.2%'],
  [[10.2, 8.5, 9.1], '10.2% - 9.1%'],
  [[8.5], '8.5% - 8.5%'],
])('rates %j show as %s', (rates, expected) => {
  render(<BankOfferRow isSelected={false} item={offer(...rates)} />);
  expect(screen.getByText(expected)).toBeTruthy();
});
