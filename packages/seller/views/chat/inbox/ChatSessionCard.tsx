/*
 * Draws one chat as a row: the person, the home it is about, the last message and a menu. The
 * row's own data comes in as props, while the home is looked up in the store, where it may arrive
 * later than the chat. Menu choices raise the root loader, dispatch the change and then report an
 * event. Unread chats stand out through bolder text, an accented time and a badge.
 */
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@tavreno/common/domain/accounts/PersonPicture';
import { getStreetInfo, titleOf } from '@tavreno/common/domain/listings/listingTexts';
import { showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { formatTime } from '@tavreno/common/shared/dates/formatTime';
import { parseDateForDaysAndMonth } from '@tavreno/common/shared/dates/relativeLabels';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { MenuItem } from '../../shared/MenuItem';
import { OverflowMenu } from '../../shared/OverflowMenu';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UnreadBadge } from '../buttons/UnreadBadge';
import {
  updateChatPropertyAvailStatus,
  updateDialogArchiveStatus,
  type ChatInboxRow,
  type ChatRole,
} from '../chatActions';
import { EA_CHAT } from '../chatEvents';
import { chatHomeKey } from '../chatHomeKey';
import { sendChatEvents } from '../sendChatEvents';

interface ChatSessionCardProps {
  data: ChatInboxRow;
  role: ChatRole;
  /**
   * The row's place in its list, which the menu's actions carry along with the dialog's id.
   */
  chatIndex: number;
  isChatArchived: boolean;
  onPress: () => void;
}

/** 9:05 AM today, then Yesterday, and Fri, 5 Jan. */
const whenSent = (time: number): string => {
  // The comparison below relies on the label being exactly 'Today'; any other label is shown as it
  // comes.
  const day = parseDateForDaysAndMonth(time);
  return day === 'Today' ? formatTime(time) : day;
};

const HomeLine = ({ dialog }: { dialog: ChatInboxRow }) => {
  const home = useSellerSelector(({ chat }) => chat.propertiesData[chatHomeKey(dialog)]);
  // This state covers the homes as a whole, not this one. A home that is still missing once
  // nothing is pending gets no line at all, instead of a placeholder that never ends.
  const isOnItsWay = useSellerSelector(({ chat }) => chat.homes === 'pending');
  if (!home) return isOnItsWay ? <StubBlock height={12} style={styles.stub} width="70%" /> : null;
  // Empty parts are dropped before joining, so an unsold home doesn't begin with a stray dot. A
  // sold one reads "Sold · title · street".
  return (
    <RoleText kind="note" numberOfLines={2} tone="quiet">
      {[dialog.isPropertySold && 'Sold', titleOf(home), getStreetInfo(home, home.type)]
        .filter(Boolean)
        .join(' · ')}
    </RoleText>
  );
};

/**
 * Stands beside the row's press area, not within it, so that opening the menu doesn't open the
 * chat.
 */
const ChatMenu = ({ data, role, chatIndex, isChatArchived }: Omit<ChatSessionCardProps, 'onPress'>) => {
  const dispatch = useSellerDispatch();
  const { _id: dialogId, propertyId: id, propertyType: type, isPropertySold } = data;
  const isSellerFlow = role === USER_ROLE.SELLER;
  // Shared by both changes: which dialog it is, where it stands and which of the two lists it was
  // changed from.
  const change = { dialogId, chatIndex, fromArchivedChatScreen: isChatArchived };

  const archive = (): void => {
    // Raised before the change is dispatched, so the page is already covered while the change is
    // under way. Nothing in this component lowers it again.
    dispatch(showRootLoader());
    // `currentArchiveStatus` is the state before the change, not the wanted one: from the inbox it
    // is false, and the event below is `ARCHIVE_CHAT`.
    dispatch(updateDialogArchiveStatus({ ...change, role, currentArchiveStatus: isChatArchived }));
    const action = isChatArchived ? EA_CHAT.UNARCHIVE_CHAT : EA_CHAT.ARCHIVE_CHAT;
    dispatch(sendChatEvents({ action, id, type, isSellerFlow }));
  };
  const markHome = (): void => {
    dispatch(showRootLoader());
    // Here too the present state is sent. A sold home passes true and is reported as
    // `MARK_AS_AVAILABLE`. Only sellers get the menu item that leads here.
    dispatch(updateChatPropertyAvailStatus({ ...change, currentPropertyStatus: isPropertySold }));
    const action = isPropertySold ? EA_CHAT.MARK_AS_AVAILABLE : EA_CHAT.MARK_AS_SOLD;
    dispatch(sendChatEvents({ action, id, type, isSellerFlow }));
  };
  return (
    <OverflowMenu color={ROLES.light.quiet} label={`Options for the chat with ${data.name}`}>
      <MenuItem onPress={archive}>
        {isChatArchived ? BUTTONS_TXT.UNARCHIVE_CHAT : BUTTONS_TXT.ARCHIVE_CHAT}
      </MenuItem>
      {isSellerFlow && (
        <MenuItem onPress={markHome}>
          {isPropertySold ? BUTTONS_TXT.MARK_AS_AVAILABLE : BUTTONS_TXT.MARK_SOLD_OUT}
        </MenuItem>
      )}
    </OverflowMenu>
  );
};

/** A chat in the inbox: with whom, about which home, and what was said last. */
export const ChatSessionCard = ({ onPress, ...chat }: ChatSessionCardProps) => {
  // `createdAtTime` is in seconds while the date helpers are given milliseconds, hence the factor
  // below: 1700000000 becomes 1700000000000.
  const { name, photo, message, createdAtTime, unreadCount } = chat.data;
  // One test drives the name, the time and the message, so that they can't disagree.
  const isUnread = unreadCount > 0;
  return (
    <View style={styles.row}>
      <PressArea onPress={onPress} style={styles.chat} testID="chatRow">
        <PersonPicture size={44} source={photo} />
        <View style={styles.words}>
          <View style={styles.line}>
            <BaseText look={[styles.name, isUnread && styles.strong]} numberOfLines={2}>
              {name}
            </BaseText>
            <RoleText kind="note" tone={isUnread ? 'accent' : 'quiet'}>
              {whenSent(createdAtTime * 1000)}
            </RoleText>
          </View>
          <HomeLine dialog={chat.data} />
          <View style={styles.line}>
            <RoleText
              numberOfLines={1}
              style={[styles.message, isUnread && styles.strong]}
              tone={isUnread ? 'text' : 'quiet'}
            >
              {message}
            </RoleText>
            <UnreadBadge count={unreadCount} />
          </View>
        </View>
      </PressArea>
      <ChatMenu {...chat} />
    </View>
  );
};

/**
 * `chat` takes the width that the menu leaves. The least height of `message` keeps a row from
 * shrinking when there is no text to show.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  chat: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingLeft: 16,
    paddingVertical: 12,
  },
  words: { flex: 1, rowGap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: {
    flex: 1,
    fontFamily: FONTS.appFont,
    fontSize: 16,
    lineHeight: 22,
    color: ROLES.light.text,
  },
  message: { flex: 1, minHeight: 20 },
  strong: { fontFamily: FONTS.appFontMedium },
  stub: { marginVertical: 2 },
});
