/*
 * Holds the wording of the reminder’s steps, and the helpline’s number as the build configuration
 * gives it.
 */
import { buildConfig } from '@tavreno/common/platform/buildConfig';

export const REMINDER_CONSTANTS = {
  /** Where a link was asked for, as the back end knows it. */
  SV_SECTION: 'self_verification',
  CALENDAR_HEADER: 'Verify it later',
  CALENDAR_TEXT: 'On which day will you be at the property?',
  CHOOSE_TIME: 'At what time?',
  NUMBER_HEADER: 'Where may we send the link?',
  NUMBER_TEXT: 'Whoever opens it at the property can take the photos.',
  NUMBER: 'Phone number',
  NUMBER_ERROR: 'Enter a phone number with 10 digits',
  SHARE_LINK: 'Or share it yourself',
  COPY: 'Copy link',
  COPIED: 'The link is copied',
  CONTINUE: 'Continue',
  REMINDER_SUCCESS: 'Your reminder is set',
  SUCCESS_DESC: 'We’ll send you a link to verify your listing on',
  REMINDER_INFO: 'Be at the property when you open it.',
} as const;

const number = buildConfig.CUSTOMER_SUPPORT_PHONE;

/**
 * The `+` is added here, so the configured number must come without one. If that number is falsy,
 * `TEL_URL` takes its value instead of becoming a `tel:` link, so it can be tested before
 * dialling.
 */
export const helplineContants = {
  FOR_ANY_ISSUES_CALL: 'For any issues call ',
  TOLL_FREE_NUMBER: `+${number}`,
  TEL_URL: number && `tel:+${number}`,
};
