/*
 * Makes up the places by which an owner can say where a home is, and answers questions about them.
 * When the module loads, every searched locality gets its own societies, projects, parts, metro
 * station and hospital, each set at a small offset from the locality's middle. The lookups then
 * work on that one list: the nearest part to a point, or the outline that belongs to a uuid. The
 * flats of a project are worked out from its entry when asked for.
 */
import { cityNamed, distance, SEARCHED_LOCALITIES } from './cities';
import type { Locality } from './places';
import { between, pick, uuidOf } from './random';
import { landmarkId, projectId, societyId } from './searchHomes';

interface Point {
  latitude: number;
  longitude: number;
}

/** Degrees from the middle of a locality to its edge. */
const REACH = 0.02;

const SOCIETIES = ['Lake View Residency', 'Green Meadows', 'Sai Enclave', 'Palm Heights'] as const;
const GROUNDS = ['Heights', 'Gardens', 'Enclave'] as const;
const PARTS = ['Phase 1', 'Phase 2', 'Old Town'] as const;

/**
 * north and east are shares of REACH, negative for south and west: 0.3 north adds 0.006 degrees.
 * toFixed returns a string, hence Number around it.
 */
const beside = ({ latitude, longitude }: Point, north: number, east: number): Point => ({
  latitude: Number((latitude + north * REACH).toFixed(6)),
  longitude: Number((longitude + east * REACH).toFixed(6)),
});

export interface UploadPlace extends Point {
  uuid: string;
  name: string;
  type: 'building' | 'project' | 'sublocality' | 'establishment';
  /**
   * The whole locality, not just its id, because configsOf needs its city.
   */
  locality: Locality;
}

/**
 * Each kind has a line of its own, so no two places share a spot: societies lie 0.3 north, running
 * from 0.4 west to 0.2 east, projects lie 0.3 south, and parts lie 0.5 east, from south to north.
 * Projects get their id by index, so reordering GROUNDS would give their ids to other names.
 */
const placesOf = (locality: Locality): UploadPlace[] => [
  ...SOCIETIES.map((name, index) => ({
    ...beside(locality, 0.3, (index - 2) / 5),
    uuid: societyId(name, locality),
    name: `${name}, ${locality.name}`,
    type: 'building' as const,
    locality,
  })),
  ...GROUNDS.map((name, index) => ({
    ...beside(locality, -0.3, (index - 1) / 4),
    uuid: projectId(locality, index),
    name: `${locality.name} ${name}`,
    type: 'project' as const,
    locality,
  })),
  ...PARTS.map((name, index) => ({
    ...beside(locality, (index - 1) / 2, 0.5),
    uuid: uuidOf('part', locality.id, name),
    name: `${locality.name} ${name}`,
    type: 'sublocality' as const,
    locality,
  })),
  {
    ...beside(locality, 0.1, 0.1),
    uuid: landmarkId(locality),
    name: `${locality.name} Metro Station`,
    type: 'establishment',
    locality,
  },
  {
    ...beside(locality, -0.1, 0.2),
    uuid: uuidOf('hospital', locality.id),
    name: `${locality.name} City Hospital`,
    type: 'establishment',
    locality,
  },
];

/** What an owner can name to say where their home is. */
export const UPLOAD_PLACES: readonly UploadPlace[] = SEARCHED_LOCALITIES.flatMap(placesOf);

/**
 * Sorts the parts of all localities by distance and takes the nearest. There is no limit to how
 * far away it may be, so a remote point gets a part too.
 */
export const partAt = (point: Point): UploadPlace | undefined =>
  UPLOAD_PLACES.filter(({ type }) => type === 'sublocality').toSorted(
    (one, other) => distance(one, point) - distance(other, point),
  )[0];

/** Its corners, the longitude first. */
const squareAround = ({ latitude, longitude }: Point, reach: number) =>
  [
    [-1, -1],
    [-1, 1],
    [1, 1],
    [1, -1],
  ].map(([east = 0, north = 0]) => [longitude + east * reach, latitude + north * reach]);

/**
 * Only localities and their parts have an outline; the uuid of a society, project or landmark
 * gives undefined, as an unknown one does.
 */
export const outlineOf = (uuid: string): object | undefined => {
  const locality = SEARCHED_LOCALITIES.find(({ id }) => id === uuid);
  const part = UPLOAD_PLACES.find((place) => place.uuid === uuid && place.type === 'sublocality');
  const place = locality ?? part;
  if (!place) return undefined;
  // The centre has the longitude first, like the corners. A part reaches half as far as a
  // locality, 0.01 degrees instead of 0.02.
  return {
    uuid,
    name: place.name,
    feature_type: part ? 'sublocality' : 'locality',
    center: [place.longitude, place.latitude],
    coordinates: squareAround(place, part ? REACH / 2 : REACH),
  };
};

const ROOMS = [2, 3] as const;

/** The kinds of flat in a project. The last one of each city sells plots. */
export const configsOf = ({ uuid, name, locality }: UploadPlace) => {
  // Two variants for each number of rooms. For 3BHK the first has priority 2, 3 bathrooms and 1200
  // sq.ft. (1020 of carpet), the second priority 1, 2 bathrooms and 1350 sq.ft. (1140 of carpet).
  const flats = Object.fromEntries(
    ROOMS.map((rooms) => [
      `${rooms}BHK`,
      [0, 1].map((order) => ({
        priority: 2 - order,
        bathrooms: rooms - order,
        recommended_area: 400 * rooms + 150 * order,
        carpet_area: 340 * rooms + 120 * order,
        balcony: 1,
        all_display_area_types: [{ unit_of_area: 'sq.ft.' }],
      })),
    ]),
  );
  // Plots have neither bathrooms nor a carpet area, and their size serves as their priority.
  const plots = [1200, 2400].map((size) => ({
    priority: size,
    recommended_area: size,
    all_display_area_types: [{ unit_of_area: 'sq.ft.' }],
  }));
  // Plots are added by the end of the name, which placesOf takes from GROUNDS, so the one project
  // of a locality that ends in "Enclave" gets them.
  return {
    name,
    current_status: pick(['Ready to move', 'Under construction'], uuid, 'status'),
    age_of_property: between(0, 8, uuid, 'age'),
    rera_id: `RERA/${cityNamed(locality.city).city_id}/${uuid}`,
    project_amenities: { has_lift: true, has_parking: true, has_gym: true },
    apartment_configs: name.endsWith(GROUNDS[2]) ? { ...flats, ResidentialPlot: plots } : flats,
  };
};
