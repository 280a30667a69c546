/**
 * The words in which the app and the back end name roles, services and kinds of property.
 * They are compared exactly: `_PC` starts with a capital, `_UC` is all capitals, `_LC` all small letters.
 */

/** Roles of users and tiers of sellers. */
export const USER_TYPE = {
  OWNER_PC: 'Owner',
  OWNER_UC: 'OWNER',
  OWNER_LC: 'owner',
  USER_PC: 'User',
  USER_UC: 'USER',
  USER_LC: 'user',
  BROKER_PC: 'Broker',
  BROKER_UC: 'BROKER',
  BROKER_LC: 'broker',
  PREMIUM_PC: 'Premium',
  PREMIUM_UC: 'PREMIUM',
  PREMIUM_LC: 'premium',
  BASIC_PC: 'Basic',
  BASIC_UC: 'BASIC',
  BASIC_LC: 'basic',
  BUYER_PC: 'Buyer',
  BUYER_UC: 'BUYER',
  BUYER_LC: 'buyer',
  AGENT_PC: 'Agent',
  AGENT_UC: 'AGENT',
  AGENT_LC: 'agent',
  TAVRENO_PREMIUM_AGENT_PC: 'Tavreno Prime Agent',
  TAVRENO_PREMIUM_AGENT_UC: 'TAVRENO PRIME AGENT',
  TAVRENO_PREMIUM_AGENT_LC: 'tavreno prime agent',
  TAVRENO_EXPERT_AGENT_PC: 'Tavreno Expert',
  TAVRENO_EXPERT_AGENT_UC: 'TAVRENO EXPERT',
  TAVRENO_EXPERT_AGENT_LC: 'tavreno expert',
  TAVRENO_SELECT_AGENT_PC: 'Tavreno Select Agent',
  TAVRENO_SELECT_AGENT_UC: 'TAVRENO SELECT AGENT',
  TAVRENO_SELECT_AGENT_LC: 'tavreno select agent',
  PRIMIER_PC: 'Primier',
  PRIMIER_UC: 'PRIMIER',
  PRIMIER_LC: 'primier',
  EXPERT_PC: 'Expert',
  EXPERT_UC: 'EXPERT',
  EXPERT_LC: 'expert',
  BUILDER_PC: 'Builder',
  BUILDER_UC: 'BUILDER',
  BUILDER_LC: 'builder',
  DEVELOPER_PC: 'Developer',
  DEVELOPER_UC: 'DEVELOPER',
  DEVELOPER_LC: 'developer',
  SELLER_PC: 'Seller',
  SELLER_UC: 'SELLER',
  SELLER_LC: 'seller',
} as const;

export const SERVICE_TYPE = {
  RENT_PC: 'Rent',
  RENT_UC: 'RENT',
  RENT_LC: 'rent',
  BUY_PC: 'Buy',
  BUY_UC: 'BUY',
  BUY_LC: 'buy',
  PG_PC: 'Pg',
  PG_UC: 'PG',
  PG_LC: 'pg',
  FM_LC: 'flatmate',
  COM_LC: 'commercial',
  ALL_LC: 'all',
  PROJECT_LC: 'project',
} as const;

/** Kinds of place that a search starts from, and kinds of listing. */
export const PROPERTY_TYPE = {
  POLYGON_PC: 'Poly',
  POLYGON_UC: 'POLY',
  POLYGON_LC: 'poly',
  ESTABLISHMENT_PC: 'Est',
  ESTABLISHMENT_UC: 'EST',
  ESTABLISHMENT_LC: 'est',
  PROJECT_PC: 'Project',
  PROJECT_UC: 'PROJECT',
  PROJECT_LC: 'project',
  PROJECT_LT: 'project_listing',
  LOCALITY_PC: 'Locality',
  LOCALITY_UC: 'LOCALITY',
  LOCALITY_LC: 'locality',
  DEVELOPER_PC: 'Dev',
  DEVELOPER_UC: 'DEV',
  DEVELOPER_LC: 'dev',
  RESALE_PC: 'Resale',
  RESALE_UC: 'RESALE',
  RESALE_LC: 'resale',
  PLOT_PC: 'Plot',
  PLOT_UC: 'PLOT',
  PLOT_LC: 'plot',
  UNDER_CONSTRUCTION: 'under_construction',
  NEW_PROJECTS_LC: 'new-projects',
  COMMERCIAL_RESALE_LC: 'commercial_resale',
  COMMERCIAL_RENT_LC: 'commercial_rent',
  COMMERCIAL_PROJECT_LC: 'commercial_project',
} as const;

/** Where a contact request to a seller started. */
export const CRF_FLOW_INITIATOR = {
  SPONSORED_CARD: 'sponsored_card',
  WHATSAPP_BUTTON: 'whatsapp_button',
  CONTACT_BUTTON: 'contact_button',
  CALL_BUTTON: 'call_button',
  CONTACT_ALL_SELLERS: 'contact_all_sellers',
  VIEW_PHONE: 'view_phone',
  REQUEST_IMAGES: 'request_images',
  REQUEST_FLOOR_PLAN: 'request_floor_plan',
  DOWNLOAD_BROCHURE: 'download_brochure',
  CHAT: 'chat',
  ASK_FOR_DETAILS: 'ask_for_details',
  OTHERS: 'others',
  UNLOCK_PREMIUM: 'unlock_premium',
  FEEDBACK: 'feedback',
} as const;

/** The ids are texts: a numeric field is converted before it is compared with them. */
export const PROPERTY_CATEGORY_TYPES = {
  RESIDENTIAL: { id: '1', title: 'residential' },
  COMMERCIAL: { id: '2', title: 'commercial' },
} as const;

/** The back end's ids of commercial property types. */
export const PROPERTY_TYPES_ID = {
  SHOWROOM: 46,
  OFFICE_SPACE: 40,
  WAREHOUSE: 48,
  PLOT: 47,
  OTHERS: 49,
} as const;

/** How a commercial listing states its return on investment. */
export const ROI_TYPES = {
  EXPECTED: 'EXPECTED',
  CURRENT: 'CURRENT',
} as const;

export const COMMERCIAL_LEASE_TYPES = {
  PRE_LEASED: 1,
  NON_LEASED: 2,
} as const;

export const PROPERTY_STATUS = {
  ACTIVE: 'ACTIVE',
  IN_ACTIVE: 'INACTIVE',
} as const;

/** The paid visibility of a listing. */
export const LISTING_ORDER_SUBSCRIPTION_TYPES = {
  PREMIUM_PLUS: 'Premium Plus',
  PREMIUM: 'Premium',
} as const;

export const AD_SLOT = 'ad_slot';

/** Where a map is centred until a place is known. */
export const MAP_COORDINATES = { latitude: 19.076, longitude: 72.8777 } as const;
