/*
 * Sends one analytics event for a press on a lead, in which `cta` tells what was pressed and the
 * lead’s id is a string, whether it came as one or as a number.
 */
import { trackEvent } from '../../../shared/analytics';
import { Analytics } from '../../../shared/sellerEvents';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

interface PressedLead {
  leadId: number | string;
  isBonusLead: boolean;
  sellerUuid: string;
}

/** Something of a lead’s card, or of its row, was pressed. */
export const trackLeadPress = (cta: string, { leadId, isBonusLead, sellerUuid }: PressedLead): void =>
  trackEvent(EVENT_CATEGORY.LEADS_MODAL, EVENT_ACTION.BUTTON_CLICKED, {
    lead_id: String(leadId),
    locked: false,
    bonus: isBonusLead,
    cta,
    profile_uuid: sellerUuid,
  });
