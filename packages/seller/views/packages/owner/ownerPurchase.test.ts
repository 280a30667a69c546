/*
 * Sends the actions around an owner's purchase through the package epics and reads what the
 * selectors then give. Each test begins with `start`, which signs in an owner and lets the test
 * answer chosen addresses itself. The cases are prices spread over the screens, cards with holes
 * in them, a payment left open, a call asked for, and a loader that has to end after an error.
 */
import { startStore, type Answer } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { sellerSlices } from '../../slices';
import { fetchOwnerPackagePrices } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import {
  fetchBenifitsByCities,
  fetchOwnerPackageCardData,
  fetchOwnerPaidPackages,
  getPaymentStatus,
  requestCallbackOwner,
} from './ownerPackageActions';
import { OwnerOrderReviewSelectors } from './ownerOrderReview';
import { getOwnerPackageDetails } from './packagePlans';

const start = async (instead?: (url: string) => Answer | undefined) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'arjun-mehta',
    // Where `instead` is missing or gives undefined, the test kit answers, so a test needs to
    // spell out only the answers it is about.
    instead: ({ url }) => instead?.(url),
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  return store;
};

test('packages stand in their places, with what they bring, also without commercial prices', async () => {
  // Has a `gst` but no `commercialResults`, so the prices for homes are accepted and nothing is
  // set for commercial property.
  const { send, getState } = await start((url) =>
    url.includes('/prices')
      ? {
          body: {
            data: {
              results: {
                SELL: {
                  TRIAL_PACKAGE_1: { packageId: 105 },
                  PREMIUM: { packageId: 101, title: 'Premium', promotedDays: 45, markupPrice: 2999 },
                  FIELD_ASSIST: { packageId: 9 },
                  BOOST_LISTING: { packageId: 106 },
                },
              },
              taxDto: { gst: 18 },
            },
          },
        }
      : undefined,
  );
  // The plans join prices with what the packages bring, so all of it is loaded before the selector
  // is read.
  await send(fetchOwnerPackagePrices(), fetchBenifitsByCities(), fetchOwnerPackageCardData());
  const { RESIDENTIAL, COMMERCIAL } = getOwnerPackageDetails(getState());
  const {
    mainScreenPackages: main,
    moreScreenPackages: more,
    bottomSheetPackages: trials,
  } = RESIDENTIAL.SELL;
  // BOOST_LISTING came with the prices too, but belongs in none of these three lists.
  expect([main, more, trials].map((plans) => plans.map(({ packageName }) => packageName))).toEqual([
    ['PREMIUM'],
    ['FIELD_ASSIST'],
    ['TRIAL_PACKAGE_1'],
  ]);
  // Shows where the fields of the answer end up: `title` as the name shown, `promotedDays` as the
  // validity and `markupPrice` as the actual price.
  expect(main[0]).toMatchObject({
    displayPackageName: 'Premium',
    validity: 45,
    price: { actualPrice: 2999 },
  });
  expect(main[0]?.featuresV2[0]).toMatchObject({ benefit: { name: 'validity' } });
  // Without commercial prices the screen still gets an empty list, so it can be read without a
  // check.
  expect(COMMERCIAL.SELL.mainScreenPackages).toEqual([]);
  expect(OwnerOrderReviewSelectors.getOwnerPackageCards(getState())[0]).toHaveProperty('packageBenefits');
});

test('a package’s benefits can be read when there are holes between them', async () => {
  const section = { type: 'default_type', benefits: [{ name: 'validity' }] };
  // Three kinds of holes: a card that is null is dropped, a null among the benefits is taken out,
  // and benefits that are null become an empty list. Three cards therefore leave two.
  const cards = [null, { packageBenefits: [null, section] }, { packageBenefits: null }];
  const { send, getState } = await start(() => ({ body: { data: { packageCards: cards } } }));
  await send(fetchOwnerPackageCardData());
  expect(OwnerOrderReviewSelectors.getOwnerPackageCards(getState())).toEqual([
    { packageBenefits: [section] },
    { packageBenefits: [] },
  ]);
});

test('a payment that was left is forgotten once nothing is left of it', async () => {
  // Read anew at each request, so setting it to null below changes what the second request is
  // told.
  let data: object | null = { listingId: 5 };
  const { send, getState } = await start((url) =>
    url.includes('/incomplete') ? { body: { data } } : undefined,
  );
  const left = () => OwnerOrderReviewSelectors.getPaymentDetails(getState());
  await send(getPaymentStatus());
  // The answer had no `packageData`, and an empty object stands in for it.
  expect(left()).toEqual({ packageData: {}, listingId: 5 });
  data = null;
  await send(getPaymentStatus());
  // The second answer has to clear the store actively; merely setting nothing would leave listing
  // 5 there.
  expect(left()).toBeNull();
});

// Neither row sets an error status, so it is the body that decides: the text 'success' calls back
// once, an object with a message not at all.
test.each([
  ['success', 1],
  [{ message: 'later' }, 0],
])('whoever asks for a call hears of it when the answer is %j', async (body, times) => {
  const { send } = await start((url) => (url.includes('/callback') ? { body } : undefined));
  const onSuccess = jest.fn();
  await send(requestCallbackOwner({ id: 7, onSuccess }));
  expect(onSuccess).toHaveBeenCalledTimes(times);
});

test('the loader goes away also when the orders don’t come', async () => {
  const { send, getState } = await start((url) => (url.includes('/paid') ? { status: 500 } : undefined));
  await send(fetchOwnerPaidPackages());
  // A loader that is hidden only after a good answer would still be showing here, since the orders
  // end in a 500.
  expect(getState().common.loader.showing).toBe(false);
});
