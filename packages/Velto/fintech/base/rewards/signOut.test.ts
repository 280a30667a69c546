/*
 * Runs the root epic on a store twice, once with the payer staying and once with a sign-out before
 * the answers come, and compares the rewards slices before and after. The requests are held back
 * by one shared promise, so the test decides when they are answered.
 */
import { RESET_REDUCER } from '@tavreno/common/frame/state/action';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { settle } from 'test-kit';
import { veltoRootEpic } from '../epics';
import { startPayRent } from '../payrent/testKit/startPayRent';
import { ScratchCardActions } from './cards/ScratchCardActions';
import { CouponActions } from './coupons/CouponActions';
import { fetchReferralTransactions } from './referral/ReferralActionTypes';
import { ReferralV2Actions } from './referral/ReferralV2Actions';
import { RewardActions } from './RewardActions';
import { rewardsSlices } from './rewardsSlices';
import { WalletActions } from './wallet/WalletActions';

const first = { start: 0, rows: 10 };
const questions = [
  ScratchCardActions.fetchAllRewards(first),
  ScratchCardActions.fetchExpiredLateClaimedRewards(first),
  CouponActions.fetchCouponRewards(first),
  CouponActions.fetchAllCoupons(first),
  CouponActions.fetchCouponHistory(first),
  CouponActions.fetchTotalCashbackCoupon(),
  RewardActions.fetchRewardsHistory(),
  RewardActions.fetchUnclaimedCoupons(),
  WalletActions.fetchWalletBalance(),
  WalletActions.fetchWalletHistory(first),
  WalletActions.fetchExpiredWallerBalance(),
  fetchReferralTransactions(first),
  ReferralV2Actions.fetchReferralCode({}),
  ReferralV2Actions.fetchReferralSavingsAndCount({}),
];

/** Asks for all that is a payer's, and lets the answers come before or after somebody else has logged in. */
const ask = async (isSignedOut: boolean) => {
  let answer = (): void => {};
  // The executor runs at once, so answer is the resolving function before anything can call it. It
  // resolves with undefined, so the replies carry no data.
  const gate = new Promise<undefined>((resolve) => {
    answer = () => resolve(undefined);
  });
  const store = await startPayRent({ epics: veltoRootEpic, instead: () => gate });
  const rewards = () => {
    const state = store.getState();
    return Object.fromEntries(
      (Object.keys(rewardsSlices) as (keyof typeof rewardsSlices)[]).map((name) => [name, state[name]]),
    );
  };
  // Taken before the questions are sent, as asking may already change the slices.
  const before = rewards();
  for (const question of questions) store.dispatch(question);
  // Some wait a moment before they are sent.
  await new Promise((resolve) => setTimeout(resolve, 600));
  const asked = store.sent.length;
  if (isSignedOut) {
    // The reset has to come before the next payer is stored and before the gate opens, so that the
    // old answers meet a cleared state.
    store.dispatch({ type: RESET_REDUCER });
    store.dispatch(storeUserRecord({ login_auth_token: 'next', uuid: 'next' }));
  }
  answer();
  await settle();
  return { asked, before, after: rewards() };
};

test('what the last payer asked for never reaches the next', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const stayed = await ask(false);
  // Guards the second half: if requests weren't sent, nothing could arrive late and the last
  // comparison would prove nothing.
  expect(stayed.asked).toBeGreaterThanOrEqual(questions.length);
  // Each slice must show some change when the payer stays, or its being unchanged after sign-out
  // would say nothing.
  for (const name of Object.keys(rewardsSlices)) expect(stayed.after[name]).not.toEqual(stayed.before[name]);
  const left = await ask(true);
  expect(left.after).toEqual(left.before);
});
