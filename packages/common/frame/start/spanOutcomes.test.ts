/*
 * Drives the outcome helpers with a fake span whose attributes land in a plain record, so the
 * whole record is compared at once and a stray attribute fails the test too.
 */
import { getGenericExceptionTransaction, getSuccessSpan, setTransactionData } from './spanOutcomes';

const startSpan = () => {
  const attributes: Record<string, unknown> = {};
  return {
    attributes,
    setAttribute: (name: string, value: unknown) => (attributes[name] = value),
    setStatus: jest.fn(),
    recordException: jest.fn(),
  };
};

// Status 0 is falsy, so it is reported as 503; the other two statuses pass through unchanged.
test.each([
  ['a refusal', { status: 401 }, 'api_failure', '401', 'unauthenticated'],
  ['a broken service', { status: 500 }, 'server_failure', '500', 'internal_error'],
  ['no answer at all', { status: 0 }, 'server_failure', '503', 'unavailable'],
])('a run that ended with %s says so', (_what, failure, operation, statusCode, message) => {
  const span = startSpan();
  const error = Object.assign(new Error('Failed'), failure);
  expect(getGenericExceptionTransaction(span, error)).toBe(span);
  expect(span.attributes).toEqual({
    'sentry.op': operation,
    statusCode,
    success: 'false',
    errorMsg: 'Failed',
  });
  expect(span.setStatus).toHaveBeenCalledWith({ code: 2, message });
});

test('a run that went well says so, and names what there is to name', () => {
  const span = getSuccessSpan(startSpan());
  setTransactionData(span, 'dialog', '7');
  setTransactionData(span, 'buyer', '');
  setTransactionData(span, 'unread', 0);
  // `buyer` is missing because an empty text is skipped, while the number 0 counts as a value and
  // stays.
  expect(span.attributes).toEqual({ success: 'true', 'sentry.op': 'success', dialog: '7', unread: 0 });
});
