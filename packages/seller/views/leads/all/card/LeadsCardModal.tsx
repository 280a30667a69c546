/*
 * Draws the card of a lead and, as a separate component, the ways to answer it. Both accept the
 * seller's own leads and suggested ones, and isSuggested tells them apart: a suggested lead has no
 * status, notes, manager or share button here, and chat is its one way to answer. The card changes
 * no marks itself; it asks its parent, through setChildIndexModal, to show the view that does. A
 * press on chat is tracked and then reported through onLeave.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getChatOffer } from '../../../listings/leadRow/leadFacts';
import { getTitle } from '../../../shared/leadTexts';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { getTimePeriod } from '../../../shared/sellerDates';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { setSuggestedLeadsInterest } from '../../leadActions';
import type { LeadRecord } from '../../LeadRecord';
import { LEADS } from '../../LEADS';
import { isSuggested, type AnyLead } from '../../parseLeads';
import { AllLeadsChatButton } from '../list/AllLeadsChatButton';
import { LeadStatusPill } from '../list/LeadStatusPill';
import { InterestedProperties } from './InterestedProperties';
import { LEAD_VIEW, type LeadView } from './LEAD_VIEW';
import { LeadCardActionsRow } from './LeadCardActionsRow';
import { LeadModalActionButton } from './LeadModalActionButton';
import { LeadShareButton } from './LeadShareButton';
import { getLeadStatus, type StatusInfo } from './leadStatus';
import { trackLeadPress } from './trackLeadPress';
import { useAnswerLead } from './useAnswerLead';

const { CALL_NOW_TEXT, CHAT_NOW_TEXT } = SELLER_CONSTANTS;

/**
 * Given to the chat button as a component. It is defined out here so that it stays the same one
 * across renders; made inside a component, it would be mounted anew each time.
 */
const ChatFace = () => (
  <View style={styles.chat}>
    <MessageSquareText color={ROLES.light.card} size={18} />
    <RoleText kind="button" style={styles.chatText}>
      {LEADS.CHAT_ICON_TEXT}
    </RoleText>
  </View>
);

/**
 * Missing parts are dropped before the join, so no separator is left over when only the age or
 * only the broker mark is there.
 */
const Age = ({ lead }: { lead: AnyLead }) => (
  <RoleText kind="note" tone="quiet">
    {[
      lead.created_at && getTimePeriod(lead.created_at, true, true),
      !isSuggested(lead) && lead.is_broker && LEADS.BROKER,
    ]
      .filter(Boolean)
      .join('  |  ')}
  </RoleText>
);

/** Who of a broker’s team looks after a lead. */
const Manager = ({ lead }: { lead: LeadRecord }) => {
  // Looked up by the profile the lead belongs to. Without a name for it the line is left out
  // altogether.
  const name = useSellerSelector(
    ({ subBrokers: { leads } }) => leads.buy[lead.seller_profile_uuid ?? '']?.name,
  );
  return name ? <RoleText kind="note" tone="quiet">{`Managed by: ${name}`}</RoleText> : null;
};

interface OwnLeadProps {
  lead: LeadRecord;
  /**
   * Statuses by lead id, for all leads and not just this one.
   */
  statusInfo: StatusInfo;
  setChildIndexModal: (view: LeadView) => void;
  setIsNotesFlow: (isNotesFlow: boolean) => void;
}

/**
 * What is left in views after lead and statusInfo are the two setters; the row below needs both
 * and gets them by the spread. The status itself is a button that opens the status view.
 */
const Marks = ({ lead: { lead_demand_user_id: leadId }, statusInfo, ...views }: OwnLeadProps) => (
  <>
    <PressArea
      activeOpacity={0.8}
      hitSlop={8}
      onPress={() => views.setChildIndexModal(LEAD_VIEW.STATUS)}
      style={styles.status}
      testID="changeStatus"
    >
      <LeadStatusPill {...getLeadStatus(leadId, statusInfo)} />
      <ChevronDown color={ROLES.light.quiet} size={18} />
    </PressArea>
    <LeadCardActionsRow {...views} leadDemandUserId={leadId} leadsStatusInfoValue={statusInfo} />
  </>
);

interface Leaving {
  /** Leads away from the list. */
  onLeave: () => void;
}

/**
 * Speaks of the seller's own leads unless told otherwise; LeadCardWays widens it to both kinds.
 */
interface WaysProps<Lead = LeadRecord> {
  lead: Lead;
  isCommercial: boolean;
  onChat: () => void;
}

/**
 * The chat offer decides what is shown: with 'alone' there is chat only, with 'none' only WhatsApp
 * and the call, and with another value all three. WhatsApp and the call also need a phone number.
 * Boolean() matters there: an empty number would otherwise be the result of && and be rendered
 * itself, outside of a text.
 */
const OwnWays = ({ lead, isCommercial, onChat }: WaysProps) => {
  const chat = useSellerSelector((state) => getChatOffer(state, lead, isCommercial));
  const { call, whatsapp } = useAnswerLead(lead, isCommercial);
  return (
    <View style={styles.ways}>
      {chat !== 'alone' && Boolean(lead.phone_number) && (
        <>
          <LeadModalActionButton
            Icon={MessageCircle}
            backgroundColor={ROLES.light.success}
            onPress={whatsapp}
            testID="cardWhatsApp"
            text={CHAT_NOW_TEXT}
          />
          <LeadModalActionButton
            Icon={Phone}
            backgroundColor={ROLES.light.tint}
            onPress={call}
            testID="cardCall"
            text={CALL_NOW_TEXT}
            textColor={ROLES.light.accent}
          />
        </>
      )}
      {chat !== 'none' && (
        <AllLeadsChatButton Face={ChatFace} label="Chat-bottomsheet-agent" lead={lead} onPress={onChat} />
      )}
    </View>
  );
};

/** Below the card, always in sight: how to answer. */
export const LeadCardWays = ({
  lead,
  isCommercial,
  onLeave,
}: Omit<WaysProps<AnyLead>, 'onChat'> & Leaving) => {
  const dispatch = useSellerDispatch();
  const sellerUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  // Besides choosing the branch, this constant narrows the type of lead, which is why lead_id can
  // be read in one case and id in the other.
  const isBonusLead = isSuggested(lead);
  // Interest is noted for suggested leads only, then the press is tracked under the id of its
  // kind. onLeave comes last, as it leads away from the list.
  const chat = (): void => {
    if (isBonusLead) dispatch(setSuggestedLeadsInterest({ id: lead.lead_id }));
    trackLeadPress('chat', { leadId: isBonusLead ? lead.lead_id : lead.id, isBonusLead, sellerUuid });
    onLeave();
  };
  // A suggested lead gets the chat button without a look at the chat offer, and stays out of
  // OwnWays, which needs a LeadRecord.
  return isBonusLead ? (
    <AllLeadsChatButton Face={ChatFace} label="Chat-bottomsheet-agent" lead={lead} onPress={chat} />
  ) : (
    <OwnWays isCommercial={isCommercial} lead={lead} onChat={chat} />
  );
};

/**
 * Takes over the props of an own lead, but widens lead to both kinds. The others are used only if
 * the lead turns out to be the seller's own.
 */
interface LeadsCardModalProps extends Omit<OwnLeadProps, 'lead'> {
  lead: AnyLead;
  thumbnails: Readonly<Record<string, string>>;
}

/** All about somebody who asked, and what the seller makes of them. */
export const LeadsCardModal = ({ lead, thumbnails, ...marks }: LeadsCardModalProps) => {
  const userType = useSellerSelector(UserSelectors.getUserType);
  const sellerUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const isBonusLead = isSuggested(lead);
  // The two kinds keep id and name in different fields. From here on the card works with one of
  // each.
  const leadId = isBonusLead ? lead.lead_id : lead.id;
  const name = getTitle(isBonusLead ? lead.buyer_name : lead.name, leadId);
  // Its city_name steps in for the locality when a lead is shared. The || below makes an empty
  // locality_name fall back as well, where ?? would keep it.
  const place = isBonusLead ? undefined : lead.property_config?.polygon_uuid;
  // Only a broker gets the share button, and only on an own lead, so isBonusLead can be a plain
  // false there. Marks and Manager are behind the same check because they read fields of a
  // LeadRecord.
  return (
    <View style={styles.card} testID="leadCard">
      <View>
        <View style={styles.head}>
          <RoleText accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {name}
          </RoleText>
          {isBroker(userType) && !isBonusLead && (
            <LeadShareButton
              isBonusLead={false}
              leadId={lead.id}
              localityName={lead.locality_name || place?.city_name}
              name={name}
              phoneNumber={lead.phone_number}
              projectName={lead.project_name}
              sellerUuid={sellerUuid}
            />
          )}
        </View>
        <Age lead={lead} />
      </View>
      {!isBonusLead && <Marks {...marks} lead={lead} />}
      <InterestedProperties lead={lead} thumbnails={thumbnails} />
      {!isBonusLead && <Manager lead={lead} />}
    </View>
  );
};

/**
 * The chat face has the height of 44 and the radius of 8 that LeadModalActionButton has too, so
 * that the buttons line up in one row. Change them in both places.
 */
const styles = StyleSheet.create({
  card: { rowGap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flexShrink: 1, fontFamily: FONTS.appFontMedium, fontSize: 16, lineHeight: 20 },
  status: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: 4 },
  ways: { flexDirection: 'row', columnGap: 8 },
  chat: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ROLES.light.accent,
  },
  chatText: { fontSize: 13, color: ROLES.light.card },
});
