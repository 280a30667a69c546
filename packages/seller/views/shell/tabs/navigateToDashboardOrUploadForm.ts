/*
 * Decides from the listing counts whether the seller's home stays or hands over to another screen.
 * The exported function first tells the native side about active listings, then reads the store
 * and works out whether an owner still has to pay. The move happens only while the home tab is on
 * screen and nothing else has a claim on the user. Payment is looked at before listings, so at
 * most one navigation follows from a call.
 */
import { getDoubts } from '@tavreno/common/domain/checkout/openPayments/openPaymentSelectors';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isAndroid } from '@tavreno/common/platform/platform';
import { isCovered } from '@tavreno/common/ui/sheets/openSheets';
import { getListingCount } from '../../listings/counts/countsAnswers';
import { ownerPayments } from '../../packages/order/ownerPayment';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { getNavFromDeeplink } from '../../shared/navFromDeeplink';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { storeGetState } from '../../shared/storeHolder';
import { UserSelectors } from '../../shared/UserSelectors';

const { LISTING_TYPE_ACTIVE, LISTINGS } = SELLER_CONSTANTS;
const { selfTriggerPackageModal } = hookNames;

/** A link, a press or something that has opened meanwhile counts more, and so does the home’s notice of a payment. */
const mayLeadAway = (state: SellerState | undefined): boolean => {
  const onScreen: string | undefined = getSellerNavigator()?.getCurrentRoute()?.name;
  // A missing state counts as no notice, so it doesn't hold the move back by itself.
  const hasNotice = state !== undefined && getDoubts(state, [ownerPayments.kind]).length > 0;
  return onScreen === SCREENS.HOME_TAB && !getNavFromDeeplink() && !isCovered() && !hasNotice;
};

/**
 * An unpaid owner with nothing active goes to the packages alone, as the upload form is only tried
 * in the else branch. With payment settled and something active, nothing happens.
 */
const lead = (isOwnerUnpaid: boolean, hasActive: boolean): void => {
  const navigator = getSellerNavigator();
  if (isOwnerUnpaid)
    navigator?.navigate('OWNER_PACKAGE_INFO', {
      originalSource: selfTriggerPackageModal,
      from: selfTriggerPackageModal,
      hook_name: selfTriggerPackageModal,
      isCommercial: false,
      blockedToggle: false,
      screen: LISTINGS,
      hook_screen: SCREENS.OWNER_DASHBOARD,
    });
  else if (!hasActive) navigator?.navigate('UPLOAD_PROPERTY_STACK');
};

/** The first move of an owner’s home: who hasn’t paid, or has nothing on offer, is led to that. All others stay. */
export const navigateToDashboardOrUploadForm = (counts: object): void => {
  // One group with an active count above 0 is enough. An empty object gives false, which counts as
  // having nothing on offer.
  const hasActive = Object.values(counts).some((one) => getListingCount(one, LISTING_TYPE_ACTIVE) > 0);
  // Comes before the check of the screen, so the native side learns of active listings even when
  // the user isn't led anywhere. Nothing is sent when there are none.
  if (hasActive && isAndroid()) NewBridgeModule.updateIsActiveListingAvailable(true);
  const state = storeGetState();
  const isOwnerUnpaid = UserSelectors.getIsOwner(state) && !UserSelectors.getIsPaidProfile(state);
  if (mayLeadAway(state)) lead(isOwnerUnpaid, hasActive);
};
