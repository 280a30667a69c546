import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono, type Context } from 'hono';
import { html, raw } from 'hono/html';
import {
  FAQS,
  findService,
  INSTANT_LOANS,
  OTHER_SERVICES,
  SPOTLIGHTS,
  STATS,
  TENANT_SERVICES,
  TESTIMONIALS,
} from '../data/landing';
import { articles, CATEGORIES } from '../data/news/articles';
import type { Person } from '../data/people';
import { personOf, type State } from '../state';

const PICTURES = path.join(__dirname, '../data/pictures/landing');
const UNKNOWN_TOKEN = { unauthorized: true, message: 'Please log in again' };
const ARTICLE_COUNT = 5;

/** Turns a path of the back end into a full address. */
const addressIn =
  (c: Context) =>
  (file: string): string => {
    const { origin, pathname } = new URL(c.req.url);
    return `${origin}${pathname.slice(0, pathname.indexOf('/rentpay/'))}/${file}`;
  };

const picture = (kind: string, name: string): string => `rentpay/castrel/velto/pictures/${kind}-${name}.webp`;

const serviceOf = (c: Context, name: string, seenTags?: ReadonlySet<number>) => {
  const address = addressIn(c);
  const service = findService(name);
  if (!service) throw new Error(`There is no service "${name}"`);
  const { id, orderType, displayName, tag = '' } = service;
  return {
    id,
    orderType,
    displayName,
    tag: seenTags?.has(id) ? '' : tag,
    imageUrl: address(picture('service', name)),
    serviceUrl: address(`rentpay/castrel/velto/services/${name}`),
    orderConfigurations: [],
  };
};

const page = (title: string, body: unknown) =>
  html`<!doctype html>
    <html lang="en-IN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          max-width: 600px;
          margin: 0 auto;
          padding: 32px 20px 48px;
          color: #222;
          font:
            16px/1.6 system-ui,
            sans-serif;
        }
        h1 {
          margin: 16px 0 8px;
          font-size: 27px;
          line-height: 1.2;
        }
        h2 {
          margin: 28px 0 8px;
          font-size: 19px;
        }
        img {
          max-width: 100%;
          border-radius: 12px;
        }
        .service {
          width: 96px;
          border-radius: 0;
        }
        ol {
          padding-left: 20px;
        }
        li::marker {
          color: #5e23dc;
          font-weight: 700;
        }
        small {
          color: #666;
        }
      </style>
      ${body}
    </html>`;

/** What the suite's front page shows, and the web pages that it leads to. */
export const landing = (state: State) => {
  // By the person's record, so that a reset of the state forgets them too.
  const onWhatsApp = new WeakMap<Person, boolean>();
  const seenTags = new WeakMap<Person, Set<number>>();
  const whoAsks = (c: Context) => personOf(state, c.req.header('tavreno-auth-token'));

  return new Hono()
    .basePath('/rentpay/castrel')
    .get('/v1/velto/spotlights', (c) =>
      c.json({
        data: SPOTLIGHTS.map((name, priority) => {
          const { tag, ...masterOrder } = serviceOf(c, name);
          return { priority, tag, masterOrder };
        }),
      }),
    )
    .get('/v1/velto/services', (c) => {
      const person = whoAsks(c);
      const seen = person && seenTags.get(person);
      return c.json({
        data: {
          tenantServices: TENANT_SERVICES.map((name) => serviceOf(c, name, seen)),
          otherServices: OTHER_SERVICES.map((name) => serviceOf(c, name, seen)),
        },
      });
    })
    .put('/v1/velto/services/:id/tag', async (c) => {
      const person = whoAsks(c);
      if (!person) return c.json(UNKNOWN_TOKEN, 401);
      const { show } = await c.req.json<{ show?: boolean }>();
      const seen = seenTags.get(person) ?? new Set();
      if (show) seen.delete(Number(c.req.param('id')));
      else seen.add(Number(c.req.param('id')));
      seenTags.set(person, seen);
      return c.json({ data: { show } });
    })
    .get('/v1/velto/instant-loans', (c) =>
      c.json({ data: Object.keys(INSTANT_LOANS).map((name) => serviceOf(c, name)) }),
    )
    .get('/v1/velto/testimonials', (c) => {
      const address = addressIn(c);
      return c.json({
        data: TESTIMONIALS.map(({ picture: name, ...told }) => ({
          ...told,
          imageUrl: address(picture('person', name)),
        })),
      });
    })
    .get('/v1/velto/articles', (c) => {
      const address = addressIn(c);
      const own = articles.filter(({ sponsor }) => !sponsor).slice(0, ARTICLE_COUNT);
      return c.json({
        data: own.map(({ id, slug, title, category, picture: name }) => ({
          id,
          title,
          category: CATEGORIES[category],
          imageUrl: address(`news/pictures/${name}.webp`),
          url: address(`rentpay/castrel/velto/articles/${slug}`),
        })),
      });
    })
    .get('/v1/velto/stats', (c) => c.json({ data: STATS }))
    .get('/v1/velto/faq', (c) => c.json({ data: FAQS }))
    .get('/data/v1/entity/tenant/logged-in', (c) => {
      const person = whoAsks(c);
      if (!person) return c.json(UNKNOWN_TOKEN, 401);
      const { uuid, name, email, phone, city } = person;
      return c.json({
        data: {
          uuid,
          name,
          email,
          phone,
          city,
          optWhatsapp: onWhatsApp.get(person) ?? false,
          kycVerified: 'PENDING',
        },
      });
    })
    .put('/v2/tenant/update-opt-whatsapp', (c) => {
      const person = whoAsks(c);
      if (!person) return c.json(UNKNOWN_TOKEN, 401);
      const optWhatsapp = c.req.query('optWhatsapp') === 'true';
      onWhatsApp.set(person, optWhatsapp);
      return c.json({ optWhatsapp });
    })
    .get('/velto/pictures/:file{[a-z-]+\\.webp}', async (c) => {
      try {
        const file = await readFile(path.join(PICTURES, c.req.param('file')));
        return c.body(new Uint8Array(file), 200, {
          'content-type': 'image/webp',
          'cache-control': 'max-age=3600',
        });
      } catch {
        return c.notFound();
      }
    })
    .get('/velto/services/:name', (c) => {
      const name = c.req.param('name');
      const service = findService(name);
      if (!service) return c.notFound();
      const { displayName, about, steps, terms } = service;
      return c.html(
        page(
          displayName,
          html`<img class="service" src="${addressIn(c)(picture('service', name))}" alt="" />
            <h1>${displayName}</h1>
            <p>${about}</p>
            <h2>How it works</h2>
            <ol>
              ${steps.map((step) => html`<li>${step}</li>`)}
            </ol>
            <small>${terms}</small>`,
        ),
      );
    })
    .get('/velto/articles/:slug', (c) => {
      const article = articles.find(({ slug }) => slug === c.req.param('slug'));
      if (!article) return c.notFound();
      const site = addressIn(c)('news');
      const content = article.content
        .replaceAll('{{pictures}}', `${site}/pictures`)
        .replaceAll('{{pages}}', `${site}/pages`)
        .replaceAll('{{news}}', addressIn(c)('rentpay/castrel/velto/articles'));
      return c.html(
        page(
          article.title,
          html`<img src="${site}/pictures/${article.picture}.webp" alt="" />
            <h1>${article.title}</h1>
            <small>${article.author} · ${article.minutes} min</small>
            ${raw(content)}`,
        ),
      );
    });
};
