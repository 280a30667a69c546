export interface RewardsRoutes {
  /** The rewards tab as a page of its own. */
  FENDLOW_REWARDS: undefined;
  /** All cards with cashback. */
  CASHBACK_REWARDS: undefined;
  FENDLOW_WALLET: undefined;
  /** How inviting friends works. */
  REFERRAL_INVITE: undefined;
  /** The payer's own code. */
  REFERRAL_CODE: undefined;
  /** What friends have brought. */
  REFERRAL_PASSBOOK: undefined;
}
