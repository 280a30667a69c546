/*
 * Fetches homes by id from the buy and rent services, puts each answer back into the order asked
 * for, and parses both into one list. Homes to buy come before homes to rent, whatever the order
 * between the two groups was.
 */
import { forkJoin, map, of, type Observable } from 'rxjs';
import type { Ajax } from '../../frame/network/ajax';
import { fieldsOf, recordsOf, type AnswerFields } from '../../shared/utilities/answerFields';
import { BUY_SEARCH_URLS, RENT_SEARCH_URLS } from '../search/searchUrls';
import { parseListResponse, type ListingHit } from './parseListResponse';

type Ids = readonly string[];

/** Ids of homes, by kind. */
export interface BulkIds {
  rent?: Ids;
  resale?: Ids;
  project?: Ids;
  projectListingIds?: Ids;
}

/** The homes with these ids in their order, as far as there still are any. */
export const askForHomes = (
  { rent = [], resale = [], project = [], projectListingIds = [] }: BulkIds,
  ajax: Ajax,
): Observable<{ response: ListingHit[] }> => {
  const ask = (
    key: string,
    url: string,
    kinds: Readonly<Record<string, Ids>>,
  ): Observable<AnswerFields[]> => {
    // Each id carries its kind: 12 under resale is sent as "12_resale".
    const ids = Object.entries(kinds).flatMap(([kind, all]) => all.map((id) => `${id}_${kind}`));
    if (!ids.length) return of([]);
    const order = Object.values(kinds).flat();
    // A record may be known by either id; the one not asked for gives -1, so the larger index is
    // its place.
    const placeOf = ({ id, _id: listing }: AnswerFields): number =>
      Math.max(order.indexOf(String(id)), order.indexOf(String(listing)));
    return ajax.get(`${url}?${key}=${ids.map(encodeURIComponent).join(',')}`).pipe(
      map(({ response }) =>
        recordsOf(fieldsOf(response).data)
          .filter(({ id }) => id != null)
          .toSorted((one, other) => placeOf(one) - placeOf(other)),
      ),
    );
  };
  // Emits once, after both have answered; an error in either fails the whole.
  return forkJoin([
    ask('flat_ids', BUY_SEARCH_URLS.fetchFavourites, { resale, project: [...project, ...projectListingIds] }),
    ask('rent_ids', RENT_SEARCH_URLS.fetchFavourites, { rent }),
  ]).pipe(map((homes) => ({ response: parseListResponse({ hits: homes.flat() }).hits })));
};
