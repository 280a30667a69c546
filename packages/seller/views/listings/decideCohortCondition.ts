import { getDifferenceOfDays } from '@tavreno/common/shared/dates/dateDifferences';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { ListingRecord } from './ListingRecord';

const [ASSIST_PLUS, GUARANTEED] = SELLER_CONSTANTS.COHORT_PKG_TYPES;

/** Where each package can be had. A city of both is offered the first. */
const CITIES: readonly (readonly [bannerType: string, cities: readonly string[]])[] = [
  [ASSIST_PLUS, ['Mumbai', 'Pune', 'Bengaluru']],
  [GUARANTEED, ['Hyderabad', 'Chennai', 'Gurgaon', 'Noida']],
];

interface Cohort {
  showCohort: boolean;
  bannerType: string;
  listingData: ListingRecord | Record<string, never>;
}

/** An owner waits for answers by then, and hasn’t given up yet. */
const isWaiting = ({ user_flats: flats }: ListingRecord): boolean => {
  const { created_at: created } = flats?.[0] ?? {};
  const days = created ? getDifferenceOfDays(created) : 0;
  return days > 3 && days < 11;
};

/** The package that an owner is offered for the first listing that has been waiting for some days. */
export const decideCohortCondition = ({
  activeResListings = [],
}: {
  activeResListings?: readonly ListingRecord[];
}): Cohort => {
  for (const listing of activeResListings.filter(isWaiting)) {
    const city = listing.city_name?.toLowerCase();
    const offer = CITIES.find(([, cities]) => cities.some((name) => name.toLowerCase() === city));
    if (offer) return { showCohort: true, bannerType: offer[0], listingData: listing };
  }
  return { showCohort: false, bannerType: '', listingData: {} };
};
