import { startStore, type StoreOptions } from 'test-kit';
import type { SuiteState } from '../../shared/state/SuiteState';
import { veltoRootReducers } from '../../slices';

/** The store of the suite before the stand-in services, with a person logged in. */
export const startPayRent = (options: Omit<StoreOptions<Omit<SuiteState, 'common'>>, 'slices'>) =>
  startStore({ slices: veltoRootReducers, ...options });
