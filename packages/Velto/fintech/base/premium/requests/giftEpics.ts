/*
 * Takes a plan's surprise gift from its status through the list of gifts to the claim. A request
 * for the list opens the sheet once gifts have come; closing it with a gift chosen dispatches the
 * claim. A successful claim shows the claimed sheet and asks for the status again, which also
 * refreshes the order's add-ons. Listing and claiming share one loader state, set by
 * showGiftLoader and reset when either request ends.
 */
import { filter, map, mergeMap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { TMstatus } from '@tavreno/common/shared/constants/orderTypes';
import { TP_SURPRISE_STATUS } from '@tavreno/common/shared/constants/premiumPlan';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import * as Actions from '../premiumPlanActions';
import { TP_ADDONS_ENUM } from '../state/addonVocabulary';
import type { Id, TpAddonKey } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';
import { SURPRISE_MODAL_TYPE } from '../state/SURPRISE_MODAL_TYPE';
import { TP_LOADERS_TYPE } from '../state/TP_LOADERS_TYPE';
import { getTpSelectorV2Api, getTpSurpriseClaimUrl, getTpSurpriseOfferListUrl } from './buyerUrls';
import { premiumRequest } from './premiumRequest';
import { readGifts } from './readBuyerAnswers';
import { refusalOf } from './refusalOf';
import { showTpEpicToast } from './showTpEpicToast';

const SLIP = 800;
/**
 * The claim passes this key on with its renewed question about the status, and fetchStatus deletes
 * it when that question ends.
 */
const loader = TP_LOADERS_TYPE.order_selector_data;

const showLoader = () => Actions.updateTpLoaderState({ loaderStatus: TMstatus.LOADING });
const hideLoader = () => Actions.updateTpLoaderState({ loaderStatus: TMstatus.INIT });
/**
 * Called without an error where the server refused nothing but there is still no gift to show.
 */
const showRefusal = (error?: unknown) => showTpEpicToast(refusalOf(error), { longTimeToast: true });

const ADD_ON_KEYS: Readonly<Record<string, TpAddonKey | undefined>> = TP_ADDONS_ENUM;

/**
 * A name without a key gives an empty list, which flatMap drops: of two names, one unknown, a
 * single key remains. Anything but an array gives no add-ons.
 */
const addOnsOf = (names: unknown): TpAddonKey[] =>
  Array.isArray(names) ? names.flatMap((name) => ADD_ON_KEYS[textOf(name)] ?? []) : [];

/** A claimed gift stays so, whatever an answer says that was on its way before. Another order has another gift. */
const isClaimed = ({ tenantMonitization: plan }: PremiumState, entityId: Id): boolean =>
  plan.surpriseStatus === TP_SURPRISE_STATUS.CLAIMED && String(plan.surpriseOrderId) === String(entityId);

/**
 * Looks the order up by its id through the general selector and reads both the gift's status and
 * the add-ons from the same answer.
 */
const fetchStatus = premiumRequest({
  on: Actions.fetchSurpriseGiftStatus,
  debounce: SLIP,
  overlap: 'latest',
  request: ({ payload: { entityId } }, state, { ajax }) =>
    entityId
      ? ajax.get<unknown>(
          getTpSelectorV2Api({ filters: { and: [{ equal: { id: entityId } }] } }),
          headersWithAuthToken(state),
        )
      : undefined,
  // Only the status is held back for a claimed gift. The add-ons are set from each answer, and to
  // an empty list if it names none.
  done: (answer, { payload: { entityId = '' } }, state) => {
    const { data } = fieldsOf(answer);
    const order = fieldsOf(fieldsOf(Array.isArray(data) ? data[0] : undefined).order);
    return [
      ...(isClaimed(state, entityId)
        ? []
        : [Actions.updateSurpriseStatus({ status: textOf(order.surpriseStatus), entityId })]),
      Actions.setMultipleAddonsTeleSale(addOnsOf(order.tpBundlingValues)),
    ];
  },
  ended: () => Actions.seTpLoaderTypes({ loader, isDelete: true }),
});

/** Begins with the press, and not only once the presses have paused. */
const showGiftLoader: AppEpic<PremiumState> = (actions) =>
  actions.pipe(
    filter(
      (action) => Actions.fetchSurpriseOfferList.match(action) || Actions.claimSurpriseGift.match(action),
    ),
    map(showLoader),
  );

const fetchGifts = premiumRequest({
  on: Actions.fetchSurpriseOfferList,
  debounce: SLIP,
  overlap: 'latest',
  // Its sheet would open by itself.
  resumes: false,
  request: ({ payload: { entityId } }, state, { ajax }) =>
    entityId
      ? ajax.get<unknown>(getTpSurpriseOfferListUrl(entityId), headersWithAuthToken(state))
      : undefined,
  // The press has already set the loader, so a missing order id is answered with a toast and not
  // with silence.
  skipped: () => showRefusal(),
  done: (answer, { payload: { entityId, from } }) => {
    const surpriseList = readGifts(fieldsOf(fieldsOf(answer).data).surpriseOfferList);
    // An empty list counts as a refusal, so the sheet isn't opened with nothing to choose from.
    // Otherwise the list is stored first and the sheet opened after it.
    if (!surpriseList.length) return showRefusal();
    return [
      Actions.updateSurpriseOfferList({ surpriseList }),
      Actions.setSurpriseModalType({
        modalType: SURPRISE_MODAL_TYPE.SURPRISE_GIFT_LIST_REF,
        param: { entityId, from },
      }),
    ];
  },
  failed: showRefusal,
  ended: hideLoader,
});

const claim = premiumRequest({
  on: Actions.claimSurpriseGift,
  debounce: SLIP,
  once: true,
  request: ({ payload: { body = {} } }, state, { ajax }) =>
    ajax.post<unknown>(getTpSurpriseClaimUrl(), body, headersWithAuthToken(state)),
  // The claim doesn't mark the gift as claimed itself: the status comes from the renewed question
  // about the order. The claimed sheet doesn't wait for that. An answer without data is treated
  // like a failed claim.
  done: (answer, { payload: { body, param } }) =>
    fieldsOf(answer).data
      ? [
          Actions.fetchSurpriseGiftStatus({ entityId: body?.orderId, loader }),
          Actions.setSurpriseModalType({ modalType: SURPRISE_MODAL_TYPE.SURPRISE_CLAIMED_REF, param }),
        ]
      : showRefusal(),
  failed: showRefusal,
  ended: hideLoader,
});

/** Whoever has chosen a gift claims it by closing the sheet. */
const closeGifts: AppEpic<PremiumState> = (actions) =>
  actions.pipe(
    filter(Actions.handleSurpriseCloseAction.match),
    mergeMap(({ payload: { selectedItemConfig } }) => [
      Actions.setSurpriseModalType({ modalType: SURPRISE_MODAL_TYPE.NONE }),
      ...(selectedItemConfig?.body
        ? [
            Actions.claimSurpriseGift({
              body: { ...selectedItemConfig.body },
              param: selectedItemConfig.param,
            }),
          ]
        : []),
    ]),
  );

/** The gift that may come with a plan. */
export const giftEpics: readonly AppEpic<PremiumState>[] = [
  fetchStatus,
  showGiftLoader,
  fetchGifts,
  claim,
  closeGifts,
];
