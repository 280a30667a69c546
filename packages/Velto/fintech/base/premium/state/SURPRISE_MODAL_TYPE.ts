/** The sheets of the surprise gift. */
export const SURPRISE_MODAL_TYPE = {
  NONE: '',
  SURPRISE_GIFT_LIST_REF: 'SURPRISE_GIFT_LIST_REF',
  SURPRISE_CLAIMED_REF: 'SURPRISE_CLAIMED_REF',
} as const;
