/*
 * Holds the working state of paying rent and computes its next value from the form's, the back
 * end's and the configuration's actions. The handlers in answers do the work, and keepLoaders
 * wraps them to keep the loaders beside them. Small helpers keep the rules that several handlers
 * share: a category is chosen again after a reset, a verdict belongs to the text that it was given
 * for, and the form's fee outlasts a checkout. Only the listed keys are stored; a check that was
 * pending comes back as not begun.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { keepLoaders } from '@tavreno/common/frame/network/requestStatus';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { reqStatus, type RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { accountType } from './accountType';
import { inComponentKeys, type FormComponent } from './formComponents';
import { OffersActions } from './OffersActions';
import { POCActions, setLastShownUserSurveyModal } from './POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from './pocPaymentFlows';
import type {
  AmountPill,
  CashbackCardDetails,
  CategoryOption,
  CategoryPriority,
  CategoryStatus,
  ConvFeeAnswer,
  IfscData,
  InfoMessages,
  InitiatePaymentResult,
  KycAnswer,
  OrderLimit,
  PaymentSdkError,
  PocOrderDetail,
  PocUserProfile,
  PolicyStatus,
  SessionWidget,
  UpiData,
  UserConsent,
} from './pocTypes';
import { updateLastTransactions } from './updateLastTransactions';

/**
 * The sender of the text judges it: the reducer stores isValid as it comes and doesn't compare it
 * with the value.
 */
interface FormText {
  readonly value: string;
  readonly isValid: boolean;
}

/**
 * Each name needs an entry in loaders and in errors, so a new one has to be added to
 * initialPocState too, and to the table for keepLoaders if its loader is to move.
 */
type PocRequest = 'offers' | 'profile' | 'convFee' | 'beneficiaryLimit' | 'order';

export interface PocState {
  // The payment form
  components: Readonly<Record<FormComponent, FormText>>;
  accountNumber: string;
  /**
   * Kept as typed, also when it differs from accountNumber: the selectors compare the two.
   */
  reEnterAcctNos: string;
  ifscDetails: IfscData;
  /** The id that was last asked about. */
  upiDetails: UpiData;
  /** What stands in the UPI field: perhaps only half an id. */
  upiInputValue: string;
  /** The payee is paid to a UPI id, not to a bank account. */
  isUpiValid: boolean;
  isPreFilledAmountSelected: boolean;

  // Categories
  fendlowOptions: readonly CategoryOption[];
  topServices: readonly CategoryOption[];
  /**
   * A copy of an entry of fendlowOptions, not a reference by id, which is why withCategory renews
   * it when a new catalogue comes.
   */
  rentTypeItem: CategoryOption | null;
  /**
   * Written by the profile and by the limits' own request. The later answer replaces the whole
   * list, so a category that it doesn't name has no limit any more.
   */
  orderLimits: readonly OrderLimit[];
  autoCategorization: CategoryPriority | null;
  currCatStatus: CategoryStatus | null;
  amountPills: readonly AmountPill[];

  // The payer
  profile: PocUserProfile | null;
  /** Of the profile, for the next start. */
  isRentPaidPreviously: boolean;
  /**
   * Not in initialPocState: undefined means that no count has come yet, which is different from 0.
   */
  paidUserCount?: number;
  infoMessages: InfoMessages | null;
  policyStatus: PolicyStatus | null;
  sessionWidget: SessionWidget | null;
  isInsuranceCheckobox: boolean;
  /**
   * Waits here, also over a restart, until it has been sent; null means that nothing waits.
   */
  userConsentForNonLogin: UserConsent | null;
  isUserConsentTaken: boolean;

  // The payment
  currentPaymentFlow: PocPaymentFlow;
  onboardingIndex: number;
  isOnboardingNavigationInProgress: boolean;
  isNavigationReplaced: boolean;
  lastOngoingOrder: PocOrderDetail | null;
  sessionStartTime: number | null;
  paymentGateway?: string;
  convFee: ConvFeeAnswer | null;
  /** The form's fee, while `convFee` is that of a card in the checkout. */
  convFeeBeforeCheckout: ConvFeeAnswer | null;
  /**
   * Survives a further quote in the checkout, while a quote for the form sets it back to false.
   */
  isCheckoutConvFee: boolean;
  kyc: KycAnswer | null;
  createdOrder: InitiatePaymentResult | null;
  /** An order is with the gateway, or was declined and may be tried again. */
  isPaymentRunning: boolean;
  /**
   * Taken from the answer, while payoutAmount is the rent of the request: 25249.5 and 25000 leave
   * 249.5 for what comes on top.
   */
  totalPaidAmount: number;
  payoutAmount: number;
  verifiedOrder: Readonly<Record<string, unknown>> | null;
  rentProtectOrderId: number | string | null;
  cashbackCard: CashbackCardDetails;
  paymentSdkError: PaymentSdkError | null;

  // Offers
  offers: readonly unknown[];
  myRewardsOffers: readonly unknown[];

  /**
   * No handler in answers writes these; they follow from the table that keepLoaders gets.
   */
  loaders: Readonly<Record<PocRequest, boolean>>;
  /**
   * The handlers in answers write only 'infoMessages' and 'verification', the two names that have
   * no loader.
   */
  errors: Readonly<Record<PocRequest | 'infoMessages' | 'verification', unknown>>;

  // Counters and tokens
  darkPatternCount: number;
  juicySdkToken: string;
  lastShownUserSurveyModal: number | null;
  referalModalTimestamp: number | null;
  referalModalCount: number;

  // The page of newcomers
  testimonials: readonly unknown[];
  newUserLanding: unknown;

  // Phones have these in their records. Nothing writes them now.
  devMenuEnable: boolean;
  isPocRevampV2: boolean;
  isCheckboxRetained: boolean;
  draftCardhideList: readonly unknown[];
}

/** Without arguments the empty record. */
export const initialIfscData = (status: RequestStatus = reqStatus.init, code = ''): IfscData => ({
  code,
  address: '',
  status,
});

/**
 * New records are laid over this one, so a field that an answer leaves out is empty and isn't
 * inherited from the id before.
 */
const NO_UPI: UpiData = { upiId: '', upiName: '', status: reqStatus.init, isBypass: false };
const NO_TEXT: FormText = { value: '', isValid: false };

/**
 * What resetPocFormData puts back. A value that belongs to a single form has to stand here, or it
 * would pass into the next one. The two paid amounts are left out, so they can be read after the
 * reset. With satisfies the keys are checked against PocState while the exact types stay.
 */
const emptyForm = {
  components: {
    [inComponentKeys.landlordName]: NO_TEXT,
    [inComponentKeys.tenantName]: NO_TEXT,
    [inComponentKeys.kycName]: NO_TEXT,
    [inComponentKeys.amount]: NO_TEXT,
  },
  accountNumber: '',
  reEnterAcctNos: '',
  ifscDetails: initialIfscData(),
  upiDetails: NO_UPI,
  upiInputValue: '',
  isUpiValid: false,
  isPreFilledAmountSelected: false,
  rentTypeItem: null,
  convFee: null,
  convFeeBeforeCheckout: null,
  isCheckoutConvFee: false,
  isPaymentRunning: false,
} satisfies Partial<PocState>;

/**
 * The state at the first start and after resetPocReducer. The steps of the onboarding count from
 * 1, and unsetOnboardingFlow takes that number from here.
 */
export const initialPocState: PocState = {
  ...emptyForm,
  fendlowOptions: [],
  topServices: [],
  orderLimits: [],
  autoCategorization: null,
  currCatStatus: null,
  amountPills: [],
  profile: null,
  isRentPaidPreviously: false,
  infoMessages: null,
  policyStatus: null,
  sessionWidget: null,
  isInsuranceCheckobox: false,
  userConsentForNonLogin: null,
  isUserConsentTaken: false,
  currentPaymentFlow: pocPaymentFlows.PAYMENT_FORM,
  onboardingIndex: 1,
  isOnboardingNavigationInProgress: false,
  isNavigationReplaced: false,
  lastOngoingOrder: null,
  sessionStartTime: null,
  kyc: null,
  createdOrder: null,
  totalPaidAmount: 0,
  payoutAmount: 0,
  verifiedOrder: null,
  rentProtectOrderId: null,
  cashbackCard: {},
  paymentSdkError: null,
  offers: [],
  myRewardsOffers: [],
  loaders: {
    offers: false,
    profile: false,
    convFee: false,
    beneficiaryLimit: false,
    order: false,
  },
  errors: {
    offers: null,
    profile: null,
    infoMessages: null,
    convFee: null,
    beneficiaryLimit: null,
    order: null,
    verification: null,
  },
  darkPatternCount: 0,
  juicySdkToken: '',
  lastShownUserSurveyModal: null,
  referalModalTimestamp: null,
  referalModalCount: 0,
  testimonials: [],
  newUserLanding: null,
  devMenuEnable: false,
  isPocRevampV2: false,
  isCheckboxRetained: false,
  draftCardhideList: [],
};

/** The payer always has a category: the chosen one as the catalogue tells it now, else the first popular one. */
const withCategory = (state: PocState): PocState => {
  const { fendlowOptions: options, rentTypeItem: chosen } = state;
  // With 3, a popular 2 and 1 in the catalogue, no choice gives 2, and a choice of 1 gives the
  // catalogue's own 1. A choice that the catalogue lacks is kept as it was; no choice and no
  // catalogue give null.
  const rentTypeItem = isEmpty(chosen)
    ? (options.find(({ popular }) => popular) ?? options[0] ?? null)
    : (options.find(({ id }) => id === chosen?.id) ?? chosen);
  return { ...state, rentTypeItem };
};

/**
 * Called without an error it clears the one under that name; the other names keep theirs.
 */
const withError = (state: PocState, name: keyof PocState['errors'], error: unknown = null): PocState => ({
  ...state,
  errors: { ...state.errors, [name]: error },
});

/** A verdict holds for the code that it was given for: an edited code has none, and waits for none. */
const editIfsc = (before: IfscData, { code = '', status }: Partial<IfscData>): IfscData => {
  // An error is the one status that an edit may bring along, and it counts even for an unchanged
  // code. Other statuses are ignored, so a caller can't declare a code verified by editing it.
  if (status === reqStatus.error) return initialIfscData(status, code);
  // The same code returns the old record itself, with its address and a check that may be running.
  // 'HDFC0000002' after 'HDFC0000001' gets an empty address and 'init'. An edit without a code is
  // one to the empty text.
  return code === before.code ? before : initialIfscData(reqStatus.init, code);
};

/**
 * The one field that the two helpers below need, so they serve bank and UPI records alike and hand
 * back the type that they were given.
 */
interface Checked {
  readonly status: RequestStatus;
}

/** The failure may be that of a code which has been edited since. */
const failPending = <Data extends Checked>(data: Data): Data =>
  data.status === reqStatus.pending ? { ...data, status: reqStatus.error } : data;

/** A check that the app's end cut short is not under way any more. */
const withoutPending = <Data extends Checked>(data: Data): Data =>
  data.status === reqStatus.pending ? { ...data, status: reqStatus.init } : data;

/**
 * A reducer must give the same result for the same action, so it can't ask the clock: the time has
 * to come in the action's meta.
 */
const timeOf = (meta: unknown): number => (meta as { time: number }).time;

/**
 * Without a profile there are no cards to change; the state comes back as the same object, so
 * nothing that watches it is stirred.
 */
const withCards = (
  state: PocState,
  change: (cards: readonly PocOrderDetail[]) => readonly PocOrderDetail[],
): PocState =>
  state.profile
    ? { ...state, profile: { ...state.profile, payAgainCards: change(state.profile.payAgainCards) } }
    : state;

/**
 * '25,000' gives 25000 and '1,25,000' gives 125000, as each comma is removed. A missing value, an
 * empty text and one that is no number give 0, so NaN never reaches the state.
 */
const amountOf = (value: unknown): number => Number(String(value ?? '').replace(/,/g, '')) || 0;

/**
 * Each handler copies only the branch that it changes. The others keep their identity, which lets
 * a selector return its former result: a new amount leaves ifscDetails the same object.
 */
const answers = createImmutableReducer<PocState>(initialPocState, (on) => {
  // The payment form
  on(POCActions.updateInputValue, (state, { component, value, isValid }) => ({
    ...state,
    components: { ...state.components, [component]: { value, isValid } },
  }));
  on(POCActions.updateAccountNos, (state, accountNumber) => ({ ...state, accountNumber }));
  on(POCActions.updateReEnterAccountNos, (state, reEnterAcctNos) => ({ ...state, reEnterAcctNos }));
  on(POCActions.updatePreFilledAmountSelected, (state, isPreFilledAmountSelected) => ({
    ...state,
    isPreFilledAmountSelected,
  }));
  // The category has to be found after the form is emptied: emptyForm sets it to null, and the
  // catalogue, which stays, supplies the next one.
  on(POCActions.resetPocFormData, (state) => withCategory({ ...state, ...emptyForm }));

  on(POCActions.updateIfscData, (state, edited) => ({
    ...state,
    ifscDetails: editIfsc(state.ifscDetails, edited),
  }));
  // Empties the address at once, so the bank of an earlier code doesn't stand beside the one under
  // check.
  on(POCActions.verfiyIfscReq, (state, { ifscCode }) => ({
    ...state,
    ifscDetails: initialIfscData(reqStatus.pending, ifscCode),
  }));
  // Takes over the answer's record as it is, code included, whereas a failure changes only a
  // record that is still pending.
  on(POCActions.verfiyIfscSuccess, (state, ifscDetails) => ({ ...state, ifscDetails }));
  on(POCActions.verfiyIfscFailure, (state) => ({
    ...state,
    ifscDetails: failPending(state.ifscDetails),
  }));

  // Text that equals the checked id keeps its record, even while the check runs; other text drops
  // it. Going from 'meera@okbank' to 'meera@ok' and back doesn't restore the verdict, because the
  // id went with it.
  on(POCActions.updateUpiInputValue, (state, upiInputValue) => ({
    ...state,
    upiInputValue,
    upiDetails: upiInputValue === state.upiDetails.upiId ? state.upiDetails : NO_UPI,
  }));
  // Field and record get the same id, so a later updateUpiInputValue with that text finds its
  // match and leaves the check pending.
  on(POCActions.verifyUpiReq, (state, { upiId }) => ({
    ...state,
    upiInputValue: upiId,
    upiDetails: { ...NO_UPI, upiId, status: reqStatus.pending },
  }));
  // The field follows the id of the answer, which keeps the two equal; otherwise the next
  // keystroke check would compare with another id.
  on(POCActions.verifyUpiSuccess, (state, upi) => ({
    ...state,
    upiInputValue: upi.upiId,
    upiDetails: { ...NO_UPI, ...upi },
  }));
  on(POCActions.verifyUpiFailure, (state) => ({
    ...state,
    upiDetails: failPending(state.upiDetails),
  }));
  on(POCActions.clearUPIData, (state) => ({ ...state, upiInputValue: '', upiDetails: NO_UPI }));

  on(POCActions.changeAccountType, (state, isUpiValid) => ({ ...state, isUpiValid }));
  // Only 'UPI' turns the flag on; another type means a bank account. This action and the three
  // around it share one flag, so they can't disagree about the kind of payee.
  on(POCActions.setSelectedAccountType, (state, type) => ({
    ...state,
    isUpiValid: type === accountType.upi,
  }));
  on(POCActions.onboardingSwitchToUpi, (state) => ({ ...state, isUpiValid: true }));
  on(POCActions.onboardingSwitchToBankAccount, (state) => ({ ...state, isUpiValid: false }));

  // Categories
  on([POCActions.saveFendlowOptions, POCActions.setAutoCateogrizedCategory], (state, fendlowOptions) =>
    withCategory({ ...state, fendlowOptions }),
  );
  on(POCActions.setTopServices, (state, topServices) => ({ ...state, topServices }));
  on(POCActions.setSelectedPaymentOption, (state, rentTypeItem) => ({ ...state, rentTypeItem }));
  on(POCActions.fetchOrderLimitsSuccess, (state, orderLimits) => ({ ...state, orderLimits }));
  on(POCActions.saveAutoCategorizationPriority, (state, autoCategorization) => ({
    ...state,
    autoCategorization,
  }));
  // Clears the answer when the next one is asked for, so the old status isn't read in the
  // meantime.
  on(POCActions.fetchCurrCatStatus, (state) => ({ ...state, currCatStatus: null }));
  on(POCActions.fetchCurrCatSuccess, (state, currCatStatus) => ({ ...state, currCatStatus }));
  on(POCActions.saveAmountPillsData, (state, amountPills) => ({ ...state, amountPills }));

  // The payer
  on(POCActions.fetchPOCUserProfileSuccess, (state, profile) => ({
    ...state,
    profile,
    orderLimits: profile.userOrderLimits,
    isRentPaidPreviously: profile.isReturningUser,
  }));
  // The second source of this flag beside the profile, with the sense turned round: a user who
  // isn't new has paid before.
  on(POCActions.fetchIsUserNewSuccess, (state, isNew) => ({ ...state, isRentPaidPreviously: !isNew }));
  on(POCActions.fetchPaidUserSuccess, (state, paidUserCount) => ({ ...state, paidUserCount }));
  on(POCActions.fetchInfoMessageSuccess, (state, infoMessages) => ({
    ...withError(state, 'infoMessages'),
    infoMessages,
  }));
  on(POCActions.fetchInfoMessageFailure, (state, error) => withError(state, 'infoMessages', error));
  on(POCActions.fetchCurrPolicyStatusSuccess, (state, policyStatus) => ({ ...state, policyStatus }));
  on(POCActions.setCurrSessionWidget, (state, sessionWidget) => ({ ...state, sessionWidget }));
  on(POCActions.saveInsuranceCheckBox, (state, isInsuranceCheckobox) => ({ ...state, isInsuranceCheckobox }));
  on(POCActions.saveUserConsentForNonLogin, (state, userConsentForNonLogin) => ({
    ...state,
    userConsentForNonLogin,
  }));
  // Stores nothing, whatever its name suggests: it empties the remembered consent once that has
  // been sent.
  on(POCActions.setIsUserConsentNonLogin, (state) => ({ ...state, userConsentForNonLogin: null }));
  // A missing payload becomes false, as the state holds a plain boolean.
  on(POCActions.setIsUserConsentGiven, (state, given) => ({ ...state, isUserConsentTaken: Boolean(given) }));

  // The flow
  on(POCActions.updateOnboardingIndex, (state, onboardingIndex) => ({ ...state, onboardingIndex }));
  on(POCActions.setOnboardingNavigationInProgress, (state, isOnboardingNavigationInProgress) => ({
    ...state,
    isOnboardingNavigationInProgress,
  }));
  // Leaves the onboarding as a whole: the step, the navigation flag and the flow go back together,
  // while the session's start time stays.
  on(POCActions.unsetOnboardingFlow, (state) => ({
    ...state,
    onboardingIndex: initialPocState.onboardingIndex,
    isOnboardingNavigationInProgress: false,
    currentPaymentFlow: pocPaymentFlows.PAYMENT_FORM,
  }));
  on(POCActions.setReplaceNavigationScreen, (state, isNavigationReplaced) => ({
    ...state,
    isNavigationReplaced,
  }));
  // Starts the session's time again with each call, also when the flow is the same as before.
  on(POCActions.setCurrentPaymentFlow, (state, currentPaymentFlow, { meta }) => ({
    ...state,
    currentPaymentFlow,
    sessionStartTime: timeOf(meta),
  }));
  // An empty order forgets the one that was going on but keeps the start time; a real order sets
  // both.
  on(POCActions.updateLastOnGoingOrderDetails, (state, order, { meta }) => ({
    ...state,
    lastOngoingOrder: isEmpty(order) ? null : (order as PocOrderDetail),
    sessionStartTime: isEmpty(order) ? state.sessionStartTime : timeOf(meta),
  }));

  // Fees
  on(POCActions.fetchConvFee, (state, { fromCheckoutScreen }) => ({
    ...state,
    convFeeBeforeCheckout: fromCheckoutScreen ? (state.convFeeBeforeCheckout ?? state.convFee) : null,
    isCheckoutConvFee: Boolean(fromCheckoutScreen) && state.isCheckoutConvFee,
  }));
  // Overwrites the form's fee also in the checkout, so fetchConvFee has to come first and put that
  // fee aside. With 100 for the form, then 150 and 180 for two cards, 180 stands here and 100 is
  // still aside, because only the first quote of a checkout fills the place.
  on(POCActions.fetchConvFeeSuccessNewPaymentFlow, (state, convFee) => ({ ...state, convFee }));
  // An older fee may be that of another amount: nobody pays with it.
  on(POCActions.fetchConvFeeFailure, (state) => ({ ...state, convFee: null }));
  on(POCActions.setCheckeoutConvFee, (state) => ({ ...state, isCheckoutConvFee: true }));
  // Brings the form's fee back even if the card's quote failed and left null. With nothing put
  // aside the current fee stays, so a second reset in a row changes nothing.
  on(POCActions.resetCheckeoutConvFee, (state) => ({
    ...state,
    convFee: state.convFeeBeforeCheckout ?? state.convFee,
    convFeeBeforeCheckout: null,
    isCheckoutConvFee: false,
  }));

  // Earlier payments
  on(POCActions.updateLastTransactions, (state, payload) =>
    withCards(state, (cards) => updateLastTransactions(cards, payload)),
  );
  // Makes a new object for each card, also for one without fees, so the list counts as changed
  // after each call.
  on(POCActions.resetAllCardRecentConvFee, (state) =>
    withCards(state, (cards) =>
      cards.map((card) => ({ ...card, recentConvFees: null, rentProtectFee: null })),
    ),
  );

  // The order
  on(POCActions.setPaymentGateway, (state, paymentGateway) => ({ ...state, paymentGateway }));
  on(POCActions.fetchKYCSuccess, (state, kyc) => ({ ...state, kyc }));
  // Removes an earlier answer as well, so its request id can't be used after a failed attempt.
  on(POCActions.fetchKYCFailure, (state) => ({ ...state, kyc: null }));
  // The rent comes from the request, where it is text and may hold commas, hence amountOf; the
  // total is already a number in the answer.
  on(POCActions.fetchIntiatePaymentSuccess, (state, { reqBody, response }) => ({
    ...state,
    isPaymentRunning: true,
    totalPaidAmount: response.amount,
    payoutAmount: amountOf(reqBody.rentInformation?.amount),
  }));
  // Without an order there is nothing to try again, so the payment ends here.
  on(POCActions.fetchIntiatePaymentFailure, (state) => ({ ...state, isPaymentRunning: false }));
  on(POCActions.saveConsumeInitiatePayload, (state, createdOrder) => ({ ...state, createdOrder }));
  // Clears the error of an earlier attempt in the same step that ends the payment, so a verified
  // order never stands beside it.
  on(POCActions.fetchPaymentSignatureSuccess, (state, verifiedOrder) => ({
    ...withError(state, 'verification'),
    verifiedOrder,
    isPaymentRunning: false,
  }));
  // Leaves isPaymentRunning as it is: a payment that couldn't be verified isn't finished.
  on(POCActions.fetchPaymentSignatureFailure, (state, error) => withError(state, 'verification', error));
  on(POCActions.saveRentProtectOrderId, (state, { rentProtectOrderId }) => ({
    ...state,
    rentProtectOrderId,
  }));
  // Records the decline and nothing else. The payment goes on running, so the payer can try the
  // same order again.
  on(POCActions.savePaymentSdkError, (state, paymentSdkError) => ({ ...state, paymentSdkError }));
  on(POCActions.saveCashbackCardDetails, (state, cashbackCard) => ({ ...state, cashbackCard }));

  // Offers
  on(OffersActions.fetchOffersSuccess, (state, offers) => ({ ...state, offers }));
  on(OffersActions.fetchMyRewardsOffersSuccess, (state, myRewardsOffers) => ({ ...state, myRewardsOffers }));

  // Counters and tokens
  on(POCActions.setDarkPatternCount, (state) => ({ ...state, darkPatternCount: state.darkPatternCount + 1 }));
  on(POCActions.setJuicySdkToken, (state, juicySdkToken) => ({ ...state, juicySdkToken }));
  on(setLastShownUserSurveyModal, (state, lastShownUserSurveyModal) => ({
    ...state,
    lastShownUserSurveyModal,
  }));
  // A missing time becomes null and, below, a missing count 0, which are also their values at the
  // start.
  on(PocConfigActions.saveReferalModalTimestamp, (state, time) => ({
    ...state,
    referalModalTimestamp: time ?? null,
  }));
  on(PocConfigActions.saveReferalModalCount, (state, count) => ({
    ...state,
    referalModalCount: count ?? 0,
  }));

  // The page of newcomers
  on(PocConfigActions.saveNuRevampTestimonials, (state, testimonials) => ({
    ...state,
    testimonials: Array.isArray(testimonials) ? testimonials : [],
  }));
  on(PocConfigActions.saveNuLandingRevampConfigData, (state, newUserLanding) => ({
    ...state,
    newUserLanding,
  }));

  // Goes further than resetPocFormData: the catalogue, the profile, the counters and the paid
  // amounts go too.
  on(POCActions.resetPocReducer, () => initialPocState);
});

/**
 * Ties each loader to its request: asked turns it on, came and failed turn it off, so a request
 * has to end in one of the two. Some of these actions, such as checkBeneficiaryLimitReq and
 * initiatePayment, have no handler in answers and act on this state only through this table.
 */
const reducer = keepLoaders(answers, {
  offers: {
    asked: OffersActions.fetchOffersReq,
    came: OffersActions.fetchOffersSuccess,
    failed: OffersActions.fetchOffersFailure,
  },
  profile: {
    asked: POCActions.fetchPocUserProfile,
    came: POCActions.fetchPOCUserProfileSuccess,
    failed: POCActions.fetchPOCUserProfileFailure,
  },
  convFee: {
    asked: POCActions.fetchConvFee,
    came: POCActions.fetchConvFeeSuccessNewPaymentFlow,
    failed: POCActions.fetchConvFeeFailure,
  },
  beneficiaryLimit: {
    asked: POCActions.checkBeneficiaryLimitReq,
    came: POCActions.checkBeneficiaryLimitSuccess,
    failed: POCActions.checkBeneficiaryLimitFailure,
  },
  order: {
    asked: POCActions.initiatePayment,
    came: POCActions.fetchIntiatePaymentSuccess,
    failed: POCActions.fetchIntiatePaymentFailure,
  },
});

/** The working state of paying rent: the form and its payee, the categories, the payer, the payment on its way. */
export const pocReducer: Slice<PocState> = {
  reducer,
  stored: {
    key: 'pocReducer',
    only: [
      'components',
      'ifscDetails',
      'upiDetails',
      'isUpiValid',
      'accountNumber',
      'fendlowOptions',
      'reEnterAcctNos',
      'onboardingIndex',
      'rentTypeItem',
      'devMenuEnable',
      'isRentPaidPreviously',
      'isPocRevampV2',
      'isCheckboxRetained',
      'upiInputValue',
      'userConsentForNonLogin',
      'isUserConsentTaken',
      'draftCardhideList',
      'darkPatternCount',
      'juicySdkToken',
      'lastShownUserSurveyModal',
      'topServices',
      'referalModalTimestamp',
      'referalModalCount',
    ],
    as: { ifscDetails: withoutPending, upiDetails: withoutPending },
  },
  onSignOut: 'clear',
};
