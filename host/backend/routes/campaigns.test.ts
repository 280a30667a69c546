/*
 * Fetches two campaign answers and then each address they name, all from the same service.
 */
import { campaigns } from './campaigns';

const HOST = 'http://localhost/rentpay';

test('all that the campaigns name is there', async () => {
  const service = campaigns();
  const answers = await Promise.all(
    ['Castrel/v2/campaign/content', 'castrel/v3/campaign/content?page=HOME&service=rent&campaign=STORY'].map(
      async (path) => (await service.request(`${HOST}/${path}`)).text(),
    ),
  );
  for (const answer of answers) {
    // match gives null when nothing is found, which makes an empty set. The check of the length
    // then fails, so the test can't pass without addresses.
    const addresses = [...new Set(answer.match(/http[^"]+/g))];
    expect(addresses.length).toBeGreaterThan(5);
    const missing = await Promise.all(
      addresses.map(async (address) => ((await service.request(address)).ok ? [] : [address])),
    );
    expect(missing.flat()).toEqual([]);
  }
});
