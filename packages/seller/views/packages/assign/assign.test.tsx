/*
 * Runs the assign page against the real slices and package epics, with canned answers for the back
 * end. The open helper prepares the store, renders the page and waits for the bought packages; the
 * tests then press the button and look at the request, the sheet that was opened and the packages
 * left. Sheets are caught by a mocked seller navigator, while the page's own navigation belongs to
 * the rendered tree.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { sellerSlices } from '../../slices';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { OwnerOrderReviewSelectors } from '../owner/ownerOrderReview';
import { fetchOwnerPackagePriceSuccess } from '../packageActions';
import { packagesEpics } from '../packagesEpics';
import { AssignPackageScreen } from './AssignPackageScreen';

/**
 * The lower-case name is deliberate input: the title 'Premium +' is found after it has been
 * upper-cased.
 */
const PREMIUM = {
  service: 'SELL',
  packageName: 'premium_plus',
  packageId: 102,
  opportunityProductMappingId: 7,
  opportunityPackageMappingId: 70,
};
/**
 * Its baseOpmv2Id of 7 points to the package above, with which it was bought.
 */
const BOOST = { packageName: 'BOOST_LISTING', opportunityProductMappingId: 8, baseOpmv2Id: 7 };
/**
 * Differs in service and id, so it should be neither offered for a sale nor used up by one.
 */
const RENTAL = { ...PREMIUM, service: 'RENT', opportunityProductMappingId: 9 };

/**
 * The default answer has a data field and so isn't empty, which is enough for the epic to count it
 * as success.
 */
const open = async (bought: readonly BoughtPackage[], assignment: Answer = { body: { data: {} } }) => {
  const navigate = jest.fn();
  setNavigationRef('SELLER', { current: { navigate, getCurrentRoute: () => undefined } } as never);
  const store = await startStore({
    slices: sellerSlices,
    epics: packagesEpics,
    person: 'arjun-mehta',
    // The bought list is answered the same way each time, so the reload after a failure brings the
    // package back.
    instead: ({ url }) => {
      if (url.includes('/owner-packages/bought')) return { body: { data: { data: bought } } };
      return url.includes('/owner-packages/assign') ? assignment : undefined;
    },
  });
  store.dispatch(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }));
  // The price of 900 lies below the minimum of 1000 set for ASSISTED, so that package is blocked
  // while PREMIUM isn't.
  const listingInfo = { id: 5, user_flats: [{ user_flat_details: { price: 900 } }] };
  store.dispatch(
    fetchOwnerPackagePriceSuccess({
      data: {
        results: {
          SELL: { ASSISTED: { packageId: 103, title: 'Assist', priceDependency: true, minPrice: 1000 } },
        },
      },
    }),
  );
  const page = renderWith(store, AssignPackageScreen, { listingId: 5, service: 'buy', listingInfo });
  await settle();
  // Matches both assign addresses, as they share this beginning. If nothing was sent, the url is
  // undefined and the body null.
  const sent = () => {
    const request = store.sent.find(({ url }) => url.includes('/owner-packages/assign'));
    return { url: request?.url, body: JSON.parse(request?.body ?? 'null') as unknown };
  };
  const press = async () => {
    fireEvent.press(screen.getByTestId('assignPackage'));
    await settle();
  };
  const left = () =>
    OwnerOrderReviewSelectors.getBoughtPackages(store.getState()).map(
      (one) => one.opportunityProductMappingId,
    );
  return { ...store, navigate, sent, press, left, page };
};

test('a package goes to the listing with its add-ons, and is used up', async () => {
  const { press, sent, navigate, left } = await open([{ ...PREMIUM, addOns: [BOOST] }, RENTAL]);
  expect(screen.getAllByTestId('packageChoice')).toHaveLength(1);
  await press();
  expect(sent().url).toContain('/assign-with-add-ons?');
  // A partial match, because each row also has a startDate taken from the clock.
  expect(sent().body).toMatchObject([
    { opportunityProductMappingId: 7, opportunityPackageMappingId: 70, listingIds: 5 },
    { opportunityProductMappingId: 8, baseOpmv2Id: 7, listingIds: 5 },
  ]);
  expect(navigate).toHaveBeenCalledWith(
    'interestRecorded',
    expect.objectContaining({ subTitle: expect.stringContaining('Premium + with Add-Ons') }),
  );
  expect(left()).toEqual([9]);
});

// Two ways to fail: an error status reaches the epic's failed handler, an empty body its done
// handler.
test.each([{ status: 500 }, { body: {} }])('with the answer %j the package stays', async (answer) => {
  const { press, sent, navigate, left } = await open([PREMIUM], answer);
  await press();
  // The question mark tells this address from the one with add-ons.
  expect(sent().url).toContain('/assign?');
  expect(navigate).toHaveBeenCalledWith('interestRecorded', expect.objectContaining({ isSuccess: false }));
  expect(left()).toEqual([7]);
});

test('the page closes after its good news, which closes nothing else', async () => {
  const { press, navigate, page } = await open([PREMIUM]);
  await press();
  const leaveApp = jest.spyOn(NewBridgeModule, 'sendNavigationEvent').mockImplementation(() => {});
  // The test plays the sheet: it takes the callback out of the params and calls it itself.
  const [, { onInterestRecorded }] = navigate.mock.lastCall as [string, { onInterestRecorded(): void }];
  act(onInterestRecorded);
  expect(page.navigation.getCurrentRoute()?.name).toBe('before');
  // By now the page has closed and isn't focused, so a second call must do nothing.
  act(onInterestRecorded);
  expect(leaveApp).not.toHaveBeenCalled();
});

test('a listing can’t have a package that is for dearer ones', async () => {
  await open([{ ...PREMIUM, packageName: 'ASSISTED', packageId: 103 }]);
  expect(
    screen.getByText('Assist package is only available for listings with price greater than 1000.'),
  ).toBeTruthy();
  // The sole package is blocked, so nothing is chosen and there is no button.
  expect(screen.queryByTestId('assignPackage')).toBeNull();
});
