/*
 * Reads the pay-rent state for screens and services. Small factories make getters for a field of
 * the slice or for a form component, and the derived selectors are built from these, so a field's
 * place is known in few spots. Lists, maps and sets that have to be built go through
 * createSelector, and several missing values fall back to shared EMPTY_STATE constants; unchanged
 * state thus gives the same reference and causes no needless redraw. The argument is this family's
 * state, with pocReducer, configData and validateSelfTransfer side by side.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { accountType, type AccountType } from './accountType';
import { inComponentKeys, type FormComponent } from './formComponents';
import { paymentGateway } from './paymentGateway';
import type { PayrentState as State } from './PayrentState';
import type { PocState } from './pocReducer';
import type { CategoryOption, ExhaustedCategory, PocOrderDetail } from './pocTypes';
import { SelectorsUtils } from './SelectorsUtils';

/**
 * Makes a getter for one field. Name ties the result to the field, so poc('topServices') returns
 * PocState['topServices'] and a misspelt name doesn't compile.
 */
const poc =
  <Name extends keyof PocState>(name: Name) =>
  ({ pocReducer }: State): PocState[Name] =>
    pocReducer[name];

/**
 * There is no fallback, so the state must hold an entry for the component from the start;
 * otherwise reading value throws.
 */
const valueOf =
  (component: FormComponent) =>
  ({ pocReducer }: State): string =>
    pocReducer.components[component].value;

/**
 * Returns the verdict stored with the field. It isn't worked out again here, so whatever changes
 * the value has to keep isValid in step.
 */
const validityOf =
  (component: FormComponent) =>
  ({ pocReducer }: State): boolean =>
    pocReducer.components[component].isValid;

const { landlordName, tenantName, kycName, amount } = inComponentKeys;

// The payee

const getLandlordName = valueOf(landlordName);
const getAcctNumber = poc('accountNumber');
const getIfscData = poc('ifscDetails');
const getUpiData = poc('upiDetails');
/**
 * In the selectors below this flag means that the payee is paid by UPI, not that an id was
 * checked. For the latter use getIsUpiIdValidated.
 */
const getIsUpiValid = poc('isUpiValid');

/**
 * Worked out from the typed number at each call, unlike the form's names and amount, so there is
 * no stored verdict to go stale.
 */
const isValidAccountNumber = (state: State): boolean => validationMap('accountNumber')(getAcctNumber(state));

// Categories

const getFendlowOptions = poc('fendlowOptions');
const getRentTypeItem = poc('rentTypeItem');
const getRentTypeId = (state: State): number | undefined => getRentTypeItem(state)?.id;

/**
 * Indexes the options by id: ids 3 and 7 give { 3: …, 7: … }. If an id occurs twice, the later
 * option wins.
 */
const getFendlowSectionsData = createSelector(
  [getFendlowOptions],
  (options): Readonly<Record<number, CategoryOption>> =>
    Object.fromEntries(options.map((option) => [option.id, option])),
);

/**
 * Keeps the limits marked as exhausted, in their order, and is worked out again only when the
 * limits or the options change.
 */
const getExhaustedCategoryList = createSelector(
  [poc('orderLimits'), getFendlowSectionsData],
  (limits, options): readonly ExhaustedCategory[] =>
    limits
      .filter(({ isLimitExhausted }) => isLimitExhausted)
      .map(({ rentTypeId, rentType = '' }) => {
        // The option may be missing although the Record type doesn't say so, hence the ?. after
        // it. For a limit { rentTypeId: 7, rentType: 'Rent' } without an option 7, the result is {
        // id: 7, type: 'Rent' }; with neither name, type is ''.
        const option = options[rentTypeId];
        return { id: rentTypeId, type: option?.type ?? option?.rentType ?? rentType };
      }),
);

/**
 * A set for quick lookups by id. It is memoized because a new Set at each call would look like a
 * change to useSelector.
 */
const getExhaustedCategory = createSelector(
  [getExhaustedCategoryList],
  (categories): ReadonlySet<number> => new Set(categories.map(({ id }) => id)),
);

// The payer

const getProfile = poc('profile');
const getIsReturningUser = poc('isRentPaidPreviously');

const getConfigGroupData = ({ configData }: State) => configData.configGroupData ?? EMPTY_STATE.OBJECT;

// The payment

const getPaymentGateway = poc('paymentGateway');
const getSelfTransfer = ({ validateSelfTransfer }: State) => validateSelfTransfer;

export const POCSelectors = {
  // The form
  /** As it was typed: perhaps with thousands separators. */
  getAmount: valueOf(amount),
  getIsAmountValid: validityOf(amount),
  getIsPreFilledAmountSelected: poc('isPreFilledAmountSelected'),
  getLandlordName,
  getIsLandlordNameValid: validityOf(landlordName),
  getTenantName: valueOf(tenantName),
  getIsTenantNameValid: validityOf(tenantName),
  getKycName: valueOf(kycName),
  getIsKycNameValid: validityOf(kycName),

  // The payee
  getAcctNumber,
  getReEnteredAcctNumber: poc('reEnterAcctNos'),
  isValidAccountNumber,
  // Two empty fields are equal too, so sameness alone isn't enough: the number must also pass the
  // rule for account numbers.
  getAreBothAcctNosSame: (state: State): boolean =>
    getAcctNumber(state) === state.pocReducer.reEnterAcctNos && isValidAccountNumber(state),
  getIfscData,
  // Just success counts. A check that is running, has failed or has timed out leaves the code
  // unvalidated, with no bypass as there is for UPI.
  getIsIfscValidated: (state: State): boolean => getIfscData(state).status === reqStatus.success,
  /** Does an answer about this code still matter? It may have been edited since it was asked about. */
  getIsIfscAwaited: (state: State, ifscCode: string): boolean => getIfscData(state).code === ifscCode,
  getUpiData,
  getUpiInputValue: poc('upiInputValue'),
  /** An id that was let through counts: nobody could have checked it. */
  getIsUpiIdValidated: (state: State): boolean => {
    // The bypass counts only together with a timeout. An id that was checked and refused stays
    // unvalidated even if isBypass is true.
    const { status, isBypass } = getUpiData(state);
    return status === reqStatus.success || (status === reqStatus.timeout && isBypass === true);
  },
  // Compares with what is typed now. If 'a@b' was asked about and the field has become 'a@bc', the
  // answer for 'a@b' no longer matters.
  getIsUpiAwaited: (state: State, upiId: string): boolean => state.pocReducer.upiInputValue === upiId,
  getIsUpiValid,
  getSelectedAccountType: (state: State): AccountType =>
    getIsUpiValid(state) ? accountType.upi : accountType.bankTransfer,
  getIsSelectedAccountTypeAsUpi: getIsUpiValid,
  getBeneficiaryDetails: createSelector(
    [getLandlordName, getIsUpiValid, getUpiData, getIfscData, getAcctNumber],
    SelectorsUtils.getBeneficiaryDetails,
  ),

  // Categories
  getRentTypeItem,
  getRentTypeSelectedItem: getRentTypeItem,
  getRentTypeId,
  getFendlowOptions,
  getFendlowSectionsData,
  getTopServices: poc('topServices'),
  getExhaustedCategory,
  getExhaustedCategoryList,
  // With no category picked the answer is false, not an error. The test is against undefined, so
  // an id of 0 would still be looked up.
  isSelectedCategoryExhausted: (state: State): boolean => {
    const id = getRentTypeId(state);
    return id !== undefined && getExhaustedCategory(state).has(id);
  },
  /** While a payment is edited whose own category is used up. */
  getNextEligibleCatgory: (state: State) => state.pocReducer.currCatStatus?.nextEligibleCategoryOrder,
  /** No category is left to pay in this month. */
  getIsMaxMonthlyLimitExhausted: (state: State): boolean =>
    state.pocReducer.autoCategorization?.isMaxMonthlyLimitExhausted === true,
  getAmountPills: poc('amountPills'),

  // The payer
  getProfile,
  getIsProfileLoading: ({ pocReducer }: State): boolean => pocReducer.loaders.profile,
  getProfileError: ({ pocReducer }: State): unknown => pocReducer.errors.profile,
  // Without a profile the shared empty array is returned; a literal [] here would be a new
  // reference at each call.
  getPayAgainCards: (state: State): readonly PocOrderDetail[] =>
    getProfile(state)?.payAgainCards ?? EMPTY_STATE.ARRAY,
  getIsReturningUser,
  getIsReturning: getIsReturningUser,
  getPaidUserCount: poc('paidUserCount'),
  getInfoMessages: (state: State) => state.pocReducer.infoMessages ?? EMPTY_STATE.OBJECT,
  getCurrPolicyStatus: poc('policyStatus'),
  getCurrSessionWidget: poc('sessionWidget'),
  getConfigGroupData,
  getUserUndertakingData: (state: State): string =>
    textOf(getConfigGroupData(state).AppConsentConfig?.userUndertaking),
  getUserConsentForNonLogin: poc('userConsentForNonLogin'),
  getIsUserConsentTaken: poc('isUserConsentTaken'),
  // 0 stands both for no discount and for a profile that hasn't come, so it can't tell whether the
  // profile is there.
  getNextMonthDiscount: (state: State): number => getProfile(state)?.nextMonthDiscount ?? 0,
  getNextMonthOffUsed: (state: State): boolean => getProfile(state)?.nextMonthOffUsed === true,
  getDarkPatternCount: poc('darkPatternCount'),
  getJuicySdkToken: poc('juicySdkToken'),
  getLastShownUserSurveyModal: poc('lastShownUserSurveyModal'),
  getReferalModalTimestamp: poc('referalModalTimestamp'),
  getReferalModalCount: poc('referalModalCount'),
  getTestimonials: poc('testimonials'),
  getNewUserLanding: poc('newUserLanding'),

  // The flow
  getCurrentPaymentFlow: poc('currentPaymentFlow'),
  getPocOnboardingIndex: poc('onboardingIndex'),
  getOnboardingNavigationInProgress: poc('isOnboardingNavigationInProgress'),
  getReplaceNavigationScreen: poc('isNavigationReplaced'),
  /** {} when no earlier payment is repeated or edited. */
  getLastOngoingOrderDetail: (state: State): Partial<PocOrderDetail> =>
    state.pocReducer.lastOngoingOrder ?? EMPTY_STATE.OBJECT,
  getSessionStartTime: poc('sessionStartTime'),
  /** Its category stays what it is, whatever the back end proposes meanwhile. */
  getIsPaymentRunning: poc('isPaymentRunning'),

  // The fee
  getNewPaymentConvChargeData: (state: State) => state.pocReducer.convFee?.pocFee,
  // Undefined while there is no fee answer, which differs from a fee of zero; callers have to
  // handle both.
  getRentProtectFee: (state: State) => state.pocReducer.convFee?.rpFee,
  getConvChargeId: (state: State) => state.pocReducer.convFee?.pocFee?.convChargeId,
  getConvFeeLoader: ({ pocReducer }: State): boolean => pocReducer.loaders.convFee,
  getConvFeeError: ({ pocReducer }: State): unknown => pocReducer.errors.convFee,
  getIsCheckoutConvFee: poc('isCheckoutConvFee'),
  getBeneficiaryLimitLoading: ({ pocReducer }: State): boolean => pocReducer.loaders.beneficiaryLimit,

  // The order
  getPaymentGateway,
  // Also false while no gateway has been set, so false doesn't mean that another one was chosen.
  getIsCashfreePayment: (state: State): boolean => getPaymentGateway(state) === paymentGateway.CASHFREE_SPLIT,
  getKycRequestId: (state: State) => state.pocReducer.kyc?.kycRequestId,
  /** New or returning, as the back end counts. */
  getKycUserType: (state: State) => state.pocReducer.kyc?.userType,
  getIsPayoutDelayed: (state: State): boolean => state.pocReducer.kyc?.payoutDelayed === true,
  // Without an order the ?. ends the whole chain, and the result is false. Once there is an order,
  // its transientData must be there, as it is read without a check.
  getIsTransientDiscApplicable: (state: State): boolean =>
    state.pocReducer.createdOrder?.transientData.isEligibleForTransientDiscount === true,
  getCreatedOrder: poc('createdOrder'),
  getVerifiedOrder: poc('verifiedOrder'),
  getRentProtectOrderId: poc('rentProtectOrderId'),
  getPaymentSdkError: poc('paymentSdkError'),
  getCashbackCard: poc('cashbackCard'),
  // Read without ?., here and in the next selector, so cashbackCard must be an object even when no
  // card is known. Clearing it to null would make both throw.
  getPayCardIssuer: (state: State) => state.pocReducer.cashbackCard.cardIssuer,
  getPayCardNetwork: (state: State) => state.pocReducer.cashbackCard.network,
  getTotalPaidAmount: poc('totalPaidAmount'),
  getPayoutAmount: poc('payoutAmount'),

  // The self-transfer check
  getValidateSelfTransferLoading: (state: State): boolean => getSelfTransfer(state).loading,
  getValidateSelfTransferData: (state: State) => getSelfTransfer(state).data,
  getValidateSelfTransferErrorMessage: (state: State) => getSelfTransfer(state).error,
  // False also while there is no verdict yet. A caller that must not let a payment through too
  // early has to look at the loading flag and the error as well.
  getIsSelfTransferDisabled: (state: State): boolean =>
    getSelfTransfer(state).data?.selfTransferDisabled === true,
};
