/*
 * Checks policies from the badge up to the order. Single components are rendered with plain props,
 * `nextStepOf` is called on parsed answers, and the longer tests run a store with the insurance
 * and transaction epics, where answers can be replaced by URL. `start` loads the configuration and
 * the policies before a test goes on. As the timers are faked, `wait` has to move the clock by
 * hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { parseDateForDtMonYr } from '@tavreno/common/shared/dates/formatDate';
import { renderWith, settle, type Answer } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { cancelRentProtect } from '../../premium/premiumPlanActions';
import { transactionEpics } from '../../transactions/transactionEpics';
import { InsuranceActions } from '../InsuranceActions';
import { insuranceEpics } from '../insuranceEpics';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';
import { readPolicies } from '../orders/insuranceAnswers';
import { RentProtectActions } from '../RentProtectActions';
import { ClaimStepItem } from './ClaimStepItem';
import { RaiseClaimContent } from './ClaimSteps';
import { EditPersonalDetailsScreen } from './EditPersonalDetailsScreen';
import { InsuranceQuickLinksScreen } from './InsuranceQuickLinksScreen';
import { nextStepOf } from './policyActions';
import { PolicyStatusBadge } from './PolicyStatusBadge';
import { QUICK_LINKS } from './QUICK_LINKS';

/**
 * In milliseconds, for shifting `Date.now()`, which the fake timers hold still until a test
 * advances them.
 */
const DAY = 24 * 60 * 60 * 1000;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Settles what is under way, runs 1.5 seconds of timers, and settles again for what those timers
 * set off. Without the last step a test could look at the screen too early.
 */
const wait = async (): Promise<void> => {
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await settle();
};

/**
 * `instead` is asked with the URL of a request; where it returns undefined, the usual answer is
 * given. This way a test replaces a single endpoint and leaves the others alone.
 */
const start = async (instead?: (url: string) => Answer | undefined) => {
  const app = await startPayRent({
    epics: [...insuranceEpics, ...transactionEpics],
    instead: ({ url }) => instead?.(url),
  });
  await app.send(InsuranceActions.fetchInsuranceConfigData(), InsuranceActions.fetchInsurancePolicies());
  // Counts anew at each call, so a test can compare the number of orders before and after a press.
  const ordered = () =>
    app.sent.filter(({ method, url }) => method === 'POST' && url.endsWith('insurance/orders')).length;
  // `policies` is a function for the same reason: it reads the state at the moment of the call,
  // not as it was at the start.
  return { ...app, ordered, policies: () => InsuranceSelectors.gePoliciesData(app.getState()) };
};

test.each([
  ['SUCCESS', 5, 'Expiring Soon'],
  ['SUCCESS', 7, 'Active'],
  ['SUCCESS', 0, 'Expired'],
  ['SUCCESS', -3, 'Expired'],
  ['SUCCESS', undefined, undefined],
  ['PAYMENT_SUCCESSFUL', undefined, 'In Progress'],
  ['PAYMENT_FAILED', 5, undefined],
])('a policy in state %s that ends in %p days is %p', (status, days, text) => {
  // With 0 days the policy ends at this very moment, which already counts as expired; 5 and 7 days
  // lie on the two sides of the limit for expiring soon.
  const policyEndDate = days === undefined ? undefined : Date.now() + days * DAY;
  render(<PolicyStatusBadge policyEndDate={policyEndDate} status={status} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

test('the steps of a claim are numbered, and the last leads nowhere', () => {
  render(
    <>
      <ClaimStepItem dataLength={2} index={0} item="Call us" />
      <ClaimStepItem dataLength={2} index={1} item="Get the money" />
    </>,
  );
  // The texts come in the order of the tree: the first step has its number before its text, the
  // second after it. The list therefore pins the place of the numbers as well as their values.
  expect(screen.getAllByText(/./).map(({ props }) => String(props.children))).toEqual([
    '1',
    'Call us',
    'Get the money',
    '2',
  ]);
  // Two steps have one path between them, as the last one draws none.
  expect(screen.getAllByTestId('claimPath')).toHaveLength(1);
});

test.each([
  ['RENT_PROTECT', 'Get the money in your account'],
  ['DEVICE_PROTECT', 'The money is in your account a week later'],
])('a claim of %s takes the steps of that protection', async (orderType, lastStep) => {
  const app = await start();
  await app.send(RentProtectActions.fetchRentProtectDetails());
  const policy = app.policies()[0] as Policy;
  // Without a plan id, the order type alone is left to tell which protection this is.
  const order = { ...policy.order, orderType, insurancePlanId: undefined };
  renderWith(app, <RaiseClaimContent selectedItem={{ ...policy, order }} />);
  expect(screen.getByText(lastStep)).toBeOnTheScreen();
});

test('each policy tells what there is to know about it', async () => {
  const app = await start();
  renderWith(app, InsuranceQuickLinksScreen);
  await wait();
  for (const [key, { title }] of Object.entries(QUICK_LINKS)) {
    // Each card with links has one of this kind, so there may be several; the first is enough.
    const [link] = screen.getAllByTestId(`policyLink_${key}`);
    // The condition serves the type only, since `getAllByTestId` throws when it finds nothing.
    if (link) fireEvent.press(link);
    await wait();
    // The `.+` asks for something after the title, so a sheet with a heading but no content fails.
    expect(screen.getByTestId(`quickLink_${key}`)).toHaveTextContent(new RegExp(`^${title}.+`));
    // Closes the sheet again, so the next round starts from the list.
    fireEvent(screen.getByTestId(`quickLink_${key}`), 'accessibilityEscape');
  }
});

/** By how many days away it begins and ends. */
const cyberPolicy = (orderId: number, begins: number, ends: number, status = 'SUCCESS') => ({
  order: {
    orderId,
    orderType: 'CYBER_INSURANCE',
    status,
    ...(status === 'SUCCESS' && {
      policyStartDate: Date.now() + begins * DAY,
      policyEndDate: Date.now() + ends * DAY,
    }),
  },
});

// The policy in question runs from 27 days ago to 3 days ahead. One that begins on day 3 lies 0
// days from that end and has taken its place; one that began 15 days ago lies 18 days from it, so
// renewing stays open. A payment that went through blocks the renewal even without dates, a failed
// one doesn't.
test.each([
  ['alone', [], 'renew'],
  ['followed by one that begins as it ends', [cyberPolicy(2, 3, 33)], undefined],
  ['followed by one that is being written', [cyberPolicy(2, 0, 0, 'PAYMENT_SUCCESSFUL')], undefined],
  ['beside one that was bought long before its end', [cyberPolicy(2, -15, 15)], 'renew'],
  ['beside one that wasn’t paid', [cyberPolicy(2, 0, 0, 'PAYMENT_FAILED')], 'renew'],
])('a policy that ends soon, %s', (_case, others, step) => {
  const [policy, ...rest] = readPolicies({ data: [cyberPolicy(1, -27, 3), ...others] });
  // The list contains the policy itself too, which `isFollowed` has to pass over by its order id.
  expect(policy && nextStepOf(policy, [policy, ...rest])).toBe(step);
});

test('a policy that renews itself says when, and can’t be paid twice', async () => {
  const policy = cyberPolicy(1, -27, 3);
  // Differs from the policy that can be renewed only by `autoRenew`: with 3 days left, the button
  // would otherwise be there.
  const data = [{ order: { ...policy.order, autoRenew: true } }];
  const app = await start((url) => (url.endsWith('insurance/policies') ? { body: { data } } : undefined));
  renderWith(app, InsuranceQuickLinksScreen);
  await wait();
  const day = parseDateForDtMonYr(Date.now() + 3 * DAY);
  expect(screen.getByText(`Renews by itself on ${day}`)).toBeOnTheScreen();
  expect(screen.queryByTestId('policyRenew')).toBeNull();
});

test('a policy that was cancelled elsewhere isn’t active here any more', async () => {
  const app = await start();
  // A missing start date becomes NaN, which is never later than now, so such a policy isn't
  // picked.
  const isAhead = ({ order }: Policy): boolean => Number(order.policyStartDate) > Date.now();
  const { orderId, status } = (app.policies().find(isAhead) as Policy).order;
  // Makes sure the status was another one before, so that the last line proves a change.
  expect(status).toBe('SUCCESS');
  // The action belongs to the premium plans, not to insurance. The test asks for no reload itself,
  // so the stored policy has to follow by way of the epics and reducers.
  await app.send(cancelRentProtect({ orderId, amount: 99, comments: '' }));
  await wait();
  expect(InsuranceSelectors.getPolicy(orderId)(app.getState())?.order.status).toBe('REFUND_INITIATED');
});

test('a policy is renewed by itself once its holder has chosen for how long', async () => {
  const data = [cyberPolicy(1, -27, 3)];
  const app = await start((url) => (url.endsWith('insurance/policies') ? { body: { data } } : undefined));
  app.dispatch(saveRemoteConfig({ insAutoRenewalEnabled: true }));
  renderWith(app, InsuranceQuickLinksScreen);
  await wait();
  fireEvent.press(screen.getByTestId('policyRenew'));
  await wait();
  fireEvent.press(screen.getByTestId('insurance_auto_renew'));
  fireEvent.press(screen.getByTestId('renewal_option_6'));
  // Choosing a period must not order anything; only confirming does, and just once.
  expect(app.ordered()).toBe(0);
  fireEvent.press(screen.getByTestId('renewal_confirm'));
  await wait();
  expect(app.ordered()).toBe(1);
});

test('a name that couldn’t be saved is still in its field', async () => {
  // Read anew at each request, so setting it to undefined further down lets the second save
  // succeed on the same screen.
  let answer: Answer | undefined = { status: 500 };
  const app = await start((url) => (url.includes('personal-details') ? answer : undefined));
  const { orderId } = app.policies()[0]?.order ?? { orderId: 0 };
  const { navigation } = renderWith(app, EditPersonalDetailsScreen as never, { orderId });
  fireEvent.changeText(screen.getByDisplayValue('Priya Nair'), 'Asha Nair');
  fireEvent.press(screen.getByTestId('insuredSave'));
  await wait();
  // The saved name is still the old one here, so the field must keep what was typed and not fall
  // back to the policy.
  expect(screen.getByDisplayValue('Asha Nair')).toBeOnTheScreen();
  answer = undefined;
  fireEvent.press(screen.getByTestId('insuredSave'));
  await wait();
  // The successful save leaves the screen, and the next line checks that the stored policy has the
  // new name too.
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  expect(InsuranceSelectors.getPolicy(orderId)(app.getState())?.order.userDto.fullName).toBe('Asha Nair');
});
