/*
 * Turns the bought packages into flat records, one for each product, with dates, caps and the rows
 * that a card shows. parsePackagesData goes through the statuses, parseEntry reads one package and
 * looks up by its slot what is in use, and getDetails chooses the rows by the product's name.
 * Nothing is kept between calls: the counts come in as PackageUse, so records have to be made anew
 * when these change.
 */
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import {
  fieldsOf,
  numberIn,
  numberOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import type { AdProductListingCounts, CertifiedCounts } from '../../listings/counts/countsAnswers';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type {
  BoughtPackages,
  BrokerPackageRecord,
  PackageDetailRow,
  PackageStatus,
} from './BrokerPackageRecord';

const {
  PACKAGE_STATUS_LIVE,
  PACKAGE_STATUS_UPCOMING,
  PACKAGE_STATUS_EXPIRED,
  PACKAGE_KEY_LIVE,
  PACKAGE_KEY_CAP,
  PACKAGE_KEY_LIVE_TOTAL,
  LOCALITY,
  LOCALITIES,
  LIVE_LISTINGS,
  LISTINGS_CAP,
  LIVE_EXPERT_LISTINGS,
  EXPERT_LISTINGS_CAP,
  LIVE_EXPERT_PRO_LISTINGS,
  EXPERT_PRO_LISTINGS_CAP,
  LIVE_ZIRERUZI_LISTINGS,
  ZIRERUZI_LISTINGS_CAP,
} = SELLER_CONSTANTS;

/** What is in use of a seller's packages, and how much they may use. */
export interface PackageUse {
  /**
   * Either kind of counts may be absent; it then counts as 0.
   */
  readonly homes?: AdProductListingCounts;
  readonly commercial?: CertifiedCounts;
  readonly totalLiveListings: number;
  /** The caps of the profile. */
  readonly caps: AnswerFields;
}

type BySlot = Readonly<Record<string, number>> | undefined;
const at = (counts: BySlot, slotId: number): number => counts?.[slotId] ?? 0;

const row = (value: number | string, name: string, key: string): PackageDetailRow => ({ value, name, key });

type Rows = (use: PackageUse, slotId: number) => readonly PackageDetailRow[];

/**
 * `cap` is the name of a field among the profile's caps. These rows leave out the slot: they show
 * all live listings against one cap of the profile.
 */
const totalRows =
  (cap: string): Rows =>
  ({ totalLiveListings, caps }) => [
    row(totalLiveListings, LIVE_LISTINGS, PACKAGE_KEY_LIVE),
    row(numberOf(caps[cap]), LISTINGS_CAP, PACKAGE_KEY_CAP),
  ];

/**
 * The keys are compared with the product names letter by letter, so a name that differs at all
 * falls through to the later rules of getDetails.
 */
const ROWS: Readonly<Record<string, Rows>> = {
  'Tavreno Expert': ({ homes, commercial, caps }, slotId) => {
    // Homes and commercial listings fill the same slot: 3 of one and 2 of the other show as 5.
    const inSlot =
      at(homes?.certifiedListingsCountSlotWise, slotId) +
      at(commercial?.certifiedListingsCountSlotWise, slotId);
    // The same sum over all slots, for the row with the total key.
    const inAll = (homes?.certifiedListingsCount ?? 0) + (commercial?.certifiedListingsCount ?? 0);
    return [
      row(inSlot, LIVE_EXPERT_LISTINGS, PACKAGE_KEY_LIVE),
      row(numberOf(caps.certified_listing_count), EXPERT_LISTINGS_CAP, PACKAGE_KEY_CAP),
      row(inAll, LIVE_EXPERT_LISTINGS, PACKAGE_KEY_LIVE_TOTAL),
    ];
  },
  'Tavreno Expert Pro': ({ homes, caps }, slotId) => [
    row(at(homes?.certifiedProListingsCountSlotWise, slotId), LIVE_EXPERT_PRO_LISTINGS, PACKAGE_KEY_LIVE),
    row(numberOf(caps.certified_pro_listing_cap), EXPERT_PRO_LISTINGS_CAP, PACKAGE_KEY_CAP),
    row(homes?.certifiedProListingsCount ?? 0, LIVE_EXPERT_PRO_LISTINGS, PACKAGE_KEY_LIVE_TOTAL),
  ],
  'Dizarur Adavuziz': ({ homes, caps }, slotId) => [
    row(at(homes?.zireruziListingsCountSlotWise, slotId), LIVE_ZIRERUZI_LISTINGS, PACKAGE_KEY_LIVE),
    row(numberOf(caps.zireruzi_listings_cap), ZIRERUZI_LISTINGS_CAP, PACKAGE_KEY_CAP),
    row(homes?.zireruziListingsCount ?? 0, LIVE_ZIRERUZI_LISTINGS, PACKAGE_KEY_LIVE_TOTAL),
  ],
  'Vovodo Vori': totalRows('rent_residential_cap'),
};
const valueRows = totalRows('listing_cap');

/** What a package's card tells of its use. `localities` are those in which it counts, as one text. */
export const getDetails = (
  use: PackageUse,
  name: string,
  localities: string,
  slotId: number,
): readonly PackageDetailRow[] => {
  // Only the table's own keys count. A plain lookup with a name like 'constructor' would find an
  // inherited function and call it as if it made rows.
  const rows = Object.hasOwn(ROWS, name) ? ROWS[name] : undefined;
  if (rows) return rows(use, slotId);
  // Tested after the exact names, so a product in the table keeps its own rows even if its name
  // contains 'Value'.
  if (name.includes('Value')) return valueRows(use, slotId);
  // Without localities there are no rows at all, rather than one with an empty value.
  return localities ? [row(localities, LOCALITIES, LOCALITY)] : [];
};

const MILLISECONDS = 1000;
/**
 * Times come in seconds and are formatted from milliseconds: 86400 becomes 86400000. A time of 0
 * gives an empty text instead of a date in 1970.
 */
const dateOf = (seconds: unknown): string =>
  numberOf(seconds) ? formatDate(numberOf(seconds) * MILLISECONDS) : '';

/**
 * The first pair with exactly this name decides; without one, the record has no product id.
 */
const idOf = (pairs: unknown, name: string): number | undefined =>
  numberIn(recordsIn(pairs).find(({ product_name: product }) => product === name)?.product_id);

const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

const parseEntry = (entry: AnswerFields, status: PackageStatus, use: PackageUse): BrokerPackageRecord[] => {
  const { homes } = use;
  const slotId = numberOf(entry.slot_id);
  const localities = recordsIn(entry.polygons)
    .map(({ name }) => textOf(name))
    .filter(Boolean)
    .join(', ');
  // `left` is not held at 0: a cap of 5 with 4 made and 3 asked for gives -2. The selectors that
  // add up what is left apply the lower bound themselves.
  const videos = (cap: unknown, completed: BySlot, pending: BySlot) => {
    const [made, asked] = [at(completed, slotId), at(pending, slotId)];
    return { cap: numberOf(cap), made, asked, left: numberOf(cap) - made - asked };
  };
  const dc = videos(
    entry.dc_video_cap,
    homes?.dcVideoShortsCompletedCountSlotWise,
    homes?.dcVideoShortsPendingCountSlotWise,
  );
  const image = videos(
    entry.image_video_cap,
    homes?.imageVideoShortsCompletedCountSlotWise,
    homes?.imageVideoShortsPendingCountSlotWise,
  );
  // Each product's record gets these same values, slot and caps included, so adding caps over
  // records would count a package with two products twice.
  const shared = {
    status,
    startDate: dateOf(entry.start_datetime),
    endDate: dateOf(entry.end_datetime),
    startDateTimeStamp: numberOf(entry.start_datetime),
    endDateTimeStamp: numberOf(entry.end_datetime),
    slotId,
    slotProductInfo: entry.slot_product_info,
    service: entry.service,
    productIds: numberIn(listOf(entry.product_ids)[0]),
    localities,
    breviloListingCap: numberOf(entry.brevilo_listing_cap),
    dcVerifiedListingCap: numberOf(entry.dc_verified_listing_cap),
    slotListingCap: numberOf(entry.slot_listing_cap),
    dcVideoListingCap: dc.cap,
    dcVideoCompletedCount: dc.made,
    dcVideoPendingCount: dc.asked,
    dcVideoListingCapAvailable: dc.left,
    imageVideoListingCap: image.cap,
    imageVideoCompletedCount: image.made,
    imageVideoPendingCount: image.asked,
    imageVideoListingCapAvailable: image.left,
    projectDetails: fieldsOf(entry.project_details),
    citySlotProjectDetails: listOf(entry.city_slot_project_details),
  };
  const products = listOf(entry.products_name).map(textOf).filter(Boolean);
  // A package that names no products still gives one record, under the name of the package itself.
  return (products.length ? products : [textOf(entry.package_name)]).map((name) => ({
    ...shared,
    name,
    productId: idOf(entry.product_id_name_list, name),
    details: getDetails(use, name, localities, slotId),
  }));
};

/**
 * Each status is also the key of its list in the bought packages, and this order is the order of
 * the records.
 */
const STATUSES = [PACKAGE_STATUS_LIVE, PACKAGE_STATUS_UPCOMING, PACKAGE_STATUS_EXPIRED] as const;

/** A record for each product of each package, the live ones first. */
export const parsePackagesData = (data: BoughtPackages, use: PackageUse): BrokerPackageRecord[] =>
  STATUSES.flatMap((status) => data[status].flatMap((entry) => parseEntry(entry, status, use)));
