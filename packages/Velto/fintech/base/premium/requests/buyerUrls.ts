/*
 * Builds the addresses that requests about a plan's manager, its homes, its gifts and the card
 * game are sent to. Each function hands a path to rentPayUrl and sends nothing itself. What
 * varies, an order's id or a query, is escaped before it is put into the path.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';
import type { Id } from '../state/planTypes';

/**
 * Without it a slash or an ampersand in a value would change the address: "a/b" becomes "a%2Fb"
 * and stays one segment.
 */
const part = encodeURIComponent;

// The relationship manager

export const getRmDetailsUrl = (orderId: Id): string =>
  rentPayUrl(`v1/premium/orders/${part(orderId)}/manager`);
export const getRMFeedbackUrl = (): string => rentPayUrl('v1/premium/manager/ratings');
export const getChangeRMUrl = (): string => rentPayUrl('v1/premium/manager/changes');
export const getCallbackRequestForRm = (): string => rentPayUrl('v1/premium/manager/calls');
export const tpRmReportReport = (): string => rentPayUrl('v1/premium/manager/reports');

// Homes

export const getCuratedListURl = (): string => rentPayUrl('v1/premium/curated-homes');
export const getPostPurchasePropertyBundle = (): string => rentPayUrl('v1/premium/unlocked-homes');

// The surprise gift

export const getTpSelectorV2Api = (query: object): string =>
  rentPayUrl(`data/v2/entity/order/selector?query=${part(JSON.stringify(query))}`);
export const getTpSurpriseOfferListUrl = (entityId: Id): string =>
  rentPayUrl(`v1/premium/orders/${part(entityId)}/gifts`);
export const getTpSurpriseClaimUrl = (): string => rentPayUrl('v1/premium/gifts/claims');

// The card game

export const getGamificationDetails = (): string => rentPayUrl('v1/premium/game');
export const getGamificationClaimOffer = (): string => rentPayUrl('v1/premium/game/offers');
