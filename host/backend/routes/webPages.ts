/*
 * Serves the HTML pages under `/pages`. Offers and services share the layout of `offerPage`,
 * articles are built from their data, and other names are read as files from PAGES. The route for
 * files must stay last: its pattern also fits `plan-terms`, and Hono tries routes in the order
 * they are added. Whatever isn’t found gets a 404.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { addressOf, backEndOf } from '../addressOf';
import { findOffer } from '../data/campaigns';
import { findService } from '../data/landing';
import { articles, contentOf } from '../data/news/articles';
import { page } from '../page';

/**
 * Starts from the folder of this module, so it doesn’t depend on where the process was started.
 */
const PAGES = path.join(__dirname, '../data/pages');

interface Offer {
  title: string;
  about: string;
  steps: readonly string[];
  terms: string;
}

/**
 * The `html` template escapes the texts put into it, so they show as plain text, not as markup.
 */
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
      // The title comes after the spread, so the display name is what the page shows.
      return c.html(offerPage({ ...service, title: service.displayName }, badge));
    })
    .get('/articles/:slug', (c) => {
      const article = articles.find(({ slug }) => slug === c.req.param('slug'));
      if (!article) return c.notFound();
      const { title, author, minutes, picture } = article;
      // The content is markup already, so it goes through `raw`; otherwise its tags would show as
      // text. Title and author are still escaped.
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
    .get('/plan-terms', (c) =>
      c.html(
        page(
          'Terms of the premium plan',
          html`<h1>Terms of the premium plan</h1>
            <ol>
              <li>The plan begins with your payment, and ends after the days that you have paid for.</li>
              <li>It is yours alone: the contacts can’t be handed on.</li>
              <li>What is added to it ends with it.</li>
            </ol>`,
        ),
      ),
    )
    .get('/:name{[a-z-]+}', async (c) => {
      // The route’s pattern allows only lower-case letters and hyphens, so a name can’t hold a dot
      // or a slash and lead to another folder. The file is awaited inside the `try`, so a failed
      // read ends as a 404 and not as a server error.
      try {
        return c.html(await readFile(path.join(PAGES, `${c.req.param('name')}.html`), 'utf8'));
      } catch {
        return c.notFound();
      }
    });
