/*
 * Pins down the masking of chat texts as pairs of input and result, then the two switches a caller
 * can set, then the time that long texts may take. In the pairs, digits turn to stars while number
 * words beside them stay readable, unless four or more such words follow each other.
 */
import { maskNumberInWords, maskProfaneWords } from './maskProfaneWords';

// Twelve digits lose the first ten and keep 12, nine lose eight and keep 9, and the six of a pin
// code stay.
test.each([
  ['98765 43210', '***** *****'],
  ['9 8 7 6 5 4 3 2 1 0', '* * * * * * * * * *'],
  ['Call 98765 and then 43210', 'Call ***** and then *****'],
  ['Pin code 560034', 'Pin code 560034'],
  ['123456789012', '**********12'],
  ['123456789', '********9'],
  ['Flat 12 on floor 3', 'Flat 12 on floor 3'],
  ['98 seven 65', '** seven **'],
  ['98765 four', '***** four'],
  ['nine eight seven six', '********************'],
  ['one two three', 'one two three'],
  ['Don’t be a Bastard', 'Don’t be a *******'],
  ['Send it by MyGPay2', 'Send it by My****2'],
  ['The flat is occupied, no shitake here', 'The flat is occupied, no shitake here'],
  ['See HTTPS://tavreno.example/9876543210, bastard', 'See HTTPS://tavreno.example/9876543210, bastard'],
  ['', ''],
])('%j goes out as %j', (text, expected) => {
  expect(maskProfaneWords(text)).toEqual({ parsedMsg: expected, isMasked: text !== expected });
});

test('numbers can stay, and words alone be hidden', () => {
  expect(maskProfaneWords('9876543210, bastard', undefined, true).parsedMsg).toBe('9876543210, *******');
  // The flag passed in survives although nothing in this text changes, so an earlier step's
  // masking isn't forgotten.
  expect(maskNumberInWords('door', true)).toEqual({ parsedMsg: 'door', isMasked: true });
});

test.each([
  ['letters', 'x'.repeat(2000)],
  ['blanks', ' '.repeat(2000)],
  ['number words', 'do '.repeat(700)],
  ['words that almost are', 'eights'.repeat(300)],
])('2,000 %s between ten digits don’t stall the app', (_what, gap) => {
  const began = performance.now();
  maskProfaneWords(`98765${gap}43210${gap}x`);
  expect(performance.now() - began).toBeLessThan(200);
});
