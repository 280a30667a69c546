/*
 * Holds tables of accepted and refused input for web and e-mail addresses, phone numbers,
 * passwords, names and typed amounts. One more test puts a time limit on the patterns with very
 * long texts, so that a change to a pattern that makes it slow fails here.
 */
import { isValidEmail } from './isValidEmail';
import { isValidPhone } from './isValidPhone';
import { isValidURL, stringContainsUrl } from './isValidURL';
import { passwordValidationMap } from './passwordValidationMap';
import { validateDecimal } from './validateDecimal';
import { isValidName, ValidationUtils } from './ValidationUtils';

test.each([
  ['tavreno.example', true],
  ['https://www.tavreno.example:8080/a/b%20c?x=1&y=2#top', true],
  ['HTTP://TAVRENO.EXAMPLE', true],
  ['10.0.0.1/admin', true],
  ['999.999.999.999', true],
  ['x.co?q', true],
  ['localhost', false],
  ['-a.example', false],
  ['a-.example', false],
  ['a..example', false],
  ['ftp://a.example', false],
  ['javascript:a.example', false],
  ['a.ex4mple', false],
  ['1.2.3', false],
  ['a b.example', false],
  ['a.example/x y', false],
  ['', false],
])('web address "%s": %p', (text, valid) => {
  expect(isValidURL(text)).toBe(valid);
});

test('a text is asked whether it is free of web addresses', () => {
  expect(stringContainsUrl('see https://a.example now')).toBe(false);
  // Only the lower-case schemes are searched for, so a bare domain and an address in capitals
  // leave the text free.
  expect(stringContainsUrl('see a.example or HTTPS://A.EXAMPLE')).toBe(true);
});

// The pattern has no m flag, so its end is the end of the whole text and a closing line break is
// refused.
test.each([
  ['first.last+tag@mail.a.example', true],
  ['o’neil@a.example', true],
  ["o'neil@a.example", false],
  ['a@example', false],
  ['a b@a.example', false],
  ['a@a.example\n', false],
])('e-mail address %j: %p', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid);
});

test('a hostile text is judged at once', () => {
  const long = (part: string) => part.repeat(50_000 / part.length);
  const start = performance.now();
  // The closing "!" spoils a text only at its end, where a pattern that backtracks would have the
  // most work to repeat.
  for (const part of ['a', 'a.', 'a-', '1.', 'a/', '@a', 'a@', ' ', 'http://']) {
    expect(isValidURL(`${long(part)}!`)).toBe(false);
    expect(isValidURL(`a.example/${long(part)}!`)).toBe(false);
    expect(isValidEmail(`a@${long(part)}!`)).toBe(false);
    expect(isValidEmail(long(part))).toBe(false);
    // Only the time matters here, so the result isn't compared.
    ValidationUtils.isNameFieldValid(`${long(part)}!`);
  }
  // Quadratic time would be minutes.
  expect(performance.now() - start).toBeLessThan(1000);
});

// undefined brings in the default code +91, which holds the first four rows to ten digits. With
// +1, 12345 is long enough and 12 is one digit short.
test.each([
  ['9876543210', undefined, true],
  ['987654321', undefined, false],
  ['98765432101', undefined, false],
  ['98765 4321', undefined, false],
  ['12345', '+1', true],
  ['12', '+1', false],
])('phone number %s with code %s: %p', (phone, code, valid) => {
  expect(isValidPhone(phone, code)).toBe(valid);
});

// The broken rules are listed in the order of the map. A blank is enough for spChar, and the 1 in
// "Secret1x" meets espChar, so that password lacks spChar alone.
test.each([
  ['Secret1!', []],
  ['Secret1 ', []],
  ['Secret1x', ['spChar']],
  ['Se1!', ['length']],
  ['Secret1!Secret1!!', ['length']],
  ['secret!!', ['uppercase', 'digit']],
])('password "%s" breaks %j', (password, broken) => {
  // The patterns have no g flag, so test keeps no position from one password to the next.
  const failing = Object.entries(passwordValidationMap).filter(([, rule]) => !rule.test(password));
  expect(failing.map(([name]) => name)).toEqual(broken);
});

test('names', () => {
  // "Ash" is one character short of four, and "Ash4" has the length but also a digit.
  expect(['Asha Rao', 'Ash', 'Ash4', ''].map(ValidationUtils.isNameFieldValid)).toEqual([
    true,
    false,
    false,
    false,
  ]);
  // "Null" passes by its capital N, which isn't among the refused characters.
  expect(['a', 'Null', 'null', '   ', ''].map(isValidName)).toEqual([true, true, false, false, false]);
});

test('a typed amount keeps its digits and first decimal point', () => {
  // In "12.3a4.5" the parts are 12, 34 and 5, and those after the first point are joined to 345.
  // "12." keeps its point because the split leaves an empty part behind it.
  expect(['12.3a4.5', '1a2', '12.'].map(validateDecimal)).toEqual(['12.345', '12', '12.']);
});
