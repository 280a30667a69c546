import { getFilterConfig } from './getFilterConfig';

test('a service has its filters, and flatmates go before it', () => {
  const configs = {
    BUY_FILTER_CONFIG: 'buy',
    RENT_FILTER_CONFIG: 'rent',
    PG_FILTER_CONFIG: 'pg',
    FLATMATE_FILTER_CONFIG: 'flatmate',
  };
  expect(getFilterConfig(configs, 'buy')).toBe('buy');
  expect(getFilterConfig(configs, 'buy', true)).toBe('flatmate');
  expect(getFilterConfig(configs, 'commercial')).toBe('pg');
});
