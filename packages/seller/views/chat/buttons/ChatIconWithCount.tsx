/*
 * Draws a header button that opens the seller's inbox and shows how many dialogs have something
 * unread. One number from the store feeds both the badge and the spoken label, so the two agree. A
 * press reports to analytics first and then navigates through openChatInbox, which does nothing
 * while there is no navigator.
 */
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { StyleSheet } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ChatSelectors } from '../chat';
import { openChatInbox } from './openChatInbox';
import { UnreadBadge } from './UnreadBadge';

interface ChatIconWithCountProps {
  /** The category under which analytics hears of it. */
  source: string;
  /** Beside the score of the listings there is less room. */
  showLqs?: boolean;
  chatBtnResourceId?: string;
}

/** Leads from a header to the chats, and says how many of them wait. */
export const ChatIconWithCount = ({ source, showLqs = false, chatBtnResourceId }: ChatIconWithCountProps) => {
  // Dialogs are counted here, not messages: two dialogs with five unread messages each give 2.
  const unread = useSellerSelector(ChatSelectors.getUnreadThread);
  const open = (): void => {
    trackEvent(source, Analytics.EVENT_ACTION.OPENED_CHAT_INBOX);
    openChatInbox(SOURCES.FLOATING_CHAT_BTN);
  };
  // With showLqs the icon shrinks from 25 to 21, but the square that takes the press stays 44 wide
  // and high.
  return (
    <PressArea
      accessibilityLabel={unread ? `Chats, ${unread} unread` : 'Chats'}
      onPress={open}
      style={styles.button}
      testID={chatBtnResourceId}
    >
      <MessageSquareText color={ROLES.light.accent} size={showLqs ? 21 : 25} />
      <UnreadBadge count={unread} style={styles.badge} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 2, right: 0, minWidth: 18, height: 18, paddingHorizontal: 4 },
});
