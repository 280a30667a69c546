/*
 * Keeps four flags of one chat thread (archived, sold, disabled, auto-created) in local state and
 * hands out the actions that change them. Each flag is seeded from the dialog on the first render
 * and afterwards moves only in the callback that goes along with a dispatched action. The
 * analytics events don't wait for those callbacks: they are dispatched in the same press. Putting
 * off and replying to a greeting are built from the smaller actions, so a change to one of those
 * reaches them too.
 */
import { useState } from 'react';
import { showRootLoader } from '@tavreno/common/frame/state/common/userActions';
import { USER_ROLE } from '@tavreno/common/shared/constants/chatSettings';
import { trackEvent } from '../../shared/analytics';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import {
  updateChatAutoCreatedStatus,
  updateChatPropertyAvailStatus,
  updateDialogArchiveStatus,
  updateDialogData,
} from '../chatActions';
import { EA_CHAT, EC_CHAT } from '../chatEvents';
import { sendChatEvents } from '../sendChatEvents';
import { getArchiveKeyToUse, GROUP_CLASS, getServiceFromType } from '../text/chatGroups';
import { labelOf, type ChatSides } from './ChatSides';

/** How a thread stands, and what changes that. It stays as it was until the back end has agreed. */
export const useThreadStanding = (sides: ChatSides) => {
  const dispatch = useSellerDispatch();
  const userType = useSellerSelector(UserSelectors.getUserType);
  const { dialog, isSellerFlow } = sides;
  const { _id: dialogId, propertyId: id, propertyType: type, chatIndex, fromArchivedChatScreen } = dialog;
  const role = isSellerFlow ? USER_ROLE.SELLER : USER_ROLE.BUYER;
  // The archive flag sits under a different key of the dialog for each role, so the role has to be
  // settled first. As with the three states below, a later change of `dialog` doesn't reach this
  // value.
  const [isChatArchived, setArchived] = useState(dialog[getArchiveKeyToUse(role)]);
  const [isPropertySold, setSold] = useState(dialog.isPropertySold);
  const [isChatDisabled, setDisabled] = useState(dialog.isChatDisabled);
  const [isChatAutoCreated, setAutoCreated] = useState(dialog.isAutoCreatedChat);
  // What the archive, sold and auto-created updates all need to find the chat.
  const about = { dialogId, chatIndex, fromArchivedChatScreen };

  const toggleArchive = (): void => {
    dispatch(showRootLoader());
    dispatch(
      updateDialogArchiveStatus({
        ...about,
        role,
        currentArchiveStatus: isChatArchived,
        // The new value comes from the render in which the press happened: pressed while archived,
        // it sets false, however late the callback runs.
        callBackFunc: () => setArchived(!isChatArchived),
      }),
    );
    // `isChatArchived` still holds the value from before the press here, so true means that the
    // chat is being taken out of the archive.
    const action = isChatArchived ? EA_CHAT.CHAT_MSG_UNARCHIVE_CHAT : EA_CHAT.CHAT_MSG_ARCHIVE_CHAT;
    dispatch(sendChatEvents({ action, id, type, isSellerFlow, extraLabel: labelOf(sides) }));
  };

  const toggleSold = (): void => {
    dispatch(showRootLoader());
    dispatch(
      updateChatPropertyAvailStatus({
        ...about,
        currentPropertyStatus: isPropertySold,
        callBackFunc: () => setSold(!isPropertySold),
      }),
    );
    // The old value again: a home that is sold at the press is reported as marked available.
    const action = isPropertySold ? EA_CHAT.CHAT_MSG_MARK_AS_AVAILABLE : EA_CHAT.CHAT_MSG_MARK_AS_SOLD;
    dispatch(sendChatEvents({ action, id, type, isSellerFlow, extraLabel: labelOf(sides) }));
  };

  const answerGreeting = (action: 'CHAT_INTEREST_LATER' | 'CHAT_INTEREST_REPLY'): void => {
    const extraLabel = { tSellerId: dialog.sellerId, qbSellerId: sides.opponentId };
    dispatch(
      sendChatEvents({
        category: EC_CHAT.REVERSE_TAVRENO_CHAT,
        action: EA_CHAT[action],
        id,
        type,
        extraLabel,
      }),
    );
  };
  /** From now on the seller sees the chat. */
  const enable = (): void => {
    // The class name and the flag travel in one update, and the local flag follows in the success
    // callback.
    dispatch(
      updateDialogData({
        dialogId,
        dataToBeUpdated: { data: { class_name: GROUP_CLASS, isChatDisabled: false } },
        successCb: () => setDisabled(false),
      }),
    );
  };

  return {
    isChatArchived,
    isPropertySold,
    /** The seller has greeted, and whoever looks for a home hasn’t answered. */
    isGreeting: isChatDisabled && !isSellerFlow,
    toggleArchive,
    toggleSold,
    // Putting off archives through the same toggle as the menu action, so two events go out: the
    // archive one and the answer to the greeting.
    putOff: (): void => {
      toggleArchive();
      answerGreeting('CHAT_INTEREST_LATER');
    },
    reply: (): void => {
      dispatch(showRootLoader());
      enable();
      answerGreeting('CHAT_INTEREST_REPLY');
    },
    /** The person has written. */
    noteSent: (): void => {
      trackEvent(EC_CHAT.TAVRENO_CHAT, EA_CHAT.MESSAGE_SENT_SELLER, {
        timeStamp: Date.now(),
        propertyId: id,
        propertyType: type,
        userProfile: isSellerFlow ? userType : USER_ROLE.BUYER,
        source: dialog.source,
        ...labelOf(sides),
        serviceType: getServiceFromType(type),
        ...(isSellerFlow && { sellerProfileType: userType }),
      });
      // A seller's own message leaves the chat disabled; the other side's first message enables
      // it. The auto-created check stands apart, so one message can cause both updates.
      if (isChatDisabled && !isSellerFlow) enable();
      if (isChatAutoCreated)
        dispatch(updateChatAutoCreatedStatus({ ...about, callBackFunc: () => setAutoCreated(false) }));
    },
  };
};
