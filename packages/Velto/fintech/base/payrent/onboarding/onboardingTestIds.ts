/**
 * Builds the test ids of the onboarding pages by putting a group's prefix before each suffix, so
 * that equal suffixes in two groups stay apart: `header` becomes onboardingHeaderTestIds_header.
 * The cast gives back the key names, which `Object.fromEntries` loses, so a misspelt key still
 * fails to compile.
 */
const prefixed = <Suffixes extends Readonly<Record<string, string>>>(prefix: string, suffixes: Suffixes) =>
  Object.fromEntries(Object.entries(suffixes).map(([name, suffix]) => [name, prefix + suffix])) as Record<
    keyof Suffixes,
    string
  >;

export const onboardingHeaderTestIds = prefixed('onboardingHeaderTestIds_', {
  header: 'header',
  exhaustedWarning: 'exhaustedWarning',
  backIcon: 'backIcon',
  exhaustedMessage: 'exhaustedMessage',
  categorySelectionContainer: 'categorySelectionContainer',
  categorySelection: 'categorySelection',
  allCategoriesContainer: 'allCategoriesContainer',
  categoryList: 'categoryList',
});

/** The number of a category follows the last two. */
export const changeCategoryHeaderTestIds = prefixed('change_category_header_', {
  CHANGE_CATEGORY_BUTTON: 'change_category_button',
  ALL_CATEGORY_CONTAINER: 'all_category_container',
  PAYMENT_CATEGORY: 'payment_category',
  DISABLE_CATEGORY: 'disable_category',
});

/**
 * Shared by the fixed ids and the numbered ones below, so that both begin alike.
 */
const AMOUNT = 'onboardingAmountTestIds_';

/**
 * Fixed ids and functions stand side by side. The functions can't go through `prefixed`, which
 * takes strings only.
 */
export const onboardingAmountTestIds = {
  ...prefixed(AMOUNT, {
    container: 'container',
    scrollView: 'scrollView',
    removeCode: 'removeCode',
    applyCode: 'applyCode',
    duruvoZivo: 'duruvoZivo',
    rentProtect: 'rentProtect',
    raShield: 'raShield',
    addOnCheckbox: 'addOnCheckbox',
    addOnCardText: 'addOnCardText',
    knowMoreCTA: 'knowMoreCTA',
  }),
  // Index 2 gives onboardingAmountTestIds_amountButton_2, so each button in a row can be found by
  // its place.
  amountButton: (index: number): string => `${AMOUNT}amountButton_${index}`,
  amount_prefilled_item: (index: number): string => `${AMOUNT}amount_prefilled_item_${index}`,
  addOnCard: (index: number): string => `${AMOUNT}addOnCard_${index}`,
};
