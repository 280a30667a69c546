import type { RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { EmiPlan as ChosenEmiPlan } from '../payment/getPaymentOptions';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import type { IinDetails, InitiatePaymentResult, PocOrderDetail, Rupees } from '../state/pocTypes';

/** A card that the payer has saved with the gateway. */
export interface SavedCard extends AnswerFields {
  /** Its token. */
  readonly id: string;
  readonly card: IinDetails & { readonly last4?: string; readonly emi?: boolean };
}

/** The payer at the gateway, and the orders that wait to be paid. */
export interface CheckoutPaymentData extends AnswerFields {
  readonly responseDtos?: InitiatePaymentResult['responseDtos'];
  readonly customerId?: string;
  readonly tokens?: { readonly items?: readonly SavedCard[]; readonly count?: number };
}

/** What is paid to whom, as an order's `details` tell it. */
export interface OrderDetails extends AnswerFields {
  readonly rentInformation?: { readonly amount?: Rupees } & AnswerFields;
  readonly landlordInformation?: {
    readonly name?: string;
    readonly accountInformation?: {
      readonly accountType?: string;
      readonly upi?: string;
      readonly accountNumber?: string;
      readonly ifscCode?: string;
    };
  } & AnswerFields;
}

/** The payment that the checkout was opened for. */
export interface CheckoutFlow {
  readonly paymentFlow?: PocPaymentFlow;
  /** Of a repeated payment: the place of its card, and the payment. */
  readonly paymentCardIndex?: number | null;
  readonly paymentCardData?: PocOrderDetail | null;
}

/** What the first digits of a card's number say of it. */
export interface IinLookup {
  /** The digits that were last asked about. */
  readonly init6: string;
  readonly status: RequestStatus;
  readonly data: CardIssuer | null;
}

export interface CardIssuer extends IinDetails {
  readonly issuer_icon_small?: string;
  readonly emi?: { readonly available?: boolean };
}

/** Instalments that a card's bank offers. The duration tells one plan from the other. */
export interface EmiPlan extends ChosenEmiPlan, AnswerFields {
  /** Percent a year. */
  readonly interestRate: number;
  readonly title?: string;
  readonly subTitle?: string;
  readonly description?: readonly string[];
}

export interface BankEmiPlans {
  readonly emiPlans?: readonly EmiPlan[];
  readonly bankName?: string;
}

export interface ChosenWallet {
  readonly code: string;
  readonly walletId: number | string;
}
