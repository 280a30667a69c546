/*
 * Builds the amount fields of the price step from one factory. Each field is described by its
 * selectors, its action and a few flags, and the component made from them reads the store, draws
 * an underlined input and dispatches what is typed. Amounts stay strings throughout, and errors
 * come from the store too.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PriceDetailsSelectors as Selectors } from '../../state/PriceDetailsSelectors';
import { containsSpecialOrAlphabeticCharacters } from '../../state/typedTexts';
import { PriceDetailsActions } from '../../state/uploadPropertyActions';
import { TYPED_DEPOSIT } from '../../state/uploadPropertyOptions';
import { UnderlinedInput } from '../inputs/UnderlinedInput';
import { always, type PriceFieldPlace, type PriceFieldProps } from './PriceFieldProps';

interface AmountPlace extends PriceFieldPlace<string> {
  /** Takes nothing else. Other fields keep what is typed, and are marked. */
  isDigitsOnly?: boolean;
}

/**
 * The outer call takes the description and returns a component. Make that call at module level:
 * inside a render it would yield a new component type each time, and React would remount the input
 * and lose focus.
 */
const createAmountInput =
  ({ getValue, getError, setValue, isShown = always, isDigitsOnly = false, testID }: AmountPlace) =>
  ({ placeholder, style }: PriceFieldProps) => {
    const dispatch = useSellerDispatch();
    const value = useSellerSelector(getValue);
    const error = useSellerSelector(getError);
    const change = (text: string): void => {
      // The whole change is refused and the store keeps the old text, which the controlled input
      // goes on showing: 2500 followed by 2500a leaves 2500.
      if (isDigitsOnly && containsSpecialOrAlphabeticCharacters(text)) return;
      dispatch(setValue(text));
    };
    // Returning here is fine only because every hook has run by now, this one included. A hidden
    // field keeps its stored text.
    if (!useSellerSelector(isShown)) return null;
    return (
      <UnderlinedInput
        error={error}
        floatingPlaceholder={placeholder}
        keyboardType="numeric"
        onChangeText={change}
        style={style}
        testID={testID}
        value={value}
      />
    );
  };

export const PlotPriceInput = createAmountInput({
  getValue: Selectors.getPriceDetailPlotPriceInput,
  getError: Selectors.getPriceDetailPlotPriceInputError,
  setValue: PriceDetailsActions.setPlotPricePricePD,
  isDigitsOnly: true,
  testID: 'uploadPlotPrice',
});

export const CostInput = createAmountInput({
  getValue: Selectors.getPriceDetailCostInput,
  getError: Selectors.getPriceDetailCostInputError,
  setValue: PriceDetailsActions.setCostInputPD,
  isDigitsOnly: true,
  testID: 'uploadCost',
});

/**
 * Not limited to digits, so 25,000 is stored with its comma and the error selector tells the user
 * about it.
 */
export const MonthlyRentInput = createAmountInput({
  getValue: Selectors.getMonthlyRentInput,
  getError: Selectors.getPriceDetailMonthlyRentInputError,
  setValue: PriceDetailsActions.setMonthlyRentInput,
  testID: 'uploadRent',
});

export const SecurityDepositInput = createAmountInput({
  getValue: Selectors.getSecurityDepositInput,
  getError: Selectors.getPriceDetailSecurityDepositInputError,
  setValue: PriceDetailsActions.setSecurityDepositInput,
  // Shows only while the deposit choice is the one for a typed amount. Choosing a number of months
  // hides the field without clearing what was typed.
  isShown: (state) => Selectors.getSecurityDepositSelect(state) === TYPED_DEPOSIT,
  testID: 'uploadDeposit',
});
