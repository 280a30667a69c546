import { createAction } from '@reduxjs/toolkit';

/** Whether the seller gets a lead for answering chats … */
export const fetchChatIncentiveEligibility = createAction('FETCH_CHAT_INCENTIVE_ELIGIBILITY');
/** … and that lead, once they have. */
export const fetchChatIncentiveLead = createAction('FETCH_CHAT_INCENTIVE_LEAD');
