import type {
  CardErrors,
  CardValues,
  CheckoutState,
} from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { TpPaymentAddOn } from '../state/planTypes';
import type { TpPaymentCalculation } from '../state/TpPaymentCalculation';
import type { PayLaterSplit } from './payLaterEligibility';

/** A card that the gateway keeps for the payer. */
export interface SavedCard {
  /** Pays in place of the number. */
  readonly id?: string;
  readonly card?: { readonly network?: string; readonly network_icon?: string; readonly last4?: string };
}

export interface SavedCards {
  /** The payer's at the gateway. */
  readonly customerId?: string;
  readonly tokens?: { readonly items?: readonly SavedCard[] };
}

export interface Offer {
  readonly chip_title?: string;
  /** An address. */
  readonly icon?: string;
  readonly description?: string;
}

/** What an order was created for. */
export interface OrderMatch {
  readonly price?: number | string;
  readonly tpBundlingValues?: readonly string[];
}

/** What the checkout of the plan keeps beside the rest. */
export interface TpCheckoutFields {
  /** The card that is being typed. */
  readonly tpcardflow: { readonly values?: Partial<CardValues>; readonly errors?: CardErrors };
  readonly savedCards: SavedCards | null;
  readonly paylater: PayLaterSplit;
  readonly offerData: { readonly data?: readonly Offer[] } | null;
  readonly razorPayInfo: Readonly<Record<string, unknown>> | null;
  readonly tpPriceCalculator: TpPaymentCalculation | null;
  readonly selectedPreviousAddons: readonly TpPaymentAddOn[];
  /** Of the order that was last asked for. Empty until this checkout asks for one. */
  readonly matchingRequiredBodyData: OrderMatch;
  /** Rupees that the last created order costs. */
  readonly createOrderApiPrice: number;
}

export type TpCheckoutState = CheckoutState & TpCheckoutFields;

export const NO_TP_CHECKOUT: TpCheckoutFields = {
  tpcardflow: { errors: {}, values: {} },
  savedCards: null,
  paylater: { eligibiles: [], ineligibles: [] },
  offerData: null,
  razorPayInfo: null,
  tpPriceCalculator: null,
  selectedPreviousAddons: [],
  matchingRequiredBodyData: {},
  createOrderApiPrice: 0,
};
