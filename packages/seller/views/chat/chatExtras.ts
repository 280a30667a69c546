import { createAction } from '@reduxjs/toolkit';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';

interface ChatExtras {
  /** How often the unread messages have stood in the way, and since when that is counted. */
  unreadMessageModalCount: number;
  timeStamp: number | null;
  showUnreadMessageModal: boolean;
  /** Who answers five chats gets a lead for free. */
  freeLeadSellerEligibility: boolean;
  freeLeadModalCount: number;
  freeLeadType: string;
  hideMessageTray: boolean;
  /** The app has asked for notifications, since it was started … */
  isNotificationPopupDisplayed: boolean;
  /** … and how often in all. */
  notifPopupDisplayCount: number;
}

export const unreadMessagesModalCountIncrement = createAction('UNREAD_MESSAGE_MODAL_COUNT_INCREMENT', () => ({
  payload: { now: Date.now() },
}));
export const resetUnreadMessagesModalCount = createAction('RESET_UNREAD_MESSAGE_MODAL_COUNT');
export const toggleUnreadMessageModal = createAction<boolean>('TOGGLE_UNREAD_MESSAGE_MODAL');
export const setFreeLeadEligibility = createAction<boolean>('FREE_LEAD_ELIGIBILITY');
export const freeLeadsModalCountIncrement = createAction('FREE_LEADS_MODAL_COUNT_INCREMENT');
export const setFreeLeadType = createAction<string | undefined>('FREE_LEAD_TYPE');
export const setTrayShownStatus = createAction('SET_TRAY_SHOWN_STATUS', (hideTray?: boolean) => ({
  payload: { hideTray },
}));
/** The app asks for notifications. */
export const updateNotifDisplayValue = createAction('UPDATE_NOTIF_DISPLAY_VALUE');
/** The person has gone to allow them. Should they change their mind one day, the app may ask again. */
export const resetNotifDisplayValue = createAction('RESET_NOTIF_DISPLAY_VALUE');

const NO_FREE_LEADS = { freeLeadSellerEligibility: false, freeLeadModalCount: 0, freeLeadType: '' };

const start: ChatExtras = {
  unreadMessageModalCount: 0,
  timeStamp: null,
  showUnreadMessageModal: true,
  ...NO_FREE_LEADS,
  hideMessageTray: false,
  isNotificationPopupDisplayed: false,
  notifPopupDisplayCount: 0,
};

/** What stands around the chats, and how often it has been shown. */
export const chatExtras: Slice<ChatExtras> = {
  reducer: createImmutableReducer<ChatExtras>(start, (on) => {
    on(unreadMessagesModalCountIncrement, (state, { now }) => ({
      ...state,
      unreadMessageModalCount: state.unreadMessageModalCount + 1,
      timeStamp: state.timeStamp ?? now,
    }));
    on(resetUnreadMessagesModalCount, (state) => ({ ...state, unreadMessageModalCount: 0, timeStamp: null }));
    on(toggleUnreadMessageModal, (state, showUnreadMessageModal) => ({ ...state, showUnreadMessageModal }));
    on(setFreeLeadEligibility, (state, isEligible) => ({ ...state, freeLeadSellerEligibility: isEligible }));
    on(freeLeadsModalCountIncrement, (state) => ({
      ...state,
      freeLeadModalCount: state.freeLeadModalCount + 1,
    }));
    on(setFreeLeadType, (state, freeLeadType = '') => ({ ...state, freeLeadType }));
    on(setTrayShownStatus, (state, { hideTray = false }) => ({ ...state, hideMessageTray: hideTray }));
    on(updateNotifDisplayValue, (state) => ({
      ...state,
      isNotificationPopupDisplayed: true,
      notifPopupDisplayCount: state.notifPopupDisplayCount + 1,
    }));
    on(resetNotifDisplayValue, (state) => ({ ...state, notifPopupDisplayCount: 0 }));
  }),
  stored: {
    key: 'chatExtras',
    only: ['unreadMessageModalCount', 'timeStamp', 'freeLeadModalCount', 'notifPopupDisplayCount'],
  },
  onSignOut: (state) => ({ ...state, ...NO_FREE_LEADS }),
};
