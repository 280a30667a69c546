/*
 * Turns booking, cancelling and answering a visit into thunks that resolve to whether the change
 * has come true. Each builds a thread from the chat row, dispatches an action through a promise
 * and maps a rejection to false. After a successful booking or answer the other person is sent a
 * chat message and then a notification event, and the caller waits for neither. Cancelling sends
 * nothing from here.
 */
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SellerState } from '../../shared/state/SellerState';
import { ChatSelectors } from '../chat';
import { sendNotificationEvent, type ChatInboxRow } from '../chatActions';
import { ChatService } from '../service/ChatService';
import { BOOK_APPOINTMENT_SCREEN, BOOKING_STATUS } from './VISIT_CONSTANTS';
import {
  buyerCancelAppointment,
  createUpdateBuyerAppointment,
  sellerUpdateAppointmentBooking,
  type SellersAnswer,
  type VisitThread,
  type VisitTime,
} from './visitActions';

/**
 * The side is the caller's to say, as the row doesn't tell it here. `groupId` is also the key
 * under which the store keeps the visit.
 */
export const visitThreadOf = (
  { clientGroupId, propertyId, propertyType, sellerId }: ChatInboxRow,
  isSellerFlow: boolean,
): VisitThread => ({ groupId: clientGroupId, propertyId, propertyType, sellerId, isSellerFlow });

type Road = (dispatch: Dispatch<SellerState>, getState: () => SellerState) => Promise<boolean>;

/** The visit stands without it: what can’t be sent is let go. */
const tellOther = async (
  { _id: dialogId, occupants_ids: occupants }: ChatInboxRow,
  message: string,
  dispatch: Dispatch<SellerState>,
  getState: () => SellerState,
): Promise<void> => {
  // Read before the wait, so it is the id of whoever was signed in when the sending began.
  const ownId = ChatSelectors.getCurrentUserId(getState());
  try {
    await ChatService.sendMessage({ dialogId, message });
  } catch {
    // Leaving here skips the notification as well, which would otherwise announce a message that
    // was not sent.
    return;
  }
  // The first occupant that isn't the user: with occupants 7 and 9 and own id 7 it is 9. It is
  // undefined if there is no other.
  const other = occupants.find((id) => id !== ownId);
  dispatch(sendNotificationEvent(message, other, dialogId));
};

/** What fails has been told by then. */
const hasComeTrue = (change: Promise<boolean>): Promise<boolean> => change.catch(() => false);

/** Asks for a visit, or for another time of the one that there is. Answers whether it has come true. */
export const bookVisit =
  (dialog: ChatInboxRow, time: VisitTime): Road =>
  async (dispatch, getState) => {
    const thread = visitThreadOf(dialog, false);
    const isBooked = await hasComeTrue(
      createPromiseDispatch(createUpdateBuyerAppointment, dispatch, { thread, ...time }),
    );
    if (isBooked) void tellOther(dialog, BOOK_APPOINTMENT_SCREEN.SEND_MSG_ON_BOOKING, dispatch, getState);
    return isBooked;
  };

export const cancelVisit =
  (dialog: ChatInboxRow): Road =>
  (dispatch) =>
    hasComeTrue(
      createPromiseDispatch(buyerCancelAppointment, dispatch, { thread: visitThreadOf(dialog, false) }),
    );

/**
 * The record type demands a message for each possible answer, so a new one can't be added without
 * its text.
 */
const ANSWERS: Readonly<Record<SellersAnswer, string>> = {
  [BOOKING_STATUS.ACCEPTED]: BOOK_APPOINTMENT_SCREEN.SEND_MSG_ON_BOOKING_ACCEPTED,
  [BOOKING_STATUS.REJECTED]: BOOK_APPOINTMENT_SCREEN.SEND_MSG_ON_BOOKING_REJECTED,
};

/** The seller’s answer to a seeker who asks for a visit. */
export const answerVisit =
  (dialog: ChatInboxRow, status: SellersAnswer): Road =>
  async (dispatch, getState) => {
    const thread = visitThreadOf(dialog, true);
    const isAnswered = await hasComeTrue(
      createPromiseDispatch(sellerUpdateAppointmentBooking, dispatch, { thread, status }),
    );
    if (isAnswered) void tellOther(dialog, ANSWERS[status], dispatch, getState);
    return isAnswered;
  };
