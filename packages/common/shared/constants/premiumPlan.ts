/** Product types of the premium plan, as the back end names them. */
export const TP_PKG_PRODUCT_TYPE = {
  NORMAL: 'NORMAL',
  UPGRADE: 'UPGRADE',
  TRIAL: 'TRIAL',
  PG: 'PG',
  PROMISE: 'PROMISE',
  RECOMMENDED: 'RECOMMENDED',
  PROMISE_V2: 'PROMISE_V2',
  TELESALES: 'TELESALES',
  ADDON: 'ADDON',
} as const;

/** Whether the plan's surprise gift has been claimed. */
export const TP_SURPRISE_STATUS = { UNCLAIMED: 'UNCLAIMED', CLAIMED: 'CLAIMED' } as const;

/** In percent, until the configuration has come. */
export const DEFAULT_GST_VALUE = 18;
