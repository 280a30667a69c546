import { createSelector } from '@reduxjs/toolkit';
import { HomeSelectors } from '../../shared/home';
import { getBestPercentOffer } from '../pricing/offers';

const { getFlashDiscountData, getOwnerOffers, getSelectedOffer } = HomeSelectors;

/** The offer that makes packages cheapest now. Nothing without one. */
export const getBestOffer = createSelector(
  [getOwnerOffers, getSelectedOffer, getFlashDiscountData],
  (offers, selectedOffer, flashDiscountData) =>
    getBestPercentOffer({ offers, selectedOffer, flashDiscountData }),
);
