/*
 * Builds the callback that takes the outcome of unblocking a lead, bound to the listing's service
 * and a dispatch. An address is opened at once. When the lead cap was reached, the open modal
 * closes first; then a home goes to the blocker screen, while a commercial listing or SERVICE_PG
 * gets a modal whose upgrade button leads to the packages.
 */
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { hideModal, showModal } from '../../shared/modalBox';
import { openContact } from '../../shared/openContact';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { hookNames } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import type { AskedEnquiries } from '../leadActions';
import { LeadCapModal } from './LeadCapModal';
import type { OpenContact } from './ownerLeadActions';

const { OWNER_LEADS_REWAMP, SERVICE_PG } = SELLER_CONSTANTS;
const HOOK = hookNames.selfTriggerPackageModal;

/** What follows once somebody was unblocked, or couldn’t be. Homes have a page of their own that says how to go on. */
export const openLeadContact =
  ({ type, isCommercial = false }: AskedEnquiries, dispatch: Dispatch<SellerState>): OpenContact =>
  (address, isLeadCap = false, capDetails = '') => {
    if (!isLeadCap) {
      void openContact(address, dispatch);
      return;
    }
    const way = {
      originalSource: HOOK,
      from: HOOK,
      hook_name: HOOK,
      isCommercial,
      service: type,
      blockedToggle: false,
      screen: OWNER_LEADS_REWAMP,
      hook_screen: OWNER_LEADS_REWAMP,
    };
    const openPackages = (): void => getSellerNavigator()?.navigate('OWNER_PACKAGE_INFO', way);
    const tell = (): void => {
      if (!isCommercial && type !== SERVICE_PG) getSellerNavigator()?.navigate('LEAD_BLOCKER_SCREEN', way);
      else
        showModal({
          renderedComponent: () => (
            <LeadCapModal capDetails={capDetails} onUpgrade={() => hideModal({ whenGone: openPackages })} />
          ),
        });
    };
    // `tell` runs only once the open modal is gone, so the cap modal isn't shown in a box that is
    // still closing.
    hideModal({ whenGone: tell });
  };
