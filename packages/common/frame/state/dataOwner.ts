import { Storage, type KeyValueStorage } from '../../platform/storage';
import { fieldsOf, textOf } from '../../shared/utilities/answerFields';
import { reportFault } from '../reports/nonFatalReports';
import type { UserRecord } from './common/userActions';
import { markOf } from './markOf';
import { parsed, storageKeyOf, type Stored } from './persistence';

/** The owners lie beside the records, not in them: a record's form is known to older apps and to the host. */
const OWNERS = 'recordOwners';
const GUEST = '';

type Owners = Readonly<Record<string, unknown>>;

const readOwners = (): Owners => fieldsOf(parsed(Storage.getItemSync(OWNERS)));

const writeOwners = (owners: Owners): void => {
  Storage.setItem(OWNERS, JSON.stringify(owners)).catch((error: unknown) =>
    reportFault('Marking stored records', error),
  );
};

const setOwner = (key: string, mark: string): void => {
  const owners = readOwners();
  if (owners[key] !== mark) writeOwners({ ...owners, [key]: mark });
};

/** All that belonged to the one belongs to the other, in records of other bundles too. */
const passOn = (from: string, to: string): void => {
  const owners = readOwners();
  const mine = Object.keys(owners).filter((key) => owners[key] === from);
  if (mine.length) writeOwners({ ...owners, ...Object.fromEntries(mine.map((key) => [key, to])) });
};

export type RecordPlace = Pick<Stored<object>, 'key' | 'storage'>;

interface Owner {
  token: string;
  mark: string;
  uuid?: string;
}

const ownerOf = ({ login_auth_token, uuid }: UserRecord): Owner => {
  const token = textOf(login_auth_token);
  return { token, mark: token && markOf(token), uuid };
};

/**
 * Whose data one store holds. What a guest leaves belongs to whoever logs in next; what a user leaves stays theirs until
 * a sign-out has cleared it.
 */
export const createDataOwner = () => {
  const slicesIn = new Map<string, readonly string[]>();
  let owner: Owner | undefined;

  const begin = (user: UserRecord): void => {
    owner = ownerOf(user);
    if (owner.mark !== GUEST) passOn(GUEST, owner.mark);
  };

  return {
    /** The storage for a record that holds these slices of a person: what is written there is marked as its owner's. */
    storageFor: ({ key, storage = Storage }: RecordPlace, slices: readonly string[]): KeyValueStorage => {
      slicesIn.set(storageKeyOf(key), slices);
      return {
        ...storage,
        setItem: async (name, text) => {
          const mark = owner?.mark;
          await storage.setItem(name, text);
          if (mark !== undefined) setOwner(name, mark);
        },
      };
    },

    /** The store has read its records, and this user is logged in. Answers the slices that somebody else has stored. */
    claim: (user: UserRecord): string[] => {
      const owners = readOwners();
      const { mark } = ownerOf(user);
      // A record without a mark comes from an older app.
      const isForeign = (stored: unknown): boolean => ![undefined, GUEST, mark].includes(stored as string);
      begin(user);
      return [...slicesIn].flatMap(([key, slices]) => (isForeign(owners[key]) ? slices : []));
    },

    /** To be told after each action, and whether it has cleared what was a person's. */
    follow: (user: UserRecord, isCleared: boolean): void => {
      if (!owner) return;
      if (owner.token === textOf(user.login_auth_token)) {
        // A login may know its token before it knows its person.
        owner.uuid = user.uuid;
        return;
      }
      const next = ownerOf(user);
      // A login that ends before its person is known leaves all to whoever comes next, as a guest does.
      const isNobodyYet = !owner.uuid;
      if (isCleared) begin(user);
      else if (isNobodyYet || owner.uuid === next.uuid) {
        passOn(owner.mark, next.mark);
        owner = next;
      }
    },
  };
};
