/*
 * Checks the cancel rule against a clock frozen at 5 May 2024, 18:30 local time.
 */
import { rentProtectCancelVisible } from './rentProtectCancelVisible';

describe('a protection policy', () => {
  // Months count from 0 in this constructor, so 4 is May.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 5, 18, 30) }));
  afterEach(() => jest.useRealTimers());

  // Passes every condition; the rows below mostly change one field of it, so a false result points
  // at that field.
  const order = { policyStartDate: '2024-05-06', status: 'SUCCESS', orderType: 'RENT_PROTECT' };

  test.each([
    ['starts tomorrow', order, true],
    ['starts tomorrow, told in milliseconds', { ...order, policyStartDate: +new Date(2024, 4, 6) }, true],
    ['is a cyber insurance', { ...order, orderType: 'CYBER_INSURANCE' }, true],
    ['starts today', { ...order, policyStartDate: '2024-05-05' }, false],
    ['has no start', { ...order, policyStartDate: null }, false],
    ['is not paid yet', { ...order, status: 'PAYMENT_INITIATED' }, false],
    ['protects a device', { ...order, orderType: 'DEVICE_PROTECT' }, false],
    ['has no order', undefined, false],
  ])('that %s', (_, policy, cancellable) => {
    expect(rentProtectCancelVisible({ order: policy })).toBe(cancellable);
  });
});
