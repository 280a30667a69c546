/*
 * Builds the answer that describes a person to the app, from their record and from what other
 * modules keep in the state: pictures, trials, registrations, verified emails. profileAnswer
 * gathers it all, with the person's team and the broker above them, into one record with a single
 * profile. nativeRecord reshapes that same answer for native apps and adds the login token, so a
 * field added to the first reaches the second too.
 */
import { hasRandomPassword, mustReplacePassword } from './accountPeople';
import { pictureOf } from './avatars';
import { trialEndOf } from './freeTrials';
import type { Person } from './data/people';
import { ownPlanOf } from './data/premiumBuyers';
import { registrationsOf } from './reraRegistrations';
import { capsOf } from './sellerCaps';
import type { State } from './state';
import { logoOf, toldDetails } from './toldProfiles';
import { isVerified } from './verifiedEmails';

/**
 * Tenants and owners share one type, so it can't tell them apart. Where owners matter, the code
 * below asks for the role instead.
 */
const PROFILE_TYPE = { tenant: 'User', owner: 'User', broker: 'Broker', builder: 'Builder' } as const;

/** The id of a person's profile of one type; people have one profile each. */
const profileUuid = (person: Person, type: string): string | null =>
  PROFILE_TYPE[person.role] === type ? person.uuid : null;

/** What sellers have told of themselves, and whether they pay. */
const sellerDetails = (person: Person) => {
  const { firm, inBusinessSince, project, isPaid = false } = person;
  const { listings, marks } = capsOf(person);
  // The marks are numbers: the caps and counts pass them on as they are, while the two flags at
  // the end only say whether they are above 0. Ordinary and paying guest listings share one cap.
  return {
    is_paid_profile: isPaid,
    firm_name: firm,
    in_business_since: inBusinessSince,
    project_name: project,
    listing_cap: listings,
    paying_guest_listing_cap: listings,
    zireruzi_listings_cap: marks.is_zireruzi,
    zireruzi_pg_listings_cap: marks.is_zireruzi,
    certified_listing_count: marks.is_certified,
    certified_pro_listing_cap: marks.boosted_as,
    is_certified: marks.is_certified > 0,
    is_certified_pro: marks.boosted_as > 0,
  };
};

/** A person's own profile, as the accounts service tells it. */
export const profileAnswer = (state: State, person: State['people'][number]) => {
  const type = PROFILE_TYPE[person.role];
  // Somebody without a team gets an empty list. The order is that of the state's people, not of
  // the ids in the team.
  const team = state.people.filter(({ id }) => person.team?.includes(id));
  // Membership is kept only on the lead's side, so finding the lead means searching everybody's
  // team; the first match counts.
  const parent = state.people.find((other) => other.team?.includes(person.id));
  // The person's one uuid serves as the profile's uuid too. Inside profile_details later spreads
  // win: what toldDetails and registrationsOf return replaces fields of the same name from
  // sellerDetails, so their order must stay.
  return {
    uuid: person.uuid,
    profile_uuid: person.uuid,
    broker_profile_uuid: profileUuid(person, 'Broker'),
    builder_profile_uuid: profileUuid(person, 'Builder'),
    owner_profile_uuid: person.role === 'owner' ? person.uuid : null,
    broker_parent_profile_uuid: parent?.uuid ?? null,
    broker_children_profile_uuids: team.map(({ uuid }) => uuid),
    broker_children_profile_details: team.map(({ uuid, name }) => ({ profile_uuid: uuid, name })),
    name: person.name,
    email: person.email,
    email_verified: isVerified(state, person.email),
    phone_number: person.phone,
    phone_verified: true,
    country_code: '+91',
    country_data: { id: 1, name: 'India', url_name: 'in', country_code: '+91' },
    is_owner: person.role === 'owner',
    is_existing_user: true,
    latest_freemium_slot_end_date: trialEndOf(state, person),
    is_password_random: hasRandomPassword(state, person),
    password_reset_required: mustReplacePassword(state, person),
    profile_types: [type],
    profiles: [
      {
        profile_uuid: person.uuid,
        profile_type: type,
        phone_numbers: [{ number: person.phone }],
        firm_logo_url: logoOf(state, person),
        image_url: pictureOf(state, person),
        // Only a broker with a team must.
        verify_required_before_boosting: person.team !== undefined,
        profile_details: {
          is_tp_paid_profile: Boolean(ownPlanOf(state, person)),
          city: person.city,
          ...sellerDetails(person),
          ...toldDetails(state, person),
          ...registrationsOf(state, person),
          parent_broker_name: parent?.name,
        },
      },
    ],
    recent_searches: [],
  };
};

/** What a native app keeps of a person who logged in on its own screens. */
export const nativeRecord = (state: State, person: State['people'][number], token: string) => {
  // The list of profiles is taken out of the record, because this form carries its one entry as
  // profile instead.
  const { profiles, ...record } = profileAnswer(state, person);
  const type = PROFILE_TYPE[person.role];
  // An owner is 'Owner' in userType but still 'User' in profile_type; for the other roles both are
  // the same.
  return {
    userType: person.role === 'owner' ? 'Owner' : type,
    data: { ...record, profile_type: type, profile: profiles[0], login_auth_token: token },
  };
};
