import { getAPIUrl } from '../shared/sellerHosts';

type Word = Parameters<typeof getAPIUrl>[0];

const at =
  (service: Word, path: string, version = 'v1') =>
  (): string =>
    getAPIUrl(service, path, version);

const ofSeller =
  (path: string, version = 'v1') =>
  (profileUuid: string): string =>
    getAPIUrl('leads', `sellers/${encodeURIComponent(profileUuid)}/${path}`, version);

/** Where the services answer about those who want a seller's homes. */
export const leadUrls = {
  // Lists, counts, and what filters offer
  fetchLeads: at('leads', 'seller/leads'),
  /**
   * `{ data: { data: { lead_localities: [{ locality, locality_name }], sellers_lead_count: [{ profile_uuid, lead_count }],
   * property_config: [{ profile_uuid, name }], property_type_ids, apartment_type_ids, lead_seller_status_ids, min_price,
   * max_price } } }`
   */
  fetchLeadsFilters: at('leads', 'seller/leads/filters'),
  /**
   * How a builder's projects fare: `{ data: { projects: [{ id, name }], total_leads, monthwise_data: [{ month_name,
   * lead_count: { blocked, unblocked, paid } }] } }`.
   */
  fetchLeadStats: at('leads', 'seller/leads/stats'),
  fetchLeadsCounts: at('leads', 'seller/leads/count'),
  fetchLeadStatus: at('leads', 'lead-statuses'),
  /**
   * One lead with the homes they asked about, and those that fit: `?service_type&lead_demand_user_id` is answered by
   * `{ data: { leads, blocked, interested_properties, matching_properties } }`.
   */
  fetchLeadDetails: at('leads', 'seller/leads/details'),
  /**
   * The text that presents some homes to a lead: `?service_type&lead_demand_user_id&flat_ids&buyer_name` is answered by
   * `{ data: { text } }`.
   */
  fetchShareText: at('leads', 'seller/leads/share-text'),
  // What a seller notes on a lead
  updateLeadStatus: at('leads', 'seller/leads/status'),
  uploadLeadDispositionFile: at('leads', 'seller/leads/status/file'),
  setFollowupDate: at('leads', 'seller/leads/follow-up'),
  saveNotes: at('leads', 'seller/leads/notes'),
  // To take along
  updateEmail: at('login', 'edit-profile'),
  emailLeads: at('leads', 'seller/leads/email'),
  downloadLeads: at('leads', 'seller/leads/export'),
  downloadSampleLeadDispositionFile: at('leads', 'seller/leads/status/sample'),
  // Bonus leads
  getSuggestedLead: ofSeller('suggested-leads'),
  getSuggestedLeadV1: ofSeller('suggested-leads', 'v2'),
  setSuggestedLeadInterest: (id: number | string, status: string): string =>
    getAPIUrl('leads', `suggested-leads/${encodeURIComponent(id)}/${encodeURIComponent(status)}`),
  // An owner's enquiries, and buyers that fit
  fetchLeadList: at('gostrin', 'leads'),
  nearByLeadsCount: at('gostrin', 'leads/nearby-count'),
  fetchPromotionalDetail: at('gostrin', 'promotional-details'),
  onSellerViewContact: at('gostrin', 'leads/contact'),
  markLeadViewed: at('gostrin', 'leads/viewed'),
  fetchMoreMatchingBuyers: at('gostrin', 'matching-buyers/more'),
  fetchMatchingBuyerDumyLeads: at('gostrin', 'matching-buyers/sample'),
  fetchMbBenfit: at('gostrin', 'matching-buyers/benefits'),
  /** In which languages owners are called, and which one this owner has chosen. A POST chooses. */
  fetchLanguageList: at('gostrin', 'callback-languages'),
  postPropertyRentUntilSell: at('flat', 'rent-until-sell'),
  // How listings and projects fare
  getThumbImageUrlForListing: at('media', 'listing-thumbnails'),
} as const;
