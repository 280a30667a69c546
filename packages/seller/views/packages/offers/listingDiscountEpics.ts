/*
 * Fetches renewal and upsell discounts and joins each to the listing it is for, in two steps. The
 * first epic asks for the discounts and, if there are some, dispatches fetchDiscountListingInfo
 * with them and a source that says which kind they are. The second epic answers that action: it
 * searches the owner's active listings for rent and for sale, matches them by id and stores the
 * pairs under the kind that the source names.
 */
import { catchError, forkJoin, map, of } from 'rxjs';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { addExtraQueryParamsGostrin } from '@tavreno/common/frame/host/addExtraQueryParamsGostrin';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { ListingRecord } from '../../listings/ListingRecord';
import { showErrorMessage } from '../../shared/generalActions';
import { loginCookie, loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { packageUrls } from '../packageUrls';
import type { ListingDiscount } from '../pricing/listingDiscounts';
import {
  fetchDiscountListingInfo,
  fetchRenewDiscount,
  fetchUpsellDiscount,
  setRenewDiscount,
  setUpsellDiscount,
} from './offerActions';

const {
  LISTING_TYPE_ACTIVE,
  OWNER_RENEW_BANNER,
  OWNER_UPSELL_BANNER,
  RESIDENTIAL_LC,
  SERVICE_BUY,
  SERVICE_RENT,
  SOURCE_NAME,
} = SELLER_CONSTANTS;
const { getLoginAuthToken, getProfileUuid, getUserType } = UserSelectors;

const discountsEpic = sellerRequest({
  on: [fetchRenewDiscount, fetchUpsellDiscount],
  overlap: 'latest',
  // One epic serves two actions, so the key keeps a renewal fetch and an upsell fetch apart when
  // both are under way.
  key: ({ type }) => type,
  request: ({ type }, state, { ajax }) => {
    const profileUuid = getProfileUuid(state);
    // Without a profile or a login token there is nothing to ask for, and no request is made.
    if (!profileUuid || !getLoginAuthToken(state)) return undefined;
    const { fetchOwnerRenewData, fetchOwnerUpsellData } = packageUrls;
    const url = type === fetchRenewDiscount.type ? fetchOwnerRenewData() : fetchOwnerUpsellData();
    const query = queryOf({ profileUuid, platform: phoneOS(), source_name: SOURCE_NAME });
    return ajax.get(addExtraQueryParamsGostrin(url + query), loginCookie(state));
  },
  done: (answer, { type }) => {
    const data = recordsIn(fieldsOf(answer).data) as readonly ListingDiscount[];
    const isRenewal = type === fetchRenewDiscount.type;
    // An empty answer is stored at once, so that discounts from before don't linger and no
    // listings are searched for nothing.
    if (!data.length) return isRenewal ? setRenewDiscount([]) : setUpsellDiscount([]);
    return fetchDiscountListingInfo({ data, source: isRenewal ? OWNER_RENEW_BANNER : OWNER_UPSELL_BANNER });
  },
  failed: (err) => showErrorMessage({ err }),
});

/**
 * The same search serves both services; is_buy follows from the service, so it is true for
 * SERVICE_BUY and false for SERVICE_RENT. It asks for the first page alone, with a size of 40.
 */
const searchFor = (service: string, profileType: string) => ({
  components: 'hits',
  profile_type: profileType,
  page: 1,
  size: 40,
  category_type: RESIDENTIAL_LC,
  property_category_id: [1],
  service_type: service,
  user_flats: { is_buy: service === SERVICE_BUY, final_status: [LISTING_TYPE_ACTIVE] },
});

interface Found {
  readonly properties: readonly AnswerFields[];
  readonly err?: unknown;
}

const listingsEpic = sellerRequest({
  on: fetchDiscountListingInfo,
  overlap: 'latest',
  // Renewals and upsells each run their own search, told apart by the source they came with.
  key: ({ payload: { source } }) => source,
  // It only reads.
  once: false,
  request: (_action, state, { ajax }) => {
    const profileType = getUserType(state);
    if (!profileType || !getLoginAuthToken(state)) return undefined;
    // Each search catches its own error and turns it into an empty result that carries it.
    // Otherwise one failure would end the forkJoin, and the listings of the other search would be
    // lost with it.
    const search = (service: string) =>
      ajax.post(packageUrls.fetchListings(), searchFor(service, profileType), loginHeader(state)).pipe(
        map(({ response }): Found => ({
          properties: recordsIn(fieldsOf(fieldsOf(fieldsOf(response).data).hits).properties),
        })),
        catchError((err: unknown) => of<Found>({ properties: [], err })),
      );
    // The order matters: rent comes before sale in the results, and done takes the first match.
    // The pair is wrapped as a response to look like the answer of a single request.
    return forkJoin([search(SERVICE_RENT), search(SERVICE_BUY)]).pipe(map((response) => ({ response })));
  },
  done: (found: readonly Found[], { payload: { data, source } }) => {
    const properties = found.flatMap((one) => one.properties) as readonly Partial<ListingRecord>[];
    // Only the first promoted listing of a discount is looked up. Ids are compared as strings, so
    // 7 matches '7'. The check for undefined keeps a discount without listings from matching a
    // property without an id, as both would read 'undefined'.
    const listingOf = ({ promoted_listings: ids }: ListingDiscount): Partial<ListingRecord> => {
      const id: unknown = Array.isArray(ids) ? ids[0] : undefined;
      return properties.find((one) => id !== undefined && String(one.id) === String(id)) ?? {};
    };
    // A failed search is reported, yet the discounts are stored all the same, with an empty
    // listingInfo where no listing was found.
    const errors = found.flatMap(({ err }) => (err ? [showErrorMessage({ err })] : []));
    const store =
      source === OWNER_UPSELL_BANNER
        ? setUpsellDiscount(data.map((one) => ({ upsellInfo: one, listingInfo: listingOf(one) })))
        : setRenewDiscount(data.map((one) => ({ renewInfo: one, listingInfo: listingOf(one) })));
    return [...errors, store];
  },
});

/** Discounts for the package of one listing, and the listings that they are for. */
export const listingDiscountEpics = [discountsEpic, listingsEpic];
