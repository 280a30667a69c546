/*
 * Checks in tables how links are recognised, read and repaired, and how the count of app openings
 * moves on. The link functions only compute from their argument, so their rows are independent.
 * The count lives in `Storage`, so each of its rows first puts the stored value into a known
 * state.
 */
import { Storage } from '@tavreno/common/platform/storage';
import { getUTMParamsFromURL } from './campaignLinks';
import {
  getSellerLeadsParamsDeeplink,
  isSellerCampaignlink,
  isSellerDeeplink,
  isSellerPackageDeeplink,
  modifyIfSVDeeplink,
} from './sellerLinks';
import { updateAppOpenCount } from './updateAppOpenCount';

const SITE = 'https://seller.tavreno.example';

// The three flags narrow: the campaign path begins with the package path, so a campaign link is a
// package link too. The host is compared whole, so one that merely starts with the site's name
// fails, as does plain http.
test.each([
  [`${SITE}/leads`, [true, false, false]],
  [`${SITE}/owner-package-details?x=1`, [true, true, false]],
  [`${SITE}/owner-package-details/tavreno-assured-buyback`, [true, true, true]],
  ['https://seller.tavreno.example.evil.example/owner-package-details', [false, false, false]],
  ['http://seller.tavreno.example/leads', [false, false, false]],
  ['', [false, false, false]],
])('%s leads to the sellers’ site, its packages, its campaign: %p', (link, expected) => {
  expect([isSellerDeeplink(link), isSellerPackageDeeplink(link), isSellerCampaignlink(link)]).toEqual(
    expected,
  );
});

// Without a service in the query the answer falls back to `buy`, but a link to another host yields
// an empty object, not that fallback.
test.each([
  [`${SITE}/leads/details?service=rent`, { service: 'rent' }],
  [`${SITE}/leads/details`, { service: 'buy' }],
  ['https://other.example/leads/details?service=rent', {}],
])('%s is about enquiries for %j', (link, expected) => {
  expect(getSellerLeadsParamsDeeplink(link)).toEqual(expected);
});

// A `gclid` alone also brings a `sourcemedium`, the last of two equal parameters wins, and an
// empty one is left out.
test.each([
  [`${SITE}/?gclid=abc`, { gclid: 'abc', sourcemedium: 'google / cpc' }],
  [`${SITE}/?utm_source=sms&utm_content=a&utm_source=mail`, { utm_source: 'mail', utm_content: 'a' }],
  [`${SITE}/?utm_source=`, {}],
])('%s comes from %j', (link, expected) => {
  expect(getUTMParamsFromURL(link)).toEqual(expected);
});

test.each([
  ['https://seller.site.com//self-verification?id=7', 'https://seller.site.com/self-verification?id=7&c=sv'],
  ['https://seller.site.com/self-verification?c=sv', 'https://seller.site.com/self-verification?c=sv'],
  ['https://seller.site.com//leads', 'https://seller.site.com//leads'],
])('%s becomes %s', (link, expected) => {
  expect(modifyIfSVDeeplink(link)).toBe(expected);
});

// A stored 0 stays 0 instead of becoming 1, so it differs from having nothing stored, which counts
// as the first opening.
test.each([
  [undefined, false, 1],
  [4, false, 5],
  [4, true, 1],
  [0, false, 0],
])('a count of %p, started anew: %p, becomes %p', async (before, resets, after) => {
  await (before === undefined
    ? Storage.removeItem('app_open_counter')
    : Storage.setItem('app_open_counter', JSON.stringify({ appOpenCount: before })));
  await updateAppOpenCount(resets);
  expect(JSON.parse(Storage.getItemSync('app_open_counter') ?? '')).toEqual({ appOpenCount: after });
});
