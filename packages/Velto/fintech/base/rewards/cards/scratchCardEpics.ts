/*
 * Carries out the requests for scratch cards: a single card, its claim, two paged lists and the
 * amount of the expired section. Each epic turns an action into a request, and the answer or
 * failure into actions that the `scratchGiftCard` reducer puts into the state. The list epics also
 * read that state: its counts decide whether another page is needed, and its items are joined with
 * the new page. A claim reaches further, since it may mark the card for the late list and fetch
 * the rewards history anew.
 */
import { map, switchMap, timer } from 'rxjs';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { suiteRequest } from '../../shared/state/suiteRequest';
import { answeredData } from '../answeredData';
import {
  entriesOf,
  hasWon,
  isMiss,
  joinPage,
  lateCardOf,
  readCard,
  readClaimedCard,
  scratchCardOf,
} from '../cardRecords';
import { isExpired, type RewardCardRecord, type RewardItem } from '../rewardCards';
import { RewardActions } from '../RewardActions';
import { rowsOf } from '../rewardsPage';
import { expiredAmountUrl, lateClaimedCardsUrl, scratchCardsUrl, scratchCardUrl } from '../rewardsUrls';
import { ScratchCardActions } from './ScratchCardActions';
import { ScratchCardSelectors } from './ScratchCardSelectors';

/** The card is made when the payment is verified, which may be a moment ago. */
const CARD_DELAY = 1000;

const getScratchCardData = suiteRequest({
  on: ScratchCardActions.getScratchCardData,
  request: ({ payload: { orderId } }, state, { ajax }) =>
    timer(CARD_DELAY).pipe(
      switchMap(() => ajax.get<unknown>(scratchCardUrl(orderId), headersWithAuthToken(state))),
      map(({ response }) => ({ response: readCard(response) })),
    ),
  done: (data, { payload: { orderId } }) => ScratchCardActions.setScratchCardData({ data, orderId }),
  failed: (error, { payload: { orderId } }) => ScratchCardActions.setScratchCardData({ error, orderId }),
});

const claimScratchCard = suiteRequest({
  on: ScratchCardActions.claimScratchCard,
  overlap: 'first',
  // Claims are told apart by order: a second one for the same order gives way to the one under
  // way, while other orders can be claimed beside it.
  key: ({ payload }) => payload.orderId,
  once: true,
  request: ({ payload: { orderId } }, state, { ajax }) =>
    ajax
      .post<unknown>(scratchCardUrl(orderId), {}, headersWithAuthToken(state))
      .pipe(map(({ response }) => ({ response: readClaimedCard(response) }))),
  // The callback runs before the returned actions are dispatched, so it has to use the data it is
  // given and not look for them in the store.
  done: (answer, { payload: { orderId, callback } }) => {
    const data: RewardCardRecord = answer;
    callback?.(null, data);
    return [
      ScratchCardActions.setScratchCardData({ data, orderId }),
      ...(isExpired(data.status) ? [ScratchCardActions.addRecentlyClaimedExpiredCard(orderId)] : []),
      ...(hasWon(data) ? [RewardActions.fetchRewardsHistory()] : []),
    ];
  },
  failed: (error, { payload: { orderId } }) => ScratchCardActions.setScratchCardData({ error, orderId }),
});

// Lists. A page that is asked for twice at a time comes once.

const ROWS = 10;

/**
 * Compares with null, so an id of 0 still counts as an id.
 */
const hasId = ({ entityId }: RewardItem): boolean => entityId != null;

/**
 * A total of 0 means that no total is known yet, so the first page must go out. With a total of
 * 23, 20 fetched rows ask for more and 23 end the list.
 */
const isAllThere = (total: number, fetched: number): boolean => total !== 0 && total <= fetched;

const cardId = ({ entityId }: RewardItem) => entityId;

const fetchAllRewards = suiteRequest({
  on: ScratchCardActions.fetchAllRewards,
  overlap: 'first',
  key: ({ payload }) => payload.start,
  // Giving undefined instead of a request ends the paging; `skipped` then answers in its place.
  request: ({ payload: { start = 0, rows = ROWS } }, state, { ajax }) =>
    isAllThere(
      ScratchCardSelectors.getAllRewardsTotalCount(state),
      ScratchCardSelectors.getAllRewardsFetchCount(state),
    )
      ? undefined
      : ajax.get<unknown>(scratchCardsUrl(start, rows), headersWithAuthToken(state)),
  // The asking action has already switched the loader on. Without this one it would stay on, as no
  // answer comes.
  skipped: () => ScratchCardActions.hideAllRewardsLoader(),
  done: (answer, { payload: { start = 0 } }, state) => {
    const { data, totalCount } = fieldsOf(answer);
    const items: RewardItem[] = rowsOf(data);
    // An empty page counts as a failure, which leaves the list and its counts as they were.
    if (!items.length) return ScratchCardActions.fetchAllRewardsFailure();
    // Only the list gets shorter here. `fetched` below still counts the rows as they came: of 10
    // rows with 2 misses, 8 are shown and 10 counted, so the next start fits the server's rows.
    const shown = items.filter((item) => hasId(item) && !isMiss(item) && !item.powerUserCard);
    return ScratchCardActions.fetchAllRewardsSuccess({
      updatedAllRewards: joinPage(ScratchCardSelectors.getAllRewards(state), shown, start, cardId),
      dataObjByOrderId: entriesOf(shown, cardId, scratchCardOf),
      totalCount: numberOf(totalCount),
      start,
      fetched: items.length,
    });
  },
  failed: () => ScratchCardActions.fetchAllRewardsFailure(),
});

const fetchExpiredLateClaimedRewards = suiteRequest({
  on: ScratchCardActions.fetchExpiredLateClaimedRewards,
  overlap: 'first',
  key: ({ payload }) => payload.start,
  request: ({ payload: { start = 0, rows = ROWS } }, state, { ajax }) =>
    isAllThere(
      ScratchCardSelectors.getExpiredLateClaimedRewardsTotalCount(state),
      ScratchCardSelectors.getExpiredLateClaimedRewardsFetchCount(state),
    )
      ? undefined
      : ajax.get<unknown>(lateClaimedCardsUrl(start, rows), headersWithAuthToken(state)),
  skipped: () => ScratchCardActions.hideExpiredLateClaimedRewardsLoader(),
  done: (answer, { payload: { start = 0 } }, state) => {
    const { data, totalCount } = fieldsOf(answer);
    // Each row wraps its card in `reward`, which is taken out first so that the rest can work as
    // for the other list.
    const items: RewardItem[] = rowsOf(data).map(({ reward }) => fieldsOf(reward));
    const cards = items.filter(hasId);
    // Looks at the rows and not at the cards with ids. A page whose rows all lack an id still
    // moves the paging on.
    if (!items.length) return ScratchCardActions.fetchExpiredLateClaimedRewardsFailure();
    // It was claimed under its own order or under the payment's.
    const isNew = ({ entityId, orderId }: RewardItem): boolean =>
      ![entityId, orderId].some(
        (id) => id !== undefined && ScratchCardSelectors.getRecentlyClaimedExpiredCardForOrderId(state, id),
      );
    // Cards claimed a moment ago are kept out of the list, but the entries by order are made from
    // all cards with an id.
    return ScratchCardActions.fetchExpiredLateClaimedRewardsSuccess({
      updatedExpiredLateClaimedRewards: joinPage(
        ScratchCardSelectors.getExpiredLateClaimedRewards(state),
        cards.filter(isNew).map(lateCardOf),
        start,
        ({ orderId }) => orderId,
      ),
      dataObjByOrderId: entriesOf(cards, cardId, lateCardOf),
      totalCount: numberOf(totalCount),
      start,
      fetched: items.length,
    });
  },
  failed: () => ScratchCardActions.fetchExpiredLateClaimedRewardsFailure(),
});

const fetchScratchCardAmounts = suiteRequest({
  on: ScratchCardActions.fetchExpiredSectionAmount,
  // Has no pages and no key; the answer is stored as it comes out of `answeredData`.
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(expiredAmountUrl(), headersWithAuthToken(state)).pipe(answeredData),
  done: (data) => ScratchCardActions.fetchExpiredSectionAmountSuccess(data),
  failed: () => ScratchCardActions.fetchExpiredSectionAmountFailure(),
});

/** The cards with cashback that payments earn. */
export const scratchCardEpics = [
  getScratchCardData,
  claimScratchCard,
  fetchAllRewards,
  fetchExpiredLateClaimedRewards,
  fetchScratchCardAmounts,
];
