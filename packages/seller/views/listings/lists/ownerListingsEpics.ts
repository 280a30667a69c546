/*
 * Reads an owner's listings page by page when the dashboard's properties are fetched, and on the
 * same action starts the trial fetch for an owner who is eligible for it. A question is one
 * service within one sector: its pages are joined first, then the questions of a sector, then the
 * two sectors. A sector that fails falls back on what the state knew of it, so its failure needn't
 * cost the other one's answer. For a seller who isn't an owner neither epic asks anything.
 */
import { catchError, EMPTY, expand, filter, forkJoin, map, of, reduce, type Observable } from 'rxjs';
import type { AppEpic, EpicDependencies } from '@tavreno/common/frame/state/epics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { defaultListingsFilterOf } from '../filters/defaultFilters';
import { fetchDashboardProperties, fetchListingsTrial } from '../listingActions';
import type { ListingService } from '../listingKeys';
import type { ListingRecord } from '../ListingRecord';
import type { AskedServiceListings } from './AskedListings';
import { parseListingsPage } from './listingPages';
import { storeFreemiumProperties } from './listings';
import { searchListings } from './listingSearch';
import {
  getOwnerListings,
  ownerListingsCame,
  ownerListingsDropped,
  ownerListingsFailed,
} from '../../shared/ownerListings';

const {
  SERVICE_BUY,
  SERVICE_RENT,
  SERVICE_PG,
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_UNDERREVIEW,
  LISTING_FILTER_REJECTED,
  FREEMIUM,
} = SELLER_CONSTANTS;

const NOT_DELETED = [
  LISTING_FILTER_ACTIVE,
  LISTING_FILTER_EXPIRED,
  LISTING_FILTER_UNDERREVIEW,
  LISTING_FILTER_REJECTED,
];

/**
 * The three tag lists stand after the spread, so they replace whatever tags the service's default
 * filter brings. Put before it, they could be overridden by those defaults.
 */
const questionFor = (service: ListingService, isCommercial: boolean): AskedServiceListings => ({
  service,
  isCommercial,
  filters: {
    ...defaultListingsFilterOf(service),
    buyTags: NOT_DELETED,
    rentTags: NOT_DELETED,
    pgTags: NOT_DELETED,
  },
});

const HOMES = [SERVICE_BUY, SERVICE_RENT, SERVICE_PG].map((service) => questionFor(service, false));
/**
 * PG is asked for homes only, so this sector has two questions and the other has three.
 */
const COMMERCIAL = [SERVICE_BUY, SERVICE_RENT].map((service) => questionFor(service, true));

/** An owner has a handful: whoever has more pages than this is none. */
const MOST_PAGES = 10;

const everyPage = (
  asked: AskedServiceListings,
  state: SellerState,
  { ajax }: EpicDependencies,
): Observable<readonly ListingRecord[]> => {
  const ask = (page: number) =>
    searchListings(asked, page, state, ajax).pipe(
      map(({ response }) => {
        // An error thrown in here fails the stream of this question, and through forkJoin its
        // whole sector, which then falls back on the listings already known.
        const told = parseListingsPage(response, asked, page);
        // Who has listings mustn’t look like somebody without any.
        if (told.received && !told.items.length) throw new Error('No listing can be read');
        // The page number travels with the answer because expand sees nothing else to work out the
        // next page from.
        return { ...told, page };
      }),
    );
  // Pages are asked one after another, each only once the one before has told whether it is the
  // last. An answer without isLast counts as the last, so a vague answer can't keep the loop
  // going. With three pages, pages 1, 2 and 3 are asked and reduce emits a single joined array at
  // the end; forkJoin needs that completion.
  return ask(1).pipe(
    expand(({ isLast = true, page }) => (isLast || page === MOST_PAGES ? EMPTY : ask(page + 1))),
    reduce((all: readonly ListingRecord[], { items }) => [...all, ...items], []),
  );
};

type Told = { listings: readonly ListingRecord[]; error?: unknown };

/** Each sector has a service of its own. When it fails, what was known of it stays. */
const readSector = (
  questions: readonly AskedServiceListings[],
  isCommercial: boolean,
  state: SellerState,
  dependencies: EpicDependencies,
): Observable<Told> =>
  forkJoin(questions.map((asked) => everyPage(asked, state, dependencies))).pipe(
    map((lists): Told => ({ listings: lists.flat() })),
    catchError((error: unknown) =>
      of({
        listings: getOwnerListings(state).filter((one) => Boolean(one.is_commercial) === isCommercial),
        error,
      }),
    ),
  );

/** One sector is enough to go on with, if there is anything in it. */
const joinSectors = (sectors: readonly Told[]): { response: readonly ListingRecord[] } => {
  // Listings kept from the state by a failed sector are in here too, next to the fresh ones.
  const response = sectors.flatMap(({ listings }) => listings);
  const failures = sectors.filter(({ error }) => error !== undefined);
  // Two failures throw even if old listings are known. With one failure it depends on the joined
  // list: homes failed with 3 known and commercial empty gives those 3, while homes failed with
  // none known and commercial empty throws, since an empty answer would pass for an owner without
  // listings.
  if (failures.length === sectors.length || (failures.length && !response.length)) throw failures[0]?.error;
  return { response };
};

const ownerListingsEpic = sellerRequest({
  on: fetchDashboardProperties,
  overlap: 'latest',
  // It only reads, though some searches are asked by POST.
  once: false,
  // Undefined in place of a stream means that there is nothing to ask, as for a seller who isn't
  // an owner.
  request: (_action, state, dependencies) =>
    UserSelectors.getIsOwner(state)
      ? forkJoin([
          readSector(HOMES, false, state, dependencies),
          readSector(COMMERCIAL, true, state, dependencies),
        ]).pipe(map(joinSectors))
      : undefined,
  skipped: () => ownerListingsDropped(),
  done: (listings: readonly ListingRecord[]) => ownerListingsCame(listings),
  failed: () => ownerListingsFailed(),
});

/** Those that an owner may try a package with. */
const freemiumEpic: AppEpic<SellerState> = (actions, state, { dispatch }) =>
  actions.pipe(
    filter(fetchDashboardProperties.match),
    filter(({ payload }) => payload?.isFreemiumEligible === true && UserSelectors.getIsOwner(state.value)),
    map(() =>
      fetchListingsTrial({
        source: FREEMIUM,
        // The listings come back through this callback and not through the epic's stream, hence
        // the use of dispatch.
        onSuccessCallback: (listings) => dispatch(storeFreemiumProperties(listings)),
      }),
    ),
  );

export const ownerListingsEpics = [ownerListingsEpic, freemiumEpic];
