import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** Where a package stands. The lists of the answer are called the same. */
export type PackageStatus = 'live' | 'upcoming' | 'expired';

/** What somebody has bought, as the back end tells it: an entry for each slot. */
export type BoughtPackages = Readonly<Record<PackageStatus, readonly AnswerFields[]>>;

/** A row of a package's card. */
export interface PackageDetailRow {
  readonly value: number | string;
  readonly name: string;
  readonly key: string;
}

/** A product of a package that a broker has bought. */
export interface BrokerPackageRecord {
  readonly name: string;
  readonly status: PackageStatus;
  /** As in 5 Jan '24. */
  readonly startDate: string;
  readonly endDate: string;
  /** In seconds. */
  readonly startDateTimeStamp: number;
  readonly endDateTimeStamp: number;
  readonly slotId: number;
  readonly slotProductInfo: unknown;
  readonly service: unknown;
  /** The first of them. */
  readonly productIds?: number;
  readonly productId?: number;
  readonly localities: string;
  readonly details: readonly PackageDetailRow[];
  readonly breviloListingCap: number;
  readonly dcVerifiedListingCap: number;
  readonly slotListingCap: number;
  readonly dcVideoListingCap: number;
  readonly dcVideoCompletedCount: number;
  readonly dcVideoPendingCount: number;
  /** Below 0 when more were asked for than the package has. */
  readonly dcVideoListingCapAvailable: number;
  readonly imageVideoListingCap: number;
  readonly imageVideoCompletedCount: number;
  readonly imageVideoPendingCount: number;
  readonly imageVideoListingCapAvailable: number;
  readonly projectDetails: AnswerFields;
  readonly citySlotProjectDetails: readonly unknown[];
}
