import type { Person } from './data/people';

const LISTINGS = { owner: 6, broker: 50, builder: 30, tenant: 1 } as const;
const MARKS = 12;

/** How many listings a seller may have live, and how many of those with a mark of one kind. */
export const capsOf = ({ role, isPaid }: Person) => ({
  listings: LISTINGS[role],
  marks: isPaid && role !== 'owner' ? MARKS : 0,
});
