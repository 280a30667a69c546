import type { Dispatchable } from './epics';

/** What a bundle's store hands to the functions that are sent to it, beside dispatch and state. */
export interface StoreExtras {
  /** Writes what is still to be written. */
  save(): Promise<void>;
}

/** Resolves once what has changed is stored, or can't be. Else it is written a moment later, unless the app ends. */
export const saveNow = () =>
  ((_dispatch: unknown, _getState: unknown, extras?: StoreExtras): Promise<void> =>
    extras?.save().catch(() => {}) ?? Promise.resolve()) satisfies Dispatchable;
