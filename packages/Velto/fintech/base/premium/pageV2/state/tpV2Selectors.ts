/*
 * Works out what the plan shop shows and charges from the tpRevampV2 slice, the countdown, the
 * game's discount and the remote config. The list on view and the chosen index give the plan;
 * coupon, countdown and game are then weighed into one discount at most, and add-ons count only
 * where they are offered. All of it meets in priceOf, which the order, the trial and the cards
 * share. The page's texts and its list of sections are derived from the same pieces, so a change
 * to an early selector reaches both price and layout.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ShownStage } from '@tavreno/common/domain/countdown/countdownState';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { getDueStage } from '../../countdown/countdownOfPlans';
import { isBenefitPresent, isSachetPlan } from '../../kit/planRecords';
import { getGstValueForTp, getTpConfig } from '../../state/ConfigDataSelectors';
import { checkCouponExist, percentOfCoupon } from '../../state/coupons';
import type { Open, TpAddOn, TpDiscount, TpProduct, TpProductDetail } from '../../state/planTypes';
import type { PremiumState as State } from '../../state/PremiumState';
import { TpPaymentCalculation } from '../../state/TpPaymentCalculation';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { getRemoteDefaultServiceValuesExp, getTpRevampV2ModalAddOnsExp } from './pageV2Experiments';
import type { PreSelectMethod } from './pageV2Types';
import { shownListOf, type TpRevampV2State } from './tpRevampV2';
import { TP_V2_CONST, TP_V2_SECTION_KEYS, type TpV2SectionKey } from './pageV2Constants';

/**
 * Builds a selector for one field of the slice. It hands back the stored value itself, so its
 * result changes only when that field does.
 */
const page =
  <Name extends keyof TpRevampV2State>(name: Name) =>
  ({ tpRevampV2 }: State): TpRevampV2State[Name] =>
    tpRevampV2[name];

/**
 * Anything that isn't an array becomes the shared empty list, so callers can use length and map
 * without a check.
 */
const recordsIn = (list: unknown): readonly AnswerFields[] =>
  Array.isArray(list) ? list.map(fieldsOf) : EMPTY_STATE.ARRAY;

/**
 * Only the first detail record of a plan is read. A missing plan or an empty product_detail gives
 * an empty object, so its fields can be destructured directly.
 */
export const detailOf = (product: TpProduct | undefined): TpProductDetail =>
  product?.product_detail?.[0] ?? {};

// The plans

const getList = ({ tpRevampV2 }: State) => shownListOf(tpRevampV2);

/**
 * Falls back to one shared empty array. A new one on each call would make the memoised selectors
 * built on this recompute every time.
 */
export const getTpV2ProductsData = (state: State): readonly TpProduct[] =>
  getList(state)?.products ?? EMPTY_STATE.ARRAY;

/** The plan that is chosen, if one is. */
export const getDefaultSelectedProduct = (state: State): TpProduct | undefined =>
  getTpV2ProductsData(state)[state.tpRevampV2.selectedItem];

export const getTpRevampV2IsPg = page('isPg');
export const getTpRevampV2Landing = page('isLanding');
export const getTpV2PageService = page('service');
/**
 * Memoised because it builds an object: the same two values give the same object, which spares
 * components a needless render.
 */
export const getTpV2FlashSaleData = createSelector(
  [page('flashSale'), page('flashSaleTime')],
  (flashSale, flashSaleTime) => ({ flashSale, flashSaleTime }),
);
export const getSubscribedPropertiesV2 = TpPlanSelectors.getSubscribedProperties;

/** Whatever one of the plans can bring, in the order of the first that lists it. */
const getTpBenefitsForTpV2 = createSelector([getTpV2ProductsData], (products): readonly AnswerFields[] => {
  // benefits_list is read only when web_benefits is null or undefined. An empty web_benefits array
  // still counts as given, and such a plan adds nothing.
  const benefits = products.flatMap((product) => {
    const { web_benefits, benefits_list } = detailOf(product);
    return recordsIn(web_benefits ?? benefits_list);
  });
  return [...new Map(benefits.toReversed().map((benefit) => [benefit.key, benefit])).values()].toReversed();
});

export const checkTpBenefitIncluded = (key: string, product: TpProduct | undefined): boolean =>
  isBenefitPresent(key, detailOf(product).benefits_list);

const isTpV2SelectedPackageSachet = (state: State): boolean => isSachetPlan(getDefaultSelectedProduct(state));

/** One plan, or one list without tabs. */
const hasNoTabs = ({ tpRevampV2: { isPg, isPackageSpecific } }: State): boolean => isPg || isPackageSpecific;

// What is sold with them

const getTpV2PromiseBundling = (state: State): Partial<TpAddOn> & AnswerFields =>
  state.tpRevampV2.isPg ? EMPTY_STATE.OBJECT : TpPlanSelectors.getTpPromiseBundling(state);

/** Nobody pays for what no page has shown them. */
const isAddOnOffered = (state: State): boolean =>
  !isEmpty(getTpV2PromiseBundling(state)) && (!hasNoTabs(state) || getTpRevampV2ModalAddOnsExp(state));

/**
 * The tick in the state isn't enough. It can stay true after a change to a page where the add-on
 * isn't offered, and then it must not be charged.
 */
const checkTpV2AddOnSelected = (state: State): boolean =>
  state.tpRevampV2.isAddOnSelected && isAddOnOffered(state);

/**
 * The cast from a partial record rests on checkTpV2AddOnSelected, which is false for an empty
 * bundle, so only a filled one reaches the price.
 */
const getAddOns = createSelector(
  [checkTpV2AddOnSelected, getTpV2PromiseBundling],
  (isSelected, addOn): readonly TpAddOn[] => (isSelected ? [addOn as TpAddOn] : []),
);

// What is taken off

const isTpV2CouponApplied = ({ tpRevampV2: { coupon, couponMetaInfo } }: State): boolean =>
  Boolean(coupon) && checkCouponExist(couponMetaInfo);

/** Of the discount that shrinks. */
const getDiscountTimerConfig = ({ tenantMonitization }: State): Partial<ShownStage> =>
  getDueStage(tenantMonitization) ?? EMPTY_STATE.OBJECT;

/** In per cent. */
const getTimerPercent = (state: State): number => Number(getDiscountTimerConfig(state).value) || 0;
/** One that its reader didn't type counts as long as it takes off more than the countdown. */
const getCouponPercent = (state: State): number => {
  const { couponMetaInfo, isCouponOffered } = state.tpRevampV2;
  const percent = isTpV2CouponApplied(state) ? percentOfCoupon(couponMetaInfo) : 0;
  // With a countdown of 20, an offered coupon of 20 gives 0 and leaves the countdown to apply,
  // while one of 25 gives 25. A typed coupon of 10 gives 10 and is used even though the countdown
  // would take off more.
  return isCouponOffered && percent <= getTimerPercent(state) ? 0 : percent;
};

const discountOf = (type: TpDiscount['type'], value: number): readonly TpDiscount[] => [
  { type, value, value_metric: 'PERCENT', label: '' },
];

/** One at most: what was won in the game, else the coupon, else what the countdown still gives. */
const getTpV2MultipleDiscounts = createSelector(
  [TpPlanSelectors.isGamificationDiscount, getCouponPercent, getTimerPercent],
  ({ gameOfferId, discountValue = 0 }, coupon, timer): readonly TpDiscount[] => {
    // The order of these lines is the ranking. With a game offer of 30, a coupon of 25 and a
    // countdown of 20, the list holds the 30 alone; the percentages are not added up.
    if (gameOfferId) return discountOf('TP_GAMIFICATION_DISCOUNT', discountValue);
    if (coupon) return discountOf('TP_COUPON_DISCOUNT', coupon);
    return timer ? discountOf('TP_TIMER_DISCOUNT', timer) : [];
  },
);

const getDiscountText = (state: State): string => {
  // A flash sale keeps the countdown out of this sentence only. The discounts that go into the
  // price don't look at flashSale.
  const timer = state.tpRevampV2.flashSale ? 0 : getTimerPercent(state);
  const won = TpPlanSelectors.isGamificationDiscount(state).discountValue;
  // Follows the ranking of getTpV2MultipleDiscounts, so that the sentence names the discount in
  // use. When all three are 0 the text is empty.
  const percent = won || getCouponPercent(state) || timer;
  return percent ? `Hooray, upto ${percent}% discount has been applied!` : '';
};

// What is paid

const priceOf = (
  product: TpProduct | undefined,
  gst: number,
  discounts: readonly TpDiscount[],
  addOns: readonly TpAddOn[],
): TpPaymentCalculation => {
  // The tax comes in per cent and is handed on as a fraction, so 18 becomes 0.18. Each call fills
  // a calculation of its own; getTpV2PriceBreakUp then returns that same object to all its callers
  // until an input changes, so they must not alter it.
  const calculation = new TpPaymentCalculation(gst / 100, false);
  // A price that is missing or isn't a number counts as 0, which keeps NaN out of the sums.
  calculation.price = Number(detailOf(product).default_price) || 0;
  calculation.updateAddOns(addOns);
  calculation.updateDiscounts(discounts);
  return calculation;
};

/** Bar, sheets and order all say what this says. */
export const getTpV2PriceBreakUp = createSelector(
  [getDefaultSelectedProduct, getGstValueForTp, getTpV2MultipleDiscounts, getAddOns],
  priceOf,
);

/** A trial that is sold beside the page: nothing comes with it. */
export const getTpV2TrialPrice = (state: State, trial: TpProduct): TpPaymentCalculation =>
  priceOf(trial, getGstValueForTp(state), getTpV2MultipleDiscounts(state), []);

/** A plan's own price on its card, before its discount and after it, without tax. */
export const getTpV2CardPrice = (
  product: TpProduct | undefined,
  discounts: readonly TpDiscount[],
): { readonly price: number; readonly discountedPrice: number } => {
  // A tax of 0 and no add-ons leave just the plan and its discount, so a card can show less than
  // the bar for the same plan.
  const { price, discountedPriceWithoutGst } = priceOf(product, 0, discounts, []).getPriceBreakUp();
  return { price, discountedPrice: discountedPriceWithoutGst };
};

/** The UPI app with which the plan can be paid at once. */
export const getPreSelectMethod = ({ tpRevampV2 }: State): PreSelectMethod | undefined =>
  tpRevampV2.isPreSelectExperimentActive ? tpRevampV2.preSelectMethods[0] : undefined;

// What the page says

const BUY = 2;

const getStaticHeroCopy = (state: State): string => {
  const { static_hero_rent, static_hero_buy } = getList(state) ?? {};
  // With no plan chosen, or one without service_id, 1 is assumed and the rent text is taken.
  // Number lets a service_id of "2" count as buy as well.
  const isBuy = Number(getDefaultSelectedProduct(state)?.service_id ?? 1) === BUY;
  // An empty text falls through to the disclaimer too, since the test is for truth and not for
  // undefined.
  return (isBuy ? static_hero_buy : static_hero_rent) || TP_V2_CONST.disclaimerText;
};

const getHeaderText = (state: State): string => {
  const { lp_hero, blocker_hero } = getList(state) ?? {};
  // The same page has two headings, one for when it is the landing page and one for when it stands
  // in the way of something else.
  return textOf(fieldsOf(state.tpRevampV2.isLanding ? lp_hero : blocker_hero).header);
};

/**
 * Passing through recordsIn guarantees an array, which getTpV2ListSection needs when it adds up
 * the lengths.
 */
const getTpV2Testimonials = createSelector([TpPlanSelectors.getTestimonials], recordsIn);
const getTpV2FeatureData = createSelector([TpPlanSelectors.getFeaturedIn], recordsIn);

/** What holds back who leaves a single package. */
const getTpV2PackageSpecificDropOffConfig = (state: State): Open =>
  fieldsOf(getTpConfig(state).packageDropOff ?? EMPTY_STATE.OBJECT);

/** The sections of the page, from the top. */
export const getTpV2ListSection = createSelector(
  [
    hasNoTabs,
    page('isPackageSpecific'),
    (state: State) => isAddOnOffered(state) && !getTpRevampV2ModalAddOnsExp(state),
    (state: State) => getTpV2Testimonials(state).length + getTpV2FeatureData(state).length > 0,
    (state: State) => !isEmpty(TpPlanSelectors.getTpOffersData(state)),
  ],
  (isWithoutTabs, isSingle, hasAddOn, isPraised, hasWalletOffer): readonly TpV2SectionKey[] => {
    // Only sections with a condition are named here. The add-on gets a section only on a page with
    // tabs and with the modal experiment off: without tabs it is offered solely through that
    // experiment, which in turn removes the section.
    const isShown: Readonly<Partial<Record<TpV2SectionKey, boolean>>> = {
      tp_tab_slides: !isWithoutTabs,
      tp_product_benefits: !isSingle,
      tp_product_list: !isSingle,
      tp_single_product: isSingle,
      tp_addon: hasAddOn,
      tp_social_media_content: isPraised,
      tp_mobikwik_offer: hasWalletOffer,
    };
    // The order comes from TP_V2_SECTION_KEYS, not from the record above. A key the record doesn't
    // name is shown, so a new section that depends on something needs its condition added there.
    return TP_V2_SECTION_KEYS.filter((key) => isShown[key] ?? true);
  },
);

/**
 * getTpV2CouponPercent is the percent after the comparison with the countdown. It can be 0 while
 * isTpV2CouponApplied is true, so the two don't stand in for each other.
 */
export const tpV2Selectors = {
  getDefaultSelectedProduct,
  getTpRevampV2IsPg,
  getTpV2FlashSaleData,
  getTpV2PriceBreakUp,
  getTpV2ProductsData,
  getTpRevampV2HookName: createSelector(
    [page('fromPage'), page('isLanding'), page('fromScreen')],
    (fromPage, isLanding, fromScreen) => ({ fromPage, isLanding, fromScreen }),
  ),
  getTpV2SelectedTab: page('selectedTab'),
  getTpV2ProductFetching: page('productsFetching'),
  getTpV2ProductLoaded: page('productsLoaded'),
  getStaticHeroCopy,
  getDiscountText,
  getTpV2MultipleDiscounts,
  getHeaderText,
  getDiscountTimerConfig,
  isTpV2CouponApplied,
  getTpV2CouponPercent: getCouponPercent,
  getTpV2ApplyCouponLoader: page('applyCouponLoader'),
  getTpV2Gst: getGstValueForTp,
  checkTpV2AddOnSelected,
  getTpV2PromiseBundling,
  getTpBenefitsForTpV2,
  getTpV2Testimonials,
  getTpV2FeatureData,
  /** `{ data: { image, title, details } }` of the wallet's offer, or nothing. */
  getTpOfferDataV2: TpPlanSelectors.getTpOffersData,
  getTpV2PackageSpecificDropOffConfig,
  getTpV2ModalAddOnsExp: getTpRevampV2ModalAddOnsExp,
  isTpV2SelectedPackageSachet,
  getOnBuyCallBack: page('onBuyCallBack'),
  getRazorPayApiKey: page('razorPayApiKey'),
  getRemoteDefaultServiceValuesExp,
};
