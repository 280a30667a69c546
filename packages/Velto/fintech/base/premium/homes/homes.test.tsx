/*
 * Checks factsOfPlanHome on small listings. Each row holds a name, the fields laid over a plain
 * flat, the facts expected and, if given, whether age decides the verified mark. Facts that a row
 * doesn’t name go unchecked.
 */
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { factsOfPlanHome } from './homeFacts';

const DAY = 24 * 60 * 60;
/**
 * In whole seconds, as verified_at and updated_at are, while Date.now counts milliseconds.
 */
const daysAgo = (days: number): number => Math.floor(Date.now() / 1000) - days * DAY;

const home = (fields: object) =>
  ({ id: 1, type: 'resale', title: '3 BHK Apartment', name: 'Lake View', ...fields }) as Partial<ListingHit>;

/**
 * Two days differs from each verified_at below, so the expected date tells which of the two was
 * used.
 */
const UPDATED = daysAgo(2);
const VERIFIED = { is_verified: true, updated_at: UPDATED };

// The ages lie around both limits. 10 days is within 30, so the date is that of the verification.
// 45 is past 30, so the date falls back to the update, yet within 60, so it still counts by age.
// 75 is past both.
test.each<[string, object, object, boolean?]>([
  ['a home', {}, { primary: '3 BHK Apartment', area: '', date: undefined, isGone: false }],
  [
    'a flat of a project',
    { isProjectListing: true, updated_at: UPDATED },
    { primary: '3 BHK Apartment in Lake View', area: '', date: undefined },
  ],
  [
    'a project',
    { type: 'project', developer_information: [{ name: 'Sobha' }] },
    { primary: 'Lake View', area: '3 BHK Apartment', developer: 'Sobha' },
  ],
  ['a project of two', { type: 'project', developer_information: [{ name: 'A' }, {}] }, { developer: '' }],
  ['verified lately', { ...VERIFIED, verified_at: daysAgo(10) }, { isVerified: true, date: daysAgo(10) }],
  ['verified a while ago', { ...VERIFIED, verified_at: daysAgo(45) }, { isVerified: true, date: UPDATED }],
  ['by age, too long ago', { ...VERIFIED, verified_at: daysAgo(75) }, { isVerified: false }, true],
  ['by age, whatever it says', { verified_at: daysAgo(45) }, { isVerified: true }, true],
  ['an auction', { ...VERIFIED, is_auction_flat: true }, { isAuction: true, isVerified: false }],
  ['one that is gone', { status: 'INACTIVE' }, { isGone: true }],
  ['one that is there', { status: 'ACTIVE' }, { isGone: false }],
])('the card of %s', (_what, fields, expected, goesByAge = false) => {
  // The rows took their times from the real clock, so the stopped one starts at the present.
  jest.useFakeTimers({ now: new Date() });
  expect(factsOfPlanHome(home(fields) as ListingHit, goesByAge)).toMatchObject(expected);
});
