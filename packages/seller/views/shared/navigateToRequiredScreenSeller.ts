import { openOnboarding } from './openOnboarding';
import { openFront } from './resets';
import { isReadyToSell } from './sellerProfile';
import { storeGetState } from './storeHolder';

/** Where a seller goes on after a purchase, or with a listing that is posted. */
export const navigateToRequiredScreenSeller = (): void => {
  if (isReadyToSell(storeGetState())) openFront();
  else openOnboarding();
};
