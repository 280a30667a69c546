import { createAction } from '@reduxjs/toolkit';

/** How the actions of a request end. */
export const asyncSuffixes = { ERROR: 'ERROR', PENDING: 'PENDING', SUCCESS: 'SUCCESS' } as const;

export type AsyncTypes = Record<keyof typeof asyncSuffixes, string>;

/** The three types of a request’s actions: it is under way, has come, or has failed. */
export const createAsyncTypes = (name: string): AsyncTypes => ({
  ERROR: `${name}_${asyncSuffixes.ERROR}`,
  PENDING: `${name}_${asyncSuffixes.PENDING}`,
  SUCCESS: `${name}_${asyncSuffixes.SUCCESS}`,
});

export const createSyncActions = <Payload = unknown>(type: string) =>
  createAction(type, (payload?: Payload) => ({ payload }));

/** Starts a request; with it come the actions that end it. */
export const createAsyncActions = <Asked = unknown, Answer = unknown, Failure = unknown>(
  types: Partial<AsyncTypes> = {},
) => {
  const { PENDING = '', SUCCESS = '', ERROR = '' } = types;
  return Object.assign((payload?: Asked) => ({ payload, type: PENDING }), {
    pending: createAction<Asked>(PENDING),
    success: createAction<Answer>(SUCCESS),
    error: createAction(ERROR, (payload?: Failure) => ({ payload, error: true })),
    type: types,
  });
};
