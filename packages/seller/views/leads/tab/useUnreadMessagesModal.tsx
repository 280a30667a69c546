/*
 * Shows a modal about unread chat messages over the leads tab when the store, the focus and the
 * caller all agree. The store's part is worked out in one selector, so the hook renders anew only
 * when that answer or the time stamp changes. A separate effect resets the count of showings once
 * its time stamp is from an earlier day.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { checkIsPreviousDate } from '@tavreno/common/shared/dates/dateDifferences';
import { UnreadMessagesModal } from '../../chat/buttons/UnreadMessagesModal';
import { ChatSelectors } from '../../chat/chat';
import { resetUnreadMessagesModalCount, toggleUnreadMessageModal } from '../../chat/chatExtras';
import { showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { LeadsSelector } from '../lists/LeadSelectors';

/** A day. */
const MOST = 2;

/**
 * Everything must hold at once. With a limit of two, a count of 1 still passes and a count of 2
 * doesn't.
 */
const isWanted = (state: SellerState): boolean =>
  state.chatExtras.showUnreadMessageModal &&
  state.chatExtras.unreadMessageModalCount < MOST &&
  ChatSelectors.getUnreadMessagesCount(state) > 0 &&
  isBroker(UserSelectors.getUserType(state)) &&
  !LeadsSelector.getIsCommercialLeads(state) &&
  LeadsSelector.getLeadsService(state) !== SELLER_CONSTANTS.SERVICE_PG;

/** Tells brokers who look at their leads that somebody waits for an answer. */
export const useUnreadMessagesModal = (isWelcome: boolean): void => {
  const dispatch = useSellerDispatch();
  const isSeen = useIsFocused();
  const wants = useSellerSelector(isWanted);
  const startedAt = useSellerSelector(({ chatExtras }) => chatExtras.timeStamp);

  const isFromEarlier = checkIsPreviousDate(startedAt);
  useEffect(() => {
    if (isFromEarlier) dispatch(resetUnreadMessagesModalCount());
  }, [isFromEarlier, dispatch]);

  // An effect event keeps this function out of the dependencies below, so a new render alone
  // doesn't open the modal again.
  const tell = useEffectEvent(() =>
    showModal({
      renderedComponent: () => <UnreadMessagesModal />,
      onModalClose: () => dispatch(toggleUnreadMessageModal(false)),
    }),
  );
  const isDue = isSeen && isWelcome && wants;
  // Opens on the change from false to true. Further messages while it stays true open nothing
  // more.
  useEffect(() => {
    if (isDue) tell();
  }, [isDue]);
};
