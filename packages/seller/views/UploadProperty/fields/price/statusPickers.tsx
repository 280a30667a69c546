/*
 * Builds three tile pickers for the price step from one factory, which takes a list of options and
 * the selectors and action of a single form value. The factory is called while the module loads,
 * so the option lists are read once, and what it returns is the component. On render that
 * component reads the value and its error from the store, and a press dispatches the new value,
 * which comes back through the selector to mark the tile.
 */
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import {
  PRICE_DETAILS_SELECTORS as LISTS,
  PriceDetailsSelectors as Selectors,
} from '../../state/PriceDetailsSelectors';
import { PriceDetailsActions } from '../../state/uploadPropertyActions';
import type { OptionsFieldProps } from '../tiles/OptionsField';
import { StatusTileGrid } from '../tiles/StatusTileGrid';
import type { PriceFieldPlace } from './PriceFieldProps';

type StatusPickerProps = Pick<OptionsFieldProps, 'title' | 'titleStyle' | 'style'>;

interface StatusPlace<Option, Value> extends Omit<PriceFieldPlace<Value>, 'isShown'> {
  options: readonly Option[];
  /**
   * One function serves for marking, keying and dispatching, so the three can't disagree. It must
   * give a non-null value: an empty store value then matches no tile.
   */
  valueOf: (option: Option) => NonNullable<Value>;
}

const createStatusPicker =
  <Option extends { readonly label: string }, Value>({
    options,
    valueOf,
    getValue,
    getError,
    setValue,
    testID,
  }: StatusPlace<Option, Value>) =>
  (props: StatusPickerProps) => {
    const dispatch = useSellerDispatch();
    const chosen = useSellerSelector(getValue);
    return (
      <StatusTileGrid
        {...props}
        checkIsItSelected={(option) => valueOf(option) === chosen}
        customKeyExtractor={(option) => String(valueOf(option))}
        data={options}
        error={useSellerSelector(getError)}
        onClickStatus={(option) => dispatch(setValue(valueOf(option)))}
        testID={testID}
      />
    );
  };

export const PossessionStatusPicker = createStatusPicker({
  options: LISTS.getPlotStatusTypes(),
  valueOf: ({ value }): string => value,
  getValue: Selectors.getPriceDetailPossessionStatus,
  getError: Selectors.getPriceDetailPossessionStatusError,
  setValue: PriceDetailsActions.setPossessionStatus,
  testID: 'uploadPossession',
});

export const ConstructionStatusPicker = createStatusPicker({
  options: LISTS.getConstructStatusTypes(),
  valueOf: ({ value }): string => value,
  getValue: Selectors.getPriceDetailConstructionStatus,
  getError: Selectors.getPriceDetailConstructionStatusError,
  setValue: PriceDetailsActions.setConstructionStatus,
  testID: 'uploadConstruction',
});

/** In months of rent, or an amount of the owner’s own. */
export const SecurityDepositPicker = createStatusPicker({
  options: LISTS.getSecurityDepositTypes(),
  // The months are compared as a number with strict equality. An option with security_month 2 gets
  // the key "2", dispatches 2, and is marked only while the store holds the number 2, not the
  // text.
  valueOf: ({ security_month: months }): number => months,
  getValue: Selectors.getSecurityDepositSelect,
  getError: Selectors.getPriceDetailSecurityDepositSelectError,
  setValue: PriceDetailsActions.setSecurityDepositSelect,
  testID: 'uploadDepositMonths',
});
