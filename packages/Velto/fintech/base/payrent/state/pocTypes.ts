import type { RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import type { FormComponent } from './formComponents';
import type { PocPaymentFlow } from './pocPaymentFlows';

/** The back end's other fields pass through under its own names. */
type Open = Readonly<Record<string, unknown>>;

/** Some answers write amounts as text. */
export type Rupees = number | string;

// The payee

export interface IfscData {
  readonly code: string;
  /** The bank and its branch. */
  readonly address: string;
  readonly status: RequestStatus;
}

export interface UpiData {
  readonly upiId: string;
  readonly upiName: string;
  /** "timeout": nobody could say whether the id exists, and it was let through. */
  readonly status: RequestStatus;
  readonly isBypass?: boolean;
}

/** As the fee, the payee's limit and the self-transfer check are told of whom is paid. */
export interface BeneficiaryDetails {
  readonly landlordInformation: {
    readonly name?: string;
    readonly accountType: 'UPI' | 'BANK_TRANSFER';
    readonly upi?: string;
    readonly ifscCode?: string;
    readonly accountNumber?: string;
  };
}

export interface InputValue {
  component: FormComponent;
  /** What the component calls its text. It has only one. */
  key?: string;
  value: string;
  isValid: boolean;
}

// Categories

export interface CategoryOption extends Open {
  readonly id: number;
  /** Its name. */
  readonly rentType: string;
  /** The name again, by which its pictures are found. */
  readonly type?: string;
  readonly minAmount?: Rupees;
  readonly maxAmount?: Rupees;
  readonly popular?: boolean;
  readonly tagColor?: string;
  /** Why it was chosen for the payer. */
  readonly autoCatTag?: string;
}

/** What a payer may still pay this month in one category. */
export interface OrderLimit extends Open {
  readonly rentTypeId: number;
  /** The category's name. */
  readonly rentType?: string;
  readonly isLimitExhausted?: boolean;
}

export interface ExhaustedCategory {
  readonly id: number;
  readonly type: string;
}

/** Which category the back end proposes, and whether the payer may pay at all. */
export interface CategoryPriority extends Open {
  readonly isEligibleForAutoCategorization?: boolean;
  /** No category is left this month. */
  readonly isMaxMonthlyLimitExhausted?: boolean;
  readonly nextEligibleCategoryOrder?: number;
  readonly discountText?: string;
  readonly tagColor?: string;
}

/** Of the category of a payment that is being edited: where to go when its limit is used up. */
export interface CategoryStatus extends Open {
  readonly nextEligibleCategoryOrder?: number;
}

export interface AmountPill extends Open {
  readonly text: string;
  readonly amount: number;
}

// Fees

export interface AppliedDiscount extends Open {
  readonly id: number;
  readonly amount: number;
  readonly displayName?: string;
}

/** What paying costs beside the amount. */
export interface ConvFee extends Open {
  readonly chargeInRupees: number;
  readonly totalConvFees?: number;
  readonly convChargeId?: number | string;
  readonly discounts?: { readonly appliedDiscounts?: readonly AppliedDiscount[] };
  readonly appliedRUCouponCodes?: readonly string[];
  readonly rentTypeId?: number;
  readonly orderType?: string;
  readonly amount?: Rupees;
}

export interface ConvFeeAnswer {
  readonly pocFee?: ConvFee;
  /** The premium of the rent protection. */
  readonly rpFee?: Open;
}

/** What the issuer's number says of a card. */
export interface IinDetails extends Open {
  readonly issuer_code?: string;
  readonly issuer?: string;
  readonly issuer_name?: string;
  readonly network_code?: string;
  readonly type?: string;
  readonly sub_type?: string;
  readonly international?: boolean;
}

/** What isn't given comes from the payment form. */
export interface ConvFeeRequest {
  amount?: Rupees;
  rentTypeId?: number;
  tenantName?: string;
  landlordDetails?: Open;
  paymentFlow?: PocPaymentFlow;
  from?: string;
  isWalletSelected?: boolean;
  walletId?: number | string;
  isAutoApplyCoupons?: boolean;
  /** The coupon that the payer has just applied, or taken away. */
  currCoupon?: { readonly couponCode?: string } & Open;
  isApply?: boolean;
  isRentProtectApplied?: boolean;
  isCyberInsuranceApplied?: boolean;
  isDuruvoZivoApplied?: boolean;
  /** A card was chosen, and the fee is for that card. */
  fromCheckoutScreen?: boolean;
  iinDetails?: IinDetails | null;
  /** Called with the answer, or with what went wrong. */
  callback?: (outcome: unknown) => void;
}

// Earlier payments

export interface LandlordBankAccount extends Open {
  readonly ifscCode?: string;
  readonly accountNumber?: string;
  readonly upi?: string;
}

/** An earlier payment, to be repeated or edited. */
export interface PocOrderDetail {
  readonly landlordName: string;
  readonly amount: Rupees;
  readonly rentTypeId: number;
  readonly receiptUrl?: string;
  readonly conveniencefees?: number;
  readonly tenantName?: string;
  readonly tenantEmail?: string;
  readonly totalAmount?: number;
  readonly paymentModeId?: number;
  readonly landLordbankAccounts: LandlordBankAccount;
  readonly userDto?: Open;
  readonly isUpi?: boolean;
  readonly landlordContactNumber?: string;
  readonly orderId?: number | string;
  /** What repeating it costs now. Null until asked. */
  readonly recentConvFees?: ConvFee | null;
  readonly rentProtect?: Open;
  readonly rentProtectFee?: Open | number | null;
  readonly isRentProtectApplied?: boolean;
  readonly isRPToBeShown?: boolean;
  readonly isCyberInsuranceApplied?: boolean;
  readonly isCyberToBeShown?: boolean;
  readonly isDuruvoZivoApplied?: boolean;
  readonly paidDaysAgo?: string;
  readonly orderCreatedAt?: number | string;
  readonly orderType?: string;
  readonly status?: string;
}

/** What a new fee changes on the card of an earlier payment. */
export interface LastTranPayload {
  readonly convFees?: ConvFee | null;
  readonly rentProtectFee?: Open | number | null;
  readonly orderToBeModified?: number | string;
  readonly isRentProtectApplied?: boolean;
  readonly isCyberInsuranceApplied?: boolean;
  readonly isDuruvoZivoApplied?: boolean;
}

// The payer

export type ExperimentDetails = Partial<
  Record<
    | 'cvvLessExp'
    | 'onboardingCatExpand'
    | 'pocPurifyEditExp'
    | 'showTopOffers'
    | 'showRatingModal'
    | 'newWidgetPolicyExp'
    | 'draftexp'
    | 'darkPatternInsurance'
    | 'pocHomeTrayExp'
    | 'upiSuggestionsExp'
    | 'enablePocNuRevamp'
    | 'showNewReferal'
    | 'nuggetSdkExp'
    | 'amountScreenExp'
    | 'enabledocumentUploadExp',
    unknown
  >
>;

export interface PocUserProfile extends Open {
  readonly isReturningUser: boolean;
  readonly payAgainCards: readonly PocOrderDetail[];
  readonly isAnyOrderInPayoutSuccessState: boolean;
  readonly userOrderLimits: readonly OrderLimit[];
  readonly experimentDetails: ExperimentDetails;
  /** Rupees off next month's payment, and whether they have been used. */
  readonly nextMonthDiscount?: number;
  readonly nextMonthOffUsed?: boolean;
}

export interface InfoMessages extends Open {
  readonly newUserMsg?: string;
  readonly returningUserMsg?: string;
}

/** Which add-ons the payer has, had or never had. */
export interface PolicyStatus extends Open {
  readonly cyberNeverPurchased?: boolean;
  readonly cyberCurrentlyActive?: boolean;
  readonly cyberExpired?: boolean;
  readonly rentProtectNeverPurchased?: boolean;
  readonly rentProtectCurrentlyActive?: boolean;
  readonly rentProtectExpired?: boolean;
  readonly duruvoZivoCurrentlyActive?: boolean;
  readonly duruvoZivoExpired?: boolean;
}

/** The add-on that a session offers: 1 the fee subscription, 2 rent protection, 3 cyber insurance, -1 none. */
export type SessionWidget = 1 | 2 | 3 | -1;

/** What the payer has agreed to, in the back end's form. */
export type UserConsent = Open;

// The order

/** A payment that the payer has asked for, on its way from the checks to the verified order. */
export interface PaymentRequest {
  orderDetail?: PocOrderDetail | null;
  paymentFlow?: PocPaymentFlow;
  iinData?: IinDetails | null;
  isWalletSelected?: boolean;
  walletId?: number | string;
  walletCode?: string;
}

export interface InitiatePaymentResponse extends Open {
  /** Rupees, with the fee. */
  readonly amount: number;
  readonly apiKeyId?: string;
  readonly orderId?: string;
  readonly sessionId?: string;
  readonly payerDetail?: { readonly phone?: string; readonly email?: string };
}

export interface InitiatePaymentResult {
  readonly transientData: { readonly isEligibleForTransientDiscount?: boolean; readonly variant?: string };
  readonly entityId?: number | string;
  readonly responseDtos: readonly ({ readonly initiatePaymentResponse?: InitiatePaymentResponse } & Open)[];
  readonly customerId?: string;
  readonly tokens?: unknown;
  readonly isCashfreePayment: boolean;
  readonly pg?: string;
}

export interface KycAnswer {
  readonly kycRequestId?: number | string;
  /** New or returning, as the back end counts. */
  readonly userType?: string;
  readonly payoutDelayed?: boolean;
}

export interface CreatedOrder {
  /** The order's `details`. */
  readonly reqBody: { readonly rentInformation?: { readonly amount?: Rupees } } & Open;
  readonly response: InitiatePaymentResponse;
}

/** What the gateway answered, as it came. */
export interface VerificationRequest {
  body: Open;
  paymentFlow?: PocPaymentFlow;
  isCashfreePayment?: boolean;
  /** Nothing but the fee subscription was paid: there is no rent to find. */
  onlySubscription?: boolean;
  /** Nobody waits for the outcome, and whoever is there now isn't told of it. */
  hasPayerLeft?: boolean;
}

export interface BeneficiaryLimit extends Open {
  readonly rentTypeId?: number | null;
  readonly responseCode?: string;
  readonly responseMessage?: string;
}

/** A payee given by an earlier payment. Without one, the form's is meant. */
export interface PayeeRequest {
  ruPayAgainCardDetails?: PocOrderDetail;
}

export interface PaymentSdkError {
  order_id?: string;
  error: unknown;
  paymentGatewaySource?: string;
  pageType?: string;
}

/** The card that pays, as the cashback screens need it. Empty for a saved card. */
export interface CashbackCardDetails {
  fromSavedCard?: boolean;
  last4?: string;
  cardIssuer?: string;
  issuerCode?: string;
  network?: string;
  pg?: string;
  cardDetails?: Open;
}

export interface EmiPlansRequest {
  rentTypeId?: number;
  orderType?: string;
  amount?: Rupees;
  bankCode?: string;
  isEmiEligible?: boolean;
  navigateToPlansList?: boolean;
}

export interface OrderStatusRequest {
  orderId: number | string;
  orderType?: string;
  successCallback?: (answer: unknown) => void;
  /** Nobody can tell. */
  reject?: (error: unknown) => void;
}

export interface PaymentReport {
  orderId: number | string;
  amount: Rupees;
  platform: string;
  userType?: string;
  appVersion: string;
}
