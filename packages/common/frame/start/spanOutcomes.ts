/*
 * Writes how a measured run ended onto its span. Success and failure both set the operation and a
 * textual `success` flag; a failure adds a status derived from the HTTP code, the message and the
 * exception itself. Both hand back the span they were given, with its own type, and neither ends
 * it.
 */
import { isEmpty } from '../../shared/utilities/isEmpty';

/** A measured run, as the crash reporting hands it out. */
export interface Span {
  setAttribute(name: string, value: string | number | boolean): unknown;
  setStatus(status: { code: 0 | 1 | 2; message?: string }): unknown;
  recordException(error: Error): unknown;
}

/** How a measured run ended. */
export const TransactionOperations = {
  SUCCESS: 'success',
  API_FAILURE: 'api_failure',
  SERVER_FAILURE: 'server_failure',
} as const;

const OPERATION = 'sentry.op';
const FAILED = 2;
/** What the back end found wrong with the request, in the reporter's words. */
const REFUSALS: Readonly<Record<string, string>> = {
  400: 'invalid_argument',
  401: 'unauthenticated',
  403: 'permission_denied',
  404: 'not_found',
};
const NO_ANSWER = 503;

/**
 * An unlisted code falls to its range: 422 gives 'invalid_argument', 502 gives 'internal_error'.
 * 503 is tested first, as the range alone would make it 'internal_error'.
 */
const outcomeOf = (status: number): string => {
  if (status === NO_ANSWER) return 'unavailable';
  return REFUSALS[status] ?? (status < 500 ? 'invalid_argument' : 'internal_error');
};

export const setTransactionData = (
  span: Span,
  name: string,
  value: string | number | boolean | null,
): void => {
  // The null check also narrows the type to what `setAttribute` accepts.
  if (value !== null && !isEmpty(value)) span.setAttribute(name, value);
};

export const getSuccessSpan = <Given extends Span>(span: Given): Given => {
  span.setAttribute('success', 'true');
  span.setAttribute(OPERATION, TransactionOperations.SUCCESS);
  return span;
};

/** The run ended with a request that failed. */
export const getGenericExceptionTransaction = <Given extends Span>(
  span: Given,
  error: Error & { status?: number },
): Given => {
  // With `||` rather than `??`, a status of 0 becomes 503 just like a missing one.
  const status = error.status || NO_ANSWER;
  const { API_FAILURE, SERVER_FAILURE } = TransactionOperations;
  span.setAttribute(OPERATION, status in REFUSALS ? API_FAILURE : SERVER_FAILURE);
  span.setStatus({ code: FAILED, message: outcomeOf(status) });
  span.setAttribute('statusCode', String(status));
  span.setAttribute('success', 'false');
  span.setAttribute('errorMsg', String(error.message));
  span.recordException(error);
  return span;
};
