import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { isListingNextStatusRepostOrReactivate, isPlot } from '../card/listingFacts';
import type { ListingRecord } from '../ListingRecord';
import { canUserReactivate, needsActivations, type ListingLimits } from './canUserReactivate';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED, SERVICE_PG } = SELLER_CONSTANTS;

export type StatusStep =
  /** Asks why … */
  | 'reasons'
  /** … or needn't: it happens at once. */
  | 'autoReactivate'
  | 'repost'
  | 'verification'
  /** There are as many live listings as there may be. */
  | 'upgrade'
  /** The activations are used up. */
  | 'blocker';

interface WantedChange extends ListingLimits {
  listing: Pick<ListingRecord, 'repost_count' | 'is_uc_property' | 'property_type_id'>;
  service: string;
  currentStatus: string;
  newStatus: string;
  /** Who has a listing verified before it comes back for the first time. */
  whoVerifies: 'brokers' | 'everyone' | 'nobody';
}

/** Whether the listing comes back only once it is verified. */
export const mustVerify = ({
  listing,
  service,
  newStatus,
  userType,
  whoVerifies,
}: Pick<WantedChange, 'listing' | 'service' | 'newStatus' | 'userType' | 'whoVerifies'>): boolean =>
  (whoVerifies === 'everyone' || (whoVerifies === 'brokers' && isBroker(userType))) &&
  newStatus === LISTING_TYPE_ACTIVE &&
  !((listing.repost_count ?? 0) > 0) &&
  !listing.is_uc_property &&
  !isPlot(listing.property_type_id) &&
  service !== SERVICE_PG;

/** What follows when a seller wants another status for a listing. */
export const nextStatusStep = (wanted: WantedChange): StatusStep => {
  const { currentStatus, newStatus, service, userType } = wanted;
  // Nobody is kept from deleting.
  if (newStatus !== LISTING_TYPE_DELETED && !canUserReactivate(wanted))
    return needsActivations(wanted) ? 'blocker' : 'upgrade';
  if (mustVerify(wanted)) return 'verification';
  if (userType === USER_TYPE.OWNER_PC)
    return isListingNextStatusRepostOrReactivate({ currentStatus, newStatus }) ? 'autoReactivate' : 'reasons';
  return newStatus === LISTING_TYPE_ACTIVE && service !== SERVICE_PG ? 'repost' : 'reasons';
};
