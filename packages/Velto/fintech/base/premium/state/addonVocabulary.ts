/** What is sold with a plan, as analytics, the pages and the back end call it. */
export const bundleVariant = {
  CURATED: 'curated',
  MONEYBACK: 'moneyback',
  PRIORITY_ADDON: 'priority_addon',

  CURATED_PROPERTIES: 'curatedProperties',
  MONEY_BACK_GUARANTEE: 'moneyBackGuarantee',
  TARGETED_ADDON: 'targetedAddon',
  HOME_INSPECTION: 'homeInspection',

  CURATED_PROPERTIES_PP: 'CURATED_PROPERTIES',
  MONEYBACK_GUARANTEE_PP: 'MONEYBACK_GUARANTEE',
  TARGETED_ADDON_PP: 'TARGETED_ADDON',
} as const;

/** All add-ons, as the pages call them. */
export const TP_ADDONS_ENUM = {
  MONEYBACK_GUARANTEE: 'moneyBackGuarantee',
  CURATED_PROPERTIES: 'curatedProperties',
  EXTRA_LEADS: 'extraLeads',
  EXTRA_DAYS: 'extraDays',
  DEDICATED_RM: 'dedicatedRM',
  TARGETED_ADDON: 'targetedAddon',
  HOME_INSPECTION: 'homeInspection',
} as const;

export const ADDON_TYPES = { CURATED_PROPERTIES: 'CURATED_PROPERTIES' } as const;

/** From a page's name to the back end's. */
export const bundlingMapping = {
  [bundleVariant.CURATED_PROPERTIES]: bundleVariant.CURATED_PROPERTIES_PP,
  [bundleVariant.TARGETED_ADDON]: bundleVariant.TARGETED_ADDON_PP,
} as const;

/** From the back end's name to that of analytics. */
export const bundlingEventMapper = {
  [bundleVariant.TARGETED_ADDON_PP]: bundleVariant.PRIORITY_ADDON,
  [bundleVariant.CURATED_PROPERTIES_PP]: bundleVariant.CURATED,
} as const;

const EVENT_NAMES: Readonly<Record<string, string | undefined>> = {
  ...bundlingEventMapper,
  [bundleVariant.MONEYBACK_GUARANTEE_PP]: bundleVariant.MONEYBACK,
};

/** What analytics call the first add-on of a purchase. */
export const getPromiseVariant = (
  purchase?: { readonly tpBundlingValues?: readonly string[] | null } | null,
): string | null => EVENT_NAMES[purchase?.tpBundlingValues?.[0] ?? ''] ?? null;

export const STRINGS = {
  ADDITIONAL_BENIFITS: 'Additional Benefits',
  FLAG_STRING: 'With ',
} as const;

export const checkbox = { CHECKED: 'checked', UNCHECKED: 'unchecked' } as const;
