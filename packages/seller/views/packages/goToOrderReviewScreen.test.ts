/*
 * Checks the way from a renewal offer to the order screen, and what happens when no prices are
 * there. Navigation and dispatch are mocks, so the tests read the calls made rather than any
 * screen. The first test chains the discount helpers with goToOrderReviewScreen, as the output of
 * one is the input of the next.
 */
import { setNavigationRef, type NavigationHolder } from '@tavreno/common/frame/navigation/navigationRefs';
import { SHOW_NEW_TOAST } from '@tavreno/common/ui/toasts/toastActions';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { goToOrderReviewScreen } from './goToOrderReviewScreen';
import { fetchOwnerPackagePrices } from './packageActions';
import { getDiscountData, getPkgNameExpDate } from './pricing/listingDiscounts';

const { OWNER_RENEW_BANNER: source } = SELLER_CONSTANTS;

const dispatch = jest.fn();
const navigate = jest.fn();
const flat = { id: 7, property_category_id: 1, user_flats: [{ is_rent: true }] };
/**
 * The first entry has a listing without an id. It must not be matched when a listing without an id
 * is looked up, which the end of the first test checks.
 */
const renewals = [
  { listingInfo: {}, renewInfo: { package_type: 'basic' } },
  { listingInfo: flat, renewInfo: { id: 3, amount: 300, package_type: 'premium_plus' } },
];

beforeEach(() => {
  jest.clearAllMocks();
  setNavigationRef('SELLER', { current: { navigate } } as unknown as NavigationHolder);
});

test('a renewal leads to the order of the same package for the same listing', () => {
  // A copy of the listing is passed, so the match can't depend on it being the same object.
  const { renewInfo, listingInfo } = getDiscountData(renewals, { ...flat }) ?? {};
  const { packageType = '', packageName } = getPkgNameExpDate(renewInfo);
  expect(packageName).toBe('Premium +');
  // An empty RENT entry is enough here, since only results as a whole must not be empty.
  const packagePricesInfo = { results: { RENT: {} } };
  goToOrderReviewScreen({ packagePricesInfo, listingInfo, packageType, source, dispatch });
  expect(navigate.mock.calls).toEqual([
    [
      'ORDER_REVIEW_SCREEN',
      expect.objectContaining({
        service: 'rent',
        item: flat,
        packageType: 'PREMIUM_PLUS',
        originalSource: source,
      }),
    ],
  ]);
  expect([getDiscountData(renewals, { id: 8 }), getDiscountData(renewals, {}), getPkgNameExpDate()]).toEqual([
    undefined,
    undefined,
    {},
  ]);
});

test('without prices it says so, and asks for them', () => {
  goToOrderReviewScreen({ packagePricesInfo: {}, listingInfo: flat, packageType: 'BASIC', source, dispatch });
  expect(navigate).not.toHaveBeenCalled();
  // The order counts: first the toast, then the request for prices.
  expect(dispatch.mock.calls).toEqual([
    [expect.objectContaining({ type: SHOW_NEW_TOAST })],
    [fetchOwnerPackagePrices()],
  ]);
});
