import { accountsSlices } from './accounts/accountsSlices';
import { insuranceSlices } from './insurance/insuranceSlices';
import { landingSlices } from './landing/landingSlices';
import { lendingSlices } from './lending/lendingSlices';
import { checkoutSlices } from './payrent/checkout/checkoutSlices';
import { offerSlices } from './payrent/offers/offerSlices';
import { paymentSlices } from './payrent/payment/paymentSlices';
import { payrentServiceSlices } from './payrent/payrentServiceSlices';
import { payrentSlices } from './payrent/state/payrentSlices';
import { premiumSlices } from './premium/premiumSlices';
import { rewardsSlices } from './rewards/rewardsSlices';
import { contactSlices } from './search/contact/contactSlices';
import { filterSlices } from './search/filters/filterSlices';
import { placesSlices } from './search/places/placesSlices';
import { propertySlices } from './search/property/propertySlices';
import { shellSlices } from './shell/shellSlices';
import { supportSlices } from './support/supportSlices';
import { transactionsSlices } from './transactions/transactionsSlices';

/** All that the suite's store holds beside `common`. Each slice says itself what is stored and what a sign-out clears. */
export const veltoRootReducers = {
  ...shellSlices,
  ...landingSlices,
  ...accountsSlices,
  ...payrentSlices,
  ...payrentServiceSlices,
  ...paymentSlices,
  ...offerSlices,
  ...checkoutSlices,
  ...insuranceSlices,
  ...lendingSlices,
  ...rewardsSlices,
  ...supportSlices,
  ...transactionsSlices,
  ...filterSlices,
  ...placesSlices,
  ...contactSlices,
  ...propertySlices,
  ...premiumSlices,
};
