import type { FluxAction } from './action';
import { createImmutableReducer } from './createImmutableReducer';

/** The remote configuration of a bundle, kept beside its experiments. */
export const createAbTesting = <Values extends object>(initialValues: Values) =>
  createImmutableReducer<Values>(initialValues, {
    SAVE_REMOTE_CONFIG: (state, { payload }: FluxAction<Partial<Values>>) => ({ ...state, ...payload }),
  });
