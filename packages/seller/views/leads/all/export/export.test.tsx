/*
 * Tests the export from the chosen days to what is sent. The first test checks the period
 * functions alone; the others render the sheet or the screen over a store with the real slices and
 * epics, press controls by their test ids and look at the outcome. Saving a file is replaced by a
 * spy, and sent requests are read from the store of the test kit.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { setTypeOfUser } from '@tavreno/common/frame/state/common/userActions';
import { DownloadHelper } from '@tavreno/common/platform/DownloadHelper';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { sellerSlices } from '../../../slices';
import { leadsEpics } from '../../leadsEpics';
import { EmailLeadsScreen } from './EmailLeadsScreen';
import { ExportLeadsSheet } from './ExportLeadsSheet';
import { downloadedPeriod, mailedPeriod } from './exportPeriod';

/**
 * Reports success at once, so no file is fetched and tell gets the message of a finished download.
 */
const saves = jest
  .spyOn(DownloadHelper, 'downloadFileFromUrl')
  .mockImplementation((_url, _name, done) => done(true));

/**
 * With a time but no zone, the text is read as local time. A bare date would be read as UTC and
 * could fall on another local day.
 */
const day = (text: string): Date => new Date(`${text}T00:00`);
/**
 * Waits after the press, so that what it set off has settled before the next step looks at it.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

test('chosen days reach to the last moment of the last one', () => {
  const span = { period: 'Custom', from: day('2025-05-01'), to: day('2025-05-31') };
  const { start_time, end_time } = mailedPeriod(span);
  // The slice cuts the weekday and the zone from the text of the date, which leaves day and time.
  // The end must read 23:59:59: it is 999 milliseconds further on, and rounding up would give
  // midnight of 1 June.
  expect([start_time, end_time].map((time) => new Date(Number(time) * 1000).toString().slice(4, 24))).toEqual(
    ['May 01 2025 00:00:00', 'May 31 2025 23:59:59'],
  );
  expect(downloadedPeriod(span)).toEqual({ start_time: '2025-05-01', end_time: '2025-05-31' });
});

/**
 * No services are given, so the download has to fall back on all of them.
 */
const Exporting = ({ tell }: { tell: (message?: string) => void }) => (
  <ExportLeadsSheet
    initial={{ category: '1', services: [] }}
    sheet={useSheet({ isOpen: true })}
    tell={tell}
  />
);

test('three months are too much for a file, a month isn’t, and the login is part of an address', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const store = await startStore({ slices: sellerSlices, epics: leadsEpics, person: 'farah-siddiqui' });
  const tell = jest.fn();
  renderWith(store, () => <Exporting tell={tell} />);
  await settle();
  await press('tag_Last 3 months');
  await press('downloadLeads');
  // The refused download saves nothing and tells why. The sheet stays open, which the next presses
  // depend on.
  expect([saves.mock.calls, tell.mock.calls]).toEqual([[], [['Choose at most 31 days.']]]);
  await press('tag_Last month');
  await press('downloadLeads');
  // The base is there only so that a relative address can be parsed as well.
  const query = new URL(String(saves.mock.calls[0]?.[0]), 'https://x').searchParams;
  expect(query.get('service_types')).toBe('buy,rent,pg');
  expect(query.get('login_auth_token')).toBe(store.getState().common.user.data.login_auth_token);
  expect(tell).toHaveBeenLastCalledWith('leads downloaded successfully');
});

test('who has no address gives one first, and a builder names a project', async () => {
  // The same name twice forces the labels to carry the ids, by which the second project is pressed
  // below.
  const projects = [
    { id: 7, name: 'Palm Heights' },
    { id: 8, name: 'Palm Heights' },
  ];
  const store = await startStore({
    slices: sellerSlices,
    epics: leadsEpics,
    person: 'vikram-shetty',
    // Answers only the request for project figures; undefined leaves others to the test kit.
    instead: ({ url }) =>
      url.endsWith('leads/stats') ? { body: { data: { projects, monthwise_data: [] } } } : undefined,
  });
  const { data } = store.getState().common.user;
  // Without an address the field for one is shown, and it has to vanish once the new address is
  // saved.
  store.dispatch({ type: 'SET_USER_DATA', payload: { ...data, email: '' } });
  store.dispatch(setTypeOfUser({ userType: 'Builder' }));
  renderWith(store, EmailLeadsScreen);
  await settle();
  fireEvent.changeText(screen.getByTestId('exportAddress'), 'new@example.com');
  await press('saveAddress');
  expect(screen.queryByTestId('saveAddress')).toBeNull();
  const mails = () => store.sent.filter(({ url }) => url.endsWith('leads/email'));
  await press('sendLeads');
  // With two projects none is chosen by itself, so this press must not send a mail.
  expect(mails()).toEqual([]);
  await press('exportProject');
  fireEvent.press(screen.getByText('Palm Heights - 8'));
  await press('sendLeads');
  // The id came as the number 8 and must leave as a text. The mail also has to carry the address
  // that was saved a moment ago.
  expect(mails().map(({ body }) => JSON.parse(String(body)) as object)).toMatchObject([
    {
      poc_details: [{ email: 'new@example.com' }],
      service_types: ['buy'],
      property_category_id: ['1'],
      project_id: '8',
    },
  ]);
});
