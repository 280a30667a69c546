/*
 * Serves the sellers' web pages: the form for a new home, the page after it, a check on the spot,
 * a broker's order with its payment, and a general page for other paths. Each page is HTML wrapped
 * by `sitePage`; `tell` and `onPress` write scripts as text, through which a page speaks to the
 * app around it. The form passes its fields in the address to the posted page, where `takeHome`
 * stores the home and may send a new login to the app. The order pages look up their order in
 * `state` on each request. The catch-all route has to stay last, since routes match in the order
 * in which they are added.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { findPerson, signUp, type Someone } from '../accountPeople';
import { postHome } from '../postHome';
import { findBrokerOrder, payBrokerOrder, readBrokerOrder } from '../brokerOrders';
import { CITIES } from '../data/cities';
import { sellerListingPages } from '../sellerListingPages';
import { sitePage } from '../sitePage';
import { newToken, personOf, type State } from '../state';

/** What the page says to the app, if it stands in one. */
const tell = (type: string, payload: unknown = {}): string =>
  `window.postMessageToWebview?.(${JSON.stringify(type)}, ${JSON.stringify(payload)});`;

/**
 * Both arguments go into the script as they are, so `id` must be free of quotes and `action` must
 * be whole statements.
 */
const onPress = (id: string, action: string): string =>
  `document.getElementById('${id}').addEventListener('click', () => {${action}});`;

/** What somebody has told in the app stands in the form already. */
const FILLS_IN = `
const { PRE_LOGIN_DATA, NATIVE_SU_DATA } = window.NATIVE_APP_DATA ?? {};
const { preLoginData, selfUploadData } = PRE_LOGIN_DATA ?? NATIVE_SU_DATA ?? {};
const told = { phone: preLoginData?.phone?.value, name: preLoginData?.name, city: selfUploadData?.city?.name };
for (const [name, value] of Object.entries(told))
  if (value) document.querySelector('[name=' + name + ']').value = value;`;

/**
 * The form names no method, so the browser sends its fields as a query to `posted`, next to this
 * page. `FILLS_IN` fills the hidden name and city in the browser, while category, service and
 * token are carried over from this page's own query.
 */
const newListing = (c: Context) =>
  c.html(
    sitePage(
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
          <p>
            <label>Your phone number <input name="phone" inputmode="numeric" /></label>
          </p>
          <input name="name" type="hidden" />
          <input name="city" type="hidden" />
          ${['category', 'service', 'login_auth_token'].map(
            (name) => html`<input name="${name}" type="hidden" value="${c.req.query(name) ?? ''}" />`,
          )}
          <button>Post it</button>
        </form>`,
      FILLS_IN,
    ),
  );

const SERVICES = ['buy', 'rent', 'pg'] as const;

/** Agents and builders post on a site of their own. */
const isOwn = ({ role }: Pick<Someone, 'role'>): boolean => role !== 'broker' && role !== 'builder';

/**
 * Whoever posts here without a login gets one with their listing, and an account, if they have none. Agents and builders
 * have a site of their own.
 */
const takeHome = (state: State, told: Record<string, string>): string => {
  const { phone = '', name = '', city = '', login_auth_token: token, title, price, category } = told;
  // `find` gives back the narrow type that a plain string lacks. A service that isn't in the list,
  // or none at all, becomes rent.
  const service = SERVICES.find((one) => one === told.service) ?? 'rent';
  const home = { service, isCommercial: category === 'commercial', price: Number(price), name: title, city };
  const known = personOf(state, token);
  // A known login decides alone: the home goes to that person, the phone number isn't looked at,
  // and the page has no new token to tell.
  if (known) {
    postHome(state, known, home);
    return '';
  }
  // Without a login and a phone number there is nobody to post for, so nothing is stored.
  if (!phone) return '';
  // Looking first keeps a number that already has an account from being signed up again. The name
  // and city told here count only for a new account.
  const person = findPerson(state, { phone }) ?? signUp(state, phone, { role: 'owner', name, sellsIn: city });
  // Only an account that was there before can fail this, since a new one is an owner. It gets
  // neither a home nor a token, just the message to the app.
  if (!isOwn(person)) return tell('seller_posing_as_owner');
  postHome(state, person, home);
  // The app receives the token one level down, as `{"payload":{"login_auth_token":…}}`.
  return tell('web_view_auth_token', { payload: { login_auth_token: newToken(person) } });
};

/**
 * `takeHome` does its work while the page is being built. The script it returns, which may be
 * empty, runs when the page loads, whereas the feedback message waits for a press.
 */
const posted = (state: State) => (c: Context) =>
  c.html(
    sitePage(
      'Your home is posted',
      html`<h1>Your home is posted</h1>
        <p>“${c.req.query('title') ?? ''}” is online within the hour.</p>
        <p><button id="feedback">Tell us how it was</button></p>
        <p><a href="../../dashboard">Done</a></p>`,
      onPress('feedback', tell('ask_for_feedback')) + takeHome(state, c.req.query()),
    ),
  );

/**
 * The app hears `self_verified` only if the browser gives a position; the position itself isn't
 * read. `outcome` in the script is the paragraph with that id, which browsers offer as a global
 * name.
 */
const selfVerification = (c: Context) =>
  c.html(
    sitePage(
      'Verify your property',
      html`<h1>Verify your property</h1>
        <p>Stand in front of it, so that we can see that it is there.</p>
        <p><button id="here">I’m here</button></p>
        <p id="outcome"></p>`,
      onPress(
        'here',
        `navigator.geolocation.getCurrentPosition(
          () => {
            ${tell('self_verified')}
            outcome.textContent = 'Thank you. Your property is verified.';
          },
          () => { outcome.textContent = 'Your phone doesn’t say where you are.'; },
        );`,
      ),
    ),
  );

/**
 * Indian grouping puts commas after the thousands and then after every two digits: 1250000 becomes
 * ₹12,50,000.
 */
const rupees = (amount: number): string => `₹${amount.toLocaleString('en-IN')}`;

const thanks = () =>
  sitePage(
    'Thank you',
    html`<h1>Your package is running</h1>
      <p><a href="/api/seller-site/dashboard">Done</a></p>`,
  );

/** The page on which a broker pays for a package: once. */
const brokerOrder = (state: State) => (c: Context) => {
  const order = findBrokerOrder(state, c.req.param('order'));
  // An unknown order skips the reading, and one that can't be read ends in the same "not found".
  const read = order && readBrokerOrder(order);
  if (!read) return c.notFound();
  // Who goes back to it asks anew.
  c.header('cache-control', 'no-store');
  // Going back after paying shows the thanks and not the button again. This relies on the header
  // above, which makes the browser ask anew.
  if (read.isPaid) return c.html(thanks());
  // The order keeps the city's uuid; one that isn't in the list leaves the name empty.
  const city = CITIES.find(({ uuid }) => uuid === read.city)?.name ?? '';
  // The button shows the price with tax, rounded to whole rupees: 999 * 1.18 = 1178.82 becomes
  // ₹1,179. The form's action is relative, so it leads to the `paid` route beside this one.
  return c.html(
    sitePage(
      'Review your order',
      html`<h1>Review your order</h1>
        <p>${read.item.packTitle} in ${city}, for ${read.days} days</p>
        <p>${rupees(read.price)} and 18% GST</p>
        <form action="${read.id}/paid"><button>Pay ${rupees(Math.round(read.price * 1.18))}</button></form>`,
    ),
  );
};

const paidBrokerOrder = (state: State) => (c: Context) => {
  const order = findBrokerOrder(state, c.req.param('order'));
  // Refuses the same orders as the page before it, so that `payBrokerOrder` gets only orders that
  // can be read.
  if (!order || !readBrokerOrder(order)) return c.notFound();
  payBrokerOrder(state, order);
  return c.html(thanks());
};

/**
 * The section may hold slashes, because its route takes one or more characters of any kind. The
 * page only shows the number and section, and Save is a plain link.
 */
const listing = (c: Context) =>
  c.html(
    sitePage(
      'Your property',
      html`<h1>Your property</h1>
        <p>Number ${c.req.param('id')}: ${c.req.param('section')}</p>
        <p><a href="/api/seller-site/dashboard">Save</a></p>`,
    ),
  );

/** The web site on which sellers post their homes. */
export const sellerSite = (state: State) =>
  new Hono()
    .basePath('/seller-site')
    .route('/', sellerListingPages(state))
    .get('/my-listings/new/basic', newListing)
    .get('/my-listings/new/posted', posted(state))
    .get('/self-verification', selfVerification)
    .get('/review-order/:order', brokerOrder(state))
    .get('/review-order/:order/paid', paidBrokerOrder(state))
    .get('/my-listings/:id/:section{.+}', listing)
    .get('/*', (c) =>
      c.html(
        sitePage(
          'For sellers',
          html`<h1>For sellers</h1>
            <p>This page belongs to the sellers’ web site.</p>`,
        ),
      ),
    );
