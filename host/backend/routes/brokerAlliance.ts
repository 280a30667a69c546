/*
 * Offers brokers one advertisement for home loans and serves the page that it leads to. The slot
 * names that page and its banner by full addresses built from the request. Only the slot needs a
 * login; the page opens without one.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { addressOf } from '../addressOf';
import { refuse } from '../loggedIn';
import { signedIn } from '../sellerListings';
import { sitePage } from '../sitePage';
import type { State } from '../state';

/** What a partner offers brokers on their home. */
export const brokerAlliance = (state: State) =>
  new Hono()
    .get('/advert/api/v1/alliance-slots', (c) => {
      if (!signedIn(c, state)) return refuse(c);
      // Without poly there is no advertisement, and the list is empty. Its value makes no
      // difference otherwise: whatever is sent gets the same slot.
      if (!c.req.query('poly')) return c.json({ data: [] });
      return c.json({
        data: [
          {
            entity_details: [
              {
                slot_product_mappings: {
                  redirection_url: addressOf(c, 'site/partners/home-loans'),
                  ad_slot_seller_type: ['broker'],
                },
                card_details: [
                  {
                    title: 'Banner image',
                    card_images_info: {
                      banner_image_url: addressOf(c, 'pictures/campaigns/home-loan-banner.webp'),
                    },
                  },
                ],
              },
            ],
          },
        ],
      });
    })
    .get('/site/partners/home-loans', (c) =>
      c.html(
        sitePage(
          'Home loans',
          html`<h1>Home loans for your buyers</h1>
            <p>Send us a buyer who needs a loan. You get a part of what the bank pays us.</p>`,
        ),
      ),
    );
