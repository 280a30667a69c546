/*
 * Describes the purchase of a package to the shared record of open payments, and holds the flag
 * behind the cover that shows during verification. `openPackageOf` writes the facts of a payment
 * and `boughtPackageOf` reads them back, so both have to agree on `Facts`.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { NewPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { wordOf } from '@tavreno/common/domain/listings/listingFields';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { getPackageTitleName } from '../packageTitles';
import { setIsVerifying } from './orderActions';
import type { OrderWish, OwnerOrder } from './OwnerOrder';

/** Of the packages for listings, in the record of open payments. */
export const ownerPayments = createPaymentKind('OWNER_PACKAGE');

/** One listing gets one package at a time, whichever it is and whatever it costs. */
export const packageThing = ({ item }: Pick<OrderWish, 'item'>): string => `package ${wordOf(item?.id)}`;

/**
 * These travel with the payment, so the page after it can name the package without having the
 * order.
 */
interface Facts {
  readonly packageName: string;
  readonly service: string;
}

/**
 * The id and the total are left to the caller, because an `OwnerOrder` doesn't know the id and the
 * order that is made may cost something else.
 */
export const openPackageOf = (order: OwnerOrder): Omit<NewPayment, 'id' | 'total'> => {
  const packageName = getPackageTitleName(order.plan.name);
  const facts: Facts = { packageName, service: order.service };
  return {
    kind: ownerPayments.kind,
    things: [packageThing(order)],
    orders: [{ entityId: order.item?.id, entityType: orderTypes.TAVRENO_OWNER }],
    what: `for your ${packageName} package`,
    facts,
  };
};

/**
 * A payment may carry no facts, so readers need defaults, as `followPaid` has for the name.
 */
export const boughtPackageOf = ({ facts }: OpenPayment): Partial<Facts> => facts ?? {};

interface OwnerPaymentState {
  readonly isVerifying: boolean;
}

/** What the owner’s purchase is doing now. */
export const ownerPayment: Slice<OwnerPaymentState> = {
  reducer: createImmutableReducer<OwnerPaymentState>({ isVerifying: false }, (on) => {
    // This replaces the whole state, which is enough as long as the flag is its only field.
    on(setIsVerifying, (_state, isVerifying) => ({ isVerifying }));
  }),
  onSignOut: 'clear',
};
