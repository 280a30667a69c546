import type { ReactNode } from 'react';
import type {
  BlurEvent,
  FocusEvent,
  ImageStyle,
  StyleProp,
  TextInputProps,
  TextStyle,
  ViewStyle,
} from 'react-native';
import type { FieldType } from './fieldRules';

/** Where the caller's own check of the text stands, at a server for one. */
export type FieldStatus = 'init' | 'pending' | 'error' | 'success' | 'verified' | 'timeout';

type PlatformProps = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'allowFontScaling'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'cursorColor'
  | 'editable'
  | 'onContentSizeChange'
  | 'onEndEditing'
  | 'onKeyPress'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'textContentType'
>;

export interface FieldProps<Type extends FieldType = FieldType> extends PlatformProps {
  /** Decides how the text is shaped and judged, the keyboard and what stands around the text. */
  type?: Type;
  value?: string | null;
  /** The field's name. It stands in the text's place, and above it once there is one. */
  placeholder?: string;
  errorText?: string;
  status?: FieldStatus | null;
  /** The detail line under a verified IFSC code or UPI id. */
  address?: string;
  /** The dial code to start with, such as "+91". */
  countryCode?: string;

  onChangeText?: (text: string) => void;
  /** The suite's fields call it a second later, when the keyboard has opened. */
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  onCountryCodeChange?: (isoCode?: string, dialCode?: string, countryName?: string) => void;
  /** After every change, with everything that the field keeps. */
  onDidUpdate?: (state: FieldState) => void;

  /** Empty for the type's own. */
  keyboardType?: TextInputProps['keyboardType'] | '';
  /** Lets the phone fill in what the type stands for. */
  autoComplete?: boolean;
  maxlength?: number;
  showMultiline?: boolean;
  /** By how much a field of several lines is higher. */
  multilineViewHeight?: number;
  /** A new `value` counts as typed, and is reported back as shaped. */
  handleValuePropChange?: boolean;
  /** So does a `value` that differs from the shown text, whenever the parent draws the field. */
  syncStateWithPropValue?: boolean;
  /** Leaving the field never marks it as wrong. */
  ignoreValidation?: boolean;
  useNewPassValidation?: boolean;
  /** The number may not start with 0. */
  isRentPayPhoneInput?: boolean;

  /** A price without its words and its rupee sign. */
  onlyPrice?: boolean;
  /** The rupee sign even so. */
  showRupeeIcon?: boolean;
  onlyNumber?: boolean;
  trimInitialWhiteSpace?: boolean;
  removeNewLineChar?: boolean;
  removeNonChar?: boolean;
  /** An Indian phone number takes no eleventh digit. */
  restrictInfiniteNumber?: boolean;

  showPasswordToggle?: boolean;
  showCountryCodeSelect?: boolean;
  disableCountryCodeSelection?: boolean;
  topCountriesCountInCountryCodes?: number;
  showResendOtp?: boolean | null;
  resendOtp?: () => void;
  showSuggestion?: boolean;
  /** A tapped suggestion completes the text. */
  handleSuggestionPress?: boolean;
  /** The suggestions scroll within a list that scrolls sideways too. */
  renderInsideHorizontalFlatlist?: boolean;
  showRetry?: boolean;
  onRetry?: () => void;
  showCrossIcon?: boolean;
  showDropdown?: boolean;
  showSearchIcon?: boolean;
  isFieldMandatory?: boolean;
  leftAlignErrorText?: boolean;
  /** At the end of the input row. */
  extraView?: ReactNode;

  darkMode?: boolean;
  accentColor?: string;
  placeholderColor?: string;
  bottomLineColor?: string;
  /** Label and line are green as long as the text is right. */
  changeColorToGreen?: boolean;
  /** Of the small texts around the input. */
  fontFamily?: string;
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  suggestionTextStyle?: StyleProp<TextStyle>;
  searchIconStyle?: StyleProp<ImageStyle>;
  crossIconBgStyle?: StyleProp<ImageStyle>;
  crossIconTintColor?: string;
  countryCodeContainerStyles?: StyleProp<ViewStyle>;
  /** On dark forms the label moves smoothly only when this is set. */
  animateLabelTransition?: boolean;
  disableAnimation?: boolean;

  /** The base of every test id. */
  resourceId?: string;
  testID?: string;
}

export interface FieldState {
  value: string;
  /** Beside a price that can be read. */
  priceInWords: string;
  focused: boolean;
  valid: boolean;
  errorText: string;
  /** The dial code. */
  countryCode: string;
  secureTextEntry: boolean;
  openCountryCodeModal: boolean;
}
