import { createAction } from '@reduxjs/toolkit';

/** Whoever answers the action calls one of the two, once. */
export interface Waits<Answer> {
  resolve(answer: Answer): void;
  reject(error: unknown): void;
}

/** Sent as it is, or through `createPromiseDispatch` by a caller who waits for the answer. */
export interface WaitingActionCreator<Request, Answer> {
  (...request: object extends Request ? [request?: Request] : [request: Request]): {
    type: string;
    payload: Request & Partial<Waits<Answer>>;
  };
  (request: Request & Waits<Answer>): { type: string; payload: Request & Partial<Waits<Answer>> };
  type: string;
}

/** The creator of a request that a caller may wait for. A missing payload is an empty one. */
export const createWaitingAction = <Request extends object, Answer>(type: string) =>
  createAction(type, (request: object = {}) => ({ payload: request })) as unknown as WaitingActionCreator<
    Request,
    Answer
  >;
