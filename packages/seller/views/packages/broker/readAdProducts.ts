/*
 * Turns an untyped answer into a record of ad products keyed by product id, keeping just the
 * entries that belong to the service asked for. Entries are filtered by service first, then read
 * into a product with its places, and last merged with an earlier product of the same id.
 */
import { recordsIn, textsIn } from '@tavreno/common/domain/listings/listingFields';
import { numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { AdProduct, AdProductPlace, AdProducts } from './adProducts';

const {
  PREMIER_ID,
  MINI_BILLBOARD_ID,
  LOWER_SHOWCASE_ID,
  UPPER_SHOWCASE_ID,
  SHOWCASE_ID,
  TAVRENO_EXPERT_ID,
  RENT_BILLBOARD,
  TAVRENO_EXPERT_PRO_ID,
} = SELLER_CONSTANTS;

/** They count wherever a listing is … */
const MARKS: readonly number[] = [PREMIER_ID, TAVRENO_EXPERT_ID, TAVRENO_EXPERT_PRO_ID];
/** … and these in some localities. */
const PLACES = [
  MINI_BILLBOARD_ID,
  LOWER_SHOWCASE_ID,
  UPPER_SHOWCASE_ID,
  SHOWCASE_ID,
  RENT_BILLBOARD,
] as const;
/**
 * An entry whose product id is not in here is dropped when it is read.
 */
const KNOWN: readonly number[] = [...MARKS, ...PLACES];

/**
 * Named localities come first. Without them a mark still gets one place that holds just its slot,
 * while a product from PLACES gets an empty list.
 */
const placesOf = ({ localities, productId }: AnswerFields, slotId: number): readonly AdProductPlace[] => {
  const named = recordsIn(localities);
  if (named.length)
    return named.map(({ name, uuid }) => ({ name: textOf(name), uuid: textOf(uuid), slotId }));
  return MARKS.includes(numberOf(productId)) ? [{ slotId }] : [];
};

const readProduct = (entry: AnswerFields): AdProduct | undefined => {
  const [productName, productId, slotId] = [
    textOf(entry.name),
    numberOf(entry.productId),
    numberOf(entry.slotId),
  ];
  // An empty name or a slot id of 0 counts as missing.
  if (!productName || !slotId || !KNOWN.includes(productId)) return undefined;
  return { productId, productName, locality: placesOf(entry, slotId) };
};

/**
 * The service of an entry may be one text or a list of texts.
 */
const offers = (service: string, { service: services }: AnswerFields): boolean =>
  textOf(services) === service || textsIn(services).includes(service);

/** What a seller has bought for a service. One product may lie in several slots: their places are joined. */
export const readAdProducts = (answer: unknown, service: string): AdProducts => {
  const products: Record<string, AdProduct> = {};
  for (const entry of recordsIn(answer).filter((one) => offers(service, one))) {
    const product = readProduct(entry);
    if (!product) continue;
    const known = products[product.productId];
    // Two entries of one product with one locality each become one product with two places, in the
    // order of the answer; the name comes from the first.
    products[product.productId] = known
      ? { ...known, locality: [...known.locality, ...product.locality] }
      : product;
  }
  return products;
};
