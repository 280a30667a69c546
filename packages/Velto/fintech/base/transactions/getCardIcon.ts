/*
 * Picks the image of a transaction, first by its order type, then by the category of the rent
 * type, and at last a default.
 */
import { PROTECTION_IMAGES } from '../insurance/PROTECTION_IMAGES';
import { CATEGORY_IMAGES } from '../payrent/categories/CATEGORY_IMAGES';
import { EditUtils } from '../payrent/categories/EditUtils';
import { creditTypes } from '../payrent/categories/rentTypes';
import { TRANSACTION_IMAGES } from './TRANSACTION_IMAGES';

/**
 * The order counts: the first record with the order type as its own key is taken. If its entry is
 * undefined, the next record isn't tried and the category decides.
 */
const PRODUCTS: readonly Readonly<Record<string, number | undefined>>[] = [
  PROTECTION_IMAGES,
  TRANSACTION_IMAGES,
];

/** What stands for a product, or for what was paid. */
export const getCardIcon = (orderType: string, rentTypeId = 1): number =>
  PRODUCTS.find((images) => Object.hasOwn(images, orderType))?.[orderType] ??
  EditUtils.categoryIconImageMapper[creditTypes[rentTypeId] ?? ''] ??
  CATEGORY_IMAGES.defaultRentPayOption;
