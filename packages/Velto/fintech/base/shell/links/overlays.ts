/*
 * Clears what lies over the screens when a link opens: an unfinished purchase is given up first,
 * then the modal is hidden. The purchase is touched only while the checkout's stack holds pages.
 */
import { createOverlays } from '@tavreno/common/frame/navigation/createOverlays';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { tpCheckout } from '../../premium/checkout/tpCheckout';
import { giveUpPurchase } from '../../premium/purchase/buyAgain';
import { hideModal } from '../../shared/modalBox';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getStoreDispatch } from '../../shared/storeHolder';

/** Who was about to pay doesn't, once a link opens. */
export const overlays = createOverlays(() => {
  if (tpCheckout.stack.getPages().length > 0) (getStoreDispatch() as Dispatch<SuiteState>)(giveUpPurchase());
  hideModal();
});
