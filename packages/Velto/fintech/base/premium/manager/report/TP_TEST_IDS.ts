/**
 * Holds the test ids for the report card's badge and its two buttons.
 */
export const TP_TEST_IDS = {
  tpThumbEmojiView: 'tpThumbEmojiView',
  highImpactBtn: 'highImpactBtn',
  crossTpRmReport: 'crossTpRmReport',
} as const;
