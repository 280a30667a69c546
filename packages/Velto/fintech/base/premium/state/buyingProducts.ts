/*
 * Turns a picked plan into the flat record that a purchase works with. The flags of a selection
 * decide which stored list applies, the id is looked up there, and the plan's first detail is
 * merged with the marks of the purchase. A caller who already holds the plan passes it as
 * `selectedPlan`, which skips the lookup. The code only reads the state, and storing the record is
 * left to the caller.
 */
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { boolenChecker } from '@tavreno/common/shared/utilities/valueChecks';
import type { PremiumState } from './PremiumState';
import { getServiceNameByIndex } from './planServices';
import type { Id, TpBuyingProduct, TpProduct, TpProductMap, TpPurchaseMarks } from './planTypes';
import type { TenantMonitizationState } from './tenantMonitization';

/** Which list a plan is bought from. */
interface ProductList {
  readonly isPg?: boolean;
  readonly isSachet?: boolean;
  readonly isPromise?: boolean;
  readonly isAddOn?: boolean;
  readonly isUpgradePackages?: boolean;
  readonly isTPSpecificPkg?: boolean;
  readonly gamificationOrder?: boolean;
  readonly productType?: string;
  readonly serviceIndex?: number;
  /** The variant of the page. */
  readonly planValidityVal?: string;
}

/**
 * Picked from the slice's own type, so that the slice can be spread into a context as it is.
 */
type StoredProducts = Pick<
  TenantMonitizationState,
  'tmProducts' | 'pgTmProducts' | 'sachetProducts' | 'promiseProducts' | 'productsData' | 'premiumUserData'
>;

export interface ProductContext extends ProductList, Partial<StoredProducts> {
  readonly gamificationProduct?: TpProductMap;
  readonly tpTelesalesProduct?: TenantMonitizationState['tmProducts'];
}

/** The plans among which somebody buys. */
export const getBuyingProducts = (context: ProductContext): TpProductMap | undefined => {
  const { serviceIndex, planValidityVal = '', premiumUserData } = context;
  // These lists are nested by service name and then by the page's variant. If either level isn't
  // there yet, the result is undefined.
  const ofPage = (products: ProductContext['tmProducts']): TpProductMap | undefined =>
    products?.[getServiceNameByIndex(serviceIndex)]?.[planValidityVal];

  // The checks run from top to bottom and the first that fits wins: with both `isAddOn` and `isPg`
  // set, the add-ons are used. The game's list goes before all others, but only when it has plans;
  // until then, a game order falls through to the list that its other flags name.
  if (context.gamificationOrder && !isEmpty(context.gamificationProduct)) return context.gamificationProduct;
  if (context.productType === TP_PKG_PRODUCT_TYPE.TELESALES) return ofPage(context.tpTelesalesProduct);
  if (context.isAddOn) return premiumUserData?.add_on_plan?.product?.products ?? {};
  if (context.isUpgradePackages) return premiumUserData?.upgrade_products?.products ?? {};
  if (context.isPg) return context.pgTmProducts;
  if (context.isSachet) return context.sachetProducts?.products;
  if (context.isPromise) return context.promiseProducts?.products ?? {};
  if (context.isTPSpecificPkg) return context.productsData;
  return ofPage(context.tmProducts);
};

interface Selection extends TpPurchaseMarks, ProductList {
  readonly state: PremiumState;
  readonly productId?: Id;
  readonly orderId?: Id;
  readonly userId?: Id;
  readonly entityId?: Id;
  readonly skipErrorCase?: boolean;
  readonly postPurchaseAddon?: boolean;
  readonly tpBundlingValues?: readonly string[] | null;
  /** The plan itself, for who has it. Otherwise it is looked up by its id. */
  readonly selectedPlan?: TpProduct | null;
}

const recordOf = (
  { product_detail: details, priority }: TpProduct,
  productId: Id,
  selection: Selection,
): TpBuyingProduct => {
  // A plan without details still gives a record, with its name, icon and price undefined.
  const detail = details?.[0] ?? {};
  return {
    key: detail.name,
    isPg: selection.isPg ?? false,
    name: detail.name,
    priority,
    icon: detail.icon,
    rgIcon: detail.rg_icon,
    isHighest: boolenChecker(detail.is_highest),
    isPopular: boolenChecker(detail.is_default),
    isRmEnabled: boolenChecker(detail.is_rm_enabled),
    productId,
    orderId: selection.orderId ?? '',
    userId: selection.userId,
    entityId: selection.entityId ?? '',
    isSachet: selection.isSachet ?? false,
    benefits: detail.benefits,
    isPromise: selection.isPromise ?? false,
    displayPrice: detail.default_price,
    ackProductName: detail.ak_name ?? '',
    fromNonNpoNudge: selection.fromNonNpoNudge,
    showTMSuccessAck: selection.showTMSuccessAck,
    price: selection.price,
    isPackageDiscount: selection.isPackageDiscount,
    gamificationDetails: selection.gamificationDetails,
    gamificationOrder: selection.gamificationOrder,
    productType: selection.productType,
    progressiveDiscountEnabled: selection.progressiveDiscountEnabled,
    isPackageSpecific: selection.isPackageSpecific,
    tpBundlingValues: selection.tpBundlingValues,
  };
};

/** The first plan of a list that has the id, its own or the one that orders use. */
const lookUp = (selection: Selection, productId: Id): TpBuyingProduct | null => {
  const { tenantMonitization, tpTelesales, tpGuidedFlow } = selection.state;
  // The selection is spread after the slice, so its fields win over stored ones of the same name.
  // The lists of the other two slices are added by hand, as the plan's slice doesn't hold them.
  const products = getBuyingProducts({
    ...tenantMonitization,
    ...selection,
    tpTelesalesProduct: tpTelesales.tmProducts,
    gamificationProduct: tpGuidedFlow.gamificationOfferDetail.products,
  });
  // Ids are compared as texts, so 42 finds "42". Missing ids are skipped first, or
  // `String(undefined)` would match an id that reads "undefined".
  const found = Object.entries(products ?? {}).find(([, { product_id: id, product_detail: details }]) =>
    [id, details?.[0]?.fallback_product_id].some((own) => own != null && String(own) === String(productId)),
  );
  if (!found) return null;
  const [key, product] = found;
  const record = recordOf(product, productId, selection);
  // The key in the list replaces the one that `recordOf` took from the name, and also serves as
  // the name if there is none: a nameless plan under "gold" gets "gold" for both.
  return { ...record, key, name: record.name || key };
};

/** The record of a plan that somebody is about to buy. Nobody buys without a login. */
export const checkSelectedProduct = (selection: Selection): TpBuyingProduct | null => {
  const { state, productId, selectedPlan } = selection;
  // An id of 0 or an empty text counts as no id.
  if (!getIsLoggedIn(state) || !productId) return null;
  // Tests whether the field is there, not its value. With `selectedPlan: null` nothing is looked
  // up and the record has hardly more than the id and the marks, so leave the field out to get a
  // lookup.
  if (!('selectedPlan' in selection)) return lookUp(selection, productId);
  // The marks added below exist only on this path; a record that was looked up doesn't carry them.
  return {
    ...recordOf(selectedPlan ?? {}, productId, selection),
    surpriseAdded: selection.surpriseAdded,
    fromNativeOrderHandle: selection.fromNativeOrderHandle,
    disableTpRazorPayDropOff: selection.disableTpRazorPayDropOff,
    skipErrorCase: selection.skipErrorCase ?? false,
    postPurchaseAddon: selection.postPurchaseAddon ?? false,
    amount: selection.amount,
    source: selection.source,
    discounts: selection.discounts,
    maxCapDiscountExp: selection.maxCapDiscountExp,
  };
};
