/*
 * Answers the home search out of the shared state: pages of hits, counts, details by id, brand
 * names, typed suggestions, a locality's footer and pictures. A filtered request goes from
 * `homesOnOffer` through `findHomes`, is cut to one page, and each home leaves through `hitOf`.
 * The two bulk routes share one lookup, which tells sold homes from the others by their type.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type Context } from 'hono';
import { addressOf } from '../addressOf';
import { cityNamed, SEARCHED_LOCALITIES } from '../data/cities';
import { findHomes, PG_BRANDS, type SearchedService, type SearchHome } from '../data/searchHomes';
import { hitOf } from '../homeHits';
import { isSharedHome } from '../ownersWhoShare';
import { allListings, homesOnOffer } from '../sellerListings';
import type { State } from '../state';
import { readSearch } from '../typedSearches';

const PAGE = 10;
const SOLD = ['resale', 'project', 'project_listing', 'commercial_resale'];
/**
 * Goes into the route patterns, so a path with another service doesn't match. That is what makes
 * the cast in `serviceOf` hold.
 */
const SERVICES = 'buy|rent|pg|flatmate|commercial';

const serviceOf = (c: Context): SearchedService => c.req.param('service') as SearchedService;

/** Finds homes, by filters, by a typed text and by their ids. */
export const search = (state: State) => {
  const find = (c: Context) => {
    const query = c.req.query();
    const onOffer = homesOnOffer(state);
    const homes = query.show_to_brokers ? onOffer.filter((home) => isSharedHome(state, home)) : onOffer;
    const found = findHomes(homes, serviceOf(c), query);
    // A missing, zero or unreadable size becomes 10, as both 0 and NaN are falsy.
    const size = Number(query.results_per_page) || PAGE;
    // A page follows the answer before it, not its own number: who forgets the cursor sees the first one again.
    const start = Number(query.cursor) || 0;
    // With 23 homes and a size of 10 the cursors sent back are 10, 20 and 30. At 30 the end has
    // passed 23, so that page is the last one, and `slice` gives just its three homes.
    const end = start + size;
    return c.json({
      hits: found.slice(start, end).map((home) => hitOf(c, home)),
      total: found.length,
      is_last_page: end >= found.length,
      cursor: String(end),
    });
  };

  /** Each service knows its own homes only. */
  const byIds = (c: Context, text: string | undefined, isSold: boolean) => {
    // Only what stands before the first underscore counts, so `812_x` asks for 812.
    const ids = new Set((text ?? '').split(',').map((id) => id.split('_')[0]));
    // Comparing with `isSold` works both ways: a resale home answers to the buy route alone, a
    // type outside `SOLD` to the rent route alone.
    const isAsked = (id: string, { type }: SearchHome): boolean =>
      ids.has(id) && SOLD.includes(type) === isSold;
    // Sellers and their chats know a home by its listing's number, also when it isn't on offer any more.
    const listed = allListings(state)
      .filter(({ id, home }) => isAsked(String(id), home))
      .map(({ id, home }) => ({ ...hitOf(c, home), id: String(id) }));
    const offered = homesOnOffer(state).filter((home) => isAsked(home.id, home));
    return c.json({ data: [...offered.map((home) => hitOf(c, home)), ...listed] });
  };

  return new Hono()
    .get(`/:host{search|trelvis}/api/:version/:service{${SERVICES}}/index/filter`, find)
    .get(`/trelvis/api/:version/:service{${SERVICES}}/search-count`, find)
    .get('/trelvis/api/:version/:service{commercial}/index/search-count', find)
    .get('/trelvis/api/:version/buy/get_bulk_buy_details', (c) => byIds(c, c.req.query('flat_ids'), true))
    .get('/trelvis/api/:version/rent/get_bulk_rent_details', (c) => byIds(c, c.req.query('rent_ids'), false))
    .get('/:host{advert|advert-suite}/api/:version/pg-brands-mapping', async (c) => {
      // Later than the filters beside them.
      await wait(400);
      return c.json({ data: PG_BRANDS.map((name, index) => ({ id: index + 1, name })) });
    })
    .get('/autosuggest/api/v1/search/', (c) =>
      c.json({ data: readSearch(c.req.query('query') ?? '', c.req.query('polygonUuid')) }),
    )
    .get('/seo/api/:version/:service{buy|rent}/footer_info/', (c) => {
      // An unknown id gives an empty `entity`, and `city` is undefined, which JSON leaves out.
      const place = SEARCHED_LOCALITIES.find(({ id }) => id === c.req.query('poly'));
      return c.json({
        entity: place ? [{ uuid: place.id, label: place.name, type: 'POLY', regionType: 'locality' }] : [],
        city: place && cityNamed(place.city).name,
      });
    })
    .get('/home-pictures/:size/:file{[A-Za-z]+\\.webp}', (c) =>
      c.redirect(addressOf(c, `pictures/news/${c.req.param('file')}`)),
    );
};
