/*
 * Shows one lead as a card: who asks, when, what they want, and the ways to answer. The store
 * decides whether chat is offered and whether the user is an owner, while useLeadContact supplies
 * the handlers for calling, messaging, mailing and reporting. A press on the card or on the name
 * runs the same function, which hands the lead's details to the parent. In the chat flow the card
 * shows a fixed text in place of the message and leaves the chat as the only way to answer.
 */
import { useState } from 'react';
import Gift from 'lucide-react-native/icons/gift';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PressTarget } from '@tavreno/common/ui/buttons/PressTarget';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { LeadRecord } from '../../leads/LeadRecord';
import { trackEvent } from '../../shared/analytics';
import { getTitle } from '../../shared/leadTexts';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { getTimePeriod } from '../../shared/sellerDates';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SubBrokerBadge } from '../../shared/SubBrokerBadge';
import { UserSelectors } from '../../shared/UserSelectors';
import { LeadAvatar } from './LeadAvatar';
import { LeadChatButton } from './LeadChatButton';
import { getChatOffer, getLeadExtraData, getRequirement, isPgLead, type LeadExtraData } from './leadFacts';
import { LeadWay } from './LeadWay';
import { PremiumUserBadge } from './PremiumUserBadge';
import { useLeadContact } from './useLeadContact';
import { openUserInfoDeleted } from './UserInfoDeletedSheet';

const {
  CALL_NOW_TEXT,
  CHAT_LEADS_CONTEXT,
  CHAT_NOW_TEXT,
  FREE_LEAD,
  REPORT_FRAUD,
  SERVICE_BUY,
  SERVICE_PG,
  SERVICE_RENT,
  TEXT_EMAIL,
} = SELLER_CONSTANTS;

/** More than two lines hold. */
const LONG_CONTEXT = 100;

/**
 * The arguments go by position and must keep the order used in open below. Phone and email share a
 * type, as do the two flags, so the compiler would not notice a swap.
 */
export type LeadPress = (
  leadDemandUserId: string,
  service: LeadRecord['service_type_group'],
  isBlocked: boolean | undefined,
  phoneNumber: string | undefined,
  email: string | undefined,
  isUserDeleted: boolean | undefined,
  extraData: LeadExtraData,
) => void;

interface LeadListItemProps {
  lead: LeadRecord;
  /**
   * Without it a press opens nothing, though in the chat flow it still reports to
   * setCloseChatLeads.
   */
  onItemClick?: LeadPress;
  isCommercial?: boolean;
  /** In which list it stands, and on which screen: for analytics. */
  source?: string;
  sourceScreen?: string;
  /** Among those who wrote a message: they are answered in the chat. */
  chatLeadsFlow?: boolean;
  /**
   * Called with false when the card is pressed in the chat flow, and also handed on to the chat
   * button.
   */
  setCloseChatLeads?: (closes: boolean) => void;
  /** A long message can be read to its end. */
  showMoreButton?: boolean;
  /** Who has paid to reach the seller has a diamond. */
  enableTpDiamondIcon?: boolean;
}

/**
 * Cuts the text to two lines until it is opened. The button depends on the number of characters,
 * not on measured lines: 100 characters bring none, 101 bring it. Without canGrow the text stays
 * cut.
 */
const Context = ({ text, canGrow }: { text: string; canGrow: boolean }) => {
  // Each card keeps its own state, which is lost when the card unmounts.
  const [isWhole, setWhole] = useState(false);
  return (
    <View>
      <RoleText numberOfLines={isWhole ? undefined : 2} tone="quiet">
        {text}
      </RoleText>
      {canGrow && text.length > LONG_CONTEXT && (
        <PressArea
          accessibilityState={{ expanded: isWhole }}
          hitSlop={12}
          onPress={() => setWhole(!isWhole)}
          style={styles.more}
        >
          <RoleText tone="accent">{isWhole ? 'less' : 'more'}</RoleText>
        </PressArea>
      )}
    </View>
  );
};

/** Whose lead it is, in a broker’s team. */
const TeamMember = ({ lead }: { lead: LeadRecord }) => {
  // Groups other than these two count as SERVICE_BUY, so the lookup below uses one of three known
  // keys.
  const service = [SERVICE_PG, SERVICE_RENT].find((name) => name === lead.service_type_group) ?? SERVICE_BUY;
  // Finds the team member by the seller's id within that service. Before the team is loaded, or
  // for a seller who isn't in it, there may be nobody, and then no badge is drawn.
  const person = useSellerSelector(
    ({ subBrokers: { leads } }) => leads[service][lead.seller_profile_uuid ?? ''],
  );
  // Runs when the badge calls onShow, not when the card is drawn, so a mere scroll past counts
  // nothing.
  const tell = (): void => {
    trackEvent(Analytics.EVENT_CATEGORY.LEADS, Analytics.EVENT_ACTION.SUB_BROKER_VIEWED, {});
    sendScreenViewEvent('my leads');
  };
  return person && <SubBrokerBadge onShow={tell} person={person} />;
};

/** Somebody who asks about a home: what they want, and how to answer. */
export const LeadListItem = ({
  lead,
  onItemClick,
  isCommercial = false,
  source,
  sourceScreen,
  chatLeadsFlow = false,
  setCloseChatLeads,
  showMoreButton = false,
  enableTpDiamondIcon = false,
}: LeadListItemProps) => {
  // The store itself, not a selector: the state is read at the press, so it is fresh then and its
  // changes don't draw the card again.
  const { getState } = useStore<SellerState>();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Two answers are special: 'none' hides the chat button, and 'alone' hides WhatsApp and the
  // call. With another answer all three can show.
  const chat = useSellerSelector((state) => getChatOffer(state, lead, isCommercial));
  const { call, whatsapp, mail, reportFraud } = useLeadContact(lead, { isCommercial, source, sourceScreen });
  const { phone_number: phone, email, user_deleted: isDeleted } = lead;
  // A lead without a message gives an empty string, and the block for it is then left out.
  const context = chatLeadsFlow ? CHAT_LEADS_CONTEXT : (lead.context ?? '');
  const requirement = getRequirement(lead);
  // All four must hold. The strict comparison leaves out leads whose priority_access is missing or
  // null.
  const isPremium = enableTpDiamondIcon && !isCommercial && !isPgLead(lead) && lead.priority_access === true;

  // Shared by the card and the name, so both do the same. The chat flow is told first, then the
  // parent gets the lead; the extra data is worked out only now, from the state at this moment.
  const open = (): void => {
    if (chatLeadsFlow) setCloseChatLeads?.(false);
    onItemClick?.(
      lead.lead_demand_user_id,
      lead.service_type_group,
      lead.is_blocked,
      phone,
      email,
      isDeleted,
      getLeadExtraData(getState(), lead, isCommercial),
    );
  };

  // With 'none' outside the chat flow, WhatsApp and the call stand alone; within the flow nothing
  // is left. A way is dimmed when there is no phone, but not for a deleted user, whose number may
  // be gone for that reason while the press should still get an answer.
  const renderWays = () => (
    <>
      {chat !== 'none' && (
        <View style={styles.way}>
          <LeadChatButton chatLeadsFlow={chatLeadsFlow} lead={lead} setCloseChatLeads={setCloseChatLeads} />
        </View>
      )}
      {chat !== 'alone' && !chatLeadsFlow && (
        <>
          <LeadWay
            Icon={MessageCircle}
            isMissing={!phone && !isDeleted}
            onPress={whatsapp}
            testID="leadWhatsApp"
            title={CHAT_NOW_TEXT}
          />
          <LeadWay
            Icon={Phone}
            isMissing={!phone && !isDeleted}
            onPress={call}
            testID="leadCall"
            title={CALL_NOW_TEXT}
          />
        </>
      )}
    </>
  );

  // The outer press target is kept out of the accessibility tree and the tab order, so that the
  // name, as a link, and each button can be reached on their own. An unblock_reason brings both
  // the green border and the chip; Boolean keeps an empty one from being drawn as bare text. The
  // menu needs an email, and for a deleted user it opens the sheet instead. Only owners find the
  // fraud report in it.
  return (
    <View
      style={[styles.card, lead.unblock_reason && styles.freeCard]}
      testID={SELLER_TEST_IDS.LEAD_CARD_ITEM}
    >
      {Boolean(lead.unblock_reason) && (
        <View style={styles.freeChip}>
          <Gift color={ROLES.light.success} size={12} />
          <RoleText kind="note" style={styles.freeText} tone="success">
            {FREE_LEAD}
          </RoleText>
          <Gift color={ROLES.light.success} size={12} />
        </View>
      )}
      <PressTarget
        accessible={false}
        onPress={open}
        style={styles.content}
        tabIndex={-1}
        testID={SELLER_TEST_IDS.LEAD_CARD_ITEM_CLICK}
      >
        <View style={styles.profile}>
          <View style={styles.person}>
            <LeadAvatar leadId={lead.id}>{isPremium && <PremiumUserBadge />}</LeadAvatar>
            <PressArea accessibilityRole="link" activeOpacity={1} onPress={open} style={styles.name}>
              <RoleText accessibilityRole="text" kind="heading" numberOfLines={2} style={styles.title}>
                {getTitle(lead.name, lead.id)}
              </RoleText>
            </PressArea>
          </View>
          <TeamMember lead={lead} />
          <RoleText kind="note" style={styles.time} tone="quiet">
            {lead.created_at ? getTimePeriod(lead.created_at) : ''}
          </RoleText>
        </View>
        {context !== '' && <Context canGrow={showMoreButton} text={context} />}
        {requirement !== '' && <RoleText>{requirement}</RoleText>}
        <View style={styles.ways}>
          <View style={styles.answers}>{renderWays()}</View>
          {Boolean(email) && (
            <OverflowMenu
              insteadOfOpening={isDeleted ? openUserInfoDeleted : undefined}
              label={`More ways to reach ${getTitle(lead.name, lead.id)}`}
              testID="leadMenu"
            >
              <MenuItem onPress={mail}>{TEXT_EMAIL}</MenuItem>
              {isOwner && <MenuItem onPress={reportFraud}>{REPORT_FRAUD}</MenuItem>}
            </OverflowMenu>
          )}
        </View>
      </PressTarget>
    </View>
  );
};

/**
 * The card's hidden overflow clips the free chip to the round top corner, so the chip rounds only
 * its lower right one. The automatic margin pushes the time to the right edge, also after it has
 * wrapped. The ways share the free width and wrap when they don't fit.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: ROLES.light.card },
  freeCard: { borderWidth: 1, borderColor: ROLES.light.success },
  freeChip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    columnGap: 6,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderBottomRightRadius: 10,
    backgroundColor: '#e3f5ea',
  },
  freeText: { fontSize: 10, lineHeight: 14 },
  content: { rowGap: 10, padding: 12 },
  // A long name, or a large one, sends the time to the next line.
  profile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  person: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { flexGrow: 1, flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  time: { marginLeft: 'auto' },
  title: { fontSize: 18, lineHeight: 24 },
  more: { alignSelf: 'flex-start' },
  ways: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  answers: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  way: { flexGrow: 1 },
});
