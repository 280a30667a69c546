/*
 * Checks the status rules and the coupon, rewards and wallet reducers by calling them directly,
 * with no store and no requests. The reducer tests start from undefined state and feed in actions
 * one after another, so what is compared is exactly what the handlers return.
 */
import { couponReducer } from './coupons/couponReducer';
import { CouponActions, type Coupon } from './coupons/CouponActions';
import { isClaimed, isExpired, isRedeemed, isUnclaimed } from './rewardCards';
import { rewards } from './rewards';
import { RewardActions } from './RewardActions';
import { WalletActions } from './wallet/WalletActions';
import { walletReducer } from './wallet/walletReducer';

// The four flags stand for claimed, redeemed, unclaimed and expired, in that order. A redeemed
// card counts as claimed too, so APPLIED gives true twice, while lower-case 'claimed' and
// undefined match nothing.
test.each([
  ['CLAIMED', [true, false, false, false]],
  ['UNCLAIMED', [false, false, true, false]],
  ['REDEEMED', [true, true, false, false]],
  ['EXPIRED', [false, false, false, true]],
  ['ACQUIRED', [true, false, false, false]],
  ['APPLIED', [true, true, false, false]],
  ['claimed', [false, false, false, false]],
  [undefined, [false, false, false, false]],
])('what a card that is %s counts as', (status, expected) => {
  expect([isClaimed, isRedeemed, isUnclaimed, isExpired].map((is) => is(status))).toEqual(expected);
});

test('the coupon history goes on in its last year, and starts anew with its first page', () => {
  const page = (start: number, ...years: number[]) =>
    CouponActions.fetchAllCouponsSuccess({
      data: years.map((year): Coupon => ({ couponCode: `C${year}`, createdAt: `${year}-06-15T10:00` })),
      start,
      rows: 2,
      moreRecords: true,
    });
  const yearsOf = ({ allCoupons }: ReturnType<typeof couponReducer.reducer>) =>
    allCoupons.data.map(({ title, data }) => [title, data.length]);
  const first = couponReducer.reducer(undefined, page(0, 2024, 2023));
  // Page two begins with 2023, the year page one ended with, so that group grows to 2. The 2024
  // after it opens a group of its own, although one stands further up.
  const second = couponReducer.reducer(first, page(2, 2023, 2024));
  expect(yearsOf(second)).toEqual([
    [2024, 1],
    [2023, 2],
    [2024, 1],
  ]);
  // Two pages of two rows make the next page start at 4.
  expect(second.allCoupons.start).toBe(4);
  // Adding to the 2023 group must not have changed the earlier state.
  expect(yearsOf(first)).toEqual([
    [2024, 1],
    [2023, 1],
  ]);
  expect(yearsOf(couponReducer.reducer(second, page(0, 2022)))).toEqual([[2022, 1]]);
});

test('a claimed coupon gets its code, and no other does', () => {
  const offers = [{ offer: { offerId: 1 } }, { offer: { offerId: 2 } }];
  const claimed = [
    RewardActions.setPostTransactionCoupons(offers),
    RewardActions.claimRewardCoupon({ offers: [{ id: 2 }] }),
  ].reduce(rewards.reducer, rewards.reducer(undefined, { type: '' }));
  // The claim names its offer by offers[0].id, the list by offer.offerId; 2 is the value both
  // share.
  expect(claimed.loadingCouponId).toBe(2);
  const answer = {
    couponDetails: {
      id: 9,
      couponCode: 'TEA50',
      couponStatus: 'CLAIMED',
      offerDetails: { id: 2, validityTo: '2024-01-12T10:00' },
    },
  };
  const { availableCoupons, loadingCouponId } = rewards.reducer(
    claimed,
    RewardActions.claimRewardCouponSuccess(answer),
  );
  expect(availableCoupons).toEqual([
    offers[0],
    { ...offers[1], id: 9, code: 'TEA50', couponStatus: 'CLAIMED', expiryDate: '12 Jan 2024' },
  ]);
  expect(loadingCouponId).toBeNull();
});

test('after a payment the wallet is read anew, but isn’t introduced again', () => {
  const seen = [
    WalletActions.fetchWalletBalanceSuccess({ walletBalance: 120 }),
    WalletActions.isIntroBoxShown(true),
  ].reduce(walletReducer.reducer, walletReducer.reducer(undefined, { type: '' }));
  const paid = walletReducer.reducer(seen, WalletActions.resetWalletReducer({ keepIntroBoxValue: true }));
  expect(paid).toMatchObject({ balance: 0, isIntroBoxShown: true });
  expect(walletReducer.reducer(paid, WalletActions.resetWalletReducer()).isIntroBoxShown).toBe(false);
});
