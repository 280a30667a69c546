/**
 * Types the route of the referral form, which takes no parameters.
 */
export interface ReferralRoutes {
  REFERRAL_FORM_SCREEN: undefined;
}
