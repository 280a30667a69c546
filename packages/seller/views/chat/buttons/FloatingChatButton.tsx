/*
 * Draws a round button that floats over a list, shows how many dialogs have something unread and
 * opens the inbox. It has no condition of its own for being shown, so whoever renders it decides
 * that. The role and the source come from the caller and travel on to the inbox as parameters, and
 * the source also goes to analytics.
 */
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { useSellerNavigation } from '../../shared/useSellerNavigation';
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import { ChatSelectors } from '../chat';
import type { ChatRole } from '../chatActions';
import { EC_CHAT } from '../chatEvents';
import { UnreadBadge } from './UnreadBadge';

interface FloatingChatButtonProps {
  userType: string | undefined;
  roleType: ChatRole;
  /**
   * Navigation comes in as a prop, and navigate is all that is needed of it, so a small
   * stand-alone object will do.
   */
  navigation: Pick<ReturnType<typeof useSellerNavigation>, 'navigate'>;
  source: string;
}

/** Leads from a list to the chats, in the list's lower corner. */
export const FloatingChatButton = ({ userType, roleType, navigation, source }: FloatingChatButtonProps) => {
  const unread = useSellerSelector(ChatSelectors.getUnreadThread);
  const open = (): void => {
    trackEvent(EC_CHAT.TAVRENO_CHAT, Analytics.EVENT_ACTION.OPENED_CHAT_INBOX, { source, userType });
    navigation.navigate('CHAT_INBOX_SCREEN', { role: roleType, source });
  };
  return (
    <PressArea
      accessibilityLabel={unread ? `Chats, ${unread} unread` : 'Chats'}
      onPress={open}
      style={styles.button}
      testID="floatingChatButton"
    >
      <MessagesSquare color={ROLES.light.card} size={24} />
      <UnreadBadge count={unread} style={styles.badge} />
    </PressArea>
  );
};

/**
 * The button is placed against its parent's edges, so the parent has to span the list. A radius of
 * 26 on a side of 52 makes the circle, and the badge's negative offsets let it overhang the
 * corner.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: ROLES.light.accent,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  badge: { position: 'absolute', top: -4, right: -4, backgroundColor: ROLES.light.danger },
});
