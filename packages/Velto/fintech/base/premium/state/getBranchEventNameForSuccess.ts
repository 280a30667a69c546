import { TP_ADDONS_ENUM } from './addonVocabulary';

const EVENT_NAMES: Readonly<Record<string, string | undefined>> = {
  basic: 'tp_basic_success',
  premium: 'tp_premium_success',
  assisted: 'tp_assisted_success',
  [TP_ADDONS_ENUM.CURATED_PROPERTIES.toLowerCase()]: 'tp_curated_success',
  [TP_ADDONS_ENUM.MONEYBACK_GUARANTEE.toLowerCase()]: 'tp_moneyback_success',
  [TP_ADDONS_ENUM.TARGETED_ADDON.toLowerCase()]: 'tp_priority_addon_success',
};

/** The name under which attribution counts the sale of a plan or an add-on. Empty for those that it doesn't count. */
export const getBranchEventNameForSuccess = (productName?: string): string =>
  EVENT_NAMES[(productName ?? '').replace(/[\s_]/g, '').toLowerCase()] ?? '';
