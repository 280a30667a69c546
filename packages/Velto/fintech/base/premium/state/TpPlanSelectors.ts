/*
 * Gathers what the plan's pages read of the suite's state into one object. Small factories make
 * the selectors that hand out a stored field as it is, while those that build an object of their
 * own go through `createSelector`, so that a component gets the same reference until an input
 * changes. Settings are read by name from the plan's configuration, with an empty record in place
 * of a missing one. The requirement selectors are spread in first, so an entry here with the same
 * name replaces theirs.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getUser, getUserName, getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { getCityByUuid } from '@tavreno/common/domain/cities/cityRecords';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { replaceAll } from '@tavreno/common/shared/strings/replaceAll';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { filtersOf } from '../../search/filters/filterParams';
import { RequirementSelectors } from '../../search/requirement/RequirementSelectors';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { benefitTextsOf } from './benefitTexts';
import { getTpConfig } from './ConfigDataSelectors';
import { getFooterSubheading, SUB_TITLE, TITLE } from './planTexts';
import { DEFAULT_SERVICE_NAME } from './planServices';
import type { Id, TpAddOn } from './planTypes';
import type { PremiumState as State } from './PremiumState';

/**
 * Makes a selector for one field of the slice. `Name` ties the result's type to that field, so a
 * misspelt name fails to compile. The stored reference is returned, which is why no memoising is
 * needed.
 */
const plan =
  <Name extends keyof State['tenantMonitization']>(name: Name) =>
  ({ tenantMonitization }: State): State['tenantMonitization'][Name] =>
    tenantMonitization[name];

const flow =
  <Name extends keyof State['tpGuidedFlow']>(name: Name) =>
  ({ tpGuidedFlow }: State): State['tpGuidedFlow'][Name] =>
    tpGuidedFlow[name];

/** A record of the plan's settings, empty when there is none. */
const setting =
  (name: string) =>
  (state: State): AnswerFields =>
    fieldsOf(getTpConfig(state)[name] ?? EMPTY_STATE.OBJECT);

const getBuyingProduct = plan('buyingProduct');
/**
 * The wrapper object is memoised: built afresh on each call, it would look like a change to every
 * subscriber that compares by reference.
 */
const getBuyingProductState = createSelector([getBuyingProduct], (buyingProduct) => ({ buyingProduct }));

/** An add-on that is sold by phone. */
export interface TeleSalesAddon {
  /** Its name among the add-ons' settings. */
  readonly name: string;
  readonly preSelected?: boolean;
  /** For plans with a relationship manager only, or for those without. For all, when it isn't said. */
  readonly is_rm_enabled?: boolean;
}

/** The settings of the add-ons, each by its key. */
export type BundlingData = Readonly<Record<string, Partial<TpAddOn> & AnswerFields>> & {
  /**
   * Holds a list and not an add-on, so code that goes through all the keys has to set this one
   * apart.
   */
  readonly talesaleAddonsList?: readonly TeleSalesAddon[];
};

/**
 * The cast only tells the compiler the shape, and nothing checks it at run time. Without the
 * setting this is an empty record, so any add-on read from it may be undefined.
 */
const getTpBundlingData = setting('bundlingConfig') as (state: State) => BundlingData;

/** What a purchase is confirmed with. */
const getFormmatedTitles = createSelector(
  [getBuyingProduct, getUserName, getUserPhoneNos],
  (product, userName, phone) => {
    // `||` and not `??`, because a plan without an acknowledgement name is recorded with an empty
    // text, which has to give way to the plain name.
    const name = product?.ackProductName || product?.name || '';
    // The text before the first space: "Asha Rao" gives "Asha". A missing user name gives an empty
    // text, which then fills the placeholder.
    const fname = (userName ?? '').split(' ')[0] ?? '';
    return {
      title: name && replaceAll(TITLE, { '<fname>': fname, '<plan>': name }),
      subTitle: product?.isRmEnabled ? replaceAll(SUB_TITLE, { '<phone>': phone }) : '',
    };
  },
);

/**
 * The service chosen for the payment goes before the one being searched, and the default comes
 * last. `||` passes over empty texts as well as missing ones, so the result doesn't depend on
 * which of the two a slice uses for "none".
 */
const getServiceOfPurchase = (state: State): string =>
  state.tenantMonitization.currentPaymentConfig.selectedServiceForPlan ||
  ServiceSelectors.getServiceName(state) ||
  DEFAULT_SERVICE_NAME;

const getFormatedFooterTitles = createSelector(
  [getBuyingProduct, getServiceOfPurchase],
  (product, service) => ({
    title:
      service === SERVICE_TYPE.RENT_LC ? HEADINGS.PERFECT_HOME_FOR_YOUR : HEADINGS.PERFECT_PROPERTY_FOR_YOUR,
    subTitle: getFooterSubheading(product?.isRmEnabled).title,
  }),
);

const OWNERS = 2;
const FIRST_PAGE = 1;
/**
 * Typed as a list of unknowns so that `includes` accepts whatever service name a search carries. A
 * list of the two literals would refuse a wider type.
 */
const SEARCHED: readonly unknown[] = [SERVICE_TYPE.BUY_LC, SERVICE_TYPE.RENT_LC];

/** What somebody looked for last, among homes of owners, and where. */
const getRecentSearchData = createSelector(
  [
    ({ filterParams }: State) => filtersOf(filterParams, FIRST_PAGE),
    ({ citySelect }: State) => citySelect,
    SelectedCitySelectors.getCurrentSelectedCity,
  ],
  (search, citySelect, selectedCity) => {
    // Other services and commercial searches yield an empty search, but the city that is selected
    // now is still passed on.
    if (!SEARCHED.includes(search.serviceName) || search.isCommercial)
      return { recentSearch: EMPTY_STATE.OBJECT, selectedCity };
    // From here on the city is that of the search and not the selected one. If no record fits its
    // uuid, `selectedCity` ends up undefined.
    const { name, city } = getCityByUuid(citySelect, search, search.city_uuid) ?? {};
    // `prop_by` comes after the spread, so it replaces any choice the search had made, and the
    // search itself stays unchanged.
    return { recentSearch: { ...search, prop_by: [OWNERS] }, selectedCity: name || city };
  },
);

export const TpPlanSelectors = {
  ...RequirementSelectors,

  // A purchase
  getBuyingProductState,
  getTpPaymentConfig: plan('tpPaymentConfig'),
  // Empty both when nothing is being bought and when the purchase has no order yet, so it can't
  // tell the two apart.
  getOrderIdOfTpOrder: (state: State): Id => getBuyingProduct(state)?.orderId ?? '',
  getSelectedProperty: createSelector([plan('selectedProperty')], (selectedProperty) => ({
    selectedProperty,
  })),
  // Has no default, unlike the service that the footer titles use, so callers must cope with
  // undefined.
  getSelectedService: (state: State): string | undefined => ServiceSelectors.getServiceName(state),
  getFormmatedTitles,
  getFormatedFooterTitles,
  getTPackagePBenifitsByName: createSelector([getBuyingProduct], (product): readonly string[] =>
    benefitTextsOf(product?.benefits),
  ),
  getTpHookName: createSelector([flow('tpHookName'), flow('fromScreen')], (hookName, fromScreen) => ({
    hookName,
    fromScreen,
  })),

  // The buyer
  getPremiumUserData: plan('premiumUserData'),
  getTpCurrentPlanOpportunityId: (state: State): Id | undefined =>
    state.tenantMonitization.premiumUserData.current_plan_opportunity_id,
  getTpMultipleAddons: plan('multipleAddons'),
  getSubscribedProperties: flow('subscribedProperties'),
  getSurpriseGiftStatusFromStore: plan('surpriseStatus'),
  getSurpriseModalType: (state: State): string => state.tenantMonitization.surpriseModal.modalType,
  getSurpriseModalParams: (state: State): unknown => state.tenantMonitization.surpriseModal.param,
  getUserData: createSelector([getUser], (userData) => ({ userData })),

  // What the plan's pages say
  getSachetProducts: plan('sachetProducts'),
  getSachetHeaderCopy: plan('sachetHeaderCopy'),
  getTestimonials: plan('testimonials'),
  getFeaturedIn: plan('featuredIn'),
  // An offer counts only once its data has a title. What is returned then is the whole record
  // around `data`, not `data` itself.
  getTpOffersData: ({ configData: { tpVendorOfferData } }: State): AnswerFields =>
    textOf(tpVendorOfferData.data?.title) ? fieldsOf(tpVendorOfferData) : EMPTY_STATE.OBJECT,
  getTpBundlingData,
  getTpPromiseBundling: setting('promiseBundling'),
  getTpBundlingAddonConfig: setting('bundlingAddonConfig'),
  getGuideConfigTelesalesData: setting('guideConfigTelesales'),
  getTpTeleSalesDiscounts: ({ tpTelesales }: State): State['tpTelesales'] => tpTelesales,
  homepageBrands: ({ homepageBrands }: State): State['homepageBrands'] => homepageBrands,
  // Only a real `true` hides the hook. A missing experiment, 1 or the text "true" all give false.
  getOwnerTpHookHideExp: ({ abTesting }: State): boolean => fieldsOf(abTesting).ownerTpHookHideExp === true,
  getTrialPopSceen: ({ nonNpoState }: State): boolean => nonNpoState.showTrialPop,
  getRecentSearchData,

  // The card game
  isGamificationDiscount: flow('gamificationDiscount'),
  gamificationConfigData: flow('gamificationConfig'),
  gamificationOfferData: flow('gamificationOffer'),
  gamificationOfferDataDetail: flow('gamificationOfferDetail'),
  isGamificationExitModal: flow('gamificationExitModal'),
  getGamificationScreenSeen: flow('gamificationScreenSeen'),
};
