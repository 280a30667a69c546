/*
 * Supplies what sellers have bought and what they can buy. packagesOf builds its entries with
 * entryOf, and adProductsOf flattens the live ones into products. ownerPrices and boughtPackagesOf
 * both number packages through idOfPackage, so a bought package has the id under which it is
 * priced. Dates are counted from the moment of each call, so what is live stays live however long
 * the program runs. Numbers drawn with the same seed tie records together: the add-on's
 * baseOpmv2Id repeats the product number of the first bought package.
 */
import type { Person } from './people';
import { LOCALITIES } from './places';
import { between, pick } from './random';

const DAY = 86_400_000;
/**
 * The entries of packagesOf give their times in seconds, while ownerPackageOf and pinningsOf give
 * milliseconds. Don't mix them.
 */
const seconds = (time: number): number => Math.round(time / 1000);

/** The slot in which all marks of a seller's listings lie. */
export const MARKS_SLOT = 501;

/** The home is advertised outside Tavreno, for 30 days so far. */
const advertised = () => {
  // Keeps the first ten characters, such as 2024-05-01, so the day is that of UTC and can differ
  // from the local one.
  const dayAfter = (days: number): string => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
  return {
    product_name: 'Owner Didorode Vizazadur',
    product_details: { product_start_date: dayAfter(-29), product_end_date: dayAfter(10) },
  };
};

/** What a slot says of the package that its owner has bought for a listing. */
export const ownerPackageOf = (homeId: string) => ({
  subscription_model: 'PACKAGE',
  subscription_type: pick(['premium_plus', 'assisted', 'premium'], homeId, 'package'),
  expiry_date: Date.now() + between(3, 60, homeId, 'package ends') * DAY,
  products: [
    ...(pick([true, false], homeId, 'matching buyers') ? [{ product_name: 'MATCHING_BUYER' }] : []),
    ...(pick([true, true, false], homeId, 'advertised') ? [advertised()] : []),
    { product_name: 'SPECIAL_HIGHLIGHTS', highlight_count: 4 },
    { product_name: 'CREATE_SHORTS' },
    {
      product_name: 'MATCHING_LEADS_ON_DEMAND',
      product_details: { credits: 2, initial_credits: 2, credits_consumed: 0 },
    },
  ],
});

/**
 * For paying people who aren't owners. Their order carries over to the names and ids that entryOf
 * lists.
 */
const PRODUCTS = [
  { product_id: 53, product_name: 'Tavreno Expert' },
  { product_id: 83, product_name: 'Tavreno Expert Pro' },
  { product_id: 272, product_name: 'Dizarur Adavuziz' },
] as const;
const SHOWCASE = { product_id: 57, product_name: 'Showcase' } as const;

/**
 * The short form of a package, which entryOf fills up with defaults.
 */
interface Bought {
  /**
   * Live packages that cover marks must use MARKS_SLOT, as the listings of brokers and builders
   * point to that number.
   */
  slot: number;
  name: string;
  /** Days from today. */
  from: number;
  /**
   * Below zero when the package is over. One that runs from -200 to -61 ended 61 days ago.
   */
  to: number;
  /**
   * Without products, a package adds nothing to adProductsOf, even while it is live.
   */
  products?: readonly { product_id: number; product_name: string }[];
  /**
   * Sent out as polygons, and by adProductsOf as localities.
   */
  places?: readonly { name: string; uuid: string }[];
  /**
   * The keys must be the field names of the finished entry. They are spread last there, so they
   * replace the zeros.
   */
  caps?: Readonly<Record<string, number>>;
  /** New projects for which it is. */
  projects?: readonly { project_name: string; city_name: string }[];
}

/**
 * The names, ids and pairs all come from the one list of products, so their positions agree:
 * PRODUCTS gives the ids 53, 83 and 272 in that order.
 */
export const entryOf = ({
  slot,
  name,
  from,
  to,
  products = [],
  places = [],
  caps = {},
  projects = [],
}: Bought) => ({
  package_name: name,
  products_name: products.map(({ product_name }) => product_name),
  product_ids: products.map(({ product_id }) => product_id),
  product_id_name_list: products,
  start_datetime: seconds(Date.now() + from * DAY),
  end_datetime: seconds(Date.now() + to * DAY),
  polygons: places,
  slot_id: slot,
  slot_product_info: {},
  service: 'buy,rent',
  brevilo_listing_cap: 0,
  dc_verified_listing_cap: 0,
  dc_video_cap: 0,
  image_video_cap: 0,
  slot_listing_cap: 0,
  city_slot_project_details: projects,
  ...caps,
});

/**
 * The first two localities of the person's city in the order of LOCALITIES, or fewer if it has
 * fewer.
 */
const placesOf = ({ city }: Person) =>
  LOCALITIES.filter((place) => place.city === city)
    .slice(0, 2)
    .map(({ id, name }) => ({ name, uuid: id }));

/** What somebody has bought, by where it stands. Who pays for nothing has nothing. */
export const packagesOf = (person: Person) => {
  // Comes before the look at the role, so that an owner who doesn't pay gets empty lists too. All
  // three lists are there in each case, and callers can read them without a check.
  if (!person.isPaid) return { live: [], upcoming: [], expired: [] };
  // This package names no products, so adProductsOf gives an owner an empty list.
  if (person.role === 'owner')
    return {
      live: [entryOf({ slot: MARKS_SLOT, name: 'Premium +', from: -20, to: 40 })],
      upcoming: [],
      expired: [],
    };
  // Everybody else who pays gets the same set. The periods follow on from each other: the expired
  // package ends on day -61, a day before the first live one begins, and the upcoming one starts
  // on day 21, after the second live one ends on day 20.
  return {
    live: [
      entryOf({
        slot: MARKS_SLOT,
        name: 'Tavreno Prime',
        from: -60,
        to: 120,
        products: PRODUCTS,
        caps: {
          brevilo_listing_cap: 4,
          dc_verified_listing_cap: 10,
          dc_video_cap: 30,
          image_video_cap: 20,
          slot_listing_cap: 12,
        },
      }),
      entryOf({
        slot: 511,
        name: 'Showcase',
        from: -10,
        to: 20,
        products: [SHOWCASE],
        places: placesOf(person),
        projects: [{ project_name: 'Lakeside Heights', city_name: person.city }],
      }),
    ],
    upcoming: [entryOf({ slot: 521, name: 'Tavreno Value', from: 21, to: 111 })],
    expired: [entryOf({ slot: 490, name: 'Tavreno Value', from: -200, to: -61 })],
  };
};

/** The same products, for who marks a listing: each with its slot, and the localities where it counts. */
export const adProductsOf = (person: Person) =>
  packagesOf(person).live.flatMap(({ slot_id: slotId, polygons, product_id_name_list: products }) =>
    products.map(({ product_id: productId, product_name: name }) => ({
      productId,
      name,
      slotId,
      service: ['buy', 'rent'],
      localities: polygons,
    })),
  );

/** What an owner has paid for before they put any of it on a listing. */
export const boughtPackagesOf = ({ id, role, isPaid }: Person) =>
  role === 'owner' && isPaid
    ? [
        {
          service: 'SELL',
          packageName: 'PREMIUM_PLUS',
          validity: 60,
          addOns: [
            {
              packageName: 'BOOST_LISTING',
              opportunityProductMappingId: between(10_000, 99_999, id, 'add-on'),
              opportunityPackageMappingId: between(10_000, 99_999, id, 'bought add-on'),
              baseOpmv2Id: between(10_000, 99_999, id, 'product', 0),
            },
          ],
        },
        { service: 'RENT', packageName: 'ASSISTED', validity: 90, addOns: [] },
      ].map((one, index) => ({
        ...one,
        packageId: idOfPackage(one.service, one.packageName),
        opportunityProductMappingId: between(10_000, 99_999, id, 'product', index),
        opportunityPackageMappingId: between(10_000, 99_999, id, 'bought', index),
      }))
    : [];

/**
 * The price is what is asked and the markup the higher one shown beside it. The days go out twice,
 * as promotedDays and as validity.
 */
type Row = [key: string, title: string, price: number, markup: number, days: number, visibility: number];

/**
 * The position of a row is part of its package's id, so a row put in anywhere but at the end
 * renumbers those after it. The validity in boughtPackagesOf is written out there and has to
 * follow the days here.
 */
const PACKAGES: readonly Row[] = [
  ['BASIC', 'Basic', 999, 1499, 30, 40],
  ['PREMIUM', 'Premium', 1999, 2999, 45, 60],
  ['PREMIUM_PLUS', 'Premium +', 2999, 4499, 60, 80],
  ['ASSISTED', 'Assist', 5999, 8999, 90, 100],
  ['SUPER_ASSIST', 'Super Assist', 9999, 14_999, 120, 100],
  ['TRIAL_PACKAGE_1', 'Relax', 299, 499, 7, 40],
  ['BOOST_LISTING', 'Boosted', 499, 799, 7, 0],
  ['MATCHING_BUYER', 'Matching buyer', 399, 599, 30, 0],
  ['PHOTOSHOOT', 'Photoshoot', 1499, 1999, 30, 0],
  ['AUDIENCE_MAXIMIZER', 'Didorode Vizazadur', 2499, 3499, 30, 0],
  ['PROPERTY_REPORT', 'Property Report', 199, 299, 30, 0],
  ['FIELD_ASSISTED', 'Assist +', 7999, 11_999, 90, 100],
  ['ASSISTED_MONEYBACK', 'Guarantee', 12_999, 18_999, 120, 100],
];

/** They go on a listing beside its package. */
export const ADD_ON_KEYS: readonly string[] = [
  'BOOST_LISTING',
  'MATCHING_BUYER',
  'PHOTOSHOOT',
  'AUDIENCE_MAXIMIZER',
  'PROPERTY_REPORT',
];

/** To let costs less than to sell, and a commercial listing more than a home. */
const SHARES = { SELL: 1, RENT: 0.6, PG: 0.5 } as const;

/**
 * The service gives the hundreds and the row the rest: SELL with PREMIUM_PLUS is 100 + 2 = 102,
 * and RENT with ASSISTED is 203. A name that isn't in PACKAGES counts as -1, so SELL would give
 * 99. The order of SHARES matters as much as that of the rows.
 */
const idOfPackage = (service: string, name: string): number =>
  100 * (Object.keys(SHARES).indexOf(service) + 1) + PACKAGES.findIndex(([key]) => key === name);

/**
 * Commercial packages get 50 more than their residential twins, so 102 becomes 152. The ids stay
 * apart as long as there are no more than 50 rows.
 */
const pricesFor = (service: keyof typeof SHARES, isCommercial: boolean) =>
  Object.fromEntries(
    PACKAGES.map(([key, title, price, markup, promotedDays, visibility]) => {
      // Rounds once, after both factors. 2999 to let is 1799.4 and becomes 1799; for a commercial
      // listing it is 2699.1 and becomes 2699.
      const cost = (amount: number): number =>
        Math.round(amount * SHARES[service] * (isCommercial ? 1.5 : 1));
      return [
        key,
        {
          packageId: idOfPackage(service, key) + (isCommercial ? 50 : 0),
          title,
          discountedPrice: cost(price),
          markupPrice: cost(markup),
          promotedDays,
          validity: promotedDays,
          visibility,
          isPopular: key === 'PREMIUM_PLUS',
        },
      ];
    }),
  );

/** What goes with the package of a home for sale that is sold with help: one of them is recommended. */
const addOnsWith = ({ ASSISTED, BOOST_LISTING, MATCHING_BUYER }: ReturnType<typeof pricesFor>) =>
  ASSISTED && {
    [ASSISTED.packageId]: [
      { name: 'BOOST_LISTING', isRecommended: true, pkg: BOOST_LISTING },
      { name: 'MATCHING_BUYER', isRecommended: false, pkg: MATCHING_BUYER },
    ],
  };

/** What owners pay, by service and package. */
export const ownerPrices = () => {
  // Kept in a variable because the combinations below need the same prices, under the id of the
  // ASSISTED package, 103.
  const SELL = pricesFor('SELL', false);
  // PG has no commercial prices, and the combinations cover homes for sale alone.
  return {
    results: { SELL, RENT: pricesFor('RENT', false), PG: pricesFor('PG', false) },
    commercialResults: { SELL: pricesFor('SELL', true), RENT: pricesFor('RENT', true) },
    taxDto: { gst: 18 },
    comboMap: { ...addOnsWith(SELL) },
  };
};

/** What brokers can buy in each city. */
export const BROKER_SHOP = {
  headerColors: ['#d9e8ff', '#ffe9c7', '#dff5e3'],
  packageGroups: [
    {
      packageCategory: 'More enquiries',
      packages: [
        {
          id: 901,
          packTitle: 'Select',
          markUpPrice: 14_999,
          discountedPrice: 9999,
          searchVisibility: 60,
          slotCount: 10,
          brevilos: 2,
          featuredVisibility: true,
          propertyBoost: 2,
          npPinningCount: 0,
          uniqueSellerTags: 1,
          rentId: 911,
          resaleId: 912,
        },
        {
          id: 902,
          packTitle: 'Select Plus',
          markUpPrice: 29_999,
          discountedPrice: 19_999,
          searchVisibility: 80,
          slotCount: 25,
          brevilos: 5,
          featuredVisibility: true,
          propertyBoost: 5,
          npPinningCount: 0,
          uniqueSellerTags: 1,
          rentId: 921,
          resaleId: 921,
        },
      ],
    },
    {
      packageCategory: 'New projects first',
      packages: [
        {
          id: 903,
          packTitle: 'Pinning',
          markUpPrice: 24_999,
          discountedPrice: 17_999,
          searchVisibility: 0,
          slotCount: 0,
          brevilos: 0,
          featuredVisibility: false,
          propertyBoost: 0,
          npPinningCount: 10,
          uniqueSellerTags: null,
          rentId: 931,
          resaleId: 931,
        },
      ],
    },
  ],
} as const;

/** For how long they can be had. */
export const DURATIONS = [30, 90, 180] as const;

/** An order of new projects that stand first, whose first half is over. */
export const pinningsOf = ({ id, role, isPaid }: Person, status: string) => {
  // For brokers who pay. An upcoming order doesn't exist, so that status gives an empty list.
  if (role !== 'broker' || !isPaid || status === 'upcoming') return [];
  // Any status but 'active' that gets this far is answered with the order that is over.
  const isLive = status === 'active';
  // Days from today. Both pairs span 30 days, which the validity below repeats, so change them
  // together.
  const [start, end] = isLive ? [-5, 25] : [-65, -35];
  return [
    {
      opportunityId: between(100_000, 999_999, id, 'pinnings'),
      npPinningPackageProductDetails: [
        {
          startDate: Date.now() + start * DAY,
          endDate: Date.now() + end * DAY,
          validity: 30,
          totalCap: 10,
          totalSlots: isLive ? 4 : 10,
        },
      ],
    },
  ];
};
