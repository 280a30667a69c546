import { buildConfig } from '@tavreno/common/platform/buildConfig';

// A build may have no video.
const { FRAUD_VIDEO_ID } = buildConfig;

export const POST_CRF_FRAUD_ALERT_TEXTS = {
  ALERT: 'Beware of Fraudsters!',
  HEADING: 'Please watch the full video & safeguard yourself from fraudsters',
  SUBHEADING: 'Some owner or agents might ask you to pay a charge before visiting the property like:',
  SUBHEADING_2: 'They might ask you to pay a charge before visiting the property like:',
  DISCLAIMER: 'Don’t pay any such charges',
  YT_VIDEO_ID: FRAUD_VIDEO_ID,
} as const;

export const FRAUD_CHARGES = [
  'A fee for the visit',
  'A gate pass',
  'A token amount to block the home',
] as const;
