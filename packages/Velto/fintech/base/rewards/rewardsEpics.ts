/*
 * Sends the requests of the rewards tab and turns their answers into RewardActions for the rewards
 * slice. The three jackpot requests are marked public and go with the default headers; history,
 * unclaimed coupons and claims carry headers with an auth token, built from the state. The winners
 * request also reads the slice, because the counts stored there decide whether another page is
 * worth asking for.
 */
import { map } from 'rxjs';
import { defaultHeaders } from '@tavreno/common/frame/network/requestOptions';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { headersWithAuthToken } from '../shared/headersWithAuthToken';
import { Refused } from '../shared/Refused';
import { suiteRequest } from '../shared/state/suiteRequest';
import { isJackpotEligible, transformJackpotWinnersData } from './jackpotWinners';
import { offersOf } from './offerDocument';
import { RewardActions, type CouponClaimAnswer, type Jackpot } from './RewardActions';
import { parseRewardsHistoryData, parseRewardUnclaimedCouponsData } from './rewardOffers';
import { buildCouponClaimPayload, rewardsUserContext } from './rewardRequests';
import { rowsOf } from './rewardsPage';
import { RewardsSelectors } from './RewardsSelectors';
import {
  claimCouponUrl,
  jackpotDataUrl,
  jackpotWinnerDetailUrl,
  jackpotWinnersUrl,
  rewardsHistoryUrl,
  unclaimedCouponsUrl,
} from './rewardsUrls';

type Answer = { data?: unknown } | null;

// The jackpot, the same for everybody

const fetchRewardedUsers = suiteRequest({
  on: RewardActions.fetchJackpotWinnerListReq,
  public: true,
  overlap: 'first',
  // The page tells requests apart for the overlap rule, so a repeat of page 2 is a different case
  // from a request for page 3.
  key: ({ payload }) => payload.page,
  request: ({ payload: { page, count } }, state, { ajax }) => {
    // A total of 0 means no count is known, so the request goes out. With a total of 25, counts of
    // 10 and 20 still ask for more, but 25 <= 25 returns undefined, and skipped hides the loader
    // in place of an answer.
    const total = RewardsSelectors.getWinnerListTotalCount(state);
    return total !== 0 && total <= RewardsSelectors.getWinnerListCurrentCount(state)
      ? undefined
      : ajax.get<Answer>(jackpotWinnersUrl(page, count), defaultHeaders);
  },
  skipped: () => RewardActions.hideJackpotLoader(),
  done: (answer, { payload: { page } }, state) => {
    // Without data neither the winners, the counts nor the page number change.
    if (!answer?.data) return RewardActions.hideJackpotLoader();
    const { data, totalCount } = fieldsOf(answer.data);
    const winners = rowsOf(data);
    // The slice adds currentCount to its sum, so it has to be the length of this page alone.
    return [
      RewardActions.fetchJackpotWinnerListSuccess({
        formattedData: transformJackpotWinnersData(winners, state),
        totalCount: numberOf(totalCount),
        currentCount: winners.length,
      }),
      RewardActions.updateJackpotPageNumber(Number(page)),
    ];
  },
  failed: () => RewardActions.hideJackpotLoader(),
});

const readJackpot = (value: string): Jackpot => {
  const jackpot: Jackpot = fieldsOf(JSON.parse(value));
  // The dates decide eligibility. It is written after the spread, so a flag of the same name in
  // the JSON is overridden.
  return { ...jackpot, isJackpotElgible: isJackpotEligible(jackpot.from_date, jackpot.to_date) };
};

const fetchJackpotAmount = suiteRequest({
  on: RewardActions.fetchJackpotAmount,
  public: true,
  request: ({ payload: { groupConfig, groupName } }, _state, { ajax }) =>
    ajax.get<Answer>(jackpotDataUrl(groupConfig, groupName), defaultHeaders),
  // The jackpot comes as JSON text in value, which JSON.parse must be able to read. Empty data
  // skips the parsing and stores null.
  done: (answer) =>
    RewardActions.fetchJackpotAmountSuccess(
      isEmpty(answer?.data) ? null : readJackpot(textOf(fieldsOf(answer?.data).value)),
    ),
});

const fetchJackpotWinnerDetail = suiteRequest({
  on: RewardActions.fetchJackpotWinnerDetail,
  public: true,
  request: (_action, _state, { ajax }) => ajax.get<Answer>(jackpotWinnerDetailUrl(), defaultHeaders),
  done: (answer) => {
    const { winnersCount, ifAnyJackpotWinner } = fieldsOf(answer?.data);
    return RewardActions.fetchJackpotWinnerDetailSuccess({
      winnersCount: numberOf(winnersCount),
      ifAnyJackpotWinner: ifAnyJackpotWinner === true,
    });
  },
});

// What the payer has earned

const listIn = (answer: Answer): readonly unknown[] => (Array.isArray(answer?.data) ? answer.data : []);

const fetchRewardsHistory = suiteRequest({
  on: RewardActions.fetchRewardsHistory,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get<Answer>(rewardsHistoryUrl(), headersWithAuthToken(state)),
  done: (answer) => RewardActions.setRewardsHistory(parseRewardsHistoryData(listIn(answer))),
  failed: (error) => RewardActions.fetchRewardsHistoryFailure(error),
});

const fetchUnclaimedCoupons = suiteRequest({
  on: RewardActions.fetchUnclaimedCoupons,
  overlap: 'latest',
  once: false,
  request: (_action, state, { ajax }) =>
    ajax.post<Answer>(unclaimedCouponsUrl(), rewardsUserContext(state), headersWithAuthToken(state)),
  done: (answer) => RewardActions.setUnclaimedCoupons(parseRewardUnclaimedCouponsData(listIn(answer))),
  failed: (error) => RewardActions.fetchUnclaimedCouponsFailure(error),
});

/**
 * Throws when a claim's answer lacks a usable id, for the reducer finds the coupon by the offer's
 * id. 0 and '' pass.
 */
const idIn = ({ id }: AnswerFields): number | string => {
  if (typeof id === 'number' || typeof id === 'string') return id;
  throw new Refused('no coupon');
};

const timeIn = (value: unknown): number | string | undefined =>
  typeof value === 'number' || typeof value === 'string' ? value : undefined;

/**
 * Both ids are required, the rest is optional. An empty code becomes undefined, not '', so that
 * the slice's couponCode ?? coupon.code falls back to the code already there.
 */
const readClaim = (data: unknown): CouponClaimAnswer => {
  const coupon = fieldsOf(fieldsOf(data).couponDetails);
  const offer = fieldsOf(coupon.offerDetails);
  return {
    couponDetails: {
      id: idIn(coupon),
      couponCode: textOf(coupon.couponCode) || undefined,
      couponStatus: textOf(coupon.couponStatus) || undefined,
      offerDetails: { id: idIn(offer), validityTo: timeIn(offer.validityTo) },
    },
  };
};

const offerIn = (coupon: AnswerFields): unknown => offersOf(coupon)[0]?.id;

const claimRewardCoupon = suiteRequest({
  on: RewardActions.claimRewardCoupon,
  overlap: 'first',
  key: ({ payload }) => offerIn(payload),
  once: true,
  // The answer is read inside the request's own stream: a throw from readClaim within map becomes
  // an error of that stream and not a successful claim.
  request: ({ payload: raw }, state, { ajax }) =>
    ajax
      .post<Answer>(
        claimCouponUrl(),
        buildCouponClaimPayload([{ offer: { offerId: offerIn(raw) }, raw }], state),
        headersWithAuthToken(state),
      )
      .pipe(map(({ response }) => ({ response: readClaim(response?.data) }))),
  done: (claim) => RewardActions.claimRewardCouponSuccess(claim),
  // The failure action is what clears loadingCouponId; the toast alone would leave the offer
  // marked as being claimed.
  failed: (error) => [
    showNewToast(otherServicesStrings.somethingWentWrongError),
    RewardActions.claimRewardCouponFailure(error),
  ],
});

/** The rewards tab: the jackpot, what payments have earned, and the coupons of brands. */
export const rewardsEpics = [
  fetchRewardedUsers,
  fetchJackpotAmount,
  fetchJackpotWinnerDetail,
  fetchRewardsHistory,
  fetchUnclaimedCoupons,
  claimRewardCoupon,
];
