/*
 * Asks the backend for the parts of the front page, collects the addresses in the answers and
 * requests each from the same backend, so a failure lists those that are missing.
 */
import { createBackend } from '../createBackend';

const PARTS = ['spotlights', 'services', 'instant-loans', 'testimonials', 'articles'];

test('all that the suite’s front page names is there', async () => {
  const backend = createBackend();
  const answers = await Promise.all(
    PARTS.map(async (part) =>
      (await backend.request(`http://localhost/rentpay/castrel/v1/velto/${part}`)).text(),
    ),
  );
  const addresses = [...new Set(answers.join().match(/http[^"]+/g))];
  // Without this, answers that name no addresses would pass too.
  expect(addresses.length).toBeGreaterThan(40);
  const missing = await Promise.all(
    addresses.map(async (address) => ((await backend.request(address)).ok ? [] : [address])),
  );
  expect(missing.flat()).toEqual([]);
});
