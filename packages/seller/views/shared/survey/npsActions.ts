import { createAction } from '@reduxjs/toolkit';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';

/** A question with its options, as the back end sends it. */
export interface NpsAnswer {
  message?: AnswerFields;
  error?: string;
}

export interface NpsSubmission {
  nps_data: { rating: number; type: string };
  question: { id: string };
  options: readonly { id: string; value: string }[];
  service_info: {
    service_type: 'buy';
    listing_profile_type?: string;
    property_id?: number | string;
    slot_id?: number | string;
  };
  source: string;
  /** Told how it went. It stays on the phone. */
  callback?: (isSent: boolean) => void;
}

export const fetchNPSStatus = createAction('FETCH_SELLER_NPS_STATUS');
export const saveSellerNpsStatus = createAction<{ showSellerNPS: boolean }>('SAVE_SELLER_NPS_STATUS');

export const fetchSellerNpsData = createAction('FETCHING_SELLER_NPS_DATA');
export const saveSellerNpsData = createAction<NpsAnswer>('SAVE_SELLER_NPS_DATA');

/** What an answer is filed under. */
export const fetchSellerNpsFeedbackOptions = createAction('FETCHING_SELLER_NPS_FEEDBACK_OPTIONS');
export const saveSellerNpsFeedbackOptions = createAction<NpsAnswer>('SAVE_SELLER_NPS_FEEDBACK_OPTIONS');

export const submitSellerNpsDetails = createAction<NpsSubmission>('SUBMITING_SELLER_NPS_DETAILS');
export const sellerNpsDetailsSubmitted = createAction('SELLER_NPS_DETAILS_SUBMITTED');
export const setNpsDone = createAction('SET_NPS_DONE');

export const setSellerNpsShownTime = createAction('SET_SELLER_NPS_SHOWN_TIME', () => ({
  payload: Date.now(),
}));

/** The link by which a seller verifies a listing. */
export const setSelfVerifyData = createAction<{ token: string }>('SET_SELLER_SELF_VERIFY');
