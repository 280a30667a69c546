/*
 * Holds what the leads screens share besides the lists: the sector and service in front, ids of
 * chat leads, suggested leads, follow-ups, notes and drafts. Three actions can change what is in
 * front, and all of them go through `inFront`, which keeps commercial and PG from standing
 * together. The other handlers replace or merge entries under a service, a listing or a lead and
 * leave the rest alone. Only the time of the first app open is stored beyond the session.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { isListingService } from '../../listings/filters/defaultFilters';
import type { ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import {
  fetchSuggestedLeads,
  keepNoteDraft,
  noteFirstAppOpen,
  saveFollowUpDatesToStore,
  saveNotesDataToStore,
  saveSuggestedLead,
  setLeadsService,
  updateLeadsPropertyCategoryTypeId,
  updateLeadsRevampState,
  type LeadFollowUp,
  type LeadNote,
} from '../leadActions';
import type { SuggestedLeadCard } from '../suggested/SuggestedLead';

const { SERVICE_BUY, SERVICE_PG, COMMERCIAL_LC } = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

/**
 * Sent by the lead lists once the first page of homes has come. `ids` is the whole set for that
 * service, not an addition to it.
 */
export const storeChatLeads = createAction<{ service: ListingService; ids: readonly number[] }>(
  'LEADS/CHAT_LEADS',
);

interface SuggestedLeads {
  readonly data: readonly SuggestedLeadCard[];
  readonly isLoading: boolean;
  /**
   * Set when an answer is saved. The next fetch builds the record without it, so an old failure
   * doesn't show while loading.
   */
  readonly hasFailed?: boolean;
}

export interface LeadsState {
  /** The sector in front, as a category: "1" homes, "2" commercial listings … */
  propertyCategoryTypeId: string;
  /** … and the service. */
  service: ListingService;
  /** Who of a service's first page wrote a message. */
  chatLeadIds: Partial<Readonly<Record<ListingService, readonly number[]>>>;
  /** By service. */
  suggestedLeads: Partial<Readonly<Record<ListingService, SuggestedLeads>>>;
  /** Who was offered for a listing: see `suggestedLeadsKey`. */
  suggestedLeadIds: Readonly<Record<string, Readonly<Record<string, true>>>>;
  /** These by `lead_demand_user_id`. */
  followupData: Readonly<Record<string, LeadFollowUp>>;
  notesData: Readonly<Record<string, LeadNote>>;
  /**
   * A key may be present with undefined as its value, so read the value rather than test for the
   * key.
   */
  noteDrafts: Readonly<Record<string, string | undefined>>;
  /** 0 until then. */
  firstAppOpenTimeStamp: number;
}

/** A flat for sale and for rent has one id for both. */
export const suggestedLeadsKey = (listingId: number | string, service: string): string =>
  `${listingId}-${service}`;

const start: LeadsState = {
  propertyCategoryTypeId: RESIDENTIAL.id,
  service: SERVICE_BUY,
  chatLeadIds: {},
  suggestedLeads: {},
  suggestedLeadIds: {},
  followupData: {},
  notesData: {},
  noteDrafts: {},
  firstAppOpenTimeStamp: 0,
};

/** Commercial listings have no PGs. */
const inFront = (state: LeadsState, category: string, service: ListingService): LeadsState => ({
  ...state,
  propertyCategoryTypeId: category,
  service: category === COMMERCIAL.id && service === SERVICE_PG ? SERVICE_BUY : service,
});

/** What the screens of a seller's leads know beside the lists themselves. */
export const leads: Slice<LeadsState> = {
  reducer: createImmutableReducer<LeadsState>(start, (on) => {
    // With PG in front, a change to commercial listings moves the service to buy. Going back to
    // homes leaves it at buy, since the earlier service isn't remembered.
    on(updateLeadsPropertyCategoryTypeId, (state, { propertyCategoryTypeId }) =>
      inFront(state, propertyCategoryTypeId, state.service),
    );
    // While commercial listings are in front, a request for PG ends at buy. Whoever changes both
    // has to set the category first.
    on(setLeadsService, (state, service) => inFront(state, state.propertyCategoryTypeId, service));
    // Sets both in one step, so no order matters. Any sector other than `COMMERCIAL_LC` counts as
    // homes, only the first service is used, and a name that is no service keeps the present one.
    on(updateLeadsRevampState, (state, { sectorSelected, serviceSelected: [service] }) =>
      inFront(
        state,
        sectorSelected === COMMERCIAL_LC ? COMMERCIAL.id : RESIDENTIAL.id,
        isListingService(service) ? service : state.service,
      ),
    );
    // The ids of this service are replaced, those of the others stay.
    on(storeChatLeads, (state, { service, ids }) => ({
      ...state,
      chatLeadIds: { ...state.chatLeadIds, [service]: ids },
    }));
    // Cards already there remain while new ones load; the first time there are none, hence the
    // empty array.
    on(fetchSuggestedLeads, (state, { service }) => ({
      ...state,
      suggestedLeads: {
        ...state.suggestedLeads,
        [service]: { data: state.suggestedLeads[service]?.data ?? [], isLoading: true },
      },
    }));
    // The ids of a listing are kept only if the answer names both the listing and the ids. Listing
    // 12 for rent goes under "12-rent" and replaces what was there, while the same flat for sale
    // keeps its own entry.
    on(saveSuggestedLead, (state, { serviceName, data, hasFailed, propertyId, allLeadIds }) => ({
      ...state,
      suggestedLeads: { ...state.suggestedLeads, [serviceName]: { data, isLoading: false, hasFailed } },
      suggestedLeadIds:
        propertyId === undefined || !allLeadIds
          ? state.suggestedLeadIds
          : { ...state.suggestedLeadIds, [suggestedLeadsKey(propertyId, serviceName)]: allLeadIds },
    }));
    // Merged by lead: a lead in `data` gets its new follow-up whole, the others keep theirs.
    on(saveFollowUpDatesToStore, (state, { data }) => ({
      ...state,
      followupData: { ...state.followupData, ...data },
    }));
    on(saveNotesDataToStore, (state, { data }) => ({ ...state, notesData: { ...state.notesData, ...data } }));
    on(keepNoteDraft, (state, { leadId, text }) => ({
      ...state,
      noteDrafts: { ...state.noteDrafts, [leadId]: text },
    }));
    // The first time wins: 0 becomes 100 when 100 comes, and a later 200 changes nothing. The
    // check belongs here too, so that the value holds whoever sends the action.
    on(noteFirstAppOpen, (state, time) => ({
      ...state,
      firstAppOpenTimeStamp: state.firstAppOpenTimeStamp || time,
    }));
  }),
  stored: { key: 'leads', only: ['firstAppOpenTimeStamp'] },
  onSignOut: 'clear',
};
