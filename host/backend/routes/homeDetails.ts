/*
 * Answers for a home's page from the homes that are on offer at that moment. Several addresses for
 * different kinds of home share one handler for the details and one for similar homes, and both
 * look the home up by its id. A home that is no longer on offer gives a 404 for its details, but
 * an empty list of similar ones.
 */
import { Hono, type Context } from 'hono';
import type { SearchHome } from '../data/searchHomes';
import { detailsOf, nearbyPlaces } from '../homeDetails';
import { hitOf } from '../homeHits';
import { homesOnOffer } from '../sellerListings';
import type { State } from '../state';

const SHOWN = 8;

/** A home's own page: all about it, what is near it, and homes like it. */
export const homeDetails = (state: State) => {
  const homes = (): SearchHome[] => homesOnOffer(state);
  const homeWith = (id = ''): SearchHome | undefined => homes().find((home) => home.id === id);

  const tell = (c: Context) => {
    const home = homeWith(c.req.param('id'));
    return home
      ? c.json({ data: detailsOf(c, home) })
      : c.json({ message: 'There is no such home any more' }, 404);
  };

  const tellSimilar = (c: Context) => {
    // Some of the routes carry the id in the path, others in the query.
    const home = homeWith(c.req.param('id') ?? c.req.query('id'));
    // The home itself is left out by reference, which relies on homesOnOffer giving the same
    // objects on both calls.
    const similar = homes().filter(
      (other) =>
        home && other !== home && other.type === home.type && other.locality.city === home.locality.city,
    );
    // Gives 1 for the same locality and 0 otherwise, so the descending sort puts neighbours first
    // and keeps the given order within each group.
    const isNear = (other: SearchHome): number => Number(other.locality === home?.locality);
    const found = similar.toSorted((one, other) => isNear(other) - isNear(one)).slice(0, SHOWN);
    return c.json({ hits: found.map((other) => hitOf(c, other)), total: found.length, is_last_page: true });
  };

  return new Hono()
    .get('/np/api/v7/new-projects/:id', tell)
    .get('/flat/api/:version/:kind{buy|flat}/:id', tell)
    .get('/mondrel/api/v0/residential/flatmates/:id', tell)
    .get('/mondrel/api/v0/commercial/:id', tell)
    .get('/trelvis/api/v2/:service{buy|rent}/similar-properties', tellSimilar)
    .get('/trelvis/api/v2/commercial/similar-properties/:id', tellSimilar)
    .get('/search/api/v0/:service{buy|rent}/recommended', tellSimilar)
    .get('/regions/api/v1/neighbourhood', (c) =>
      c.json({ data: nearbyPlaces(`${c.req.query('lat')} ${c.req.query('lng')}`) }),
    );
};
