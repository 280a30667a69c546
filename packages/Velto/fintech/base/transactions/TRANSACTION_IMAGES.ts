import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** Of the payment history. Those in capitals stand for a product, by its order type. */
export const TRANSACTION_IMAGES = imageRegistry({
  hook: () => require('../assets/img/insurance/hook.webp'),
  hookMask: () => require('../assets/img/insurance/hookMask.webp'),
  DEVICE_PROTECT: () => require('../assets/img/transactions/deviceProtect.webp'),
  CREDIT_PLUS_SUBSCRIPTION: () => require('../assets/img/transactions/duruvoZivo.webp'),
  BNPL: () => require('../assets/img/transactions/payLater.webp'),
  TENANT_MONETIZATION: () => require('../assets/img/transactions/premiumPlan.webp'),
  nothingFound: () => require('../assets/img/transactions/nothingFound.webp'),
  plusCorner: () => require('../assets/img/transactions/plusCorner.webp'),
});
