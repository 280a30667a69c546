/*
 * Walks the news site through its own API, following next from the newest article to the last,
 * then requests every thumbnail and link gathered on the way.
 */
import { createBackend } from '../createBackend';

const SITE = 'http://localhost/api/news/wp-json/headless';

test('every article leads to a next one, and what it shows and links to is there', async () => {
  const backend = createBackend();
  const read = async (path: string) => (await backend.request(`${SITE}/${path}`)).json();
  const [newest] = (await read('latest_posts?per_page=1')).posts;
  const slugs = new Set<string>();
  const links = new Set<string>();
  // An article without a next one blanks the key, which ends the loop.
  for (let key = `id=${newest.id}`; key;) {
    const article = await read(`article?${key}`);
    slugs.add(article.slug);
    links.add(article.thumbnail);
    for (const [, link = ''] of article.content.matchAll(/(?:src|href)="([^"]+)"/g)) links.add(link);
    key = article.next ? `id=${article.next.id}` : '';
  }
  // A chain that broke early would leave few links to check, and the test would pass for nothing.
  expect(slugs.size).toBeGreaterThan(10);

  for (const link of links) {
    // Links elsewhere are taken for article pages, whose last path segment is the slug.
    const isOwnFile = link.startsWith('http://localhost/');
    const { status } = await backend.request(
      isOwnFile ? link : `${SITE}/article?slug=${link.split('/').pop()}`,
    );
    // The link is compared along with the status so that a failure names it.
    expect([link, status]).toEqual([link, 200]);
  }
});
