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
])('the value of %s is hidden wherever it stands', (name) => {
  expect(maskSecrets({ list: [{ [name]: 'SECRET' }] })).toEqual({ list: [{ [name]: MASK }] });
  expect(maskSecrets(JSON.stringify({ [name]: 'SECRET' }))).not.toContain('SECRET');
  expect(maskUrl(`/pay?a=1&${name}=SECRET&b=2`)).toBe(`/pay?a=1&${name}=${MASK}&b=2`);
});

test.each(['discard_note', 'author', 'pincode', 'hotpick', 'card_name'])('%s is no secret', (name) => {
  expect(maskSecrets({ [name]: 'x' })).toEqual({ [name]: 'x' });
});
