import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { CampaignService, HooksPage } from '@tavreno/common/shared/constants/campaigns';
import { createCampaigns, OFFERS, type Address, type Offer, type OfferName } from '../data/campaigns';

const PICTURES = path.join(__dirname, '../data/pictures/campaigns');

/** Pictures and pages lie beside the content that names them. */
const besides =
  (c: Context): Address =>
  (file) =>
    new URL(`../../${file}`, c.req.url).href;

const isOffer = (name: string): name is OfferName => Object.hasOwn(OFFERS, name);

const offerPage = ({ title, about, steps, terms }: Offer, picture: string) =>
  html`<!doctype html>
    <html lang="en-IN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          max-width: 560px;
          margin: 0 auto;
          padding: 32px 20px;
          color: #222;
          font:
            16px/1.5 system-ui,
            sans-serif;
        }
        img {
          width: 112px;
        }
        h1 {
          margin: 16px 0 8px;
          font-size: 26px;
          line-height: 1.2;
        }
        h2 {
          margin: 28px 0 8px;
          font-size: 18px;
        }
        ol {
          margin: 0;
          padding-left: 20px;
        }
        li {
          margin-bottom: 8px;
        }
        li::marker {
          color: #5e23dc;
          font-weight: 700;
        }
        small {
          display: block;
          margin-top: 28px;
          color: #666;
        }
      </style>
      <img src="${picture}" alt="" />
      <h1>${title}</h1>
      <p>${about}</p>
      <h2>How it works</h2>
      <ol>
        ${steps.map((step) => html`<li>${step}</li>`)}
      </ol>
      <small>${terms}</small>
    </html>`;

/** What marketing places on the app's pages. The news asks for it with a capital letter. */
export const campaigns = () =>
  new Hono()
    .basePath('/rentpay/:service{[Cc]astrel}')
    .get('/v2/campaign/content', (c) => c.json({ data: createCampaigns(besides(c)) }))
    .get('/v3/campaign/content', (c) => {
      const { page, service = '', campaign } = c.req.query();
      // Whoever asks for stories calls the home page by its short name.
      const place = (page === 'HOME' ? 'HOME_PAGE' : page) as HooksPage;
      const placed = createCampaigns(besides(c))[place]?.[service.toUpperCase() as CampaignService];
      return c.json({ data: placed?.find(({ campaignType }) => campaignType === campaign)?.content ?? [] });
    })
    .get('/pictures/:file{[a-z-]+\\.webp}', async (c) => {
      try {
        const picture = await readFile(path.join(PICTURES, c.req.param('file')));
        return c.body(picture, 200, { 'content-type': 'image/webp', 'cache-control': 'max-age=3600' });
      } catch {
        return c.notFound();
      }
    })
    .get('/offers/:name', (c) => {
      const name = c.req.param('name');
      return isOffer(name) ? c.html(offerPage(OFFERS[name], `../pictures/${name}-round.webp`)) : c.notFound();
    });
