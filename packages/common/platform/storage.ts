import { createMMKV } from 'react-native-mmkv';

const store = createMMKV({ id: 'tavreno' });

/** The device's key-value storage. Writes are on disk when the call returns, so reads need not wait. */
export const Storage = {
  getItem: async (key: string): Promise<string | null> => store.getString(key) ?? null,
  setItem: async (key: string, value: string): Promise<void> => {
    store.set(key, value);
  },
  removeItem: async (key: string): Promise<void> => {
    store.remove(key);
  },
  removeAll: async (): Promise<void> => {
    store.clearAll();
  },
  getItemSync: (key: string): string | undefined => store.getString(key),
};

export type KeyValueStorage = Pick<typeof Storage, 'getItem' | 'setItem' | 'removeItem'>;
