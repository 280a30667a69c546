/*
 * Holds the fixed words of a listing card and picks the title and the price text of a home.
 */
import { textOf } from '../../../shared/utilities/answerFields';
import type { Listing } from '../listingFields';
import { getPriceConfig, getPriceToRender } from '../listingPrices';
import { titleOf } from '../listingTexts';

export const CARD_TEXTS = {
  UPGRADE_AND_UNLOCK_WITH: 'Upgrade and Unlock with',
  PLAN: 'Plan',
  VERIFIED: 'Verified',
  THREE_D_PROP: '3D Property',
  AD: 'Ad',
} as const;

export const genders = ['boys', 'girls'] as const;
/**
 * Derived from the array, so a new entry there widens the type as well.
 */
export type Gender = (typeof genders)[number];

/** "2 BHK Apartment", or the name of a project or a PG. */
export const getPrimaryText = (item: Listing): string => titleOf(item) || textOf(item.name);

/**
 * `??` moves on only from null or undefined, so an empty `displayValue` would still be used.
 */
export const getCardPrice = (item: Listing): string =>
  getPriceConfig(item)?.displayValue ?? getPriceToRender(item);
