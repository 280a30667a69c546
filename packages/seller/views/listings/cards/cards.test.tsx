/*
 * Renders listing cards against a started store and checks what each offers for a kind of user, a
 * status and a kind of property. Further tests check which presses reach the card itself, that
 * selecting takes all actions away, and that a window opened from a button fits a small screen.
 * The first two build their listing with `home` and draw it with `show`, which must settle before
 * anything is looked up.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { FINGER, renderWith, settle, startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { packagesEpics } from '../../packages/packagesEpics';
import { placeBy } from '../../shared/AnchoredWindow';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerSlices } from '../../slices';
import type { ListingRecord } from '../ListingRecord';
import { listingsEpics } from '../listingsEpics';
import { BrokerListingCard } from './BrokerListingCard';
import { CommercialListingListItem } from './CommercialListingListItem';
import type { ListingCardProps } from './ListingCardProps';
import { ResidentialListingListItem } from './ResidentialListingListItem';

const { SERVICE_BUY } = SELLER_CONSTANTS;
/**
 * Person and type belong together: the person starts the store, and the type is dispatched
 * afterwards.
 */
const OWNER = { person: 'arjun-mehta', type: USER_TYPE.OWNER_PC };
const BROKER = { person: 'farah-siddiqui', type: USER_TYPE.BROKER_PC };

// A test draws nothing, so nothing lies anywhere.
jest.mock('@tavreno/common/ui/coachMarks/measure', () => ({
  // Jest lifts this mock above the imports, so the cards already load with the fixed place.
  measure: () => Promise.resolve({ x: 300, y: 600, width: 20, height: 20 }),
}));

/**
 * A live, unverified home for sale. Its expiry lies in 2099 so that the clock doesn't turn it into
 * an expired one; each case overrides only the fields it is about.
 */
const home = (fields: Partial<ListingRecord>): ListingRecord => ({
  id: 11,
  status: 'ACTIVE',
  listing_type: SERVICE_BUY,
  apartment_type: '2 BHK',
  apartment_type_id: 3,
  property_type_id: 1,
  added_on: '05-01-2026',
  verification_status: 'UNVERIFIED',
  user_flats: [{ expiry_date: '2099-04-05', user_flat_details: { price: 8_000_000 } }],
  ...fields,
});

const show = async (
  Card: typeof BrokerListingCard,
  { person, type }: typeof OWNER | typeof BROKER,
  item: ListingRecord,
  props?: Partial<ListingCardProps>,
) => {
  // Both sets of epics are needed beside the slices, as the cards read package data as well as
  // listings.
  const store = await startStore({
    slices: sellerSlices,
    epics: [...listingsEpics, ...packagesEpics],
    person,
  });
  // Must come before the render, so that the first drawing already knows owner from broker.
  store.dispatch(setTypeOfUser({ userType: type }));
  const page = renderWith(store, <Card item={item} service={SERVICE_BUY} {...props} />);
  // Lets pending work finish, so that callers look at the settled card.
  await settle();
  // Store and page are merged, so a caller can take `unmount` from the same object.
  return { ...store, ...page };
};

/** What can be pressed on the card, from top to bottom. */
const offered = (): string[] =>
  screen.queryAllByTestId(/^card-/).map(({ props }) => String(props.testID).replace('card-', ''));

// Each list is in the order of the drawing, so moving a button on a card changes the expected row.
// The owner's expired home, for example, has preview in its details and then reactivate beside the
// dates.
test.each([
  ['an owner’s live home', ResidentialListingListItem, OWNER, {}, ['preview', 'enquiries', 'verify']],
  [
    'an owner’s expired home',
    ResidentialListingListItem,
    OWNER,
    { status: 'INACTIVE' },
    ['preview', 'reactivate'],
  ],
  ['an owner’s deleted home', ResidentialListingListItem, OWNER, { status: 'DELETED' }, ['reactivate']],
  [
    'a broker’s expired home',
    BrokerListingCard,
    BROKER,
    { status: 'INACTIVE' },
    ['enquiries', 'preview', 'repost'],
  ],
  ['a broker’s deleted home', BrokerListingCard, BROKER, { status: 'DELETED' }, ['enquiries', 'reactivate']],
  [
    'a home that somebody verifies',
    BrokerListingCard,
    BROKER,
    { status: 'PENDING', verification_status: 'DC_VERIFICATION_IN_PROGRESS' },
    ['enquiries', 'delete', 'preview'],
  ],
  [
    'an owner’s shop without a package',
    CommercialListingListItem,
    OWNER,
    { is_commercial: true },
    ['delete', 'share', 'preview', 'upgrade'],
  ],
  [
    'an expired shop',
    CommercialListingListItem,
    BROKER,
    { is_commercial: true, status: 'INACTIVE' },
    ['enquiries', 'preview'],
  ],
])('%s offers what can be done with it', async (_what, Card, person, fields, actions) => {
  await show(Card, person, home(fields));
  // Compares the whole list, so an extra button fails as well as a missing one. Only ids that
  // begin with `card-` count: `cardMenu` and `listing-card-broker` are left out.
  expect(offered()).toEqual(actions);
});

test('a press opens the listing; one on its menu or on a reason doesn’t, and who chooses can’t act', async () => {
  const onPress = jest.fn();
  // Carries a reason for its status, which gives the card a second thing to press besides the
  // menu.
  const refused = home({ status: 'PENDING', status_change_reason: { description: 'Blurred photos' } });
  const { unmount } = await show(BrokerListingCard, BROKER, refused, { onPress });
  fireEvent.press(screen.getByTestId('statusReason'), FINGER);
  await settle();
  // Pressing the opened reason closes it, which the next check relies on.
  fireEvent.press(screen.getByText('Blurred photos'));
  await settle();
  expect(screen.queryByText('Blurred photos')).toBeNull();
  fireEvent.press(screen.getByTestId('cardMenu'));
  await settle();
  expect(screen.getByText('Edit')).toBeTruthy();
  // Checked after both presses, so neither the reason nor the menu has passed its press on to the
  // card.
  expect(onPress).not.toHaveBeenCalled();
  // Each card is taken down before the next is drawn, so that a lookup finds only one.
  unmount();

  const onToggle = jest.fn();
  const selection = { kind: 'checkbox', isChosen: false, onToggle } as const;
  // The same listing with a selection: the checkbox answers, and no action is left on the card.
  const other = await show(BrokerListingCard, BROKER, refused, { selection });
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onToggle).toHaveBeenCalledTimes(1);
  expect(offered()).toEqual([]);
  other.unmount();

  // Proves that the handler does work when the card itself is pressed; without this the earlier
  // check could pass for a card that never opens.
  await show(BrokerListingCard, BROKER, refused, { onPress });
  fireEvent.press(screen.getByTestId('listing-card-broker'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['in the last line', { x: 280, y: 610 }],
  ['at the top', { x: 4, y: 10 }],
  ['at the left, low', { x: 20, y: 500 }],
])('what a button %s opens has room inside a small window', (_where, { x, y }) => {
  // In window units, so the limits below are 320 across and 640 down.
  const [width, height] = [320, 640];
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  const { left, right, top, bottom, maxWidth, maxHeight } = placeBy({ x, y, width: 30, height: 24 });
  // The placement names one side, left or right, and the room from there must stay inside. With
  // neither, the sum is NaN, which is less than nothing, so the test fails. If the side were 10,
  // `maxWidth` would have to be under 310.
  expect((left ?? right ?? NaN) + maxWidth).toBeLessThan(width);
  expect((top ?? bottom ?? NaN) + maxHeight).toBeLessThan(height);
  // Guards against a placement that fits only because it is tiny: both directions must leave more
  // than 250.
  expect(Math.min(maxWidth, maxHeight)).toBeGreaterThan(250);
});
