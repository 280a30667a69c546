/*
 * Asks each listing endpoint for its answer, picks every address out of the text and requests each
 * from the same backend, so a picture or page that is named but not served fails the test.
 */
import { createBackend } from './createBackend';

test.each([
  ['POST', 'rentpay/brantis/v1/bank-offers'],
  ['GET', 'rentpay/Castrel/v2/campaign/content'],
  ['GET', 'rentpay/castrel/v3/campaign/content?page=HOME&service=rent&campaign=STORY'],
  ['GET', 'rentpay/castrel/v1/velto/spotlights'],
  ['GET', 'rentpay/castrel/v1/velto/services'],
  ['GET', 'rentpay/castrel/v1/velto/instant-loans'],
  ['GET', 'rentpay/castrel/v1/velto/testimonials'],
  ['GET', 'rentpay/castrel/v1/velto/articles'],
])('all pictures and pages that %s %s names are there', async (method, path) => {
  const backend = createBackend();
  const answer = await backend.request(`http://localhost/api/${path}`, { method });
  // The match ends at the closing quote of the JSON string; the Set keeps a repeated address from
  // being requested twice.
  const addresses = [...new Set((await answer.text()).match(/http[^"]+/g))];
  const missing: string[] = [];
  for (const address of addresses) if (!(await backend.request(address)).ok) missing.push(address);
  // Without this, an answer that names no addresses would pass with nothing checked.
  expect(addresses.length).toBeGreaterThan(4);
  expect(missing).toEqual([]);
});
