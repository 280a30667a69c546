/*
 * Chooses, by product type, the action that stores a fetched list of plans. It only returns the
 * action, so nothing is stored until the caller dispatches it. A missing list is stored as an
 * empty one.
 */
import { TP_PKG_PRODUCT_TYPE } from '@tavreno/common/shared/constants/premiumPlan';
import * as Actions from '../premiumPlanActions';
import { getServiceNameByIndex } from './planServices';
import type { TpProductMap } from './planTypes';

interface FetchedProducts {
  readonly productType?: string;
  readonly products?: TpProductMap;
  readonly discounts?: unknown;
  readonly serviceIndex?: number;
  /** The variant of the page. */
  readonly experiment: string;
  readonly headerBeData?: Actions.HeaderTexts;
}

/** Puts a fetched list of plans in its place. Types without one of their own are normal plans. */
export const getActionsToStoreTpProductData = ({
  productType,
  products = {},
  discounts = {},
  serviceIndex,
  experiment: variant,
  headerBeData = {},
}: FetchedProducts) => {
  // Only telesales and normal plans are filed by service and variant. `getBuyingProducts` finds
  // the service name through the same function, so both must be given the same index.
  const type = getServiceNameByIndex(serviceIndex);
  switch (productType) {
    case TP_PKG_PRODUCT_TYPE.ADDON:
      return Actions.storeAddonProductList({ products });
    case TP_PKG_PRODUCT_TYPE.TRIAL:
      return Actions.saveSachetProducts({ products });
    case TP_PKG_PRODUCT_TYPE.PG:
      return Actions.storeTpPgProductsList({ products });
    // Discounts are kept for this type and telesales only, header texts for normal plans only.
    case TP_PKG_PRODUCT_TYPE.PROMISE_V2:
      return Actions.savePromiseProducts({ products, discounts });
    case TP_PKG_PRODUCT_TYPE.TELESALES:
      return Actions.storeTeleSalesProductList({ type, variant, products, discounts });
    default:
      return Actions.storeProductList({ type, variant, products, headerBeData });
  }
};
