import type { OpenPayment } from '@tavreno/common/domain/checkout/openPayments/OpenPayment';
import { createPaymentKind } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import type { NewPayment } from '@tavreno/common/domain/checkout/openPayments/settleOpenPayments';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { boughtThings } from '../../shared/boughtThings';
import type { TpBuyingProduct, TpPaymentInfo } from '../state/planTypes';
import type { PremiumState } from '../state/PremiumState';

/** Of the premium plan, its upgrades, and what is added to it later, in the record of open payments. */
export const planPayments = createPaymentKind('PREMIUM_PLAN');

export const planThing = ({
  postPurchaseAddon,
  productId,
}: Pick<TpPaymentInfo, 'postPurchaseAddon' | 'productId'>): string =>
  postPurchaseAddon ? boughtThings.addOn(String(productId)) : boughtThings.premiumPlan;

interface Facts {
  /** It stays when its buyer signs out, so it doesn't say who they are. */
  readonly product: Omit<TpBuyingProduct, 'userId'>;
}

/** The purchase whose order is paid. A home's details have none: the host follows them. */
export const openPlanOf = ({
  tenantMonitization: { buyingProduct },
}: PremiumState): Omit<NewPayment, 'id' | 'total'> | undefined => {
  if (!buyingProduct?.entityId) return undefined;
  const { userId: _userId, ...product } = buyingProduct;
  const facts: Facts = { product };
  return {
    kind: planPayments.kind,
    things: [planThing(product)],
    orders: [{ entityId: product.entityId, entityType: orderTypes.TENANT_MONETIZATION }],
    what: product.postPurchaseAddon ? 'for an add-on to your plan' : 'for your premium plan',
    facts,
  };
};

/** What its buyer is thanked for. The page on which it was sold, and the host's order, are long gone. */
export const boughtPlanOf = ({ facts }: OpenPayment): TpBuyingProduct => ({
  ...(facts as Facts).product,
  isPackageDiscount: false,
  fromNativeOrderHandle: false,
});
