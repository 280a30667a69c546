/*
 * Checks the field rules against tables of texts that they must accept or refuse, then checks
 * which kinds of field know a rule at all. The tables go through `validationMap`, so they cover
 * the merged set of rules; stricter variants that a single kind of field puts under the same name,
 * such as the password of `login`, aren't reached.
 */
import type { FieldType } from './fieldRules';
import { FIELD_RULES, validationMap } from './fieldRules';

test.each<[FieldType, accepted: string[], refused: string[]]>([
  ['otp', ['123'], ['12', '12a']],
  ['mail', ['o’neil+a@mail.a.example'], ["o'neil@a.example", 'a@example', '']],
  ['name', ['Asha Rao'], ['', 'Asha2']],
  ['password', ['abc$1'], ['abcd', 'abc d1']],
  ['password_new', ['Secret1!'], ['Secret11', 'Secret1!Secret1!!']],
  ['ifsc', ['hdfc0000123'], ['HDF00000123', 'HDFC000012']],
  ['newValidIfsc', ['12345678901'], ['HDFC 000123']],
  ['accountNumber', ['12345678'], ['1234567', '1'.repeat(25)]],
  ['pin', ['411045'], ['41104', '4110455']],
  ['price', ['1,00,000'], ['12.5', '']],
  ['upi', ['asha@ybl', 'asha@ybl!?'], ['asha@yb', '@ybl']],
  ['upiAndMobile', ['asha@ybl', '9876543210'], ['987654321']],
  ['pan', ['abcde1234f'], ['ABCDE12345', 'ABCDE1234FF']],
  ['ccExpiry', ['1225', '12/25'], ['13/25']],
  ['cardExpiry', ['12/25'], ['13/25', '1/25', '1225']],
  ['date', ['31/12/2024', '31-12-24', '1x2x24'], ['2024-12-31']],
  ['extTerm', ['', 'Flat #4, (B)'], ['a*b']],
  ['address', ['', 'Flat #4, (B)'], ['a\nb']],
  ['age', ['18'], ['9']],
  ['generic', [''], []],
])('%s', (type, accepted, refused) => {
  const rule = validationMap(type);
  // Comparing the filtered texts with an empty list makes a failure name the offending texts, not
  // just a false.
  expect(accepted.filter((value) => !rule(value))).toEqual([]);
  expect(refused.filter((value) => rule(value))).toEqual([]);
});

test.each<[string, string | undefined, plain: boolean, rentPay: boolean]>([
  ['9876543210', '+91', true, true],
  ['0123456789', '+91', true, false],
  ['987654321', '+91', false, false],
  ['98765432101', '+91', false, false],
  ['123', '+1', true, false],
  ['12', '+1', false, false],
  ['98765', undefined, true, true],
])('phone number %s with %s', (phone, dialCode, plain, rentPay) => {
  // The rent rule adds to the plain one: it wants four leading digits, the first not 0. So "123"
  // passes with +1 as a phone number, but not for rent.
  expect([validationMap('tel')(phone, dialCode), validationMap('tel', true)(phone, dialCode)]).toEqual([
    plain,
    rentPay,
  ]);
});

test('each kind of field knows its own rules', () => {
  const knows = (type: string) =>
    Object.entries(FIELD_RULES)
      .filter(([, rules]) => type in rules)
      .map(([owner]) => owner);
  // The owners come in the order of the keys in `FIELD_RULES`, so reordering those breaks this as
  // much as adding a rule does.
  expect({ pan: knows('pan'), newValidIfsc: knows('newValidIfsc'), cardExpiry: knows('cardExpiry') }).toEqual(
    {
      pan: ['dark'],
      newValidIfsc: ['payee'],
      cardExpiry: ['form', 'payee', 'suite', 'dark', 'lazy'],
    },
  );
});
