import type { FieldRules } from './fieldRules';
import { FIELD_RULES } from './fieldRules';
import { formKeyboardTypes, keyboardTypes } from './keyboards';
import type { ShapingStep } from './shapeText';

/** What one kind of field does otherwise than the next. */
export interface FieldProfile {
  rules: FieldRules;
  keyboards: typeof keyboardTypes;
  /** What it may do to typed text. */
  steps: readonly ShapingStep[];
  /** Shown when the caller's own error text is empty. */
  emptyErrorText: string;
  /** How hidden text is shown: by the word "Show", or by an eye. */
  toggle: 'word' | 'eye';
  /** Passwords are judged by the new rules always, not only when the caller asks. */
  alwaysNewPassword?: boolean;
  /** The text is the caller's: what its `value` says is shown. */
  isControlled?: boolean;
  /** How long after a focus the caller hears of it, in milliseconds. */
  focusDelay: number;
  /** The keyboard comes back once a dial code is chosen, or whenever the list of countries closes. */
  refocusesAfter: 'choice' | 'close';
  /** An error that the caller shows waits for the events that are under way, so that none of them hides it. */
  defersErrors?: boolean;
  /** A code can be cleared while the keyboard is elsewhere. */
  keepsOtpCross?: boolean;
  /** Suggestions are narrowed by the text, and the keyboard closes when one is taken. */
  narrowsSuggestions?: boolean;
  /** The search icon stands beside the label, or in front of the text. */
  searchIcon: 'label' | 'text';
  /** `placeholderColor` is for a label above a text only. */
  tintsRaisedLabelOnly?: boolean;
}

const form: FieldProfile = {
  rules: FIELD_RULES.form,
  keyboards: formKeyboardTypes,
  steps: ['name', 'onlyNumber', 'removeNonChar', 'cardExpiry'],
  emptyErrorText: '',
  toggle: 'word',
  focusDelay: 0,
  refocusesAfter: 'choice',
  searchIcon: 'label',
};

const suite: FieldProfile = {
  rules: FIELD_RULES.suite,
  keyboards: keyboardTypes,
  steps: ['removeNonChar'],
  emptyErrorText: 'Error',
  toggle: 'eye',
  alwaysNewPassword: true,
  focusDelay: 1000,
  refocusesAfter: 'close',
  defersErrors: true,
  keepsOtpCross: true,
  searchIcon: 'text',
  tintsRaisedLabelOnly: true,
};

const controlled: FieldProfile = {
  ...suite,
  rules: FIELD_RULES.dark,
  steps: ['removeNonChar', 'noLineBreaks'],
  isControlled: true,
  focusDelay: 0,
  narrowsSuggestions: true,
};

export const FIELD_PROFILES = {
  form,
  support: { ...form, steps: ['removeNonChar', 'cardExpiry'], emptyErrorText: 'Error' },
  payee: {
    ...form,
    rules: FIELD_RULES.payee,
    steps: ['removeNonChar', 'cardExpiry'],
    emptyErrorText: 'Error',
  },
  developer: { ...form, rules: FIELD_RULES.developer, steps: [] },
  suite,
  controlled,
  login: { ...form, rules: FIELD_RULES.login, steps: [], toggle: 'eye' },
} satisfies Record<string, FieldProfile>;
