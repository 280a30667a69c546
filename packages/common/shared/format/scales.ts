/**
 * Indian number scales: a lakh is 100 thousand, a crore 100 lakh.
 */
export const THOUSAND = 1_000;
export const LAKH = 100_000;
export const CRORE = 10_000_000;
