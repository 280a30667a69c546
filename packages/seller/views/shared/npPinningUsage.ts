import { createSelector } from '@reduxjs/toolkit';
import type { PinningUsage } from '../broker/pinning/PinningProject';
import { useSellerSelector } from './state/useSellerSelector';
import type { PartialSellerState as State } from './state/SellerState';

const UNKNOWN: PinningUsage = {};

export const getNpPinningUsage = (state: State): PinningUsage =>
  state?.brokerPackages?.npPinningDetails?.npPinningUsage ?? UNKNOWN;

/** How many new projects a broker can put first, and how many pinnings are in use. */
export const getNpPinningShares = createSelector(
  [getNpPinningUsage],
  ({ npPinningCap: totalSlots, totalNpPinningSlots: usedSlots }) => ({
    totalSlots,
    usedSlots,
    /** In percent. */
    utilizationRatio: Math.round((100 * (usedSlots ?? 0)) / (totalSlots || usedSlots || 1)),
    noNpSlotActive: totalSlots === 0 && usedSlots === 0,
  }),
);

export const useNpPinningUsage = () => useSellerSelector(getNpPinningShares);
