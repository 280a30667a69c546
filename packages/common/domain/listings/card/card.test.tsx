/*
 * Checks the parts of a listing card from two sides. The label helpers are called directly with
 * small seller records, while the card, its seller row, picture counter and plan strip are
 * rendered and searched for their texts. Homes for the card pass through `parseListResponse`
 * first, so a card is given the same shape as one built from an answer of the back end. Two tests
 * render again with other props, to catch values that a component keeps from its first render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWith } from 'test-kit';
import { parseListResponse, type ListingHit } from '../parseListResponse';
import { CARD_IMAGES } from './CARD_IMAGES';
import { renderSeenTag } from './cardTags';
import { ImageCountBadge, type ImageCountHandle } from './ImageCountBadge';
import { PlanLockStrip } from './PlanLockStrip';
import { SeekerPropertyCard } from './SeekerPropertyCard';
import {
  getContactButtonTitle,
  getProfileBrandTagNames,
  getSubscriptionType,
  sellerLook,
  sortSellers,
} from './sellerLabels';
import { SellerInfoRow } from './SellerInfoRow';

/**
 * Ownership is read from `contact_person_id`, while the label decides names and sorting, so both
 * have to agree here.
 */
const OWNER = { seller_label: 'Owner', contact_person_id: 2 };
const AGENT = { seller_label: 'Agent', contact_person_id: 1 };
/**
 * Makes a copy, so the shared `OWNER` and `AGENT` stay without a subscription for the other cases.
 */
const paying = (seller: object, listing_order_subscription_type: string) => ({
  ...seller,
  listing_order_subscription_type,
});

// The two cases with `paying(AGENT, 'Premium'), AGENT` differ only in `isCommercial`: a second
// seller costs a flat its ad tag, but an office keeps it. A lone paying agent has the tag with an
// empty type, since only owners and offices get a named plan.
test.each([
  ['an owner on the highest plan', [paying(OWNER, 'Premium_Plus')], false, [true, 'premium_plus']],
  ['a single agent who pays', [paying(AGENT, 'Premium')], false, [true, '']],
  ['two agents who pay', [paying(AGENT, 'Premium'), AGENT], false, [false, '']],
  ['two who pay for an office', [paying(AGENT, 'Premium'), AGENT], true, [true, 'premium']],
  ['a titanium seller of an office', [{ ...AGENT, is_commercial_zireruzi: true }], true, [true, 'premium']],
  ['an agent who does not pay', [AGENT], false, [false, '']],
  ['nobody', null, false, [false, '']],
])('%s has the subscription that counts', (_who, sellers, isCommercial, expected) => {
  const { hasAdTag, type } = getSubscriptionType({ item: { sellers_info: sellers, isCommercial } });
  expect([hasAdTag, type]).toEqual(expected);
});

// The first case sets both flags to show that certified wins over titanium. An owner keeps the
// plain label "Owner" and differs by the badge alone, except for an office, where paying replaces
// the label too.
test.each([
  [
    'certified',
    { ...AGENT, is_certified: true, is_zireruzi: true },
    false,
    'Tavreno Expert',
    'badgeCertified',
  ],
  ['titanium', { ...AGENT, is_zireruzi: true }, false, 'Tavreno Prime Agent', 'primeBrokerBadge'],
  ['titanium owner', { ...OWNER, is_zireruzi: true }, false, 'Owner', 'verifiedOwnerBadge'],
  ['paying for an office', paying(OWNER, 'Premium'), true, 'Tavreno Prime Agent', 'verifiedOwnerBadge'],
  ['plain', AGENT, true, 'Agent', undefined],
] as const)(
  'a %s seller has a label and a badge of their own',
  (_who, seller, isCommercial, label, badge) => {
    // `badge &&` lets undefined through, so the plain seller is expected to have no badge. The
    // other fields of the look, such as the picture, are not compared.
    expect(sellerLook([seller], { isCommercial })).toMatchObject({
      label,
      badge: badge && CARD_IMAGES[badge],
    });
  },
);

test('sellers are named and sorted, whatever the back end leaves out', () => {
  // "Owner" comes first by rule, the other two by the alphabet.
  expect(sortSellers([{ seller_label: 'Builder' }, AGENT, OWNER]).map((one) => one.seller_label)).toEqual([
    'Owner',
    'Agent',
    'Builder',
  ]);
  // A missing listing gets the plural, because its sellers are unknown; an empty list gets the
  // singular without a label.
  expect(
    [undefined, { sellers_info: [] }, { sellers_info: [OWNER] }, { sellers_info: [OWNER, AGENT] }].map(
      getContactButtonTitle,
    ),
  ).toEqual(['Contact Sellers', 'Contact Seller', 'Contact Owner', 'Contact Sellers']);
  // The empty label falls back to the seller's own "Agent", and the `true` for a paying seller
  // adds the prefix. Without a seller the answer is null.
  expect([getProfileBrandTagNames([]), getProfileBrandTagNames([AGENT], '', true)]).toEqual([
    null,
    'Tavreno Prime Agent',
  ]);
});

/**
 * The dates of a row are in Unix seconds, not in the milliseconds of `Date.now()`.
 */
const DAY = 86_400;
const daysAgo = (days: number): number => Math.floor(Date.now() / 1000) - days * DAY;

// `rerender` keeps the mounted row and changes only its props, as a recycling list does. Anything
// remembered from Asha's home would still be on the screen for Kabir's.
test('a row that a list gives to another home shows that home’s seller', () => {
  const certified = { ...AGENT, name: 'Asha', is_certified: true };
  const { rerender } = render(
    <SellerInfoRow displayDate={daysAgo(10)} info={[certified]} showDate verifiedAt={daysAgo(10)} />,
  );
  screen.getByText('Tavreno Expert');
  screen.getByText('TRUSTED AGENT');
  screen.getByText('verified 10 days ago');
  rerender(
    <SellerInfoRow
      displayDate={daysAgo(3)}
      info={[{ ...OWNER, name: 'Kabir' }]}
      isSerpCTAExpEnabled
      showDate
      verifiedAt={daysAgo(40)}
    />,
  );
  // This home was verified 40 days ago and displayed 3 days ago; the row is expected to tell the
  // second date.
  screen.getByText('Kabir');
  screen.getByText('Owner');
  screen.getByText('3 days ago');
  expect(screen.queryByText('TRUSTED AGENT')).toBeNull();
});

/**
 * `fields` is spread last, so a case can replace a default or take it away, as the PG does with
 * `title: undefined`.
 */
const homeOf = (fields: object): ListingHit =>
  parseListResponse({
    hits: [
      {
        id: 1,
        title: '2 BHK Apartment',
        formatted_min_price: '45 L',
        offer_text: 'Half the fee',
        address: ['Baner'],
        formatted_avg_per_unit_rate: '9k',
        inventory_configs: [{ area: 800, furnish_type_id: 1, is_available: true }],
        ...fields,
      },
    ],
  }).hits[0] as ListingHit;

// The third column is `isLockCard`. With it none of the texts may show, though the same home would
// have a price and an area.
test.each([
  [
    'buy',
    { type: 'resale', has_offer: true },
    false,
    ['₹ 45 L', 'Half the fee', '800 sq.ft. · ₹ 9k per sq.ft.'],
  ],
  ['rent', { type: 'rent' }, false, ['₹ 45 L/ Month', '800 sq.ft. · Fully Furnished · Available now']],
  ['a plan', { type: 'resale' }, true, []],
])(
  'a card of a home to %s shows what belongs on it, and opens the home',
  (_what, fields, isLockCard, texts) => {
    const onPress = jest.fn();
    render(
      <SeekerPropertyCard isLockCard={isLockCard} item={homeOf(fields)} onPress={onPress} testID="card" />,
    );
    // A string has to match the whole text, so "₹ 45 L" does not also find "₹ 45 L/ Month"; the
    // pattern finds the line of facts by a part of it. A text that is shown twice is collected
    // twice and fails the comparison.
    const shown = ['₹ 45 L', '₹ 45 L/ Month', 'Half the fee', /800 sq.ft./].flatMap((text) =>
      screen.queryAllByText(text).map((element) => element.props.children as string),
    );
    // Both sides are sorted, so the place of a text on the card doesn't matter.
    expect(shown.toSorted()).toEqual(texts.toSorted());
    fireEvent.press(screen.getByTestId('cardOpen'));
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);

test.each([
  ['resale', 'AUCTION'],
  ['rent', 'Verified'],
])('a verified %s home that a bank auctions says "%s"', (type, tag) => {
  // Both flags are set for both types, so the type alone decides which of the two tags remains.
  const item = homeOf({ type, is_verified: true, is_auction_flat: true });
  render(<SeekerPropertyCard item={item} onPress={jest.fn()} />);
  expect(['AUCTION', 'Verified'].filter((text) => screen.queryByText(text))).toEqual([tag]);
});

test.each([
  [
    'a project',
    { type: 'project', title: '2,3 BHK Apartment', name: 'Lake View' },
    'Lake View',
    /^2,3 BHK · /,
  ],
  ['a PG', { type: 'pg', title: undefined, pg_name: 'Cosy Nest' }, 'Cosy Nest', /^800 sq.ft./],
])('the card of %s tells its name', (_what, fields, name, facts) => {
  // Keeps the texts that were not found, so a failure names what is missing.
  render(<SeekerPropertyCard item={homeOf(fields)} onPress={jest.fn()} />);
  expect([name, facts].filter((text) => !screen.queryByText(text))).toEqual([]);
});

test.each([
  [false, true],
  [true, false],
])('"Verified" explains itself; on a locked card (%s) it doesn’t tell the price', (isLockCard, tells) => {
  const item = homeOf({ type: 'resale', is_verified: true });
  renderWith(undefined, <SeekerPropertyCard isLockCard={isLockCard} item={item} onPress={jest.fn()} />);
  // An unlocked card already shows the price, so finding it after the press would prove nothing.
  // The count has to grow, which means that the sheet told it once more; on a locked card it must
  // not.
  const before = screen.queryAllByText('₹ 45 L').length;
  fireEvent.press(screen.getByTestId('verifiedTag'));
  screen.getByText('Real photos');
  expect(screen.queryAllByText('₹ 45 L').length > before).toBe(tells);
});

test.each([
  ['who pays', paying(OWNER, 'Premium'), true],
  ['who doesn’t', OWNER, false],
])('the home of an owner %s is marked as an ad: %s', (_who, seller, isAd) => {
  // The owner is the same in both cases and only the subscription differs, so the tag can't come
  // from the kind of seller.
  render(<SeekerPropertyCard item={homeOf({ type: 'rent', sellers_info: [seller] })} onPress={jest.fn()} />);
  expect(screen.queryByText('Ad') !== null).toBe(isAd);
});

// `updateCount` takes an index from zero, so 1 reads "2/12". An index of -1 stays at the first
// picture, "1/12".
test('the counter follows the pictures', () => {
  const badge = createRef<ImageCountHandle>();
  render(<ImageCountBadge ref={badge} imagesCount={12} />);
  act(() => badge.current?.updateCount(1));
  expect(screen.queryByText('2/12')).not.toBeNull();
  act(() => badge.current?.updateCount(-1));
  expect(screen.queryByText('1/12')).not.toBeNull();
});

// The first render has no name at all, so a strip that built its text only once would fail here.
test('the strip names the plan, also when it comes late', () => {
  const { rerender } = render(<PlanLockStrip />);
  rerender(<PlanLockStrip tpPackageName="Gold" />);
  expect(screen.queryByText('Upgrade and Unlock with Gold Plan')).not.toBeNull();
});

// The last case has a status and `show`, but comes from a source that tells nothing.
test.each([
  [true, 'list', 'SEEN', true],
  [true, 'shortlist', 'SEEN', false],
  [true, 'shortlist', 'CONTACTED', true],
  [false, 'list', 'SEEN', false],
  [true, 'details', 'CONTACTED', false],
])('whether the tag shows (%s, %s, %s): %s', (show, source, status, isThere) => {
  // `renderSeenTag` returns an element or null, which `Boolean` turns into a plain yes or no.
  expect(Boolean(renderSeenTag(show, source, status))).toBe(isThere);
});
