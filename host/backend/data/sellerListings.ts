import { createHome } from './homes';
import { ONE_FLAT, ONE_OFFICE, ONE_PG, PEOPLE, WELL_KNOWN, type Person } from './people';
import { LOCALITIES, type Locality } from './places';
import { between, chance, pick, uuidOf } from './random';
import { flat, HOME_PICTURES, office, room, type SearchHome } from './searchHomes';
import { MARKS_SLOT, ownerPackageOf } from './sellerPackages';

export type ListingStatus = 'ACTIVE' | 'INACTIVE' | 'PENDING' | 'REJECTED' | 'DELETED';
export type ListingService = 'buy' | 'rent' | 'pg';

export interface ListingPhoto {
  id: number;
  /** A picture of ours, or the hash of one that the seller has sent. */
  file: string;
  isSent?: boolean;
  tag: string;
  isPrivate: boolean;
}

const REPORT_KINDS = [
  'not_contactable',
  'not_contactable',
  'sold_out',
  'wrong_price',
  'wrong_photos',
  'wrong_location',
] as const;

/** What somebody found wrong with a listing. */
export interface ListingReport {
  kind: (typeof REPORT_KINDS)[number];
  by: Person;
  at: number;
}

/** A mark or a package of a listing. */
export interface ListingSlot {
  id: number;
  slot_id: number;
  status: string;
  extra_info: Record<string, unknown>;
}

/** A home from the side of who offers it. */
export interface SellerListing {
  /** A flat for sale and for rent has one number for both. */
  id: number;
  home: SearchHome;
  /** The id of a person. */
  seller: string;
  service: ListingService;
  isCommercial: boolean;
  status: ListingStatus;
  reason?: string;
  isArchived: boolean;
  changedAt: number;
  expiresAt: number;
  availableFrom: number;
  verification: string;
  reposts: number;
  reports: ListingReport[];
  leads: number;
  photos: ListingPhoto[];
  /** New: nobody finds it until it has some. */
  awaitsPhotos?: boolean;
  slots: ListingSlot[];
  /** It is live only with a package. */
  isPayable: boolean;
  isPaid: boolean;
  /** 0 when it isn’t. */
  promotedAt: number;
  shorts: string;
  isUnderConstruction: boolean;
}

export const DAY = 86_400_000;
/** How long a listing stays live. */
export const LIVE_FOR = 60 * DAY;

const ROOMS = {
  balcony: 'Balcony',
  kitchen: 'Kitchen',
  floorPlan: 'Floor Plan',
  painting: 'Living Room',
  checkedProject: 'Outside View',
} as const;

const REASONS: Partial<Record<ListingStatus, readonly [string, ...string[]]>> = {
  INACTIVE: ['It was online for 60 days'],
  PENDING: ['The photos were unclear: we look through the new ones'],
  REJECTED: ['The photos show another property', 'The price is far from that of its neighbours'],
  DELETED: ['Sold or let through Tavreno', 'No longer on offer'],
};

export const reasonFor = (status: ListingStatus, seed: string): string | undefined => {
  const reasons = REASONS[status];
  return reasons && pick(reasons, seed, 'reason');
};

const photosOf = ({ id, picture }: SearchHome): ListingPhoto[] =>
  chance(id, 'pictures') < 0.1
    ? []
    : [picture, ...HOME_PICTURES.filter((name) => name !== picture)].map((file) => ({
        id: between(1_000_000, 9_999_999, id, file),
        file,
        tag: ROOMS[file as keyof typeof ROOMS] ?? 'Others',
        // Some show what only the back end looks at.
        isPrivate: file === 'floorPlan' && chance(id, 'private') < 0.3,
      }));

const SEEKERS = PEOPLE.filter(({ role }) => role === 'tenant');

/** Of a listing that has some: the first three kinds, and few others. */
const reportsOf = (id: string, now: number): ListingReport[] =>
  REPORT_KINDS.flatMap((kind, place) => {
    const by = SEEKERS[(between(0, SEEKERS.length, id) + place) % SEEKERS.length];
    const isMade = place < 3 || chance(id, kind) < 0.3;
    return by && isMade ? [{ kind, by, at: now - between(1, 9, id, kind, place) * DAY }] : [];
  });

const VERIFICATIONS = [
  'UNVERIFIED',
  'UNVERIFIED',
  'VERIFIED',
  'SELF_VERIFIED',
  'SELF_VERIFICATION_IN_PROGRESS',
  'DC_VERIFICATION_IN_PROGRESS',
] as const;

/** Of those that pay, some homes stand out. */
const slotsOf = ({ id }: SearchHome, { isPaid, role }: Person, isCommercial: boolean): ListingSlot[] => {
  const mark = pick(['', '', '', 'zireruzi', 'certified', 'pro'], id, 'mark');
  if (!isPaid || !mark || (isCommercial && mark !== 'certified')) return [];
  const marks: Record<string, object> = {
    zireruzi: { is_zireruzi: true, zireruzi_highlights: [1, 3] },
    certified: { is_certified: true },
    pro: { boosted_as: 'TAVRENO_EXPERT_PRO', zireruzi_highlights: [2] },
  };
  return [
    {
      id: between(100_000, 999_999, id, 'slot'),
      // An owner’s package is for one listing.
      slot_id: role === 'owner' ? between(1000, 9999, id, 'package slot') : MARKS_SLOT,
      status: 'ACTIVE',
      extra_info: { ...marks[mark], ...(role === 'owner' && ownerPackageOf(id)) },
    },
  ];
};

interface Place {
  status: ListingStatus;
  isPayable?: boolean;
  /** Of the flat that it is one with. */
  number?: number;
}

const listing = (
  home: SearchHome,
  seller: Person,
  now: number,
  { status, isPayable = false, number }: Place,
): SellerListing => {
  const { id } = home;
  const isCommercial = home.service === 'commercial';
  const isLive = status === 'ACTIVE';
  const changedAt = isLive ? home.postedAt : now - between(1, 40, id, 'changed') * DAY;
  // The last days of a few that are live have begun.
  const daysLeft = chance(id, 'ends') < 0.2 ? between(1, 5, id, 'left') : between(8, 60, id, 'left');
  const service = isCommercial ? (home.type === 'commercial_rent' ? 'rent' : 'buy') : home.service;
  return {
    id: number ?? between(10_000_000, 99_999_999, 'listing', id),
    home,
    seller: seller.id,
    service: service as ListingService,
    isCommercial,
    status,
    reason: reasonFor(status, id),
    isArchived: false,
    changedAt,
    expiresAt: isLive ? now + daysLeft * DAY : changedAt,
    availableFrom: now + home.available_in * DAY,
    verification: isCommercial ? 'UNVERIFIED' : pick(VERIFICATIONS, id, 'verification'),
    reposts: between(0, 2, id, 'reposts'),
    reports:
      isLive && (service === 'buy' || service === 'rent') && !isCommercial && chance(id, 'reports') < 0.25
        ? reportsOf(id, now)
        : [],
    // Nobody has seen these yet.
    leads: status === 'PENDING' || status === 'REJECTED' ? 0 : between(0, 24, id, 'leads'),
    photos: photosOf(home),
    slots: isLive && !isPayable ? slotsOf(home, seller, isCommercial) : [],
    isPayable,
    isPaid: false,
    promotedAt: 0,
    shorts: pick(['', '', '', 'VERIFIED', 'IN_PROGRESS', 'DC_VIDEO_PENDING'], id, 'shorts'),
    isUnderConstruction: home.service === 'buy' && chance(id, 'building') < 0.2,
  };
};

const RESTING = ['INACTIVE', 'DELETED', 'PENDING', 'REJECTED'] as const;
/** Their numbers in a locality lie beyond those of the homes that were always on offer. */
const FIRST_RESTING = 100;
/** For each status: a broker has had many homes, an owner one. */
const ROUNDS = { broker: 6, builder: 6, owner: 1, tenant: 0 } as const;
/** A flat with an even number is to let, one with an odd number for sale. */
const UNPAID = [4, 5] as const;

/** What seekers don’t find: too old, too new, turned down or taken away. */
const restingListings = (seller: Person, order: number, now: number): SellerListing[] => {
  const places = LOCALITIES.filter(({ city }) => city === seller.city);
  const [first] = places;
  if (!first) return [];
  const placeOf = (step: number): Locality => places[(order + step) % places.length] ?? first;
  const flatWith = (step: number): SearchHome => {
    const place = placeOf(step);
    const home = createHome(place, FIRST_RESTING * (order + 1) + step, now);
    return flat({ ...home, seller: seller.id }, place);
  };
  const own = { seller: seller.id, sellerName: seller.name };
  const flats = RESTING.flatMap((status, index) =>
    Array.from({ length: ROUNDS[seller.role] }, (_, round) =>
      listing(flatWith(index * ROUNDS[seller.role] + round), seller, now, { status }),
    ),
  );
  if (seller.role === 'owner')
    return [
      ...flats,
      ...UNPAID.map((step) => ({
        ...listing(flatWith(step), seller, now, { status: 'ACTIVE', isPayable: true }),
        // What seekers can find stands before them.
        changedAt: now - 45 * DAY,
      })),
    ];
  const others = RESTING.flatMap((status, index) =>
    [
      room('pg', placeOf(index), FIRST_RESTING * (order + 1) + index, now),
      office(placeOf(index), FIRST_RESTING * (order + 1) + index, now),
      office(placeOf(index), FIRST_RESTING * (order + 1) + index + 1, now),
    ].map((home) => listing({ ...home, ...own }, seller, now, { status })),
  );
  return [...flats, ...others];
};

const RENT_OF_PRICE = 0.0027;

/** Who can’t sell a flat at once may let it meanwhile. */
const alsoForRent = (listed: SellerListing, seller: Person, now: number): SellerListing => {
  const { home, id } = listed;
  const price = Math.round((home.price * RENT_OF_PRICE) / 500) * 500;
  const toLet: SearchHome = {
    ...home,
    id: uuidOf('also for rent', home.id),
    service: 'rent',
    type: 'rent',
    price,
  };
  return { ...listing(toLet, seller, now, { status: 'ACTIVE', number: id }), photos: [...listed.photos] };
};

/** Beyond all others of a locality. */
const FIRST_ONLY = 9000;

/** What owners have who have one thing. The flat’s last days have begun. */
const onlyListings = (now: number): SellerListing[] => {
  const place = LOCALITIES.find(({ city }) => city === ONE_FLAT.sellsIn);
  if (!place) return [];
  const home = createHome(place, FIRST_ONLY, now);
  const only = (owner: { id: string }, found: SearchHome, ownDays?: number): SellerListing[] => {
    const seller = PEOPLE.find(({ id }) => id === owner.id);
    if (!seller) return [];
    const own = { ...found, seller: seller.id, sellerName: seller.name };
    const listed = listing(own, seller, now, { status: 'ACTIVE' });
    return [{ ...listed, reports: [], ...(ownDays && { expiresAt: now + ownDays * DAY }) }];
  };
  return [
    ...only(ONE_FLAT, flat(home, place), 3),
    ...only(ONE_PG, room('pg', place, FIRST_ONLY, now)),
    ...only(ONE_OFFICE, office(place, FIRST_ONLY, now)),
  ];
};

const SELLS_AND_LETS = 'arjun-mehta';

/** What people of ours offer, and what they have offered before. */
export const createSellerListings = (found: readonly SearchHome[], now: number): SellerListing[] => {
  const live = found.flatMap((home) => {
    const seller = PEOPLE.find(({ id }) => id === home.seller);
    return seller ? [listing(home, seller, now, { status: 'ACTIVE' })] : [];
  });
  const sellers = WELL_KNOWN.filter(({ role }) => role !== 'tenant');
  const both = live.find(({ seller, service }) => seller === SELLS_AND_LETS && service === 'buy');
  const landlord = sellers.find(({ id }) => id === SELLS_AND_LETS);
  return [
    ...live,
    ...(both && landlord ? [alsoForRent(both, landlord, now)] : []),
    ...sellers.flatMap((seller, order) => restingListings(seller, order, now)),
    ...onlyListings(now),
  ];
};
