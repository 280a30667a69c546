import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getMyPackages, sectionsOf, type PackageSections, type PackageTab } from './myPackages';

/** What a seller has bought, for the tab that is open. */
export const useMyPackagesDataHook = (tab: PackageTab | 'all' = 'all'): PackageSections =>
  sectionsOf(useSellerSelector(getMyPackages), tab);
