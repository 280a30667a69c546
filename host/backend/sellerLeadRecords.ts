/*
 * Turns a lead that the search has found into the record sent to its seller. `leadRecord` builds
 * on `shown`, the enquiry that matched: the home, the wishes and the time come from it, and the
 * lead’s further enquiries go under `other_enquiries`. Status, follow-up and notes come from the
 * seller’s mark on the lead. Contact details are masked if the lead is blocked or the seeker is
 * deleted.
 */
import { LEAD_STATUSES } from '@tavreno/seller/views/leads/LEAD_STATUSES';
import { pictureOf } from './avatars';
import { cityNamed } from './data/cities';
import type { Enquiry, Seeker } from './data/leads';
import { factsOf } from './sellerListingFacts';
import { isBlocked, isFree, markOf } from './sellerLeads';
import { projectOf, type FoundLead } from './sellerLeadSearch';
import { sellerUuid } from './sellerListings';
import type { State } from './state';

/** Enough to see that there is a number, or an address. */
const maskPhone = (phone: string): string => phone && `${phone.slice(0, 2)}XXXXXXXX`;
/**
 * Keeps the first letter and the whole domain: "asha" before the @ becomes "a***". An empty
 * address stays empty, so that `leadRecord` can send null for it.
 */
const maskEmail = (email: string): string => email && `${email.slice(0, 1)}***@${email.split('@')[1]}`;

/**
 * Null for a seeker who isn’t among the people of the state, such as a guest, whose id is a phone
 * number.
 */
const pictureFor = (state: State, { id }: Seeker): string | null => {
  const person = state.people.find((one) => one.id === id);
  return (person && pictureOf(state, person).replace('version', 'thumb')) || null;
};

/**
 * Both are pairs with the lower end first. The search takes an upper price of 0 as open, so a 0
 * here needn’t mean a price of nothing.
 */
const rangesOf = ({ price, area }: Enquiry) => ({
  min_price: price[0],
  max_price: price[1],
  min_area: area[0],
  max_area: area[1],
});

const placeOf = ({ listing: { home } }: Enquiry) => ({
  locality: home.locality.id,
  locality_name: home.locality.name,
  city_name: cityNamed(home.locality.city).name,
});

/** The home that somebody asked about. */
const homeOf = (state: State, enquiry: Enquiry) => {
  // The ranges are those of the enquiry, not the home’s own price and area; the rest describes the
  // listing.
  const { listing } = enquiry;
  const facts = factsOf(listing);
  const place = placeOf(enquiry);
  return {
    service_object_status: listing.status,
    listing_id: listing.id,
    project_name: projectOf(state, enquiry).name,
    apartment_type: facts.size,
    property_type: facts.type,
    ...rangesOf(enquiry),
    unit_of_area: 'sq.ft.',
    is_verified: facts.isVerified,
    polygon_uuid: place,
    locality_name: place.locality_name,
    city_name: place.city_name,
  };
};

/** What a seeker is looking for. */
export const wishesOf = (enquiry: Enquiry) => {
  // The same ranges as in `homeOf`, under the names that the wishes use. Commercial homes send an
  // empty list for furnishing.
  const { min_price, max_price, min_area, max_area } = rangesOf(enquiry);
  const { home } = enquiry.listing;
  return {
    agg_apartment_type_ids: enquiry.sizes,
    agg_min_price: min_price,
    agg_max_price: max_price,
    agg_min_area: min_area,
    agg_max_area: max_area,
    agg_furnish_type_ids: enquiry.listing.isCommercial ? [] : [home.furnish_type_id],
    building_name: home.society,
    polygon_uuid: placeOf(enquiry),
    city_uuid: cityNamed(home.locality.city).city_uuid,
  };
};

/** The same person’s questions about other homes, by listing. */
const othersOf = (state: State, { lead, shown }: FoundLead) => {
  // Compares the objects themselves, so `shown` must be the very one from `lead.enquiries`, as
  // `findLeads` gives it. A copy would be counted among the others. A lead with three enquiries
  // has a count of 2.
  const others = lead.enquiries.filter((enquiry) => enquiry !== shown);
  return {
    agg_lead_count: others.length,
    ...Object.fromEntries(
      others.map((enquiry) => [enquiry.listing.id, { property_config: homeOf(state, enquiry) }]),
    ),
  };
};

/**
 * The parent is null both for a status that has none and for one that isn’t in the list.
 */
export const statusDetails = (status: number) => ({
  status_id: status,
  parent_id: LEAD_STATUSES.find(({ id }) => id === status)?.parent_id ?? null,
});

export const leadRecord = (state: State, found: FoundLead) => {
  const { lead, shown } = found;
  const { seeker, listing } = shown;
  const { status, followUp, notes } = markOf(state, lead);
  const isHidden = isBlocked(state, lead);
  // `isBlocked` is false for deleted seekers, so they need a check of their own: their details are
  // masked while `is_blocked` stays false.
  const isMasked = isHidden || seeker.isDeleted;
  // In the lead’s order, newest question first. `properties` keeps it, but `property_ids` puts the
  // shown listing in front: with 7, 8 and 9 and 8 shown, it is 8, 7, 9.
  const ids = lead.enquiries.map((enquiry) => enquiry.listing.id);
  return {
    id: lead.id,
    lead_demand_user_id: lead.userId,
    name: seeker.name,
    email: (isMasked ? maskEmail(seeker.email) : seeker.email) || null,
    phone_number: (isMasked ? maskPhone(seeker.phone) : seeker.phone) || null,
    profile_uuid: seeker.uuid ?? null,
    seller_profile_uuid: sellerUuid(state, listing),
    user_profile_image_url: pictureFor(state, seeker),
    user_deleted: seeker.isDeleted,
    is_blocked: isHidden,
    unblock_reason: isFree(lead) ? 'FREE_LEAD' : null,
    priority_access: seeker.isPremium,
    is_broker: state.people.some(({ id, role }) => id === seeker.id && role === 'broker'),
    created_at: new Date(shown.askedAt).toISOString(),
    context: shown.text,
    placement: shown.placement,
    service_type: listing.home.type,
    service_type_group: listing.service,
    lead_service: listing.service,
    service_object_id: listing.id,
    property_id: listing.id,
    property_ids: [listing.id, ...ids.filter((id) => id !== listing.id)],
    properties: ids.map((id) => ({ id })),
    property_config: homeOf(state, shown),
    project_name: projectOf(state, shown).name,
    ...wishesOf(shown),
    lead_seller_status_details: statusDetails(status),
    follow_up_date: followUp,
    notes,
    other_enquiries: othersOf(state, found),
  };
};
