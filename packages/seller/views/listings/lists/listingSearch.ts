/*
 * Turns what a list was asked for into at most one request, and hands the answer back unread for
 * parseListingsPage to take apart. searchListings picks one of three searches: the new screen and
 * homes post their criteria as a body, while commercial listings are asked for with a query. All
 * three use the same page size, and the reading of commercial pages counts on it to tell the last
 * one. Nothing is kept between calls: the user and the login header come from the state at the
 * moment of asking.
 */
import { of, type Observable } from 'rxjs';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  getCommercialFilterParams,
  getListingFilterParams,
  getListingFilterParamsV2,
  getListingsStatusTypeQuery,
  getPgFilterParams,
  parseFiltersToString,
  SERVICE_TO_ID_MAP,
} from '../filters/queryBuilders';
import { getProfileType } from '../getProfileType';
import type { ListingFiltersRevamp } from '../ListingFilters';
import { REVAMP_LIST } from '../listingKeys';
import { listingUrls } from '../listingUrls';
import { loginHeader } from '../../shared/loginHeader';
import type { AskedListings, AskedServiceListings } from './AskedListings';

const {
  SERVICE_BUY,
  SERVICE_RENT,
  SERVICE_PG,
  LISTING_PAGE_SIZE,
  LISTINGS_TYPE_REPORTED,
  SOURCE_NAME,
  COMMERCIAL_LC,
} = SELLER_CONSTANTS;

/** What the listing services call homes, and PG. */
export const HOME_CATEGORY = 1;
export const PG_CATEGORY = 3;

interface SearchRequest {
  payload: { page: number; service: string };
  userData: UserRecord;
  pageSize: number;
}

/** The search for a seller's own homes of a service, before anything narrows it. */
export const getListingApiUrl = ({ payload: { page, service }, userData, pageSize }: SearchRequest) => {
  const { is_owner: isOwner, profile_type: type, login_auth_token } = userData;
  const isBuy = service === SERVICE_BUY;
  // Only an owner's homes for sale or rent ask for the score; for PG, or when is_owner is anything
  // but true, the address stays bare.
  const tellsScore = isOwner === true && (isBuy || service === SERVICE_RENT);
  // PG has no service type here: it goes out with is_buy false and the type of rent, so category 3
  // instead of 1 is what tells the two apart.
  return {
    api: `${listingUrls.fetchListings()}${tellsScore ? '?include_flat_completeness_score=true' : ''}`,
    body: {
      components: 'hits',
      profile_type: getProfileType(textOf(type), isOwner),
      is_buy: isBuy,
      page,
      page_size: pageSize,
      service_type: isBuy ? SERVICE_BUY : SERVICE_RENT,
      login_auth_token,
      include_payment_status: true,
      property_category_id: [service === SERVICE_PG ? PG_CATEGORY : HOME_CATEGORY],
    },
  };
};

/** No listing has the status "reported": the search has a criterion of its own for it, over all categories. */
const askForReported = (body: AnswerFields): AnswerFields => {
  // When reported is among the statuses, the whole status criterion goes, with any others chosen
  // beside it. What else narrows user_flats stays. The body is copied, not changed.
  const { final_status: statuses, ...others } = fieldsOf(body.user_flats);
  if (!Array.isArray(statuses) || !statuses.includes(LISTINGS_TYPE_REPORTED)) return body;
  const { property_category_id: _categories, ...rest } = body;
  return { ...rest, REPORTED: true, user_flats: others };
};

type Ajax = EpicDependencies['ajax'];

const searchHomes = (
  { service, filters }: AskedServiceListings,
  page: number,
  state: SellerState,
  ajax: Ajax,
) => {
  const userData = UserSelectors.getUserData(state);
  const { api, body } = getListingApiUrl({
    payload: { page, service },
    userData,
    pageSize: LISTING_PAGE_SIZE,
  });
  // Spread after the body, so a filter's criterion replaces one of the same name.
  const narrowed = service === SERVICE_PG ? getPgFilterParams(filters) : getListingFilterParams(filters);
  // The body has no user_flats until the filters are merged in, so askForReported has to come
  // after the merge to find the statuses.
  return ajax.post<unknown>(api, askForReported({ ...body, ...narrowed }), loginHeader(state));
};

/**
 * Shaped like a commercial answer, so that it is parsed like one: no hits, and a total of 0, which
 * is never more than page times page size, so the list ends there.
 */
const NOTHING_FOUND = { response: { data: { hits: [], paginatedInfo: { totalCount: 0 } } } as unknown };

const searchCommercial = (
  { service, filters }: AskedServiceListings,
  page: number,
  state: SellerState,
  ajax: Ajax,
): Observable<{ response: unknown }> => {
  const { status, expiring_soon } = getCommercialFilterParams(filters);
  // Nobody reports what is commercial. Without a status the search would find everything.
  if (!status && getListingsStatusTypeQuery(filters).length) return of(NOTHING_FOUND);
  // Whatever isn't for sale is asked for as rent, PG too.
  const query = queryOf({
    service_id: SERVICE_TO_ID_MAP[service === SERVICE_BUY ? SERVICE_BUY : SERVICE_RENT],
    results_per_page: LISTING_PAGE_SIZE,
    p: page,
    platform: 'mobile',
    source_name: SOURCE_NAME,
    status: status || undefined,
    expiring_soon,
  });
  // The query before it already has parameters, hence the leading ampersand.
  const narrowed = isEmpty(filters) ? '' : `&${parseFiltersToString(filters, service)}`;
  return ajax.get<unknown>(`${listingUrls.fetchListingsCommercial()}${query}${narrowed}`, loginHeader(state));
};

/** Where the new screen's listings are: the two sectors have a search each, which take the same criteria. */
export const revampSearchUrl = (isCommercial: boolean): string =>
  isCommercial ? listingUrls.fetchListingsCommercialV1() : listingUrls.fetchListingsV2();

/**
 * The sector is told twice, by the address and by category_type, and both come from the same
 * filter. The profile type is the broker's, whoever is signed in.
 */
const searchAll = (filters: ListingFiltersRevamp, page: number, state: SellerState, ajax: Ajax) =>
  ajax.post<unknown>(
    revampSearchUrl(filters.sector === COMMERCIAL_LC),
    {
      profile_type: USER_TYPE.BROKER_UC,
      page,
      page_size: LISTING_PAGE_SIZE,
      category_type: filters.sector,
      ...getListingFilterParamsV2(filters),
    },
    loginHeader(state),
  );

/** Asks for a page of what a list shows. */
export const searchListings = (
  asked: AskedListings,
  page: number,
  state: SellerState,
  ajax: Ajax,
): Observable<{ response: unknown }> => {
  // Has to come first: what the new screen asks for carries isCommercial as well, and would
  // otherwise end up in the old commercial search.
  if (asked.service === REVAMP_LIST) return searchAll(asked.filters, page, state, ajax);
  return asked.isCommercial
    ? searchCommercial(asked, page, state, ajax)
    : searchHomes(asked, page, state, ajax);
};
