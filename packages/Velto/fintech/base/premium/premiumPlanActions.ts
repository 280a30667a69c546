/*
 * Builds the actions by which pages, requests and the store speak about the premium plan. The
 * creators fix the type and the shape of a payload, mostly through small helpers that supply a
 * default; answers to a request often have a storing action, and sometimes a failing one, beside
 * the asking one. Callbacks travel inside payloads, so such actions can't be serialized. One
 * function here does more than build an action: `checkImprovedTimer` reads the store and may
 * dispatch.
 */
import { createAction } from '@reduxjs/toolkit';
import { initFetchFavourites } from '@tavreno/common/domain/accounts/accountActions';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { COUNTDOWN_DONE, type CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { GameConfig, GameOffer, RmDetails, SurpriseOffer } from './state/buyerTypes';
import type {
  Id,
  Open,
  PremiumUserData,
  TpAddOn,
  TpBuyingProduct,
  TpOrderRequest,
  TpPaymentAddOn,
  TpPaymentInfo,
  TpProduct,
  TpProductMap,
} from './state/planTypes';
import { TM_ACTION } from './state/TM_ACTION';
import type { TpPaymentCalculation } from './state/TpPaymentCalculation';

/**
 * Passed on, so that the types can be imported from the same place as their creators.
 */
export { TM_ACTION };

/** An action that may be sent without anything. */
const withDefault = <Payload>(type: string, initial: Payload) =>
  createAction(type, (payload: Payload = initial) => ({ payload }));
/**
 * Makes the fields optional, so a receiver must expect any of them to be missing. The default
 * stands in for undefined but not for null, and the same `{}` is used for each call without a
 * payload: it must not be changed in place.
 */
const withRecord = <Payload extends object = Open>(type: string) => withDefault<Partial<Payload>>(type, {});

/**
 * Takes the bare error and wraps it, so the receiver finds it under `payload.error`.
 */
const failure = (type: string) => createAction(type, (error: unknown) => ({ payload: { error } }));

// Plans, and what their pages say

export interface HeaderTexts {
  /**
   * Unknown, because the back end decides what it is; it has to be checked before it is drawn.
   */
  readonly lp_hero?: unknown;
  readonly blocker_hero?: unknown;
}

interface PlanProducts {
  readonly products: TpProductMap;
}

/** Where a list of plans is shown. */
interface PageProducts extends PlanProducts {
  /** The service's name. */
  readonly type: string;
  readonly variant: string;
}

export interface TpProductsQuery {
  readonly productType?: string;
  /** 1 is rent, also for paying guests, 2 is buy. */
  readonly serviceId?: number;
  readonly experiment?: string;
  readonly maxCapDiscountExp?: string;
  /**
   * Further fields may be added freely, which also means that a misspelt name isn't caught by the
   * compiler.
   */
  readonly [field: string]: unknown;
}

/**
 * The sender is typed to get a list of plans, while the storing actions below take a
 * `TpProductMap`. The two can't be swapped without a conversion.
 */
export const fetchTPProducts = withRecord<
  { notSaveInStore: boolean; urlParams: TpProductsQuery } & Answering<readonly TpProduct[]>
>(TM_ACTION.FETCH_TP_PRODUCTS);
/**
 * The header texts may come along with the plans, or on their own through
 * `saveBackendDrivenDataForHeader`.
 */
export const storeProductList = createAction<PageProducts & { readonly headerBeData?: HeaderTexts }>(
  TM_ACTION.STORE_PRODUCT_LIST,
);
/**
 * This and the next two carry the same payload, so the type alone tells which list is meant.
 * Sending the wrong one compiles.
 */
export const storeAddonProductList = createAction<PlanProducts>(TM_ACTION.STORE_ADDON_PRODUCT_LIST);
export const storeTpPgProductsList = createAction<PlanProducts>(TM_ACTION.SAVE_PG_TM_RPODUCTS);
export const saveSachetProducts = createAction<PlanProducts>(TM_ACTION.SAVE_TP_SACHET_PRODUCTS);
/**
 * `discounts` is untyped here and for the phone sales list; a reader has to narrow it first.
 */
export const savePromiseProducts = createAction<PlanProducts & { readonly discounts?: unknown }>(
  TM_ACTION.SAVE_TP_PROMISE_PRODUCTS,
);
export const storeTeleSalesProductList = createAction<PageProducts & { readonly discounts?: unknown }>(
  TM_ACTION.STORE_TELESALES_PRODUCT_LIST,
);
export const resetTpProductAction = createAction(TM_ACTION.RESET_PRODUCT_LIST);
export const fetchPkgIdSpecificPackage = withRecord<
  { pkgId: Id; notSaveInStore: boolean } & Answering<readonly TpProduct[]>
>(TM_ACTION.FETCH_PKG_ID_SPECIFIC_PACKAGE);
export const fetchPkgIdSpecificPackageSucess = createAction<PlanProducts>(
  TM_ACTION.FETCH_PKG_ID_SPECIFIC_PACKAGE_SUCCESS,
);
/**
 * The sender wraps the error itself here, unlike with the creators made by `failure`.
 */
export const fetchPkgIdSpecificPackageError = createAction<{ readonly error: unknown }>(
  TM_ACTION.FETCH_PKG_ID_SPECIFIC_PACKAGE_ERROR,
);

/** What a buyer could have instead. */
export interface UpgradeOffer {
  /** The best one first. */
  readonly upgradePackages: {
    readonly products?: readonly TpProduct[];
    readonly [field: string]: unknown;
  } | null;
  /** When it was last shown, in milliseconds. */
  readonly upgradePreviousTime: number | null;
  readonly isUpgradeVisible: boolean;
}

export const fetchUpgradePackage = withRecord<Answering<void>>(TM_ACTION.FETCH_UPGRADE_PACKAGES);
export const setUpgradeConfigData = withRecord<UpgradeOffer>(TM_ACTION.SET_UPGRADE_CONFIG_DATA);
/**
 * A plain function, so it has no `type` or `match` of its own; it arrives as
 * SET_UPGRADE_CONFIG_DATA. It names all three fields because an empty call to that action would
 * carry none of them.
 */
export const resetUpgradeModalConfig = () =>
  setUpgradeConfigData({ upgradePreviousTime: null, upgradePackages: null, isUpgradeVisible: false });
export const handleUpgradeVisibility = withRecord<{
  isUpgradeModalVisible: boolean;
  /**
   * Gets the outcome as a boolean, so the sender needn't watch the store for it.
   */
  callback: (isVisible: boolean) => void;
}>(TM_ACTION.HANDLE_UPGRADE_VISIBILITY);
export const storeAdditionalBenefits = withDefault<readonly unknown[]>(
  TM_ACTION.STORE_ADDITIONAL_BENEFITS,
  [],
);
/**
 * Called without an argument it sends an empty text, not undefined.
 */
export const setSachetHeaderCopyAction = withDefault<unknown>(TM_ACTION.SACHET_HEADER_COPY, '');
export const saveBackendDrivenDataForHeader = withRecord<{ headerBeData: HeaderTexts }>(
  TM_ACTION.SAVE_BACKEND_DRIVEN_DATA_FOR_HEADER,
);
export const setTpExclusiveHeader = createAction<{ readonly type: string; readonly data: unknown }>(
  TM_ACTION.SET_TP_EXCLUSIVE_HEADER,
);
/**
 * Both fields are optional in the payload, so the token and the callback can be left out
 * independently.
 */
export const fetchTMConfig = withRecord<{ authToken: string; callbackAction: () => void }>(
  TM_ACTION.FETCH_TM_CONFIG,
);
export const saveTmProductId = createAction<{ readonly productId: Id }>(TM_ACTION.SAVE_TM_PRODUCT_ID);
export const fetchFaqs = withRecord<Answering<readonly TpFaq[]>>(TM_ACTION.FETCH_FAQS);

export interface TpFaq {
  readonly question: string;
  readonly answer: string;
  readonly [field: string]: unknown;
}

export const storeFaqs = createAction<{ readonly faqs: readonly TpFaq[] }>(TM_ACTION.STORE_FAQS);
export const storeFaqsError = failure(TM_ACTION.ERROR_FETCHING_FAQS);
export const getTpTestimonials = withRecord(TM_ACTION.FETCH_TP_TESTIMONIALS);
/**
 * The default is an object though lists are sent as well, as for `saveTpFeaturedIn`. A reader has
 * to check for a list before going through it.
 */
export const saveTpTestimonials = withDefault<unknown>(TM_ACTION.SAVE_TP_TESTIMONIALS, {});
export const getTpFeaturedIn = withRecord(TM_ACTION.FETCH_TP_FEATURED_IN);
export const saveTpFeaturedIn = withDefault<unknown>(TM_ACTION.SAVE_TP_FEATURED_IN, {});
export const fetchAdvertTpConfigData = withRecord(TM_ACTION.FETCH_ADVERT_TAVRENO_PREMIUM_CONFIG);
export const savePaymentModeAddons = withDefault<readonly TpPaymentAddOn[]>(
  TM_ACTION.SAVE_PAYMENT_MODE_ADDONS,
  [],
);

// A purchase and its order

/** The order of a purchase, as the payment pages need it. */
export interface TpPaymentConfig {
  /**
   * Null is a legal value, apart from the field being left out altogether: `saveTpPaymentConfig`
   * makes it optional too.
   */
  readonly body: TpOrderRequest | null;
  readonly tpPriceCalculator: TpPaymentCalculation | null;
  /** It was begun from the offer to somebody who had left without paying. */
  readonly dropOff?: boolean;
}

export const storeCurrentPaymentInfo = createAction<TpPaymentInfo>(TM_ACTION.STORE_CURRENT_PAYMENT_INFO);
/**
 * Null is allowed but has to be passed on purpose, as there is no default.
 */
export const setBuyingProduct = createAction<TpBuyingProduct | null>(TM_ACTION.SET_BUYING_PRODUCT);
/**
 * The code is optional but the object isn't: even a call without a code needs `{}`.
 */
export const setCouponTP = createAction<{ readonly couponCode?: string } & Answering<unknown>>(
  TM_ACTION.SET_TP_COUPON,
);
/**
 * Accepts parts of the payment information, while `storeCurrentPaymentInfo` demands it whole.
 */
export const createOrder = withRecord<TpPaymentInfo>(TM_ACTION.CREATE_TM_ORDER);
export const saveTpPaymentConfig = withRecord<TpPaymentConfig>(TM_ACTION.SAVE_TP_PAYMENT_CONFIG);
/**
 * The status is required, and anything else may ride along unchecked. The opener of the premium
 * page sends INIT through this before it navigates.
 */
export const updateTMOrderStatus = createAction<{
  readonly status: TmStatus;
  readonly [field: string]: unknown;
}>(TM_ACTION.UPDATE_TM_ORDER_STATUS);
/** An order, and how often it was asked for already. */
export interface OrderQuestion {
  readonly entityId: Id | null;
  /**
   * Carried in the action itself, so whoever asks again has to pass on a raised number.
   */
  readonly count: number;
}
export const fetchTmTransactionStatus = createAction<OrderQuestion>(TM_ACTION.FETCH_TM_TRANSACTION_STATUS);
export const updateOnTpPaymentSuccessAction = withRecord(TM_ACTION.TP_UPDATE_ON_PAYEMNT_SUCCESS);
/** `callback` hears of a call that will come, `onEnd` that the question is over. */
export const requestCallback = createAction(
  TM_ACTION.REQUEST_CALLBACK,
  (callback?: () => void, onEnd?: () => void) => ({
    payload: { callback, resolve: onEnd, reject: onEnd },
  }),
);
/** A home's details, sold one by one. The record is the host's. */
export interface NativePppOrder {
  readonly options?: Open;
  readonly entityId?: Id | null;
  readonly extraProps?: Open;
  readonly [field: string]: unknown;
}
export const createTmOrderFromNativePpp = createAction<NativePppOrder>(
  TM_ACTION.CREATE_TM_ORDER_FROM_NATIVE_PPP,
);
/**
 * Same question as `fetchTmTransactionStatus` under a type of its own, so that the two kinds of
 * order can be followed separately.
 */
export const checkNativeOrderStatus = createAction<OrderQuestion>(TM_ACTION.CHECK_NATIVE_ORDER_STATUS);
export const clearTmDetails = createAction(TM_ACTION.CLEAR_TM_DETAILS);
export const seTpLoaderTypes = createAction<{ readonly loader: string; readonly isDelete?: boolean }>(
  TM_ACTION.SET_TP_LOADER_TYPE,
);
export const updateTpLoaderState = createAction<{ readonly loaderStatus: TmStatus }>(
  TM_ACTION.UPDATE_TP_LOADER_STATUS,
);

/** The home that led a seeker to the plan. */
export interface SelectedProperty {
  readonly id?: Id;
  readonly isComm?: boolean;
  readonly [field: string]: unknown;
}
/**
 * May be called without an argument. The payload is then undefined, and not `{}` as with
 * `withRecord`.
 */
export const storeSelectedProperty = createAction<SelectedProperty | null | undefined>(
  TM_ACTION.STORE_SELECTED_PROPERTY_INFO,
);
export const setPgLockedPropStatus = withRecord(TM_ACTION.SET_PG_LOCKED_PROP_STATUS);

export interface PolicyCancellation {
  readonly orderId: number | string;
  /** Rupees that come back. */
  readonly amount: number;
  /** Why. */
  readonly comments: string;
  /** Once the policy is cancelled: what shows it has to look again. */
  readonly renderAgain?: () => void;
}
/**
 * No default: the order, the amount and the reason must be given. `renderAgain` is the one part
 * that may be missing.
 */
export const cancelRentProtect = createAction<PolicyCancellation>(TM_ACTION.CANCEL_RENT_PROTECT_POLICY);

// A buyer and their dashboard

interface BuyerData {
  /**
   * The same shape is promised to whoever asks for the data and to the store.
   */
  readonly premiumUserData: PremiumUserData;
}
export const fetchTPUserData = withRecord<Answering<BuyerData>>(TM_ACTION.FETCH_TP_USER_DATA);
export const storeTPUserData = createAction<BuyerData>(TM_ACTION.STORE_TP_USER_DATA);
export const storeTPUserError = failure(TM_ACTION.ERROR_FETCHING_TP_USER_DATA);

/** Which add-ons came with the plan. */
export interface BundleFlags {
  readonly cyberInsurance: boolean;
  readonly moneyBackGuarantee: boolean;
  readonly curatedProperties: boolean;
  readonly targetedAddon: boolean;
}
export const fetchTpDashboardBundleData = withRecord<{ entityId: Id }>(TM_ACTION.FETCH_TP_BUNDLE_TRANSACTION);
/**
 * The flags are optional in the payload, so a missing one is undefined and not false. The
 * difference matters where it is laid over earlier flags.
 */
export const saveTpDashboardBundleData = withRecord<BundleFlags>(TM_ACTION.SAVE_TP_BUNDLE_TRANSACTION);
export const getPostPurchaseBundleAction = createAction(TM_ACTION.FETCH_POST_PURCHASE_PROPERTY_BUNDLE);
/**
 * Takes one text or a list of ids, and an empty text when called with nothing. A receiver has to
 * tell the three apart.
 */
export const getPropertiesByIdsAction = withDefault<string | readonly Id[]>(
  TM_ACTION.FETCH_PROPERTIES_BY_IDS,
  '',
);
export const savePropertiesData = withDefault<readonly Listing[]>(TM_ACTION.SAVE_PROPERTIES_DATA, []);
export const fetchCuratedList = createAction(TM_ACTION.FETCH_CURATED_LIST);

/** Homes picked for a buyer. */
export interface CuratedList {
  /** What is here came earlier: the last answer didn’t. */
  readonly hasFailed?: boolean;
  /**
   * May be absent, so it can't be gone through without a check.
   */
  readonly hits?: readonly Listing[];
  /** The service of the homes: "pg" for paying guests. */
  readonly service?: string;
  readonly [field: string]: unknown;
}
export const saveCuratedList = withRecord<CuratedList>(TM_ACTION.SAVE_CURATED_LIST);

/** The modal over the dashboard. An empty text is none. */
export interface UpgradeModalType {
  readonly commonModalType: string;
  readonly args: unknown;
}
export const setUpgradeModalType = createAction<UpgradeModalType>(TM_ACTION.SET_UPGRADE_COMMON_MODAL_TYPE);
/**
 * The callback takes the error first and the answer second.
 */
export const getChatOrdersAction = withRecord<{ callback: (error: unknown, answer: unknown) => void }>(
  TM_ACTION.GET_TP_CHAT_ORDERS,
);
/** What a buyer has saved. */
export const fetchFavouriteProperties = () => initFetchFavourites({ page: 0 });

// The buyer's relationship manager

interface RmRequest extends Answering<unknown> {
  /**
   * Free in form, since three different requests to the manager share this type.
   */
  readonly body: Open;
  /** The dashboard’s loader that its sender has put up. It comes down with the answer. */
  readonly loaderConfig: { readonly loader?: string };
}
export const fetchRmDetails = createAction(TM_ACTION.FETCH_RM_DETAILS);
export const saveRmDetails = createAction<RmDetails | null | undefined>(TM_ACTION.SAVE_RM_DETAILS);
/**
 * This and the next two make `loaderConfig` optional, although the interface demands it. A
 * receiver can't count on there being a loader to take down.
 */
export const saveRMFeedbackAction = withRecord<RmRequest>(TM_ACTION.SAVE_FEECBACK_FOR_RM);
export const changeRmRequestAction = withRecord<RmRequest>(TM_ACTION.CHANGE_RM_REQUEST);
export const getRequestCallbackForRm = withRecord<RmRequest>(TM_ACTION.GET_REQUEST_CALLBACK_FOR_RM);
export const updateGetCallbaclStatusForRm = createAction(TM_ACTION.UPDATE_GET_CALLBACK_STATUS_FOR_RM);
export const reportTpRm = withRecord<{ body: Open } & Answering<unknown>>(TM_ACTION.REPORT_TP_RM);

// Sales by phone

export const sendLeadToTeleCrm = withRecord<
  { body: Open; priority: string; saveTime: boolean } & Answering<unknown>
>(TM_ACTION.SEND_LEAD_TO_TELE_CRM);
/** With the moment at which the lead was taken. */
export const sendLeadToTeleCrmSuccess = withDefault<string | number>(
  TM_ACTION.SEND_LEAD_TO_TELE_CRM_SUCCESS,
  '',
);
export const clearRequestCallBack = createAction(TM_ACTION.CLEAR_TELE_CRM_STATUS);
/**
 * Fields may be left out: the tests send just `discounts` and `discountIndex`. It has the shape of
 * `setTpDiscountConfig` but a type of its own, so the two countdowns are kept apart.
 */
export const setTpTeleSalesDiscountConfig = withRecord<CountdownState>(TM_ACTION.SET_TELESALES_DISCOUNT_DATA);
export const resetTeleSalesDiscount = createAction(TM_ACTION.RESET_TELESALES_DISCOUNT_DATA);
export const updateTeleSalesLastTimerShown = createAction<{ readonly lastTimerShown: unknown }>(
  TM_ACTION.UPDATE_TELESALES_LAST_TIMER_SHOWN,
);
export const setAddonOnTaleSale = withDefault<readonly TpAddOn[]>(TM_ACTION.SET_ADDON_ON_TALE_SALES, []);
export const setMultipleAddonsTeleSale = withDefault<readonly string[]>(TM_ACTION.SET_MULTIPLE_ADDONS, []);

// Discounts, and how long they last

export const updateTMPrice = createAction<{ readonly showFallbackPrice: boolean }>(
  TM_ACTION.UPDATE_SHOW_PRICE_STATUS,
);
export const updateLastTMTimerShown = createAction<{ readonly lastTimerShown: unknown }>(
  TM_ACTION.UPDATE_LAST_TIMER_SHOWN,
);
/**
 * Minute and second are both required, so they travel as one moment and not as two updates.
 */
export const updateTMTimer = createAction<{
  readonly tmTimerMinute: number;
  readonly tmTimerSecond: number;
}>(TM_ACTION.UPDATE_TM_TIMER);
export const setTpDiscountConfig = withRecord<CountdownState>(TM_ACTION.SET_DISCOUNT_DATA);
/** The countdown was shown to its end. */
export const setTimerStateAsDone = () => setTpDiscountConfig(COUNTDOWN_DONE);
export const resetImprovedTimer = withRecord(TM_ACTION.RESET_DISCOUNT_DATA);
export const setNewDiscountConfigAction = withRecord(TM_ACTION.SET_NEW_DISCOUNT_CONFIG);
export const resetTavrenoPromiseTimer = withRecord(TM_ACTION.RESET_TAVRENO_PROMISE_TIMER);

/**
 * Names just the one value that is read below, not the whole state. The keys have to be spelt as
 * they are in the store.
 */
interface TimerState {
  readonly tenantMonitization: { readonly resetTimerDate?: number | null };
}

/** A countdown starts anew each day. */
export const checkImprovedTimer =
  () =>
  (dispatch: Dispatch, getState: () => unknown): void => {
    // Without a date there is nothing to start anew, so null and 0 end here. A date 25 hours old
    // leads to a reset, one 23 hours old doesn't.
    const { resetTimerDate } = (getState() as TimerState).tenantMonitization;
    // Also after the clock was set back.
    if (resetTimerDate && Math.abs(Date.now() - resetTimerDate) >= ONE_DAY) dispatch(resetImprovedTimer());
  };

/** What the back end offers, and where it was seen. */
export interface SeenOffer<Data = Open> {
  /**
   * `Data` is an open record unless told otherwise; the feedback options use unknown instead.
   */
  readonly data: Data;
  readonly seenFrom?: string;
}
/** What is laid into the status that a purchase ends with. */
interface DropOffQuestion {
  readonly from: string;
  readonly actionData: Open;
}

export const getTpMlDiscountDetails = withRecord<{ successCallback: (data: unknown) => void }>(
  TM_ACTION.FETCH_TP_ML_DISCOUNT_DETAILS,
);
/**
 * Here even `data` may be missing, while the drop-off counterpart demands it.
 */
export const setTpMlDiscountDetailsSuccess = withRecord<{ data: unknown }>(
  TM_ACTION.FETCH_TP_ML_DISCOUNT_DETAILS_SUCCESS,
);
export const setTpMlDiscountDetailsError = withDefault<unknown>(
  TM_ACTION.FETCH_TP_ML_DISCOUNT_DETAILS_ERROR,
  {},
);
/**
 * Shares its question with `getTpFeedbackOptions`: where it was asked from, and data for the
 * ending status.
 */
export const getTpDropOffDiscountDetails = withRecord<DropOffQuestion>(TM_ACTION.FETCH_TP_DROP_OFF_DETAILS);
export const setTpDropOffDiscountDetailsSuccess = createAction<SeenOffer>(
  TM_ACTION.FETCH_TP_DROP_OFF_DETAILS_SUCCESS,
);
export const setTpDropOffDiscountDetailsError = withDefault<unknown>(
  TM_ACTION.FETCH_TP_DROP_OFF_DETAILS_ERROR,
  {},
);
export const updateCanOpenDiscountModalFromSurvey = withDefault<boolean>(
  TM_ACTION.UPDATE_CAN_OPEN_DISCOUNT_MODAL_FROM_SURVEY,
  false,
);

// Opinions

export const getTpFeedbackOptions = withRecord<DropOffQuestion>(TM_ACTION.FETCH_TP_FEEDBACK_OPTIONS);
export const setTpFeedbackOptionsSuccess = createAction<SeenOffer<unknown>>(
  TM_ACTION.FETCH_TP_FEEDBACK_OPTIONS_SUCCESS,
);
export const setTpFeedbackOptionsError = withDefault<unknown>(TM_ACTION.FETCH_TP_FEEDBACK_OPTIONS_ERROR, {});
export const fetchTPNpsFeedbackRequired = withRecord<{ successCallback: () => void }>(
  TM_ACTION.FETCH_TP_NPS_FEEDBACK,
);

export interface TpRating {
  /** From 0 to 10, or -1 from somebody who closed the sheet. */
  readonly rating: number;
  /**
   * A list, so several options can go with a single rating.
   */
  readonly feedback_option_ids: readonly Id[];
  readonly feedback_type_id: number;
  readonly service_object_type: string;
  readonly [field: string]: unknown;
}
/**
 * `submitClicked` travels beside the rating and not inside `body`. There is a `resolve` but no
 * counterpart for a failure.
 */
export const submitFeedback = withRecord<{
  body: TpRating;
  submitClicked: boolean;
  resolve: (answer: unknown) => void;
}>(TM_ACTION.SUBMIT_TP_SUCCESS_FEEDBACK);
/**
 * The callback takes no argument, so it tells that the options have come but doesn't bring them.
 */
export const fetchTpSuccessFeedbackOptions = withRecord<{ successCallback: () => void }>(
  TM_ACTION.FETCH_SUCCESS_FEEDBACK_OPTIONS,
);
export const getPostPurchageFeedBackOptions = withRecord<Answering<unknown>>(
  TM_ACTION.FETCH_POST_PURCHASE_FEEDBACK_OPTIONS,
);

// The card game

export interface GameDiscount {
  readonly offerType: string;
  readonly discountApplied: boolean;
  /** In per cent. */
  readonly discountValue: number;
  /**
   * Null where no offer belongs to the discount.
   */
  readonly gameOfferId: Id | null;
}
export interface GameExitModal {
  readonly state: boolean;
  readonly gameStateEnd: boolean;
}
/**
 * Null passes through as it is, because a default replaces undefined only. Receivers of these
 * actions need a guard before they read a field.
 */
type Told<Data> = Partial<Data> | null | undefined;

export const getGamificationConfigAction = withRecord(TM_ACTION.GET_TP_GAMIFICATION_CONFIG);
export const setGamificationConfigAction = withDefault<Told<GameConfig>>(
  TM_ACTION.SET_TP_GAMIFICATION_CONFIG,
  {},
);
export const getGamificationOfferAction = withRecord(TM_ACTION.GET_TP_GAMIFICATION_OFFER);
export const setGamificationOfferAction = withDefault<Told<GameOffer>>(
  TM_ACTION.SET_TP_GAMIFICATION_OFFER,
  {},
);
/**
 * The body is a ready-made text here, unlike the records used as `body` elsewhere.
 */
export const getGamificationOfferDetailAction = withRecord<{ body: string }>(
  TM_ACTION.GET_TP_GAMIFICATION_OFFER_DETAIL,
);
export const setGamificationOfferDetailAction = withDefault<Told<{ products: TpProductMap }>>(
  TM_ACTION.SET_TP_GAMIFICATION_OFFER_DETAIL,
  {},
);
export const setGamificationDiscountAction = withDefault<Told<GameDiscount>>(
  TM_ACTION.APPLY_GAMIFICATION_DISCOUNT,
  {},
);
/**
 * Called with nothing it sends false, so a start has to say true. The claim and the seen screen
 * work the same way.
 */
export const setGamificationSessionAction = withDefault<boolean>(TM_ACTION.SET_GAMIFICATION_SESSION, false);
export const setGamificationExitModalAction = withDefault<Told<GameExitModal>>(
  TM_ACTION.SET_GAMIFICATION_EXIT_MODAL,
  {},
);
export const setGamificationClaimAction = withDefault<boolean>(TM_ACTION.SET_GAMIFICATION_CLAIM_DONE, false);
export const setGamificationScreenSeenAction = withDefault<boolean>(
  TM_ACTION.SET_GAMIFICATION_SCREEN_SEEN,
  false,
);

// The surprise gift

/** The gift's sheet that is open. An empty text is none. */
export interface SurpriseModal {
  readonly modalType: string;
  readonly param?: unknown;
}
export interface GiftClaim {
  /**
   * Either id may be missing, and the type doesn't enforce that an order and an offer come
   * together.
   */
  readonly body: { readonly orderId?: Id; readonly offerId?: Id };
  /** Goes to the sheet that confirms the claim. */
  readonly param: { readonly item: SurpriseOffer; readonly from: string };
}
/**
 * Closing goes through the same action, with an empty `modalType`; there is no separate one for
 * it.
 */
export const setSurpriseModalType = createAction<SurpriseModal>(TM_ACTION.SET_SURPRISE_MODAL_TYPE);
export const fetchSurpriseGiftStatus = withRecord<{ entityId: Id; loader: string }>(
  TM_ACTION.FETCH_SURPRISE_GIFT_STATUS,
);
export const updateSurpriseStatus = createAction<{
  readonly status: string;
  /** The order that it is the status of. */
  readonly entityId?: Id;
}>(TM_ACTION.UPDATE_SURPRISE_STATUS);
export const fetchSurpriseOfferList = withRecord<{ entityId: Id; from: string }>(
  TM_ACTION.FETCH_SURPRISE_OFFER_LIST,
);
export const updateSurpriseOfferList = createAction<{ readonly surpriseList: readonly SurpriseOffer[] }>(
  TM_ACTION.UPDATE_SURPRISE_OFFER_LIST,
);
export const claimSurpriseGift = withRecord<GiftClaim>(TM_ACTION.CLAIM_SURPRISE_GIFT);
/**
 * Null and an incomplete claim are both allowed, so `body` and `param` can't be taken for granted.
 */
export const handleSurpriseCloseAction = withRecord<{ selectedItemConfig: Partial<GiftClaim> | null }>(
  TM_ACTION.HANDLE_SURPRISE_CLOSE_ACTIONS,
);

// The way from a search to the plan

/** How a search treats homes of owners whose numbers are used up. */
export const TM_SHOW_LESS_FILTER_CONFIG = { NOT_APPLIED: 'NOT_APPLIED' } as const;

/**
 * Takes the bare value and wraps it, so it is read from `payload.filterValue`.
 */
export const updateLessOwnerPropFilter = createAction(
  TM_ACTION.UPDATE_LESS_OWNER_FILTER_TM,
  (filterValue: string) => ({ payload: { filterValue } }),
);
/**
 * The payload is the boolean itself. Unlike the flags made with `withDefault`, it has to be
 * passed.
 */
export const setOwnerVisibility = createAction<boolean>(TM_ACTION.UPDATE_OWNER_VISIBILITY);
export const setOwnerBannerPerSession = createAction<boolean>(TM_ACTION.UPDATE_OWNER_BANNER_CLICKED);
/** How many homes somebody's last search finds. */
export const getSearchCountTp = withRecord<{ data: Open; serviceName: string }>(
  TM_ACTION.FETCH_SEARCH_COUNT_TP,
);
/**
 * The count and the loading flag are optional, so one can be sent without the other.
 */
export const setSearchCountTp = withRecord<{ count: number; loading: boolean }>(
  TM_ACTION.SAVE_SEARCH_COUNT_TP,
);
/**
 * `urlParams` is a text here, while `fetchTPProducts` takes a record under the same name.
 */
export const getBulkSearchCount = createAction<{ readonly urlParams?: string } & Answering<unknown>>(
  TM_ACTION.GET_BULK_SEARCH_COUNT,
);
export const settingSerpToDefault = withRecord(TM_ACTION.SETTING_SERP_TO_DEFAULT);
/** Listings held for a page of results. */
export const pushNpoListing = withRecord<{ serpId: Id; data: object | null }>(TM_ACTION.PUSH_NPO_LISTING);
/**
 * Names the page of results and nothing else; the listings were handed over under that same
 * `serpId`.
 */
export const popNpoListing = withRecord<{ serpId: Id }>(TM_ACTION.POP_NPO_LISTING);

/** How far a seeker is on the way from contacts to the plan. */
export interface NonNpoState {
  readonly isPopup: boolean;
  readonly leads: number;
  /** In milliseconds, as a text. */
  readonly previousTime: string | null;
  readonly pid: Id | null;
  readonly showPromisePop: boolean;
  readonly showTrialPop: boolean;
  readonly routeParams: Open | null;
}
export const updateNonNpoConfig = withRecord<{ nudge_shown_for_tm: unknown }>(
  TM_ACTION.UPDATE_NON_NPO_CONFIG,
);
/**
 * Takes any part of the state, so one flag can be sent without repeating the others.
 */
export const setNonNpoState = withRecord<NonNpoState>(TM_ACTION.UPDATE_NON_NPO_LEADS_STATUS);
export const resetNonNpoState = createAction(TM_ACTION.RESET_NON_NPO_LEADS_STATUS);
/**
 * Hidden is either false or `{ visible: false }`. The second is truthy, so a reader has to look at
 * `visible` and not just at whether there is a payload.
 */
export const showHideNudgeTpPromise = withDefault<
  false | { readonly visible: boolean; readonly routeParams?: Open }
>(TM_ACTION.SHOW_HIDE_NUDGE_PROMISE_POP_UP, false);
/**
 * A bare boolean, without the route parameters that the promise nudge can carry.
 */
export const showHideNudgeTpTrial = withDefault<boolean>(TM_ACTION.SHOW_HIDE_TRIAL_POP_UP, false);
/** Where the way to the plan began. */
export const saveTpHookName = withRecord<{ fromPage: string; fromScreen: string }>(TM_ACTION.TP_HOOK_NAME);
