import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { addressOf, backEndOf } from '../addressOf';
import { findOffer } from '../data/campaigns';
import { findService } from '../data/landing';
import { articles, contentOf } from '../data/news/articles';

const PAGES = path.join(__dirname, '../data/pages');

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
        .badge {
          width: 104px;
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

interface Offer {
  title: string;
  about: string;
  steps: readonly string[];
  terms: string;
}

const offerPage = ({ title, about, steps, terms }: Offer, badge: string) =>
  page(
    title,
    html`<img class="badge" src="${badge}" alt="" />
      <h1>${title}</h1>
      <p>${about}</p>
      <h2>How it works</h2>
      <ol>
        ${steps.map((step) => html`<li>${step}</li>`)}
      </ol>
      <small>${terms}</small>`,
  );

/** What the app opens in a browser. */
export const webPages = () =>
  new Hono()
    .basePath('/pages')
    .get('/offers/:name', (c) => {
      const name = c.req.param('name');
      const offer = findOffer(name);
      if (!offer) return c.notFound();
      return c.html(offerPage(offer, addressOf(c, `pictures/campaigns/${name}-round.webp`)));
    })
    .get('/services/:name', (c) => {
      const name = c.req.param('name');
      const service = findService(name);
      if (!service) return c.notFound();
      const badge = addressOf(c, `pictures/landing/service-${name}.webp`);
      return c.html(offerPage({ ...service, title: service.displayName }, badge));
    })
    .get('/articles/:slug', (c) => {
      const article = articles.find(({ slug }) => slug === c.req.param('slug'));
      if (!article) return c.notFound();
      const { title, author, minutes, picture } = article;
      return c.html(
        page(
          title,
          html`<img src="${addressOf(c, `pictures/news/${picture}.webp`)}" alt="" />
            <h1>${title}</h1>
            <small>${author} · ${minutes} min</small>
            ${raw(contentOf(article, backEndOf(c), addressOf(c, 'pages/articles')))}`,
        ),
      );
    })
    .get('/:name{[a-z-]+}', async (c) => {
      try {
        return c.html(await readFile(path.join(PAGES, `${c.req.param('name')}.html`), 'utf8'));
      } catch {
        return c.notFound();
      }
    });
