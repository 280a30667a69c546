import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import {
  fieldsOf,
  numberIn,
  numberOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { PackageStatus } from './BrokerPackageRecord';

const { NP_PINNING_ID, UPCOMING, LISTING_FILTER_ACTIVE, LISTING_FILTER_EXPIRED, LISTING_FILTER_CANCELLED } =
  SELLER_CONSTANTS;

/** Some days on which new projects stand first. The back end's other fields pass through. */
export interface PinningProduct {
  /** In milliseconds. */
  readonly startDate: number;
  readonly endDate: number;
  readonly packageValidity: unknown;
  readonly status: PackageStatus;
  readonly [field: string]: unknown;
}

/** An order of new projects that stand first, as far as it has one status. */
export interface VisibilityPackageRecord {
  /** Of the order: one that is partly over is in two groups. */
  readonly id: number;
  readonly productId: number;
  readonly npPinningProductDetails: readonly PinningProduct[];
  readonly showOppId: true;
  readonly total_pinnings_consumed: number;
  readonly totalCap: number;
  readonly status: PackageStatus;
}

export type VisibilityPackages = Readonly<Record<PackageStatus, readonly VisibilityPackageRecord[]>>;

export const NO_VISIBILITY_PACKAGES: VisibilityPackages = { live: [], upcoming: [], expired: [] };

/** The back end tells a time as a number or as a text. */
const timeOf = (value: unknown): number => {
  const time = numberIn(value) ?? new Date(String(value ?? '')).getTime();
  return Number.isNaN(time) ? Date.now() : time;
};

const sum = (products: readonly PinningProduct[], field: string): number =>
  products.reduce((total, product) => total + numberOf(product[field]), 0);

const readOrder = (order: AnswerFields, status: PackageStatus): VisibilityPackageRecord[] => {
  const products = recordsIn(order.npPinningPackageProductDetails).map((product) => ({
    ...product,
    startDate: timeOf(product.startDate),
    endDate: timeOf(product.endDate),
    packageValidity: product.validity,
    status,
  }));
  if (!products.length) return [];
  return [
    {
      id: numberOf(order.opportunityId),
      productId: NP_PINNING_ID,
      npPinningProductDetails: products,
      showOppId: true,
      total_pinnings_consumed: sum(products, 'totalSlots'),
      totalCap: sum(products, 'totalCap'),
      status,
    },
  ];
};

/** From an answer for each status. */
export const parseBrokerVisibilityPackageData = (
  answers: Readonly<Record<PackageStatus, unknown>>,
): VisibilityPackages => {
  const read = (status: PackageStatus): readonly VisibilityPackageRecord[] =>
    recordsIn(fieldsOf(fieldsOf(answers[status]).data).opportunityDetails).flatMap((order) =>
      readOrder(order, status),
    );
  return { live: read('live'), upcoming: read('upcoming'), expired: read('expired') };
};

/** What such an order holds, with where each of them stands. */
export type SlotDetails = readonly AnswerFields[];

const SLOT_STATUSES = {
  live: LISTING_FILTER_ACTIVE,
  upcoming: UPCOMING,
  expired: LISTING_FILTER_EXPIRED,
  cancelled: LISTING_FILTER_CANCELLED,
} as const;

/** In one list, the live ones first. */
export const parseSlotDetailsData = (data: unknown): SlotDetails =>
  Object.entries(SLOT_STATUSES).flatMap(([name, status]) =>
    recordsIn(fieldsOf(data)[name]).map((slot) => ({ ...slot, status })),
  );
