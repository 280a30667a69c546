/*
 * Serves the news site's menu, lists of posts and single articles from the stored ones. Lists go
 * through page, which cuts them by the query and shapes each post with postOf; a single article
 * adds its content and a pointer to the next one.
 */
import { Hono, type Context } from 'hono';
import config from '../../../config/development.json';
import { addressOf, backEndOf } from '../addressOf';
import { articles, CATEGORIES, contentOf, type Category, type StoredArticle } from '../data/news/articles';

const HOUR = 3_600_000;

const category = (slug: Category, menuOrder: number, children: object[] = []) => ({
  title: CATEGORIES[slug],
  menu_order: menuOrder,
  type: 'category',
  slug,
  children,
});

/**
 * The type and slug of an entry are what taxonomy_posts expects back to list its articles.
 */
const MENU = [
  category('buying', 1),
  category('renting', 2, [
    { title: 'For tenants', menu_order: 1, type: 'tag', slug: 'tenants', children: [] },
    { title: 'For owners', menu_order: 2, type: 'tag', slug: 'owners', children: [] },
  ]),
  category('money', 3),
  category('property-trends', 4),
  { title: 'Home decor', menu_order: 5, type: 'tag', slug: 'home-decor', children: [] },
  category('news', 6),
];

/**
 * Dates are relative: an article 48 hours old was published two days before started.
 */
const postOf = (c: Context, started: number, article: StoredArticle) => ({
  id: article.id,
  slug: article.slug,
  title: article.title,
  excerpt: article.excerpt,
  thumbnail: addressOf(c, `pictures/news/${article.picture}.webp`),
  category: CATEGORIES[article.category],
  published_at: new Date(started - article.hoursOld * HOUR).toISOString(),
  minutes_to_read: article.minutes,
  sponsor: article.sponsor ?? '',
});

/**
 * Without the paid ones. Latest posts, categories and the chain of next articles use this list;
 * paid articles turn up under their tags or when asked for directly.
 */
const ownArticles = articles.filter(({ sponsor }) => !sponsor);

/**
 * Any type other than tag is treated as a category.
 */
const termArticles = (type: string | undefined, slug = ''): readonly StoredArticle[] =>
  type === 'tag'
    ? articles.filter(({ tags }) => tags.includes(slug))
    : ownArticles.filter((article) => article.category === slug);

/** The next older one. Paid articles lead back to the newest of the site. */
const after = (article: StoredArticle): StoredArticle | undefined =>
  ownArticles[ownArticles.indexOf(article) + 1];

/** The news site: a headless one, whose articles are HTML. */
export const news = () => {
  // Taken once, so an article's date stays the same from one request to the next.
  const started = Date.now();
  const page = (c: Context, list: readonly StoredArticle[]) => {
    const count = Number(c.req.query('per_page')) || 10;
    // Page 2 of 10 starts at 10. A missing or zero per_page means 10, and total counts the whole
    // list.
    const from = ((Number(c.req.query('page')) || 1) - 1) * count;
    return c.json({
      posts: list.slice(from, from + count).map((article) => postOf(c, started, article)),
      total: list.length,
    });
  };

  return new Hono()
    .basePath('/news')
    .get('/wp-json/headless/meta', (c) => c.json({ title: 'Tavreno News', menu: MENU }))
    .get('/wp-json/headless/v1/taxonomy_posts', (c) =>
      page(c, termArticles(c.req.query('type'), c.req.query('slug'))),
    )
    .get('/wp-json/headless/latest_posts', (c) => page(c, ownArticles))
    .get('/wp-json/headless/article', (c) => {
      const { id, slug } = c.req.query();
      // An id wins over a slug when both are sent, and is compared as text.
      const article = articles.find((one) => (id ? String(one.id) === id : one.slug === slug));
      if (!article) return c.json({ message: 'There is no such article' }, 404);
      // A paid article isn't in ownArticles, so its index is -1 and the next one is at 0. After
      // the last article there is none, and next is null.
      const next = after(article);
      return c.json({
        ...postOf(c, started, article),
        author: article.author,
        content: contentOf(article, backEndOf(c), config.NEWS_BASE_URL),
        next: next ? { id: next.id, title: next.title } : null,
      });
    });
};
