import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { fetchOwnerPackagePriceSuccess, fetchOwnerPackagePriceSuccessComm } from '../packageActions';

/** What a package costs, and what it brings. The back end's other fields pass through. */
export interface PackagePriceInfo {
  readonly packageId?: number | string;
  readonly title?: string;
  /** To be paid, without taxes and discounts. */
  readonly discountedPrice?: number;
  /** What stands struck out beside it. */
  readonly markupPrice?: number;
  readonly promotedDays?: number;
  /** How many seekers see the listing, in per cent. */
  readonly visibility?: number;
  readonly [field: string]: unknown;
}

/** "SELL", "RENT" and "PG", each with its packages by their keys. */
type PricesByService = Readonly<Record<string, Readonly<Record<string, PackagePriceInfo>>>>;

export interface PackagePrices {
  readonly results?: PricesByService;
  /** In per cent. */
  readonly taxDto?: { readonly gst?: number };
}

interface PackagePricesState {
  packagePricesInfo: PackagePrices;
  packagePricesInfoComm: PackagePrices;
}

const NONE: PackagePrices = {};

/** What an owner pays for the package of a home, and of a commercial listing. */
export const packagePrices: Slice<PackagePricesState> = {
  reducer: createImmutableReducer<PackagePricesState>(
    { packagePricesInfo: NONE, packagePricesInfoComm: NONE },
    (on) => {
      on(fetchOwnerPackagePriceSuccess, (state, { data }) => ({ ...state, packagePricesInfo: data }));
      on(fetchOwnerPackagePriceSuccessComm, (state, { data }) => ({ ...state, packagePricesInfoComm: data }));
    },
  ),
  onSignOut: 'clear',
};

export const getPackagePricesInfo = (state: State): PackagePrices =>
  state?.packagePrices?.packagePricesInfo ?? NONE;
export const getPackagePricesInfoComm = (state: State): PackagePrices =>
  state?.packagePrices?.packagePricesInfoComm ?? NONE;
