/*
 * Loads the suggested leads of a service and sends a seller's interest in one of them. A load
 * fetches the rows, picks whom to offer, asks for the homes of those picked and joins both into
 * cards. Whether it is skipped, succeeds or fails, it ends in saveSuggestedLead for that service.
 * An empty or failed load is also reported as a chat event.
 */
import { map, mergeMap } from 'rxjs';
import { askForHomes } from '@tavreno/common/domain/listings/bulkHomes';
import { fieldsOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { EA_CHAT, EC_CHAT } from '../../chat/chatEvents';
import { sendChatEvents } from '../../chat/sendChatEvents';
import type { ListingService } from '../../listings/listingKeys';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { fetchSuggestedLeads, saveSuggestedLead, setSuggestedLeadsInterest } from '../leadActions';
import { leadUrls } from '../leadUrls';
import { suggestedLeadsKey } from '../lists/leads';
import { parseSuggestedLeadData } from './parseSuggestedLeads';
import { homesOf, pickSuggestions } from './pickSuggestions';
import type { SuggestedLead } from './SuggestedLead';

const { SERVICE_RENT } = SELLER_CONSTANTS;

/** There is nobody to offer, or only for the other service. */
const tellNobody = (
  state: SellerState,
  serviceName: ListingService,
  { others = 0, message }: { others?: number; message?: string },
): void => {
  // The others belong to the opposite service: for rent with 3 others, buyLeads is 3 and rentLeads
  // is 0.
  const isRent = serviceName === SERVICE_RENT;
  sendChatEvents({
    category: EC_CHAT.REVERSE_TAVRENO_CHAT,
    action: EA_CHAT.EMPTY_SUGGESTION_VIEW,
    isSellerFlow: true,
    extraLabel: {
      serviceName,
      buyLeads: isRent ? others : 0,
      rentLeads: isRent ? 0 : others,
      ...(message !== undefined && { message }),
    },
  })(undefined, () => state);
};

const suggestionsEpic = sellerRequest({
  on: fetchSuggestedLeads,
  overlap: 'latest',
  // Rent and buy have keys of their own, so the overlap rule tells their loads apart.
  key: ({ payload: { service } }) => service,
  request: ({ payload }, state, { ajax }) => {
    const { service, propertyId } = payload;
    const profileUuid = UserSelectors.getProfileUuid(state);
    // The address is built from the profile, so without one there is nothing to request, and the
    // skipped handler saves an empty list.
    if (!profileUuid) return undefined;
    // Whom this service and listing were offered before. Without a listing the key is made with
    // '', and pickSuggestions then ignores these ids.
    const shown = state.leads.suggestedLeadIds[suggestedLeadsKey(propertyId ?? '', service)];
    return ajax.get<unknown>(leadUrls.getSuggestedLead(profileUuid)).pipe(
      mergeMap(({ response: rows }) => {
        // Picking comes before the second request, so homes are asked for only where a lead was
        // picked. The count of others travels along in the response because done no longer sees
        // the rows.
        const { picked, others } = pickSuggestions(
          recordsOf(rows ?? []) as unknown as SuggestedLead[],
          payload,
          shown,
        );
        return askForHomes(homesOf(picked), ajax).pipe(
          map(({ response: homes }) => ({ response: { ...parseSuggestedLeadData(homes, picked), others } })),
        );
      }),
    );
  },
  skipped: ({ payload: { service } }) => saveSuggestedLead({ serviceName: service, data: [] }),
  done: ({ data, allLeadIds, others }, { payload: { service, propertyId } }, state) => {
    // This can be empty although somebody was picked, since leads of inactive or absent listings
    // are dropped when the cards are made.
    if (!data.length) {
      tellNobody(state, service, { others });
      return saveSuggestedLead({ serviceName: service, data });
    }
    return saveSuggestedLead({ serviceName: service, data, propertyId, allLeadIds });
  },
  failed: ({ response }, { payload: { service } }, state) => {
    // An empty message falls back to the fixed text too. hasFailed is what sets this empty list
    // apart from one where there is nobody to offer.
    const message = textOf(fieldsOf(response).message) || 'API failed for some reason';
    tellNobody(state, service, { message });
    return saveSuggestedLead({ serviceName: service, data: [], hasFailed: true });
  },
});

const interestEpic = sellerRequest({
  on: setSuggestedLeadsInterest,
  request: ({ payload: { id, status = 'interested' } }, _state, { ajax }) =>
    ajax.put(leadUrls.setSuggestedLeadInterest(id, status)),
});

export const suggestedLeadsEpics = [suggestionsEpic, interestEpic];
