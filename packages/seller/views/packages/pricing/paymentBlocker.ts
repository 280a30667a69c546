/*
 * Decides whether a listing may have a package and words the refusal. The price limits are tested
 * first, then the city, and the first that fails gives the text. A caller that knows only a
 * package's id goes through a lookup in the state, which then runs the same check. Limits or
 * cities that are missing do not block.
 */
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { numberIn, numberOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { getPackageCities, getPackagePricesInfo, type PackagePriceInfo } from '../owner/packagePrices';

const { SERVICE_RENT, PACKAGE_NOT_IN_CITY, PACKAGE_ONLY_FOR } = SELLER_CONSTANTS;

/** "… for listings with price between 5000 and 9000." Empty for a package that any listing can have. */
export const getPackagePriceConditionsStr2 = (
  { title = '', priceDependency, minPrice, maxPrice }: PackagePriceInfo = {},
  isRent = false,
): string => {
  if (!priceDependency) return '';
  // A minimum of 0 and a missing one must stay apart here, as the last return tells them from each
  // other.
  const [min, max] = [numberIn(minPrice), numberIn(maxPrice)];
  const start = `${title} ${PACKAGE_ONLY_FOR} ${isRent ? 'rent' : 'price'}`;
  // A minimum of 0 is falsy and falls through: 0 and 5000 read "less than 5000", not "between 0
  // and 5000".
  if (max && min) return `${start} between ${min} and ${max}.`;
  if (max) return `${start} less than ${max}.`;
  return min === undefined ? '' : `${start} greater than ${min}.`;
};

/** The same for all packages of a service. */
export const getPackagePriceConditionsStr = (
  packages: Readonly<Record<string, PackagePriceInfo>> = {},
  isRent = false,
): readonly string[] =>
  Object.values(packages)
    .map((one) => getPackagePriceConditionsStr2(one, isRent))
    .filter(Boolean);

/**
 * Both limits are themselves accepted. A maximum that is missing or 0 counts as no maximum, hence
 * Infinity.
 */
const isPriceAccepted = ({ priceDependency, minPrice, maxPrice }: PackagePriceInfo, price: number): boolean =>
  !priceDependency || (price >= numberOf(minPrice) && price <= (numberOf(maxPrice) || Infinity));

/** Where nobody knows the cities, the package is sold everywhere. */
const isSoldIn = ({ packageId }: PackagePriceInfo, cities: AnswerFields, city: unknown): boolean => {
  const sold = cities[wordOf(packageId)];
  // A listing whose city is unknown passes too, as does a package whose list is empty.
  return !Array.isArray(sold) || !sold.length || !city || sold.includes(city);
};

export interface PaymentBlocker {
  isPaymentBlocked: boolean;
  /** What the owner reads. */
  paymentBlockedStr: string;
}

/** Whether a listing can have a package, by its price and its city. */
export const checkPaymentBlockedStatus = ({
  selectedPackage = {},
  selectedProperty = {},
  isRent = false,
  packageCities = {},
}: {
  selectedPackage?: PackagePriceInfo;
  selectedProperty?: Partial<ListingRecord>;
  isRent?: boolean;
  /** Where each package is sold. */
  packageCities?: AnswerFields;
}): PaymentBlocker => {
  // Only the first of user_flats is read. A listing without a price counts as 0, so it is refused
  // once the minimum is above 0.
  const { rent, price } = selectedProperty.user_flats?.[0]?.user_flat_details ?? {};
  if (!isPriceAccepted(selectedPackage, numberOf(isRent ? rent : price)))
    return {
      isPaymentBlocked: true,
      paymentBlockedStr: getPackagePriceConditionsStr2(selectedPackage, isRent),
    };
  const { city_uuid: city, city_name: name = '' } = selectedProperty;
  return isSoldIn(selectedPackage, packageCities, city)
    ? { isPaymentBlocked: false, paymentBlockedStr: '' }
    : { isPaymentBlocked: true, paymentBlockedStr: PACKAGE_NOT_IN_CITY(selectedPackage.title ?? '', name) };
};

/** The same for a package of which only the id is known. */
export const checkPckgBlockerDependency = (
  state: SellerState,
  {
    selectedProperty,
    packgId,
    pckgService,
  }: { selectedProperty?: Partial<ListingRecord>; packgId?: number | string; pckgService?: string },
): PaymentBlocker => {
  const isRent = pckgService?.toLowerCase() === SERVICE_RENT;
  const { results } = getPackagePricesInfo(state);
  // Ids are compared as text, so 12 finds "12". Without the check for undefined, a package without
  // an id would match a missing packgId, as both become "undefined".
  const selectedPackage = Object.values(results?.[isRent ? 'RENT' : 'SELL'] ?? {}).find(
    ({ packageId }) => packageId !== undefined && String(packageId) === String(packgId),
  );
  // An id that finds no package, or a missing listing, blocks nothing.
  return selectedPackage && selectedProperty
    ? checkPaymentBlockedStatus({
        selectedPackage,
        selectedProperty,
        isRent,
        packageCities: getPackageCities(state),
      })
    : { isPaymentBlocked: false, paymentBlockedStr: '' };
};
