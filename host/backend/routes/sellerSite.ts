import { Hono } from 'hono';
import { html } from 'hono/html';
import { page } from '../page';

/** The web site on which sellers post their homes. */
export const sellerSite = () =>
  new Hono()
    .basePath('/seller-site')
    .get('/my-listings/new/basic', (c) =>
      c.html(
        page(
          'Post your property',
          html`<h1>Post your property</h1>
            <p>Tell tenants and buyers about your home. It takes two minutes, and it is free.</p>
            <form action="posted">
              <p>
                <label>What is it? <input name="title" placeholder="2 BHK in Baner" required /></label>
              </p>
              <p>
                <label>Price or rent, in rupees <input name="price" inputmode="numeric" required /></label>
              </p>
              <button>Post it</button>
            </form>`,
        ),
      ),
    )
    .get('/my-listings/new/posted', (c) =>
      c.html(
        page(
          'Your home is posted',
          html`<h1>Your home is posted</h1>
            <p>
              “${c.req.query('title') ?? ''}” is online within the hour. Close this page to go on in the app.
            </p>`,
        ),
      ),
    )
    .get('/*', (c) =>
      c.html(
        page(
          'For sellers',
          html`<h1>For sellers</h1>
            <p>This page belongs to the sellers’ web site.</p>`,
        ),
      ),
    );
