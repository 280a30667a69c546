/*
 * Checks how a listing's slots become the name, look and end of its package, whatever their order
 * or the age of their names. The other cases cover the days left, the ribbon of a listing that
 * waits for a package, and how bought packages are named and filtered.
 */
import type { ListingRecord } from '../listings/ListingRecord';
import {
  daysRemaining,
  filterPackageForServiceType,
  getAddOnPckgName,
  getPackageDetails,
  showRestrictFreeListingRibbon,
} from './listingPackage';
import { getOwnerPkgNameForAssign, getPackageTitleName } from './packageTitles';

const slot = (subscription_type: string, more: object = {}) => ({
  status: 'ACTIVE',
  extra_info: { subscription_type, ...more },
});

test('an add-on before its package doesn’t take its place on the ribbon', () => {
  // Taking the first slot would put 'Boosted' on the ribbon; the add-on is passed over in favour
  // of premium_plus.
  const item = { flat_slot_details: [slot('boost'), slot('premium_plus', { expiry_date: '2027-03-05' })] };
  expect(getPackageDetails(item)).toEqual({
    packageName: 'Premium +',
    activeTill: '2027-03-05',
    imagebgName: 'premium',
    isFreemiumActive: false,
  });
  expect(getAddOnPckgName({ item })).toEqual({ name: 'Boosted' });
  // An add-on that stands alone is taken as the main slot, and the main slot isn't listed as an
  // add-on, so nothing is left.
  expect(getAddOnPckgName({ item: { flat_slot_details: [slot('boost')] } })).toBeUndefined();
});

// 'Assist Plus' becomes assist_plus, an older name for FIELD_ASSISTED. 'golden' is in neither
// list, so its type in capitals serves as the name, with the basic look. Without a type or a model
// the key is empty, and so is the look.
test.each<[string, Partial<ListingRecord>, string, string]>([
  ['commercial', { listing_slot_details: [slot('commercial_premium')] }, 'Premium (Commercial)', 'premium'],
  ['sold under an older name', { listing_slot_details: [slot('Assist Plus')] }, 'Assist +', 'assist'],
  ['unknown', { listing_slot_details: [slot('golden')] }, 'GOLDEN', 'basic'],
  ['only marked', { listing_slot_details: [{ extra_info: { is_zireruzi: true } }] }, '', ''],
  ['missing', {}, '', ''],
])('a package that is %s', (_what, listing, packageName, imagebgName) => {
  expect(getPackageDetails(listing, true, true)).toMatchObject({ packageName, imagebgName });
});

test('days are those of the calendar', () => {
  // Months count from 0, so this is 1 March, half an hour before midnight: the 2nd is a whole day
  // away all the same. A past date gives 0 rather than a negative number, as does what isn't a
  // date.
  jest.setSystemTime(new Date(2027, 2, 1, 23, 30));
  const ends = ['2027-03-02', '2027-03-01', '2027-02-01', 'soon', undefined];
  expect(ends.map(daysRemaining)).toEqual([1, 0, 0, 0, 0]);
});

// The third row fails for its slot, the fourth for its status, and the last because it is neither
// payable nor bought.
test.each<[Partial<ListingRecord>, boolean]>([
  [{ status: 'NEW', is_listing_payable: true }, true],
  [{ status: 'ACTIVE', is_listing_ad_package_bought: true, flat_slot_details: [] }, true],
  [{ status: 'NEW', is_listing_payable: true, flat_slot_details: [slot('basic')] }, false],
  [{ status: 'DELETED', is_listing_payable: true }, false],
  [{ status: 'ACTIVE' }, false],
])('%j waits for a package: %s', (listing, isWaiting) => {
  expect(showRestrictFreeListingRibbon(listing)).toBe(isWaiting);
});

test('bought packages are told by name, and offered for their service', () => {
  const [sale, rent] = [
    { service: 'SELL', packageName: 'premium_plus', addOns: [{ packageName: 'BOOST_LISTING' }] },
    { service: 'RENT', packageName: 'FIELD_ASSIST' },
  ];
  // 'buy' finds a package for 'SELL', since the two count as one service; case doesn't matter.
  expect(filterPackageForServiceType([sale, rent], 'buy')).toEqual([sale]);
  expect(filterPackageForServiceType([sale, rent], 'rent')).toEqual([rent]);
  expect(getOwnerPkgNameForAssign({ item: sale })).toBe('Premium + package for Sell with Boosted');
  expect(getOwnerPkgNameForAssign({ item: rent })).toBe('FIELD_ASSIST package for Rent');
  // Plain objects inherit 'constructor', so a lookup that didn't ask for own keys would find a
  // function instead of giving the word back.
  expect(['premium', '', 'constructor'].map(getPackageTitleName)).toEqual(['premium', '', 'constructor']);
});
