/*
 * Wraps an action so that a press runs it, opens a sheet, leads to the joining page or waits for
 * data. With a known standing, pass decides at once. Otherwise the action is kept in a ref, the
 * loader is shown and two requests go out; a change of standing then brings settle, which hides
 * the loader and decides.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { hideLoader, showLoader } from '../../../shared/generalActions';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../../shared/SELLER_URLS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { getOnboardingStatus, getPartnerDetails, toggleMortgageBS } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector, type AgreementPreview } from '../mortgageUser';

const { AGREEMENT_STATUSES, AGREEMENT_RENEW_STATUS } = mortgageStrings;
const { AGREEMENT_EXPIRED, RENEW_REQUEST_REJECTED, RENEW_REQUEST_SUCCESS, RENEW_VERIFICATION_IN_PROGRESS } =
  MORTGAGE_BS_NAMES.agreement;

/** The sheet that tells why a partner can’t go on. */
const obstacleOf = ({
  status,
  hasRequestedRenewAgreement,
  renewAgreementProcessStatus: renewal,
}: AgreementPreview): string | undefined => {
  // The order matters, as several conditions can hold together. A renewal in verification hides an
  // expired status, and a rejection comes before the mere fact that a request was made.
  if (renewal === AGREEMENT_RENEW_STATUS.VERIFICATION_IN_PROGRESS) return RENEW_VERIFICATION_IN_PROGRESS;
  if (renewal === AGREEMENT_RENEW_STATUS.REJECTED) return RENEW_REQUEST_REJECTED;
  if (hasRequestedRenewAgreement) return RENEW_REQUEST_SUCCESS;
  return status === AGREEMENT_STATUSES.EXPIRED ? AGREEMENT_EXPIRED : undefined;
};

/**
 * Lets through what only partners with a running agreement may do. Others see what keeps them from it, and who isn’t a
 * partner yet gets to the page where one joins. A press that comes too early waits for the partner’s details.
 */
export const useAgreementActionGate = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const standing = useSellerSelector(MortgageUserSelector.getPartnerStanding);
  const agreement = useSellerSelector(MortgageUserSelector.getCurrentAgreementPreviewDetails);
  const isSubBroker = useSellerSelector(UserSelectors.isUserSubbroker);
  // Holds one action at most. A later press replaces an earlier one, so a single action runs in
  // the end.
  const waiting = useRef<() => void>(undefined);

  const join = (): void =>
    navigation.navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.mortgageUrls.join,
      screenName: SELLER_CONSTANTS.MORTGAGE_JOIN,
      isMortgageUser: true,
    });

  // Newcomers are sent off before the agreement is looked at. Without an obstacle, the action
  // still needs a status: when that is missing, an error toast appears instead.
  const pass = (action: () => void): void => {
    if (standing === 'newcomer') return join();
    const obstacle = obstacleOf(agreement);
    // Who only helps can do nothing about it: they just hear that it has to be renewed.
    if (obstacle) dispatch(toggleMortgageBS(isSubBroker ? AGREEMENT_EXPIRED : obstacle, true));
    else if (agreement.status) action();
    else dispatch(showNewToast(SELLER_CONSTANTS.ERROR_MSG));
    return undefined;
  };

  // Empties the ref and hides the loader in one step, so each waiting action is taken once and its
  // loader hidden once.
  const stopWaiting = useEffectEvent((): (() => void) | undefined => {
    const action = waiting.current;
    waiting.current = undefined;
    if (action) dispatch(hideLoader());
    return action;
  });
  // An effect event sees the values of the latest render, so pass judges the agreement that has
  // just arrived, not the one from the time of the press.
  const settle = useEffectEvent((): void => {
    const action = stopWaiting();
    if (!action) return;
    if (standing === 'failed') dispatch(showNewToast(SELLER_CONSTANTS.ERROR_MSG));
    else pass(action);
  });
  useEffect(() => {
    if (standing !== 'unknown') settle();
  }, [standing]);
  // Leaving the screen drops the waiting action and removes its loader, which would otherwise
  // outlive the page.
  useEffect(() => () => void stopWaiting(), []);

  return (action: () => void) => (): void => {
    // Both 'unknown' and 'failed' go on to the requests below, so a press after a failure tries
    // again.
    if (standing === 'newcomer' || standing === 'partner') return pass(action);
    // Shown for the first waiting press only, to match the single hideLoader in stopWaiting.
    if (!waiting.current) dispatch(showLoader());
    waiting.current = action;
    dispatch(getOnboardingStatus());
    dispatch(getPartnerDetails());
    return undefined;
  };
};
