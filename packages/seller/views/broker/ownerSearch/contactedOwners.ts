/*
 * Loads, page by page, the homes whose owners a broker has contacted, with a separate list for
 * buying and for renting. A page usually takes two calls in a row: the first tells the contacts
 * and the totals, the second the details of the homes behind them. Both answers are handed on as
 * one, so that parse can match homes to contacts. Afterwards the owners' numbers and the totals go
 * to the store as actions of their own, while the homes stay in state.contactedOwners, where the
 * selectors at the end read them.
 */
import { map, switchMap } from 'rxjs';
import { recordsIn } from '@tavreno/common/domain/listings/listingFields';
import { parseListResponse, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { BUY_SEARCH_URLS, RENT_SEARCH_URLS } from '@tavreno/common/domain/search/searchUrls';
import {
  createPagedList,
  type Page,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { phoneOS } from '@tavreno/common/platform/platform';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { loginHeader } from '../../shared/loginHeader';
import { getAPIUrl } from '../../shared/sellerHosts';
import type { SellerState } from '../../shared/state/SellerState';
import { fetchTotalContactedCount, setContactedOwnersData, storeOwnerNumbers } from '../brokerOwnerActions';

/** Owners of homes for sale, and of homes to let. */
export type ContactedService = 'buy' | 'rent';
type Lists = PagedLists<ListingHit, ContactedService>;

/**
 * What request hands to parse: the data of the first answer, and the homes of the second, still
 * unchecked.
 */
interface Answer {
  page: AnswerFields;
  details: unknown;
}

/**
 * Beside the items of the list, this carries what done passes on to other parts of the state.
 */
interface ContactedPage extends Page<ListingHit> {
  counts: { buy: number; rent: number };
  numbers: Readonly<Record<string, string>>;
}

/**
 * Ids become text, so that 7 and '7' meet under one key. A contact without an id gives an empty
 * text.
 */
const homeIdOf = ({ property_id: id }: AnswerFields): string => String(id ?? '');

const detailsAddress = (service: ContactedService, ids: string): string => {
  const more = { source: phoneOS(), status: 'active,inactive' };
  // The services take the same ids under different names, flat_ids and rent_ids.
  return service === SERVICE_TYPE.BUY_LC
    ? BUY_SEARCH_URLS.getBulkDetails + queryOf({ flat_ids: ids, ...more })
    : RENT_SEARCH_URLS.getBulkDetails + queryOf({ rent_ids: ids, ...more });
};

/** The homes of contacted owners, in the order of the contacts. Of one that is gone, nothing but its id is left. */
export const parseOwnerContactedData = (
  data: unknown,
  contactedProperties: readonly AnswerFields[],
): ListingHit[] => {
  // With contacts 3, 1, 2 and details for 1 and 3 alone, the map yields homes 3 and 1, and 2 is
  // built from its bare id. Contacts without an id are dropped.
  const homes = new Map(parseListResponse({ hits: data }).hits.map((home) => [String(home.id), home]));
  const ids = contactedProperties.map(homeIdOf).filter(Boolean);
  return ids.flatMap((id) => homes.get(id) ?? parseListResponse({ hits: [{ id }] }).hits);
};

const lists = createPagedList({
  name: 'CONTACTED_OWNERS',
  idOf: ({ id }: ListingHit) => id,
  select: (state: SellerState): Lists => state.contactedOwners,
  request: (service: ContactedService, page, state, { ajax }) =>
    ajax
      .get<unknown>(getAPIUrl('supply', 'contacted-owners') + queryOf({ service, page }), loginHeader(state))
      .pipe(
        switchMap(({ response }) => {
          const told = fieldsOf(fieldsOf(response).data);
          const ids = recordsIn(told.contacted_properties).map(homeIdOf).join();
          // With no contacts the joined ids are an empty text, and there is nothing to look up.
          // switchMap emits the one element of this array, which has the same shape as the result
          // of the second call.
          if (!ids) return [{ response: { page: told, details: [] } }];
          return ajax
            .get<unknown>(detailsAddress(service, ids))
            .pipe(map((homes) => ({ response: { page: told, details: fieldsOf(homes.response).data } })));
        }),
      ),
  parse: ({ page, details }: Answer): ContactedPage => {
    // Whoever has contacted nobody is told so.
    const told = page.contacted_properties ?? [];
    // A missing list of contacts passes as an empty one. An answer without data, or with something
    // else in place of the list, is an error and must not look like an empty page.
    if (isEmpty(page) || !Array.isArray(told)) throw new Error('The answer tells of no contacts');
    const contacts = recordsIn(told);
    if (!Array.isArray(details)) throw new Error('The answer tells of no homes');
    // The number received is that of the contacts, not of the items, which are fewer when a
    // contact has no id.
    return {
      items: parseOwnerContactedData(details, contacts),
      received: contacts.length,
      counts: { buy: numberOf(page.buy_total_count), rent: numberOf(page.rent_total_count) },
      numbers: Object.fromEntries(
        contacts.flatMap((contact) => {
          // A contact without a number gets no entry, so the record holds no empty numbers.
          const number = textOf(contact.phone_number);
          return number ? [[homeIdOf(contact), number]] : [];
        }),
      ),
    };
  },
  // The last action starts countContacts in ownerContactEpics, so each page that arrives also
  // renews the overall count.
  done: ({ counts, numbers }: ContactedPage) => [
    storeOwnerNumbers(numbers),
    setContactedOwnersData(counts),
    fetchTotalContactedCount(),
  ],
});

/** Whom a broker has contacted: a list for each service, opened with it as filter and key. */
export const contactedOwners: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const contactedOwnersEpic = lists.epic;
export const contactedOwnersActions = lists.actions;

export const getContactedOwners = (
  state: SellerState,
  service: ContactedService,
): PagedList<ListingHit, ContactedService> => lists.getList(state, service);

export const getContactedBuyListings = (state: SellerState): readonly ListingHit[] =>
  getContactedOwners(state, 'buy').items;
export const getContactedRentListings = (state: SellerState): readonly ListingHit[] =>
  getContactedOwners(state, 'rent').items;
