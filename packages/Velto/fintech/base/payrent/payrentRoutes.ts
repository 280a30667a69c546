import type { InsurancePageParams } from '../insurance/insuranceRoutes';
import type { EditLinkParams } from './onboarding/handleDeeplinkParams';
import type { PocPaymentFlow } from './state/pocPaymentFlows';
import type { CategoryOption, PocOrderDetail } from './state/pocTypes';

/** The steps of a newcomer's first payment. */
export interface OnboardingRoutes {
  AMOUNT_SCREEN: undefined;
  UPI_SCREEN: undefined;
  LOGIN_SCREEN: undefined;
  NAME_SCREEN: undefined;
  SUMMARY_SCREEN: undefined;
}

export interface PaymentFormRoutes {
  FENDLOW_FORM_MODAL:
    | {
        /** `PAYMENT_FORM` by itself. */
        flow?: PocPaymentFlow;
        /** The earlier payment that is edited. */
        orderDetail?: PocOrderDetail | null;
        selectedItem?: CategoryOption | null;
        isFromCustom?: boolean;
        disableKeyboardAutoOpen?: boolean;
      }
    | undefined;
}

export interface EditRoutes {
  /** An earlier payment stands in the form, to be changed: `editPayment` opens it. */
  EDIT_FLOW: undefined;
}

export interface NewPaymentRoutes {
  /** The categories, over the page on which the payment begins. */
  NEW_PAYMENT_MODAL: PaymentFormRoutes['FENDLOW_FORM_MODAL'];
  NEW_PAYMENT_PURIFY_MODAL: PaymentFormRoutes['FENDLOW_FORM_MODAL'];
}

export interface BillRoutes {
  SETU_LANDING_SCREEN: undefined;
}

/** How a payment ended that didn't succeed. Those in "_TM" are the premium plan's. */
export type PaymentErrorType =
  | 'NETWORK_ERROR'
  | 'TRANSACTION_PENDING'
  | 'TRANSACTION_FAILED'
  /** The money had gone, and comes back. */
  | 'TRANSACTION_RETURNED'
  | 'TRANSACTION_PENDING_TM'
  | 'TRANSACTION_FAILED_TM'
  /** The payee has not received the money. */
  | 'TRANSACTION_REQUEST'
  | 'ACCOUNT_ERROR';

export interface PaymentErrorParams {
  type: PaymentErrorType;
  /** Without it the button only closes the message. */
  onRetry?: () => void;
  subtitle?: string;
  transactionId?: string;
  /** Leads home by itself. */
  onSecondaryButtonPress?: () => void;
  /** The payer closed the message without a choice. */
  onDismiss?: () => void;
  /** They wrote to our support instead, and have done so, or not. */
  onSupportClosed?: () => void;
  serviceName?: string;
  package_name?: string;
  sendEvents?: boolean;
  disableNeedHelp?: boolean;
}

export interface OutcomeRoutes {
  POC_ERROR_MODAL: PaymentErrorParams;
  /** `type` says what was bought when it wasn't a payment of rent. */
  TRANSACTION_SUCCESS_SCREEN: { type?: string } | undefined;
}

export interface PayrentHomeRoutes {
  /** Where paying rent begins: with the categories, or with the payments that were made before. */
  PAY_ON_CREDIT_V2:
    | {
        selectedOption?: CategoryOption | null;
        /** The tab to open. */
        tabName?: string;
        /** Where the payer comes from, for analytics. */
        from?: string;
        /** The payment that a link wants to be changed. */
        edit?: EditLinkParams;
        /** What a link wants to show of the protections, in their tab. */
        insurance?: InsurancePageParams;
      }
    | undefined;
  /** Where the host is led by a name that nobody knows. */
  EMPTY_VIEW: undefined;
}

export type PayrentRoutes = PayrentHomeRoutes &
  OnboardingRoutes &
  NewPaymentRoutes &
  BillRoutes &
  PaymentFormRoutes &
  EditRoutes &
  OutcomeRoutes;
