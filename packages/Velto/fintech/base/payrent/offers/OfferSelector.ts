/*
 * Reads the offers, their loading flag and their error from the payrent slice.
 */
import type { PocState } from '../state/pocReducer';
import type { HomeOffer } from './transformOfferDataHome';

interface State {
  readonly pocReducer: PocState;
}

/** Those beside a payment of rent. */
export const OfferSelector = {
  // The cast checks nothing at run time, so readers still test the fields of each offer.
  getPocOffers: ({ pocReducer }: State): readonly HomeOffer[] => pocReducer.offers as readonly HomeOffer[],
  getIsOfferFetching: ({ pocReducer }: State): boolean => pocReducer.loaders.offers,
  getOffersError: ({ pocReducer }: State): unknown => pocReducer.errors.offers,
};
