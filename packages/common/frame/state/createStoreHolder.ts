import type { BundleStore } from './createBundleStore';
import type { Dispatch } from './epics';

type Held<State> = Pick<BundleStore<State>, 'getState' | 'dispatch'>;

/** A bundle's store for code that stands outside its screens and epics. */
export const createStoreHolder = <State>() => {
  let store: Held<State> | undefined;
  return {
    setStoreInstance: (created: Held<State>): void => {
      store = created;
    },
    /** Nothing, as long as there is no store. */
    storeGetState: (): State | undefined => store?.getState(),
    getStoreDispatch: (): Dispatch<State> => {
      if (!store) throw new Error('There is no store yet');
      return store.dispatch;
    },
  };
};
