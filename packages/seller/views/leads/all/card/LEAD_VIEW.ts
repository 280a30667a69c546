/** What the sheet over the list shows. */
export const LEAD_VIEW = { CARD: 1, STATUS: 2, DATE_NOTES: 3 } as const;
export type LeadView = (typeof LEAD_VIEW)[keyof typeof LEAD_VIEW];
