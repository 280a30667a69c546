import { createContext, use, type ComponentType, type ReactNode } from 'react';
import type { Slice } from '../../../frame/state/createBundleStore';
import type { AppEpic } from '../../../frame/state/epics';
import type { ModalStack, PageEntry, PageNavigation } from '../../../ui/pager/createModalStack';
import type { GatewayOptions, RazorpayResult } from '../gatewayContract';
import type { CheckoutButtonProps } from '../pages/CheckoutButton';
import type { CheckoutState } from './checkoutState';
import type { CheckoutActions, PayPress } from './createCheckoutActions';
import type { CheckoutSelectors } from './createCheckoutSelectors';

/** Where the pages of a variant differ. Asked for when they are drawn: none of their code runs earlier. */
export interface CheckoutPages {
  /** In the order of the stack. */
  pages: readonly PageEntry[];
  /** The page that serves a way to pay, by the code of that. */
  modeRoutes: Readonly<Record<string, string | undefined>>;
  Header: ComponentType<{ navigation: PageNavigation; onArrowClick?: () => void }>;
  /** What the payer has to know, above the pay button. */
  PayNote?: ComponentType;
  /** The pay button itself, where it isn't the usual one. */
  PayButton?: ComponentType<CheckoutButtonProps>;
  /** Stands beneath the pay button, on every page that has one. */
  PayTerms?: ComponentType;
  /** Covers a page for as long as it pays. Without one the button alone says so. */
  PayCover?: ComponentType;
  /** The page that tells of a failed payment, with its `title` and `description`. By default each page does it itself. */
  failureRoute?: string;
  /** The page with all banks. By default the page of the banks shows them itself. */
  banksRoute?: string;
  /** The sheet with all UPI apps. By default the page of UPI shows them itself. */
  upiAppsRoute?: string;
  /** Stands around the ways to pay on the page that lists them: it may have something to wait for. */
  AroundModes?: ComponentType<{ children: ReactNode }>;
  /** The page that lists the ways has the pay button, too: it asks to choose one. */
  hasButtonOnOptions?: boolean;
  /** Rupees, for the pay button; nothing until it is known. By default what the order costs. */
  getPayableAmount?: (state: never) => number | string | undefined;
}

/** The methods that not every payer is offered. */
export interface CheckoutMethods<State = never> {
  payLater: (state: State) => boolean;
  upiCollect: (state: State) => boolean;
}

/** Pays an order that isn't a rent payment: every construction gives the same instance. */
export interface CheckoutPayment {
  /**
   * Rejects with a `CheckoutError`: `readGatewayError` tells what it means. Resolves without the gateway's result for an
   * order that was paid although the gateway had told of a failure.
   */
  startPayment(options?: GatewayOptions, extraInfo?: object): Promise<RazorpayResult>;
}

/** A checkout of its own: it has its place in the store, and answers no other checkout's actions. */
export interface CheckoutVariant<Own extends object = object, State = never> {
  slice: Slice<CheckoutState & Own>;
  epics: readonly AppEpic<State>[];
  actions: CheckoutActions;
  selectors: CheckoutSelectors;
  Payment: new () => CheckoutPayment;
  /** What a press on a pay button sends. */
  payAction: (press: PayPress) => { type: string; payload: PayPress };
  methods: CheckoutMethods<State>;
  /** Opens the pages; a `CheckoutModalPager` draws them. */
  stack: ModalStack;
  getPages: () => CheckoutPages;
  track: (category: string, action: string, label?: Record<string, unknown>) => void;
}

/** What the pages need of their checkout, whichever it is. */
export type PagesVariant = Omit<CheckoutVariant, 'slice' | 'epics' | 'Payment'>;

export const CheckoutVariantContext = createContext<PagesVariant | null>(null);

/** The checkout whose page this is. */
export const useCheckoutVariant = (): PagesVariant => {
  const variant = use(CheckoutVariantContext);
  if (!variant) throw new Error('There is no checkout around this page');
  return variant;
};
