/*
 * Checks how a listing's rooms are planned, how a shown room name becomes the type its photos go
 * up under, and that a change of language leaves photos in place. The first two call the plan
 * functions directly; the last sends actions through the reducer and reads the plan back with the
 * selector.
 */
import { selfVerification, SVSelector } from './selfVerification';
import {
  addSVRoom,
  setCameraConfig,
  setSVLanguage,
  verificationStarted,
  type SVPhoto,
} from './selfVerificationActions';
import { getRoomTypeForUpload, getSVCameraFlowConfig, updateConfigPhotosData } from './svRoomPlan';
import { svTranslation } from './svTranslation';

/**
 * Joins the names into one string, so a single comparison covers both which rooms there are and
 * their order.
 */
const names = (bedrooms: number, bathrooms: number, apartmentTypeId = 4) =>
  getSVCameraFlowConfig({ lang: 'english', listingDetails: { bedrooms, bathrooms, apartmentTypeId } })
    .map(({ name }) => name)
    .join(', ');

test.each([
  [3, 2, 4, 'Living Room, Kitchen, Bedroom 1, Bathroom 1, Bedroom 2, Bathroom 2, Bedroom 3'],
  [1, 2, 2, 'Living Room, Kitchen, Bedroom, Bathroom 1, Bathroom 2'],
  [1, 1, 1, 'Kitchen, Bedroom, Bathroom'],
  [0, 0, 2, 'Living Room, Kitchen'],
])('%i bedrooms and %i bathrooms of type %i', (bedrooms, bathrooms, type, rooms) => {
  expect(names(bedrooms, bathrooms, type)).toBe(rooms);
});

/**
 * Taken from the translations, so the cases below follow a changed Hindi text.
 */
const { livingRoom, bedroom, bathroom } = svTranslation.hindi;

test.each([
  ['Bedroom 2', 'Bedroom 2'],
  [`${bedroom} 2`, 'Bedroom 2'],
  [`${bathroom} २`, 'Bathroom 2'],
  [livingRoom, 'Living Room'],
  ['Living Room 2', 'Living Room 2'],
  ['Balcony', 'Balcony'],
  ['Balcony 2', 'Balcony 2'],
  ['Den', 'Others'],
])('photos of "%s" go up as "%s"', (name, type) => {
  expect(getRoomTypeForUpload(name)).toBe(type);
});

test('another language renames the rooms, and each keeps its photos', () => {
  const photo = { blobId: 'a', path: 'file:///a.jpg', roomType: 'Bedroom 2', metadata: {} } as SVPhoto;
  const listing = { bedrooms: 2, bathrooms: 1, apartmentTypeId: 3 };
  const started = verificationStarted({
    currentListing: listing,
    startCoordinates: {},
    token: 'token',
    creditCount: {},
    svShareLink: '',
  });
  let state = selfVerification.reducer(undefined, started);
  const plan = () => SVSelector.getCameraConfig({ selfVerification: state });
  const send = (action: Parameters<typeof selfVerification.reducer>[1]): void => {
    state = selfVerification.reducer(state, action);
  };
  send(addSVRoom({ name: 'Balcony' }));
  // Place 4 is Bedroom 2 and place 5 the added Balcony: living room, kitchen, bedroom 1 and the
  // only bathroom take 0 to 3.
  send(setCameraConfig(updateConfigPhotosData(updateConfigPhotosData(plan(), 4, photo), 5, photo)));
  send(setSVLanguage('hindi'));
  expect(plan().map(({ photos }) => photos.length)).toEqual([0, 0, 0, 0, 1, 1]);
  expect(plan().map(({ name }) => name)).toEqual(expect.arrayContaining([`${bedroom} 2`, 'Balcony']));
});
