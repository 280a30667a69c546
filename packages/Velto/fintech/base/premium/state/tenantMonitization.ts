/*
 * Holds what the premium plan pages and the dashboard know: plan lists, the purchase in progress,
 * the buyer's record, discounts and the countdown. An action's payload usually replaces one field,
 * while a few handlers merge it into what was there or spread it over the top level. The reducer
 * is wrapped by keepLoaders, which gets the asked, came and failed actions for the buyer's record
 * and the FAQs. Sign-out and clearTmDetails share one function that builds a new starting state
 * and carries over paymentModeAddons alone. Six fields, among them the time the countdown last
 * began, are listed for storing under the slice's key.
 */
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { NO_COUNTDOWN, type CountdownState } from '@tavreno/common/domain/countdown/countdownState';
import { TMstatus, type TmStatus } from '@tavreno/common/shared/constants/orderTypes';
import * as Actions from '../premiumPlanActions';
import { doWeNeedStateUpdate } from './doWeNeedStateUpdate';
import type { RmDetails, SurpriseOffer } from './buyerTypes';
import type {
  Id,
  Open,
  PremiumUserData,
  TpBuyingProduct,
  TpPaymentAddOn,
  TpPaymentInfo,
  TpProductMap,
  TpProductsByPage,
} from './planTypes';

/**
 * The countdown and the upgrade offer are mixed in at the top level and not nested, so handlers
 * can spread a payload of theirs straight over the state. A new field must not reuse one of their
 * names, or such a spread would overwrite it.
 */
export interface TenantMonitizationState extends CountdownState, Actions.UpgradeOffer {
  // A purchase
  status: TmStatus;
  /**
   * Null until a product is chosen, and null again after clearTmDetails or sign-out.
   */
  buyingProduct: TpBuyingProduct | null;
  /** What the page said of the purchase. */
  currentPaymentConfig: TpPaymentInfo;
  /**
   * Replaced as a whole by saveTpPaymentConfig, so its parts belong to the same payload.
   */
  tpPaymentConfig: Actions.TpPaymentConfig;
  selectedProperty: Actions.SelectedProperty;
  productId: Id | null;
  /**
   * The page that compares the plans has a field of this name in its own slice, and setting one
   * leaves the other alone.
   */
  showFallbackPrice: boolean;

  // Plans, and what their pages say
  tmProducts: TpProductsByPage;
  addonProducts: TpProductMap;
  pgTmProducts: TpProductMap;
  /**
   * The list is optional because the state starts as an empty object, so readers must allow for
   * products being undefined.
   */
  sachetProducts: { readonly products?: TpProductMap };
  promiseProducts: { readonly products?: TpProductMap; readonly discounts?: unknown };
  /** The package that was opened by its id. */
  productsData: TpProductMap;
  additionalBenefits: readonly unknown[];
  sachetHeaderCopy: unknown;
  headerBeData: Actions.HeaderTexts;
  faqs: readonly Actions.TpFaq[];
  testimonials: unknown;
  featuredIn: unknown;
  /** What the payment pages offer with a plan. */
  paymentModeAddons: readonly TpPaymentAddOn[];

  // The buyer
  premiumUserData: PremiumUserData;
  /** The plan's service has told of whoever is logged in: without a record they have no plan. */
  isBuyerKnown: boolean;
  /**
   * No handler in this slice sets these. The two names match the keys given to keepLoaders, so a
   * rename has to be made in both places. A reset puts both back to false.
   */
  loaders: { premiumUserData: boolean; faqs: boolean };
  /**
   * Of the three, only productsData is written by handlers here. The other two share their names
   * with the keys given to keepLoaders.
   */
  errors: { premiumUserData: unknown; faqs: unknown; productsData: unknown };
  /** Loaders of the dashboard that are up, by their names. */
  loaderTypes: readonly string[];
  /** The loader over the whole dashboard. */
  loaderStatus: TmStatus;
  upgradeCommonModalType: Actions.UpgradeModalType;
  curatedList: Actions.CuratedList;
  rmDetails: RmDetails;
  /**
   * Goes up with updateGetCallbaclStatusForRm and comes down when saveRmDetails brings a different
   * conciergeId.
   */
  isRmCallbackRequested: boolean;
  /** The add-ons that came with the plan. */
  multipleAddons: readonly string[];
  bundleFlags: Partial<Actions.BundleFlags>;
  surpriseModal: Actions.SurpriseModal;
  surpriseStatus: string;
  /** The order whose gift it is. */
  surpriseOrderId: Id | null;
  surpriseList: readonly SurpriseOffer[];
  /** When the sales team was last told of them. */
  teleCrmLeadTime: string | number | null;

  // Discounts
  /** When the countdown last began afresh, in milliseconds. */
  resetTimerDate: number;
  lastTimerShown: unknown;
  /** When that of the promise plans did. */
  promiseTimerDate: number | null;
  newDiscountConfig: Open;
  mlDiscount: unknown;
  /** For somebody who left without paying: an offer, or else a question. */
  dropOffDiscount: Actions.SeenOffer | null;
  feedbackOptions: Actions.SeenOffer<unknown> | null;
  /**
   * Starts as false here, while the field of the same name in the slice of the comparing page
   * starts as true.
   */
  canOpenDiscountModalFromSurvey: boolean;

  // The search that leads here
  lessOwnerFilter: string;
  searchCount: { readonly count?: number; readonly loading?: boolean };
  pgLockedPropStatus: Open;
}

/**
 * A function and not a constant, because resetTimerDate is read from the clock. A reset an hour
 * after launch then carries the time of the reset, where a shared object would bring back the time
 * of loading.
 */
const start = (): TenantMonitizationState => ({
  status: TMstatus.INIT,
  buyingProduct: null,
  currentPaymentConfig: {},
  tpPaymentConfig: { body: null, tpPriceCalculator: null },
  selectedProperty: {},
  productId: null,
  showFallbackPrice: false,

  tmProducts: {},
  addonProducts: {},
  pgTmProducts: {},
  sachetProducts: {},
  promiseProducts: {},
  productsData: {},
  upgradePackages: null,
  upgradePreviousTime: null,
  isUpgradeVisible: false,
  additionalBenefits: [],
  sachetHeaderCopy: '',
  headerBeData: {},
  faqs: [],
  testimonials: {},
  featuredIn: {},
  paymentModeAddons: [],

  premiumUserData: {},
  isBuyerKnown: false,
  loaders: { premiumUserData: false, faqs: false },
  errors: { premiumUserData: null, faqs: null, productsData: null },
  loaderTypes: [],
  loaderStatus: TMstatus.INIT,
  upgradeCommonModalType: { commonModalType: '', args: null },
  curatedList: {},
  rmDetails: {},
  isRmCallbackRequested: false,
  multipleAddons: [],
  bundleFlags: {},
  surpriseModal: { modalType: '' },
  surpriseStatus: '',
  surpriseOrderId: null,
  surpriseList: [],
  teleCrmLeadTime: null,

  ...NO_COUNTDOWN,
  resetTimerDate: Date.now(),
  lastTimerShown: null,
  promiseTimerDate: null,
  newDiscountConfig: {},
  mlDiscount: null,
  dropOffDiscount: null,
  feedbackOptions: null,
  canOpenDiscountModalFromSurvey: false,

  lessOwnerFilter: Actions.TM_SHOW_LESS_FILTER_CONFIG.NOT_APPLIED,
  searchCount: {},
  pgLockedPropStatus: {},
});

/** Nothing of a buyer outlives them. What the payment pages offer is everybody's, and asked for at the start only. */
const withoutBuyer = ({ paymentModeAddons }: TenantMonitizationState): TenantMonitizationState => ({
  ...start(),
  paymentModeAddons,
});

/**
 * This call of start() gives the state at launch, and later resets call it again through
 * withoutBuyer.
 */
const reduce = createImmutableReducer<TenantMonitizationState>(start(), (on) => {
  on(Actions.updateTMOrderStatus, (state, { status }) => ({ ...state, status }));
  on(Actions.setBuyingProduct, (state, buyingProduct) => ({ ...state, buyingProduct }));
  on(Actions.storeCurrentPaymentInfo, (state, currentPaymentConfig) => ({ ...state, currentPaymentConfig }));
  // Parts that the payload leaves out don't keep their earlier values: body and tpPriceCalculator
  // become null, and dropOff becomes undefined.
  on(Actions.saveTpPaymentConfig, (state, { body = null, tpPriceCalculator = null, dropOff }) => ({
    ...state,
    tpPaymentConfig: { body, tpPriceCalculator, dropOff },
  }));
  // Null or undefined clears the choice to an empty object, so fields of selectedProperty can be
  // read without a null check.
  on(Actions.storeSelectedProperty, (state, property) => ({ ...state, selectedProperty: property ?? {} }));
  on(Actions.saveTmProductId, (state, { productId }) => ({ ...state, productId }));
  on(Actions.updateTMPrice, (state, { showFallbackPrice }) => ({ ...state, showFallbackPrice }));

  // Merges on two levels, so storing variantB of rent keeps variantA of rent and everything under
  // buy. A type that isn't there yet spreads undefined, which adds nothing, and so begins with
  // just this variant. The header texts stay as they were when the payload has none.
  on(Actions.storeProductList, (state, { type, variant, products, headerBeData }) => ({
    ...state,
    tmProducts: { ...state.tmProducts, [type]: { ...state.tmProducts[type], [variant]: products } },
    headerBeData: headerBeData ?? state.headerBeData,
  }));
  on(Actions.storeAddonProductList, (state, { products }) => ({ ...state, addonProducts: products }));
  on(Actions.storeTpPgProductsList, (state, { products }) => ({ ...state, pgTmProducts: products }));
  on(Actions.saveSachetProducts, (state, sachetProducts) => ({ ...state, sachetProducts }));
  on(Actions.savePromiseProducts, (state, promiseProducts) => ({ ...state, promiseProducts }));
  // Empties the lists by page only. Add-ons and the pg, sachet and promise products stay.
  on(Actions.resetTpProductAction, (state) => ({ ...state, tmProducts: {} }));
  // Clears the error of an earlier try together with storing the products, so the two never
  // contradict each other after a success.
  on(Actions.fetchPkgIdSpecificPackageSucess, (state, { products }) => ({
    ...state,
    productsData: products,
    errors: { ...state.errors, productsData: null },
  }));
  // Leaves productsData alone, so a package that was opened before is still there beside the
  // error.
  on(Actions.fetchPkgIdSpecificPackageError, (state, { error }) => ({
    ...state,
    errors: { ...state.errors, productsData: error },
  }));
  // Spreads the payload over the top level: fields it names are replaced, and those it leaves out
  // keep their values.
  on(Actions.setUpgradeConfigData, (state, told) => ({ ...state, ...told }));
  on(Actions.storeAdditionalBenefits, (state, additionalBenefits) => ({ ...state, additionalBenefits }));
  on(Actions.setSachetHeaderCopyAction, (state, sachetHeaderCopy) => ({ ...state, sachetHeaderCopy }));
  // A payload without headerBeData empties the texts, whereas storeProductList keeps the old ones
  // in that case.
  on(Actions.saveBackendDrivenDataForHeader, (state, { headerBeData = {} }) => ({ ...state, headerBeData }));
  on(Actions.storeFaqs, (state, { faqs }) => ({ ...state, faqs }));
  on(Actions.saveTpTestimonials, (state, testimonials) => ({ ...state, testimonials }));
  on(Actions.saveTpFeaturedIn, (state, featuredIn) => ({ ...state, featuredIn }));
  on(Actions.savePaymentModeAddons, (state, paymentModeAddons) => ({ ...state, paymentModeAddons }));

  // The flag goes up even when the record is empty. That is how a buyer without a plan is told
  // apart from one whose record hasn't come.
  on(Actions.storeTPUserData, (state, { premiumUserData }) => ({
    ...state,
    premiumUserData,
    isBuyerKnown: true,
  }));
  // A name is in the list at most once, however often its loader is put up, so a single delete
  // takes it down.
  on(Actions.seTpLoaderTypes, (state, { loader, isDelete }) => {
    // The name is removed first in both cases. With a and b in the list, adding a gives b, a, and
    // deleting a gives b. Deleting a name that isn't there changes nothing in the list.
    const others = state.loaderTypes.filter((name) => name !== loader);
    return { ...state, loaderTypes: isDelete ? others : [...others, loader] };
  });
  on(Actions.updateTpLoaderState, (state, { loaderStatus }) => ({ ...state, loaderStatus }));
  on(Actions.setUpgradeModalType, (state, upgradeCommonModalType) => ({ ...state, upgradeCommonModalType }));
  on(Actions.saveCuratedList, (state, curatedList) => ({ ...state, curatedList }));
  // Null details become an empty object, whose conciergeId is undefined. After a manager with id 7
  // the comparison then fails and the request is forgotten, while fresh details of the same
  // manager 7 keep it.
  on(Actions.saveRmDetails, (state, details) => ({
    ...state,
    rmDetails: details ?? {},
    // Another manager hasn’t been asked yet.
    isRmCallbackRequested:
      state.isRmCallbackRequested && details?.conciergeId === state.rmDetails.conciergeId,
  }));
  on(Actions.updateGetCallbaclStatusForRm, (state) => ({ ...state, isRmCallbackRequested: true }));
  on(Actions.setMultipleAddonsTeleSale, (state, multipleAddons) => ({ ...state, multipleAddons }));
  on(Actions.saveTpDashboardBundleData, (state, bundleFlags) => ({ ...state, bundleFlags }));
  on(Actions.setSurpriseModalType, (state, surpriseModal) => ({ ...state, surpriseModal }));
  // A status that comes without an entityId sets the order to null, so it isn't taken for news of
  // the earlier order.
  on(Actions.updateSurpriseStatus, (state, { status, entityId = null }) => ({
    ...state,
    surpriseStatus: status,
    surpriseOrderId: entityId,
  }));
  on(Actions.updateSurpriseOfferList, (state, { surpriseList }) => ({ ...state, surpriseList }));
  on(Actions.sendLeadToTeleCrmSuccess, (state, teleCrmLeadTime) => ({ ...state, teleCrmLeadTime }));
  on(Actions.clearRequestCallBack, (state) => ({ ...state, teleCrmLeadTime: null }));

  // Gives back the same state object when doWeNeedStateUpdate says no, so whoever compares by
  // reference sees no change.
  on(Actions.setTpDiscountConfig, (state, told) =>
    doWeNeedStateUpdate(state, told) ? { ...state, ...told } : state,
  );
  // Drops the running countdown and notes the new beginning in one step. lastTimerShown and
  // promiseTimerDate are left as they are.
  on(Actions.resetImprovedTimer, (state) => ({ ...state, ...NO_COUNTDOWN, resetTimerDate: Date.now() }));
  on(Actions.updateLastTMTimerShown, (state, { lastTimerShown }) => ({ ...state, lastTimerShown }));
  // Notes the time for the promise plans alone, so the main countdown runs on.
  on(Actions.resetTavrenoPromiseTimer, (state) => ({ ...state, promiseTimerDate: Date.now() }));
  on(Actions.setNewDiscountConfigAction, (state, newDiscountConfig) => ({ ...state, newDiscountConfig }));
  on(Actions.setTpMlDiscountDetailsSuccess, (state, { data }) => ({ ...state, mlDiscount: data }));
  on(Actions.setTpDropOffDiscountDetailsSuccess, (state, dropOffDiscount) => ({ ...state, dropOffDiscount }));
  on(Actions.setTpFeedbackOptionsSuccess, (state, feedbackOptions) => ({ ...state, feedbackOptions }));
  // An earlier purchase's offer isn't this one's.
  on(Actions.setTpDropOffDiscountDetailsError, (state) => ({ ...state, dropOffDiscount: null }));
  // Questions are dropped on failure for the same reason as the offer above.
  on(Actions.setTpFeedbackOptionsError, (state) => ({ ...state, feedbackOptions: null }));
  on(Actions.updateCanOpenDiscountModalFromSurvey, (state, canOpen) => ({
    ...state,
    canOpenDiscountModalFromSurvey: canOpen,
  }));

  on(Actions.updateLessOwnerPropFilter, (state, { filterValue }) => ({
    ...state,
    lessOwnerFilter: filterValue,
  }));
  on(Actions.setSearchCountTp, (state, searchCount) => ({ ...state, searchCount }));
  on(Actions.setPgLockedPropStatus, (state, pgLockedPropStatus) => ({ ...state, pgLockedPropStatus }));

  // The same reset as at sign-out, so stored lists, loaders and the buyer's record all go back to
  // their starting values.
  on(Actions.clearTmDetails, withoutBuyer);
});

/** The premium plan: its products, a purchase, and what its buyer sees. */
export const tenantMonitization: Slice<TenantMonitizationState> = {
  reducer: keepLoaders(reduce, {
    premiumUserData: {
      asked: Actions.fetchTPUserData,
      came: Actions.storeTPUserData,
      failed: Actions.storeTPUserError,
    },
    faqs: { asked: Actions.fetchFaqs, came: Actions.storeFaqs, failed: Actions.storeFaqsError },
  }),
  stored: {
    key: 'tenantMonitization',
    only: [
      'discounts',
      'discountIndex',
      'isDiscountShown',
      'pastProgressConfig',
      'resetTimerDate',
      'upgradePreviousTime',
    ],
  },
  onSignOut: withoutBuyer,
};
