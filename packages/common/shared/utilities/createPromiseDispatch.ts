import { EMPTY_STATE } from '../constants/EMPTY_STATE';

/** What a waiting caller puts into an action: whoever answers the action calls one of the two. */
export interface Waiting {
  resolve(value: unknown): void;
  reject(error: unknown): void;
}

/** The same for a caller who knows what is answered. */
export interface Answering<Value> {
  resolve(value: Value): void;
  reject(error: unknown): void;
}

type Answer<Carried extends Waiting> = Parameters<Carried['resolve']>[0];
type Parameter<Carried extends Waiting> = Omit<Carried, keyof Waiting>;
/** May be left out when nothing in it is needed. */
type Rest<Carried extends Waiting> =
  object extends Parameter<Carried> ? [parameters?: Parameter<Carried>] : [parameters: Parameter<Carried>];

export const createPromise = <Value>(
  executor: (resolve: (value: Value) => void, reject: (error: unknown) => void) => void,
): Promise<Value> => new Promise(executor);

/** Calls an operation that settles the promise itself. */
export const wrapperDispatchedPromise = <Carried extends Waiting = Waiting>(
  operation: (carried: Carried) => unknown = EMPTY_STATE.METHOD,
  ...[parameters]: Rest<Carried>
): Promise<Answer<Carried>> =>
  createPromise((resolve, reject) => {
    operation({ ...parameters, resolve, reject } as unknown as Carried);
  });

/** Sends an action and waits for the epic that answers it. */
export const createPromiseDispatch = <Carried extends Waiting, Action>(
  creator: (carried: Carried) => Action,
  dispatch: (action: Action) => unknown,
  ...parameters: Rest<Carried>
): Promise<Answer<Carried>> =>
  wrapperDispatchedPromise((carried: Carried) => dispatch(creator(carried)), ...parameters);
