/*
 * Reads the pay-later slice without requiring it to be there: each selector steps through optional
 * chaining, so a missing state, slice or field never throws. Some then give a shared empty value,
 * the others undefined.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';

/** Rent now, pay later. */
export interface PayLaterState {
  readonly faqs: readonly unknown[];
  readonly eligible: boolean;
  readonly subHeader: string;
  readonly eligibilityFilled: boolean;
  readonly shareBannerDetails: Readonly<Record<string, unknown>>;
  readonly userInfo: { readonly userType?: string; readonly referralCount?: number };
  /**
   * Both flags are optional, and an absent one reads as undefined, not false.
   */
  readonly loaders: { readonly shareBannerDetailsLoader?: boolean; readonly userInfoLoader?: boolean };
  readonly status: string;
}

/** The slice may be missing. */
type State = { readonly payLater?: Partial<PayLaterState>; readonly [slice: string]: unknown } | undefined;

export const PayLaterSelectors = {
  // The fallback is one shared constant, not a new array, so a component that selects it sees the
  // same reference each time and isn't rendered again for nothing.
  getFaqs: (state: State) => state?.payLater?.faqs ?? EMPTY_STATE.ARRAY,
  // Undefined means that nothing is known yet, which differs from a false.
  getPayLaterEligible: (state: State) => state?.payLater?.eligible,
  getLabel: (state: State) => state?.payLater?.subHeader,
  getPayLaterData: (state: State) => state?.payLater,
  getIsEligibilityFilled: (state: State) => state?.payLater?.eligibilityFilled,
  getShareBannerDetails: (state: State) => state?.payLater?.shareBannerDetails ?? EMPTY_STATE.OBJECT,
  getRnplUserType: (state: State) => state?.payLater?.userInfo?.userType,
  getShareBannerDetailsLoader: (state: State) => state?.payLater?.loaders?.shareBannerDetailsLoader,
  // Follows userInfoLoader, the flag for the whole userInfo record.
  getUserTypeLoader: (state: State) => state?.payLater?.loaders?.userInfoLoader,
  getReferralCount: (state: State) => state?.payLater?.userInfo?.referralCount,
  getRnplUserInfo: (state: State) => state?.payLater?.userInfo ?? EMPTY_STATE.OBJECT,
  getRnplUserStatus: (state: State) => state?.payLater?.status ?? EMPTY_STATE.STRING,
};
