/*
 * Runs the epics of the form against the back end of the test kit, from opening the form to
 * posting a home. `start` opens a store, asks for the lists and gives the first answers; each test
 * goes on from there and may replace single answers by their address. Several tests hold an answer
 * back to change the state while it is on its way. Time is moved by hand, so searches and posting
 * need a `pause`.
 */
import { settle, startStore, type Answer } from 'test-kit';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { sellerSlices } from '../../slices';
import { getStableFinalPayload } from '../payload/getStableFinalPayload';
import { flatIdIn } from '../payload/flatIdIn';
import { PropertyDetailsSelectors } from '../state/PropertyDetailsSelectors';
import {
  BasicDetailsActions as Basic,
  fetchSupInitApis,
  prePropertyUploadAction,
  PriceDetailsActions as Price,
  PropertyDetailsActions as Details,
  setSelectedAmenities,
  UploadRequests,
  type PostedListing,
} from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { getSelectedAmenities, hasInitialData } from '../state/uploadPropertySelectors';
import { uploadPropertyEpics } from '../uploadPropertyEpics';

const PUNE = { uuid: 'eec306948307d1a640ac', name: 'Pune', city_uuid: '63277122045b1cec44c1' };

/** Until what waits for more typing, or another tap, has gone out. */
const pause = async (): Promise<void> => {
  // Longer than the 800 milliseconds for which the searches wait, so what they held back goes out;
  // `settle` then lets the answers come in.
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
};

/**
 * `instead` may answer any request itself, at once or later. When it gives undefined, the kit
 * answers as usual.
 */
const start = async (instead?: (url: string) => Answer | undefined | Promise<Answer | undefined>) => {
  const store = await startStore({
    slices: sellerSlices,
    epics: uploadPropertyEpics,
    person: 'new-owner',
    instead: ({ url }) => instead?.(url),
  });
  const { dispatch, send, getState } = store;
  const opened = createPromiseDispatch(fetchSupInitApis, dispatch);
  // Keeps a failure from counting as an unhandled rejection in tests that don’t look at `opened`.
  // The promise itself still rejects, which the last test relies on.
  opened.catch(() => {});
  await send(
    Basic.setPropertyCategory('residential'),
    Basic.setLookingTo('rent'),
    Basic.setSearchedCity(PUNE),
  );
  const search = async (string: string) => {
    const params = { string, polygon_uuid: PUNE.uuid };
    // The promise is taken before the pause and awaited after it: the request goes out only once
    // the time has moved on, so awaiting it first would never end.
    const found = createPromiseDispatch(UploadRequests.searchBuildings, dispatch, { params });
    await pause();
    return found;
  };
  const read = <Value>(select: (state: ReturnType<typeof getState>) => Value): Value => select(getState());
  return { ...store, opened, search, read };
};

const { fetchBuildingDetails, fetchProjectConfig, fetchProjectDetails } = UploadRequests;

test('an owner posts a flat of a project, and it is theirs', async () => {
  const { ask, opened, read, search, send } = await start();
  // The lists are in the store once this resolves, though the promise itself brings only where the
  // owner left off.
  await expect(opened).resolves.toMatchObject({ leftOffScreen: false, lastScreenName: 'BASIC_DETAILS' });
  expect(read(hasInitialData)).toBe(true);
  const [project] = await search('Baner Heights');
  const uuid = project?.uuid ?? '';
  // The details go before the flats: `fetchProjectConfig` stores its answer only if the project is
  // already the chosen building.
  await send(Details.setPropertyTypePD({ id: 1 }), fetchProjectDetails({ uuid }));
  await send(fetchProjectConfig({ buildingUUID: uuid }));
  expect(read(PropertyDetailsSelectors.getLocalityNamePD)).toBe('Baner');
  expect(read(PropertyDetailsSelectors.getLocalityBuyerCountPD)).toBeGreaterThan(0);
  const [config] = read(PropertyDetailsSelectors.getProjectConfigForSelectedBuilding);
  if (!config) throw new Error('The project has no flats');
  await send(
    Details.setProjectConfig(config),
    Details.setFurnishedType(1),
    Price.setMonthlyRentInput('25000'),
    Price.setSecurityDepositSelect(2),
    Price.setAvailableFromPD('2027-01-31'),
  );
  // Typed texts have become numbers: a rent of “25000” is 25000, and a deposit of 2 months is 2 ×
  // 25000 = 50000. The latitude is a text with six decimals, and the area is that of the chosen
  // flat.
  expect(read(getStableFinalPayload)).toMatchObject({
    property_type_id: 1,
    region_entity_id: uuid,
    latitude: expect.stringMatching(/^18\.\d{6}$/) as string,
    flat_details: { built_up_area: config.recommended_area },
    user_flats: [{ user_flat_details: { rent: 25000, security_deposit: 50000 } }],
  });

  const onSuccess = jest.fn<void, [PostedListing]>();
  const post = prePropertyUploadAction({ onSuccess });
  // The same action twice, like a double tap. `onSuccess` may still be called only once.
  await send(post, post);
  await pause();
  await pause();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  const id = flatIdIn(onSuccess.mock.calls[0]?.[0].response ?? {});
  expect(id).toBeTruthy();
  // Asks the back end itself for the new home, so the test doesn’t rest on the callback alone. The
  // ids are compared as texts.
  const page = await ask<{ data: { id: string }[] }>(
    `trelvis/api/v1/rent/get_bulk_rent_details?rent_ids=${id}`,
  );
  expect(page.data.map((home) => home.id)).toEqual([String(id)]);
});

test('of two buildings the last one counts, whichever is answered last', async () => {
  // The function given to `Promise` runs at once, so `answerFirst` is already the real one before
  // anything calls it.
  let answerFirst = (): void => {};
  const first = new Promise<undefined>((resolve) => {
    answerFirst = () => resolve(undefined);
  });
  const { read, search, send } = await start((url) => (url.includes('/buildings?') ? first : undefined));
  const [building] = await search('Sai Enclave, Baner');
  const [project] = await search('Wakad Heights');
  // Not awaited yet: the building’s answer is still held back and has to be released while both
  // requests are open.
  const second = send(
    fetchBuildingDetails({ uuid: building?.uuid ?? '' }),
    fetchProjectDetails({ uuid: project?.uuid ?? '' }),
  );
  answerFirst();
  await second;
  // Had the building’s answer counted, the name would be that of “Sai Enclave” and the locality
  // Baner.
  expect(read(PropertyDetailsSelectors.getBuildingNamePD)).toBe('Wakad Heights');
  expect(read(PropertyDetailsSelectors.getLocalityNamePD)).toBe('Wakad');
});

// Each row has a part of an address, its answer and the message that `onError` should get. The
// first two fail at the check before posting, where an answer without a reason gives no message.
// The others fail at posting itself: a refusal gives its details or a general text, while a status
// of 0 leaves open whether the home was posted and says so.
test.each([
  ['listing-cap', { status: 400, body: { error: { msg: 'No more' } } }, 'No more'],
  ['listing-cap', { body: {} }, undefined],
  ['v1/flats?', { status: 400, body: { apiErrors: { details: 'Too dear' } } }, 'Too dear'],
  ['v1/flats?', { status: 400, body: {} }, uploadPropertyConstants.SOMETHING_WENT_WRONG],
  ['v1/flats?', { status: 0 }, uploadPropertyConstants.PROPERTY_MAYBE_POSTED],
])('whoever posts hears of a failure at %s', async (part, answer, message) => {
  const { send } = await start((url) => (url.includes(part) ? answer : undefined));
  const onError = jest.fn();
  const onSuccess = jest.fn();
  await send(
    Details.setPropertyTypePD({ id: 1 }),
    Details.setFurnishedType(1),
    prePropertyUploadAction({ onSuccess, onError }),
  );
  await pause();
  await pause();
  expect(onSuccess).not.toHaveBeenCalled();
  // Comparing the whole list also proves that `onError` was called exactly once; for the row
  // without a message the list must be `[undefined]`, not empty.
  expect(onError.mock.calls.map(([, said]: unknown[]) => said)).toEqual([message]);
});

test('a home that couldn’t be posted waits for another press, also once there is a connection', async () => {
  // Read anew at each request, so changing it later changes the next answer.
  let status = 0;
  const { send, urls } = await start((url) =>
    url.includes('listing-cap') ? { status, body: {} } : undefined,
  );
  const onError = jest.fn();
  await send(prePropertyUploadAction({ onSuccess: jest.fn(), onError }));
  await pause();
  expect(onError).toHaveBeenCalledTimes(1);
  // From here on a second try would get through, so only the number of requests can show that none
  // was made.
  status = 200;
  await send(netStatusChanged('offline'), netStatusChanged('online'));
  await pause();
  // One request in all: coming back online hasn’t sent the home again by itself.
  expect(urls().filter((url) => url.includes('listing-cap'))).toHaveLength(1);
});

test('a project’s amenities go with it, and come back with it', async () => {
  const { read, search, send } = await start();
  const uuid = (await search('Baner Heights'))[0]?.uuid ?? '';
  const count = () => Object.keys(read(getSelectedAmenities)).length;
  const choose = async () => {
    await send(fetchProjectDetails({ uuid }));
    await send(fetchProjectConfig({ buildingUUID: uuid }));
  };
  await choose();
  const had = count();
  expect(had).toBeGreaterThan(0);
  // A building that the owner names themselves has no uuid, and the amenities of the project go
  // with the project.
  await send(Details.setBuildingInfo({ building: {}, building_name: 'My Nest' }));
  expect(count()).toBe(0);
  await choose();
  expect(count()).toBe(had);
  // Who comes back to the step keeps what they have changed.
  await send(setSelectedAmenities({}), fetchProjectConfig({ buildingUUID: uuid }));
  // The flats are known by now, so the project isn’t asked for again and its amenities don’t
  // return over the emptied choice.
  expect(count()).toBe(0);
});

test('what is told while a project’s flats are on their way stays', async () => {
  let answerConfig = (): void => {};
  const config = new Promise<undefined>((resolve) => {
    answerConfig = () => resolve(undefined);
  });
  // Holds back only the flats of the project; its details and the search are answered as usual.
  const { dispatch, read, search, send } = await start((url) =>
    url.includes('project-config') ? config : undefined,
  );
  const uuid = (await search('Baner Heights'))[0]?.uuid ?? '';
  await send(Details.setPropertyTypePD({ id: 5 }), fetchProjectDetails({ uuid }));
  // `dispatch` and not `send`, as the answer is still held back. The plot area and the amenity are
  // thus told while the request is open.
  dispatch(fetchProjectConfig({ buildingUUID: uuid }));
  dispatch(Details.setPlotAreaPD('2400'));
  dispatch(setSelectedAmenities({ typed: true }));
  answerConfig();
  await settle();
  expect(read(PropertyDetailsSelectors.getPlotAreaPD)).toBe('2400');
  // The answer adds to the selection without replacing it: `typed` is still there, and more than
  // one key shows that the project’s own amenities have joined it.
  expect(read(getSelectedAmenities)).toMatchObject({ typed: true });
  expect(Object.keys(read(getSelectedAmenities)).length).toBeGreaterThan(1);
});

// One list of the four is refused, and opening the form fails as a whole with the status of that
// request.
test('a form without its lists says so', async () => {
  const { opened } = await start((url) =>
    url.includes('amenities') ? { status: 400, body: {} } : undefined,
  );
  await expect(opened).rejects.toThrow('400');
});
