/** Each id is the prefix and the key in small letters. */
const idsOf = <Key extends string>(prefix: string, ...keys: readonly Key[]): Readonly<Record<Key, string>> =>
  Object.fromEntries(keys.map((key) => [key, prefix + key.toLowerCase()])) as Record<Key, string>;

/**
 * HEADER_TEXT becomes nu_payment_options_screen_header_text. The first key repeats the prefix, so
 * its id holds those words twice.
 */
export const NU_PAYMENT_OPTIONS_TEST_IDS = idsOf(
  'nu_payment_options_screen_',
  'NU_PAYMENT_OPTIONS_SCREEN',
  'HEADER_TEXT',
  'NU_PAYMENT_CONTINUE_BUTTON',
  'HEADER_COMPONENT',
  'LOGIN_TEXT',
  'TNC_TEXT',
  'BACK_BUTTON',
  'TOTAL_SAVINGS',
  'NU_PAYMENT_OPTIONS_SCREEN_NEW',
  'CATEGORY_PILL',
  'OFFER_BANNER',
  'HEADER_COMPONENT_NEW',
  'TESTIMONIAL_CARD',
  'TESTIMONIAL_CARD_HEADER',
  'TESTIMONIAL_CARD_ITEM',
  'CATEGORY_PILL_ICON',
  'TOP_SERVICES_TEXT',
  'TOP_SERVICES_LIST',
  'VIEW_ALL_CATEGORIES_CTA',
  'STATS',
  'STATS_CARD',
  'WHY_USE_POC_HEADER',
  'WHY_USE_POC_LIST',
  'WE_SUPPORT_SECTION_HEADER',
  'WE_SUPPORT_SECTION_ICONS',
  'CATEGORIES_BACK_BUTTON',
  'ALL_PAYMENTS_HEADER',
  'CATEGORIES_LIST',
  'CATEGORIES_SECTION_HEADER',
  'CATEGORIES_SECTION_CONTENT',
);

/**
 * Shared by the fixed ids and the two functions below, so that they all begin alike.
 */
const LIST = 'optionList_';

export const optionListTestIds = {
  ...idsOf(
    LIST,
    'OPTION_LIST',
    'SECTION_HEADER',
    'SECTION_CONTENT',
    'BACK_BUTTON',
    'RENTAL_PAYMENTS_TEXT',
    'OPTION_LIST_MODAL',
  ),
  // An id of 3 gives optionList_option_list_item_3. Unlike the keys above, the id is not put in
  // small letters. A selected item has a different id, so a lookup has to know its state.
  OPTION_LIST_ITEM: (id: number | string): string => `${LIST}option_list_item_${id}`,
  OPTION_LIST_SELECTED_ITEM: (id: number | string): string => `${LIST}option_list_selected_item_${id}`,
};

/**
 * Used as it stands in the next table and with a prefix in that of the sheet, so a change here
 * changes both.
 */
const PAY_OF_EDIT_FLOW = { TOTAL_PAY_CTA: 'ru_payment_edit_flow_total_pay_cta' };

/**
 * With an empty prefix the id is just the key in small letters, such as loader or cta.
 */
export const RU_PAYMENT_OPTIONS_TEST_IDS = {
  ...idsOf('', 'RU_PAYMENT_OPTIONS_SCREEN', 'HEADER_TEXT', 'EXHAUSTED_PAYMENT_CATEGORIES', 'LOADER', 'CTA'),
  ...PAY_OF_EDIT_FLOW,
};

/**
 * The last entry of the table joins this prefix to an id that is already complete, which gives
 * ru_payment_options_purify_screen_ru_payment_edit_flow_total_pay_cta.
 */
const SHEET = 'ru_payment_options_purify_screen_';

/** Of the sheet with the categories. */
export const PURIFY_SHEET_TEST_IDS = {
  ...idsOf(
    SHEET,
    'RU_PAYMENT_OPTIONS_SCREEN',
    'HEADER_TEXT',
    'RU_PAYMENT_OPTIONS_SECTION_LIST',
    'LOADER',
    'CTA',
    'EXHAUSTED_CATEGORY_BANNER',
    'EXHAUSTED_CATEGORY_PILL',
    'RU_PAYMENT_OPTIONS_HEADER',
  ),
  TOTAL_PAY_CTA: SHEET + PAY_OF_EDIT_FLOW.TOTAL_PAY_CTA,
};

/**
 * Written out, since the ids don't follow from their keys by one rule: some are in capitals, and
 * RU_OFFERS_ITEMS has the singular ru_offers_item.
 */
export const RU_OFFERS_TEST_IDS = {
  RU_OFFERS_LIST: 'ru_offers_list',
  RU_EXCLUSIVE_OFFERS: 'ru_offers_exclusive',
  RU_OFFERS: 'ru_offers',
  RU_EXCLUSIVE_OFFERS_V2: 'ru_offers_exclusive_v2',
  RU_OFFERS_ITEMS: 'ru_offers_item',
  RU_OFFERS_ITEM_MODAL: 'RU_OFFERS_ITEM_MODAL',
  RU_OFFERS_ICON: 'RU_OFFERS_ICON',
  RU_OFFERS_ITEM_MODAL_HEADER: 'RU_OFFERS_ITEM_MODAL_HEADER',
  RU_OFFERS_ITEM_MODAL_CONTENT: 'RU_OFFERS_ITEM_MODAL_CONTENT',
} as const;

/**
 * Has hyphens, which idsOf would not make out of a key.
 */
export const NU_OFFERS_TEST_IDS = { NU_OFFERS_PAYMENT: 'nu-offers-payment' } as const;
