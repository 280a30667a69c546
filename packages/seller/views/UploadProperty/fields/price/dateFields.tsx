/*
 * Builds the date fields of the price step from one factory, much as the amount fields are built.
 * A date takes different forms on its way: the picker gives DD-MM-YYYY, the store keeps the form
 * formatDateForStore makes, and the stored string is turned back into a Date for the dialog and
 * into text for display.
 */
import { View } from 'react-native';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PriceDetailsSelectors as Selectors } from '../../state/PriceDetailsSelectors';
import { uploadDates } from '../../state/uploadDates';
import { PriceDetailsActions } from '../../state/uploadPropertyActions';
import { DateField } from '../inputs/DateField';
import { always, type PriceFieldPlace, type PriceFieldProps } from './PriceFieldProps';

/**
 * Taken off the object, so these functions are called without it and must not rely on this.
 */
const { formatDate, formatDateForStore, getMinimumDate, parseDate, parseDateString } = uploadDates;

const createDateField =
  ({ getValue, getError, setValue, isShown = always, testID }: PriceFieldPlace<string>) =>
  ({ placeholder, style }: PriceFieldProps) => {
    const dispatch = useSellerDispatch();
    const value = useSellerSelector(getValue);
    const error = useSellerSelector(getError);
    // Comes after the other hooks and before any drawing, so a hidden field costs no date parsing.
    if (!useSellerSelector(isShown)) return null;
    return (
      <View style={style}>
        <DateField
          error={error}
          minimumDate={getMinimumDate()}
          onDateChange={(date) => dispatch(setValue(formatDateForStore(parseDate(date))))}
          placeholder={placeholder}
          selectedDate={parseDateString(value)}
          testID={testID}
          value={formatDate(value)}
        />
      </View>
    );
  };

export const PossessionDateField = createDateField({
  getValue: Selectors.getPriceDetailPossessionDate,
  getError: Selectors.getPriceDetailPossessionDateError,
  setValue: PriceDetailsActions.setPossessionDate,
  // An empty string means no possession status is chosen yet, and any other status brings the date
  // field up.
  isShown: (state) => Selectors.getPriceDetailPossessionStatus(state) !== '',
  testID: 'uploadPossessionDate',
});

export const ConstructionDateField = createDateField({
  getValue: Selectors.getConstructionStatusDate,
  getError: Selectors.getConstructionStatusDateError,
  setValue: PriceDetailsActions.setConstructionStatusDate,
  // Follows the construction status in the same way, independently of the possession status.
  isShown: (state) => Selectors.getPriceDetailConstructionStatus(state) !== '',
  testID: 'uploadConstructionDate',
});

/**
 * Has no isShown, so it falls back to always and hiding it is up to the parent.
 */
export const AvailableFromField = createDateField({
  getValue: Selectors.getAvailableFromPD,
  getError: Selectors.getPriceDetailAvailableFromError,
  setValue: PriceDetailsActions.setAvailableFromPD,
  testID: 'uploadAvailableFrom',
});
