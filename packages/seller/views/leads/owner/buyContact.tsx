/*
 * Makes the action behind the button of a buyer’s card.
 */
import type { Dispatchable } from '@tavreno/common/frame/state/epics';
import { showModal } from '../../shared/modalBox';
import type { SellerState } from '../../shared/state/SellerState';
import type { LeadRecord } from '../LeadRecord';
import { BoughtContactSheet } from './BoughtContactSheet';
import { onSellerContact } from './ownerLeadActions';
import type { OwnerListing } from './useOwnerListing';

/** Takes a credit of the listing’s package for a buyer’s number, and shows it. */
export const buyContact =
  (lead: LeadRecord, { asked, slotId }: OwnerListing): Dispatchable<SellerState> =>
  (dispatch) => {
    // The sheet gets the lead that comes back, not the one that was pressed.
    const onBought = (bought: LeadRecord): void =>
      showModal({ renderedComponent: () => <BoughtContactSheet lead={bought} listing={asked} /> });
    // Without a slot nothing is dispatched, so no sheet opens either.
    if (slotId !== undefined) dispatch(onSellerContact({ slotId, lead, listing: asked, onBought }));
  };
