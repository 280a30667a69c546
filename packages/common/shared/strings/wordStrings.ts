export const WORDS = {
  VIEW_PROPERTIES: {
    NONE: 'No Properties Found',
    SINGLE: 'View 1 property',
    MULTIPLE: 'View all properties',
  },
} as const;

export const SINGULAR_PLURAL_WORDS = {
  PROPERTY: { SINGULAR: 'Property', PLURAL: 'Properties' },
  FLOOR: { SINGULAR: 'Floor', PLURAL: 'Floors' },
} as const;

export const SERVICE_TYPE_LABELS = {
  PG: { variantA: 'P.G.', variantB: 'PG' },
} as const;

export const TAGS_NAME = {
  NEW: 'NEW',
  FREE: 'FREE',
} as const;

export const USER_STATE = {
  AVAILABLE_CONTACTS: 'Available Contacts',
  HI: 'Hi',
  PLAN: 'Plan',
} as const;
