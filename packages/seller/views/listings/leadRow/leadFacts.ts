import { isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { LeadRecord } from '../../leads/LeadRecord';
import { findCityByUUID } from '../../shared/findCityByUUID';
import { getStringForAreaRange, getStringForBuilding, getStringForPriceRange } from '../../shared/leadTexts';
import { getShowTavrenoChatBtnForFreeSeller } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getBhkStringForMultipleIds } from '../propertyMaps/mappings';

const { LISTING_TYPE_ACTIVE, SERVICE_PG } = SELLER_CONSTANTS;

/** What a lead’s page has to know besides the lead, in a form that a route can carry. */
export interface LeadExtraData {
  /** Owners tell it to the lead. */
  cityName?: string;
  isCommercial?: boolean;
  showTavrenoChat?: boolean;
  /** A chat is the only way to answer. */
  showOnlyTavrenoChat?: boolean;
  buyerProfilePictureUrl?: string;
  buyerProfileUUID?: string;
  sellerId?: string;
}

export const isPgLead = ({ service_type: type, service_type_group: group }: LeadRecord): boolean =>
  group === SERVICE_PG || type?.toLowerCase() === SERVICE_PG;

/** Chats are about homes that are sold or let whole, and still on offer. */
export const getChatOffer = (
  state: SellerState,
  lead: LeadRecord,
  isCommercial: boolean,
): 'none' | 'among others' | 'alone' => {
  const isVisible =
    !isCommercial &&
    !isPgLead(lead) &&
    !isBuilder(UserSelectors.getUserType(state)) &&
    Boolean(lead.profile_uuid) &&
    textOf(lead.property_config?.service_object_status).toUpperCase() === LISTING_TYPE_ACTIVE;
  if (!isVisible) return 'none';
  return getShowTavrenoChatBtnForFreeSeller(state) ? 'alone' : 'among others';
};

export const getLeadExtraData = (
  state: SellerState,
  lead: LeadRecord,
  isCommercial: boolean,
): LeadExtraData => {
  const offer = getChatOffer(state, lead, isCommercial);
  return {
    showTavrenoChat: offer !== 'none',
    showOnlyTavrenoChat: offer === 'alone',
    buyerProfilePictureUrl: lead.user_profile_image_url ?? '',
    buyerProfileUUID: lead.profile_uuid,
    sellerId: lead.seller_profile_uuid,
    cityName: UserSelectors.getIsOwner(state)
      ? findCityByUUID(UserSelectors.getOperatingCities(state), lead.city_uuid)
      : '',
    isCommercial,
  };
};

/** Rooms, area, budget and place, as far as they are told. */
export const getRequirements = (lead: LeadRecord): string[] =>
  [
    getBhkStringForMultipleIds(lead.agg_apartment_type_ids),
    getStringForAreaRange(lead.agg_min_area, lead.agg_max_area),
    getStringForPriceRange(lead.agg_min_price, lead.agg_max_price),
    getStringForBuilding(lead.building_name, lead.project_name, lead.locality_name),
  ].filter(Boolean);

/** "2 BHK  |  900 - 1100 sq.ft  |  45 L - 1.2 Cr  |  Green Park, Baner" */
export const getRequirement = (lead: LeadRecord): string => getRequirements(lead).join('  |  ');
