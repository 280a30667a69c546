import { Storage, type KeyValueStorage } from '../../platform/storage';

const fieldsOf = (text: string | null | undefined): Record<string, string> => {
  if (!text) return {};
  try {
    return JSON.parse(text) as Record<string, string>;
  } catch {
    return {};
  }
};

/**
 * Several bundles live at once and write one record. A store writes only the fields that it changed itself since it
 * last read or wrote the record, so that a bundle in the background never brings an older user back.
 */
export const createSharedStorage = (storage: KeyValueStorage = Storage): KeyValueStorage => {
  let mine: Record<string, string> = {};
  return {
    getItem: async (key) => {
      const text = await storage.getItem(key);
      mine = fieldsOf(text);
      return text;
    },
    setItem: async (key, text) => {
      const next = fieldsOf(text);
      const changed = Object.entries(next).filter(([name, value]) => mine[name] !== value);
      const merged = { ...fieldsOf(await storage.getItem(key)), ...Object.fromEntries(changed) };
      await storage.setItem(key, JSON.stringify(merged));
      mine = next;
    },
    removeItem: (key) => {
      mine = {};
      return storage.removeItem(key);
    },
  };
};
