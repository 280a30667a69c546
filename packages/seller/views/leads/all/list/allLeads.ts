import { createSelector } from '@reduxjs/toolkit';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import {
  createPagedList,
  type PagedList,
  type PagedLists,
} from '@tavreno/common/frame/network/createPagedList';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { defaultValuesLeadsRevamp } from '../../../listings/filters/defaultFilters';
import { FilterSelector } from '../../../listings/filters/filters';
import { getLeadsFilterParamsRevamp } from '../../../listings/filters/leadQueryBuilders';
import { loginHeader } from '../../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../../shared/state/SellerState';
import { UserSelectors } from '../../../shared/UserSelectors';
import type { LeadRecord } from '../../LeadRecord';
import { leadUrls } from '../../leadUrls';
import { leadCategoryOf, leadsPageFailed, parseLeadsPage } from '../../lists/leadLists';
import { LeadsSelector } from '../../lists/LeadSelectors';
import { isSuggested, placeSuggestedLeads, type AnyLead } from '../../parseLeads';
import { keepMarksOf } from '../marks/leadMarks';

const { COMMERCIAL_LC, LEADS_PAGE_SIZE, SERVICE_BUY, SERVICE_RENT, SERVICE_PG } = SELLER_CONSTANTS;

export interface AskedAllLeads {
  /** "buy,rent" */
  services: string;
  /** Homes or commercial listings, as a category. */
  category: string;
  /** What else narrows them, as the query has it. */
  criteria: string;
}

type Lists = PagedLists<LeadRecord, AskedAllLeads>;

/** Those who asked about homes of several services, newest first. */
const lists = createPagedList({
  name: 'ALL_LEADS',
  // Notes on a lead name them by this one …
  idOf: ({ id, lead_demand_user_id: userId }: LeadRecord) => userId || id,
  // … but the same person may ask several times.
  rowOf: ({ id }) => id,
  select: (state: SellerState): Lists => state.allLeads,
  request: ({ services, category, criteria }: AskedAllLeads, page, state, { ajax }) => {
    const query = queryOf({
      per_page: LEADS_PAGE_SIZE,
      page_number: page,
      service_type: services,
      property_category_id: category,
    });
    return ajax.get<unknown>(`${leadUrls.fetchLeads()}${query}${criteria}`, loginHeader(state));
  },
  parse: (body: unknown) => parseLeadsPage(body),
  done: ({ items }) => keepMarksOf(items),
  failed: leadsPageFailed,
});

export const allLeads: Slice<Lists> = { reducer: lists.reducer, onSignOut: 'clear' };
export const allLeadsEpic = lists.epic;
export const allLeadsActions = lists.actions;
export const getAllLeads = (state: SellerState): PagedList<LeadRecord, AskedAllLeads> => lists.getList(state);

/** Builders only sell, and commercial listings have no PGs. */
export const servicesIn = (userType: string | undefined, isCommercial: boolean): readonly string[] => {
  if (isBuilder(userType)) return [SERVICE_BUY];
  return isCommercial ? [SERVICE_BUY, SERVICE_RENT] : [SERVICE_BUY, SERVICE_RENT, SERVICE_PG];
};

/** Whose leads are shown: none of the services chosen means all. */
export const getLeadSelection = createSelector(
  [({ allLeadsChoice }: SellerState) => allLeadsChoice, UserSelectors.getUserType],
  ({ sectorSelected: sector, serviceSelected }, userType) => {
    const offered = servicesIn(userType, sector === COMMERCIAL_LC);
    const chosen = offered.filter((service) => serviceSelected.includes(service));
    return { sector, offered, chosen, services: chosen.length ? chosen : offered };
  },
);

/** What the list is to show now. */
export const getAskedAllLeads = createSelector(
  [
    getLeadSelection,
    FilterSelector.getLeadsFilters,
    (state: SellerState) => state.filters.defaultValuesLeadsRevamp ?? defaultValuesLeadsRevamp,
  ],
  ({ sector, services }, filters, limits): AskedAllLeads => {
    const category = leadCategoryOf(sector === COMMERCIAL_LC);
    return {
      services: services.join(','),
      category,
      criteria: getLeadsFilterParamsRevamp(filters, category, limits),
    };
  },
);

/** "Leads::Rent", or a sale of any kind. */
const serviceOfBonus = (service = ''): string =>
  service.toLowerCase().endsWith(SERVICE_RENT) ? SERVICE_RENT : SERVICE_BUY;

/** The rows with the bonus leads among them, whenever those come. Who narrows the list looks for somebody else. */
export const getAllLeadRows = createSelector(
  [
    (state: SellerState) => getAllLeads(state).items,
    (state: SellerState) => getAllLeads(state).filter,
    ({ allLeadsChoice }: SellerState) => allLeadsChoice.bonusLeads,
    LeadsSelector.getFirstAppOpenTimeStamp,
  ],
  (items, asked, bonusLeads, newSince) => {
    const hasBonus = asked?.criteria === '' && asked.category === leadCategoryOf(false);
    const offered = bonusLeads.filter(
      ({ service }) => hasBonus && asked.services.split(',').includes(serviceOfBonus(service)),
    );
    return placeSuggestedLeads(items, newSince, offered);
  },
);

/** A bonus lead and a lead may have the same number. */
export const keyOfLead = (lead: AnyLead): string =>
  isSuggested(lead) ? `bonus_${lead.lead_id}` : String(lead.id);
