import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import { firstOf, readLink } from '@tavreno/common/frame/links/readLink';
import { isInsuranceEnabled } from '@tavreno/common/platform/buildConfig';
import { INSURANCE_TYPE, type InsuranceType } from '../../insurance/insuranceTypes';
import type { EditLinkParams } from '../../payrent/onboarding/handleDeeplinkParams';
import { POCSelectors } from '../../payrent/state/POCSelectors';
import { ReferralV2Actions } from '../../rewards/referral/ReferralV2Actions';
import { getIsRestrictedUser, getIsRestrictedUserLoader } from '../restrictedUser/veltoCommonReducer';
import { linkVisits, type LinkThunk } from './linkVisits';
import { openOverFront } from './resets';

const FROM = 'deeplink';

/** Opens what only somebody who is logged in has. A guest logs in first. */
export const whenLoggedIn =
  (open: () => void): LinkThunk =>
  (_dispatch, getState) => {
    if (getIsLoggedIn(getState())) open();
    else openOverFront('LOGIN_GATEWAY', { onLoginComplete: open });
  };

const PERIOD = 200;

/**
 * Opens what lies over the screens, and has no notice in its place for who can't use it: it waits until that is known.
 * Whoever has gone on by then isn't disturbed.
 */
export const whenOffered =
  (open: () => void): LinkThunk =>
  (_dispatch, getState) => {
    const isStillThere = linkVisits.begin();
    const tryToOpen = (): void => {
      if (!isStillThere()) return;
      if (getIsRestrictedUserLoader(getState())) setTimeout(tryToOpen, PERIOD);
      else if (!getIsRestrictedUser(getState())) open();
    };
    tryToOpen();
  };

export const navigateToHomeLoans = (): void => openOverFront('HOME_LOAN_LANDING_SCREEN');

/** The rewards beside the payments. */
export const handleRewardPage = (): LinkThunk =>
  whenLoggedIn(() => openOverFront('PAY_ON_CREDIT_V2', { tabName: 'rewardsTab', from: FROM }));

interface InsuranceLink {
  readonly type?: string;
  readonly orderId?: string;
}

const isInsuranceType = (type: string): type is InsuranceType => Object.hasOwn(INSURANCE_TYPE, type);

/** Of "/insurance/ORDER". */
const ORDER = /\/insurance\/(?:.*\/)?([^/]+)\/?$/;

/** The protections: beside the payments of who has paid before, and as a page of their own for anybody else. */
export const handleInsurancePage =
  (url: string, given: InsuranceLink = {}): LinkThunk =>
  (_dispatch, getState) => {
    const { path, query } = readLink(url);
    const type = given.type || firstOf(query.type);
    const insurance = {
      ...(isInsuranceType(type) && { type }),
      orderId: given.orderId || ORDER.exec(path.trim())?.[1],
      from: FROM,
    };
    const state = getState();
    if (isInsuranceEnabled() && getIsLoggedIn(state) && POCSelectors.getIsReturningUser(state))
      openOverFront('PAY_ON_CREDIT_V2', { tabName: 'insuranceTab', from: FROM, insurance });
    else openOverFront('InsuranceLandingPage', insurance);
  };

/** Paying rent. A link may want an earlier payment to be changed: it opens, and nothing is paid. */
export const openPayRent = (edit?: EditLinkParams): void =>
  openOverFront('PAY_ON_CREDIT_V2', { from: FROM, edit });

/** A friend's code stands in the form of who pays for the first time. */
export const openInvitation =
  (code: string): LinkThunk =>
  (dispatch) => {
    if (code) {
      dispatch(ReferralV2Actions.updateInviteCodeText(code));
      dispatch(ReferralV2Actions.validateInviteCodeReq({ fromDeeplink: true }));
    }
    openPayRent();
  };
