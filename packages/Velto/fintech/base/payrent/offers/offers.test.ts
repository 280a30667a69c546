import { parseRewardsData } from '../../rewards/rewardOffers';
import type { PolicyStatus, SessionWidget } from '../state/pocTypes';
import { allDiscounts } from './allDiscounts';
import { MAX_INTEGER } from './discountIds';
import { newWidgetTypes } from './newWidgetTypes';
import { ServiceObejctTypeIdValues } from './offerRequest';
import { parseCoupons } from './parseCoupons';
import { transformOfferDataHome } from './transformOfferDataHome';
import { getServiceToShow, type UpsellService } from './upsell';

type Shown = [UpsellService, boolean?];
const history = (...shown: Shown[]) => shown.map(([service, purchased = false]) => ({ service, purchased }));
const { rp, cp, no } = { rp: 'rentProtect', cp: 'duruvoZivo', no: 'none' } as const;

test.each<[string, number, number, Shown[], { allowed?: boolean; ruledOut?: boolean }, UpsellService]>([
  ['no experiment', 1, 1, [[rp]], {}, 'default'],
  ['a first payment', 2, 1, [], {}, cp],
  ['a first payment, subscribed', 2, 1, [], { ruledOut: true }, rp],
  ['a first payment, neither possible', 3, 1, [], { ruledOut: true, allowed: false }, no],
  ['protection was shown', 2, 1, [[rp]], {}, cp],
  ['subscription was shown', 3, 2, [[cp]], {}, rp],
  ['both shown, none bought', 2, 1, [[cp], [rp]], {}, no],
  ['both shown, none bought', 3, 1, [[rp], [cp]], {}, no],
  ['protection was bought', 3, 2, [[rp, true]], {}, rp],
  ['protection was bought', 2, 2, [[rp, true]], {}, cp],
  ['nothing was shown last, protection bought before', 3, 1, [[rp, true], [no]], {}, cp],
  ['nothing was shown last, subscription before', 2, 1, [[rp, true], [cp], [no]], {}, rp],
  ['a deposit, the first', 2, 3, [[cp]], {}, cp],
  ['a deposit, shown twice in vain', 2, 3, [[cp], [cp]], {}, no],
  ['a deposit, bought once', 3, 3, [[cp], [cp, true]], {}, cp],
  ['an unknown variant', 4, 1, [], {}, no],
])(
  '%s (variant %d, category %d)',
  (_what, variant, rentTypeId, shown, { allowed = true, ruledOut = false }, expected) => {
    const past = { rentalTransaction: history(...shown), nonRentalTransaction: history(...shown) };
    expect(getServiceToShow(past, rentTypeId, variant, allowed, ruledOut)).toBe(expected);
  },
);

const never = { cyberNeverPurchased: true, rentProtectNeverPurchased: true };
const both = { rentProtectCurrentlyActive: true, cyberCurrentlyActive: true };

test.each<[string, PolicyStatus | null, boolean, number[], SessionWidget]>([
  ['a newcomer draws', null, false, [0, 0, 5], 3],
  [
    'no insurance yet, subscribed: one of the insurances',
    { ...never, duruvoZivoCurrentlyActive: true },
    true,
    [9, 1, 0],
    2,
  ],
  ['no insurance yet, subscription over', { ...never, duruvoZivoExpired: true }, true, [0, 0, 1], 1],
  ['both insurances', both, true, [0, 0, 1], 1],
  ['everything', { ...both, duruvoZivoCurrentlyActive: true }, true, [1, 1, 1], -1],
  ['cyber insurance over', { cyberExpired: true, rentProtectCurrentlyActive: true }, true, [1, 0, 0], 3],
  ['protection over', { rentProtectExpired: true }, true, [1, 0, 0], 2],
])('the add-on of a session: %s', (_what, status, isReturning, weights, expected) => {
  expect(newWidgetTypes(status, isReturning, weights)).toBe(expected);
});

test('without weights every add-on has its turn', () => {
  const random = jest.spyOn(Math, 'random');
  const drawn = [0, 0.5, 0.99].map((at) => {
    random.mockReturnValue(at);
    return newWidgetTypes({}, true);
  });
  random.mockRestore();
  expect(drawn).toEqual([1, 2, 3]);
});

const offer = (id: number, priority: number, text = '') => ({
  id,
  priority,
  vertical_priority: -priority,
  valid_to: '2024-01-12',
  placements: { bottom: [{ imageUrl: `bottom${id}` }] },
  placeholders: [
    { key: 'offerText', value: text },
    { key: 'url', value: `url${id}` },
  ],
});
const brands = {
  OfferDetails: [
    {
      brand_id: 5,
      brand_name: 'Chai Co',
      placeholders: [
        { key: 'logoUrl', value: 'logo' },
        { key: 'url', value: 'brand' },
      ],
      offers: [offer(1, 2, '{NextMonth}: {NextMonthDiscount} or {NextMonthDiscount}'), offer(177, 1)],
    },
    null,
    { brand_id: 6, offers: [null, {}, offer(3, 1)] },
  ],
};

describe('the offers of brands', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10) }));
  afterEach(() => jest.useRealTimers());

  test('stand on the home page in their order, with next month filled in once', () => {
    const { offersV2, images } = transformOfferDataHome(brands, false, undefined, 200);
    expect(offersV2.map(({ key, offerId }) => [key, offerId])).toEqual([
      ['Offers-0', 1],
      ['Offers-1', 3],
    ]);
    expect(offersV2[0]?.offerPlaceHolders.offerText).toBe('April: 200 or {NextMonthDiscount}');
    expect(images).toEqual([{ imageUrl: 'bottom1' }, { imageUrl: 'bottom3' }]);
  });

  test('of lending have an order and pictures of their own', () => {
    const { offersV2, images } = transformOfferDataHome(
      brands,
      true,
      ServiceObejctTypeIdValues.LENDING_OFFERS,
    );
    expect(offersV2.map(({ offerId }) => offerId)).toEqual([177, 3, 1]);
    expect(images.map(({ imageUrl }) => imageUrl)).toEqual([
      'bottom1',
      'bottom177',
      'bottom3',
      'url1',
      'url177',
      'url3',
    ]);
  });

  test('are rewards, whose own placeholders win over those of the brand', () => {
    const [first, ...others] = parseRewardsData(brands, false);
    expect(first).toEqual({
      offer: expect.objectContaining({ brandId: 5, offerId: 1, offerExpiry: '12 Jan 2024', url: 'url1' }),
      brand: { name: 'Chai Co', brandId: 5, url: 'logo' },
    });
    expect(others).toHaveLength(1);
    expect(parseRewardsData(brands)[1]?.raw).toMatchObject({ brandId: 6, offers: [{ id: 3 }] });
  });
});

test('a coupon that the fee counts in stays applied, known or not', () => {
  const known = { couponCode: 'A', amount: 50 };
  expect(parseCoupons(['A', 'B'], [known, { couponCode: 'C', amount: 10 }])).toEqual([
    known,
    { couponCode: 'B' },
  ]);
});

test('the wallet is always among the discounts: applied, or offered at the end', () => {
  const [onWallet, onInvite, onFixed, dispatch] = [jest.fn(), jest.fn(), jest.fn(), jest.fn()];
  const discounts = (isWalletApplied: boolean, displayConvFee = true, walletAmount = 150) =>
    allDiscounts(
      [
        { id: 3, displayName: 'Invite', amount: 100 },
        { id: MAX_INTEGER, displayName: 'Wallet', amount: 150 },
        { id: 2147483646, displayName: 'Fixed', amount: 10 },
        { id: 9, amount: 5 },
      ],
      isWalletApplied,
      walletAmount,
      onWallet,
      { displayConvFee },
      onInvite,
      true,
      dispatch,
      onFixed,
    );
  const titles = (items: readonly { title: string }[]): string[] => items.map(({ title }) => title);
  expect(titles(discounts(true))).toEqual(['Invite', 'Wallet', 'Fixed', '']);
  expect(titles(discounts(false))).toEqual(['Invite', 'Fixed', '', 'Wallet Discount(150)']);
  expect(titles(discounts(false, false)).at(-1)).toBe('Wallet Discount');
  expect(titles(discounts(false, true, 0))).toEqual(['Invite', 'Fixed', '']);

  discounts(false).at(-1)?.onPress?.();
  expect(onWallet).toHaveBeenCalledTimes(1);
  discounts(false)[0]?.onPress?.();
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ payload: false }));
  expect(onInvite).toHaveBeenCalledTimes(1);
});
