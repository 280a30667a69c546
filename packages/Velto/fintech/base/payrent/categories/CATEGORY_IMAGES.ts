/*
 * Registers the category pictures under names the rest of the code uses. The names form three
 * groups: options to choose from, the payment being edited, and the same with the limit used up.
 * Every entry is a function, so its `require` runs only when that picture is asked for. The paths
 * are written out in full because React Native's bundler must find them without running the code.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

/** What stands for the categories of a payment. */
export const CATEGORY_IMAGES = imageRegistry({
  // Of the options to choose from
  houseRentOption: () => require('../../assets/img/payrent/categories/houseRent.webp'),
  // The same file also serves officeRentEditFlow; only the names differ.
  officeShopRentOption: () => require('../../assets/img/payrent/categories/officeRent.webp'),
  securityDepositOption: () => require('../../assets/img/payrent/categories/securityDeposit.webp'),
  bookingTokenOption: () => require('../../assets/img/payrent/categories/bookingToken.webp'),
  // CategoryIcon falls back to this when neither the id nor the type leads to a picture.
  defaultRentPayOption: () => require('../../assets/img/payrent/categories/anyPayment.webp'),

  // Of the payment that is being edited
  houseRentEditFlow: () => require('../../assets/img/payrent/categories/houseRent.webp'),
  // The names in this group are the values of ICONS in EditUtils, so renaming one means changing
  // it there as well.
  officeRentEditFlow: () => require('../../assets/img/payrent/categories/officeRent.webp'),
  securityDepositEditFlow: () => require('../../assets/img/payrent/categories/securityDeposit.webp'),
  bookingTokenEditFlow: () => require('../../assets/img/payrent/categories/bookingToken.webp'),
  // From here on the categories have no entry of their own among the options above.
  maintenanceEditFlow: () => require('../../assets/img/payrent/categories/maintenance.webp'),
  brokerageEditFlow: () => require('../../assets/img/payrent/categories/brokerage.webp'),
  // Education, tuition and college fees are separate categories in EditUtils, each with its own
  // picture.
  educationFeeEditFlow: () => require('../../assets/img/payrent/categories/educationFee.webp'),
  tuitionFeeEditFlow: () => require('../../assets/img/payrent/categories/tuitionFee.webp'),
  collegeFeeEditFlow: () => require('../../assets/img/payrent/categories/collegeFee.webp'),
  paintingEditFlow: () => require('../../assets/img/payrent/categories/painting.webp'),
  repairsEditFlow: () => require('../../assets/img/payrent/categories/repairs.webp'),

  // The same when their limit is used up
  houseRentEditFlowExhausted: () => require('../../assets/img/payrent/categories/houseRentExhausted.webp'),
  // EditUtils finds these by adding "Exhausted" to the edit name: officeRentEditFlow becomes
  // officeRentEditFlowExhausted. A new edit picture therefore needs a partner here, spelled in
  // exactly that way.
  officeRentEditFlowExhausted: () => require('../../assets/img/payrent/categories/officeRentExhausted.webp'),
  securityDepositEditFlowExhausted: () =>
    require('../../assets/img/payrent/categories/securityDepositExhausted.webp'),
  bookingTokenEditFlowExhausted: () =>
    require('../../assets/img/payrent/categories/bookingTokenExhausted.webp'),
  maintenanceEditFlowExhausted: () =>
    require('../../assets/img/payrent/categories/maintenanceExhausted.webp'),
  brokerageEditFlowExhausted: () => require('../../assets/img/payrent/categories/brokerageExhausted.webp'),
  educationFeeEditFlowExhausted: () =>
    require('../../assets/img/payrent/categories/educationFeeExhausted.webp'),
  tuitionFeeEditFlowExhausted: () => require('../../assets/img/payrent/categories/tuitionFeeExhausted.webp'),
  collegeFeeEditFlowExhausted: () => require('../../assets/img/payrent/categories/collegeFeeExhausted.webp'),
  paintingEditFlowExhausted: () => require('../../assets/img/payrent/categories/paintingExhausted.webp'),
  // Closes the set: the twelve names in this group match the twelve edit names one for one.
  repairsEditFlowExhausted: () => require('../../assets/img/payrent/categories/repairsExhausted.webp'),
});
