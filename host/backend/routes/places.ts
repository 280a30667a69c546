/*
 * Answers questions about cities and localities from fixed tables, with no login and no state of
 * its own. Localities leave in the one shape that entityOf gives them, whether found by uuid, by
 * city or by a point. The suggestions are built once, when the module loads, and a request only
 * filters, orders and cuts that list.
 */
import { Hono } from 'hono';
import {
  centreOf,
  CITIES,
  CITY_LISTS,
  cityNamed,
  distance,
  nearestLocalities,
  SEARCHED_LOCALITIES,
} from '../data/cities';
import type { Locality } from '../data/places';
import { partAt } from '../data/uploadPlaces';
import { developerId, landmarkId, projectId } from '../data/searchHomes';

/**
 * The most neighbours that near() returns.
 */
const NEAR = 6;
/** Metres from the middle of a locality. */
const FAR = 50_000;
/**
 * The first city of the table, whatever its name; the lat-long route falls back on it.
 */
const [MUMBAI] = CITIES;

const entityOf = (place: Locality) => ({
  uuid: place.id,
  name: place.name,
  display_name: place.name,
  type: 'locality',
  super_type: 'polygon',
  city_uuid: cityNamed(place.city).city_uuid,
  city_id: cityNamed(place.city).city_id,
});

/** With their distances in kilometres. */
const near = (uuid = ''): object[] => {
  // An unknown or missing uuid gives an empty list, not an error. The distance leaves as text with
  // one decimal: 2,345 metres become "2.3".
  const place = SEARCHED_LOCALITIES.find(({ id }) => id === uuid);
  if (!place) return [];
  return nearestLocalities(place)
    .slice(0, NEAR)
    .map((other) => ({ ...entityOf(other), distance: (distance(place, other) / 1000).toFixed(1) }));
};

/**
 * Query values are text. A missing or unreadable coordinate becomes NaN here and is not rejected.
 */
const pointIn = (query: Readonly<Record<string, string>>) => ({
  latitude: Number(query.lat),
  longitude: Number(query.lng),
});

/** All that can be typed into a search box: localities, and in each a landmark and a project. */
const TEMPLATES = [
  ...CITIES.map((city) => ({
    name: city.name,
    display_name: city.name,
    type: 'city',
    uuid: city.uuid,
    sub_type: '',
    url: `/in/buy/${city.url_name}`,
    polygon_uuids: [city.uuid],
  })),
  ...SEARCHED_LOCALITIES.flatMap((place) => {
    const city = cityNamed(place.city);
    // Shared by the three entries of a locality. The uuids of both the locality and its city are
    // in it, so a search limited to either one puts these entries first.
    const rest = {
      sub_type: '',
      url: `/in/buy/${city.url_name}/${place.id}`,
      polygon_uuids: [place.id, city.uuid],
    };
    return [
      {
        ...rest,
        name: place.name,
        display_name: `${place.name}, ${city.name}`,
        type: 'locality',
        uuid: place.id,
      },
      {
        ...rest,
        name: `${place.name} Metro Station`,
        display_name: `${place.name} Metro Station`,
        type: 'establishment',
        uuid: landmarkId(place),
      },
      {
        ...rest,
        name: `${place.name} Heights`,
        display_name: `${place.name} Heights`,
        type: 'project',
        uuid: projectId(place, 0),
      },
    ];
  }),
  {
    name: 'Godhara Homes',
    display_name: 'Godhara Homes',
    type: 'builder',
    uuid: developerId('Godhara Homes'),
    sub_type: '',
    url: '',
    polygon_uuids: CITIES.map(({ uuid }) => uuid),
  },
];

/** Cities and the places in them: by name, around a point and around each other. */
export const places = () =>
  new Hono()
    .get('/regions/api/v2/polygon/top/cities/list', (c) =>
      c.json({
        buy: CITY_LISTS,
        rent: CITY_LISTS,
        paying_guest: CITY_LISTS,
        flatmate: CITY_LISTS,
        commercial: CITY_LISTS,
      }),
    )
    .get('/regions/api/v1/polygon/near-me/', (c) => {
      // The closest locality wins however far away it is; the address route below has a limit.
      const [place] = nearestLocalities(pointIn(c.req.query()));
      return place ? c.json(entityOf(place)) : c.json({ message: 'There is nothing near' }, 404);
    })
    .get('/regions/api/v1/polygon/popular-localities', (c) =>
      c.json({
        data: SEARCHED_LOCALITIES.filter(({ city }) => cityNamed(city).uuid === c.req.query('city_uuid')).map(
          (place) => ({
            ...entityOf(place),
            price: {
              value: c.req.query('service_type') === 'rent' ? place.rentRate : place.buyRate,
              unit: 'sqft',
            },
          }),
        ),
      }),
    )
    .get('/regions/api/v1/polygon/address', (c) => {
      const point = pointIn(c.req.query());
      const [place] = nearestLocalities(point);
      // Out there, nobody lives.
      if (!place || distance(place, point) > FAR) return c.json({});
      // A point may lie in no known part. Then uuid and name are undefined, JSON drops them, and
      // the sublocality keeps just its type.
      const { uuid, name } = partAt(point) ?? {};
      const sublocality = { uuid, name, display_name: name, type: 'sublocality' };
      return c.json({ locality: entityOf(place), sublocality, city: cityNamed(place.city) });
    })
    .get('/regions/api/v1/polygon/:uuid/nearby-localities', (c) => c.json(near(c.req.param('uuid'))))
    .get('/regions/api/v1/polygon/:uuid/lat-long', (c) => {
      const city = CITIES.find(({ uuid }) => uuid === c.req.param('uuid')) ?? MUMBAI;
      return c.json(city ? centreOf(city) : {});
    })
    .get('/data/nearby_locality/rent', (c) => c.json({ data: near(c.req.query('uuid')) }))
    .get('/autosuggest/api/v1/suggest', (c) => {
      const { query = '', polygonUuid, size = '10', type, showProjects, service } = c.req.query();
      const typed = query.trim().toLowerCase();
      // An explicit showProjects=true wins over the rest. Without it, service=rent or type=regions
      // hides projects and builders, and other searches show them.
      const hasProjects = showProjects === 'true' || (service !== 'rent' && type !== 'regions');
      // Every name includes the empty string, so without the first condition a blank search would
      // match the whole list.
      const templates = TEMPLATES.filter(
        (place) =>
          typed !== '' &&
          place.display_name.toLowerCase().includes(typed) &&
          (hasProjects || (place.type !== 'project' && place.type !== 'builder')),
      );
      // Those of the city come first.
      const isElsewhere = ({ polygon_uuids: around }: (typeof TEMPLATES)[number]): number =>
        polygonUuid && around.includes(polygonUuid) ? 0 : 1;
      // The sort is stable, so within both groups the order of TEMPLATES stays. It has to come
      // before the cut: with size=1, a match in the chosen city must not lose its place to an
      // earlier one elsewhere.
      const sorted = templates.toSorted((one, other) => isElsewhere(one) - isElsewhere(other));
      return c.json({ data: sorted.length ? { templates: sorted.slice(0, Number(size)) } : {} });
    });
