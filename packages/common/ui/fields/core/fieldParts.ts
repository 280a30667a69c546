/*
 * Picks the rule that judges a field's text, and works out from profile, props and state what is
 * drawn around it. Nothing is kept here: both functions compute from their arguments, so the parts
 * must be worked out anew after each change of state. `fieldParts` judges the text through
 * `ruleOf` itself, because `state.valid` only tells the outcome of the last check and is set to
 * true again by typing.
 */
import type { FieldProfile } from './fieldProfiles';
import type { FieldProps, FieldState } from './fieldProps';
import type { FieldRule } from './fieldRules';
import { rentPayPhone } from './fieldRules';

const anyText: FieldRule = () => true;

/** The rule that a field follows. One of a type that it doesn't know takes any text. */
export const ruleOf = (
  { rules, alwaysNewPassword }: FieldProfile,
  { type = 'generic', useNewPassValidation, isRentPayPhoneInput }: FieldProps,
  onRequest = false,
): FieldRule => {
  if (type === 'tel' && isRentPayPhoneInput) return rentPayPhone;
  // `onRequest` is true for `checkValidation` alone. Without `alwaysNewPassword`, the check on
  // blur or submit therefore still uses the plain password rule.
  const isNewPassword = type === 'password' && useNewPassValidation && (alwaysNewPassword || onRequest);
  return rules[isNewPassword ? 'password_new' : type] ?? anyText;
};

/** The height of the detail line. */
const DETAIL_HEIGHT = 16;

/** What stands around the text, and how much room it takes. */
export const fieldParts = (profile: FieldProfile, props: FieldProps, state: FieldState) => {
  const { type, status, editable = true, onlyPrice, showCrossIcon = true, showRetry = true } = props;
  const { value, valid, focused } = state;
  const isEmpty = value === '';
  const isRight = ruleOf(profile, props)(value, state.countryCode);

  const error = !valid || status === 'error';
  const detail =
    (type === 'ifsc' || type === 'upi') && isRight && Boolean(props.address) && status === 'success';

  // One thing at most stands at the end of the text.
  const toggle = Boolean(props.showPasswordToggle) || type === 'password';
  const resend = !toggle && Boolean(props.showResendOtp && props.resendOtp);
  const isAtHand = focused || (type === 'otp' && profile.keepsOtpCross);
  const cross =
    !toggle && !resend && Boolean(isAtHand) && !isEmpty && editable && type !== 'price' && showCrossIcon;
  // The first that applies wins: toggle, resend, cross, verified. A verified, editable field shows
  // its cross while it has focus and text, and the mark once focus is gone.
  const verified = !toggle && !resend && !cross && (status === 'verified' || detail);

  // A detail line replaces this height instead of adding to it: with a `multilineViewHeight` of
  // 40, `heightDiff` is 16 while the detail shows.
  const extraHeight = props.showMultiline ? (props.multilineViewHeight ?? 0) : 0;
  return {
    isEmpty,
    error,
    detail,
    toggle,
    resend,
    cross,
    verified,
    dialCode: type === 'tel' || Boolean(props.showCountryCodeSelect),
    rupee: type === 'price' && (Boolean(props.showRupeeIcon) || !onlyPrice),
    priceInWords: type === 'price' && !onlyPrice && state.priceInWords !== '',
    loader: status === 'pending',
    retry: status === 'error' && isRight && showRetry,
    suggestions:
      Boolean(props.showSuggestion) &&
      !isEmpty &&
      (value.includes('@') || type === 'upi') &&
      !error &&
      status !== 'success',
    heightDiff: detail ? DETAIL_HEIGHT : extraHeight,
    restingOffset: detail ? DETAIL_HEIGHT : 0,
  };
};

export type FieldParts = ReturnType<typeof fieldParts>;
