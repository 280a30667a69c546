/*
 * Shows when the offer of a bonus lead ends and the buttons that fit the state of the chat. That
 * state isn't kept here: the lead's group id is looked up among the existing groups in the store.
 * If it is there, the seller can open the inbox or the chat; if not, only the greeting is offered.
 * Once the group appears in the store, the buttons change by themselves.
 */
import { Fragment } from 'react';
import Hand from 'lucide-react-native/icons/hand';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { openChatInbox } from '../../chat/buttons/openChatInbox';
import { ChatSelectors } from '../../chat/chat';
import { SOURCES_CHAT } from '../../chat/chatEvents';
import { AbTestingSelectors } from '../../shared/remoteSwitches';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { DrawAttention } from './DrawAttention';
import { getExpiryTextForSuggestedLead } from './getExpiryTextForSuggestedLead';
import { greetSuggestedLead, suggestedGroupId } from './greetSuggestedLead';
import { SUGGESTED } from './SUGGESTED';
import type { SuggestedLeadCard } from './SuggestedLead';

interface SuggestedLeadWaysProps {
  lead: SuggestedLeadCard;
  /**
   * Affects the greeting button only, so it does nothing once there is a chat.
   */
  drawsAttention?: boolean;
}

/** How long a bonus lead is offered, and the way to a chat with them. */
export const SuggestedLeadWays = ({ lead, drawsAttention = false }: SuggestedLeadWaysProps) => {
  // Fragment adds no view of its own, so without the animation the button sits straight in the
  // row. Changing the flag later changes the element type, and React then mounts the button anew.
  const Frame = drawsAttention ? DrawAttention : Fragment;
  const { dispatch: send } = useStore<SellerState>();
  // The cast changes the type alone; it is still the store's own dispatch. Greeting and viewing
  // both go through greetSuggestedLead, told apart by its second argument.
  const dispatch = send as Dispatch<SellerState>;
  // Goes into the expiry text together with created_at; a lead without created_at shows no expiry,
  // whatever the number.
  const days = useSellerSelector(AbTestingSelectors.getBonusLeadExpiryTime);
  // The in operator looks at keys, so the selector has to give an object keyed by group id. In an
  // array it would compare indexes, not values.
  const hasChat = suggestedGroupId(lead) in useSellerSelector(ChatSelectors.getExistingGroupIds);
  // Used in the accessibility labels only: 'Asha Rao' gives 'Say Hi to Asha Rao'.
  const name = lead.buyer_name ?? '';
  return (
    <View style={styles.row}>
      <RoleText kind="note" style={styles.expiry} tone="quiet">
        {lead.created_at ? `Expires ${getExpiryTextForSuggestedLead(lead.created_at, days)}` : ''}
      </RoleText>
      {hasChat ? (
        <>
          <PressArea
            key="inbox"
            onPress={() => openChatInbox(SOURCES_CHAT.SUGGESTED_LEAD)}
            style={styles.button}
            testID="bonusInbox"
          >
            <RoleText tone="accent">{SUGGESTED.INBOX}</RoleText>
          </PressArea>
          <PressArea
            key="view"
            accessibilityLabel={`${SUGGESTED.VIEW_CHAT} with ${name}`}
            onPress={() => void dispatch(greetSuggestedLead(lead, true))}
            style={styles.button}
            testID="bonusViewChat"
          >
            <RoleText tone="accent">{SUGGESTED.VIEW_CHAT}</RoleText>
          </PressArea>
        </>
      ) : (
        <Frame key="greet">
          <PressArea
            accessibilityLabel={`${SUGGESTED.SAY_HI} to ${name}`}
            onPress={() => void dispatch(greetSuggestedLead(lead))}
            style={styles.button}
            testID="sayHi"
          >
            <Hand color={ROLES.light.accent} size={16} />
            <RoleText tone="accent">{SUGGESTED.SAY_HI}</RoleText>
          </PressArea>
        </Frame>
      )}
    </View>
  );
};

/**
 * The expiry grows and so pushes the buttons to the right; on a narrow screen they wrap to the
 * next line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 8 },
  expiry: { flexGrow: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.accent,
  },
});
