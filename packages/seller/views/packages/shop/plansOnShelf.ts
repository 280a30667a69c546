/*
 * Finds the plans for a shelf, which is a service together with whether it is commercial, and
 * single plans or cards among them. Words from outside go through planServiceFrom first, so that
 * the service can serve as a key into the packages in the state.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import type { SellerState } from '../../shared/state/SellerState';
import type { PackageCard } from '../owner/ownerPackageActions';
import { getOwnerPackageDetails, type PackagePlan, type PlansOfService } from '../owner/packagePlans';
import type { PlanChoice, PlanService } from './ownerShop';

export type Shelf = Omit<PlanChoice, 'packageType'>;

/**
 * One constant object, so that a selector answering with it gives the same reference each time.
 */
const NOTHING: PlansOfService = {
  mainScreenPackages: [],
  moreScreenPackages: [],
  bottomSheetPackages: [],
};

/** "buy" is another word for it, and the default. */
export const planServiceFrom = (text = ''): PlanService => {
  // 'rent' gives RENT and 'pg' gives PG; 'buy', an empty text or an unknown word give SELL.
  const word = text.toUpperCase();
  return word === 'RENT' || word === 'PG' ? word : 'SELL';
};

export const getPlansOnShelf = (state: SellerState, { service, isCommercial }: Shelf): PlansOfService => {
  const { RESIDENTIAL, COMMERCIAL } = getOwnerPackageDetails(state);
  if (!isCommercial) return RESIDENTIAL[service];
  // There are no commercial packages for PG, so this pair gets empty lists instead of a lookup.
  return service === 'PG' ? NOTHING : COMMERCIAL[service];
};

/**
 * The match is exact, in upper and lower case, too.
 */
export const findPlan = (plans: readonly PackagePlan[], key: string): PackagePlan | undefined =>
  plans.find(({ packageName }) => packageName === key);

/** What a plan brings, section by section. Until the sections have come, all in one. */
export const cardOf = (
  cards: readonly PackageCard[],
  { packageId, promotedDays, featuresV2 }: PackagePlan,
): PackageCard =>
  cards.find(({ packageDetails }) => wordOf(packageDetails?.packageId) === wordOf(packageId)) ?? {
    packageDetails: { packageId, promotedDays },
    packageBenefits: [{ type: 'default_type', benefits: featuresV2 }],
  };
