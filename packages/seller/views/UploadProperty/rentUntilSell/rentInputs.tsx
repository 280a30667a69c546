/*
 * Adapts the upload form's fields to one shape, a value and `onSetValue`, for the rent form. None
 * of them keeps a value or validates: they pass on what was entered, and an `error` from outside
 * goes through to the field beneath.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DateField } from '../fields/inputs/DateField';
import { UnderlinedInput } from '../fields/inputs/UnderlinedInput';
import { StatusTileGrid } from '../fields/tiles/StatusTileGrid';
import { uploadDates } from '../state/uploadDates';
import { SECURITY_DEPOSIT } from '../state/uploadPropertyOptions';

/**
 * A day has three forms here: the store's text, a date for the picker, and the text on display.
 * `DateInput` turns the first into the other two, and a picked day back into the first.
 */
const { formatDate, formatDateForStore, getMinimumDate, parseDate, parseDateString } = uploadDates;

interface InputProps {
  /** The field’s name. */
  placeholder?: string;
  value?: string;
  /**
   * Gets the text as it was typed, or a day in the store's form.
   */
  onSetValue?: (value: string) => void;
  error?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The numeric keyboard doesn't filter the text: something like '25,000' can still arrive, and it
 * is up to the validation to refuse it.
 */
export const NumericInput = ({ placeholder = '', value = '', onSetValue, ...rest }: InputProps) => (
  <UnderlinedInput
    {...rest}
    floatingPlaceholder={placeholder}
    keyboardType="numeric"
    onChangeText={onSetValue}
    value={value}
  />
);

/**
 * Hiding removes the field but not its value, which the parent holds.
 */
export const OptionalNumericInput = ({ isVisible = false, ...rest }: InputProps & { isVisible?: boolean }) =>
  isVisible ? <NumericInput {...rest} /> : null;

/** Takes and gives a day as the store keeps it. */
export const DateInput = ({ value = '', onSetValue, style, ...rest }: InputProps) => (
  <View style={style}>
    <DateField
      {...rest}
      minimumDate={getMinimumDate()}
      onDateChange={(date) => onSetValue?.(formatDateForStore(parseDate(date)))}
      selectedDate={parseDateString(value)}
      value={formatDate(value)}
    />
  </View>
);

interface SecurityDepositSelectorProps {
  /** In months of rent, or `TYPED_DEPOSIT`. */
  value?: number;
  onSetValue: (months: number) => void;
  error?: string;
  title?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The number of months is a tile's key, its value and the mark of the selected one, so it must
 * differ from tile to tile. While `value` is undefined, no tile is selected.
 */
export const SecurityDepositSelector = ({ value, onSetValue, ...rest }: SecurityDepositSelectorProps) => (
  <StatusTileGrid
    {...rest}
    checkIsItSelected={({ security_month: months }) => months === value}
    customKeyExtractor={({ security_month: months }) => String(months)}
    data={SECURITY_DEPOSIT}
    onClickStatus={({ security_month: months }) => onSetValue(months)}
  />
);
