/*
 * Keeps a paged list of leads for each enquiry about a listing or project, and fetches its pages.
 * createPagedList makes the reducer, epic and actions from the request and parse functions given
 * here. Each list is found by enquiriesKey, so those who open or read one must build the key from
 * the same fields.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import {
  createPagedList,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { phoneOS } from '@tavreno/common/platform/platform';
import { fieldsOf, numberIn, recordsOf } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../shared/loginHeader';
import { AbTestingSelectors } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { enquiriesKey, type AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { leadUrls } from '../leadUrls';
import { parseLeadsData } from '../parseLeads';

type Lists = PagedLists<LeadRecord, AskedEnquiries>;
export type EnquiriesList = PagedList<LeadRecord, AskedEnquiries>;

const { COMMERCIAL_LC, RESIDENTIAL_LC, SERVICE_PG, SOURCE_NAME } = SELLER_CONSTANTS;
const PAGE_SIZE = 10;

/** What the services of owners call a kind of listing. */
export const getCategoryForGostrinQuery = ({
  isComm = false,
  service,
}: {
  isComm?: boolean;
  service: string;
}): string => {
  // Commercial is checked first and wins over the service. Otherwise SERVICE_PG is its own
  // category, and other services count as residential.
  if (isComm) return COMMERCIAL_LC;
  return service === SERVICE_PG ? SERVICE_PG : RESIDENTIAL_LC;
};

/** By this one a lead is unblocked, or bought. */
export const leadIdOf = ({ lead_id: leadId, id }: LeadRecord): number => numberIn(leadId) ?? id;

/** Who has asked about a listing or project, and whom it would suit: a list for each. */
const lists = createPagedList({
  name: 'LISTING_ENQUIRIES',
  idOf: leadIdOf,
  select: (state: SellerState): Lists => state.listingEnquiries,
  request: (asked: AskedEnquiries, page, state, { ajax }) => {
    // An enquiry without a filter asks for all leads.
    const { id, type: service, isCommercial: isComm, filter = 'all' } = asked;
    const query = queryOf({
      platform: phoneOS(),
      source_name: SOURCE_NAME,
      id,
      category: getCategoryForGostrinQuery({ isComm, service }),
      service,
      filter,
      page,
      page_size: PAGE_SIZE,
      leadTypeTag: AbTestingSelectors.getEnquiriesScoringExp(state) ? 'v2' : 'v1',
    });
    return ajax.get<unknown>(leadUrls.fetchLeadList() + query, loginHeader(state));
  },
  // The spread comes after id, so a lead's own id wins and lead_id fills in where there is none:
  // lead_id 5 alone gives id 5, but with id 9 it gives 9. The received count is taken from the raw
  // array, before parsing, so it needn't equal the number of items. Without a boolean hasNextPage,
  // isLast stays undefined, which leaves the end of the list undecided here.
  parse: (body: unknown) => {
    const { leads, count, hasNextPage } = fieldsOf(fieldsOf(body).data);
    const sent = leads as readonly unknown[];
    return {
      // Buyers who haven’t asked may have only the other number.
      items: parseLeadsData(recordsOf(sent).map((lead) => ({ id: lead.lead_id, ...lead }))),
      received: sent.length,
      total: numberIn(count),
      isLast: typeof hasNextPage === 'boolean' ? !hasNextPage : undefined,
    };
  },
});

/**
 * Leads belong to the signed-in seller, so the lists are cleared on sign-out.
 */
export const listingEnquiries: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const listingEnquiriesEpic = lists.epic;
export const listingEnquiriesActions = lists.actions;

export const getEnquiries = (state: SellerState, asked: AskedEnquiries): EnquiriesList =>
  lists.getList(state, enquiriesKey(asked));
