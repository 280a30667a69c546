/*
 * Defines what text each type of field accepts, and which types each kind of field knows. Small
 * sets of rules are spread into larger ones, and `FIELD_RULES` hands the results to the profiles.
 * The names of the merged set also make up `FieldType`, so a new rule in one of its sources widens
 * that type. Rules hold no state and take null or undefined as an empty text.
 */
import { removeComaFromAmount } from '../../../shared/format/amountText';
import { isValidEmail } from '../../../shared/validation/isValidEmail';
import { isValidPhone } from '../../../shared/validation/isValidPhone';
import { passwordValidationMap } from '../../../shared/validation/passwordValidationMap';
import { isValidName } from '../../../shared/validation/ValidationUtils';

/** May this text stand in a field? Only phone numbers depend on the dial code. */
export type FieldRule = (value?: string | null, dialCode?: string) => boolean;

/**
 * One pattern serves every call, so it must not carry the `g` or `y` flag: `test` would then start
 * from where the last match ended.
 */
const matches =
  (pattern: RegExp): FieldRule =>
  (value) =>
    pattern.test(value ?? '');

const strongPassword: FieldRule = (value) =>
  Object.values(passwordValidationMap).every((rule) => rule.test(value ?? ''));

const phone: FieldRule = (value, dialCode = '') => isValidPhone(value ?? '', dialCode);

/** Rent can't be paid on behalf of a number that starts with 0. */
export const rentPayPhone: FieldRule = (value, dialCode) =>
  /^[1-9]\d{3}/.test(value ?? '') && phone(value, dialCode);

/** Open at its end: banks add to their handles. */
const upi = matches(/^[a-zA-Z0-9.!#$%&’*+/=?^_`{|}~-]+@[a-zA-Z]{3,}/);

const common = {
  otp: matches(/^[0-9]{3,}$/),
  mail: (value) => isValidEmail(value ?? ''),
  name: matches(/^[A-Za-z ]+$/),
  tel: phone,
  ifsc: matches(/^[A-Za-z]{4}[A-Za-z0-9]{7}$/),
  accountNumber: matches(/^[0-9]{8,24}$/),
  pin: matches(/^[0-9]{6}$/),
  // The commas go first, so "1,00,000" is judged as "100000". A decimal point is refused, and so
  // is an empty text, since at least one digit is needed.
  price: (value) => /^[0-9]+$/.test(removeComaFromAmount(value ?? '')),
  upi,
  extTerm: matches(/^[A-Za-z0-9()#./\-,\s]*$/),
  date: matches(/^[0-3]?[0-9].[0-3]?[0-9].(?:[0-9]{2})?[0-9]{2}$/),
  age: matches(/^[0-9]{2,}$/),
  number: matches(/^[0-9]+$/),
  address: matches(/^[a-zA-Z0-9./\-#)(, ]*$/),
  generic: () => true,
} satisfies Record<string, FieldRule>;

const passwords = {
  password: matches(/^[a-zA-Z0-9$@!%*?&]{5,}$/),
  password_new: strongPassword,
} satisfies Record<string, FieldRule>;

/**
 * The slash is required here, while `ccExpiry` below also takes "1225".
 */
const cardExpiry = matches(/^(0[1-9]|1[0-2])\/[0-9]{2}$/);

const developer = { ...common, ...passwords };
const form = { ...developer, ccExpiry: matches(/^(0[1-9]|1[0-2])\/?[0-9]{2}$/), cardExpiry };
const payee = { ...form, newValidIfsc: matches(/^[A-Za-z0-9]{11}$/) };
const suite = {
  ...developer,
  cardExpiry,
  upiAndMobile: (value, dialCode) => /^[0-9]{10}$/.test(value ?? '') || upi(value, dialCode),
} satisfies Record<string, FieldRule>;
/**
 * The `i` flag lets small letters pass, so "abcde1234f" is right as typed.
 */
const dark = { ...suite, pan: matches(/^[A-Z]{5}[0-9]{4}[A-Z]$/i) };

/** The rules that each field knows. */
export const FIELD_RULES = {
  developer,
  form,
  payee,
  suite,
  dark,
  lazy: { ...common, cardExpiry, password: strongPassword },
  login: {
    otp: common.otp,
    mail: common.mail,
    name: (value) => isValidName(value ?? ''),
    password: strongPassword,
    tel: common.tel,
    generic: common.generic,
  },
} satisfies Record<string, Record<string, FieldRule>>;

/**
 * Names that both sets share lead to the same functions, so the order of the spreads changes
 * nothing. The strong `password` of `lazy` and `login` stays out of it.
 */
const everyRule = { ...payee, ...dark };

export type FieldType = keyof typeof everyRule;
/**
 * Partial, because no kind of field has to know every type; `ruleOf` falls back to accepting any
 * text.
 */
export type FieldRules = Partial<Record<FieldType, FieldRule>>;

/**
 * The set must have a `generic` rule, as that is the default type. The rent flag matters for `tel`
 * only, and then replaces the set's own phone rule.
 */
export const createValidationMap =
  <Rules extends { generic: FieldRule }>(rules: Rules & Record<keyof Rules, FieldRule>) =>
  (type: keyof Rules = 'generic', isRentPayPhone = false): FieldRule =>
    type === 'tel' && isRentPayPhone ? rentPayPhone : rules[type];

/** Every rule by its name, for forms that judge a value themselves. */
export const validationMap = createValidationMap(everyRule);
