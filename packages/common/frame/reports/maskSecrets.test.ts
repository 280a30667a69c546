/*
 * Pins down which names and values the masking hides and which it leaves readable, in objects,
 * JSON text and addresses alike.
 */
import { MASK, maskSecrets, maskUrl } from './maskSecrets';

test.each([
  'login_auth_token',
  'password',
  'otp',
  'loginOtp',
  'cvv',
  'card_number',
  'cardNumber',
  'card[number]',
  'authCode',
  'authorization_code',
  'code_verifier',
  'codeVerifier',
  'Authorization',
  'encrypted_info',
  'accountNumber',
  'bank_account_no',
  'pan',
  'panNumber',
  'razorpay_signature',
  'X-Amz-Signature',
])('the value of %s is hidden wherever it stands', (name) => {
  expect(maskSecrets({ list: [{ [name]: 'SECRET' }] })).toEqual({ list: [{ [name]: MASK }] });
  expect(maskSecrets(JSON.stringify({ [name]: 'SECRET' }))).not.toContain('SECRET');
  expect(maskUrl(`/pay?a=1&${name}=SECRET&b=2`)).toBe(`/pay?a=1&${name}=${MASK}&b=2`);
});

// Near misses of the pattern: `panStatus` becomes `pan_status`, but `pan` counts only at the end
// of a name.
test.each([
  'discard_note',
  'author',
  'pincode',
  'hotpick',
  'card_name',
  'panStatus',
  'company',
  'accountType',
])('%s is no secret', (name) => {
  expect(maskSecrets({ [name]: 'x' })).toEqual({ [name]: 'x' });
});

// `number` alone is no secret; joined with its owner it reads `card_number` or `accounts_number`.
// An array hands its own name on to its entries.
test('the number of a card or an account is known by where it lies', () => {
  const order = {
    card: { number: 4111, name: 'P Nair' },
    accounts: [{ number: '501', ifsc: 'HDFC0000001' }],
  };
  expect(maskSecrets(order)).toEqual({
    card: { number: MASK, name: 'P Nair' },
    accounts: [{ number: MASK, ifsc: 'HDFC0000001' }],
  });
});

// Six digits stay of a run of nine or more. `orderId` is untouched because a text of digits alone
// is judged by its name.
test.each([
  ['/cards/411111111/info?phone=9876543210&page=12', `/cards/411111${MASK}/info?phone=987654${MASK}&page=12`],
  ['/payees/ABCPE1234F/2025-01-31', `/payees/${MASK}/2025-01-31`],
])('%s keeps what is needed to tell one from another', (address, masked) => {
  expect(maskUrl(address)).toBe(masked);
  expect(maskSecrets({ address, orderId: '100000000012' })).toEqual({
    address: masked,
    orderId: '100000000012',
  });
});
