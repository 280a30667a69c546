interface LeadStatus {
  readonly id: number;
  readonly name: string;
  /** Of a main status: null. The others tell more of theirs. */
  readonly parent_id: number | null;
}

/** How far a seller can get with a lead. Whoever has 2 to 4 can be called again; the last two main ones end it. */
export const LEAD_STATUSES: readonly LeadStatus[] = [
  { id: 1, name: 'New', parent_id: null },
  { id: 2, name: 'Contacted', parent_id: null },
  { id: 3, name: 'Interested', parent_id: null },
  { id: 4, name: 'Visit planned', parent_id: null },
  { id: 5, name: 'Deal Success', parent_id: null },
  { id: 6, name: 'Rejected', parent_id: null },
  { id: 7, name: 'Too expensive', parent_id: 6 },
  { id: 8, name: 'Found another home', parent_id: 6 },
  { id: 9, name: 'Doesn’t answer', parent_id: 6 },
  { id: 10, name: 'Only looked around', parent_id: 6 },
];
