import type { Person } from './data/people';

const LISTINGS = { owner: 6, broker: 50, builder: 30, tenant: 1 } as const;

const marks = (is_zireruzi: number, is_certified: number, boosted_as: number) => ({
  is_zireruzi,
  is_certified,
  boosted_as,
});
const NONE = marks(0, 0, 0);
const MANY = marks(12, 12, 12);
/** One more of each kind than the listings have at first. */
const ONE_LEFT: Readonly<Record<string, typeof NONE>> = { 'ravi-teja': marks(2, 3, 2) };

/** How many listings a seller may have live, and how many of those with each mark. */
export const capsOf = ({ id, role, isPaid }: Pick<Person, 'id' | 'role' | 'isPaid'>) => ({
  listings: LISTINGS[role],
  marks: isPaid && role !== 'owner' ? (ONE_LEFT[id] ?? MANY) : NONE,
});
