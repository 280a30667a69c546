import type { BlurEvent, FocusEvent, TextInput, TextInputProps } from 'react-native';
import { Keyboard } from 'react-native';
import { countryOfDialCode } from '../countries/COUNTRY_LIST';
import { ruleOf } from './fieldParts';
import type { FieldProfile } from './fieldProfiles';
import type { FieldProps, FieldState } from './fieldProps';
import { partIds } from './partIds';
import { INDIA, isReshaped, priceInWords, shapeText, withoutDialCode } from './shapeText';
import { completeText } from './suggestions';

type EventOf<Name extends 'onEndEditing' | 'onSubmitEditing'> = Parameters<
  NonNullable<TextInputProps[Name]>
>[0];

const hidesText = ({ type, secureTextEntry = false }: FieldProps): boolean =>
  secureTextEntry || type === 'password';

const INDIAN_NUMBER_LENGTH = 10;
/** The list of countries keeps the keyboard away until it is gone. */
const PAGE_CLOSED = 800;
/** So many texts a parent may lag behind the typing. */
const LAG = 20;

/** Keeps one field's text and what is known of it. A parent holds it by reference. */
export class FieldControl {
  /** Replaced as a whole at every change. */
  state: FieldState;
  private reported: FieldState;
  private draw: (state: FieldState) => void = () => {};
  private input: TextInput | null = null;
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();
  /** What the parent heard last. */
  private told: readonly string[] = [];

  constructor(
    private readonly profile: FieldProfile,
    private props: FieldProps,
  ) {
    const { value, countryCode = INDIA } = props;
    this.state = {
      value: '',
      priceInWords: '',
      focused: false,
      valid: true,
      errorText: this.errorTextOf(props),
      countryCode,
      secureTextEntry: hidesText(props),
      openCountryCodeModal: false,
    };
    this.state = { ...this.state, ...this.withText(this.shownText(value)) };
    this.reported = this.state;
  }

  get value(): string {
    return this.state.value;
  }

  /** Whether the text follows the rule of its type. */
  get isValid(): boolean {
    return this.followsRule();
  }

  /** Whether the keyboard writes into this field; absent while it isn't mounted. */
  get isFocused(): boolean | undefined {
    return this.input?.isFocused();
  }

  /** The ISO code of the first country with the chosen dial code. */
  get countryCode(): string | undefined {
    return countryOfDialCode(this.state.countryCode)?.url_name;
  }

  isFieldValid = (): boolean => this.isValid;

  /** Takes a text as if it had been typed. */
  onChangeText = (typed: string): void => {
    const text = this.shaped(typed);
    // What is too long already may still be shortened.
    const isTooLong = text.length > Math.max(this.room(), this.state.value.length);
    if (isTooLong && isReshaped(this.props)) return;
    if (this.take(text)) this.report();
  };

  takeSuggestion = (item: string): void => {
    if (this.props.handleSuggestionPress ?? true) this.onChangeText(completeText(this.state.value, item));
  };

  /** Replaces the text as it is, and tells the parent. */
  updateValue = (value: string, done?: () => void): void => {
    this.set({ ...this.withText(value), valid: true });
    this.report();
    done?.();
  };

  /** Replaces the text as it is. Nobody hears of it. */
  setValue = (value: string): void => this.set(this.withText(value));

  clear = (): void => {
    this.set({ ...this.withText(''), valid: true, errorText: this.errorTextOf(this.props) });
    this.report();
  };

  focus = (): void => {
    if (this.props.editable ?? true) this.input?.focus();
  };

  blur = (): void => this.input?.blur();

  showError = (text?: string): void => {
    const show = (): void => this.set({ valid: false, errorText: text || this.errorTextOf(this.props) });
    if (this.profile.defersErrors) this.later(0, show);
    else show();
  };

  hideError = (): void => this.set({ valid: true, errorText: '' });

  /** Marks the field by its rule, and answers with the verdict. */
  checkValidation = (): boolean => {
    const valid = this.followsRule(true);
    this.set({ valid });
    return valid;
  };

  toggleSecureText = (): void => this.set({ secureTextEntry: !this.state.secureTextEntry });

  setCountryCode = (countryCode: string): void => {
    const country = countryOfDialCode(countryCode);
    // With another country it is another number.
    this.set({ countryCode, valid: true });
    this.props.onCountryCodeChange?.(country?.url_name, countryCode, country?.name);
    // What the parent keeps begins with the dial code; what was typed may do so too.
    const { value } = this.state;
    const isReported = this.profile.isControlled || value.startsWith(countryCode);
    if (this.props.type === 'tel' && value && isReported) this.onChangeText(value);
    if (this.profile.refocusesAfter === 'choice') this.refocus();
  };

  openCountryCodeSelectModal = (): void => {
    Keyboard.dismiss();
    this.set({ openCountryCodeModal: true });
  };

  closeCountryCodeSelectModal = (): void => {
    this.set({ openCountryCodeModal: false });
    if (this.profile.refocusesAfter === 'close') this.refocus();
  };

  measureInWindow = (...args: Parameters<TextInput['measureInWindow']>): void =>
    this.input?.measureInWindow(...args);

  measureLayout = (...args: Parameters<TextInput['measureLayout']>): void =>
    this.input?.measureLayout(...args);

  getResourceId = (part?: string): { testID?: string } => partIds(this.props.resourceId)(part);

  setInput = (input: TextInput | null): void => {
    this.input = input;
  };

  onFocus = (event: FocusEvent): void => {
    if (!(this.props.editable ?? true)) return;
    this.set({ focused: true });
    const tell = (): void => this.props.onFocus?.(event);
    if (this.profile.focusDelay) this.later(this.profile.focusDelay, tell);
    else tell();
  };

  onBlur = (event: BlurEvent): void => {
    if (this.state.focused) this.set({ focused: false, ...this.verdict(this.props.ignoreValidation) });
    this.props.onBlur?.(event);
  };

  onEndEditing = (event: EventOf<'onEndEditing'>): void => {
    this.set({ valid: this.verdict(this.props.ignoreValidation).valid });
    this.props.onEndEditing?.(event);
  };

  onSubmitEditing = (event: EventOf<'onSubmitEditing'>): void => {
    this.set(this.verdict());
    this.props.onSubmitEditing?.(event);
  };

  /** Says how the field is drawn, until it is gone. */
  attach(draw: (state: FieldState) => void): () => void {
    this.draw = draw;
    return () => {
      this.timers.forEach(clearTimeout);
      this.timers.clear();
    };
  }

  /** Follows the parent after each drawing, and tells it what has been drawn. */
  update(props: FieldProps, drawn: FieldState): void {
    const before = this.props;
    this.props = props;
    if (props.errorText !== before.errorText && this.state.errorText === this.errorTextOf(before))
      this.set({ errorText: this.errorTextOf(props) });
    if (hidesText(props) !== hidesText(before)) this.set({ secureTextEntry: hidesText(props) });
    if (this.profile.isControlled) this.obey(before);
    else if (props !== before) this.takeValue(before);
    // A verified id that is edited is marked at once.
    if (props.type === 'upi' && props.status === 'verified' && this.state.valid !== this.followsRule())
      this.checkValidation();
    if (drawn === this.reported) return;
    this.reported = drawn;
    props.onDidUpdate?.(drawn);
  }

  /** The parent's word is final, also when it kept its old text. */
  private obey(before: FieldProps): void {
    const { value, countryCode } = this.props;
    if (countryCode && countryCode !== before.countryCode) this.set({ countryCode });
    const text = this.shownText(value);
    if (value !== undefined && text !== this.state.value) this.set(this.withText(text));
  }

  /**
   * A new `value` counts as typed, unless the field shows it already. The parent hears of it only what is new to it:
   * one that hands back late what was typed would never come to an end.
   */
  private takeValue(before: FieldProps): void {
    const { value, handleValuePropChange = true, syncStateWithPropValue } = this.props;
    const isNew = handleValuePropChange && value !== before.value;
    const text = this.shownText(value);
    if (!(isNew || syncStateWithPropValue) || text === this.state.value) return;
    if (!this.take(this.shaped(text))) return;
    const shown = this.state.value;
    if (shown !== (value ?? '') && !this.told.includes(shown)) this.report();
  }

  private shaped(typed: string): string {
    const { type = 'generic' } = this.props;
    const dialCode = this.state.countryCode;
    return shapeText(typed, { ...this.props, type, dialCode, steps: this.profile.steps });
  }

  /** Shows the text, unless nothing is left of it that isn't there. */
  private take(shaped: string): boolean {
    const isTrimmed = this.props.trimInitialWhiteSpace && shaped.startsWith(' ');
    const text = isTrimmed ? shaped.trimStart() : shaped;
    if (isTrimmed && text === this.state.value) return false;
    this.set({ ...this.withText(text), valid: true });
    return true;
  }

  /** What the field shows of the parent's text. */
  private shownText(value = this.props.value): string {
    const text = value ?? '';
    const { type } = this.props;
    if (type === 'price') return shapeText(text, { type, steps: [] });
    return type === 'tel' ? withoutDialCode(text, this.state.countryCode) : text;
  }

  /** How long the text may be. */
  private room(): number {
    const { maxlength, restrictInfiniteNumber, type } = this.props;
    const isIndian = type === 'tel' && this.state.countryCode === INDIA;
    return restrictInfiniteNumber && isIndian ? INDIAN_NUMBER_LENGTH : (maxlength ?? Infinity);
  }

  private withText(value: string): Pick<FieldState, 'value' | 'priceInWords'> {
    const { type, onlyPrice } = this.props;
    return { value, priceInWords: type === 'price' && !onlyPrice ? priceInWords(value) : '' };
  }

  private report(): void {
    const { value, countryCode } = this.state;
    const needsDialCode = this.props.type === 'tel' && this.profile.isControlled && value !== '';
    this.told = [...this.told.slice(-LAG), value];
    this.props.onChangeText?.(needsDialCode ? countryCode + value : value);
  }

  private followsRule(onRequest = false): boolean {
    const { value, countryCode } = this.state;
    return ruleOf(this.profile, this.props, onRequest)(value, countryCode);
  }

  private verdict(isLenient = false): Pick<FieldState, 'valid' | 'errorText'> {
    return { valid: isLenient || this.followsRule(), errorText: this.errorTextOf(this.props) };
  }

  private errorTextOf({ errorText = 'Error' }: FieldProps): string {
    return errorText || this.profile.emptyErrorText;
  }

  private refocus(): void {
    this.later(PAGE_CLOSED, () => {
      if (!this.state.openCountryCodeModal) this.focus();
    });
  }

  private set(change: Partial<FieldState>): void {
    this.state = { ...this.state, ...change };
    this.draw(this.state);
  }

  private later(delay: number, act: () => void): void {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      act();
    }, delay);
    this.timers.add(timer);
  }
}
