/*
 * Tests the insurance landing page with a store, insuranceEpics and answers that a test can
 * replace by URL. The helper `open` starts the app, makes the user a guest if asked, renders the
 * page beside the modal host and waits for it to settle. The price helpers and the questions are
 * tested without the page. Time is faked in each test, so delayed work happens only when `wait`
 * moves the clock.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, type Answer } from 'test-kit';
import { PocModalHost } from '../../payrent/modal/PocModalHost';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { trackEvent } from '../../shared/analytics';
import { InsuranceActions } from '../InsuranceActions';
import { insuranceEpics } from '../insuranceEpics';
import type { InsurancePageParams } from '../insuranceRoutes';
import { InsuranceFaqSection } from './InsuranceFaqSection';
import { InsuranceLanding } from './InsuranceLanding';
import { InsurancePriceAmount } from './InsurancePriceAmount';
import { separateIntegerAndDecimal } from './separateIntegerAndDecimal';

// Only trackEvent is replaced, so that its calls can be counted; the rest of the module stays
// real.
jest.mock('../../shared/analytics', () => ({
  ...jest.requireActual<object>('../../shared/analytics'),
  trackEvent: jest.fn(),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Answers settle first, then 1.5 seconds pass, enough for thirty of the 50 ms pauses in
 * usePlanSheet, and then whatever those started settles too.
 */
const wait = async (): Promise<void> => {
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await settle();
};

const open = async (
  params: InsurancePageParams = {},
  isGuest = false,
  instead?: (url: string) => Answer | undefined,
) => {
  const app = await startPayRent({
    epics: insuranceEpics,
    instead: ({ url }) => instead?.(url),
  });
  // Comes before rendering, so that the page starts out with a guest.
  if (isGuest) for (const action of [unsetUserData(), { type: RESET_REDUCER }]) app.dispatch(action);
  const page = renderWith(
    app,
    <>
      <InsuranceLanding {...params} />
      <PocModalHost />
    </>,
  );
  await wait();
  return { ...app, ...page };
};

// Zero counts as no price. Trailing zeros go, so '199.50' and 199.5 read the same.
test.each([
  [0, '', ''],
  ['', '', ''],
  [undefined, '', ''],
  ['abc', '', ''],
  ['199', '199', ''],
  ['199.50', '199', '5'],
  ['199.00', '199', ''],
  [199.5, '199', '5'],
  ['12.340', '12', '34'],
])('%p before and after its point', (value, integer, decimal) => {
  expect(separateIntegerAndDecimal(value)).toEqual({ integer, decimal });
});

test('a whole price has no point', () => {
  render(<InsurancePriceAmount price={199} />);
  expect(screen.queryByText(/\./)).toBeNull();
});

test('a guest finds the plans first, and is asked who they are before they buy', async () => {
  const { opened } = await open({}, true);
  expect(screen.queryByTestId('heldPolicies')).toBeNull();
  fireEvent.press(screen.getByTestId('ilp_new_user_buy_2'));
  await wait();
  expect(opened).toEqual([expect.objectContaining({ name: 'LOGIN_GATEWAY' })]);
});

test.each([
  ['=TavrenoProtectConfig', true, 'insurance_plan_tiles'],
  // Their holder isn't told that there are none.
  ['insurance/policies', false, 'heldPolicies'],
])('what didn’t load can be asked for again: %s', async (service, isGuest, shown) => {
  // Looked up at each request: the first ones get the 500, and once it is undefined nothing
  // replaces the usual answer.
  let answer: Answer | undefined = { status: 500 };
  await open({}, isGuest, (url) => (url.includes(service) ? answer : undefined));
  expect(screen.queryByTestId(shown)).toBeNull();
  answer = undefined;
  fireEvent.press(screen.getByText('Try again'));
  await wait();
  expect(screen.getByTestId(shown)).toBeOnTheScreen();
});

test('a holder finds their policies first, and the plan that a link names is open', async () => {
  await open({ insuranceType: 'DEVICE_PROTECT' });
  expect(screen.getByTestId('heldPolicies')).toBeOnTheScreen();
  expect(screen.getByTestId('insurance_plan_cards')).toBeOnTheScreen();
  expect(
    within(screen.getByTestId('protectionDetails')).getByText('A cover for your phone'),
  ).toBeOnTheScreen();
});

test('of five questions four show, and only an opening counts', async () => {
  // Calls from earlier tests would be counted otherwise.
  jest.mocked(trackEvent).mockClear();
  // Without epics nothing is requested, so the questions are put into the store directly.
  const app = await startPayRent({ epics: [] });
  const faqs = [1, 2, 3, 4, 5].map((n) => ({ question: `Question ${n}`, answer: `Answer ${n}` }));
  app.dispatch(InsuranceActions.saveInsuranceFaqs(faqs));
  renderWith(app, <InsuranceFaqSection />);
  expect(screen.queryByText('Question 5')).toBeNull();
  fireEvent.press(screen.getByText('More details'));
  fireEvent.press(screen.getByText('Question 5'));
  // This second press closes the question. The single expected call shows that closing isn't
  // tracked.
  fireEvent.press(screen.getByText('Question 5'));
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['insurance_landing_page', 'faq_expanded', { faq_text: 'Question 5' }],
  ]);
});
