import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import {
  fetchOwnerPackagePrices,
  fetchOwnerPackagePriceSuccess,
  fetchOwnerPackagePriceSuccessComm,
  ownerPackagePricesFailed,
  setComboMapData,
  setPackageCities,
} from '../packageActions';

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
  /** Those of a home that stand on a page of their own … */
  readonly morePackages?: PricesByService;
  /** … and all others. */
  readonly excludeMorePackage?: PricesByService;
}

interface PackagePricesState {
  packagePricesInfo: PackagePrices;
  packagePricesInfoComm: PackagePrices;
  /** Which add-ons go with which package. */
  comboMapData: AnswerFields;
  /** Where each package is sold: uuids of cities by the packages’ ids. */
  packageCities: AnswerFields;
  requests: { prices: Asked };
}

const NONE: PackagePrices = {};

const start: PackagePricesState = {
  packagePricesInfo: NONE,
  packagePricesInfoComm: NONE,
  comboMapData: {},
  packageCities: {},
  requests: { prices: NOT_ASKED },
};

/** What an owner pays for the package of a home, and of a commercial listing. */
export const packagePrices: Slice<PackagePricesState> = {
  reducer: keepRequests(
    createImmutableReducer<PackagePricesState>(start, (on) => {
      on(fetchOwnerPackagePriceSuccess, (state, { data }) => ({ ...state, packagePricesInfo: data }));
      on(fetchOwnerPackagePriceSuccessComm, (state, { data }) => ({ ...state, packagePricesInfoComm: data }));
      on(setComboMapData, (state, { data }) => ({ ...state, comboMapData: data }));
      on(setPackageCities, (state, { packageCities }) => ({ ...state, packageCities }));
    }),
    {
      prices: {
        asked: fetchOwnerPackagePrices,
        came: [fetchOwnerPackagePriceSuccess, fetchOwnerPackagePriceSuccessComm],
        failed: ownerPackagePricesFailed,
      },
    },
  ),
  onSignOut: 'clear',
};

export const getPackagePricesInfo = (state: State): PackagePrices =>
  state?.packagePrices?.packagePricesInfo ?? NONE;
export const getPackagePricesInfoComm = (state: State): PackagePrices =>
  state?.packagePrices?.packagePricesInfoComm ?? NONE;
export const getPackagePricesStatus = (state: State): Asked['status'] =>
  (state?.packagePrices?.requests ?? start.requests).prices.status;
export const getComboMapData = (state: State): AnswerFields =>
  state?.packagePrices?.comboMapData ?? EMPTY_STATE.OBJECT;
export const getPackageCities = (state: State): AnswerFields =>
  state?.packagePrices?.packageCities ?? EMPTY_STATE.OBJECT;
