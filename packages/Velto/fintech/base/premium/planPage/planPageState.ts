/*
 * Holds the plan page's own state and the pure steps that change it, price a plan and describe an
 * order. A page begins with startState, takes in lists through withProducts or a linked plan
 * through withLinkedPlan, and switches length with otherValidity. For a purchase, discountsOf
 * turns the coupon or countdown into a discount, priceOfPlan works out the total, and
 * paymentInfoOf joins both with the plan. The functions return new objects and leave the given
 * state alone, so they can be used inside state updates.
 */
import type { ShownStage } from '@tavreno/common/domain/countdown/countdownState';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import type { AdditionalBenefit, BenefitQuestion, TpOpenSheets, TpPlanPageState } from '../kit/planPageTypes';
import { getSelectedPackageIndex, isBenefitPresent } from '../kit/planRecords';
import { getCouponMetaData, percentOfCoupon } from '../state/coupons';
import { tpPurchaseChannelConstants } from '../state/planConstants';
import { getServiceNameByIndex } from '../state/planServices';
import type { Id, TpAddOn, TpDiscount, TpPaymentInfo, TpPriceBreakUp, TpProduct } from '../state/planTypes';
import { TpPaymentCalculation } from '../state/TpPaymentCalculation';

const { VARIANT_A, VARIANT_B } = MULTI_VARIANT_EXP;

export const CLOSED_SHEETS: TpOpenSheets & Pick<TpPlanPageState, 'modalProps'> = {
  isApplyModal: false,
  isDetailModal: false,
  isInfoModal: false,
  isGstInfoModal: false,
  isFaqModal: false,
  isLPExitModal: false,
  isTpBenefitsModal: false,
  isPromiseInfoModal: false,
  modalProps: null,
};

/** What the page itself keeps. The rest of its state is read from the store. */
export type OwnState = Omit<TpPlanPageState, 'promiseData'>;

/**
 * With isContentShow and isContentError both false, the page has neither plans nor a failure to
 * show yet. Both validities start at variant A.
 */
export const startState = (
  given: Pick<TpPlanPageState, 'serviceIndex' | 'isPgService' | 'skipExperiment' | 'paramCoupon'>,
): OwnState => ({
  ...CLOSED_SHEETS,
  ...given,
  products: [],
  selectedItem: null,
  isTPSpecificPkg: false,
  planValidityValRent: VARIANT_A,
  planValidityValBuy: VARIANT_A,
  coupon: '',
  couponMetaInfo: null,
  isCouponError: false,
  rejectedCoupon: null,
  isInputLoader: false,
  isContentShow: false,
  isContentError: false,
  isPromiseAddOn: false,
  guidedPointerHide: false,
});

type Validities = Pick<TpPlanPageState, 'serviceIndex' | 'planValidityValRent' | 'planValidityValBuy'>;

const RENT = 1;

/**
 * Renting and the other services each remember their own validity, so switching the service
 * doesn't lose the choice made for the first one.
 */
export const planValidityOf = ({
  serviceIndex,
  planValidityValRent,
  planValidityValBuy,
}: Validities): string => (serviceIndex === RENT ? planValidityValRent : planValidityValBuy);

export const otherValidity = (state: Validities): Partial<Validities> => {
  // Anything but variant B switches to B. With serviceIndex 1 and rent on A, the result is {
  // planValidityValRent: VARIANT_B }, and the choice for buying stays untouched.
  const other = planValidityOf(state) === VARIANT_B ? VARIANT_A : VARIANT_B;
  return state.serviceIndex === RENT ? { planValidityValRent: other } : { planValidityValBuy: other };
};

/**
 * Ids are compared as text, because a link may bring '777' where the list has the number 777. A
 * missing id is skipped, or it would match the text 'undefined'.
 */
const isPlan = (id: Id, { product_id, product_detail }: TpProduct): boolean =>
  [product_id, product_detail?.[0]?.fallback_product_id].some(
    (own) => own !== undefined && String(own) === String(id),
  );

/** Shows a list of plans. One as good as before stays chosen. */
export const withProducts = (state: OwnState, products: readonly TpProduct[]): OwnState => {
  // The chosen plan is carried over by its priority, as the new list holds other records. With
  // nothing chosen, -1 is looked for.
  const index = getSelectedPackageIndex(products, state.selectedItem?.priority ?? -1);
  return {
    ...state,
    products,
    selectedItem: index === null ? null : (products[index] ?? null),
    isTPSpecificPkg: false,
  };
};

/** Chooses the plan that a link names. One that the list doesn't have becomes its first column. */
export const withLinkedPlan = (state: OwnState, id: Id, linked: TpProduct | undefined): OwnState => {
  // The record from the list wins over the one loaded separately, which avoids a second column for
  // the same plan.
  const listed = state.products.find((product) => isPlan(id, product));
  const selectedItem = listed ?? linked;
  // Neither the list nor the link's request knows the plan, so the earlier choice stands.
  if (!selectedItem) return state;
  return {
    ...state,
    products: listed ? state.products : [selectedItem, ...state.products],
    selectedItem,
    isTPSpecificPkg: true,
    isContentShow: true,
    isContentError: false,
  };
};

/** The plan that brings a benefit: the chosen one, if it does. */
export const productForBenefit = (
  { item, webBenefit }: BenefitQuestion,
  products: readonly TpProduct[],
): TpProduct | null => {
  const brings = ({ product_detail }: TpProduct): boolean =>
    isBenefitPresent(webBenefit.key, product_detail?.[0]?.benefits_list);
  // In order: the chosen plan if it has the benefit, the first listed plan that has it, the chosen
  // plan even without it, and null if nothing is chosen.
  return (item && brings(item) ? item : products.find(brings)) ?? item ?? null;
};

/**
 * Anything that isn't an array counts as an empty list, so malformed benefit data leaves gaps
 * instead of throwing.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** Some of them are texts only. */
export const readAdditionalBenefits = (benefits: readonly unknown[]): AdditionalBenefit[] =>
  benefits.flatMap((entry) => {
    const { benefit, icon, info } = fieldsOf(entry);
    // An entry is either the text itself or a record with the text in benefit. Without any text,
    // flatMap drops it.
    const text = textOf(entry) || textOf(benefit);
    if (!text) return [];
    return {
      benefit: text,
      icon: textOf(icon),
      info: listOf(info)
        .map(fieldsOf)
        .map(({ name, icons }) => ({ name: textOf(name), icons: listOf(icons).map(textOf).filter(Boolean) })),
    };
  });

/**
 * These three go together: a code left without its details, or the reverse, would make the order
 * and the price disagree.
 */
export const NO_COUPON = { coupon: '', couponMetaInfo: null, paramCoupon: null } as const;

/** A coupon that came with a link counts as long as it takes off more than the countdown. */
export const withBestDiscount = (state: OwnState, stage: ShownStage | undefined): OwnState => {
  const { coupon, paramCoupon, couponMetaInfo } = state;
  // A tie goes to the countdown: 20% against 20% drops the coupon, against 10% it stays. A typed
  // coupon is not weighed, since paramCoupon is null by then.
  const isOutdone =
    coupon !== '' && coupon === paramCoupon && percentOfCoupon(couponMetaInfo) <= Number(stage?.value ?? 0);
  return isOutdone ? { ...state, ...NO_COUPON } : state;
};

/** What lowers the price: a coupon, or else the running stage of the countdown. */
export const discountsOf = (
  couponMetaInfo: TpPlanPageState['couponMetaInfo'],
  stage: ShownStage | undefined,
): TpDiscount[] => {
  const coupon = fieldsOf(getCouponMetaData(couponMetaInfo));
  // Once there are coupon details the stage is ignored, even if the coupon itself takes off
  // nothing.
  const { value } = couponMetaInfo ? coupon : (stage ?? {});
  // Written as a negation so that NaN, from a missing or unreadable value, also ends in no
  // discount.
  if (!(Number(value) > 0)) return [];
  return [
    {
      type: couponMetaInfo ? 'TP_TELESALES_COUPON_DISCOUNT' : 'TP_TELESALES_TIMER_DISCOUNT',
      value: Number(value),
      value_metric: 'PERCENT',
    },
  ];
};

export const priceOfPlan = (
  product: TpProduct | null | undefined,
  gstPercent: number,
  discounts: readonly TpDiscount[] = [],
  addOns: readonly TpAddOn[] = [],
): TpPriceBreakUp => {
  // GST comes in per cent and is passed on as a fraction, so 18 becomes 0.18.
  const calculator = new TpPaymentCalculation(gstPercent / 100);
  // A missing plan or unreadable price counts as 0, so the caller gets a breakdown in any case.
  calculator.price = Number(product?.product_detail?.[0]?.default_price) || 0;
  calculator.updateDiscounts(discounts);
  calculator.updateAddOns(addOns);
  return calculator.getPriceBreakUp();
};

/** What the order is told of the add-ons. */
export const withAddOns = (
  info: TpPaymentInfo,
  priceBreakUp: TpPriceBreakUp,
  addOns: readonly TpAddOn[],
): TpPaymentInfo => ({
  ...info,
  priceBreakUp,
  price: priceBreakUp.finalPriceWithGst,
  applyingGst: priceBreakUp.totalApplyingGst,
  tpBundlingValues: addOns.length ? addOns.map(({ type }) => type) : undefined,
});

/**
 * price must have been worked out for this same product, state and stage, since the order copies
 * its total and discounts without checking them.
 */
interface Purchase {
  readonly product: TpProduct;
  readonly price: TpPriceBreakUp;
  readonly state: Pick<TpPlanPageState, 'coupon' | 'isPgService' | 'isTPSpecificPkg'> & Validities;
  readonly stage: ShownStage | undefined;
  readonly maxCapDiscountExp: string;
}

/** All that the order needs to know of a plan that is bought here. */
export const paymentInfoOf = ({
  product,
  price,
  state,
  stage,
  maxCapDiscountExp,
}: Purchase): TpPaymentInfo => {
  const detail = product.product_detail?.[0];
  const { coupon, isPgService, serviceIndex } = state;
  // The coupon code and the countdown's discountId are never both set. A plan's
  // fallback_product_id goes before its own id.
  const info: TpPaymentInfo = {
    productId: detail?.fallback_product_id ?? product.product_id,
    productType: isPgService ? TP_PKG_PRODUCT_TYPE.PG : TP_PKG_PRODUCT_TYPE.TELESALES,
    isPg: isPgService,
    couponCode: coupon || null,
    purchaseChannel: tpPurchaseChannelConstants.landingPage,
    selectedServiceForPlan: getServiceNameByIndex(serviceIndex),
    discountId: coupon ? null : ((stage?.id as Id | undefined) ?? null),
    countdown: isPgService ? 'shop' : 'table',
    serviceIndex,
    planValidityVal: planValidityOf(state),
    isPriceBreakupShown: true,
    isRmEnabled: boolenChecker(detail?.is_rm_enabled),
    selectedPlan: product,
    source: otherServicesStrings.exclusive,
    discounts: price.discounts,
    maxCapDiscountExp,
  };
  // Takes the add-ons from the breakdown itself, so the order lists just those that its total
  // includes.
  return withAddOns(info, price, price.addons);
};

/** A trial plan has its own list. */
export const asTrial = (info: TpPaymentInfo): TpPaymentInfo => ({
  ...info,
  productType: TP_PKG_PRODUCT_TYPE.TRIAL,
  isSachet: true,
  isPg: false,
});
