/*
 * Starts at the newest article and follows each `next` until one has none, gathering thumbnails
 * and the `src` and `href` values in the content, then requests every distinct link once from the
 * same app.
 */
import { news } from '../../routes/news';

const site = news();
const read = async (path: string) => (await site.request(path)).json();

test('every article leads to a next one, and what it shows and links to is there', async () => {
  const [newest] = (await read('/news/wp-json/headless/latest_posts?per_page=1')).posts;
  const slugs = new Set<string>();
  const links = new Set<string>();
  for (let key = `id=${newest.id}`; key;) {
    const article = await read(`/news/wp-json/headless/article?${key}`);
    slugs.add(article.slug);
    links.add(article.thumbnail);
    for (const [, link = ''] of article.content.matchAll(/(?:src|href)="([^"]+)"/g)) links.add(link);
    key = article.next ? `id=${article.next.id}` : '';
  }
  // A chain that breaks off early would still leave the loop normally, so at least eleven
  // different slugs are required.
  expect(slugs.size).toBeGreaterThan(10);

  for (const link of links) {
    const own = link.split('/api')[1];
    const answer = own
      ? site.request(own)
      : site.request(`/news/wp-json/headless/article?slug=${link.split('/').pop()}`);
    // The link is compared along with the status so that a failure shows which one broke.
    expect([link, (await answer).status]).toEqual([link, 200]);
  }
});
