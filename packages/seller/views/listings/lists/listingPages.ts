import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import type { Page } from '@tavreno/common/frame/network/createPagedList';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { REVAMP_LIST } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import type { AskedListings } from './AskedListings';

const { LISTING_PAGE_SIZE, COMMERCIAL_LC } = SELLER_CONSTANTS;

const LISTS = ['user_flats', 'flat_slot_details', 'listing_slot_details'] as const;

/** A list may have holes. */
const listsOf = (record: AnswerFields): Partial<ListingRecord> =>
  Object.fromEntries(
    LISTS.filter((name) => record[name] != null).map((name) => [name, recordsIn(record[name])]),
  );

/** The listings that can be read. The services name a listing by a number, some as text. */
export const readListings = (records: unknown, fields?: Partial<ListingRecord>): ListingRecord[] =>
  recordsOf(records).flatMap((record) => {
    const id = numberIn(record.id);
    return id === undefined ? [] : [{ ...record, ...listsOf(record), ...fields, id }];
  });

/** Commercial listings keep their packages under another name. */
export const parseCommSerpResponse = (hits: unknown): ListingRecord[] =>
  readListings(hits, { is_commercial: true }).map((listing) => ({
    ...listing,
    flat_slot_details: listing.flat_slot_details ?? listing.listing_slot_details ?? [],
  }));

/** What the new screen's answer tells besides its listings. */
export interface RevampMeta {
  /** How many listings each quick filter would show, by its id. */
  quickFilterCounts: Readonly<Record<string, number>>;
  /** How many listings have what, by field: filters offer no choice without any. */
  aggregations: AnswerFields;
}

export interface ListingsPage extends Page<ListingRecord> {
  /** Of all that came, also those that the list leaves out. */
  ids: readonly number[];
  meta?: RevampMeta;
}

const countsIn = (value: unknown): Record<string, number> =>
  Object.fromEntries(
    Object.entries(fieldsOf(value)).flatMap(([name, count]) => {
      const number = numberIn(count);
      return number === undefined ? [] : [[name, number]];
    }),
  );

const homesPage = (data: AnswerFields) => {
  const { properties, has_next_page: hasNext, total } = fieldsOf(data.hits);
  return {
    all: readListings(properties, { is_commercial: false }),
    sent: properties,
    total: numberIn(total),
    isLast: !hasNext,
  };
};

const commercialPage = (data: AnswerFields, page: number) => {
  const { pageNumber, totalCount } = fieldsOf(data.paginatedInfo);
  const total = numberIn(totalCount);
  const isLast =
    total === undefined ? undefined : total <= (numberIn(pageNumber) ?? page) * LISTING_PAGE_SIZE;
  return { all: parseCommSerpResponse(data.hits), sent: data.hits, total, isLast };
};

const revampPage = (data: AnswerFields, isCommercial: boolean) => {
  const { listings, total, has_next_page: hasNext } = data;
  return {
    all: readListings(listings, { is_commercial: isCommercial }),
    sent: listings,
    total: numberIn(total),
    isLast: typeof hasNext === 'boolean' ? !hasNext : undefined,
    meta: {
      quickFilterCounts: countsIn(data.quick_filter_counts),
      aggregations: fieldsOf(data.aggregations),
    },
  };
};

const readPage = (data: AnswerFields, asked: AskedListings, page: number) => {
  if (asked.service === REVAMP_LIST) return revampPage(data, asked.filters.sector === COMMERCIAL_LC);
  return asked.isCommercial ? commercialPage(data, page) : homesPage(data);
};

/** Reads a page of any of the searches. Throws when the answer has no listings at all. */
export const parseListingsPage = (body: unknown, asked: AskedListings, page: number): ListingsPage => {
  const { all, sent, ...told } = readPage(fieldsOf(fieldsOf(body).data), asked, page);
  return {
    ...told,
    received: (sent as readonly unknown[]).length,
    isPicked: asked.isAssignPackage,
    items: asked.isAssignPackage ? all.filter((listing) => isEmpty(listing.flat_slot_details)) : all,
    ids: all.map(({ id }) => id),
  };
};
