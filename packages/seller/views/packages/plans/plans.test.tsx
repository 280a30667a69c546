/*
 * Checks prices, plan layouts, benefit lists and the way from the blocker to the order. Most tests
 * call start, which fills a store through the real epics and slices, then render components on it
 * and read the screen. Discounts are put in by dispatching actions, so the same plan can be seen
 * at several prices within one test. Purchases are caught by a shared mock or, for the whole
 * screen, by the list of opened routes.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { MODULES, navigationRefs } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ownerEpics } from '../../accounts/owner/ownerEpics';
import { createEventDiscount } from '../../shared/guestDiscount';
import { setOwnerActiveListingData } from '../../leads/owner/ownerLeadActions';
import { fetchDashboardProperties } from '../../listings/listingActions';
import type { OwnerListingChoice } from '../../listings/chosen/ownerListingChoice';
import { ownerListingsEpics } from '../../listings/lists/ownerListingsEpics';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { sellerSlices } from '../../slices';
import { setFomoTimerStateAsDone } from '../countdown/fomoActions';
import {
  fetchOwnerDiscountAndVouchers,
  fetchOwnerFestiveDisountSuccess,
  readFomoDiscountData,
  setSelectedOffer,
} from '../offers/offerActions';
import { getOwnerOrder } from '../order/getOwnerOrder';
import { fetchBenifitsByCities, type PackageCard } from '../owner/ownerPackageActions';
import {
  getOwnerPackageDetails,
  getOwnerPlans,
  type PackagePlan,
  type PlansOfService,
} from '../owner/packagePlans';
import { getPackagePricesInfo, getPackagePricesInfoComm } from '../owner/packagePrices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { BestDiscountHeader } from './blocker/BestDiscountHeader';
import { ComparisionPackageUi } from './blocker/ComparisionPackageUi';
import { LeadBlockerScreen } from './blocker/LeadBlockerScreen';
import { OneLinePackageUi } from './blocker/OneLinePackageUi';
import {
  OWNER_PACKAGES_CONFIG_DATA_V3,
  OWNER_PACKAGES_CONFIG_DATA_V4,
} from './OWNER_PACKAGES_CONFIG_VERSIONS';
import { DiscountVoucher } from './DiscountVoucher';
import { PackageFeatures } from './PackageFeatures';
import { PriceView } from './PriceView';
import { PriceWithGst } from './PriceWithGst';

/**
 * Shared by the tests of both layouts, hence the clearing before each test; otherwise the exact
 * call lists would hold presses of an earlier one.
 */
const bought = jest.fn();
beforeEach(() => bought.mockClear());

/**
 * offer(10) is a coupon C10 for 10 per cent; offer(500, 'AMOUNT') is C500 for 500 rupees.
 */
const offer = (value: number, valueMetric = 'PERCENT') => ({
  coupons: [{ code: `C${value}`, meta_data: { value, valueMetric } }],
});
/**
 * Adds 5 per cent to whatever offer holds, for as long as the countdown runs.
 */
const countdown = {
  amount: 5,
  discountAmountType: 'percentage',
  entityType: { name: 'fomo_discount' },
  extraData: { fomo_discount_type: 1, fomo_timer: 20 },
};

/**
 * Builds a store for the given person, makes the user an owner and loads prices, benefits and
 * offers. The plans it returns are read once, from the homes for sale on the main screen; later
 * dispatches don't change them.
 */
const start = async (person = 'arjun-mehta') => {
  const epics = [...packagesEpics, ...ownerEpics, ...ownerListingsEpics];
  const store = await startStore({ slices: sellerSlices, epics, person });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // Has to be awaited: the plans below are read from the state these answers fill.
  await store.send(fetchOwnerPackagePrices(), fetchBenifitsByCities(), fetchOwnerDiscountAndVouchers());
  const plans = getOwnerPackageDetails(store.getState()).RESIDENTIAL.SELL.mainScreenPackages;
  // The cast hides a miss: a name that is not among the main plans gives undefined.
  const byName = (name: string) => plans.find(({ packageName }) => packageName === name) as PackagePlan;
  return { ...store, plans, byName };
};

/**
 * Puts the offer into the state directly, as if the back end had answered with it.
 */
const offerTenPerCent = fetchOwnerFestiveDisountSuccess({
  offers: [{ couponCode: 'C10', coupon: offer(10) }],
});

test('a plan costs what its order will, and the countdown’s end shows by itself', async () => {
  const store = await start();
  const { byName, dispatch, getState } = store;
  const plan = byName('PREMIUM_PLUS');
  dispatch(offerTenPerCent);
  dispatch(readFomoDiscountData({ combinedData: [countdown] }));
  renderWith(
    store,
    <>
      <BestDiscountHeader />
      <PriceView item={plan} />
      <PriceWithGst item={plan} showPreDiscounted />
      <PriceWithGst hideDiscounts item={plan} />
    </>,
  );
  await settle();
  // 10 and 5 per cent add up to 15: 2999 less 15 per cent is 2549.15, shown as 2,550. Taken one
  // after the other they would give about 2564.
  expect(screen.getByText('₹2,550')).toBeOnTheScreen();
  expect(screen.getByText('₹2,999')).toBeOnTheScreen();
  // Found in the order they are rendered, so the one with showPreDiscounted comes first.
  const [discounted, full] = screen.getAllByTestId('priceWithGst');
  expect(discounted).toHaveTextContent('₹2550 + 18% GST ₹2999 + 18% GST');
  // hideDiscounts keeps the full price although both discounts hold.
  expect(full).toHaveTextContent('₹2999 + 18% GST');
  // The countdown tells of itself.
  expect(screen.queryByText('Flat 10% Off')).toBeNull();

  // With the countdown over just the 10 per cent are left: 2699.1, shown as 2,700. The void makes
  // the callback return nothing, so act runs synchronously.
  act(() => void dispatch(setFomoTimerStateAsDone()));
  expect(screen.getByText('₹2,700')).toBeOnTheScreen();
  expect(screen.getByText('Flat 10% Off')).toBeOnTheScreen();
  act(() => void dispatch(setSelectedOffer(offer(10))));
  // The order is worked out apart from the view, so this ties the price on show to the one that is
  // charged.
  const { price } = getOwnerOrder(getState(), { packageType: 'PREMIUM_PLUS' });
  expect(price.subTotal).toBe(2700);

  // An offer in rupees takes the place of the percentage: 2999 − 500 = 2499.
  act(() => void dispatch(setSelectedOffer(offer(500, 'AMOUNT'))));
  expect(screen.getByText('₹2,499')).toBeOnTheScreen();
  expect(screen.getByText('Flat 500 Off')).toBeOnTheScreen();
});

test('what a guest has won makes plans cheaper, and is told of', async () => {
  // This person starts without a discount, which the full price and the absent voucher confirm
  // before anything is won.
  const store = await start('kiran-dutta');
  renderWith(
    store,
    <>
      <DiscountVoucher />
      <PriceView item={store.byName('PREMIUM_PLUS')} />
    </>,
  );
  expect(screen.getByText('₹2,999')).toBeOnTheScreen();
  expect(screen.queryByTestId('discountVoucher')).toBeNull();
  // Awaited within act, so that the answer has reached the state and the screen before the next
  // checks.
  await act(() => store.send(createEventDiscount()));
  expect(screen.getByTestId('discountVoucher')).toBeOnTheScreen();
  // 2999 less 10 per cent, as with the festive offer above.
  expect(screen.getByText('₹2,700')).toBeOnTheScreen();
});

test('a press on a line buys that package', async () => {
  // Takes plans and byName out, so that what is left is the store to render with.
  const { plans, byName, ...store } = await start();
  renderWith(store, <OneLinePackageUi data={plans} onBuyClick={bought} />);
  expect(screen.getByText('Support from a Property Expert')).toBeOnTheScreen();
  // Basic and Premium
  expect(screen.getAllByText('Most affordable choice')).toHaveLength(2);
  fireEvent.press(screen.getByTestId('plan_ASSISTED'));
  // Compares the whole list of calls: one press, one call, and the plan as its sole argument,
  // without the press event.
  expect(bought.mock.calls).toEqual([[byName('ASSISTED')]]);
});

test('the popular plan is chosen first, and the button buys the one whose benefits are shown', async () => {
  const { plans, byName, ...store } = await start();
  const page = renderWith(store, <ComparisionPackageUi data={plans} onBuyClick={bought} />);
  // Nothing has been pressed yet; the plan is checked because it is the popular one.
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toBeChecked();
  expect(screen.getByText('Validity: 60 days')).toBeOnTheScreen();
  expect(screen.getByText('80%')).toBeOnTheScreen();
  // The rows must follow the press, from 60 days to 30, and the button must then buy this plan.
  fireEvent.press(screen.getByTestId('plan_BASIC'));
  expect(screen.getByText('Validity: 30 days')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('buyPlan'));
  expect(bought.mock.calls).toEqual([[byName('BASIC')]]);

  // Ends the first page, so that its pressed name is gone and the queries below find one button.
  page.unmount();
  // ASSISTED alone is not popular, so no plan is chosen at first.
  renderWith(store, <ComparisionPackageUi data={[byName('ASSISTED')]} onBuyClick={bought} />);
  expect(screen.getByTestId('buyPlan')).toBeDisabled();
  // The press lands on the name and climbs to the card around it, which chooses the plan.
  fireEvent.press(screen.getByTestId(SELLER_TEST_IDS.PACKAGE_NAME_DISPLAY));
  fireEvent.press(screen.getByTestId('buyPlan'));
  // Looks at the last call, because the mock still holds the purchase of BASIC from the first
  // half.
  expect(bought).toHaveBeenLastCalledWith(byName('ASSISTED'));
});

/**
 * The extra fields are spread last, so they can add to a benefit or set included to false.
 */
const benefit = (name: string, content: string, more: object = {}) => ({
  name,
  content,
  included: true,
  ...more,
});
/**
 * One section for each case: a benefit that is left out, one wrapped in a further object beside an
 * empty entry, a section without title or priority, an unknown type, and one with no benefits.
 */
const CARD: PackageCard = {
  packageDetails: { promotedDays: 30 },
  packageBenefits: [
    {
      title: 'Above all',
      type: 'default_type',
      priority: 'main_priority',
      benefits: [
        benefit('validity_v4', 'Runs for #{validity} of #{validity} days'),
        benefit('missing', 'Not in this one', { included: false }),
      ],
    },
    {
      title: 'Also',
      type: 'expandable_type',
      priority: 'main_priority',
      benefits: [
        {
          benefit: benefit('first', 'First in its place', { extraData: { iconText: { title: 'position' } } }),
        },
        {},
      ],
    },
    {
      title: '',
      type: 'default_type',
      benefits: [benefit('other', '#{validity} stays', { included: false })],
    },
    { title: 'Later kind', type: 'new_type', benefits: [benefit('later', 'Later')] },
    { title: 'Empty', type: 'expandable_type', benefits: [] },
  ],
};

test('a package’s benefits stand in their sections, filled in, and can be asked about', async () => {
  const store = await start();
  renderWith(store, <PackageFeatures selectedPlanData={CARD} />);
  const features = within(screen.getByTestId('packageFeatures'));
  // A function, since the rows have to be read again after the fold.
  const rows = () => features.queryAllByTestId(/^benefit_/).map((row) => row.props.testID as string);
  // The benefit that is not included drops out of the main_priority section, but stays in the one
  // without a priority.
  expect(rows()).toEqual(['benefit_validity_v4', 'benefit_first', 'benefit_other']);
  // promotedDays fills the first placeholder alone; the second stays as written.
  expect(features.getByText('Runs for 30 of #{validity} days')).toBeOnTheScreen();
  expect(features.getByText('#{validity} stays')).toBeOnTheScreen();
  expect(features.queryByText(/Later|Empty/)).toBeNull();
  // Just the benefit “first” has an info title, so it alone can be asked about.
  expect(features.queryAllByTestId(/^benefitInfo_/)).toHaveLength(1);

  // Folds the expandable section away; rows of the default type stay.
  fireEvent.press(features.getByTestId('foldFeatures'));
  expect(rows()).toEqual(['benefit_validity_v4', 'benefit_other']);
});

// Each row holds a name, the places to test, and the packages expected on the main screen and
// behind it.
test.each([
  [
    'V3',
    OWNER_PACKAGES_CONFIG_DATA_V3,
    ['BASIC', 'PREMIUM_PLUS', 'SUPER_ASSIST'],
    ['PREMIUM', 'ASSISTED', 'FIELD_ASSISTED'],
  ],
  [
    'V4',
    OWNER_PACKAGES_CONFIG_DATA_V4,
    ['BASIC', 'PREMIUM_PLUS', 'ASSISTED', 'SUPER_ASSIST'],
    ['PREMIUM', 'FIELD_ASSISTED'],
  ],
])('%s gives packages other places', async (_name, places, main, more) => {
  const { getState } = await start();
  // Called directly with the loaded prices, so the places come from the row and not from the
  // state.
  const { RESIDENTIAL, COMMERCIAL } = getOwnerPlans({
    packageInfo: getPackagePricesInfo(getState()),
    commPackageInfo: getPackagePricesInfoComm(getState()),
    places,
  });
  // Keeps the three lists in a fixed order: main screen, more, bottom sheet.
  const keysOf = (plans: PlansOfService) =>
    [plans.mainScreenPackages, plans.moreScreenPackages, plans.bottomSheetPackages].map((list) =>
      list.map(({ packageName }) => packageName),
    );
  expect(keysOf(RESIDENTIAL.RENT)).toEqual([main, more, ['TRIAL_PACKAGE_1']]);
  // The same in both runs: the places move packages for rent, but neither for PG nor for
  // commercial sales.
  expect(keysOf(RESIDENTIAL.PG)).toEqual([['BASIC', 'PREMIUM'], [], []]);
  expect(keysOf(COMMERCIAL.SELL)).toEqual([['PREMIUM', 'PREMIUM_PLUS', 'ASSISTED'], [], []]);
});

test('the blocker sells what suits the listing on show, and leads back to its enquiries', async () => {
  const store = await start('kiran-dutta');
  await store.send(fetchDashboardProperties());
  // The cast allows a choice with just the two fields set here; the type is what leads the screen
  // to the rent plans.
  const chosen = { selectedListingId: 1, selectedListingType: 'rent' } as OwnerListingChoice;
  store.dispatch(setOwnerActiveListingData(chosen));
  const page = renderWith(store, LeadBlockerScreen, { hook_name: 'hook' });
  // The screen gives buyPlan no navigation, so the seller module's ref must point at this page's
  // before the press.
  navigationRefs.setNavigationRef(MODULES.SELLER, { current: page.navigation });
  await settle();
  // The price for rent; the same package costs 2,999 for a sale.
  expect(screen.getByTestId('plan_PREMIUM_PLUS')).toHaveTextContent(/₹1,799/);
  fireEvent.press(screen.getByTestId('plan_PREMIUM_PLUS'));
  // The service comes from the listing, the flag from the screen and hook_name from the route's
  // own params. A second opened route would fail the match.
  expect(page.opened).toMatchObject([
    {
      name: 'ORDER_REVIEW_SCREEN',
      params: { service: 'rent', packageType: 'PREMIUM_PLUS', leadBlockerFLow: true, hook_name: 'hook' },
    },
  ]);
});
