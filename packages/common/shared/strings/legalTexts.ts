import { buildConfig } from '../../platform/buildConfig';

/** What the terms line under a form says and opens, unless the form says otherwise. */
export const T_C_TEXT = 'By clicking above you agree to';
export const T_C_LABEL = 'Terms & Conditions';
export const PRIVACY_POLICY_TEXT = 'Privacy Policy';
/** The source is the same on every platform. */
export const PRIVACY_POLICY_URL = `${buildConfig.WEBSITE_ORIGIN}/privacy-policy?source=android`;
