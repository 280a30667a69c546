/*
 * Draws one lead as a card in the list of all services. Both kinds of lead share the title, the
 * time and a line on what is wanted. A seller's own lead also has its status, a call that was
 * planned, and the ways to answer; a bonus lead has none of these and is answered from its opened
 * card. Pressing the card calls onOpen, while the buttons inside have actions of their own.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Gift from 'lucide-react-native/icons/gift';
import Lock from 'lucide-react-native/icons/lock';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { writeTime } from '@tavreno/common/shared/dates/instant';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getChatOffer, getRequirement } from '../../../listings/leadRow/leadFacts';
import { LeadWay } from '../../../listings/leadRow/LeadWay';
import { getTitle } from '../../../shared/leadTexts';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../../shared/SELLER_TEST_IDS';
import { getTimePeriod } from '../../../shared/sellerDates';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import type { LeadRecord } from '../../LeadRecord';
import { LEADS } from '../../LEADS';
import { LeadsSelector } from '../../lists/LeadSelectors';
import { isSuggested, type AnyLead } from '../../parseLeads';
import type { SuggestedLead } from '../../suggested/SuggestedLead';
import { openContactSales } from '../../unblock/ContactSalesSheet';
import { getInterestedProperties } from '../card/interestedHomes';
import { canBeCalledAgain, getLeadStatus, type StatusInfo } from '../card/leadStatus';
import { trackLeadPress } from '../card/trackLeadPress';
import { useAnswerLead } from '../card/useAnswerLead';
import { AllLeadsChatButton } from './AllLeadsChatButton';
import { LeadStatusPill } from './LeadStatusPill';

const { CALL_NOW_TEXT, CHAT_NOW_TEXT } = SELLER_CONSTANTS;

interface TitleRowProps {
  title: string;
  isBonusLead: boolean;
}

const TitleRow = ({ title, isBonusLead }: TitleRowProps) => (
  <View style={styles.titleRow}>
    <RoleText ellipsizeMode="tail" numberOfLines={2} style={styles.title}>
      {title}
    </RoleText>
    <ChevronRight color={ROLES.light.quiet} size={16} />
    {isBonusLead && (
      <View style={styles.bonus}>
        <Gift color={BONUS_PINK} size={12} />
        <RoleText style={styles.bonusText}>{LEADS.BONUS_LEAD}</RoleText>
      </View>
    )}
  </View>
);

/** How to answer a lead of the seller’s own. */
const Ways = ({ lead, isCommercial }: { lead: LeadRecord; isCommercial: boolean }) => {
  // One of the values 'alone' and 'none', or something else: 'alone' leaves just the chat button,
  // 'none' just WhatsApp and phone, and anything else shows all three.
  const chat = useSellerSelector((state) => getChatOffer(state, lead, isCommercial));
  const sellerUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const { call, whatsapp } = useAnswerLead(lead, isCommercial);
  // A blocked lead offers the unlocking and nothing else, whatever the chat offer says. The hooks
  // are called before this return, so their order holds when a lead is unblocked.
  if (lead.is_blocked)
    return (
      <PressArea onPress={openContactSales} style={styles.unlock} testID={SELLER_TEST_IDS.UNLOCK_CTA}>
        <Lock color={ROLES.light.accent} size={16} />
        <RoleText tone="accent">Unlock this lead</RoleText>
      </PressArea>
    );
  // Both ways count as missing when there is no phone number, except where the user was deleted.
  // The chat press is tracked with isBonusLead false, since this part is drawn for the seller's
  // own leads alone.
  return (
    <View style={styles.ways}>
      {chat !== 'alone' && (
        <>
          <LeadWay
            Icon={MessageCircle}
            isMissing={!lead.phone_number && !lead.user_deleted}
            onPress={whatsapp}
            testID={SELLER_TEST_IDS.WHATSAPP_CTA}
            title={CHAT_NOW_TEXT}
          />
          <LeadWay
            Icon={Phone}
            isMissing={!lead.phone_number && !lead.user_deleted}
            onPress={call}
            testID={SELLER_TEST_IDS.CALL_CTA}
            title={CALL_NOW_TEXT}
          />
        </>
      )}
      {chat !== 'none' && (
        <AllLeadsChatButton
          label="Chat-lead-row"
          lead={lead}
          onPress={() => trackLeadPress('chat', { leadId: lead.id, isBonusLead: false, sellerUuid })}
        />
      )}
    </View>
  );
};

/**
 * Puts the facts of all wanted homes into one line. Empty ones are dropped before joining, so no
 * separator stands alone: a type, no area, a price and an address give three parts with two
 * separators. Without any homes the line is empty.
 */
const wishOf = (lead: SuggestedLead): string =>
  getInterestedProperties(lead)
    .flatMap(({ apartmentPropertyType, area, price, address }) => [
      apartmentPropertyType,
      area,
      price,
      address,
    ])
    .filter(Boolean)
    .join('  |  ');

interface RevampLeadRowProps {
  lead: AnyLead;
  /**
   * Looked up by lead_demand_user_id, not by the id of the lead.
   */
  statusInfo: StatusInfo;
  isCommercial: boolean;
  onOpen: () => void;
}

/** What the seller has noted on a lead. */
const Marks = ({ leadId, statusInfo }: { leadId: string; statusInfo: StatusInfo }) => {
  // A lead without a follow-up has no entry here, hence the optional access below.
  const followUp = useSellerSelector(LeadsSelector.getFollowUpDates)[leadId];
  // The planned call is shown only if the follow-up is applied and the lead's status still allows
  // a call. Its time stamp is in seconds and writeTime is given milliseconds: 1700000000 becomes
  // 1700000000000.
  return (
    <View style={styles.marks}>
      <LeadStatusPill {...getLeadStatus(leadId, statusInfo)} />
      {followUp?.isFollowUpApplied && canBeCalledAgain(statusInfo[leadId]) && (
        <RoleText kind="note" tone="quiet">
          {`Call: ${writeTime(followUp.date.timeStamp * 1000, 'D MMM, h:mm A')}`}
        </RoleText>
      )}
    </View>
  );
};

/** Somebody in the list of all services: a press opens their card. */
export const RevampLeadRow = ({ lead, statusInfo, isCommercial, onOpen }: RevampLeadRowProps) => {
  // Besides choosing what is drawn, this narrows the type: the two kinds keep name and id in
  // different fields, so each branch must read its own.
  const isBonusLead = isSuggested(lead);
  const title = isBonusLead ? getTitle(lead.buyer_name, lead.lead_id) : getTitle(lead.name, lead.id);
  // The whole card takes presses, but is hidden from screen readers and the tab order, as one
  // accessible element would swallow the buttons within. The name inside is the link they reach
  // instead, and it calls the same onOpen. A lead without created_at gets an empty time.
  return (
    <PressTarget
      accessible={false}
      onPress={onOpen}
      style={styles.card}
      tabIndex={-1}
      testID={isBonusLead ? SELLER_TEST_IDS.BONUS_LEAD_ITEM_CONTAINER : SELLER_TEST_IDS.LEAD_ITEM_CONTAINER}
    >
      <View style={styles.head}>
        <PressArea accessibilityRole="link" activeOpacity={1} onPress={onOpen} style={styles.name}>
          <TitleRow isBonusLead={isBonusLead} title={title} />
        </PressArea>
        <RoleText kind="note" tone="quiet">
          {lead.created_at ? getTimePeriod(lead.created_at, true) : ''}
        </RoleText>
      </View>
      <RoleText>{isBonusLead ? wishOf(lead) : getRequirement(lead)}</RoleText>
      {!isBonusLead && (
        <>
          <Marks leadId={lead.lead_demand_user_id} statusInfo={statusInfo} />
          <Ways isCommercial={isCommercial} lead={lead} />
        </>
      )}
    </PressTarget>
  );
};

/**
 * Must stay above the styles, which read it while the module loads. TitleRow stands higher up but
 * reads it only when it renders.
 */
const BONUS_PINK = '#c2185b';

/**
 * The ways wrap, so on a narrow screen the third button moves to a new line and isn't cut off.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flex: 1, minHeight: 32, justifyContent: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  title: { flexShrink: 1, fontFamily: FONTS.appFontMedium, fontSize: 16, lineHeight: 20 },
  bonus: { flexDirection: 'row', alignItems: 'center', columnGap: 3, marginLeft: 4 },
  bonusText: { fontSize: 10, lineHeight: 14, color: BONUS_PINK },
  marks: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  unlock: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 44,
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
});
