/*
 * Runs isOwnPage over addresses of the sites' own pages and over look-alikes, and expects a plain
 * yes or no for each.
 */
import { isOwnPage } from './ownPage';

// After the domain only a slash, a question mark, a hash or the end will do, so a port, an at
// sign, a backslash or a tab in that place gives false.
test.each([
  ['https://seller.tavreno.example/my-listings/new/basic?service=buy', true],
  ['https://tavreno.example', true],
  ['https://www.TAVRENO.example#top', true],
  ['http://seller.tavreno.example/', false],
  ['https://tavreno.example.evil.example/', false],
  ['https://eviltavreno.example/', false],
  ['https://evil.example/?next=https://seller.tavreno.example/', false],
  ['https://seller.tavreno.example@evil.example/', false],
  ['https://seller.tavreno.example:80@evil.example/', false],
  ['https://evil.example\\.tavreno.example/', false],
  ['https://seller.tavreno.example\\@evil.example/', false],
  ['https://seller.tavreno.example\t.evil.example/', false],
  ['about:blank', false],
  ['', false],
])('%s is a page of ours: %p', (address, isOwn) => {
  expect(isOwnPage(address)).toBe(isOwn);
});
