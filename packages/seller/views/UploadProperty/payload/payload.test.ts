/*
 * Checks the payload from the outside: a real store is filled by the actions of the form, and the
 * finished listing is compared with what is expected. The table covers which record gives the
 * regions and which gives the point, with and without the remote switches. The other tests look at
 * fields that must be missing, at the last check before sending, and at how valueSetter copies.
 */
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { sellerSlices } from '../../slices';
import {
  ALL_ACTIONS,
  BasicDetailsActions as Basic,
  PropertyDetailsActions as Details,
  type LocalityInfo,
} from '../state/uploadPropertyActions';
import type { Building, Landmark, LonLat } from '../state/UploadForm';
import { getStableFinalPayload, validateTheFinalPayload } from './getStableFinalPayload';
import { valueSetter } from './valueSetter';

/**
 * What one case tells the form. `kind` is the feature type of the outline; without it no outline
 * is saved, and the type on the place itself has to decide.
 */
interface Told extends LocalityInfo {
  building?: Building;
  kind?: string;
  center?: LonLat;
  landmark?: Landmark;
  switches?: object;
}

/**
 * Each call makes its own store, so no case sees the answers of another. With no epics, the
 * actions do no more than pass through the reducers.
 */
const flatOf = ({ building, kind, center, landmark, switches = {}, ...place }: Told) => {
  const { dispatch, getState } = createBundleStore({ slices: sellerSlices, epics: [] });
  dispatch(saveRemoteConfig(switches));
  dispatch(Basic.setPropertyCategory('residential'));
  dispatch(Basic.setSearchedCity({ uuid: 'pune', name: 'Pune' }));
  dispatch(Details.setPropertyTypePD({ id: 1 }));
  if (building) dispatch(Details.setBuildingInfo({ building, building_name: building.name ?? '' }));
  dispatch(Details.setLocalityInfo(place));
  // The centre travels with the outline, so a case that gives `center` without `kind` would lose
  // it.
  if (kind) dispatch(ALL_ACTIONS.savePolygon({ polygon: [{ feature_type: kind }], center }));
  if (landmark) dispatch(ALL_ACTIONS.saveSelectedLandmark(landmark));
  return getStableFinalPayload(getState());
};

const BANER = { uuid: 'baner', name: 'Baner' };
const PHASE = { uuid: 'phase', name: 'Phase 1' };
const PARK = { name: 'City Park', latitude: 18.5, longitude: 73.8 };
const NEW_SCREEN = { newLocalityScreen: true };

test.each<[string, Told, object]>([
  [
    'a building stands where it stands',
    { building: { uuid: 'b', name: 'Sai', lon_lat: [72.8777, 19.076] }, locality: BANER, landmark: PARK },
    { latitude: '19.076000', longitude: '72.877700', region_locality_uuid: 'baner' },
  ],
  [
    'a neighbourhood lies in its locality',
    { locality: PHASE, onlylocality: BANER, sublocality: PHASE, kind: 'neighbourhood', center: [73, 18] },
    { region_locality_uuid: 'baner', region_neighbourhood_uuid: 'phase', latitude: '18.000000' },
  ],
  [
    'a sub-locality that was chosen itself',
    { locality: PHASE, kind: 'sublocality' },
    { region_sublocality_uuid: 'phase' },
  ],
  [
    'one whose outline nobody knows',
    { locality: { ...PHASE, type: 'neighbourhood' } },
    { region_neighbourhood_uuid: 'phase' },
  ],
  [
    'one that was chosen in its locality',
    { locality: BANER, sublocality: { ...PHASE, lon_lat: [73, 18] }, kind: 'locality' },
    { region_locality_uuid: 'baner', region_sublocality_uuid: 'phase', longitude: '73.000000' },
  ],
  ['a landmark places the home', { locality: BANER, landmark: PARK }, { latitude: '18.500000' }],
  [
    'on the new screen it names the place',
    { locality: BANER, landmark: PARK, switches: NEW_SCREEN },
    { latitude: 18.5, locality_name: 'City Park', flat_details: { location_visibility_scale: 0 } },
  ],
  [
    'a landmark for a locality that nobody knows',
    { locality: { name: 'My Village' }, landmark: PARK, switches: { landmarkAsLocalityExp: true } },
    {
      location_added_by_landmark: true,
      flat_details: { manual_locality: 'My Village', manual_city: 'Pune' },
    },
  ],
])('%s', (_name, told, expected) => {
  // Only the listed fields are compared, so a row names just what it is about and the rest of the
  // listing may change freely.
  expect(flatOf(told)).toMatchObject(expected);
});

test('nothing is said of a place that nobody knows', () => {
  // Neither a building, a landmark, an outline nor the locality brings a point here, so the keys
  // are missing altogether.
  expect(flatOf({ locality: BANER })).not.toHaveProperty('latitude');
  // The landmark has a point and the city has a uuid, yet neither may show: with the experiment
  // off, a typed locality sets these fields to undefined, and the payload drops them.
  const typed = flatOf({ locality: { name: 'My Village' }, landmark: PARK });
  expect(typed).not.toHaveProperty('latitude');
  expect(typed).not.toHaveProperty('region_bounding_box_uuid');
});

test('a listing without a type or a furnishing isn’t sent, but land needs none', () => {
  // There is no `flat_details` here, so the furnishing is missing. That passes for land and fails
  // for a home.
  const flat = { flat_completeness_score_attributes: { total_score: 50 }, property_type_id: 37 };
  expect(validateTheFinalPayload(flat, true)).toBe(true);
  expect(validateTheFinalPayload(flat, false)).toBe(false);
  // The score is needed in both cases, so without it even land is refused.
  expect(validateTheFinalPayload({ ...flat, flat_completeness_score_attributes: {} }, true)).toBe(false);
});

test('a path makes what is missing, and leaves the rest', () => {
  const flat = { user_flats: [{ id: 1 }] };
  expect(valueSetter(flat, 'user_flats[0].details.price', 5)).toEqual({
    user_flats: [{ id: 1, details: { price: 5 } }],
  });
  // The old record must be unchanged, because valueSetter copies each level that it goes through.
  expect(flat).toEqual({ user_flats: [{ id: 1 }] });
});
