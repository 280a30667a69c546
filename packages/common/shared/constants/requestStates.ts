export const API_STATUS = { INIT: 'init', SUCCESS: 'success' } as const;

/** How far a check or a look-up that is kept in state has come. */
export const reqStatus = {
  init: 'init',
  pending: 'pending',
  success: 'success',
  error: 'error',
  timeout: 'timeout',
} as const;

export type RequestStatus = keyof typeof reqStatus;
