import { CITIES, cityNamed, type City } from './data/cities';
import type { Person } from './data/people';
import { photoAddress } from './keptPhotos';
import type { State } from './state';

interface Told {
  cities?: City[];
  description?: string;
  /** The address of their firm’s. */
  logo?: string;
  locality?: { working_locality_uuid: string; working_locality_name: string };
}

const createTold = () => new Map<string, Told>();

const toldBy = (state: State, { id }: Person): Told => state.own(createTold).get(id) ?? {};

/** Keeps what a seller has told of themselves, beside what they had told before. */
export const tell = (state: State, person: Person, told: Told): void => {
  state.own(createTold).set(person.id, { ...toldBy(state, person), ...told });
};

export const citiesByUuid = (uuids: readonly string[] = []): City[] =>
  CITIES.filter(({ uuid }) => uuids.includes(uuid));

/** What else a profile’s details say, once somebody has told it. */
export const toldDetails = (state: State, person: Person) => {
  const { cities, description = '', locality } = toldBy(state, person);
  return {
    name: person.name,
    email_id: person.email,
    description,
    operating_cities: cities ?? (person.sellsIn ? [cityNamed(person.sellsIn)] : []),
    working_localities: locality ? [locality] : [],
  };
};

export const logoOf = (state: State, person: Person): string | undefined => toldBy(state, person).logo;

/** A picture that was sent becomes a person’s, or their firm’s. */
export const keepLogo = (state: State, person: Person, name: string): void =>
  tell(state, person, { logo: photoAddress(name) });
