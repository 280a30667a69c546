/*
 * Drives the insights page through a real store and checks what opens and what is sent. fillIn
 * renders the page, answers every field and clears the record of opened screens, so each test
 * starts from a valid form. Fake timers let the tests step over the pause between press and page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { renderWith, settle, startStore } from 'test-kit';
import { sellerRootEpic } from '../../epics';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { sellerSlices } from '../../slices';
import { InsightsScreen } from './InsightsScreen';

// Replaces the Facebook SDK wrapper, so that tracking in these tests calls a mock.
jest.mock('@tavreno/common/platform/FBSdk', () => ({ FBSdk: { logEvent: jest.fn() } }));

const PUNE = { uuid: 'pune', name: 'Pune' };
const BANER = { uuid: 'baner', full_name: 'Baner, Pune' };

const press = (id: string): void => {
  fireEvent.press(screen.getByTestId(id));
};
/**
 * Advances the clock inside act, so that state changes caused by timers are rendered before the
 * next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const fillIn = async () => {
  jest.useFakeTimers({ doNotFake: ['performance'] });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const store = await startStore({ slices: sellerSlices, epics: sellerRootEpic });
  const { opened, unmount } = renderWith(store, InsightsScreen);
  // Plays the part of the picker screen: it takes the params of the screen opened last and calls
  // the callback that the form put there.
  const choose = (name: 'onSelectCity' | 'onSelect', place: CityRecord | FoundPlace): void => {
    const params = opened.at(-1)?.params as Record<string, (chosen: object) => void>;
    act(() => params[name]?.(place));
  };
  await settle();
  fireEvent.changeText(screen.getByTestId('insightsPhone_input'), '9812345670');
  // Neither press may open anything yet. The city needs a service first, and the locality needs a
  // city.
  press('insightsCity');
  press('insightsLocality');
  expect(opened).toEqual([]);
  press('insights_rent');
  press('insightsCity');
  choose('onSelectCity', PUNE);
  press('insightsLocality');
  choose('onSelect', BANER);
  // Emptied in place, because navigation goes on recording into this same array.
  opened.length = 0;
  return { ...store, choose, opened, unmount };
};

test('two presses open one page, whose address says nothing of who asks', async () => {
  const { opened, sent } = await fillIn();
  press('viewInsights');
  press('viewInsights');
  await pass(2000);
  // The `$` at the end makes the test fail if anything, such as the phone number, were to follow
  // the locality.
  const address =
    /\/property-insights\?propertyType=residential&serviceType=rent&cityUuid=pune&localityUuid=baner$/;
  expect(opened).toEqual([
    {
      name: 'PROPERTY_INSIGHTS_WEBVIEW',
      params: expect.objectContaining({ url: expect.stringMatching(address) as string }) as object,
    },
  ]);
  // Exactly one CRM event is expected for the two presses, and unlike the address it does carry
  // the phone number.
  const events = sent.filter(({ url }) => url.includes('tele-crm'));
  expect(events.map(({ body }) => JSON.parse(body ?? '') as object)).toEqual([
    expect.objectContaining({
      phone: '9812345670',
      dropoff_stage: 'PYP_INSIGHTS_CTA_CLICKED',
      city: 'Pune',
      locality_name: 'Baner, Pune',
    }),
  ]);
});

// The new city empties the locality, which makes the form invalid. The press on the button then
// does nothing, and the city picker is the only screen recorded.
test('another city has other localities', async () => {
  const { choose, opened } = await fillIn();
  press('insightsCity');
  choose('onSelectCity', { uuid: 'chennai', name: 'Chennai' });
  press('viewInsights');
  await pass(2000);
  expect(opened.map(({ name }) => name)).toEqual(['GENERAL_CITY_SELECTION']);
});

test('nothing opens for who has closed the form meanwhile', async () => {
  const { opened, unmount } = await fillIn();
  press('viewInsights');
  // Comes before the pause of 800 ms is over, so the cleanup of the form has to stop the waiting
  // timer.
  unmount();
  await pass(2000);
  expect(opened).toEqual([]);
});
