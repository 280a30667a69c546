/*
 * Answers lookups of places in the list UPLOAD_PLACES: suggestions while somebody types, then the
 * outline, region or configurations of a place picked by its uuid. A request filters or searches
 * the list, and `found` gives a match the shape that is sent; the building and project routes add
 * the locality from `regionOf`. Nothing is kept between requests. An unknown uuid gets a 404 from
 * the details and configuration routes, but an empty list from the buildings route.
 */
import { Hono } from 'hono';
import { cityNamed, SEARCHED_LOCALITIES } from '../data/cities';
import { between } from '../data/random';
import { configsOf, outlineOf, UPLOAD_PLACES, type UploadPlace } from '../data/uploadPlaces';

/**
 * The cap on both suggestion routes. The list of sublocalities is sent whole.
 */
const MANY = 15;

/**
 * `lon_lat` has the longitude first, the other way round from the two fields above it. The city is
 * a plain uuid here, which the project route wraps in a list.
 */
const found = ({ uuid, name, type, locality, latitude, longitude }: UploadPlace) => ({
  uuid,
  name,
  display_name: name,
  full_name: `${name}, ${locality.city}`,
  type,
  feature_type: type,
  category: type,
  latitude,
  longitude,
  lon_lat: [longitude, latitude],
  city_select_uuid: cityNamed(locality.city).uuid,
});

/**
 * Blank text matches nothing, so an empty box gets no suggestions instead of the first ones in the
 * list. Otherwise the text may stand anywhere in the name, in any case: " nest" finds "Baner
 * Nest".
 */
const hasName = (place: UploadPlace, typed = ''): boolean =>
  typed.trim() !== '' && place.name.toLowerCase().includes(typed.trim().toLowerCase());

/**
 * The type isn't looked at, so the buildings route answers for a project too, which
 * `building-suggest` also offers. Callers must check for undefined before they pass the place to
 * `found`.
 */
const named = (uuid: string | undefined): UploadPlace | undefined =>
  UPLOAD_PLACES.find((place) => place.uuid === uuid);

const regionOf = ({ locality }: UploadPlace) => ({
  name: locality.name,
  uuid: locality.id,
  feature_type: 'locality',
  bounding_box_uuids: [cityNamed(locality.city).uuid],
});

/** Buildings, projects and landmarks, for owners who say where their home is. */
export const uploadPlaces = () =>
  new Hono()
    .get('/regions/api/v1/building-suggest', (c) => {
      // The city is optional: without it, places of all cities stay in.
      const { string, polygon_uuid: city } = c.req.query();
      const results = UPLOAD_PLACES.filter(
        (place) =>
          (place.type === 'building' || place.type === 'project') &&
          hasName(place, string) &&
          (!city || cityNamed(place.locality.city).uuid === city),
      );
      return c.json({ data: { results: results.slice(0, MANY).map(found) } });
    })
    .get('/regions/api/v1/polygon/sublocalities', (c) =>
      c.json({
        response: UPLOAD_PLACES.filter(
          ({ type, locality }) => type === 'sublocality' && locality.id === c.req.query('locality_uuid'),
        ).map(found),
      }),
    )
    .get('/regions/api/v1/landmark-suggest', (c) => {
      // The polygon is a locality here, compared with its id, whereas `building-suggest` takes the
      // uuid of a city.
      const { query, polygonUuid } = c.req.query();
      const templates = UPLOAD_PLACES.filter(
        (place) =>
          (place.type === 'sublocality' || place.type === 'establishment') &&
          hasName(place, query) &&
          (!polygonUuid || place.locality.id === polygonUuid),
      );
      return c.json({ data: { templates: templates.slice(0, MANY).map(found) } });
    })
    .get('/regions/api/v1/polygon/:uuid/details', (c) => {
      const data = outlineOf(c.req.param('uuid'));
      return data ? c.json({ data }) : c.json({ message: 'There is no such place' }, 404);
    })
    .get('/regions/api/v1/buildings', (c) => {
      const building = named(c.req.query('uuids'));
      if (!building) return c.json([]);
      const region = regionOf(building);
      // The city’s uuid is sent twice, inside the region and beside it.
      const { bounding_box_uuids } = region;
      return c.json([{ ...found(building), id: 1, immediate_polygon: [region], bounding_box_uuids }]);
    })
    .get('/newprojects/api/v1/projects/:uuid/details', (c) => {
      const project = named(c.req.param('uuid'));
      if (!project) return c.json({ message: 'There is no such project' }, 404);
      // The city is taken out of the spread so that it can go back in as a list of one.
      const { city_select_uuid: city, ...data } = found(project);
      return c.json({
        data: {
          ...data,
          id: Number(project.uuid),
          city_select_uuid: [city],
          polygons_hash: { locality: regionOf(project) },
          offers_data: [],
          inventory_canonical_url: `/in/buy/projects/page/${project.uuid}`,
          property_types: ['Apartment'],
        },
      });
    })
    .get('/newprojects/api/v1/project-config', (c) => {
      const project = named(c.req.query('projectId'));
      return project
        ? c.json({ data: { data: { data: configsOf(project) } } })
        : c.json({ message: 'There is no such project' }, 404);
    })
    .get('/leads/api/v1/buyer-count', (c) => {
      const { polygonUuid = '', serviceType = '' } = c.req.query();
      // A locality that isn’t among the searched ones, or is left out, has 0 buyers; no number is
      // drawn for it.
      const isKnown = SEARCHED_LOCALITIES.some(({ id }) => id === polygonUuid);
      return c.json({ data: { count: isKnown ? between(80, 900, polygonUuid, serviceType) : 0 } });
    });
