import { pick, uuidOf } from './random';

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

const others = FIRST.flatMap((first) => LAST.map((last) => `${first} ${last}`)).map((name) => ({
  id: name.toLowerCase().replace(' ', '-'),
  name,
  city: pick(['Bengaluru', 'Mumbai', 'Pune', 'Hyderabad', 'New Delhi', 'Chennai'], name, 'city'),
  role: pick(['owner', 'owner', 'tenant', 'broker'], name, 'role'),
}));

export const PEOPLE: readonly Person[] = [...KNOWN, ...others].map((person, index) => ({
  ...person,
  uuid: uuidOf('person', person.id),
  email: `${person.id.replace('-', '.')}@example.com`,
  phone: `90000${String(index + 1).padStart(5, '0')}`,
}));
