import { createAction } from '@reduxjs/toolkit';

/** What a partner offers brokers in the cities in which this one sells. */
export interface AllianceSlot {
  readonly allianceSlotRedirectionURL: string;
  readonly allianceSlotImgURL: string;
}

export const fetchSellerAllianceCardData = createAction('FETCH_ALLIANCE_CARD_DATA');
export const saveAllianceCardData = createAction<AllianceSlot>('SAVE_SELLER_ALLIANCE_CARD_DATA');
