import type { AdProduct, AdProducts } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PromotedListing } from './promotionRoutes';

const { PREMIER_ID, TAVRENO_EXPERT_ID, TAVRENO_EXPERT_PRO_ID, SERVICE_BUY, SERVICE_PG } = SELLER_CONSTANTS;

const HOME_MARKS: readonly number[] = [PREMIER_ID, TAVRENO_EXPERT_PRO_ID];
const MARKS: readonly number[] = [...HOME_MARKS, TAVRENO_EXPERT_ID];

/** Two of the marks are for homes alone. */
export const filterCommercialActivePackages = (products: readonly AdProduct[]): readonly AdProduct[] =>
  products.filter(({ productId }) => !HOME_MARKS.includes(productId));

interface Available {
  /** Ids of those that are simply on or off … */
  readonly marks: readonly number[];
  /** … and products that lift the listing in a locality. */
  readonly places: readonly AdProduct[];
}

/** With what its seller can lift a listing. */
export const availableProducts = (
  { buy = {}, rent = {} }: { buy?: AdProducts; rent?: AdProducts },
  { service, isCommercial }: Pick<PromotedListing, 'service' | 'isCommercial'>,
): Available => {
  if (service === SERVICE_PG) return { marks: [PREMIER_ID], places: [] };
  const all = Object.values(service === SERVICE_BUY ? buy : rent);
  const fitting = isCommercial ? filterCommercialActivePackages(all) : all;
  return {
    marks: fitting.map(({ productId }) => productId).filter((id) => MARKS.includes(id)),
    places: fitting.filter(({ productId, locality }) => !MARKS.includes(productId) && locality.length > 0),
  };
};
