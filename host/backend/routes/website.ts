import { Hono } from 'hono';
import { html } from 'hono/html';
import { WEBSITE_PAGES } from '../data/website';
import { sitePage } from '../sitePage';

/** The last words of a path, as a title: "in/buy/resale-map" is "Resale map". */
const titleOf = (path: string): string => {
  const words = (path.split('/').findLast(Boolean) ?? 'Tavreno').replaceAll(/[-_]+/g, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** The pages of the public web site, which the app opens but doesn't own. Most are known by their address only. */
export const website = () =>
  new Hono().get('/site/*', (c) => {
    const path = c.req.path.split('/site/')[1] ?? '';
    const known = WEBSITE_PAGES[path];
    if (known)
      return c.html(
        sitePage(
          known.title,
          html`<h1>${known.title}</h1>
            ${known.sections.map(
              ([heading, text]) =>
                html`<h2>${heading}</h2>
                  <p>${text}</p>`,
            )}`,
        ),
      );
    const title = titleOf(path);
    return c.html(
      sitePage(
        title,
        html`<h1>${title}</h1>
          <p>This page belongs to the web site, at <code>/${path}${new URL(c.req.url).search}</code>.</p>`,
      ),
    );
  });
