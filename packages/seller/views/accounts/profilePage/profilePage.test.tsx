/*
 * Renders the whole seller profile page on a started store and checks what it shows and what it
 * sends. Each test goes through `open`, which puts a chosen profile and user type into the store
 * before the page is drawn. The cases cover which cards appear, a record with values of the wrong
 * kind, the subject of a support mail, and the sharing switch when a change fails.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { userDetailsSuccess, type UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { brokerOwnerEpics } from '../../broker/brokerOwnerEpics';
import { sellerSlices } from '../../slices';
import { SellerProfileScreen } from './SellerProfileScreen';

const open = async (userType: string, profile: UserRecord['profile'], changes: Answer[] = []) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: brokerOwnerEpics,
    person: 'arjun-mehta',
    // Answers for the sharing change are used up in order. Once the list is empty, `shift` gives
    // undefined, the same as for every other address.
    instead: ({ url }) => (url.includes('sharing/change') ? changes.shift() : undefined),
  });
  // The given profile replaces the person's own instead of being merged with it, so a case with
  // `{}` really has no details.
  const response = { ...store.getState().common.user.data, profile };
  store.dispatch(userDetailsSuccess({ response, userType }));
  renderWith(store, SellerProfileScreen);
  await settle();
  return store;
};

const FIRM = { firm_name: 'Rao Homes', in_business_since: 0, description: 'Since my father’s days' };
const CARDS = ['brokerFacts', 'companyCard', 'supportCard'];

test.each([
  ['nobody yet', 'Owner', {}, []],
  ['an owner', 'Owner', { profile_details: { description: 'Mine' } }, ['supportCard']],
  ['a new broker', 'Broker', { profile_details: { in_business_since: 0 } }, ['supportCard']],
  ['a broker with a firm', 'Broker', { profile_details: FIRM }, CARDS],
])('the page of %s has no empty cards', async (_who, userType, profile, cards) => {
  await open(userType, profile);
  // Filtering keeps the order of CARDS, so the expected lists must be written in that order too.
  expect(CARDS.filter((id) => screen.queryByTestId(id))).toEqual(cards);
  expect(screen.queryByText('Experience')).toBeNull();
});

test('a profile that isn’t what it should be has its page all the same', async () => {
  // Objects and a number stand where addresses and a list belong. The rest of FIRM is kept, which
  // is why all three cards are still expected.
  const wrong = { image_url: { a: 1 }, firm_logo_url: 5, profile_details: { ...FIRM, operating_cities: {} } };
  const store = await open('Broker', wrong as unknown as UserRecord['profile']);
  // This second record arrives while the page is already mounted, so the redraw is tested as well
  // as the first drawing.
  const response = { ...store.getState().common.user.data, name: {}, phone_number: {} };
  act(
    () =>
      void store.dispatch(
        userDetailsSuccess({ response: response as unknown as UserRecord, userType: 'Broker' }),
      ),
  );
  expect(CARDS.filter((id) => screen.queryByTestId(id))).toEqual(CARDS);
});

test('a letter to our support says whose it is', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open('Owner', { profile_details: {} });
  fireEvent.press(screen.getByTestId('mailSupport'));
  await settle();
  // The fallback to an empty string makes a mail that was never opened fail on the pattern instead
  // of on a missing call.
  expect(decodeURIComponent(opened.mock.calls[0]?.[0] ?? '')).toMatch(
    /\?subject=Support Request from Arjun Mehta - \+919000000002$/,
  );
});

test('whether brokers see an owner’s listings is what the back end says, and no lost change comes later', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const cities = { profile_details: { operating_cities: [{ name: 'Bengaluru' }] } };
  // Only the first change gets status 0, which is what a request without an answer reports.
  const store = await open('Owner', cities, [{ status: 0 }]);
  const changes = () => store.urls().filter((url) => url.includes('show_to_brokers='));
  fireEvent.press(screen.getByTestId('ownerSharing'));
  await settle();
  // Coming back online must not send the failed change again, so there is still one request and
  // the switch stays on.
  await store.send(netStatusChanged('online'));
  expect(changes()).toHaveLength(1);
  expect(screen.getByTestId('ownerSharing')).toBeChecked();
  fireEvent.press(screen.getByTestId('ownerSharing'));
  await settle();
  expect(changes()[1]).toContain('show_to_brokers=false');
  expect(screen.getByTestId('ownerSharing')).not.toBeChecked();
});
