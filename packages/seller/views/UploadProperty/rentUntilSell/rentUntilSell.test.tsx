/*
 * Checks the rules of the rent form, then the whole way from the form to a listing on offer. The
 * rules are tried on plain answers. The other tests share `start`, which signs in an owner and
 * chooses a home that is for sale but not for rent, so that a rent listing with the same id shows
 * whether the posting worked.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { leadsEpics } from '../../leads/leadsEpics';
import { fetchSelectListingData } from '../../leads/leadActions';
import { getListingsToChoose } from '../../listings/chosen/chosenListing';
import { listingsEpics } from '../../listings/listingsEpics';
import { sellerSlices } from '../../slices';
import { uploadPropertyConstants as TEXTS } from '../state/uploadPropertyConstants';
import { postPropertyForRentUntilSell } from './rentUntilSellActions';
import { rentUntilSellEpic } from './rentUntilSellEpics';
import { RentUntilSellScreen } from './RentUntilSellScreen';
import { RENT_UNTIL_SELL_VALIDATION_CONFIG, validateByConfig } from './validateByConfig';

/**
 * Answers that pass as they are. Each row of the table changes some of them, so an error can come
 * only from that change.
 */
const RIGHT = {
  monthRent: '10000',
  availableFrom: '2027-01-31',
  securityDeposit: 2,
  securityDepositInput: '',
};
const { PLS_ENTER_DATE, PLS_ENTER_SECURITY_DEPOSIT, PLS_SELECT_VALID_SECURITY_DEPOSIT, RENT_ERROR } = TEXTS;

// With the rent at 10000, a typed deposit of 3332 is refused and 150000 is accepted. When the rent
// is missing too, a deposit of 1 gets another message. The typed sum matters only while the choice
// is -1.
test.each([
  [{}, {}],
  [{ monthRent: '1499' }, { monthRent: RENT_ERROR }],
  [{ monthRent: '25,000' }, { monthRent: RENT_ERROR }],
  // What was typed before another deposit was chosen doesn’t count.
  [{ securityDepositInput: '1' }, {}],
  [{ securityDeposit: -1 }, { securityDepositInput: PLS_ENTER_SECURITY_DEPOSIT }],
  [
    { securityDeposit: -1, securityDepositInput: '3332' },
    { securityDepositInput: TEXTS.PLS_ENTER_SECURITY_DEPOSIT_2 },
  ],
  [{ securityDeposit: -1, securityDepositInput: '150000' }, {}],
  [
    { securityDeposit: -1, securityDepositInput: '1', monthRent: '' },
    { monthRent: RENT_ERROR, securityDepositInput: TEXTS.PLS_ENTER_SECURITY_DEPOSIT_3 },
  ],
  [
    { monthRent: '', availableFrom: '', securityDeposit: undefined },
    {
      monthRent: RENT_ERROR,
      availableFrom: PLS_ENTER_DATE,
      securityDeposit: PLS_SELECT_VALID_SECURITY_DEPOSIT,
    },
  ],
])('with %j, wrong is %j', (told, wrong) => {
  const { isValid, errors } = validateByConfig({ ...RIGHT, ...told }, RENT_UNTIL_SELL_VALIDATION_CONFIG);
  // Fields without a fault may hold an empty text, so these are dropped before comparing.
  expect(Object.fromEntries(Object.entries(errors).filter(([, error]) => error))).toEqual(wrong);
  expect(isValid).toBe(Object.keys(wrong).length === 0);
});

/**
 * `instead` can answer chosen requests in its own way; for the others it gives undefined.
 */
const start = async (instead?: (url: string) => Answer | undefined) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // No screen is shown yet, so the shared reference starts out empty.
  setNavigationRef('SELLER', { current: null });
  const store = await startStore({
    slices: sellerSlices,
    epics: [...leadsEpics, ...listingsEpics, rentUntilSellEpic],
    person: 'arjun-mehta',
    instead: ({ url }) => instead?.(url),
  });
  // The kind of user is set before the listings are asked for.
  await store.send(setTypeOfUser({ userType: USER_TYPE.OWNER_PC }), fetchSelectListingData());
  const all = () => getListingsToChoose(store.getState());
  // An id alone doesn't name a listing: the same home may be there once for sale and once for
  // rent.
  const ofRent = (id: number) => all().find((one) => one.id === id && one.serviceKey === 'rent');
  // A home that is already for rent would make the later check pass without any posting.
  const sale = all().find(({ id, serviceKey }) => serviceKey === 'buy' && !ofRent(id));
  if (!sale) throw new Error('Nothing is for sale');
  await store.send(fetchSelectListingData({ listingId: sale.id, type: 'buy' }));
  // Reads the state at each call, so it sees a rent listing that was added after `start`.
  const twin = () => ofRent(sale.id);
  return { ...store, sale, twin };
};

test('a home that is for sale is on offer for rent, too', async () => {
  const store = await start();
  const { navigation } = renderWith(store, RentUntilSellScreen);
  // Now that a screen is shown, code that navigates through the shared reference reaches the same
  // navigation as the screen.
  setNavigationRef('SELLER', { current: navigation } as never);
  await settle();
  const press = async (id: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };
  // The form is still empty, so this press only brings out the errors.
  await press('rentUntilSellPost');
  expect(screen.getByText(RENT_ERROR)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByTestId('rentUntilSellRent'), '30000');
  await press('rentUntilSellDeposit_2');
  // The switch fills in the date, the one answer still missing.
  await press('rentUntilSellSwitch');
  await press('rentUntilSellPost');
  expect(store.twin()).toMatchObject({ status: 'ACTIVE' });
  expect(navigation.getCurrentRoute()?.name).toBe('before');
  // This is the first such request. Its rent of 30000 shows that the press on the empty form sent
  // nothing.
  const [request] = store.sent.filter(({ url }) => url.includes('rent-until-sell'));
  // Two months at 30000 make the deposit of 60000.
  expect(JSON.parse(String(request?.body))).toMatchObject({ rent: 30000, security_deposit: 60000 });
});

test('a refusal isn’t taken for a success', async () => {
  const onSuccess = jest.fn();
  const store = await start((url) =>
    url.includes('rent-until-sell') ? { status: 500, body: {} } : undefined,
  );
  // Dispatched without the screen, so that `onSuccess` can be watched directly.
  await store.send(
    postPropertyForRentUntilSell({ body: { flat_id: store.sale.id, rent: 30000 }, onSuccess }),
  );
  expect(onSuccess).not.toHaveBeenCalled();
  // The refused offer must not show up among the listings either.
  expect(store.twin()).toBeUndefined();
});
