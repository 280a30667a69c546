/*
 * Checks which package is offered for listings of given ages and cities, and for which listing.
 */
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { decideCohortCondition } from './decideCohortCondition';

const [ASSIST_PLUS, GUARANTEED] = SELLER_CONSTANTS.COHORT_PKG_TYPES;

test('an owner is offered a package for the first listing that has waited from 4 to 10 days', () => {
  const old = (days: number, city_name: string) => ({
    id: days,
    city_name,
    user_flats: [{ created_at: Date.now() - days * 86_400_000 }],
  });
  const offer = (...activeResListings: ReturnType<typeof old>[]) => {
    const { bannerType, listingData } = decideCohortCondition({ activeResListings });
    return [bannerType, listingData.id];
  };
  // Ages 3 and 11 lie just outside the range; 5 fits, but Nagpur has no package.
  expect(offer(old(3, 'Pune'), old(11, 'Pune'), old(5, 'Nagpur'))).toEqual(['', undefined]);
  // Also shows that the case of a city's name doesn't matter.
  expect(offer(old(11, 'Pune'), old(10, 'pune'), old(4, 'Chennai'))).toEqual([ASSIST_PLUS, 10]);
  // The order of the listings decides, not that of the packages.
  expect(offer(old(4, 'Chennai'), old(10, 'Pune'))).toEqual([GUARANTEED, 4]);
});
