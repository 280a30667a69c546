/*
 * Shows on a profile how many messages are unread and links to the inbox. The number is read from
 * the store, and a fresh count is asked for whenever the screen comes into focus. The card doesn't
 * test hasChats itself: that check is exported for whoever decides whether to render it.
 */
import { useCallback } from 'react';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { HEADINGS } from '@tavreno/common/shared/strings/HEADINGS';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { ChatSelectors } from '../chat';
import { getSellerUnreadCount } from '../chatActions';
import { openChatInbox } from './openChatInbox';

/** Builders are called, not written to. */
export const hasChats = (state: SellerState): boolean =>
  ChatSelectors.getUserLoggedInOnChat(state) && !isBuilder(UserSelectors.getUserType(state));

/** On a seller's profile: what is new in their chats. */
export const MyChatsCard = () => {
  const dispatch = useSellerDispatch();
  // Messages are counted here, while the chat buttons count dialogs, so the two numbers can
  // differ: one dialog with four unread messages is 4 here and 1 there.
  const count = useSellerSelector(ChatSelectors.getUnreadMessagesCount);
  // Without useCallback the effect would be new at each render and would ask again each time. The
  // void keeps the dispatch's result from being taken for a clean-up function.
  useFocusEffect(useCallback(() => void dispatch(getSellerUnreadCount()), [dispatch]));
  return (
    <Card testID="myChatsCard" title={HEADINGS.MY_CHATS}>
      <View style={styles.row}>
        <View style={styles.words}>
          <RoleText>{`${count > 0 ? count : 'No'} New Messages`}</RoleText>
          <PressArea hitSlop={12} onPress={() => openChatInbox(SOURCES.MY_CHATS)} testID="view-inbox-CTA">
            <RoleText tone="accent">View Inbox</RoleText>
          </PressArea>
        </View>
        <MessagesSquare color={ROLES.light.accent} size={28} strokeWidth={1.6} />
      </View>
    </Card>
  );
};

/**
 * The words take all the width that is left, which pushes the icon to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  words: { flex: 1, alignItems: 'flex-start', rowGap: 8 },
});
