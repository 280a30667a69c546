/*
 * Turns presses in the category picker into store updates. Choosing a category dispatches the
 * option, its top services and a new verdict on the amount, in that order, then closes the full
 * list if it was open.
 */
import type { Dispatch } from 'redux';
import { isPayableAmount } from '../categories/amountRules';
import { parseTopServicesData } from '../categories/categoryOptions';
import { getCreditAmountCompKey } from '../state/formComponents';
import { setSelectedPaymentOption, setTopServices, updateInputValue } from '../state/POCActions';
import type { CategoryOption } from '../state/pocTypes';
import { setShowAllCategories } from './PocOnboardingV4Actions';

/**
 * `showAllCategories` is what the list was at the press. The toggle sends its opposite, so a stale
 * value would leave the list as it is.
 */
interface CategoryChange {
  showAllCategories: boolean;
  dispatch: Dispatch;
}

/** Opens the list of categories, or closes it. */
export const onChangeCategory = ({ showAllCategories, dispatch }: CategoryChange): void => {
  dispatch(setShowAllCategories(!showAllCategories));
};

interface ChosenCategory extends CategoryChange {
  item: CategoryOption;
  amount: string;
  fendlowOptions: readonly CategoryOption[];
}

/** The other category has other limits for the amount that stands there. */
export const onSelectAvailableCategory = ({
  item,
  amount,
  fendlowOptions,
  ...change
}: ChosenCategory): void => {
  const { dispatch, showAllCategories } = change;
  // The typed amount is kept and only its validity is worked out again, against the new item.
  const isValid = isPayableAmount(amount, item);
  dispatch(setSelectedPaymentOption(item));
  dispatch(setTopServices(parseTopServicesData(item, fendlowOptions)));
  dispatch(updateInputValue({ component: getCreditAmountCompKey(), value: amount, isValid }));
  // `onChangeCategory` flips the list, so without this check a choice made while it is closed
  // would open it.
  if (showAllCategories) onChangeCategory(change);
};
