/*
 * Translates a priced order into the two bodies that the back end gets. The one for the
 * opportunity has the package lines with their prices; the one for the payment names packages,
 * coupon and vouchers, and adds no sums of its own. Both take their add-ons from `addOnsOf`, so
 * they list the same ones. The choice of coupon and vouchers has to keep in step with
 * `priceOrder`, or the back end would arrive at another sum than the owner has read.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getSpecialVoucher, isDiscountVoucher } from '../pricing/orderPrice';
import { getFlashDis, getOptOutDis, isDropOffDiscount, type Voucher } from '../pricing/vouchers';
import { getAdOnPackageMappingDetails } from './addOns';
import { generateUUID } from './generateUUID';
import type { OwnerOrder } from './OwnerOrder';

type Id = number | string;

/** How far the sales team sees an owner. */
export const ORDER_STAGES = { confirmation: 'ORDER_CONFIRMATION', paymentFailed: 'PAYMENT_FAILED' } as const;

interface Opportunity {
  opportunityId: Id;
  stage: string;
  profileUuid: string;
  /** Where the bill goes to. */
  cityUuid?: string;
}

const typeOf = ({ isCommercial }: OwnerOrder): string =>
  isCommercial ? PROPERTY_CATEGORY_TYPES.COMMERCIAL.title : PROPERTY_CATEGORY_TYPES.RESIDENTIAL.title;

/** The add-ons that count: an upgrade or a renewal with a discount of its own is ordered alone. */
const addOnsOf = ({ plan, terms }: OwnerOrder) =>
  plan.addOnData && !getSpecialVoucher(Number(plan.data?.discountedPrice), terms)
    ? (terms.selectedAddOns ?? [])
    : [];

/** Tells the sales team what an owner orders. The listing belongs to it only once they pay. */
export const getOpportunityBody = (
  order: OwnerOrder,
  { opportunityId, stage, profileUuid, cityUuid }: Opportunity,
) => {
  const { plan, price, service, item } = order;
  const addOns = addOnsOf(order);
  // One uuid ties the package and its add-ons together, and a package alone carries none. It is
  // made anew for each body.
  const uuid = addOns.length ? generateUUID() : undefined;
  const { packageId, promotedDays = 0, actualPrice = 0 } = plan.data ?? {};
  // At another stage, or without an item, no listing is promoted and `propertyData` stays empty.
  const listingId = stage === ORDER_STAGES.confirmation ? item?.id : undefined;
  return {
    fetchNewPackages: true,
    fetchAllPackageCategories: true,
    opportunityData: {
      ownerOpportunityStageName: stage,
      opportunityPackageMappingV2Details: [
        {
          packageId,
          ...(uuid && { uuid }),
          pricingParameters: { promotedDays, startDate: Date.now() },
          ratePrice: actualPrice,
          salesPrice: price.salesPrice,
        },
        ...(uuid ? getAdOnPackageMappingDetails(addOns, uuid) : []),
      ],
      uuid: cityUuid ? [cityUuid] : [],
      ...(listingId && { ownerPromotedListingIds: [listingId] }),
    },
    id: opportunityId,
    propertyData: listingId ? { id: listingId } : {},
    miscOpportunityData: {
      tavrenoProfileId: profileUuid,
      packageType: typeOf(order),
      packageService: service,
    },
  };
};

/** The vouchers that make this order cheaper: see `priceOrder`. */
export const getVoucherIds = ({ plan, terms, countdown }: OwnerOrder): readonly Id[] => {
  // The same flag keeps the coupon out of `getPaymentBody`, so a blocked plan sends no discount at
  // all.
  if (plan.blockedAllDiscount) return [];
  const { flashDiscountData, originalSource, selectedOffer } = terms;
  // A flash coupon travels as a voucher id and others as a coupon code: `getPaymentBody` tests for
  // the opposite, so one offer is never sent both ways.
  const isFlash = selectedOffer?.coupons?.[0]?.isflashVoucher === true && !isDiscountVoucher(originalSource);
  // A special voucher takes the place of the countdown. For an upgrade whose own voucher is worth
  // 0, beside a renewal voucher with id 2 worth 300, the result is [2].
  const vouchers: (Voucher | undefined)[] = [
    getSpecialVoucher(Number(plan.data?.discountedPrice), terms) ?? countdown,
    isFlash ? getFlashDis(flashDiscountData?.voucherData) : undefined,
    isDropOffDiscount(terms.optOutDiscount) ? getOptOutDis(flashDiscountData?.voucherData) : undefined,
  ];
  // The empty list makes `flatMap` drop vouchers that are missing or have no id.
  return vouchers.flatMap((voucher) => voucher?.id ?? []);
};

/** Says what was chosen. The back end prices it by itself. */
export const getPaymentBody = (
  order: OwnerOrder,
  { opportunityId, extraData }: { opportunityId: Id; extraData: AnswerFields },
): AnswerFields => {
  const { plan, terms, service, item, hook_name, hook_screen, originalSource } = order;
  const coupon = terms.selectedOffer?.coupons?.[0];
  // This ends as the code itself or as something falsy. Spreading a falsy value adds nothing, so
  // `couponCode` and `offerId` are sent together or not at all.
  const hasCoupon =
    !plan.blockedAllDiscount &&
    !isDiscountVoucher(originalSource) &&
    !coupon?.isflashVoucher &&
    terms.couponCode;
  // `extraData` is what the confirmation answered. It comes first, so the order's own fields
  // replace those of the same name.
  return {
    ...extraData,
    orderType: orderTypes.TAVRENO_OWNER,
    opportunityId,
    packageId: plan.data?.packageId,
    packageName: plan.name,
    packageService: service,
    packageType: typeOf(order),
    listingId: item?.id,
    addOnPackageIds: addOnsOf(order).flatMap(({ data }) => data?.pkg?.packageId ?? []),
    ...(hasCoupon && { couponCode: terms.couponCode, offerId: wordOf(fieldsOf(coupon).offerId) }),
    voucherIds: getVoucherIds(order),
    source: originalSource,
    hook_name,
    hook_screen,
  };
};
