import { createAction } from '@reduxjs/toolkit';

/** A failure: what went wrong stands beside the payload. */
export const failing = (type: string) =>
  createAction(type, (error?: unknown) => ({ payload: undefined, error: error ?? null }));
