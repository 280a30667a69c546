/*
 * Keeps where a broker stands in the home-loan programme and turns it into what the screens ask:
 * standing, agreement status, bank update status and news not yet told. Status and details arrive
 * in separate answers, and a broker counts as a partner only when both have come at least once and
 * the status is onboarded. What was fetched is kept apart from what was already shown, so a
 * refresh doesn't bring back a sheet that was dismissed. The agreement status is worked out from
 * the clock on reading and never stored.
 */
import { createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { formatDate } from '../../shared/sellerDates';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import {
  disableAgreementRenewModal,
  disableBankAccUpdateSuccessModal,
  getOnboardingStatus,
  getPartnerDetails,
  getReasonsForRejection,
  getUserInvoiceReadyStatus,
  getUserStats,
  requestRenewAgreement,
  unsetUserData,
  updateUserEligibility,
} from './MortgageActions';
import {
  MORTGAGE_ONBOARDING_STATUSES,
  MORTGAGE_ONBOARDING_SUB_STATUSES,
  MORTGAGE_ONBOARDING_SUB_STATUSID_MAP,
  type OnboardingSubStatus,
} from './mortgageConstants';
import { mortgageStrings } from './mortgageStrings';
import type { PartnerDetails, PartnerStatus, RejectionReason } from './partnerAnswers';

const { AGREEMENT_STATUSES, AGREEMENT_RENEW_STATUS, BANK_UPDATE_STATUS } = mortgageStrings;
const {
  AGREEMENT_APPROVED,
  AGREEMENT_REJECTED_RCM,
  AGREEMENT_SIGNED,
  BANK_DETAILS_UPDATE_APPROVED_BY_RCM,
  BANK_DETAILS_UPDATE_REJECTED_BY_RCM,
  BANK_DETAILS_UPDATE_REQUESTED,
} = MORTGAGE_ONBOARDING_SUB_STATUSES;

/**
 * The success-screen flag is left out of the flat fields because the reducer moves it into
 * configs.
 */
interface MortgageUser extends Omit<PartnerStatus, 'isAgreementSuccessScreenShown'>, PartnerDetails {
  isUserEligible: boolean;
  /** The programme is new to them. */
  isNewTagVisible: boolean;
  userStats: { readonly totalCustomers: number; readonly totalEarnings: number };
  isUserInvoiceReady: boolean;
  /**
   * Starts true and falls only when the totals come. A failed request leaves it true, and
   * lacksPartnerData relies on that.
   */
  isLoading: boolean;
  configs: { readonly isAgreementSuccessScreenShown: boolean };
  /**
   * Null until the reasons have come; an empty list means that they came without remarks.
   */
  reasonsForRejection: readonly RejectionReason[] | null;
  /** Whether an answer has ever come. */
  known: { readonly status: boolean; readonly details: boolean };
  /** What has already been told of by a sheet of its own. */
  seen: { readonly renewal?: string; readonly bankAccount: boolean };
  requests: { stats: Asked; status: Asked; details: Asked; renewal: Asked };
}

const start: MortgageUser = {
  isUserEligible: false,
  isNewTagVisible: false,
  onboardingStatus: null,
  userStats: { totalCustomers: 0, totalEarnings: 0 },
  isUserInvoiceReady: false,
  isLoading: true,
  agreementDetails: {},
  bankDetails: {},
  partnerDetails: {},
  professionalDetails: {},
  salesRepresenativeDetails: {},
  signatoryDetails: {},
  newRequestedBankDetails: {},
  configs: { isAgreementSuccessScreenShown: false },
  bankUpdateDetails: null,
  reasonsForRejection: null,
  known: { status: false, details: false },
  seen: { bankAccount: false },
  requests: { stats: NOT_ASKED, status: NOT_ASKED, details: NOT_ASKED, renewal: NOT_ASKED },
};

/**
 * Turns a numeric id into a named step. A missing id is looked up as 0, and an id without an entry
 * gives undefined, which callers must expect.
 */
const subStatusOf = (id: number | undefined): OnboardingSubStatus | undefined =>
  (MORTGAGE_ONBOARDING_SUB_STATUSID_MAP as Readonly<Record<number, OnboardingSubStatus>>)[id ?? 0];

/** A broker’s place in the home-loan programme. */
export const mortgageUser: Slice<MortgageUser> = {
  reducer: keepRequests(
    createImmutableReducer<MortgageUser>(start, (on) => {
      on(updateUserEligibility, (state, { isUserEligible }) => ({ ...state, isUserEligible }));
      on(getUserStats.success, (state, userStats) => ({ ...state, userStats, isLoading: false }));
      // The bank sheet stays seen only while the step is still the approved one. Say it was
      // dismissed, so seen is true: another approved answer keeps it true, an answer with a new
      // request makes it false, and the next approval is then untold again. Keys present in the
      // answer replace older values even when they are undefined.
      on(getOnboardingStatus.success, (state, { isAgreementSuccessScreenShown, ...status }) => ({
        ...state,
        ...status,
        configs: { ...state.configs, isAgreementSuccessScreenShown },
        known: { ...state.known, status: true },
        seen: {
          ...state.seen,
          // The next change is news again.
          bankAccount:
            state.seen.bankAccount &&
            subStatusOf(status.onboardingSubStatusId) === BANK_DETAILS_UPDATE_APPROVED_BY_RCM,
        },
      }));
      on(getUserInvoiceReadyStatus.success, (state, { isUserInvoiceReady }) => ({
        ...state,
        isUserInvoiceReady,
      }));
      // Replaces each group of details whole; nothing is merged inside a group, so a field that
      // the new answer lacks doesn't linger.
      on(getPartnerDetails.success, (state, details) => ({
        ...state,
        ...details,
        known: { ...state.known, details: true },
      }));
      on(getReasonsForRejection.success, (state, { reasonsForRejection }) => ({
        ...state,
        reasonsForRejection,
      }));
      // Remembers which renewal was told, not merely that one was. A later renewal with another id
      // therefore counts as untold.
      on(disableAgreementRenewModal, (state) => ({
        ...state,
        seen: { ...state.seen, renewal: state.renewedMortgagePartnerId },
      }));
      on(disableBankAccUpdateSuccessModal, (state) => ({
        ...state,
        seen: { ...state.seen, bankAccount: true },
      }));
      // Puts back the known and seen marks too, so that no standing or dismissed sheet is carried
      // over from the earlier data.
      on(unsetUserData, () => start);
    }),
    {
      stats: { asked: getUserStats.pending, came: getUserStats.success, failed: getUserStats.error },
      status: {
        asked: getOnboardingStatus.pending,
        came: getOnboardingStatus.success,
        failed: getOnboardingStatus.error,
        dropped: unsetUserData,
      },
      details: {
        asked: getPartnerDetails.pending,
        came: getPartnerDetails.success,
        failed: getPartnerDetails.error,
        dropped: unsetUserData,
      },
      renewal: {
        asked: requestRenewAgreement.pending,
        came: requestRenewAgreement.success,
        failed: requestRenewAgreement.error,
      },
    },
  ),
  onSignOut: 'clear',
};

/**
 * Fills keys that the slice lacks from the start state. It builds a new object on each call, so
 * take single values from it and don't use it as an input of createSelector, which would then
 * recompute each time the state changes.
 */
const userOf = (state: State): MortgageUser => ({ ...start, ...state?.mortgageUser });

/**
 * Makes a selector for one field. An absent or null value gives the start value, by the same
 * reference each time, which keeps the memoised selectors below from recomputing.
 */
const field =
  <Name extends keyof MortgageUser>(name: Name) =>
  (state: State): MortgageUser[Name] =>
    (state?.mortgageUser?.[name] as MortgageUser[Name] | undefined) ?? start[name];

/**
 * Follows the renewed agreement, which has a step id apart from the current one. Mixing it up with
 * bankStep would tell of one process in place of the other.
 */
const renewalStep = (state: State): OnboardingSubStatus | undefined =>
  subStatusOf(state?.mortgageUser?.renewedPartnerOnboardingSubStatusId);
/**
 * Bank account changes are told by the step of the current partner record, not by that of the
 * renewal.
 */
const bankStep = (state: State): OnboardingSubStatus | undefined =>
  subStatusOf(state?.mortgageUser?.onboardingSubStatusId);

/** An agreement that ends so soon is to be renewed. */
const LAST_DAYS = 30 * ONE_DAY;

type AgreementStatus = (typeof AGREEMENT_STATUSES)[keyof typeof AGREEMENT_STATUSES];

/**
 * Both limits belong to the more urgent side. With exactly 30 days left the status is Expiring
 * Soon, with 31 it is Active, and at the very moment of the end it is Expired. Without an end date
 * there is no status, rather than an expired one.
 */
const agreementStatus = (end: number | undefined): AgreementStatus | undefined => {
  if (end === undefined) return undefined;
  const left = end - Date.now();
  if (left <= 0) return AGREEMENT_STATUSES.EXPIRED;
  return left <= LAST_DAYS ? AGREEMENT_STATUSES.EXPIRING_SOON : AGREEMENT_STATUSES.ACTIVE;
};

/**
 * Not memoised, so the same state can give Active now and Expiring Soon later.
 */
const getAgreementStatus = (state: State): AgreementStatus | undefined =>
  agreementStatus(field('agreementDetails')(state).end_date);

type RenewalStatus = (typeof AGREEMENT_RENEW_STATUS)[keyof typeof AGREEMENT_RENEW_STATUS];

/**
 * Steps left out give undefined, meaning that there is nothing to say about a renewal.
 */
const RENEWAL_STATUSES: { readonly [Step in OnboardingSubStatus]?: RenewalStatus } = {
  [AGREEMENT_SIGNED]: AGREEMENT_RENEW_STATUS.VERIFICATION_IN_PROGRESS,
  [AGREEMENT_REJECTED_RCM]: AGREEMENT_RENEW_STATUS.REJECTED,
};

export type BankUpdateStatus = (typeof BANK_UPDATE_STATUS)[keyof typeof BANK_UPDATE_STATUS];

/**
 * Steps left out, as well as an unknown step, make getBankUpdateStatus fall back to eligible.
 */
const BANK_STATUSES: { readonly [Step in OnboardingSubStatus]?: BankUpdateStatus } = {
  [BANK_DETAILS_UPDATE_REQUESTED]: BANK_UPDATE_STATUS.VERIFICATION_IN_PROGRESS,
  [BANK_DETAILS_UPDATE_REJECTED_BY_RCM]: BANK_UPDATE_STATUS.REJECTED,
};

/**
 * What a partner may do here. Who isn't one yet can only join. What is known counts while it is asked for again, and
 * when that fails.
 */
export type PartnerStanding = 'unknown' | 'failed' | 'newcomer' | 'partner';

/**
 * The order matters: the status is judged before the details, so a newcomer is recognised without
 * waiting for details. For an onboarded broker whose details never came, the details request
 * decides between failed and unknown.
 */
const standingOf = ({ known, requests, onboardingStatus }: MortgageUser): PartnerStanding => {
  // Used only for an answer that has never come. Anything but an error, including a request not
  // yet made, is unknown.
  const missing = ({ status }: Asked): PartnerStanding => (status === 'error' ? 'failed' : 'unknown');
  if (!known.status) return missing(requests.status);
  if (onboardingStatus !== MORTGAGE_ONBOARDING_STATUSES.ONBOARDED) return 'newcomer';
  return known.details ? 'partner' : missing(requests.details);
};

export interface AgreementPreview {
  /**
   * Absent when the agreement has no end date.
   */
  readonly status?: AgreementStatus;
  /**
   * Stays true after a rejection: with a renewal id and the rejected step it is true and the
   * process status says rejected. Approval turns it false.
   */
  readonly hasRequestedRenewAgreement: boolean;
  readonly renewAgreementProcessStatus?: RenewalStatus;
}

/**
 * Compares with undefined instead of testing for a falsy value, so a time of 0 is still formatted.
 */
const dayOf = (time: number | undefined): string | undefined =>
  time === undefined ? undefined : formatDate(time, false, true, true);

/** For the placeholders of the agreement’s text. */
export type AgreementTemplateData = Readonly<Record<string, string | undefined>>;

/**
 * Selectors that build an object or a list go through createSelector, so unchanged inputs give the
 * same reference. The others return stored values or primitives.
 */
export const MortgageUserSelector = {
  isUserEligibleForMortgage: field('isUserEligible'),
  getIsNewTagVisible: field('isNewTagVisible'),
  getPartnerId: (state: State): string | undefined => state?.mortgageUser?.partnerId,
  getPartnerStanding: (state: State): PartnerStanding => standingOf(userOf(state)),
  getMortgageUserStats: field('userStats'),
  /** Something of the partner’s page has never come. Who isn’t one yet has no totals to miss. */
  lacksPartnerData: (state: State): boolean => {
    const user = userOf(state);
    const standing = standingOf(user);
    // Totals count as lacking only if none ever came. If they came once and a refresh fails,
    // isLoading is already false and the old totals go on being shown.
    return (
      standing === 'failed' ||
      (standing === 'partner' && user.isLoading && user.requests.stats.status === 'error')
    );
  },
  getUserInvoiceReadyStatus: field('isUserInvoiceReady'),
  getAgreementDetails: field('agreementDetails'),
  getBankDetails: field('bankDetails'),
  getNewRequestedBankDetails: field('newRequestedBankDetails'),
  getBankUpdateStatus: (state: State): BankUpdateStatus => {
    const step = bankStep(state);
    return (step && BANK_STATUSES[step]) ?? BANK_UPDATE_STATUS.ELIGIBLE_TO_UPDATE;
  },
  /** All remarks, or those about one of the two things that can be refused. */
  getRejectionRemarks: createSelector(
    [field('reasonsForRejection'), (_state: State, about?: RejectionReason['about']) => about],
    (reasons, about): readonly string[] =>
      (reasons ?? []).filter((reason) => !about || reason.about === about).map(({ remark }) => remark),
  ),
  getCurrentAgreementPreviewDetails: createSelector(
    [
      getAgreementStatus,
      renewalStep,
      (state: State) => Boolean(state?.mortgageUser?.renewedMortgagePartnerId),
    ],
    (status, step, hasRenewal): AgreementPreview => ({
      status,
      hasRequestedRenewAgreement: hasRenewal && step !== AGREEMENT_APPROVED,
      renewAgreementProcessStatus: step && RENEWAL_STATUSES[step],
    }),
  ),
  getAgreementTemplateData: createSelector(
    [
      field('partnerDetails'),
      field('agreementDetails'),
      field('professionalDetails'),
      field('signatoryDetails'),
      field('salesRepresenativeDetails'),
    ],
    (partner, agreement, professional, signatory, representative): AgreementTemplateData => ({
      partnerName: partner.name,
      partnerPhone: partner.phone_number,
      partnerEmail: partner.email,
      firmName: professional.firm_name,
      firmAddress: professional.address,
      city: professional.city,
      startDate: dayOf(agreement.start_date),
      endDate: dayOf(agreement.end_date),
      signatoryName: signatory.name,
      signatoryDesignation: signatory.designation,
      representativeName: representative.name,
    }),
  ),
  /** The request for a new agreement is on its way. */
  isRequestingRenewal: (state: State): boolean => userOf(state).requests.renewal.status === 'pending',
  /** The agreement was renewed, and nobody has told the partner. */
  hasUntoldRenewal: (state: State): boolean => {
    const { configs, seen, renewedMortgagePartnerId: renewal } = userOf(state);
    // Two memories can silence the news: the flag from the status answer and the renewal id
    // dismissed in this store. Without a renewal id there is nothing to compare, so only the flag
    // counts.
    return (
      renewalStep(state) === AGREEMENT_APPROVED &&
      !configs.isAgreementSuccessScreenShown &&
      (renewal === undefined || seen.renewal !== renewal)
    );
  },
  /** The same of their new bank account. */
  hasUntoldBankAccount: (state: State): boolean =>
    bankStep(state) === BANK_DETAILS_UPDATE_APPROVED_BY_RCM && !userOf(state).seen.bankAccount,
};
