import { HOME_DETAILS } from '../backend/data/gatewayOrders';

// Orders that the native app begins on screens of its own, as it hands them to the suite.

const PLAN = {
  product_id: 9,
  product_type_name: 'NORMAL',
  priority: 2,
  product_detail: [
    {
      name: 'Premium',
      ak_name: 'Premium',
      default_price: 2999,
      is_rm_enabled: true,
      benefits: ['25 owner contacts', 'New homes before everybody else', 'No brokerage'],
    },
  ],
};

export const PLAN_ORDER = {
  payloadConfig: {
    productId: PLAN.product_id,
    productType: PLAN.product_type_name,
    selectedPlan: PLAN,
    price: 3539,
    purchaseChannel: 'LANDING_PAGE',
    dashboardNavEnabled: true,
  },
  priceBreakRequiredConfig: { price: 2999, discounts: [], addOns: [] },
};

/** The back end has created it: the buyer only pays. */
export const PROPERTY_ORDER = {
  rnEpicAction: 'CREATE_TM_ORDER_FROM_NATIVE_PPP',
  entityId: HOME_DETAILS.entityId,
  options: {
    amount: HOME_DETAILS.amount,
    currency: 'INR',
    description: 'Details of one home',
    order_id: HOME_DETAILS.orderId,
  },
  extraProps: {},
};
