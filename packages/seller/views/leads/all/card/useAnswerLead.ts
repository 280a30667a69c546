/*
 * Gives a view two handlers for contacting a lead, `call` and `whatsapp`. Both stop if
 * `explainSilence` finds the lead out of reach, or if there is no phone number. A call opens at
 * once; a message first waits for its shortened link, and `isPreparing` tells whether it is still
 * wanted by then.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { openUserInfoDeleted } from '../../../listings/leadRow/UserInfoDeletedSheet';
import { trackEvent } from '../../../shared/analytics';
import { getGAEventData } from '../../../shared/leadEvents';
import { callLink, openContact, whatsappLink } from '../../../shared/openContact';
import { Analytics } from '../../../shared/sellerEvents';
import type { SellerState } from '../../../shared/state/SellerState';
import { UserSelectors } from '../../../shared/UserSelectors';
import type { LeadRecord } from '../../LeadRecord';
import { openContactSales } from '../../unblock/ContactSalesSheet';
import { prepareContactMessage } from './leadMessages';

/** Says why somebody can’t be reached, if so. */
export const explainSilence = (lead: LeadRecord): boolean => {
  // Only one sheet opens: if both marks are set, the deleted user goes before the blocked one.
  if (lead.user_deleted) openUserInfoDeleted();
  else if (lead.is_blocked) openContactSales();
  return lead.user_deleted === true || lead.is_blocked === true;
};

/** The ways to answer a lead: by phone, and by a message with a link to the home that they asked about. */
export const useAnswerLead = (lead: LeadRecord, isCommercial: boolean) => {
  // The state is read at the moment of a press, so changes in the store don’t render the view
  // again.
  const { dispatch: send, getState } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  // Whoever calls or goes on meanwhile wants no message any more.
  const isPreparing = useRef(false);
  const giveUp = (): void => {
    isPreparing.current = false;
  };
  // A view that is gone wants no message either, so one that is ready later opens nothing.
  useEffect(
    () => () => {
      isPreparing.current = false;
    },
    [],
  );
  const phone = lead.phone_number ?? '';

  const tell = (cta: string): void => {
    const { category, leadDetails } = getGAEventData(lead);
    trackEvent(category, Analytics.EVENT_ACTION.VIEWED_CONTACT, {
      ...Analytics.EVENT_LABEL.connectLabel,
      ...leadDetails,
      cta,
    });
  };
  const write = async (): Promise<void> => {
    // Further presses are dropped while a message is being prepared or opened.
    if (isPreparing.current) return;
    isPreparing.current = true;
    const state = getState();
    const message = await prepareContactMessage(
      { id: lead.service_object_id, service: lead.service_type_group ?? '', isCommercial },
      UserSelectors.getUserType(state),
      {
        buyerName: lead.name,
        projectName: lead.project_name,
        cityName: lead.property_config?.polygon_uuid?.city_name,
        sellerName: UserSelectors.getUserName(state),
      },
    );
    // The link may take up to 3 seconds, and a call or an unmount can have cleared the mark in
    // that time.
    if (!isPreparing.current) return;
    await openContact(whatsappLink(phone, message), dispatch);
    giveUp();
  };

  return {
    call: (): void => {
      if (explainSilence(lead) || !phone) return;
      // Comes before the call, so that a message still in preparation doesn’t open on top of it.
      giveUp();
      tell('call');
      void openContact(callLink(phone), dispatch);
    },
    whatsapp: (): void => {
      if (explainSilence(lead) || !phone) return;
      // Counts the press itself, even if its message is given up later.
      tell('whatsapp');
      void write();
    },
  };
};
