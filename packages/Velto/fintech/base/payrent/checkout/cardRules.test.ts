/*
 * Checks the rules that decide whether a card, a wallet or a whole payment method can be used, and
 * which checkout page opens. These are mostly plain functions called with small literals. The
 * clock is faked for two reasons: expiry depends on today's date, and the loader is removed after
 * a delay.
 */
import { addGaps, isValidCardNumber, typeExpiry } from '@tavreno/common/domain/checkout/cardRules';
import { togglePOCFullScreenLoader } from '../state/POCActions';
import { checkIsCvvLessPaymentValid, validateCardDetails } from './cardDetails';
import { navigateToCustomCheckout } from './navigateToCustomCheckout';
import { parseMethods } from './parseMethods';

// Months count from zero, so this is 31 July 2026, the last day on which 07/26 still holds and
// 06/26 no longer does.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 6, 31) }));
afterEach(() => jest.useRealTimers());

/**
 * Valid as it stands. Each row below changes one field, so a refusal can come only from that
 * field.
 */
const card = { number: '4111111111111111', numberValid: true, name: 'Ravi K', cvv: '123', expiry: '07/26' };

test.each([
  ['a whole card, in its last month', {}, true],
  ['a short CVV', { cvv: '12' }, false],
  ['a CVV that is no number', { cvv: '1e3' }, false],
  ['an unchecked number', { numberValid: false }, false],
  ['a short name', { name: 'Al' }, false],
  ['last month', { expiry: '06/26' }, false],
  ['no such month', { expiry: '13/30' }, false],
  ['half an expiry', { expiry: '07/' }, false],
])('%s', (_what, change, isValid) => {
  expect(validateCardDetails({ ...card, ...change })).toBe(isValid);
});

test('a gateway may want no name, or keep the number in its own field', () => {
  expect(validateCardDetails({ ...card, name: '' }, { skipNameCheck: true })).toBe(true);
  // With the number elsewhere its digits aren't looked at, but numberValid must still be true.
  const elsewhere = { ...card, number: undefined };
  expect(validateCardDetails(elsewhere, { isNumberElsewhere: true })).toBe(true);
  expect(validateCardDetails({ ...elsewhere, numberValid: false }, { isNumberElsewhere: true })).toBe(false);
});

test('digits are shown as they stand on a card', () => {
  expect(['', '123456', '12345678', '1234567890123456789'].map((digits) => addGaps(digits))).toEqual([
    '',
    '1234 56',
    '1234 5678',
    '1234 5678 9012 3456 789',
  ]);
  // The arrow keeps map's index from arriving as the second argument, which typeExpiry takes for
  // the text before the change.
  expect(['0', '07', '072', '07299'].map((typed) => typeExpiry(typed))).toEqual([
    '0',
    '07/',
    '07/2',
    '07/29',
  ]);
  // Erasing the slash takes the 7 with it. Otherwise 07 would turn straight back into 07/ and the
  // payer could never erase past it.
  expect(typeExpiry('07', '07/')).toBe('0');
  expect(typeExpiry('07/2029')).toBe('07/29');
  // The second number differs from the first in its last digit only, and that is enough to fail.
  expect(['4111111111111111', '4111111111111112', '0000000000000000', '42'].map(isValidCardNumber)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('only a credit card of a listed network pays without its CVV', () => {
  const config = { VISA: true };
  expect(checkIsCvvLessPaymentValid(config, { network_code: 'VISA', type: 'credit' })).toBe(true);
  expect(checkIsCvvLessPaymentValid(config, { network_code: 'VISA', type: 'debit' })).toBe(false);
  expect(checkIsCvvLessPaymentValid(config, { type: 'credit' })).toBe(false);
  expect(checkIsCvvLessPaymentValid(undefined, { network_code: 'VISA', type: 'credit' })).toBe(false);
});

test('a wallet needs an open provider, a card none', () => {
  // Makes one provider for each flag, with its position as id: wallet(false, true) has a closed 0
  // and an open 1, so only id 1 is left after parsing.
  const wallet = (...open: boolean[]) => ({
    code: 'wallet',
    enabled: true,
    id: 8,
    subPaymentModes: open.map((enabled, id) => ({ id, enabled })),
  });
  const cards = { code: 'card', enabled: true, id: 2 };
  const upi = { code: 'upi', enabled: true };
  // The closed wallet, the UPI entry and the null all drop out. toMatchObject compares array
  // lengths, so the card must be the only method left.
  expect(parseMethods({ paymentModes: [wallet(false), cards, upi, null] })).toMatchObject({
    methods: [{ code: 'card' }],
    isWalletEnabled: false,
    isCardEnabled: true,
  });
  expect(parseMethods({ paymentModes: [wallet(false, true), { ...cards, enabled: false }] })).toMatchObject({
    methods: [{ code: 'wallet', subPaymentModes: [{ id: 1 }] }],
    isWalletEnabled: true,
    isCardEnabled: false,
  });
  expect(parseMethods(null).methods).toEqual([]);
});

// Either saved cards or a wallet is enough for the saved-cards page, even with the second gateway.
// The gateway matters only when there is neither.
test.each([
  [true, false, true, false, 'push', 'CUSTOM_CHECKOUT_SAVED_CARDS'],
  [false, true, true, true, 'replace', 'CUSTOM_CHECKOUT_SAVED_CARDS'],
  [false, false, true, false, 'push', 'CASHFREE_CHECKOUT_NEW'],
  [false, false, false, false, 'push', 'CUSTOM_CHECKOUT_NEW'],
] as const)(
  'saved cards %p, wallet %p, the second gateway %p: the page opens and the loader goes',
  (hasCards, hasWallet, isCashfree, replaces, way, page) => {
    const navigation = { push: jest.fn(), replace: jest.fn() };
    const dispatch = jest.fn();
    navigateToCustomCheckout(navigation, hasCards, dispatch, hasWallet, replaces, isCashfree);
    expect(navigation[way].mock.calls).toEqual([[page]]);
    // The page opens at once, while the loader stays until the timer has run.
    expect(dispatch).not.toHaveBeenCalled();
    jest.advanceTimersByTime(200);
    expect(dispatch.mock.calls).toEqual([[togglePOCFullScreenLoader(false)]]);
  },
);
