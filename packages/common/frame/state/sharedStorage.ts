import { Storage, type KeyValueStorage } from '../../platform/storage';
import { fieldsOf } from '../../shared/utilities/answerFields';
import { parsed } from './persistence';

/** One field, as the text that is written: as this store last knew it, as it has it now, and as it lies there. */
export interface Change {
  known: string | undefined;
  next: string;
  stored: string | undefined;
}

type Fields = Readonly<Record<string, string>>;

const fieldsIn = (text: string | null | undefined): Fields => fieldsOf(parsed(text)) as Fields;

/**
 * Several bundles live at once and write one record. A store writes only the fields that it changed itself since it
 * last read or wrote the record, and of those only what `mayWrite` still lets through.
 */
export const createSharedStorage = (
  mayWrite: (field: string, change: Change) => boolean,
  storage: KeyValueStorage = Storage,
): KeyValueStorage => {
  let known: Fields = {};
  return {
    getItem: async (key) => {
      const text = await storage.getItem(key);
      known = fieldsIn(text);
      return text;
    },
    setItem: async (key, text) => {
      const next = fieldsIn(text);
      const stored = fieldsIn(await storage.getItem(key));
      const changed = Object.entries(next).filter(
        ([name, value]) =>
          known[name] !== value && mayWrite(name, { known: known[name], next: value, stored: stored[name] }),
      );
      await storage.setItem(key, JSON.stringify({ ...stored, ...Object.fromEntries(changed) }));
      known = next;
    },
    removeItem: (key) => {
      known = {};
      return storage.removeItem(key);
    },
  };
};
