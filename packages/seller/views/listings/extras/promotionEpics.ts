/*
 * Turns promotion actions into back-end calls and the answers into store actions or callbacks.
 * Four epics are built with sellerRequest, while videoAskedEpic sends nothing and only rewrites
 * listings already in the store. The credit counts stored by creditsEpic are the shared state:
 * promoteEpic reads them before it sends a promotion. A promotion that succeeds asks for the
 * listing's cost and for the credit counts again, so control passes on to costEpic and
 * creditsEpic.
 */
import { filter, mergeMap } from 'rxjs';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberIn, numberOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { backendSays } from '../backendSays';
import { SERVICE_TO_ID_MAP } from '../filters/queryBuilders';
import {
  createBreviloRequest,
  fetchCreditsData,
  getPromotionalCreditCostForFlat,
  promoteListings,
  setPromotionCreditsExhausted,
  setPromotionStatus,
  updateListingDataForVideoStatus,
} from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingUrls } from '../listingUrls';
import { keysWithRow, listingListActions, rowOf } from '../lists/listingLists';
import { changeSheetListing } from '../lists/sheetListing';
import { loginHeader } from '../../shared/loginHeader';
import { listingPromoted, promotedKey, setMayBePromoted, setPromotionCredits } from './extraActions';
import { ListingExtraSelectors } from './listingExtras';

const {
  SERVICE_BUY,
  SOURCE_NAME,
  TWENTY_FOUR_HOURS,
  REQUEST_RAISED_TEXT,
  REQUEST_ALREADY_RAISED,
  RAISED_SUCCESSFULLY,
  RAISE_REQUEST_KEYS,
  DC_VIDEO_PENDING,
  IMAGE_VIDEO_PENDING,
  NAME_AND_PHONE_MISSING,
} = SELLER_CONSTANTS;
const { getTotalPromotionCredits, getUsedPromotionCredits } = ListingExtraSelectors;

/** As the back end says them. */
const PROMOTED = 'Successfully Promoted';
const NO_CREDITS = 'Broker credits exhausted';

const creditsEpic = sellerRequest({
  on: fetchCreditsData,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(listingUrls.getCreditsData(), loginHeader(state)),
  // Spent credits are worked out, not read: a total of 50 and a balance of 20 give 30 used. A
  // balance above the total, say 60 of 50, gives 0 and not a negative count. When either number is
  // missing, the stored used count stays, and a missing total likewise keeps the stored total, so
  // a partial answer doesn't wipe what is known.
  done: (answer: unknown, _action, state) => {
    const summary = fieldsOf(fieldsOf(fieldsOf(answer).data).credit_summary);
    const total = numberIn(summary.total_credits);
    const balance = numberIn(summary.balance_credits);
    return setPromotionCredits({
      usedCredits:
        total === undefined || balance === undefined
          ? getUsedPromotionCredits(state)
          : Math.max(total - balance, 0),
      totalCredits: total ?? getTotalPromotionCredits(state),
      summary: {
        earned_by_self_verification: numberOf(summary.earned_by_self_verification),
        added_by_package_activation: numberOf(summary.added_by_package_activation),
        used_for_listing_promotions: numberOf(summary.used_for_listing_promotions),
        total_credits: numberOf(summary.total_credits),
        balance_credits: numberOf(summary.balance_credits),
      },
    });
  },
});

/**
 * Works on the counts in the store. A total of 30 with a balance of 0 was stored as 30 used, and
 * 30 - 30 is 0, so all is spent; with a balance of 5 the difference is 5 and a promotion may go
 * out.
 */
const hasSpentAll = (state: SellerState): boolean =>
  getTotalPromotionCredits(state) - getUsedPromotionCredits(state) === 0;

/** A second press while the first is under way spends nothing. */
const promoteEpic = sellerRequest({
  on: promoteListings,
  overlap: 'first',
  // Overlap is judged by this key, so it has to tell one listing from another; costEpic uses the
  // same key.
  key: ({ payload }) => promotedKey(payload),
  // Makes the same test as the request below, so that no loader appears for a press that sends
  // nothing.
  begin: (_action, state) => (hasSpentAll(state) ? [] : showLoader()),
  request: ({ payload: { flatId, isCommercial } }, state, { ajax }) => {
    if (hasSpentAll(state)) return undefined;
    const url = isCommercial ? listingUrls.promoteListingCommercial() : listingUrls.promoteListing();
    // The id becomes a part of the path, so it is encoded: a slash in it goes out as %2F and
    // doesn't start a new segment.
    return ajax.put(
      `${url}/${encodeURIComponent(flatId)}`,
      {},
      { ...loginHeader(state), cookie: 'experiments=relevance_normalization_experiment=true' },
    );
  },
  // Follows when the request gave undefined because the stored counts show nothing left. The
  // counts are fetched again too, so a stale count is put right before the next press.
  skipped: () => [setPromotionCreditsExhausted(), fetchCreditsData()],
  // An answer that arrives isn't enough: the listing counts as promoted only if data is exactly
  // the expected text.
  done: (answer: unknown, { payload: { flatId, isCommercial } }) =>
    fieldsOf(answer).data === PROMOTED
      ? [
          listingPromoted({ flatId, isCommercial }),
          setPromotionStatus(true),
          getPromotionalCreditCostForFlat({ flatId, isCommercial }),
          fetchCreditsData(),
        ]
      : [],
  // The text about spent credits must match whole, while the one about twenty-four hours may stand
  // inside a longer sentence. In the second case the cost is asked for again, as that answer also
  // says whether the listing can be promoted.
  failed: (error, { payload: { flatId, isCommercial } }) => {
    const said = backendSays(error);
    if (said === NO_CREDITS) return setPromotionCreditsExhausted();
    return said.includes(TWENTY_FOUR_HOURS) ? getPromotionalCreditCostForFlat({ flatId, isCommercial }) : [];
  },
  ended: () => hideLoader(),
});

const costEpic = sellerRequest({
  on: getPromotionalCreditCostForFlat,
  overlap: 'latest',
  key: ({ payload }) => promotedKey(payload),
  request: ({ payload: { flatId, isCommercial = false } }, state, { ajax }) =>
    ajax.get(
      listingUrls.promotionCost() + queryOf({ flat_id: flatId, is_commercial: isCommercial }),
      loginHeader(state),
    ),
  // The caller's callback gets the cost before the store hears whether promotion is allowed. Only
  // an explicit false forbids it; an answer without can_promote leaves it allowed.
  done: (answer: unknown, { payload: { flatId, isCommercial, onSuccess } }) => {
    const { cost, message, can_promote: canPromote } = fieldsOf(fieldsOf(answer).data);
    onSuccess?.({ cost: numberIn(cost), message: textOf(message) });
    return setMayBePromoted({ flatId, isCommercial, isAllowed: canPromote !== false });
  },
  // Then the back end decides when somebody tries.
  failed: (_error, { payload: { flatId, isCommercial } }) =>
    setMayBePromoted({ flatId, isCommercial, isAllowed: true }),
});

/** For a short video, or for help with a sale. */
const representativeEpic = sellerRequest({
  on: createBreviloRequest,
  overlap: 'first',
  // Joins the listing and the wanted action, so that asking for a video doesn't hold back another
  // kind of request for the same listing.
  key: ({ payload }) => `${payload.listingId} ${payload.requestAction}`,
  request: ({ payload }, state, { ajax }) => {
    const {
      login_auth_token: token,
      name,
      email = '',
      phone_number: phone,
    } = UserSelectors.getUserData(state);
    // Without these nothing is sent, and the skipped step answers the caller through onFailure. A
    // missing email is no obstacle.
    if (!token || !name || !phone) return undefined;
    const body = {
      name,
      email,
      phone,
      service: SERVICE_TO_ID_MAP[payload.service as keyof typeof SERVICE_TO_ID_MAP],
      is_landlord_request: false,
      requested_action: payload.requestAction,
      platform: phoneOS(),
      source_name: SOURCE_NAME,
      listing_ids: payload.listingId,
      city_uuid: payload.cityUuid,
      video_stories_language: payload.videoStoriesLanguage,
    };
    return ajax.post(listingUrls.breviloRequest(), body, loginHeader(state));
  },
  // A request that was raised before also ends in onSuccess, only with another text.
  done: (answer: unknown, { payload }) =>
    payload.onSuccess?.(
      fieldsOf(answer).message === REQUEST_RAISED_TEXT ? REQUEST_ALREADY_RAISED : RAISED_SUCCESSFULLY,
    ),
  skipped: ({ payload }) => payload.onFailure?.(NAME_AND_PHONE_MISSING),
  // The message may be a string or a list, of which the first entry is taken; empty text becomes
  // undefined. The second argument tells whether the request itself was refused: 422 gives true,
  // 500 gives false.
  failed: ({ response, status }, { payload }) => {
    const { message } = fieldsOf(response);
    const text = textOf(Array.isArray(message) ? message[0] : message) || undefined;
    payload.onFailure?.(text, status >= 400 && status < 500);
  },
});

/** The card tells at once that its video is being made. */
const videoAskedEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(updateListingDataForVideoStatus.match),
    mergeMap(({ payload: { service, listingId, requestRaiseType, isCommercial } }) => {
      const isVisit = requestRaiseType === RAISE_REQUEST_KEYS.DC_VIDEO;
      const changes = { shorts_verification_status: isVisit ? DC_VIDEO_PENDING : IMAGE_VIDEO_PENDING };
      const row = rowOf(listingId, service !== SERVICE_BUY);
      // The same listing may sit in several lists, so each list that holds its row gets its own
      // change, and the changes for the sheet follow. The sheet is asked by a numeric id, hence
      // the conversion.
      return [
        ...keysWithRow(state.value, row, isCommercial).map((key) =>
          listingListActions.change(row, changes, key),
        ),
        ...changeSheetListing(state.value, Number(listingId), [listingKey(service, isCommercial)], changes),
      ];
    }),
  );

/** What lifts a listing: credits, and short videos. */
export const promotionEpics = [creditsEpic, promoteEpic, costEpic, representativeEpic, videoAskedEpic];
