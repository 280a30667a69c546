import { createSelector } from '@reduxjs/toolkit';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { UserSelectors } from '../../shared/UserSelectors';
import type { PinningPlace } from './PinningProject';

interface WhereToPin {
  readonly city: PinningPlace;
  readonly locality: PinningPlace;
  /** The smaller of the two that are known. */
  readonly polygonUuid: string;
}

const ANYWHERE: PinningPlace = { uuid: '', name: '' };

/** Where projects are looked for. Until a place is chosen, it is the city in which the broker sells. */
export const getPinningPlace = createSelector(
  [
    NPPinningSelector.getPinningSelectedCity,
    NPPinningSelector.getPinningSelectedLocality,
    UserSelectors.getSalesCityDetails,
  ],
  (city, locality, salesCity): WhereToPin => ({
    city: city ?? salesCity,
    locality: locality ?? ANYWHERE,
    polygonUuid: locality?.uuid || (city ?? salesCity).uuid,
  }),
);
