/*
 * Keeps the state of the plan shop: the lists of plans by service and tab, the package a link
 * points to, the choice, coupon, timer, add-on and direct payment method. A visit begins with
 * saveTpV2InitValues, which resets the progress flags but leaves the lists already fetched in
 * place. Lists are then stored under their own service and tab, and shownListOf picks the one on
 * view. The reducer uses that same function to decide whether a tab still has to load, so the page
 * and its flags agree on what is there.
 */
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { updateOnTpPaymentSuccessAction } from '../../premiumPlanActions';
import type { Id } from '../../state/planTypes';
import { epicActions, resumeTpV2Timer, setTpV2TimerPauseState, storeActions } from './pageV2Actions';
import type { PreSelectConfig, TpOnBuyCallBack, TpV2InitValues, TpV2List } from './pageV2Types';

export interface TpRevampV2State extends TpV2InitValues, PreSelectConfig {
  /** The lists that have come, by service and by tab. */
  readonly data: Readonly<Record<string, Readonly<Record<string, TpV2List | undefined>> | undefined>>;
  /** The package of a link, which is in no list. */
  readonly linkedPackage: { readonly pkgId: Id; readonly list: TpV2List } | null;
  readonly productsLoaded: boolean;
  readonly applyCouponLoader: boolean;
  /** Its reader didn't ask for the coupon. */
  readonly isCouponOffered: boolean;
  /** Of this visit. "denied" once the host knows that nothing was bought. */
  readonly outcome: 'open' | 'paid' | 'denied';
  readonly onBuyCallBack: TpOnBuyCallBack | null;
}

/**
 * A selectedItem of -1 points at no plan: reading the list at that index gives undefined, which
 * the selectors take as nothing chosen.
 */
const INITIAL: TpRevampV2State = {
  data: { [SERVICE_TYPE.RENT_LC]: {}, [SERVICE_TYPE.BUY_LC]: {}, [SERVICE_TYPE.PG_LC]: {} },
  linkedPackage: null,
  service: SERVICE_TYPE.RENT_LC,
  isPg: false,
  selectedTab: '',
  selectedItem: -1,
  productsFetching: false,
  productsLoaded: false,
  coupon: null,
  couponMetaInfo: null,
  paramCoupon: '',
  applyCouponLoader: false,
  isCouponOffered: false,
  isLanding: false,
  fromPage: '',
  fromScreen: '',
  fromLead: false,
  skipExperiment: false,
  pkgId: null,
  isPackageSpecific: false,
  flashSale: false,
  flashSaleTime: 0,
  isTimerStarted: false,
  timerPause: false,
  isAddOnSelected: false,
  isPreSelectExperimentActive: false,
  preSelectMethods: [],
  isPreSelectMethodsFetching: false,
  outcome: 'open',
  onBuyCallBack: null,
};

/** What the shop shows now: one package, or the plans of a tab. */
export const shownListOf = (state: TpRevampV2State): TpV2List | undefined => {
  const { data, linkedPackage, isPackageSpecific, pkgId, service, selectedTab } = state;
  // Ids are compared as text, so 12 and "12" match. A package left from another link doesn't match
  // and gives undefined rather than the wrong plan.
  if (isPackageSpecific)
    return String(linkedPackage?.pkgId) === String(pkgId) ? linkedPackage?.list : undefined;
  return data[service]?.[selectedTab];
};

/** The plan's second shop. */
export const tpRevampV2: Slice<TpRevampV2State> = {
  reducer: createImmutableReducer<TpRevampV2State>(INITIAL, (on) => {
    // The resets stand after the spread of data and so win over it. Emptying preSelectMethods
    // takes the direct payment away until it is looked up again.
    on(storeActions.saveTpV2InitValues, (state, { data }) => ({
      ...state,
      ...data,
      productsLoaded: false,
      applyCouponLoader: false,
      preSelectMethods: [],
      outcome: 'open',
    }));
    on(storeActions.setTpFlashSaleData, (state, sale) => ({ ...state, ...sale }));
    on(epicActions.setTpV2SelectedTab, (state, { tab, forceRefresh = false }) => {
      // The new tab has to be in the state before shownListOf is asked, or it would answer for the
      // tab being left.
      const next = { ...state, selectedTab: tab };
      // Plans that are there stay in sight while they are asked for again.
      const isThere = shownListOf(next) !== undefined;
      // A tab without a list gives loaded false and fetching true. One with a list gives true and
      // false, or true and true with forceRefresh.
      return { ...next, productsLoaded: isThere, productsFetching: !isThere || forceRefresh };
    });
    // Service and tab come from the action, not from the current choice, so an answer that arrives
    // after a change of tab still lands in its own place.
    on(storeActions.saveTpV2Products, (state, { service, tab, list }) => ({
      ...state,
      data: { ...state.data, [service]: { ...state.data[service], [tab]: list } },
    }));
    on(storeActions.saveTpV2Package, (state, linkedPackage) => ({ ...state, linkedPackage }));
    on(storeActions.setProductFetchingState, (state, flags) => ({ ...state, ...flags }));
    // This is an index into the list on view, not a plan's id, so it means something only together
    // with that list.
    on(storeActions.setTpV2ItemSelected, (state, { selectedItemIndex }) => ({
      ...state,
      selectedItem: selectedItemIndex,
    }));
    on(epicActions.applyTpV2Coupon, (state, { isOffered = false }) => ({
      ...state,
      isCouponOffered: isOffered,
    }));
    on(storeActions.setTpV2Coupon, (state, coupon) => ({ ...state, coupon }));
    on(storeActions.setTpV2CouponDetails, (state, couponMetaInfo) => ({ ...state, couponMetaInfo }));
    on(storeActions.setTpV2ApplyCouponLoader, (state, applyCouponLoader) => ({
      ...state,
      applyCouponLoader,
    }));
    on(setTpV2TimerPauseState, (state) => ({ ...state, timerPause: true }));
    on(resumeTpV2Timer, (state) => ({ ...state, isTimerStarted: true, timerPause: false }));
    on(storeActions.setTpV2AddOn, (state, isAddOnSelected) => ({ ...state, isAddOnSelected }));
    // The key is cleared before the config is spread, because a config without a key would
    // otherwise leave the old one standing.
    on(storeActions.setPreSelectConfig, (state, config) => ({
      ...state,
      razorPayApiKey: undefined,
      ...config,
    }));
    // The outcome stays until saveTpV2InitValues opens the next visit.
    on(storeActions.setTpV2Denied, (state) => ({ ...state, outcome: 'denied' }));
    on(updateOnTpPaymentSuccessAction, (state) => ({ ...state, outcome: 'paid' }));
    on(storeActions.setTpV2OnBuyCallBack, (state, onBuyCallBack) => ({ ...state, onBuyCallBack }));
  }),
  onSignOut: 'clear',
};
