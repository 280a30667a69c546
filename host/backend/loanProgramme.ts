import type { State } from './state';
import { teamOf } from './teams';

type Someone = State['people'][number];

type Renewal = 'none' | 'requested' | 'verification' | 'rejected' | 'approved';
type BankChange = 'none' | 'verification' | 'rejected' | 'changed';

interface Customer {
  name: string;
  /** Who has added them. */
  by: string;
  /** What the partner earns with them, in rupees. */
  earned: number;
}

interface Programme {
  hasJoined: boolean;
  /** Ids of sub-brokers who add customers. */
  assigned: string[];
  customers: Customer[];
  renewal: Renewal;
  isRenewalSeen: boolean;
  bankChange: BankChange;
  isBankChangeSeen: boolean;
  hasNewEarnings: boolean;
}

/** She takes part, and has a team. */
export const LOAN_PARTNER = 'neha-iyer';
const FIRST_ASSIGNED = 'imran-joshi';
/** He may join. */
const INVITED = 'suresh-joshi';

const DAY = 86_400_000;

const fresh = (hasJoined: boolean): Programme => ({
  hasJoined,
  assigned: hasJoined ? [FIRST_ASSIGNED] : [],
  customers: hasJoined
    ? [
        { name: 'Tara Bhat', by: LOAN_PARTNER, earned: 18_500 },
        { name: 'Nikhil Das', by: LOAN_PARTNER, earned: 0 },
        { name: 'Leela Kamath', by: FIRST_ASSIGNED, earned: 24_000 },
      ]
    : [],
  renewal: 'none',
  isRenewalSeen: false,
  bankChange: 'none',
  isBankChangeSeen: false,
  hasNewEarnings: hasJoined,
});

const createProgrammes = () =>
  new Map([
    [LOAN_PARTNER, fresh(true)],
    [INVITED, fresh(false)],
  ]);

/** What a person at the host's page has decided wins over what the partner has done. */
const decided = (state: State, programme: Programme): Programme => {
  const renewal = (state.choice('loanRenewal') as Renewal) || programme.renewal;
  const bankChange = (state.choice('loanBankAccount') as BankChange) || programme.bankChange;
  // The next one is news again.
  if (renewal !== 'approved') programme.isRenewalSeen = false;
  if (bankChange !== 'changed') programme.isBankChangeSeen = false;
  return { ...programme, renewal, bankChange };
};

const AGREEMENT_DAYS: Readonly<Record<string, number>> = { expiring: 12, expired: -5 };

/** A broker's own place in the programme, or that of the partner for whom they add customers. */
export const programmeOf = (state: State, person: Someone) => {
  const programmes = state.own(createProgrammes);
  const worksFor = (lead: Someone): boolean =>
    teamOf(state, lead).includes(person) && Boolean(programmes.get(lead.id)?.assigned.includes(person.id));
  const partner = programmes.has(person.id) ? person : state.people.find(worksFor);
  const kept = partner && programmes.get(partner.id);
  if (!kept) return undefined;
  const now = decided(state, kept);
  const days = now.renewal === 'approved' ? 365 : (AGREEMENT_DAYS[state.choice('loanAgreement')] ?? 200);
  const end = Date.now() + days * DAY;
  return { partner, kept, now, isOwn: partner === person, start: end - 365 * DAY, end };
};
