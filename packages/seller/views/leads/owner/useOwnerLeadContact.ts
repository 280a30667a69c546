/*
 * Gives a lead's row two handlers, call and whatsapp, whichever state the lead is in. For an
 * unblocked lead they come straight from useLeadContact. For a blocked one they report the event
 * and dispatch onBlockedLeadContact, whose success callback opens the contact.
 */
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openUserInfoDeleted } from '../../listings/leadRow/UserInfoDeletedSheet';
import { ownersText, useLeadContact } from '../../listings/leadRow/useLeadContact';
import { getGAEventData, sendOwnerLeadViewedEvent } from '../../shared/leadEvents';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import type { AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { leadIdOf } from '../ofListing/listingEnquiries';
import { openLeadContact } from './openLeadContact';
import { onBlockedLeadContact } from './ownerLeadActions';

const { callIconLabel, waIconLabel } = Analytics.EVENT_LABEL;

/** How an owner calls a lead, or writes to them. Whoever is blocked is unblocked by it. */
export const useOwnerLeadContact = (lead: LeadRecord, listing: AskedEnquiries) => {
  // Takes the store itself instead of a selector: the state is read only on a press, so changes to
  // it do not redraw each row.
  const { dispatch: send, getState } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  const { isCommercial = false } = listing;
  // Called for blocked leads too, although its handlers then go unused, because a hook may not
  // depend on a condition.
  const { call, whatsapp } = useLeadContact(lead, {
    isCommercial,
    sourceScreen: SELLER_CONSTANTS.OWNER_LEADS_REWAMP,
  });

  const unblock = (way: { call: true } | { whatsApp: true }): void => {
    // Comes before the event and the dispatch, so for a deleted user nothing is reported and no
    // unblocking is asked for.
    if (lead.user_deleted) {
      openUserInfoDeleted();
      return;
    }
    // The key that is present in way picks the label, and the same object is spread into the
    // payload below. Event and request thus name the same way.
    sendOwnerLeadViewedEvent('call' in way ? callIconLabel : waIconLabel, getGAEventData(lead));
    dispatch(
      onBlockedLeadContact({
        ...way,
        leadId: leadIdOf(lead),
        listingId: listing.id,
        whatsAPPPostFixContent: ownersText(getState(), lead, isCommercial),
        onSuccessCallback: openLeadContact(listing, dispatch),
      }),
    );
  };
  return lead.is_blocked
    ? { call: () => unblock({ call: true }), whatsapp: () => unblock({ whatsApp: true }) }
    : { call, whatsapp };
};
