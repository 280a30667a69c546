import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { fieldsOf, recordsOf } from '@tavreno/common/shared/utilities/answerFields';

/** A provider with what the gateway says of it. */
export interface CheckedProvider extends SubPaymentMode {
  readonly eligibilityConfig: Readonly<Record<string, unknown>>;
}

/** The providers who lend to this payer, and those who don't. */
export interface PayLaterSplit {
  readonly eligibiles: readonly CheckedProvider[];
  readonly ineligibles: readonly CheckedProvider[];
}

interface Order {
  readonly razorPayConfig?: { readonly amount?: unknown; readonly contact?: unknown };
}

/** Asks for an amount and a phone number, in the plan's name whatever is paid. */
export const getCheckEligibilityConfigForPayLater = (
  { razorPayConfig = {} }: Order = {},
  providers: readonly SubPaymentMode[] = [],
  contact?: string,
) => ({
  amount: razorPayConfig.amount,
  contactNo: contact || razorPayConfig.contact,
  orderType: orderTypes.TENANT_MONETIZATION,
  instruments: [{ method: 'paylater', providers: providers.map(({ code }) => code) }],
});

/** Who isn't in the answer, or has no verdict there, is offered to nobody. */
export const getFilteredPaylaterByEligibilityStatus = (
  answer: unknown = {},
  providers: readonly SubPaymentMode[] = [],
): PayLaterSplit => {
  const { instruments } = fieldsOf(answer);
  const verdicts = new Map(recordsOf(instruments).map((instrument) => [instrument.provider, instrument]));
  const withStatus = (status: string): CheckedProvider[] =>
    providers.flatMap((provider) => {
      const eligibilityConfig = verdicts.get(provider.code);
      return eligibilityConfig && fieldsOf(eligibilityConfig.eligibility).status === status
        ? [{ ...provider, eligibilityConfig }]
        : [];
    });
  return { eligibiles: withStatus('eligible'), ineligibles: withStatus('ineligible') };
};
