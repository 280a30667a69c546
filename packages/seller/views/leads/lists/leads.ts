import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { isListingService } from '../../listings/filters/defaultFilters';
import type { ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { setLeadsService, updateLeadsPropertyCategoryTypeId, updateLeadsRevampState } from '../leadActions';

const { SERVICE_BUY, SERVICE_PG, COMMERCIAL_LC } = SELLER_CONSTANTS;
const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;

export const storeChatLeads = createAction<{ service: ListingService; ids: readonly number[] }>(
  'LEADS/CHAT_LEADS',
);

export interface LeadsState {
  /** The sector in front, as a category: "1" homes, "2" commercial listings … */
  propertyCategoryTypeId: string;
  /** … and the service. */
  service: ListingService;
  /** Who of a service's first page wrote a message. */
  chatLeadIds: Partial<Readonly<Record<ListingService, readonly number[]>>>;
}

const start: LeadsState = {
  propertyCategoryTypeId: RESIDENTIAL.id,
  service: SERVICE_BUY,
  chatLeadIds: {},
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
    on(updateLeadsPropertyCategoryTypeId, (state, { propertyCategoryTypeId }) =>
      inFront(state, propertyCategoryTypeId, state.service),
    );
    on(setLeadsService, (state, service) => inFront(state, state.propertyCategoryTypeId, service));
    on(updateLeadsRevampState, (state, { sectorSelected, serviceSelected: [service] }) =>
      inFront(
        state,
        sectorSelected === COMMERCIAL_LC ? COMMERCIAL.id : RESIDENTIAL.id,
        isListingService(service) ? service : state.service,
      ),
    );
    on(storeChatLeads, (state, { service, ids }) => ({
      ...state,
      chatLeadIds: { ...state.chatLeadIds, [service]: ids },
    }));
  }),
  onSignOut: 'clear',
};
