/*
 * Pins how a typed card number is matched to what is known of its first digits, and which message
 * then stands under the field. The lookup is tried alone first, then through `useIInIcon`, whose
 * result goes on to `getErrorForCard`. A last case checks that validation gathers the refusals of
 * several fields.
 */
import { checkCardNumberForIIN, getErrorForCard, useIInIcon } from './cardInfo';
import { validateByConfig } from './validateByConfig';

const failed = { cardLength: 24, isErrorResult: true };
const visa = { network: 'visa', network_icon: 'https://x.example/visa', recurring: { available: true } };
const visaOnce = { network: 'visa', recurring: { available: false } };

// Prefixes are tried from six digits upward, so five digits find nothing. In the last row the
// strict search passes over the failed entry at 411111 and goes on to the nine digits 411111222.
test.each([
  [{ 411111: visa }, '4111112222', false, { isExist: true, cardNo: '411111' }],
  [{}, '4111112222', false, { isExist: false, cardNo: '4111112222' }],
  [{ 411111: visa }, '41111', false, { isExist: false, cardNo: '41111' }],
  [{ 411111: failed }, '411111', false, { isExist: true, cardNo: '411111' }],
  [{ 411111: failed }, '411111', true, { isExist: false, cardNo: '411111' }],
  [{ 411111: failed, 411111222: visa }, '4111112223', true, { isExist: true, cardNo: '411111222' }],
])('of %j the digits %s (strict: %s) find %j', (known, digits, isStrict, found) => {
  expect(checkCardNumberForIIN(known, digits, isStrict)).toEqual(found);
});

const NOT_RECURRING = 'Card does not support recurring payments.';

// An empty last column means that the field's own error stays. For a subscription, support has to
// be known: a failed entry or a single digit already gives the recurring message, an empty field
// doesn't.
test.each([
  ['4111 11', { 411111: visa }, { cardLength: 25, logo: { uri: visa.network_icon } }, ''],
  // What six digits didn't tell, nine did.
  ['4111 1122 2', { 411111: failed, 411111222: visa }, { cardType: 'visa', cardNumber: '411111222' }, ''],
  // The network is the same, the card isn't.
  ['4222 22', { 411111: visa, 422222: visaOnce }, { cardNumber: '422222' }, NOT_RECURRING],
  ['4111 11', { 411111: failed }, { isExist: true, cardLength: 24 }, NOT_RECURRING],
  ['4', {}, { isExist: false }, NOT_RECURRING],
  ['', {}, { isExist: false }, 'own error'],
])('a subscription judges the card %s by what is known of it', (typed, known, brand, error) => {
  const found = useIInIcon(typed, known);
  expect(found).toMatchObject(brand);
  expect(getErrorForCard('sub_1', { cardNo: 'own error' }, found, typed)).toBe(error || 'own error');
  expect(getErrorForCard('', { cardNo: 'own error' }, found, typed)).toBe('own error');
});

test('every refused field is named, also one whose check breaks', async () => {
  const values = { a: '1', b: '', c: '3' };
  // A check that rejects counts as a refusal; `Boolean` refuses just the empty string here.
  const checks = {
    a: { validate: () => Promise.reject(new Error('broken')), error: 'A' },
    b: { validate: Boolean, error: 'B' },
    c: { validate: Boolean, error: 'C' },
  };
  await expect(validateByConfig(values, checks)).resolves.toEqual({
    isValid: false,
    errors: { a: 'A', b: 'B' },
  });
});
