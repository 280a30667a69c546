/*
 * Draws one lead as a card: who it is, when they came, what they look for, and the ways to reach
 * them. What can be offered is worked out first, from the lead’s own fields and from the store,
 * and the markup then follows those few flags. Being blocked changes the most: it adds a lock,
 * takes the chat away and sends a press on the name to the caller instead of to the lead’s page.
 * WhatsApp and call come from a hook that gets the same lead and listing, so the card holds no
 * contact logic itself.
 */
import Lock from 'lucide-react-native/icons/lock';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useStore } from 'react-redux';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadAvatar } from '../../listings/leadRow/LeadAvatar';
import { LeadChatButton } from '../../listings/leadRow/LeadChatButton';
import { getChatOffer, getLeadExtraData } from '../../listings/leadRow/leadFacts';
import { LeadWay } from '../../listings/leadRow/LeadWay';
import { openLead } from '../../listings/leadRow/openLead';
import { getTitle } from '../../shared/leadTexts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { getTimePeriod } from '../../shared/sellerDates';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { AskedEnquiries } from '../leadActions';
import type { LeadRecord } from '../LeadRecord';
import { getMatchingSeekerConfig } from './getMatchingSeekerConfig';
import { InfoTitleBadge } from './InfoTitleBadge';
import { LeadRequirementRow } from './LeadRequirementRow';
import { useOwnerLeadContact } from './useOwnerLeadContact';

const { CALL_NOW_TEXT, CHAT_NOW_TEXT, TAVRENO_PREMIUM } = SELLER_CONSTANTS;

interface OwnerLeadCardProps {
  lead: LeadRecord;
  /** They ask about it, or it would suit them. */
  listing: AskedEnquiries;
  /** In place of their page, which a blocked lead hasn’t got. */
  onBlockedLeadClick?: () => void;
}

/** Somebody who wants an owner’s home, and how to reach them. */
export const OwnerLeadCard = ({ lead, listing, onBlockedLeadClick }: OwnerLeadCardProps) => {
  // The store itself, not a selector: the state is read when the name is pressed, so it is fresh
  // then and its changes don’t redraw the card.
  const { getState } = useStore<SellerState>();
  const { isCommercial = false } = listing;
  // Two answers matter below. With 'none' there is no chat button, and with 'alone' chat takes the
  // place of WhatsApp and call. Any other answer shows the three together.
  const chat = useSellerSelector((state) => getChatOffer(state, lead, isCommercial));
  const { call, whatsapp } = useOwnerLeadContact(lead, listing);
  // A lead without a context gets an empty one, which draws no line.
  const { is_blocked: isBlocked, phone_number: phone, context = '' } = lead;
  // A blocked lead gets no chat, whatever the offer. For 'alone' that would leave no way at all,
  // so the row below lets WhatsApp and call back in for the blocked: 'alone' and not blocked gives
  // chat by itself, 'alone' and blocked gives the other two.
  const hasChat = chat !== 'none' && !isBlocked;
  // A press unblocks them first, or says that they have left.
  const isMissing = !phone && !isBlocked && !lead.user_deleted;
  const name = getTitle(lead.name, lead.id);
  // Compared field by field, so a new object with the same fields doesn’t redraw the card. The
  // fields are spread into the badge as its props.
  const tag = useSellerSelector((state) => getMatchingSeekerConfig(state, lead, listing.type), shallowEqual);

  // Reached only for leads with a lead_demand_user_id, since the others get a plain title that
  // can’t be pressed.
  const open = (): void => {
    // A blocked lead never gets as far as openLead. If the caller gave no onBlockedLeadClick, the
    // press does nothing.
    if (isBlocked) onBlockedLeadClick?.();
    else
      openLead(
        lead.lead_demand_user_id,
        lead.service_type_group,
        isBlocked,
        phone,
        lead.email,
        lead.user_deleted,
        getLeadExtraData(getState(), lead, isCommercial),
      );
  };

  // Made once, for the two places it may stand in: inside a link, or in a plain view of the same
  // style, so that names line up either way.
  const title = (
    <RoleText accessibilityRole="text" kind="heading" numberOfLines={2}>
      {name}
    </RoleText>
  );
  return (
    <View style={styles.card} testID={SELLER_TEST_IDS.LEAD_CARD_ITEM}>
      <View style={styles.profile}>
        <View style={styles.person}>
          <LeadAvatar leadId={lead.id}>
            {isBlocked && (
              <View accessible accessibilityLabel="Blocked" style={styles.lock}>
                <Lock color={ROLES.light.card} size={10} />
              </View>
            )}
          </LeadAvatar>
          {/* Buyers who haven’t asked have no page. */}
          {lead.lead_demand_user_id ? (
            <PressArea accessibilityRole="link" onPress={open} style={styles.name} testID="ownerLeadOpen">
              {title}
            </PressArea>
          ) : (
            <View style={styles.name}>{title}</View>
          )}
        </View>
        <RoleText kind="note" style={styles.time} tone="quiet">
          {lead.created_at ? getTimePeriod(lead.created_at) : ''}
        </RoleText>
      </View>
      {(tag || lead.priority_access) && (
        <View style={styles.badges}>
          {tag && <InfoTitleBadge {...tag} />}
          {lead.priority_access && (
            <InfoTitleBadge info={APP_CONSTANTS.PREMIUM_USER_DESC} title={TAVRENO_PREMIUM} />
          )}
        </View>
      )}
      {context !== '' && (
        <RoleText numberOfLines={2} tone="quiet">
          {context}
        </RoleText>
      )}
      <LeadRequirementRow lead={lead} />
      <View style={styles.ways}>
        {hasChat && (
          <View style={styles.way}>
            <LeadChatButton lead={lead} />
          </View>
        )}
        {(isBlocked || chat !== 'alone') && (
          <>
            <LeadWay
              Icon={MessageCircle}
              isMissing={isMissing}
              onPress={whatsapp}
              testID="leadWhatsApp"
              title={CHAT_NOW_TEXT}
            />
            <LeadWay
              Icon={Phone}
              isMissing={isMissing}
              onPress={call}
              testID="leadCall"
              title={CALL_NOW_TEXT}
            />
          </>
        )}
      </View>
    </View>
  );
};

/**
 * The lock is a circle, 18 wide with a radius of 9, and hangs 3 over the avatar’s corner. The
 * automatic margin keeps the time at the right edge, also when it has moved to a line of its own.
 */
const styles = StyleSheet.create({
  card: { rowGap: 8, padding: 12, borderRadius: 10, backgroundColor: ROLES.light.card },
  // A long name, or a large one, sends the time to the next line.
  profile: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  person: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  lock: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: ROLES.light.text,
  },
  name: { flexGrow: 1, flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  time: { marginLeft: 'auto' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 6 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  way: { flexGrow: 1 },
});
