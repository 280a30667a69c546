import { recordsIn, textsIn } from '@tavreno/common/domain/listings/listingFields';
import {
  fieldsOf,
  numberIn,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';

export interface BrokerCity {
  readonly uuid: string;
  readonly name: string;
  readonly label: string;
  readonly id?: number;
}

/** For how many days packages are sold in each city, by its uuid. */
export type DaysConfig = Readonly<Record<string, readonly number[]>>;

export interface BrokerLocality {
  readonly id: number | string;
  readonly name: string;
}

/** What a broker can buy, in rupees and days. */
export interface BrokerPackage {
  readonly id: number | string;
  readonly packTitle: string;
  /** Before the discount … */
  readonly markUpPrice: number;
  /** … and what is paid. */
  readonly discountedPrice: number;
  readonly packageValidity: number;
  /** In percent. */
  readonly searchVisibility: number;
  readonly slotCount: number;
  readonly brevilos: number;
  readonly featuredVisibility: boolean;
  readonly propertyBoost: number;
  /** New projects that may stand first. */
  readonly npPinningCount: number;
  readonly hasSellerTags: boolean;
  /** The products for homes to let and for sale. One may be both. */
  readonly rentId: number | string;
  readonly resaleId: number | string;
}

/** Packages of one kind. */
export interface PackageGroup {
  readonly packageCategory: string;
  readonly packages: readonly BrokerPackage[];
}

/** What a package is for, where each has a product of its own. */
export const SALE = 'Sale';
export const RENT = 'Rent';

const idOf = (value: unknown): number | string => numberIn(value) ?? textOf(value);

const readPackage = (told: AnswerFields): BrokerPackage[] => {
  const id = idOf(told.id);
  const discountedPrice = numberIn(told.discountedPrice);
  // It would be ordered for nothing.
  if (!id || discountedPrice === undefined) return [];
  return [
    {
      id,
      packTitle: textOf(told.packTitle),
      markUpPrice: Math.max(discountedPrice, numberOf(told.markUpPrice)),
      discountedPrice,
      packageValidity: numberOf(told.packageValidity),
      searchVisibility: Math.min(100, Math.max(0, numberOf(told.searchVisibility))),
      slotCount: numberOf(told.slotCount),
      brevilos: numberOf(told.brevilos),
      featuredVisibility: told.featuredVisibility === true,
      propertyBoost: numberOf(told.propertyBoost),
      npPinningCount: numberOf(told.npPinningCount),
      hasSellerTags: (told.uniqueSellerTags ?? null) !== null,
      rentId: idOf(told.rentId),
      resaleId: idOf(told.resaleId),
    },
  ];
};

export const readBrokerCities = (value: unknown): BrokerCity[] =>
  recordsOf(value).flatMap((city) => {
    const [uuid, name] = [textOf(city.uuid), textOf(city.name)];
    return uuid ? [{ uuid, name, label: textOf(city.label) || name, id: numberIn(city.id) }] : [];
  });

export const readBrokerLocalities = (answer: unknown): BrokerLocality[] =>
  recordsOf(answer).flatMap((place) => {
    const [id, name] = [idOf(place.id), textOf(place.label) || textOf(place.name)];
    return id && name ? [{ id, name }] : [];
  });

export const parseDaysConfig = (value: unknown): DaysConfig =>
  Object.fromEntries(
    Object.entries(fieldsOf(value)).map(([city, days]) => [
      city,
      (Array.isArray(days) ? days : []).flatMap((count) => numberIn(count) ?? []),
    ]),
  );

export const parseBrokerPacksResponse = (answer: unknown): PackageGroup[] =>
  recordsOf(fieldsOf(answer).packageGroups).map((group) => ({
    packageCategory: textOf(group.packageCategory),
    packages: recordsIn(group.packages).flatMap(readPackage),
  }));

/** The heads of the packages take them in turn. */
export const parsebrokerPacksHeaderColor = (answer: unknown): string[] =>
  textsIn(fieldsOf(answer).headerColors);
