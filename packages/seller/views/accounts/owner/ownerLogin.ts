import type { UserState } from '@tavreno/common/frame/state/common/user';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { createEventDiscount, createEventDiscountSuccess } from '../../shared/guestDiscount';
import { HomeSelectors } from '../../shared/home';
import { openFront, openOverFront } from '../../shared/resets';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';

const { FAILED_CC, OWNER } = SELLER_CONSTANTS;

/** The sheets of an owner's login, as analytics know them. */
export const OWNER_LOGIN_SCREENS = {
  OWNER_OTP_LOGIN: 'OWNER_OTP_LOGIN',
  OWNER_PASSWORD_LOGIN: 'OWNER_PASSWORD_LOGIN',
  OWNER_PHONE_NO: 'OWNER_PHONE_NO',
  OWNER_RESET_PASSWORD: 'OWNER_RESET_PASSWORD',
  CITY_SELECT_SELLER: 'citySelectSeller',
  COMPLETE_PROFILE_SELLER: 'completeProfileSeller',
  OTP_SELLER_EMAIL_VERIFY: 'otpSellerEmailVerify',
} as const;

/** What the caller of a login gets. */
export interface LoggedInOwner {
  userType?: string;
  login_auth_token?: string;
  data: UserRecord;
}

export const loggedInOwner = ({ userType, data }: UserState): LoggedInOwner => ({
  userType,
  login_auth_token: data.login_auth_token,
  data,
});

/** Who is quicker than this keeps the discount that they had as a guest. In seconds. */
const LAST_MINUTES = 300;

/** The discount of a guest is an owner's who logs in in its last minutes, and hasn't paid yet. */
export const settleDiscount =
  () =>
  (dispatch: Dispatch<SellerState>, getState: () => SellerState): void => {
    const state = getState();
    const start = HomeSelectors.getDiscountTimer(state);
    const lasts = HomeSelectors.getDiscountTimeLeft(state) ?? 0;
    if (start === -1 || lasts <= 0) return;
    const left = Math.floor((1000 * lasts - (Date.now() - start)) / 1000);
    const isInTime = left > 0 && left <= LAST_MINUTES;
    const isWon =
      isInTime && UserSelectors.getUserType(state) === OWNER && !UserSelectors.getIsPaidProfile(state);
    dispatch(isWon ? createEventDiscount() : createEventDiscountSuccess(FAILED_CC));
  };

/** Where an owner's login ends that nobody waits for. */
export const openAfterOwnerLogin = ({ userType }: UserState): void => {
  if (userType === OWNER) openOverFront('OWNER_PACKAGE_INFO_SCREEN');
  else openFront();
};
