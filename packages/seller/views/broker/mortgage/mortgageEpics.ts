/*
 * Connects the programme's actions to the back end. A typical epic here pairs a triggering action
 * with one request, adds the login header from the state, and turns the answer into a success or
 * error action. Some go further: a renewal and a changed assignment ask for fresh data after
 * success, and a new onboarding status may open a sheet. The epics leave in three lists: the
 * partner's own data, support, and sub-brokers.
 */
import { CommonActions } from '@react-navigation/native';
import { filter, mergeMap } from 'rxjs';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fieldsOf, numberIn, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { loginHeader } from '../../shared/loginHeader';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { teamUrls } from '../team/teamUrls';
import {
  checkIsUserEligibileForMortgage,
  disableAgreementRenewModal,
  disableBankAccUpdateSuccessModal,
  getAllSubbrokers,
  getAssignedSubBrokers,
  getHelpAndSupportContactInfo,
  getOnboardingStatus,
  getPartnerDetails,
  getReasonsForRejection,
  getUserInvoiceReadyStatus,
  getUserStats,
  requestRenewAgreement,
  toggleMortgageBS,
  updateAssignedSubBrokers,
  updateUserEligibility,
} from './MortgageActions';
import { MORTGAGE_BS_NAMES } from './mortgageConstants';
import { MortgageCoreSelector } from './mortgageCore';
import { mortgageStrings } from './mortgageStrings';
import { MortgageUserSelector } from './mortgageUser';
import {
  readAssignedSubBrokers,
  readPartnerDetails,
  readPartnerStatus,
  readRejectionReasons,
  readSubBrokerProfiles,
  readSupportContacts,
} from './partnerAnswers';
import { partnerUrls } from './partnerUrls';

/**
 * Steps into the answer's data field. fieldsOf is applied at both levels because neither has a
 * known type.
 */
const dataOf = (answer: unknown) => fieldsOf(fieldsOf(answer).data);

const eligibility = sellerRequest({
  on: checkIsUserEligibileForMortgage,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(partnerUrls.checkIsUserEligibleForMortgage(), loginHeader(state)),
  // Nothing but a literal true counts: a missing field, 1 or 'true' leaves the user ineligible.
  done: (answer) => updateUserEligibility({ isUserEligible: dataOf(answer).is_eligible === true }),
});

const stats = sellerRequest({
  on: getUserStats.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.getUserStats(), loginHeader(state)),
  done: (answer) => {
    const { total_customers: customers, total_earnings: earnings } = dataOf(answer);
    // An error takes both totals being unreadable. With one good number the answer counts as a
    // success, and numberOf settles the value of the other.
    if (numberIn(customers) === undefined && numberIn(earnings) === undefined) return getUserStats.error();
    return getUserStats.success({ totalCustomers: numberOf(customers), totalEarnings: numberOf(earnings) });
  },
  failed: () => getUserStats.error(),
});

const status = sellerRequest({
  on: getOnboardingStatus.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.getOnboardingStatus(), loginHeader(state)),
  // The success action does two jobs: it carries the status for the store, and it is what the news
  // epic below listens for.
  done: (answer) => getOnboardingStatus.success(readPartnerStatus(answer)),
  failed: () => getOnboardingStatus.error(),
});

const { RENEW_SUCCESS } = MORTGAGE_BS_NAMES.agreement;

/** Good news opens by itself, one after the other, for the partner alone. */
const news: AppEpic<SellerState> = (actions, state) =>
  actions.pipe(
    filter(getOnboardingStatus.success.match),
    mergeMap(() => {
      // Read when the status arrives, not when the epic starts, so the checks use the role and
      // sheets of that moment.
      const now = state.value;
      // An empty array makes mergeMap emit nothing. Sub-brokers get no news, and while any sheet
      // is open the news is passed over until another status answer comes.
      if (UserSelectors.isUserSubbroker(now) || MortgageCoreSelector.hasOpenMortgageBS(now)) return [];
      // Renewal goes first. If both pieces of news are untold, this opens the renewal's sheet
      // alone; the bank account gets its turn on a later status, once the renewal no longer counts
      // as untold.
      if (MortgageUserSelector.hasUntoldRenewal(now)) return [toggleMortgageBS(RENEW_SUCCESS, true)];
      return MortgageUserSelector.hasUntoldBankAccount(now)
        ? [toggleMortgageBS(MORTGAGE_BS_NAMES.bankAccount.SUCCESS, true)]
        : [];
    }),
  );

const details = sellerRequest({
  on: getPartnerDetails.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.getPartnerDetails(), loginHeader(state)),
  done: (answer) => getPartnerDetails.success(readPartnerDetails(answer)),
  failed: () => getPartnerDetails.error(),
});

const invoice = sellerRequest({
  on: getUserInvoiceReadyStatus.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get(partnerUrls.getUserInvoiceReadyStatus(), loginHeader(state)),
  // As with eligibility, a flag that is missing or not exactly true counts as not ready.
  done: (answer) =>
    getUserInvoiceReadyStatus.success({ isUserInvoiceReady: dataOf(answer).is_invoice_ready === true }),
  failed: () => getUserInvoiceReadyStatus.error(),
});

const reasons = sellerRequest({
  on: getReasonsForRejection.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.getRejectionRemark(), loginHeader(state)),
  done: (answer) => getReasonsForRejection.success({ reasonsForRejection: readRejectionReasons(answer) }),
  failed: () => getReasonsForRejection.error(),
});

const renewal = sellerRequest({
  on: requestRenewAgreement.pending,
  overlap: 'first',
  once: true,
  // The partner's id comes from the state, not from the action, so it has to be in the store by
  // the time the request is built.
  request: (_action, state, { ajax }) =>
    ajax.post(
      partnerUrls.requestRenewAgreement(),
      {
        opportunity_type: 'mortgage_agreement_renewal',
        mortgage_partner_id: MortgageUserSelector.getPartnerId(state),
      },
      loginHeader(state),
    ),
  // The caller's onSuccess travels in the payload and runs before the two actions are handed back.
  // Asking for the status again refreshes what the store knows of the partner, and its success
  // passes through news too.
  done: (_answer, { payload: { onSuccess } }) => {
    onSuccess();
    return [requestRenewAgreement.success(), getOnboardingStatus()];
  },
  // Besides recording the error, a failure here shows a toast; the reads above report theirs to
  // the store alone.
  failed: () => [requestRenewAgreement.error(), showNewToast(SELLER_CONSTANTS.ERROR_MSG)],
});

/** A broker’s place in the home-loan programme. */
export const mortgagePartnerEpic: readonly AppEpic<SellerState>[] = [
  eligibility,
  stats,
  status,
  news,
  details,
  invoice,
  reasons,
  renewal,
];

const contacts = sellerRequest({
  on: getHelpAndSupportContactInfo.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.helpAndSupport(), loginHeader(state)),
  done: (answer) => {
    const told = readSupportContacts(answer);
    // An empty list is reported as an error, so the reducer clears its contacts and support stays
    // hidden.
    return told.length ? getHelpAndSupportContactInfo.success(told) : getHelpAndSupportContactInfo.error();
  },
  failed: () => getHelpAndSupportContactInfo.error(),
});

/**
 * Neither this nor the next request defines done or failed, so no follow-up action is set out here
 * for their answers.
 */
const renewalSeen = sellerRequest({
  on: disableAgreementRenewModal,
  request: (_action, state, { ajax }) =>
    ajax.post(partnerUrls.closeAgreementUpdateSuccessModal(), { key: 'value' }, loginHeader(state)),
});

const bankAccountSeen = sellerRequest({
  on: disableBankAccUpdateSuccessModal,
  request: (_action, state, { ajax }) =>
    ajax.post(
      partnerUrls.closeAgreementUpdateSuccessModal(),
      { mortgage_partner_id: MortgageUserSelector.getPartnerId(state) },
      loginHeader(state),
    ),
});

export const mortgageSupportEpic: readonly AppEpic<SellerState>[] = [contacts, renewalSeen, bankAccountSeen];

const team = sellerRequest({
  on: getAllSubbrokers.pending,
  overlap: 'latest',
  // The URL is named for creating a sub-broker, but a GET on it is what reads the team.
  request: (_action, state, { ajax }) => ajax.get(teamUrls.createSubBroker(), loginHeader(state)),
  done: (answer) => getAllSubbrokers.success(readSubBrokerProfiles(answer)),
  failed: () => getAllSubbrokers.error(),
});

const assigned = sellerRequest({
  on: getAssignedSubBrokers.pending,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(partnerUrls.getAssignedSubBrokers(), loginHeader(state)),
  done: (answer, { payload }) => {
    // Navigation waits for the answer, so a failed request leaves the person where they are. It is
    // dispatched before the success action is returned, so the target screen mustn't count on the
    // new list being stored already. Without navigateTo, or without a navigator, this step is
    // skipped and the list is still delivered.
    if (payload?.navigateTo) getSellerNavigator()?.dispatch(CommonActions.navigate(payload.navigateTo));
    return getAssignedSubBrokers.success({ assignedSubBrokers: readAssignedSubBrokers(answer) });
  },
  failed: () => getAssignedSubBrokers.error(),
});

const assignment = sellerRequest({
  on: updateAssignedSubBrokers.pending,
  // A missing payload and an empty list both give undefined instead of a request, so the back end
  // isn't sent an empty selection.
  request: ({ payload: ids }, state, { ajax }) =>
    ids?.length
      ? ajax.post(
          partnerUrls.updateAssignedSubBrokers(),
          { updated_profile_uuids_list: ids },
          loginHeader(state),
        )
      : undefined,
  // Covers the empty selection, with a message of its own that can be shown to the person.
  skipped: () => updateAssignedSubBrokers.error({ message: mortgageStrings.ERRORS.noSubbrokersSelected }),
  // After the success action the assigned list is loaded again, so it comes from the back end and
  // not from the ids just sent. That call has no payload, so it doesn't navigate.
  done: () => [updateAssignedSubBrokers.success(), getAssignedSubBrokers()],
  // Carries no message, unlike the error for an empty selection, so whoever handles it has to
  // manage without one.
  failed: () => updateAssignedSubBrokers.error(),
});

/** Who of a broker’s team adds customers for home loans. */
export const mortgageSubBrokersEpic: readonly AppEpic<SellerState>[] = [team, assigned, assignment];
