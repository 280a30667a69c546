import { createAction } from '@reduxjs/toolkit';
import { createImmutableReducer } from './createImmutableReducer';

export const saveRemoteConfig = createAction<object>('SAVE_REMOTE_CONFIG');

/** The remote configuration of a bundle, kept beside its experiments. */
export const createAbTesting = <Values extends object>(initialValues: Values) =>
  createImmutableReducer<Values>(initialValues, (on) => {
    on(saveRemoteConfig, (state, values) => ({ ...state, ...values }));
  });
