/*
 * Suggests localities and landmarks while an owner types, and shows a page on prices and demand in
 * a locality. Suggestions for localities carry their id as uuid, and the page finds its locality
 * by that same id. The data is fixed, so nothing is read from or kept in state; events that are
 * posted get thanks and are not stored.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { cityNamed, SEARCHED_LOCALITIES } from '../data/cities';
import { UPLOAD_PLACES } from '../data/uploadPlaces';
import { sitePage } from '../sitePage';

/**
 * Expects typed in lower case, since only the name is lowered here. The check for empty text
 * matters because every name includes an empty string and the whole list would match. Without a
 * cityId, landmarks of all cities count.
 */
const landmarksNamed = (typed: string, cityId = ''): object[] =>
  UPLOAD_PLACES.filter(
    ({ type, name, locality }) =>
      type === 'establishment' &&
      typed !== '' &&
      name.toLowerCase().includes(typed) &&
      (!cityId || cityNamed(locality.city).uuid === cityId),
  ).map(({ uuid, name, type, latitude, longitude, locality }) => ({
    uuid,
    name,
    full_name: `${name}, ${locality.city}, India`,
    type,
    category: type,
    latitude,
    longitude,
  }));

/**
 * Groups digits the Indian way: 150000 becomes ₹1,50,000.
 */
const rupees = (amount: number): string => `₹${amount.toLocaleString('en-IN')}`;

/** What owners learn of a locality before they post a home there. */
export const insights = () =>
  new Hono()
    .get('/regions/api/v1/location-suggest', (c) => {
      const { polygon_uuid: cityId, input = '', feature_type: kind } = c.req.query();
      // Both searches compare with lower-case names, so the text is trimmed and lowered once for
      // the two.
      const typed = input.trim().toLowerCase();
      if (kind === 'establishment') return c.json(landmarksNamed(typed, cityId));
      return c.json(
        SEARCHED_LOCALITIES.filter(
          ({ name, city }) =>
            typed !== '' &&
            name.toLowerCase().includes(typed) &&
            (!cityId || cityNamed(city).uuid === cityId),
        ).map(({ id, name, city, latitude, longitude }) => ({
          uuid: id,
          name,
          full_name: `${name}, ${city}, India`,
          type: 'locality',
          bounding_box_uuids: [cityNamed(city).uuid],
          lon_lat: [longitude, latitude],
        })),
      );
    })
    .post('/leads/api/v1/tele-crm/events', (c) => c.json({ message: 'Thank you' }))
    .get('/site/property-insights', (c) => {
      const { localityUuid, serviceType } = c.req.query();
      const place = SEARCHED_LOCALITIES.find(({ id }) => id === localityUuid);
      // A missing or unknown locality still gets a page, which asks for a choice.
      if (!place)
        return c.html(
          sitePage(
            'Price trends',
            html`<h1>Price trends</h1>
              <p>Choose a locality to see what homes cost there.</p>`,
          ),
        );
      // With a buyRate of 8000, the page for buyers tells of ₹8,000 a square foot, ₹80,00,000 for
      // a home and 400 people looking. The count of people comes from buyRate for rent too.
      const { name, city, buyRate, rentRate } = place;
      // Anything but "rent", also a missing serviceType, shows the page for buyers.
      const isToRent = serviceType === 'rent';
      return c.html(
        sitePage(
          `Homes in ${name}`,
          html`<h1>Homes in ${name}, ${city}</h1>
            <h2>${isToRent ? 'Rent' : 'Price'}</h2>
            <p>
              ${rupees(isToRent ? rentRate : buyRate)} for a square foot${isToRent ? ' and month' : ''}. A
              home of 1,000 square feet ${isToRent ? 'lets' : 'sells'} for about
              ${rupees((isToRent ? rentRate : buyRate) * 1000)}.
            </p>
            <h2>Demand</h2>
            <p>
              ${Math.round(buyRate / 20)} people looked for a home ${isToRent ? 'to rent' : 'to buy'} there in
              the last 30 days.
            </p>`,
        ),
      );
    });
