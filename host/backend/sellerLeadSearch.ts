import { LEAD_STATUSES } from '@tavreno/seller/views/leads/LEAD_STATUSES';
import { societyId } from './data/searchHomes';
import type { Enquiry } from './data/leads';
import { factsOf } from './sellerListingFacts';
import { leadsOf, markOf, type Lead } from './sellerLeads';
import { sellerUuid } from './sellerListings';
import type { State } from './state';

interface Asked {
  state: State;
  lead: Lead;
  enquiry: Enquiry;
}
type Test = (asked: Asked, text: string) => boolean;

interface Project {
  profile_uuid: string;
  name: string;
}

/** A builder’s flats lie in their project, others in a society. */
export const projectOf = (state: State, { listing }: Enquiry): Project => {
  const { home, seller, service, isCommercial } = listing;
  const builder = state.people.find(({ id, project }) => id === seller && project);
  return builder?.project && service === 'buy' && !isCommercial
    ? { profile_uuid: builder.uuid, name: builder.project }
    : { profile_uuid: societyId(home.society, home.locality), name: home.society };
};

const isOneOf =
  (read: (asked: Asked) => string | number): Test =>
  (asked, text) =>
    text.split(',').includes(String(read(asked)));

/** A range is open where it has a 0. */
const reaches = (top: number, least: string): boolean => top === 0 || top >= Number(least);

const secondsOf = ({ askedAt }: Enquiry): number => Math.floor(askedAt / 1000);

/** No time fits those who aren’t to be called. */
const callOf = ({ state, lead }: Asked): number => markOf(state, lead).followUp ?? NaN;

/** Who asks for a main status also wants those that tell more of it. */
const hasStatus: Test = ({ state, lead }, text) => {
  const { status } = markOf(state, lead);
  const parent = LEAD_STATUSES.find(({ id }) => id === status)?.parent_id;
  return text.split(',').some((id) => Number(id) === status || Number(id) === parent);
};

/** The search of all kinds gives "Others" a number of its own. */
const OTHERS = [49, 50];
const hasType: Test = ({ enquiry: { listing } }, text) => {
  const { typeId } = factsOf(listing);
  const ids = text.split(',').map(Number);
  return ids.includes(typeId) || (OTHERS.includes(typeId) && ids.some((id) => OTHERS.includes(id)));
};

const TESTS: Readonly<Record<string, Test>> = {
  service_type: isOneOf(({ enquiry }) => enquiry.listing.service),
  // PGs are homes too.
  property_category_id: ({ enquiry }, id) => enquiry.listing.isCommercial === (id === '2'),
  lead_demand_user_id: isOneOf(({ lead }) => lead.userId),
  service_object_id: isOneOf(({ enquiry }) => enquiry.listing.id),
  apartment_type_id: ({ enquiry }, text) => text.split(',').some((id) => enquiry.sizes.includes(Number(id))),
  project_id: isOneOf(({ state, enquiry }) => projectOf(state, enquiry).profile_uuid),
  locality_uuid: isOneOf(({ enquiry }) => enquiry.listing.home.locality.id),
  min_price: ({ enquiry }, least) => reaches(enquiry.price[1], least),
  max_price: ({ enquiry }, most) => enquiry.price[0] <= Number(most),
  seller_profile_uuids: isOneOf(({ state, enquiry }) => sellerUuid(state, enquiry.listing)),
  start_date: ({ enquiry }, start) => secondsOf(enquiry) >= Number(start),
  end_date: ({ enquiry }, end) => secondsOf(enquiry) <= Number(end),
  follow_up_date_min: (asked, start) => callOf(asked) >= Number(start),
  follow_up_date_max: (asked, end) => callOf(asked) <= Number(end),
  property_type_id: hasType,
  sale_type: isOneOf(({ enquiry }) => (factsOf(enquiry.listing).isFirstSale ? 'new' : 'resale')),
  lead_seller_status_ids: hasStatus,
};

/** A lead, and which of its questions was looked for. */
export interface FoundLead {
  lead: Lead;
  shown: Enquiry;
}

/** A criterion that comes twice narrows twice. Unknown ones narrow nothing. */
export const findLeads = (
  state: State,
  person: State['people'][number],
  query: URLSearchParams,
): FoundLead[] => {
  const tests = [...query].flatMap(([name, text]) => {
    const test = TESTS[name];
    return test && text !== '' ? [(asked: Asked) => test(asked, text)] : [];
  });
  const found = leadsOf(state, person).flatMap((lead) => {
    const shown = lead.enquiries.find((enquiry) => tests.every((test) => test({ state, lead, enquiry })));
    return shown ? [{ lead, shown }] : [];
  });
  return found.toSorted((one, other) => other.shown.askedAt - one.shown.askedAt);
};
