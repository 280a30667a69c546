/*
 * Sorts the priced packages of sell, rent and PG into two groups each, by whether a package's key
 * is listed in MORE_SCREEN_PACKAGES of the same service. An entry keeps its key and its prices,
 * and lands in exactly one of the two groups.
 */
import { OWNER_PACKAGES_CONFIG_DATA } from '../OWNER_PACKAGES_CONFIG_DATA';
import type { PackagePrices } from '../owner/packagePrices';

type Prices = NonNullable<PackagePrices['results']>;

const { RESIDENTIAL } = OWNER_PACKAGES_CONFIG_DATA.categoryConfig;

const split = (data: Prices, service: keyof typeof RESIDENTIAL) => {
  const more: readonly string[] = RESIDENTIAL[service].MORE_SCREEN_PACKAGES;
  // A service without prices is read as an empty object, so both of its groups come out empty.
  const having = (isMore: boolean): Prices[string] =>
    Object.fromEntries(Object.entries(data[service] ?? {}).filter(([key]) => more.includes(key) === isMore));
  return [having(true), having(false)] as const;
};

/** Packages that stand on a page of their own, and all others. */
export const filterMoreAndOtherData = ({ data = {} }: { data?: Prices }) => {
  const [sellMorePackageData, sellExcludeMore] = split(data, 'SELL');
  const [rentMorePackageData, rentExcludeMore] = split(data, 'RENT');
  const [pgMorePackageData, pgExcludeMore] = split(data, 'PG');
  return {
    sellMorePackageData,
    rentMorePackageData,
    pgMorePackageData,
    sellExcludeMore,
    rentExcludeMore,
    pgExcludeMore,
  };
};
