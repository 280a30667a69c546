/*
 * Takes a seller from a buyer's entry into the chat with that buyer about one home. A press runs
 * in a fixed order: report it, stop if the buyer's account is gone, log in to the chat, then
 * dispatch checkGroupExistence, which carries on from there. The button is disabled while the
 * login runs, and a failed login ends in a toast instead of a chat.
 */
import { useState, type ComponentType } from 'react';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { TOAST_MESSAGES } from '@tavreno/common/shared/strings/TOAST_MESSAGES';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import type { SellerState } from '../../shared/state/SellerState';
import { checkGroupExistence, type ChatHome } from '../chatActions';
import { SOURCES_CHAT } from '../chatEvents';
import { ChatService } from '../service/ChatService';
import { getClientGroupId } from '../text/chatGroups';

interface TavrenoChatButtonProps {
  sellerId: string;
  buyerId: string;
  property: ChatHome;
  buyerData: {
    buyerName: string;
    buyerProfileUUID: string;
    buyerProfilePictureUrl?: string;
    email?: string;
  };
  /** The buyer's account is gone … */
  isUserDeleted?: boolean;
  /** … and this says so, in place of a chat. */
  showUIDModal?: () => void;
  /** The face of the button. */
  ChildComponent?: ComponentType;
  gaEventChat?: () => void;
  /** The system has suggested this buyer. */
  isBonusLead?: boolean;
  /** It stands among the chat leads, which `setCloseChatLeads(false)` keeps open for the way back. */
  chatLeadsFlow?: boolean;
  /**
   * Called with false before the login starts, and only when chatLeadsFlow is set.
   */
  setCloseChatLeads?: (closes: boolean) => void;
}

const ButtonFace = () => (
  <>
    <MessageSquareText color={ROLES.light.accent} size={18} />
    <RoleText numberOfLines={1} tone="accent">
      {BUTTONS_TXT.TAVRENO_CHAT}
    </RoleText>
  </>
);

/** Opens the chat of a seller and a buyer about a home, or begins it. */
export const TavrenoChatButton = ({
  sellerId,
  buyerId,
  property,
  buyerData,
  isUserDeleted = false,
  showUIDModal,
  ChildComponent,
  gaEventChat,
  isBonusLead = false,
  chatLeadsFlow = false,
  setCloseChatLeads,
}: TavrenoChatButtonProps) => {
  // The store itself is taken, not a selector, because the user's data is needed only at the
  // moment of a press. The cast below changes the type of dispatch and nothing at run time.
  const store = useStore<SellerState>();
  const dispatch = store.dispatch as Dispatch<SellerState>;
  const [isLoggingIn, setLoggingIn] = useState(false);

  /** Whoever isn't in the chat yet gets there on the way. */
  const logIn = async (): Promise<boolean> => {
    // Set before anything is awaited, so a quick second press meets a disabled button and can't
    // start a second login.
    setLoggingIn(true);
    dispatch(showRootLoader());
    const { data } = store.getState().common.user;
    // The root loader shown above has to go away again when the login fails, hence
    // stopLoaderOnFailure. After a successful login it stays on while the chat is being opened.
    const isConnected = await ChatService.createLoginUser(data, { stopLoaderOnFailure: true });
    setLoggingIn(false);
    return isConnected;
  };

  const openChat = async (): Promise<void> => {
    // Reported before the check for a deleted account, so presses that only lead to showUIDModal
    // are counted too.
    gaEventChat?.();
    if (isUserDeleted) return showUIDModal?.();
    if (chatLeadsFlow) setCloseChatLeads?.(false);
    if (!(await logIn())) return void dispatch(showNewToast(TOAST_MESSAGES.SOMETHING_WENT_WRONG));
    // The seller acts here, so the seller is the initiator and the buyer the replier. The group id
    // is made from both people and the home together. A source is given only for a bonus lead and
    // is undefined otherwise.
    dispatch(
      checkGroupExistence({
        clientGroupIds: [getClientGroupId({ buyerId, sellerId, ...property })],
        property,
        chatInitiator: { profile_uuid: sellerId, name: '' },
        chatReplierData: { profile_uuid: buyerId, name: buyerData.buyerName },
        createSellerAndGroupOnFailure: true,
        chatInitiatedFrom: USER_ROLE.SELLER,
        source: isBonusLead ? SOURCES_CHAT.SUGGESTED_LEAD : undefined,
      }),
    );
  };
  // A ChildComponent brings its own look, so the border and padding are left out for it; React
  // Native ignores a style of false.
  return (
    <PressArea
      accessibilityLabel={`Chat with ${buyerData.buyerName}`}
      disabled={isLoggingIn}
      onPress={() => void openChat()}
      style={!ChildComponent && styles.button}
      testID="tavrenoChat"
    >
      {ChildComponent ? <ChildComponent /> : <ButtonFace />}
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ROLES.light.accent,
    borderRadius: 8,
  },
});
