/** A plain record with a text `type` and nothing beside these four fields. `error` true marks a failure. */
export interface FluxAction<Payload = unknown> {
  type: string;
  payload?: Payload;
  error?: unknown;
  meta?: unknown;
}

const FIELDS = new Set(['type', 'payload', 'error', 'meta']);

export const isFluxStandardAction = (action: object): boolean =>
  'type' in action &&
  typeof action.type === 'string' &&
  [Object.prototype, null].includes(Object.getPrototypeOf(action)) &&
  Object.keys(action).every((field) => FIELDS.has(field));

/** Puts every slice back to its start, whoever the user is. */
export const RESET_ALL_REDUCERS = 'RESET_ALL_REDUCERS';
/** A sign-out: each slice does what its store's table says. */
export const RESET_REDUCER = 'RESET_REDUCER';
