import { filter, map } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { serviceOfListing } from '../card/listingFacts';
import { createFreemiumSlots } from '../listingActions';
import { storeFreemiumProperties } from '../lists/listings';
import { freeTrialOffered } from './freeTrial';

/** The offer and the listings come in any order. */
export const freeTrialEpic: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter((action) => freeTrialOffered.match(action) || storeFreemiumProperties.match(action)),
    map(() => (state.value.freeTrial.isOffered ? state.value.listings.freemiumProperties[0] : undefined)),
    filter((listing) => listing !== undefined),
    map((listing) => createFreemiumSlots({ listingId: listing.id, serviceType: serviceOfListing(listing) })),
  );
