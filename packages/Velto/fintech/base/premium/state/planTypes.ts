import type { TP_ADDONS_ENUM } from './addonVocabulary';
import type { TpDiscountType } from './discountTypes';

export type Id = string | number;
export type Open = Readonly<Record<string, unknown>>;
/** A flag of the back end: some senders write it as a text. */
export type Flag = boolean | string;

/** What is shown of a plan. The back end's other fields pass through. */
export interface TpProductDetail {
  readonly name?: string;
  /** The name in the words of thanks for a purchase. */
  readonly ak_name?: string;
  readonly icon?: string;
  readonly rg_icon?: string;
  readonly is_highest?: Flag;
  readonly is_default?: Flag;
  readonly is_rm_enabled?: Flag;
  readonly benefits?: unknown;
  readonly benefits_list?: unknown;
  readonly web_benefits?: readonly Open[];
  /** Rupees, without tax. */
  readonly default_price?: number | string;
  readonly discount?: number | string;
  readonly validity?: number | string;
  readonly plans_bought?: number | string;
  /** What an order names. */
  readonly fallback_product_id?: Id;
  readonly [field: string]: unknown;
}

export interface TpProduct {
  readonly product_id?: Id;
  readonly product_type_name?: string;
  readonly service_id?: Id;
  /** The higher, the better the plan. */
  readonly priority?: number;
  readonly product_detail?: readonly TpProductDetail[];
  readonly [field: string]: unknown;
}

/** Plans by their keys. What counts is the order of the keys, which number the plans as they are to be shown. */
export type TpProductMap = Readonly<Record<string, TpProduct>>;

/** Per service, then per variant of its page. */
export type TpProductsByPage = Readonly<
  Record<string, Readonly<Record<string, TpProductMap | undefined>> | undefined>
>;

/** What a purchase page takes off the price. */
export interface TpDiscount {
  readonly type: TpDiscountType;
  /** In per cent. */
  readonly value: number | string;
  readonly value_metric: 'PERCENT';
  readonly label?: string;
}

/** What is sold with a plan. */
export interface TpAddOn {
  /** Rupees, with tax. */
  readonly amount: number | string;
  /** Rupees, without tax. */
  readonly displayAmount: number | string;
  readonly type: string;
  readonly label?: string;
}

export type TpAddonKey = (typeof TP_ADDONS_ENUM)[keyof typeof TP_ADDONS_ENUM];

/** An add-on that the payment pages offer. */
export interface TpPaymentAddOn {
  readonly name: string;
  readonly addOnAmount: number;
  readonly addOnAmountWithGst: number;
  readonly [field: string]: unknown;
}

/** What a price is made of, in rupees. It holds all that it takes to calculate it again. */
export interface TpPriceBreakUp {
  /** Of the plan, as listed. */
  readonly price: number;
  readonly discounts: readonly TpDiscount[];
  readonly addons: readonly TpAddOn[];
  /** Eighteen per cent are 0.18. */
  readonly gstValue: number;
  readonly isPromise: boolean;
  /** What the plan costs after its discounts. */
  readonly discountedPriceWithoutGst: number;
  readonly addOnsPrice: number;
  readonly addOnsPriceGst: number;
  /** Plan and add-ons, without tax. */
  readonly finalPrice: number;
  /** The tax on both. */
  readonly totalApplyingGst: number;
  /** What is paid. */
  readonly finalPriceWithGst: number;
}

/** What a purchase says of itself, beside its plan: it goes into the record of the plan being bought as it is. */
export interface TpPurchaseMarks {
  readonly fromNonNpoNudge?: boolean;
  /** Thanks the buyer when all is paid. */
  readonly showTMSuccessAck?: boolean;
  readonly price?: number | string;
  readonly isPackageDiscount?: boolean;
  readonly gamificationDetails?: unknown;
  readonly gamificationOrder?: boolean;
  readonly productType?: string;
  readonly surpriseAdded?: boolean;
  /** The host began it, and waits to hear how it ends. */
  readonly fromNativeOrderHandle?: boolean;
  readonly disableTpRazorPayDropOff?: boolean;
  readonly amount?: number | string;
  readonly source?: string;
  readonly discounts?: readonly TpDiscount[];
  readonly progressiveDiscountEnabled?: boolean;
  readonly isPackageSpecific?: boolean;
  readonly maxCapDiscountExp?: string;
}

/** The plan being bought. */
export interface TpBuyingProduct extends TpPurchaseMarks {
  readonly key?: string;
  readonly isPg: boolean;
  readonly name?: string;
  readonly priority?: number;
  readonly icon?: string;
  readonly rgIcon?: string;
  readonly isHighest: boolean;
  readonly isPopular: boolean;
  readonly isRmEnabled: boolean;
  readonly productId: Id;
  /** These three come with the order. */
  readonly orderId: Id;
  readonly userId?: Id;
  readonly entityId: Id;
  /** Rupees that the gateway has taken for it. */
  readonly paid?: number;
  /** A trial pack. */
  readonly isSachet: boolean;
  readonly benefits?: unknown;
  readonly isPromise: boolean;
  readonly displayPrice?: number | string;
  readonly ackProductName: string;
  readonly skipErrorCase?: boolean;
  /** An add-on to a plan that was bought before. */
  readonly postPurchaseAddon?: boolean;
  readonly tpBundlingValues?: readonly string[] | null;
}

/** All that a page, or the host, says of the purchase it begins. */
export interface TpPaymentInfo extends TpPurchaseMarks {
  readonly productId?: Id;
  readonly couponCode?: string | null;
  readonly purchaseChannel?: string;
  readonly selectedServiceForPlan?: string;
  readonly discountId?: Id | null;
  readonly serviceIndex?: number;
  readonly planValidityVal?: string;
  readonly isPriceBreakupShown?: boolean;
  readonly applyingGst?: number;
  readonly priceBreakUp?: Partial<TpPriceBreakUp>;
  readonly isRmEnabled?: boolean;
  readonly selectedPlan?: TpProduct;
  /** The add-ons, by the back end's names. */
  readonly tpBundlingValues?: readonly string[] | null;
  readonly isPromise?: boolean;
  readonly isPg?: boolean;
  readonly isSachet?: boolean;
  readonly skipErrorCase?: boolean;
  readonly postPurchaseAddon?: boolean;
  readonly deepDiscountFlag?: boolean;
  readonly dashboardNavEnabled?: boolean;
  readonly screen_name?: string;
  /** By the UPI app that was chosen beforehand, without the checkout. */
  readonly isPreSelectPayment?: boolean;
  readonly serviceType?: string;
  /** Typed for this purchase alone. Otherwise the buyer's own counts. */
  readonly email?: string;
  /** Which countdown may lower the price. */
  readonly countdown?: 'shop' | 'table';
  /** When the offer ends that was made to who had left, in milliseconds. */
  readonly offerEndsAt?: number;
}

/** What the back end is asked to create an order from. */
export interface TpOrderRequest extends TpPaymentInfo {
  readonly cityId?: string;
  readonly cityName?: string;
  readonly orderType?: string;
  readonly userDto?: {
    readonly profileUuid?: string;
    readonly fullName: string;
    readonly email: string | null;
    readonly optWhatsapp: boolean;
  };
  readonly paymentDto?: {
    readonly payerDetail: {
      readonly firstName: string;
      readonly phone?: string;
      readonly email: string | null;
    };
    readonly paymentDetail: {
      readonly amount: number;
      readonly paymentModeId: number;
      readonly sourceId: number;
    };
  };
}

/** What the back end tells of a buyer and the plan they own. Empty for everybody else. */
export interface PremiumUserData {
  readonly current_plan?: TpProduct & {
    readonly start_date_time?: number | string;
    readonly end_date_time?: number | string;
    /** How many owners can still be called. */
    readonly contacts_left?: number | string;
  };
  readonly current_plan_opportunity_id?: Id;
  readonly add_on_plan?: { readonly product?: { readonly products?: TpProductMap } };
  readonly upgrade_products?: { readonly products?: TpProductMap };
  readonly [field: string]: unknown;
}
