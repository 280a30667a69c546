/** The cards between the homes of a search. */
export const EXTRA_CONFIG_KEYS = {
  TAVRENO_EVENTS: 'events',
  LOCALITY_FILTER: 'locality_inline_filter',
  VELTO_HOOKS: 'velto_hooks',
  WHATSAPP_OPTIN: 'whatsapp_optin',
  INLINE_FILTERS: 'inline_filters',
} as const;

type ExtraCard = (typeof EXTRA_CONFIG_KEYS)[keyof typeof EXTRA_CONFIG_KEYS];

/** By their place in the list. */
export const extrasConfig: Readonly<Record<number, readonly ExtraCard[]>> = {
  1: [EXTRA_CONFIG_KEYS.TAVRENO_EVENTS],
  2: [EXTRA_CONFIG_KEYS.LOCALITY_FILTER],
  6: [EXTRA_CONFIG_KEYS.INLINE_FILTERS],
};

/** How the card of new projects between the homes is drawn. */
export const NP_INLINE_MULTICARD = { DEFAULT: 'DEFAULT', TOGGLE: 'TOGGLE', BUTTON: 'BUTTON' } as const;

export const SIMILAR_PROPERTIES = 'similar_properties';
export const CLEAR_UNDO_FILTERS = 'CLEAR_UNDO_FILTERS';
export const UNDER_CONSTRUCTION_PROPERTY = 'Under Construction';
