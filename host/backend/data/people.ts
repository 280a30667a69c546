import { between, pick, uuidOf } from './random';

export interface Person {
  /** Short and readable, for bookmarks and tests: "priya-nair". */
  id: string;
  uuid: string;
  name: string;
  email: string;
  phone: string;
  city: string;
  role: 'tenant' | 'owner' | 'broker' | 'builder';
  /** The people who work for a broker. */
  team?: string[];
  /** What they have told as sellers: in which city they work … */
  sellsIn?: string;
  /** … and of their firm, for those who have one. */
  firm?: string;
  inBusinessSince?: number;
  project?: string;
  /** They pay for their listings. */
  isPaid?: boolean;
}

/** Those to log in as: one of each kind. */
const KNOWN: Omit<Person, 'uuid' | 'email' | 'phone'>[] = [
  { id: 'priya-nair', name: 'Priya Nair', city: 'Bengaluru', role: 'tenant' },
  { id: 'arjun-mehta', name: 'Arjun Mehta', city: 'Pune', role: 'owner' },
  {
    id: 'farah-siddiqui',
    name: 'Farah Siddiqui',
    city: 'Hyderabad',
    role: 'broker',
    team: ['ravi-teja', 'sneha-reddy'],
  },
  { id: 'ravi-teja', name: 'Ravi Teja', city: 'Hyderabad', role: 'broker' },
  { id: 'sneha-reddy', name: 'Sneha Reddy', city: 'Hyderabad', role: 'broker' },
  { id: 'vikram-shetty', name: 'Vikram Shetty', city: 'Mumbai', role: 'builder' },
];

const FIRST = ['Ananya', 'Rohit', 'Meera', 'Karthik', 'Divya', 'Imran', 'Pooja', 'Suresh', 'Neha', 'Joseph'];
const LAST = ['Iyer', 'Sharma', 'Patil', 'Rao', 'Khan', 'Joshi', 'Menon', 'Gupta'];

/** More brokers who have others work for them. */
const TEAMS: Readonly<Record<string, string[]>> = {
  'neha-iyer': ['imran-joshi', 'karthik-khan', 'imran-sharma', 'meera-patil', 'suresh-patil', 'joseph-joshi'],
};

const others = FIRST.flatMap((first) => LAST.map((last) => `${first} ${last}`)).map((name) => ({
  id: name.toLowerCase().replace(' ', '-'),
  name,
  city: pick(['Bengaluru', 'Mumbai', 'Pune', 'Hyderabad', 'New Delhi', 'Chennai'], name, 'city'),
  role: pick(['owner', 'owner', 'tenant', 'broker'], name, 'role'),
  team: TEAMS[name.toLowerCase().replace(' ', '-')],
}));

/** They have an account, and have told nothing yet. */
const newOwner = { id: 'new-owner', name: '', city: '', role: 'owner' } as const;
/** Owners who have little to offer, in a city where nothing of theirs lies by chance. */
const atFirst = (id: string, name: string) =>
  ({ id, name, city: 'Surat', role: 'owner', sellsIn: 'Pune', isPaid: false }) as const;
export const NOTHING_POSTED = atFirst('sunita-bose', 'Sunita Bose');
export const ONE_FLAT = atFirst('kiran-dutta', 'Kiran Dutta');
export const ONE_PG = atFirst('meher-irani', 'Meher Irani');
export const ONE_OFFICE = atFirst('dev-malik', 'Dev Malik');
const BEGINNERS = [NOTHING_POSTED, ONE_FLAT, ONE_PG, ONE_OFFICE];

/** Of those who neither sell nor build, only she has told where she lets her flat. */
const LETTING = 'ananya-rao';

const asSeller = ({ id, name, city, role }: Pick<Person, 'id' | 'name' | 'city' | 'role'>) => {
  if (role === 'tenant') return id === LETTING ? { sellsIn: city } : {};
  const own = {
    sellsIn: city,
    isPaid: KNOWN.some((one) => one.id === id) || pick([true, false], id, 'paid'),
  };
  if (role === 'owner') return own;
  const firm = `${name.split(' ').at(-1)} ${role === 'broker' ? 'Properties' : 'Builders'}`;
  const inBusinessSince = between(1994, 2021, id, 'since');
  return { ...own, firm, inBusinessSince, ...(role === 'builder' && { project: 'Palm Heights' }) };
};

export const PEOPLE: readonly Person[] = [...KNOWN, ...others, newOwner, ...BEGINNERS].map(
  (person, index) => ({
    ...asSeller(person),
    ...person,
    uuid: uuidOf('person', person.id),
    email: `${person.id.replace('-', '.')}@example.com`,
    phone: `90000${String(index + 1).padStart(5, '0')}`,
  }),
);

export const WELL_KNOWN: readonly Person[] = PEOPLE.slice(0, KNOWN.length);
