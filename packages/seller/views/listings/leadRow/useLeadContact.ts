/*
 * Gives a lead row or page its handlers for calling, WhatsApp, mail and reporting fraud. The first
 * three pass through reach, which decides whether the contact opens, a sheet explains that the
 * person has left, or the blocked-lead flow starts. State is read from the store at the time of
 * the press, so the hook doesn't subscribe its component to it. Around the opening, the handlers
 * send analytics that differ for owners.
 */
import { useStore } from 'react-redux';
import { SELLER_URLS } from '@tavreno/common/domain/accounts/SELLER_URLS';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import type { LeadRecord } from '../../leads/LeadRecord';
import { trackEvent } from '../../shared/analytics';
import { findCityByUUID } from '../../shared/findCityByUUID';
import { blockStatusOf, getGAEventData, sendOwnerLeadViewedEvent } from '../../shared/leadEvents';
import { onBlockLeadCTAClick } from '../../shared/onBlockLeadCTAClick';
import { callLink, mailLink, openContact, whatsappLink } from '../../shared/openContact';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics, EA, EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { openUserInfoDeleted } from './UserInfoDeletedSheet';

const { REPORT_FRAUD, WHATSAPP_PREFILLED_TEXT } = SELLER_CONSTANTS;
const { EVENT_ACTION, EVENT_LABEL } = Analytics;

export interface LeadPlace {
  isCommercial: boolean;
  /** In which list the lead is shown, and on which screen: for analytics. */
  source?: string;
  sourceScreen?: string;
}

/** An owner says which home it is about. */
export const ownersText = (state: SellerState, lead: LeadRecord, isCommercial: boolean): string => {
  // The first attached property wins over service_object_id; with neither, the link is built with
  // an empty id.
  const id = lead.properties?.[0]?.id ?? lead.service_object_id ?? '';
  const link = SELLER_URLS.previewListingURL(id, lead.service_type_group ?? '', { isCommercial });
  const city = findCityByUUID(UserSelectors.getOperatingCities(state), lead.city_uuid);
  // Either part may be missing: the filter keeps a stray comma out, so a locality without a known
  // city stands alone.
  const place = [lead.polygon_uuid?.locality_name, city].filter(Boolean).join(', ');
  const [before, after] = WHATSAPP_PREFILLED_TEXT;
  return `${before} ${link} in ${place} ${after}`;
};

/** The ways to answer a lead. Who is blocked can’t be reached until the seller has more, who has left not at all. */
export const useLeadContact = (
  lead: LeadRecord,
  { isCommercial, source, sourceScreen = SCREENS.LEADS_TAB }: LeadPlace,
) => {
  const { dispatch: send, getState } = useStore<SellerState>();
  const dispatch = send as Dispatch<SellerState>;
  const { phone_number: phone, email } = lead;

  /** Whoever has left may have taken the number along. */
  const reach = (way: string | undefined, openWay: (way: string) => void): void => {
    // The order matters: a deleted user may have no number left, and must still get the sheet
    // rather than a press that does nothing. A missing way comes next, so a blocked lead without a
    // number starts no unblocking.
    if (lead.user_deleted) return openUserInfoDeleted();
    if (!way) return;
    if (lead.is_blocked)
      onBlockLeadCTAClick(UserSelectors.getUserType(getState()), isCommercial, lead.service_type_group);
    else openWay(way);
  };
  const open = (link: string): void => void openContact(link, dispatch);

  const call = (): void => {
    reach(phone, (number) => {
      open(callLink(number));
      // Being inside the callback, these events are sent just for calls that reach lets through.
      const told = getGAEventData({ ...lead, source });
      if (UserSelectors.getIsOwner(getState())) sendOwnerLeadViewedEvent(EVENT_LABEL.callIconLabel, told);
      trackEvent(told.category, EVENT_ACTION.VIEWED_CONTACT, {
        ...EVENT_LABEL.connectLabel,
        ...told.leadDetails,
      });
    });
  };

  const whatsapp = (): void => {
    const state = getState();
    const isOwner = UserSelectors.getIsOwner(state);
    // Sent ahead of reach, so an owner's press counts even when the lead is blocked, has left or
    // has no number.
    if (isOwner) sendOwnerLeadViewedEvent(EVENT_LABEL.waIconLabel, getGAEventData({ ...lead, source }));
    reach(phone, (number) =>
      open(whatsappLink(number, isOwner ? ownersText(state, lead, isCommercial) : '')),
    );
    // This counts presses with a number at hand, not chats that opened: blocked_status goes along
    // because a blocked lead gets here too.
    if (isOwner && phone)
      trackEvent(EC.WHATSAPP_CHAT, EA.CLICKED, {
        userId: String(UserSelectors.getProfileUuid(state)),
        lead_id: String(lead.id),
        blocked_status: blockStatusOf(lead),
        screen: sourceScreen,
      });
  };

  return {
    call,
    whatsapp,
    mail: (): void => reach(email, (address) => open(mailLink(address))),
    // Bypasses reach because the mail goes to support, not to the lead: a blocked or departed
    // person can still be reported.
    reportFraud: (): void => open(mailLink(buildConfig.SUPPORT_EMAIL, `${REPORT_FRAUD}: lead ${lead.id}`)),
  };
};
