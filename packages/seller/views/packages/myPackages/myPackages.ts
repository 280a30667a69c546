/*
 * Merges bought packages and pinning orders from the store into three lists by status, and cuts
 * these into titled sections for the page. The selectors are memoised, so unchanged input gives
 * the same objects and components that select them don't render again. Loading is tracked apart
 * from the content, as one state for both requests.
 */
import { createSelector } from '@reduxjs/toolkit';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import type { BrokerPackageRecord } from '../broker/BrokerPackageRecord';
import type { VisibilityPackageRecord, VisibilityPackages } from '../broker/pinningPackages';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';

const { ACTIVE_PRODUCTS_TITLE, EXPIRED_PRODUCTS_TITLE, UPCOMING_PRODUCTS_TITLE } = MY_PACKAGES_TEXTS;
const { getBrokerVisibilityPackage, getPackagesData, getRequests } = BrokerPackagesSelectors;

export type PackageTab = 'active' | 'upcoming' | 'expired';
/** A product of a package, or an order of new projects that stand first. */
export type PackageRecord = BrokerPackageRecord | VisibilityPackageRecord;
export type MyPackages = Readonly<Record<PackageTab, readonly PackageRecord[]>>;

/**
 * The presence of the field decides, not its value, so an order with an empty product list is
 * still a pinning.
 */
export const isPinning = (record: PackageRecord): record is VisibilityPackageRecord =>
  'npPinningProductDetails' in record;

/** Both kinds by where they stand, the pinnings first. */
export const parseBrokerPackageData = (
  { active = [], upcoming = [], expired = [] }: Partial<Record<PackageTab, readonly BrokerPackageRecord[]>>,
  pinnings: Partial<VisibilityPackages>,
): MyPackages => ({
  active: [...(pinnings.live ?? []), ...active],
  upcoming: [...(pinnings.upcoming ?? []), ...upcoming],
  expired: [...(pinnings.expired ?? []), ...expired],
});

/**
 * The inputs stand in the order of the parser's parameters. The pinnings' live list becomes active
 * here, while the other two names stay.
 */
export const getMyPackages = createSelector(
  [getPackagesData, getBrokerVisibilityPackage],
  parseBrokerPackageData,
);

export interface PackageSection {
  readonly title: string;
  readonly data: readonly PackageRecord[];
}
/**
 * A key that isn't there means that the list is empty, so callers have to expect undefined.
 */
export type PackageSections = Partial<Readonly<Record<PackageTab, PackageSection>>>;

const TITLES: Readonly<Record<PackageTab, string>> = {
  active: ACTIVE_PRODUCTS_TITLE,
  upcoming: UPCOMING_PRODUCTS_TITLE,
  expired: EXPIRED_PRODUCTS_TITLE,
};

/** What has something to show, in this order. */
export const sectionsOf = (packages: MyPackages, tab: PackageTab | 'all'): PackageSections =>
  Object.fromEntries(
    (['active', 'upcoming', 'expired'] as const)
      .filter((name) => (tab === 'all' || tab === name) && packages[name].length > 0)
      .map((name) => [name, { title: TITLES[name], data: packages[name] }]),
  );

/** Packages and pinnings come from two services: one that fails hides nothing of the other. */
export const getMyPackagesState = createSelector([getRequests], ({ packages, pinnings }) => {
  // Loading wins over failure: one pending and one error is 'loading' until the first settles, and
  // then 'failed'. A request that hasn't started counts as loading too.
  const states = [packages.status, pinnings.status];
  if (states.some((status) => status === 'pending' || status === 'init')) return 'loading';
  return states.includes('error') ? 'failed' : 'here';
});
