import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { VisibilityPackageRecord } from '../broker/pinningPackages';
import { getMyPackages, isPinning, type MyPackages, type PackageRecord } from './myPackages';

/** An order of pinnings, with how many are left. */
export interface FoundPinnings extends VisibilityPackageRecord {
  readonly slotsBalance: number;
  readonly totalSlotCount: number;
}

interface Wanted {
  /** Of an order of pinnings: nothing else has one. */
  packageId?: number | string;
  productId?: number;
}

const allOf = ({ active, expired, upcoming }: MyPackages): readonly PackageRecord[] => [
  ...active,
  ...expired,
  ...upcoming,
];

const findPinnings = (packages: MyPackages, id: number | string): FoundPinnings | undefined => {
  const found = allOf(packages)
    .filter(isPinning)
    .find((record) => record.id === id);
  return (
    found && {
      ...found,
      slotsBalance: found.totalCap - found.total_pinnings_consumed,
      totalSlotCount: found.total_pinnings_consumed,
    }
  );
};

/** Looks among all that a seller has bought: for one order by its number, or for everything of a product. */
export function usePackageFinder(wanted: { packageId: number | string }): FoundPinnings | undefined;
export function usePackageFinder(wanted: {
  packageId?: undefined;
  productId?: number;
}): readonly PackageRecord[] | undefined;
export function usePackageFinder({
  packageId,
  productId,
}: Wanted): FoundPinnings | readonly PackageRecord[] | undefined {
  const packages = useSellerSelector(getMyPackages);
  if (packageId) return findPinnings(packages, packageId);
  return productId ? allOf(packages).filter((record) => record.productId === productId) : undefined;
}
