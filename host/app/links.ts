/*
 * Holds sample links, pushes and short links for trying out how the suite opens from outside. The
 * names are the labels that a person picks from, and the values are the addresses sent to the
 * phone. Hosts come from the development configuration, so most web links follow it when it
 * changes. Ids are shared constants, so that links to the same home or order agree.
 */
import config from '../../config/development.json';

// What comes to a phone by messages and pushes: one of each kind that the suite knows.

const SITE = `https://${config.WEBSITE_HOST}`;
/**
 * Sellers have a host setting of their own, so the host as well as the path can tell where a link
 * belongs.
 */
const SELLERS = `https://${config.SELLER_SITE_HOST}`;
/**
 * Used for the link in LINKS and for the keys of SHORT_LINKS; the two must be spelt alike for a
 * lookup by address to succeed.
 */
const SHORT = `https://${config.SHORT_LINK_HOST}`;
// The back end's people, orders and homes are the same at each start.
const PRIYA = '9000000001';
const ARJUN = '9000000002';
/** Of Priya Nair's last rent. */
const ORDER = 'ccac9e7c-e12b-f704-c9d2-b4597305eaca';
/**
 * Goes with rent in the links and pushes below, as HOUSE goes with resale. Swapping the two would
 * pair an id with the wrong type.
 */
const FLAT = 'c8c17c65-40f6-bd97-3a73-8dc72d1d052e';
const HOUSE = '1bab75f0-8885-18bf-287e-f47da48f04eb';

/**
 * The order is the same whichever phone number is given, so the two payment links differ in
 * nothing but the number.
 */
const paymentOf = (phone: string): string =>
  `${SITE}/my-transactions?phone=${phone}&filter=pay_rent&orderId=${ORDER}`;

/**
 * Beyond plain pages, these cover the awkward forms: a campaign name in Devanagari that isn't
 * escaped, ids joined by commas, listings written as service and id such as buy-90191093, and an
 * address on a foreign host.
 */
export const LINKS: Readonly<Record<string, string>> = {
  'A payment of Priya Nair': paymentOf(PRIYA),
  'A payment of Arjun Mehta': paymentOf(ARJUN),
  'A protection': `${SITE}/insurance?type=CYBER_INSURANCE`,
  'Premium plans by phone': `${SITE}/premium-exclusive?couponCode=HOME20`,
  'Premium plans': `${SITE}/tenant-monetization`,
  'A short link to one package': `${SHORT}/plan`,
  'Pay the rent by card': `${SITE}/rent-agreement`,
  'All services': 'tavreno://velto-landing',
  'Report a fraud': 'tavreno://report-fraud',
  'Trial plans': `${SITE}/premium-trial`,
  'Plans for paying guests': `${SITE}/premium-blocker/paying-guests`,
  'What comes with the plan': `${SITE}/premium-promise?couponCode=HOME20`,
  'One package, up to its checkout': `${SITE}/premium/moving-season-777?initBuyFlow=true`,
  'Homes that somebody shares': `${SITE}/shared-listing?rent=${FLAT}&resale=${HOUSE}`,
  'A service': `${SITE}/packers-and-movers`,
  'Change the last payment': `${SITE}/pay-rent?specificCategoryEdit=true`,
  'An invitation': `https://${config.APP_LINK_LABEL}.${config.DEV_APP_LINK_DOMAIN}/refer?referralCode=PRIYANAIR`,
  'My rewards': `${SITE}/my-rewards?utm_source=sms&utm_medium=text&utm_campaign=दिवाली`,
  'A page of the web site': `${SITE}/about-us`,
  'A seller’s enquiries about homes to let': `${SELLERS}/leads/rent`,
  'One enquiry of Farah Siddiqui': `${SELLERS}/lead-detail/892899567/rent`,
  'New enquiries of Farah Siddiqui': `${SELLERS}/leads/details?service=rent&lead_demand_user_id=372106665,892899567`,
  'A seller’s listing, to add photos': `${SELLERS}/my-listings/219043/photos`,
  'A seller’s live homes for sale': `${SELLERS}/my-listings/residential/buy/active`,
  'A seller’s expired commercial listings to let': `${SELLERS}/my-listings/commercial/rent/expired`,
  'A seller’s expired homes to let': `${SELLERS}/my-listings/residential/rent/expired`,
  'A seller’s rejected homes to let': `${SELLERS}/my-listings/residential/rent/rejected`,
  'A seller’s deleted PGs': `${SELLERS}/my-listings/residential/pg/deleted`,
  'A reported listing of Farah Siddiqui': `${SELLERS}/my-listings/51128252/status?service=rent`,
  'An expired listing of Farah Siddiqui': `${SELLERS}/my-listings/49739208/status?service=rent`,
  'Listings of Arjun Mehta that may be out of date': `${SELLERS}/listing-review?listings=buy-90191093,rent-25526355,rent-28796070`,
  'Packages for sellers': `${SELLERS}/owner-package-details`,
  'Somebody else’s web site': 'https://blog.example/rent-agreement',
};

const push = (category: string, more = ''): string => `tavreno://push?category=${category}${more}`;

/**
 * The address inside the drip push is encoded so that it remains one parameter of the outer link,
 * whatever characters it holds. The last entry carries a category named as unknown, to show what
 * happens with one that the suite doesn't expect.
 */
export const PUSHES: Readonly<Record<string, string>> = {
  'All services': push('suite_home'),
  'An offer in the browser': push('drip', `&veltoDripUrl=${encodeURIComponent(`${SITE}/offers`)}`),
  'Home loans': push('home_loans'),
  Bills: push('setu_bills'),
  'Premium plan': push('premium', '&utm_source=moe&utm_medium=push&utm_campaign=plans'),
  Rewards: push('rewards'),
  Protections: push('insurance', '&type=RENT_PROTECT'),
  'A home': push('property', `&id=${FLAT}&type=rent`),
  'A project': push('project', `&id=${HOUSE}&type=resale`),
  'Similar homes': push('similar_homes', `&id=${FLAT}&type=rent`),
  'Saved homes': push('saved_homes'),
  'Payment history': push('payment_history', `&orderId=${ORDER}`),
  Wallet: push('wallet'),
  'Support chat': push('support_chat'),
  'Something of a later version': push('tomorrow'),
};

/** Where the short links lead that campaigns send. */
export const SHORT_LINKS: Readonly<Record<string, string>> = {
  [`${SHORT}/plan`]: `${SITE}/premium/moving-season-777`,
  [`${SHORT}/elsewhere`]: 'https://blog.example/',
};
