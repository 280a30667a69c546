/*
 * Compares only the ends of the addresses, as their origin depends on the build. In base 36, 1000
 * is "rs" (27 × 36 + 28), hence `Vrs`.
 */
import { SELLER_URLS } from './SELLER_URLS';

test.each([
  [SELLER_URLS.previewListingURL(1000, 'rent'), '/rent/search-Vrs'],
  [SELLER_URLS.previewListingURL(1000, 'rent', { isCommercial: true }), '/commercial/rent/1000'],
  [SELLER_URLS.previewListingURL(1000, 'buy'), '/in/buy/resale/page/1000/'],
  [SELLER_URLS.previewListingURL(1000, 'pg'), '/paying-guests/1000-'],
  [SELLER_URLS.uploadListingRent(), '/my-listings/new/basic?service=rent&category=commercial'],
])('%s', (url, end) => {
  expect(url.endsWith(end)).toBe(true);
});
