/*
 * Gathers the seller's active homes, for sale and for rent, in the short form that the chats show.
 * One search for each service goes out at the same time, and forkJoin waits for both before the
 * homes are joined in the order of the services. If either search fails, the joined result fails
 * too.
 */
import { forkJoin, map } from 'rxjs';
import { PROPERTY_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { fetchPropertiesListData, type VisitHome } from '../../chat/visits/visitActions';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { UserSelectors } from '../../shared/UserSelectors';
import { getListingCardAddress, getPriceLabel, getTitle } from '../card/listingNames';
import { readListings } from './listingPages';
import { getListingApiUrl } from './listingSearch';

const { SERVICE_BUY, SERVICE_RENT, LISTING_TYPE_ACTIVE } = SELLER_CONSTANTS;
const PAGE_SIZE = 10;

/** What the chats call a home of each service. */
const SERVICES = [
  { service: SERVICE_BUY, propertyType: PROPERTY_TYPE.RESALE_LC, mark: 'is_buy' },
  { service: SERVICE_RENT, propertyType: SERVICE_RENT, mark: 'is_rent' },
] as const;

/**
 * The property type comes from the search that was made and not from the record, so each answer
 * must be read with the type of its own service.
 */
const homesIn = (answer: unknown, propertyType: string): VisitHome[] => {
  // This search nests its results under data.hits.properties; when properties is missing, the
  // result is an empty list.
  const { properties } = fieldsOf(fieldsOf(fieldsOf(answer).data).hits);
  return readListings(properties ?? []).map((listing) => ({
    propertyId: listing.id,
    propertyType,
    title: getTitle(listing),
    place: getListingCardAddress(listing),
    price: getPriceLabel(listing),
    picture: textOf(listing.cover_image_url),
  }));
};

/** The seller’s homes that can be seen, for the chats. */
export const visitHomesEpic = sellerRequest({
  on: fetchPropertiesListData,
  once: false,
  retry: { times: 3, delay: 500 },
  request: (_action, state, { ajax }) => {
    const userData = UserSelectors.getUserData(state);
    return forkJoin(
      SERVICES.map(({ service, propertyType, mark }) => {
        // Just the first page is asked, so with a page size of 10 the two services request up to
        // 20 homes together.
        const { api, body } = getListingApiUrl({
          payload: { page: 1, service },
          userData,
          pageSize: PAGE_SIZE,
        });
        // The spread comes first, so this user_flats replaces one that the body may already have.
        // For the buy service it becomes is_buy: true with the active status.
        const narrowed = { ...body, user_flats: { [mark]: true, final_status: [LISTING_TYPE_ACTIVE] } };
        return ajax
          .post(api, narrowed, loginHeader(state))
          .pipe(map(({ response }) => homesIn(response, propertyType)));
      }),
    ).pipe(map((homes) => ({ response: homes.flat() })));
  },
});
