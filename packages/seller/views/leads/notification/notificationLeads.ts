/*
 * Keeps the leads of the latest push, the ids to ask for and the state of the request. The screen
 * resets the leads, sets the ids and sends the fetch; the epic then answers with leads or a
 * failure, and empties the ids either way. Leads stay raw in the state and are parsed by the
 * selector.
 */
import { createAction, createSelector } from '@reduxjs/toolkit';
import { keepRequests, NOT_ASKED, type Asked } from '@tavreno/common/frame/network/requestStatus';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { SellerState } from '../../shared/state/SellerState';
import { parseLeadsData } from '../parseLeads';

/** Whom a push is about. They are asked for once. */
export const setNotificationLeadIds = createAction<{ uniqueLeadUserIds: readonly string[] }>(
  'GET_NOTIFICATION_LEAD_IDS_IN_STORE',
);
export const resetNotificationLeadIds = createAction('RESET_NOTIFICATION_LEAD_IDS_IN_REDUCER');
export const fetchNotificationLeads = createAction<{ service: string }>('FETCH_NOTIFICATION_LEADS_DATA');
export const addNotificationLeads = createAction<{ leads: readonly unknown[] }>(
  'GET_NOTIFICATION_LEADS_DATA_IN_STORE',
);
export const notificationLeadsFailed = createAction('NOTIFICATION_LEADS_FAILED');
export const resetNotificationLeads = createAction('RESET_NOTIFICATION_LEADS_IN_REDUCER');

interface NotificationLeads {
  /** As the back end sends them. */
  leads: readonly unknown[];
  /**
   * Empty again once an answer or a failure has come, so another try has to set them first.
   */
  uniqueLeadUserIds: readonly string[];
  requests: { leads: Asked };
}

const start: NotificationLeads = { leads: [], uniqueLeadUserIds: [], requests: { leads: NOT_ASKED } };

export const notificationLeads: Slice<NotificationLeads> = {
  reducer: keepRequests(
    createImmutableReducer<NotificationLeads>(start, (on) => {
      on(setNotificationLeadIds, (state, { uniqueLeadUserIds }) => ({ ...state, uniqueLeadUserIds }));
      on(resetNotificationLeadIds, (state) => ({ ...state, uniqueLeadUserIds: [] }));
      // Adds to what is there, so a new push needs resetNotificationLeads first or its leads would
      // follow the old ones.
      on(addNotificationLeads, (state, { leads }) => ({ ...state, leads: [...state.leads, ...leads] }));
      // Leaves the ids alone; they have their own reset.
      on(resetNotificationLeads, (state) => ({ ...state, leads: [] }));
    }),
    {
      leads: {
        asked: fetchNotificationLeads,
        came: addNotificationLeads,
        failed: notificationLeadsFailed,
        dropped: resetNotificationLeads,
      },
    },
  ),
  onSignOut: 'clear',
};

/**
 * Parses again only when the raw array is replaced, so other changes in the store don't give the
 * screen a new list.
 */
export const getNotificationLeads = createSelector(
  [(state: SellerState) => state.notificationLeads.leads],
  parseLeadsData,
);
