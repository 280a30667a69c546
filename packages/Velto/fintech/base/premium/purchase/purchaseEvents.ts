import { outcomeEvents } from '../../payrent/outcome/outcomeEvents';

/** A purchase in the words of analytics, attribution and the ad network: reports and campaigns are built on them. */
export const purchaseEvents = {
  TRANSACTION_SUCCESS_TP: 'transaction_success_tp',
  TRANSACTION_SUCCESS: outcomeEvents.TRANSACTION_SUCCESS,
  TP: 'tp',
  OPENED: outcomeEvents.OPENED,
  CLOSED: 'closed',
  TAVRENO_PROMISE_PURCHASE_STATUS: 'tavreno_promise_purchase_status',
  MY_TRANSACTIONS_CLICKED: 'my_transactions_cta_clicked',
  SUCCESS_ACK: 'tp_success_ack',
  REQUIREMENT_CLICKED: 'requirement_cta_clicked',
  GIFT_CLICKED: 'gift_cta_clicked',
  PLAN_CLICKED: 'plan_cta_clicked',
  DROP_OFF_SURVEY: 'tp_drop_off_survey',
  SUBMITTED: 'submitted',
} as const;

export const FB_EVENT_CONTENT_TYPE = { TAVRENO_PREMIUM_SUCCESS: 'tavreno_premium_success' } as const;
