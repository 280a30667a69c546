/*
 * Declares the vocabulary of a pay-rent payment: type strings, creators with their payload types,
 * and one object that gathers creators for import. Strings that others listen for stand in a table
 * which the request creators share; the remaining ones are written inline at their creators.
 * Creators made by createWaitingAction name two types, the request's payload and its answer, while
 * plain ones name a payload at most. No state is kept here: an action carries data to whoever
 * handles it, and the clock is read only for the few that need a time.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AccountType } from './accountType';
import { createWaitingAction } from './createWaitingAction';
import type { PocPaymentFlow } from './pocPaymentFlows';
import type {
  AmountPill,
  BeneficiaryLimit,
  CashbackCardDetails,
  CategoryOption,
  CategoryPriority,
  CategoryStatus,
  ConvFeeAnswer,
  ConvFeeRequest,
  CreatedOrder,
  EmiPlansRequest,
  IfscData,
  InfoMessages,
  InitiatePaymentResult,
  InputValue,
  KycAnswer,
  LastTranPayload,
  OrderLimit,
  OrderStatusRequest,
  PayeeRequest,
  PaymentReport,
  PaymentRequest,
  PaymentSdkError,
  PocOrderDetail,
  PocUserProfile,
  PolicyStatus,
  SessionWidget,
  UpiData,
  UserConsent,
  VerificationRequest,
} from './pocTypes';

/**
 * Sets these strings apart from those of other families in the same store: FETCH_EMI_PLANS becomes
 * 'PAY_ON_CREDIT/FETCH_EMI_PLANS'. The survey action below is spelt out in full, so a change here
 * doesn't reach it.
 */
const PREFIX = 'PAY_ON_CREDIT/';

/** What other families and services listen for. */
export const POCActionTypes = {
  // Set-up
  FETCH_PAID_USER_REQ: `${PREFIX}FETCH_PAID_USER_REQ`,
  FETCH_RENT_OPTIONS_REQ: `${PREFIX}FETCH_RENT_OPTIONS_REQ`,
  FETCH_INFO_MESSAGE_REQUEST: `${PREFIX}FETCH_INFO_MESSAGE_REQUEST`,
  FETCH_ORDER_LIMITS_REQ: `${PREFIX}FETCH_ORDER_LIMITS_REQ`,
  FETCH_CURR_POLICY_STATUS: `${PREFIX}FETCH_CURR_POLICY_STATUS`,
  FETCH_POC_USER_PROFILE_REQ: `${PREFIX}FETCH_POC_USER_PROFILE_REQ`,
  FETCH_POC_USER_PROFILE_WITH_DELAY: `${PREFIX}FETCH_POC_USER_PROFILE_WITH_DELAY`,
  FETCH_SUCCESSFUL_PAYMENTS_REQ: `${PREFIX}FETCH_SUCCESSFUL_PAYMENTS_REQ`,
  FETCH_IS_USER_NEW_REQ: `${PREFIX}FETCH_IS_USER_NEW_REQ`,
  FETCH_AMOUNT_PILLS_DATA: `${PREFIX}FETCH_AMOUNT_PILLS_DATA`,
  FETCH_AUTO_CATEGORIZATION_PRIORITY: `${PREFIX}FETCH_AUTO_CATEGORIZATION_PRIORITY`,
  FETCH_CURR_CAT_STATUS: `${PREFIX}FETCH_CURR_CAT_STATUS`,
  FETCH_USER_CONSENT_GIVEN: `${PREFIX}FETCH_USER_CONSENT_GIVEN`,
  UPDATE_USER_CONSENT_GIVEN: `${PREFIX}UPDATE_USER_CONSENT_GIVEN`,

  // Payment
  FETCH_CONV_CHARGE: `${PREFIX}FETCH_CONV_CHARGE`,
  FETCH_KYC_ELIGIBLE_REQ: `${PREFIX}FETCH_KYC_ELIGIBLE_REQ`,
  FETCH_INITIATE_PAYMENT_REQ: `${PREFIX}FETCH_INITIATE_PAYMENT_REQ`,
  VERIFY_PAYMENT_SIGNATURE_REQ: `${PREFIX}VERIFY_PAYMENT_SIGNATURE_REQ`,
  SET_PAYMENT_GATEWAY_DROPOFF_CALL: `${PREFIX}SET_PAYMENT_GATEWAY_DROPOFF_CALL`,
  CHECK_BENEFICIARY_LIMIT_REQ: `${PREFIX}CHECK_BENEFICIARY_LIMIT_REQ`,
  VERIFY_IFSC_REQUEST: `${PREFIX}VERIFY_IFSC_REQUEST`,
  VERIFY_UPI_REQUEST: `${PREFIX}VERIFY_UPI_REQUEST`,
  FETCH_CASHFREE_SESSION: `${PREFIX}FETCH_CASHFREE_SESSION`,
  FETCH_EMI_PLANS: `${PREFIX}FETCH_EMI_PLANS`,
  CHECK_ORDER_STATUS: `${PREFIX}CHECK_ORDER_STATUS`,
  SEND_DATA_TO_GA: `${PREFIX}SEND_DATA_TO_GA`,

  // Loaders
  TRIGGER_POC_LOADER: `${PREFIX}TRIGGER_POC_LOADER`,
  TOGGLE_POC_FS_LOADER: `${PREFIX}TOGGLE_POC_FS_LOADER`,
  TOGGLE_POC_SMALL_LOADER: `${PREFIX}TOGGLE_POC_SMALL_LOADER`,
} as const;

/**
 * The creators below take their request types from the table through this alias, so a listener and
 * a creator can't end up with different strings.
 */
const Types = POCActionTypes;

/** A payment session starts when its form opens, or when an earlier payment is picked. */
const withTime = <Payload>(payload: Payload) => ({ payload, meta: { time: Date.now() } });

// The payment form and its payee

export const updateInputValue = createAction<InputValue>(`${PREFIX}UPDATE_INPUT_VALUE`);
/**
 * A string, not a number, so that leading zeros survive and long numbers aren't rounded. Nothing
 * is checked here: POCSelectors.isValidAccountNumber applies the rule when the number is read.
 */
export const updateAccountNos = createAction<string>(`${PREFIX}UPDATE_ACCOUNT_NOS`);
/**
 * The number typed a second time. POCSelectors.getAreBothAcctNosSame compares the two as exact
 * strings, so '0123' and '123' don't match.
 */
export const updateReEnterAccountNos = createAction<string>(`${PREFIX}UPDATE_RE_ENTER_ACCOUNT_NOS`);

/** The code was edited: another one than before is unverified, whatever status comes with it. {} clears it. */
export const updateIfscData = createAction<Partial<IfscData>>(`${PREFIX}UPDATE_IFSC_DATA`);
/** Puts the code into the form: it may be a saved payee's. `callback` gets the error, or null and the bank. */
export const verfiyIfscReq = createWaitingAction<
  { ifscCode: string; callback?: (error: string | null, ifsc?: IfscData) => void },
  void
>(Types.VERIFY_IFSC_REQUEST);
/** From an answer only while `POCSelectors.getIsIfscAwaited` holds: the payer may have moved on. */
export const verfiyIfscSuccess = createAction<IfscData>(`${PREFIX}VERIFY_IFSC_SUCCESS`);
/**
 * The message may be undefined, so whoever shows it needs a text of its own or has to show none.
 */
export const verfiyIfscFailure = createAction<string | undefined>(`${PREFIX}VERIFY_IFSC_FAILURE`);

/** What is typed into the UPI field. An id that is no longer the checked one is unverified. */
export const updateUpiInputValue = createAction<string>(`${PREFIX}UPDATE_UPI_INPUT_VALUE`);
/** Puts the id into the form, as for a bank's code. */
export const verifyUpiReq = createWaitingAction<{ upiId: string }, void>(Types.VERIFY_UPI_REQUEST);
/** From an answer only while `POCSelectors.getIsUpiAwaited` holds. */
export const verifyUpiSuccess = createAction<UpiData>(`${PREFIX}VERIFY_UPI_SUCCESS`);
/**
 * Unlike the failure of a bank's code, this one carries no message; a listener learns only that
 * the check failed.
 */
export const verifyUpiFailure = createAction(`${PREFIX}VERIFY_UPI_FAILURE`);
export const clearUPIData = createAction(`${PREFIX}CLEAR_UPI_DATA`);

// All four say the same: how the payee is paid.
export const changeAccountType = createAction<boolean>(`${PREFIX}CHANGE_ACCOUNT_TYPE`);
/**
 * The selectors read the choice back from a single boolean, isUpiValid: true gives accountType.upi
 * and false gives accountType.bankTransfer. A third way of paying would need more than that flag.
 */
export const setSelectedAccountType = createAction<AccountType>(`${PREFIX}SET_SELECTED_ACCOUNT_TYPE`);
/**
 * The type alone tells the choice here and in the next action, so code that reacts to a change of
 * payment method has to match these two besides the two with payloads.
 */
export const onboardingSwitchToUpi = createAction(`${PREFIX}ONBOARDING_SWITCH_TO_UPI`);
export const onboardingSwitchToBankAccount = createAction(`${PREFIX}ONBOARDING_SWITCH_TO_BANK_ACCOUNT`);

/**
 * The payload is the new value itself and not a flip, so the sender needn't know what held before.
 */
export const updatePreFilledAmountSelected = createAction<boolean>(
  `${PREFIX}UPDATE_PRE_FILLED_AMOUNT_SELECTED`,
);
export const setSelectedPaymentOption = createAction<CategoryOption>(`${PREFIX}SET_SELECTED_PAYMENT_OPTION`);
export const setTopServices = createAction<readonly CategoryOption[]>(`${PREFIX}SET_TOP_SERVICES`);
/** Closes the list of categories. */
export const resetCategoryModal = createAction(`${PREFIX}RESET_CATEGORY_MODAL`);
/** Clears amount, category, payee and names. */
export const resetPocFormData = createAction(`${PREFIX}RESET_POC_FORM_DATA`);
export const resetPocReducer = createAction(`${PREFIX}RESET_POC_REDUCER`);

// The flow

export const updateOnboardingIndex = createAction<number>(`${PREFIX}UPDATE_ONBOARDING_INDEX`);
export const setOnboardingNavigationInProgress = createAction<boolean>(
  `${PREFIX}SET_ONBOARDING_NAVIGATION_IN_PROGRESS`,
);
export const unsetOnboardingFlow = createAction(`${PREFIX}UNSET_ONBOARDING_FLOW`);
export const setReplaceNavigationScreen = createAction<boolean>(`${PREFIX}SET_REPLACE_NAVIGATION_SCREEN`);
/**
 * The time goes into meta when the action is created, because a reducer has to stay pure and
 * mustn't read the clock. Writing withTime<PocPaymentFlow> only fixes the type of the payload; at
 * run time it is the same function as for the order below.
 */
export const setCurrentPaymentFlow = createAction(
  `${PREFIX}SET_CURRENT_PAYMENT_FLOW`,
  withTime<PocPaymentFlow>,
);
/** The payment that is repeated or edited. {} when there is none. */
export const updateLastOnGoingOrderDetails = createAction(
  `${PREFIX}UPDATE_LAST_ON_GOING_ORDER_DETAILS`,
  withTime<PocOrderDetail | Record<string, never>>,
);
/** A new fee for the card of an earlier payment. */
export const updateLastTransactions = createAction<LastTranPayload>(`${PREFIX}UPDATE_LAST_TRANSACTIONS`);
/** Counts one more showing of the insurance sheet. */
export const setDarkPatternCount = createAction(`${PREFIX}SET_DARK_PATTERN_COUNT`);
export const setJuicySdkToken = createAction<string>(`${PREFIX}SET_JUICY_SDK_TOKEN`);

/** When the payer's survey was last shown, in milliseconds. Of the survey's own family. */
export const setLastShownUserSurveyModal = createAction<number>(
  'POC_SURVEY_ACTIONS/SET_LAST_SHOWN_USER_SURVEY_MODAL',
);

// Set-up: requests and their answers

export const fetchPaidUser = createAction(Types.FETCH_PAID_USER_REQ);
/**
 * The payload is a bare count, not the back end's answer, so the sender has to take the number out
 * first.
 */
export const fetchPaidUserSuccess = createAction<number>(`${PREFIX}FETCH_PAID_USER_SUCCESS`);
export const fetchRentOptions = createAction(Types.FETCH_RENT_OPTIONS_REQ);
export const saveFendlowOptions = createAction<readonly CategoryOption[]>(`${PREFIX}SAVE_FENDLOW_OPTIONS`);
export const fetchInfoMessage = createAction(Types.FETCH_INFO_MESSAGE_REQUEST);
export const fetchInfoMessageSuccess = createAction<InfoMessages>(`${PREFIX}FETCH_INFO_MESSAGE_SUCCESS`);
/**
 * The error is typed unknown, as in the other failures that pass on what was caught. A reader has
 * to narrow it before taking a message from it.
 */
export const fetchInfoMessageFailure = createAction<unknown>(`${PREFIX}FETCH_INFO_MESSAGE_FAILURE`);
/**
 * The first type argument is the payload and the second the answer. The payload is merely some
 * object, so {} is enough when there is nothing to say.
 */
export const fetchOrderLimitsReq = createWaitingAction<object, readonly OrderLimit[]>(
  Types.FETCH_ORDER_LIMITS_REQ,
);
/**
 * Carries the same list type that the request names as its answer. Used-up categories are still in
 * it, marked by isLimitExhausted; the selectors filter them out.
 */
export const fetchOrderLimitsSuccess = createAction<readonly OrderLimit[]>(
  `${PREFIX}FETCH_ORDER_LIMITS_SUCCESS`,
);
/**
 * The answer is void: a waiting caller learns that the request has ended, not what the status is.
 * The status travels in the success action below.
 */
export const fetchCurrPolicyStatus = createWaitingAction<object, void>(Types.FETCH_CURR_POLICY_STATUS);
export const fetchCurrPolicyStatusSuccess = createAction<PolicyStatus>(
  `${PREFIX}FETCH_CURR_POLICY_STATUS_SUCCESS`,
);
/**
 * The answer may be void as well as a profile, so a waiting caller must handle getting nothing
 * before it reads a field.
 */
export const fetchPocUserProfile = createWaitingAction<object, PocUserProfile | void>(
  Types.FETCH_POC_USER_PROFILE_REQ,
);
/**
 * It has a type of its own, so a listener for the plain profile request isn't set off by it. It is
 * also a plain action and names no answer to wait for.
 */
export const fetchPocUserProfileWithDelay = createAction(Types.FETCH_POC_USER_PROFILE_WITH_DELAY);
export const fetchPOCUserProfileSuccess = createAction<PocUserProfile>(
  `${PREFIX}FETCH_POC_USER_PROFILE_SUCCESS`,
);
export const fetchPOCUserProfileFailure = createAction<unknown>(`${PREFIX}FETCH_POC_USER_PROFILE_FAILURE`);
/** The add-on that the profile's answer has chosen for this session. */
export const setCurrSessionWidget = createAction<SessionWidget>(`${PREFIX}SET_CURR_SESSION_WIDGET`);
export const saveInsuranceCheckBox = createAction<boolean>(`${PREFIX}SAVE_INSURANCE_CHECK_BOX`);
/** `cb` gets whether the jackpot may be shown. */
export const fetchSuccessfulPayments = createAction<
  { type?: string; cb?: (showJackpot?: boolean) => void } | undefined
>(Types.FETCH_SUCCESSFUL_PAYMENTS_REQ);
export const fetchIsUserNew = createAction(Types.FETCH_IS_USER_NEW_REQ);
/**
 * Unlike the request above, which carries nothing, this needs a definite true or false; an unknown
 * answer can't be expressed and shouldn't be sent as either.
 */
export const fetchIsUserNewSuccess = createAction<boolean>(`${PREFIX}FETCH_IS_USER_NEW_SUCCESS`);
export const fetchAmountPillsData = createAction(Types.FETCH_AMOUNT_PILLS_DATA);
export const saveAmountPillsData = createAction<readonly AmountPill[]>(`${PREFIX}SAVE_AMOUNT_PILLS_DATA`);
export const fetchAutoCategorizationPriority = createAction(Types.FETCH_AUTO_CATEGORIZATION_PRIORITY);
export const saveAutoCategorizationPriority = createAction<CategoryPriority>(
  `${PREFIX}SAVE_AUTO_CATEGORIZATION_PRIORITY`,
);
/**
 * Takes a list even when a single category is meant, so one option has to be wrapped: [option].
 */
export const setAutoCateogrizedCategory = createAction<readonly CategoryOption[]>(
  `${PREFIX}SET_AUTO_CATEGORIZED_CATEGORY`,
);
/**
 * The undefined in the type lets the creator be called with no argument at all. A listener
 * therefore has to handle a missing number, and 0 isn't the same as missing.
 */
export const fetchCurrCatStatus = createAction<number | undefined>(Types.FETCH_CURR_CAT_STATUS);
export const fetchCurrCatSuccess = createAction<CategoryStatus>(`${PREFIX}FETCH_CURR_CAT_SUCCESS`);

// Consent

export const fetchUserConsentGiven = createAction(Types.FETCH_USER_CONSENT_GIVEN);
/** Consent of somebody who isn't logged in yet: it waits for the login. */
export const saveUserConsentForNonLogin = createAction<UserConsent>(
  `${PREFIX}SAVE_USER_CONSENT_FOR_NON_LOGIN`,
);
/** The consent given before the login has gone to the back end, and isn't sent again. */
export const setIsUserConsentNonLogin = createAction(`${PREFIX}SET_IS_USER_CONSENT_NON_LOGIN`);
/**
 * Its type stands in the shared table because it asks for work that others listen for. The action
 * after it has an inline string and takes a payload of unknown shape, so the two can't be swapped.
 */
export const updateIsUserConsentGiven = createAction<UserConsent>(Types.UPDATE_USER_CONSENT_GIVEN);
export const setIsUserConsentGiven = createAction<unknown>(`${PREFIX}SET_IS_USER_CONSENT_GIVEN`);

// The fee

export const fetchConvFee = createWaitingAction<ConvFeeRequest, ConvFeeAnswer>(Types.FETCH_CONV_CHARGE);
/**
 * The fee travels in the same type that fetchConvFee names as its answer, so the store and a
 * waiting caller can work from one value.
 */
export const fetchConvFeeSuccessNewPaymentFlow = createAction<ConvFeeAnswer>(
  `${PREFIX}FETCH_CONV_FEE_SUCCESS_NEW_PAYMENT_FLOW`,
);
export const fetchConvFeeFailure = createAction<unknown>(`${PREFIX}FETCH_CONV_FEE_FAILURE`);
/** The last fee is that of a card in the checkout … */
export const setCheckeoutConvFee = createAction(`${PREFIX}SET_CHECKOUT_CONV_FEE`);
/** … which the payer has left: the fee from before is back. */
export const resetCheckeoutConvFee = createAction(`${PREFIX}RESET_CHECKOUT_CONV_FEE`);
/** Forgets what repeating the earlier payments costs. */
export const resetAllCardRecentConvFee = createAction(`${PREFIX}RESET_ALL_CARD_RECENT_CONV_FEE`);

// The order

/** Who takes the payment: a code of `paymentGateway`, from the document check's answer. */
export const setPaymentGateway = createAction<string | undefined>(`${PREFIX}SET_PAYMENT_GATEWAY`);
/**
 * A waiting caller gets a single flag. The fuller KycAnswer goes through the success action below,
 * so anything else from the check has to be read from there.
 */
export const fetchKYCReq = createWaitingAction<PaymentRequest, { isKycVerified: boolean }>(
  Types.FETCH_KYC_ELIGIBLE_REQ,
);
export const fetchKYCSuccess = createAction<KycAnswer>(`${PREFIX}FETCH_KYC_SUCCESS`);
/**
 * The payload type is the literal false, so fetchKYCFailure(false) is the only call that compiles:
 * neither true nor an error object can be passed.
 */
export const fetchKYCFailure = createAction<false>(`${PREFIX}FETCH_KYC_FAILURE`);
/** Creates the order. */
export const initiatePayment = createWaitingAction<PaymentRequest, InitiatePaymentResult>(
  Types.FETCH_INITIATE_PAYMENT_REQ,
);
/**
 * CreatedOrder is a different type from the InitiatePaymentResult that a waiting caller of
 * initiatePayment gets, so the one can't simply be passed on as the other.
 */
export const fetchIntiatePaymentSuccess = createAction<CreatedOrder>(
  `${PREFIX}FETCH_INITIATE_PAYMENT_SUCCESS`,
);
export const fetchIntiatePaymentFailure = createAction<unknown>(`${PREFIX}FETCH_INITIATE_PAYMENT_FAILURE`);
/**
 * Takes the very type that initiatePayment names as its answer, so a caller that has waited for it
 * can hand the result on unchanged.
 */
export const saveConsumeInitiatePayload = createAction<InitiatePaymentResult>(
  `${PREFIX}SAVE_CONSUME_INITIATE_PAYLOAD`,
);
/**
 * The id may be absent, a number or a string. Compare ids only after bringing them to one type,
 * since 42 === '42' is false.
 */
export const saveOrderEntityId = createAction<{ orderId?: number | string }>(`${PREFIX}SAVE_ORDER_ENTITY_ID`);
/**
 * An answer isn't yet a verified payment: a request can end normally with isVerified false, so the
 * caller must look at the flag and not only at whether the wait succeeded.
 */
export const fetchPaymentSignatureReq = createWaitingAction<VerificationRequest, { isVerified: boolean }>(
  Types.VERIFY_PAYMENT_SIGNATURE_REQ,
);
/**
 * The fields are of unknown type and no key is promised, so each one needs a check before it is
 * used.
 */
export const fetchPaymentSignatureSuccess = createAction<Readonly<Record<string, unknown>>>(
  `${PREFIX}FETCH_PAYMENT_SIGNATURE_SUCCESS`,
);
export const fetchPaymentSignatureFailure = createAction<unknown>(`${PREFIX}FETCH_PAYMENT_SIGNATURE_FAILURE`);
/**
 * The key is required but may be null, so having no such order must be said outright: {
 * rentProtectOrderId: null }. Leaving the key out doesn't compile.
 */
export const saveRentProtectOrderId = createAction<{ rentProtectOrderId: number | string | null }>(
  `${PREFIX}SAVE_RENT_PROTECT_ORDER_ID`,
);
export const setIsRentPaid = createAction<boolean>(`${PREFIX}SET_IS_RENT_PAID`);
export const checkBeneficiaryLimitReq = createWaitingAction<PayeeRequest, BeneficiaryLimit>(
  Types.CHECK_BENEFICIARY_LIMIT_REQ,
);
/**
 * Neither this nor the failure carries anything. The BeneficiaryLimit is the answer to whoever
 * waits for the request above, and can't be read from these two.
 */
export const checkBeneficiaryLimitSuccess = createAction(`${PREFIX}CHECK_BENEFICIARY_LIMIT_SUCCESS`);
export const checkBeneficiaryLimitFailure = createAction(`${PREFIX}CHECK_BENEFICIARY_LIMIT_FAILURE`);
/**
 * Both the payload and cb may be missing, so a listener has to write payload?.cb?.() or the like;
 * a plain payload.cb would throw for a call without arguments.
 */
export const setPOCGatewayDropoffCall = createAction<{ cb?: () => void } | undefined>(
  Types.SET_PAYMENT_GATEWAY_DROPOFF_CALL,
);
export const savePaymentSdkError = createAction<PaymentSdkError>(`${PREFIX}SAVE_PAYMENT_SDK_ERROR`);
export const saveCashbackCardDetails = createAction<CashbackCardDetails>(
  `${PREFIX}SAVE_CASHBACK_CARD_DETAILS`,
);
/**
 * No order or amount comes with the request, so its listener has to find what it needs elsewhere,
 * and that must be in place before this is dispatched.
 */
export const fetchCashfreeSession = createAction(Types.FETCH_CASHFREE_SESSION);
/**
 * The answer is typed unknown, so a caller that waits for the plans has to check their shape
 * before using them.
 */
export const fetchEMIPlans = createWaitingAction<EmiPlansRequest, unknown>(Types.FETCH_EMI_PLANS);
/**
 * A plain action with no answer type, unlike the waiting requests around it: whoever dispatches it
 * can't count on a result from the dispatch.
 */
export const checkOrderStatus = createAction<OrderStatusRequest>(Types.CHECK_ORDER_STATUS);
export const sendDataToGA = createAction<PaymentReport>(Types.SEND_DATA_TO_GA);

// Loaders

export const togglePOCLoader = createAction<boolean>(Types.TRIGGER_POC_LOADER);
/**
 * Despite the name, the boolean is the wanted state and not a flip. The three loaders have
 * separate types, so true sent for one has to be followed by false for that same one.
 */
export const togglePOCFullScreenLoader = createAction<boolean>(Types.TOGGLE_POC_FS_LOADER);
export const togglePOCSmallLoader = createAction<boolean>(Types.TOGGLE_POC_SMALL_LOADER);

/**
 * Gathers creators under one name for callers that don't import them singly. A new creator has to
 * be added by hand to be reachable here; setLastShownUserSurveyModal, for one, is imported by its
 * own name.
 */
export const POCActions = {
  updateInputValue,
  updateAccountNos,
  updateReEnterAccountNos,
  updateIfscData,
  verfiyIfscReq,
  verfiyIfscSuccess,
  verfiyIfscFailure,
  updateUpiInputValue,
  verifyUpiReq,
  verifyUpiSuccess,
  verifyUpiFailure,
  clearUPIData,
  changeAccountType,
  setSelectedAccountType,
  onboardingSwitchToUpi,
  onboardingSwitchToBankAccount,
  updatePreFilledAmountSelected,
  setSelectedPaymentOption,
  setTopServices,
  resetCategoryModal,
  resetPocFormData,
  resetPocReducer,
  updateOnboardingIndex,
  setOnboardingNavigationInProgress,
  unsetOnboardingFlow,
  setReplaceNavigationScreen,
  setCurrentPaymentFlow,
  updateLastOnGoingOrderDetails,
  updateLastTransactions,
  setDarkPatternCount,
  setJuicySdkToken,
  fetchPaidUser,
  fetchPaidUserSuccess,
  fetchRentOptions,
  saveFendlowOptions,
  fetchInfoMessage,
  fetchInfoMessageSuccess,
  fetchInfoMessageFailure,
  fetchOrderLimitsReq,
  fetchOrderLimitsSuccess,
  fetchCurrPolicyStatus,
  fetchCurrPolicyStatusSuccess,
  fetchPocUserProfile,
  fetchPocUserProfileWithDelay,
  fetchPOCUserProfileSuccess,
  fetchPOCUserProfileFailure,
  setCurrSessionWidget,
  saveInsuranceCheckBox,
  fetchSuccessfulPayments,
  fetchIsUserNew,
  fetchIsUserNewSuccess,
  fetchAmountPillsData,
  saveAmountPillsData,
  fetchAutoCategorizationPriority,
  saveAutoCategorizationPriority,
  setAutoCateogrizedCategory,
  fetchCurrCatStatus,
  fetchCurrCatSuccess,
  fetchUserConsentGiven,
  saveUserConsentForNonLogin,
  setIsUserConsentNonLogin,
  updateIsUserConsentGiven,
  setIsUserConsentGiven,
  fetchConvFee,
  fetchConvFeeSuccessNewPaymentFlow,
  fetchConvFeeFailure,
  setCheckeoutConvFee,
  resetCheckeoutConvFee,
  resetAllCardRecentConvFee,
  setPaymentGateway,
  fetchKYCReq,
  fetchKYCSuccess,
  fetchKYCFailure,
  initiatePayment,
  fetchIntiatePaymentSuccess,
  fetchIntiatePaymentFailure,
  saveConsumeInitiatePayload,
  saveOrderEntityId,
  fetchPaymentSignatureReq,
  fetchPaymentSignatureSuccess,
  fetchPaymentSignatureFailure,
  saveRentProtectOrderId,
  setIsRentPaid,
  checkBeneficiaryLimitReq,
  checkBeneficiaryLimitSuccess,
  checkBeneficiaryLimitFailure,
  setPOCGatewayDropoffCall,
  savePaymentSdkError,
  saveCashbackCardDetails,
  fetchCashfreeSession,
  fetchEMIPlans,
  checkOrderStatus,
  sendDataToGA,
  togglePOCLoader,
  togglePOCFullScreenLoader,
  togglePOCSmallLoader,
};
