import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { createPagedList, type PagedLists } from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { enquiriesKey, type AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { leadUrls } from '../leadUrls';
import { parseLeadsData } from '../parseLeads';

type Lists = PagedLists<LeadRecord, AskedEnquiries>;

const { COMMERCIAL_LC, RESIDENTIAL_LC, SERVICE_PG } = SELLER_CONSTANTS;
const PAGE_SIZE = 10;

/** What the services of owners call a kind of listing. */
export const getCategoryForGostrinQuery = ({
  isComm = false,
  service,
}: {
  isComm?: boolean;
  service: string;
}): string => {
  if (isComm) return COMMERCIAL_LC;
  return service === SERVICE_PG ? SERVICE_PG : RESIDENTIAL_LC;
};

/** Who has asked about a listing or project: a list for each, which its page shows. */
const lists = createPagedList({
  name: 'LISTING_ENQUIRIES',
  idOf: ({ id }: LeadRecord) => id,
  select: (state: SellerState): Lists => state.listingEnquiries,
  request: ({ id, type: service, isCommercial: isComm }: AskedEnquiries, page, state, { ajax }) => {
    const category = getCategoryForGostrinQuery({ isComm, service });
    const query = queryOf({ id, category, service, filter: 'all', page, page_size: PAGE_SIZE });
    return ajax.get<unknown>(leadUrls.fetchLeadList() + query, loginHeader(state));
  },
  parse: (body: unknown) => {
    const { leads, count, hasNextPage } = fieldsOf(fieldsOf(body).data);
    const sent = leads as readonly unknown[];
    return {
      items: parseLeadsData(sent),
      received: sent.length,
      total: numberIn(count),
      isLast: typeof hasNextPage === 'boolean' ? !hasNextPage : undefined,
    };
  },
});

export const listingEnquiries: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const listingEnquiriesEpic = lists.epic;
export const listingEnquiriesActions = lists.actions;

export const getEnquiries = (state: SellerState, asked: AskedEnquiries) =>
  lists.getList(state, enquiriesKey(asked));
