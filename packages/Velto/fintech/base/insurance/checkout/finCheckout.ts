/*
 * Sets up the checkout on which protections are paid, as a variant of the common one. The common
 * factory supplies the slice, actions, epics, selectors and payment class; given here are the
 * slice key, the action prefix, the requests, the pages and one field of its own for
 * subscriptions. A caller with a subscription dispatches its details first and then starts the
 * payment.
 */
import { createAction } from '@reduxjs/toolkit';
import {
  getIINUrl,
  getPaymentMethodsCustomCheckoutNonPoc,
} from '@tavreno/common/domain/checkout/checkoutUrls';
import type { CheckoutState, SubscriptionInfo } from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { CheckoutVariant } from '@tavreno/common/domain/checkout/variant/CheckoutVariant';
import { createCheckoutVariant } from '@tavreno/common/domain/checkout/variant/createCheckoutVariant';
import { trackEvent } from '../../shared/analytics';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { getCCFilteringPaymentKey } from '../../shared/selectors/experiments';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getStoreDispatch } from '../../shared/storeHolder';
import { getFinCheckoutPages } from './finCheckoutPages';
import { openProtectionOf, type OrderedProtection } from './protectionPayment';

export interface FinCheckoutState extends CheckoutState {
  readonly subscriptionInfo: SubscriptionInfo;
}

type Own = Pick<FinCheckoutState, 'subscriptionInfo'>;

/** The payment that repeats itself. Told before `startPayment`, when the order begins one. */
export const saveSubscriptionInfo = createAction<SubscriptionInfo>('FIN_SAVE_SUBSCRIPTION_INFO');

/** The checkout of protections. */
export const finCheckout: CheckoutVariant<Own, SuiteState> = createCheckoutVariant<
  Pick<FinCheckoutState, 'subscriptionInfo'>,
  SuiteState
>({
  sliceKey: 'finCustomCheckoutReducer',
  typePrefix: 'FIN_',
  ownFields: { subscriptionInfo: {} },
  // The details are replaced whole, not merged: if the first had a month and the next has none, no
  // old month stays behind.
  ownHandlers: (on) => {
    on(saveSubscriptionInfo, (state, subscriptionInfo) => ({ ...state, subscriptionInfo }));
  },
  api: {
    paymentModesUrl: getPaymentMethodsCustomCheckoutNonPoc,
    iinUrl: getIINUrl,
    headers: headersWithAuthToken,
  },
  methods: { payLater: getCCFilteringPaymentKey, upiCollect: () => true },
  // Without an ordered protection the result is undefined, so a payment can also be started from a
  // bare order.
  describePayment: (_state, { ordered }: { ordered?: OrderedProtection }) =>
    ordered && openProtectionOf(ordered),
  getDispatch: getStoreDispatch,
  getPages: getFinCheckoutPages,
  track: trackEvent,
});

/**
 * Adds the one action that the common factory doesn't know of, so that callers find them all in
 * one object.
 */
export const finCustomCheckoutNonPocCheckoutActions = { ...finCheckout.actions, saveSubscriptionInfo };

/** Pays a protection, or what else isn't rent, on the checkout's own pages. */
export const CustomCheckoutPayment = finCheckout.Payment;
