/*
 * Mounts TpBuyerGate on an app from the test kit and checks both what the buyer sees and what the
 * store holds. Most tests go through begin, which starts the app, loads the config, renders the
 * page and lets its timers run; its argument can replace the answer to chosen requests. Payment is
 * mocked, so the tests read the amount that would be charged. The last two tests call the
 * functions of contactedHomes with plain data and need no page.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { getUserData } from '@tavreno/common/domain/accounts/UserSelectors';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { brokerAuthEpics } from '../../accounts/brokerAuthEpics';
import { requirementEpics } from '../../search/requirement/requirementEpics';
import { TpCustomCheckoutPayment } from '../checkout/tpCheckout';
import { premiumEpics } from '../premiumEpics';
import { fetchCuratedList } from '../premiumPlanActions';
import { getIsPaidProfile } from '../state/ownsPlan';
import { TpConfigActions } from '../state/TpConfigActions';
import { openDashboardModal } from './dashboardModals';
import { countContactedListings, getContactedData } from './homes/contactedHomes';
import { TpBuyerGate } from './TpBuyerGate';

/**
 * The tests count on the app's purchases going through this same object; otherwise the spy would
 * record no calls.
 */
const checkout = jest.spyOn(new TpCustomCheckoutPayment(), 'startPayment');

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  checkout.mockReset();
  // A promise that never settles holds each purchase at the payment, so nothing that follows a
  // paid or failed one runs. It is set after mockReset, which would remove it.
  checkout.mockImplementation(() => new Promise(() => {}));
});

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The second after the press gives requests, timers and closing modals time to finish before the
 * test looks.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await wait(1000);
};

/** Somebody who bought the plan "Premium" ten days ago, with picked homes. */
const BUYER = 'ananya-gupta';
const Page = () => <TpBuyerGate>{null}</TpBuyerGate>;

const begin = async (instead?: (request: SentRequest) => Answer | undefined) => {
  // For a request where instead returns undefined, the kit gives its usual answer.
  const app = await startPayRent({ epics: [...premiumEpics, ...requirementEpics], person: BUYER, instead });
  await app.send(TpConfigActions.getTpConfigData(undefined));
  const page = renderWith(app, Page);
  await settle();
  // By the end of this wait the upgrade offer is open, which the test of the better plan relies
  // on.
  await wait(3000);
  return { ...app, ...page };
};

test('a buyer sees what is left of their plan, and what has come with it', async () => {
  await begin();
  const plan = within(screen.getByTestId('TPPlanDetails'));
  for (const text of ['Premium', '15', '35', 'With homes picked for you'])
    expect(plan.getByText(text)).toBeOnTheScreen();
  expect(screen.getByText('Your unlocked properties (5)')).toBeOnTheScreen();
});

test('an add-on is bought on its own, at its price with tax', async () => {
  const { getState } = await begin();
  fireEvent.press(screen.getAllByTestId('tpAddon')[0] as never);
  await wait(1000);
  await press('addonBuy');
  // Comparing the whole list of amounts also fails if the payment is started twice.
  expect(checkout.mock.calls.map(([options]) => options?.amount)).toEqual([589]);
  expect(getState().tenantMonitization.buyingProduct).toMatchObject({
    productId: 502,
    postPurchaseAddon: true,
  });
});

test('a hole in the list of add-ons takes no others with it', async () => {
  // The null is the hole. The product after it has only an id, a name and a price, and must still
  // be shown.
  const products = [null, { product_id: 7, product_detail: [{ name: 'More homes', default_price: 99 }] }];
  const data = { current_plan: {}, add_on_plan: { product: { products } } };
  await begin(({ url }) => (url.includes('get-post-package-info') ? { body: { data } } : undefined));
  expect(screen.getByText('More homes')).toBeOnTheScreen();
});

test('a modal that closes after it has named the next one closes only itself', async () => {
  const { send, getState } = await begin();
  const named = () => getState().tenantMonitization.upgradeCommonModalType.commonModalType;
  await send(openDashboardModal('InfoIconModal', { title: 'Visits' }));
  await wait(1000);
  expect(screen.getByText('Visits')).toBeOnTheScreen();
  // Named while the first modal is still open. The host closes that one, whose onClose then runs
  // with the new name already in the state and must not clear it.
  await send(openDashboardModal('SuccessContentModal', { title: 'Thank you' }));
  await wait(1000);
  expect(screen.queryByText('Visits')).toBeNull();
  expect(screen.getByText('Thank you')).toBeOnTheScreen();
  await press('modalContinue');
  await wait(1000);
  expect(screen.queryByText('Thank you')).toBeNull();
  // The second modal was the one named, so its closing does empty the name.
  expect(named()).toBe('');
});

test('a better plan is offered once, and can be bought there', async () => {
  const { getState } = await begin();
  expect(screen.getByTestId('ContentModal')).toHaveTextContent(/You current plan is Premium/);
  await press('contentBuy');
  await wait(1000);
  expect(checkout.mock.calls.map(([options]) => options?.amount)).toEqual([5899]);
  expect(getState().tenantMonitization.isUpgradeVisible).toBe(false);
});

test('a plan that was bought elsewhere is shown in place of the shop, and renews the old profile', async () => {
  // Doesn't use begin, because the old profile has to be in the store before the page first
  // renders.
  const app = await startPayRent({ epics: [...premiumEpics, ...brokerAuthEpics], person: BUYER });
  const profile = { profile_details: { is_tp_paid_profile: false } };
  app.dispatch(storeUserRecord({ ...getUserData(app.getState()), profile }));
  renderWith(app, Page);
  await settle();
  expect(screen.getByTestId('TPPlanDetails')).toBeOnTheScreen();
  // The stored flag was false, so only the loaded plan can have led to true: the gate asks for the
  // plan whatever the profile says.
  expect(getIsPaidProfile(app.getState())).toBe(true);
});

test('a plan that didn’t load can be asked for again', async () => {
  // The answer reads this variable at each request, so changing it later alters the next answer
  // within the same app.
  let isDown = true;
  await begin(({ url }) =>
    isDown && url.includes('post-package-info') ? { status: 500, text: '' } : undefined,
  );
  isDown = false;
  // The button belongs to the gate's own loading screen, which is there because no plan data has
  // arrived.
  fireEvent.press(screen.getByText('Try again'));
  await wait(1000);
  expect(screen.getByTestId('TPPlanDetails')).toBeOnTheScreen();
});

test('picked homes that didn’t load can be asked for again, and stay when they are asked for in vain', async () => {
  let isDown = true;
  const { send } = await begin(({ url }) =>
    isDown && url.includes('curated-homes') ? { status: 500, text: '' } : undefined,
  );
  // A failed load offers a retry and must not pass for a buyer who has yet to give a requirement.
  expect(screen.queryByTestId('tpRecommRequirement')).toBeNull();
  isDown = false;
  await press('tpRecommRetry');
  expect(screen.getByTestId('tpRecommHomes')).toBeOnTheScreen();
  // This time homes are already there, and a failed reload must leave them on the page.
  isDown = true;
  await send(fetchCuratedList());
  expect(screen.getByTestId('tpRecommHomes')).toBeOnTheScreen();
});

/**
 * Builds a record keyed by id: times(3, 1) gives { 1: 1, 3: 1 }. Number-like keys are listed in
 * ascending order, so the order of the arguments is lost.
 */
const times = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, 1]));
/**
 * Three resale homes, two projects and four listings in projects, with no id used twice.
 */
const CONTACTED = { resale: times(3, 1, 2), project: times(4, 5), projectListingIds: times(6, 7, 8, 9) };

// In mode false or TOGGLE, buying counts 3 + 2 + 4 = 9. DEFAULT leaves out the listings in
// projects, so 3 + 2 = 5. Nothing was contacted for rent, which gives 0.
test.each([
  ['buy', false, 9],
  ['buy', 'TOGGLE', 9],
  ['buy', 'DEFAULT', 5],
  ['rent', false, 0],
] as const)('contacts to %s count in mode %p', (service, mode, count) => {
  expect(countContactedListings(CONTACTED, service, mode)).toBe(count);
});

test('of the contacted homes, those show that are known and can still be had', () => {
  // Only the fields that matter to the selection are filled in, hence the cast.
  const home = (type: string, id: number, status?: string) => ({ type, id, status }) as unknown as ListingHit;
  // Resale 1 drops out as inactive. Rent 2 shares its number with a contacted resale home but not
  // its type, so it doesn't count either. Project 5 comes first here, yet the result puts resale 3
  // before it.
  const homes = [home('project', 5), home('resale', 3), home('resale', 1, 'INACTIVE'), home('rent', 2)];
  expect(getContactedData('buy', CONTACTED, homes).map(({ id }) => id)).toEqual([3, 5]);
  expect(getContactedData('pg', CONTACTED, homes)).toEqual([]);
});
