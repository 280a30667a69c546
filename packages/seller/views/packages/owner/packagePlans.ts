/*
 * Joins prices, benefits and the layout of the pages into the plans that an owner can compare. For
 * each configured service, modifyPackageBenefits makes plans from the prices, and sortPlans
 * spreads them over three places. getOwnerPlans does this for homes and commercial listings, and
 * getOwnerPackageDetails feeds it from the store, working it out again when prices or benefits
 * change. Missing prices give empty lists, so the result has its full shape before any answer has
 * come.
 */
import { createSelector } from '@reduxjs/toolkit';
import { recordsIn, wordOf } from '@tavreno/common/domain/listings/listingFields';
import { fieldsOf, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { OWNER_PACKAGES_CONFIG_DATA } from '../OWNER_PACKAGES_CONFIG_DATA';
import { OwnerOrderReviewSelectors } from './ownerOrderReview';
import {
  getPackagePricesInfo,
  getPackagePricesInfoComm,
  type PackagePriceInfo,
  type PackagePrices,
} from './packagePrices';

const { categoryConfig, serviceConfig } = OWNER_PACKAGES_CONFIG_DATA;

/** A package with its price and what it brings, as the pages compare it. */
export interface PackagePlan extends PackagePriceInfo {
  /** Its key. */
  readonly packageName: string;
  readonly displayPackageName: string;
  /**
   * True for a literal true from the back end, not for "true" or 1.
   */
  readonly isPopular: boolean;
  /** In days. */
  readonly validity: number;
  readonly visibility: number;
  /**
   * actualPrice is the markup price where there is one, so it can differ from the back end's field
   * of that name.
   */
  readonly price: { readonly discountedPrice: number; readonly actualPrice: number };
  readonly featuresV2: readonly AnswerFields[];
}

/** Where the packages of a service stand: on the page, behind "more", and those to try. */
export interface PlansOfService {
  readonly mainScreenPackages: readonly PackagePlan[];
  readonly moreScreenPackages: readonly PackagePlan[];
  readonly bottomSheetPackages: readonly PackagePlan[];
}

/**
 * The keys come from serviceConfig, so a service added there also needs its places in
 * PackagePlaces.
 */
export interface OwnerPackageDetails {
  readonly RESIDENTIAL: Readonly<Record<(typeof serviceConfig.RESIDENTIAL)[number], PlansOfService>>;
  readonly COMMERCIAL: Readonly<Record<(typeof serviceConfig.COMMERCIAL)[number], PlansOfService>>;
}

interface PlanSources {
  /** By the packages’ ids. */
  benefits?: AnswerFields;
  priceData?: PackagePrices;
  serviceName: string;
}

/**
 * The raw fields are spread first, so the derived ones replace those of the same name. || passes
 * over zeros: promotedDays 0 with validity 90 gives 90 days, and markupPrice 0 with actualPrice
 * 4999 gives 4999. Prices are found by the service in capitals, benefits by the package's id, and
 * a package without benefits gets an empty list.
 */
export const modifyPackageBenefits = ({
  benefits = {},
  priceData = {},
  serviceName,
}: PlanSources): readonly PackagePlan[] =>
  Object.entries(priceData.results?.[serviceName.toUpperCase()] ?? {}).map(([packageName, info]) => ({
    ...info,
    packageName,
    displayPackageName: info.title || packageName,
    isPopular: info.isPopular === true,
    validity: numberOf(info.promotedDays) || numberOf(info.validity),
    visibility: numberOf(info.visibility),
    price: {
      discountedPrice: numberOf(info.discountedPrice),
      actualPrice: numberOf(info.markupPrice) || numberOf(info.actualPrice),
    },
    featuresV2: recordsIn(fieldsOf(benefits[wordOf(info.packageId)]).benefits),
  }));

interface Places {
  readonly MAIN_SCREEN_PACKAGES: readonly string[];
  readonly MORE_SCREEN_PACKAGES: readonly string[];
  readonly BOTTOM_SHEET_PACKAGES: readonly string[];
}

/** By category and service. */
export interface PackagePlaces {
  readonly RESIDENTIAL: Readonly<Record<(typeof serviceConfig.RESIDENTIAL)[number], Places>>;
  readonly COMMERCIAL: Readonly<Record<(typeof serviceConfig.COMMERCIAL)[number], Places>>;
}

/** A package has one place: the first that names it. */
const sortPlans = (plans: readonly PackagePlan[], places: Places): PlansOfService => {
  const { MAIN_SCREEN_PACKAGES: main, MORE_SCREEN_PACKAGES: more, BOTTOM_SHEET_PACKAGES: trials } = places;
  // A key that stands in both main and more is found in main and isn't looked for further.
  // includes minds the case, so the lists must spell keys as the prices do.
  const placeOf = ({ packageName }: PackagePlan) =>
    [main, more, trials].find((one) => one.includes(packageName));
  // Compares the lists themselves, not their contents, so the three must be separate arrays: one
  // array used for two places would show its packages in both. A plan that no list names has no
  // place and is left out of the result. Within a place, plans keep the order of the prices, not
  // of the list.
  const inPlace = (place: readonly string[]) => plans.filter((plan) => placeOf(plan) === place);
  return {
    mainScreenPackages: inPlace(main),
    moreScreenPackages: inPlace(more),
    bottomSheetPackages: inPlace(trials),
  };
};

/** All packages that an owner can buy, by category and service. */
export const getOwnerPlans = ({
  packageInfo,
  commPackageInfo,
  benefitData,
  places = categoryConfig,
}: {
  packageInfo?: PackagePrices;
  commPackageInfo?: PackagePrices;
  benefitData?: AnswerFields;
  places?: PackagePlaces;
}): OwnerPackageDetails => {
  // Object.fromEntries forgets which keys it was given, hence the cast. It holds because each
  // service gets an entry, even one without prices.
  const plansOf = <Service extends string>(
    services: readonly Service[],
    placesOf: Readonly<Record<Service, Places>>,
    priceData?: PackagePrices,
  ) =>
    Object.fromEntries(
      services.map((serviceName) => [
        serviceName,
        sortPlans(
          modifyPackageBenefits({ benefits: benefitData, priceData, serviceName }),
          placesOf[serviceName],
        ),
      ]),
    ) as Record<Service, PlansOfService>;
  // Each category looks in its own prices, while the benefits, keyed by package id, serve both.
  return {
    RESIDENTIAL: plansOf(serviceConfig.RESIDENTIAL, places.RESIDENTIAL, packageInfo),
    COMMERCIAL: plansOf(serviceConfig.COMMERCIAL, places.COMMERCIAL, commPackageInfo),
  };
};

/** The same with what is known now. Prices that come later, or fail, leave the rest as it is. */
export const getOwnerPackageDetails = createSelector(
  [getPackagePricesInfo, getPackagePricesInfoComm, OwnerOrderReviewSelectors.getBenefits],
  (packageInfo, commPackageInfo, { benefitsData }): OwnerPackageDetails =>
    getOwnerPlans({ packageInfo, commPackageInfo, benefitData: benefitsData }),
);
