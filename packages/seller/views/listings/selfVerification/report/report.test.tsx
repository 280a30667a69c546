/*
 * Plays a report through the real button, form, epics and store, with only the photo picker and
 * the file access replaced. Uploads hang until the test lets them go, which makes the state in
 * between visible. It first sends a report with one unreadable and one removed picture, then
 * cancels a second one while its uploads are still running.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import { registerModalBox } from '../../../shared/modalBox';
import { takePhotos } from '../../../shared/photos/askForPhotos';
import { sellerSlices } from '../../../slices';
import { SVSelector } from '../selfVerification';
import { selfVerificationEpics } from '../selfVerificationEpics';
import { SVReportIssueButton } from './SVReportIssueButton';

// Each test run decides itself what the seller has picked.
jest.mock('../../../shared/photos/askForPhotos', () => ({ takePhotos: jest.fn() }));
// A path with "broken" in it fails before any upload, and the md5 of the others shows which file
// it came from.
jest.mock('@tavreno/common/platform/photoFiles', () => ({
  md5OfFile: async (path: string) => {
    if (path.includes('broken')) throw new Error('There is no such file');
    return `md5 of ${path}`;
  },
}));
jest.mock('@tavreno/common/platform/photoContent', () => ({
  photoContent: async ({ name }: { name: string }) => new File([name], name),
}));

/**
 * Settles after the press, so it suits steps that nothing holds up. Adding pictures is pressed
 * directly, as its uploads are kept waiting.
 */
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await settle();
};

test('a report goes out with its pictures once they are up, and the next one begins without them', async () => {
  // Each entry lets one upload succeed when it is called.
  const waiting: (() => void)[] = [];
  const store = await startStore({
    slices: sellerSlices,
    epics: selfVerificationEpics,
    person: 'farah-siddiqui',
    instead: ({ url }) => {
      if (url.includes('/feedback-forms/answers')) return { body: { message: 'OK' } };
      if (!url.endsWith('/issue-images')) return undefined;
      return new Promise((resolve) => waiting.push(() => resolve({ body: { message: 'OK' } })));
    },
  });
  renderWith(
    store,
    <>
      <SVReportIssueButton id="7" service="rent" />
      <ModalBox ref={registerModalBox} />
    </>,
  );
  await press('svReportIssue');
  fireEvent.changeText(screen.getByTestId('svReportText'), 'The camera is black');
  const names = ['a', 'broken', 'c'];
  // The value stays for later calls, so the second report below picks the same three pictures.
  jest
    .mocked(takePhotos)
    .mockResolvedValue(
      names.map((name) => ({ uri: `file:///tmp/${name}.jpg`, name: `${name}.jpg`, type: 'image/jpeg' })),
    );
  fireEvent.press(screen.getByTestId('svAddPictures'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Three were picked, but the broken one never gets as far as a request.
  expect(waiting).toHaveLength(2);
  expect(screen.getByTestId('svSubmitReport')).toBeDisabled();
  waiting.forEach((arrive) => arrive());
  await settle();
  const pictures = () => SVSelector.getReportErrorImages(store.getState());
  // The broken picture had index 1, and the gap stays: c keeps its place from the picking.
  expect(pictures().map(({ index, md5 }) => [index, md5])).toEqual([
    [0, 'md5 of /tmp/a.jpg'],
    [2, 'md5 of /tmp/c.jpg'],
  ]);

  await press('svRemovePicture_0');
  await press('svSubmitReport');
  const report = store.sent.find(({ url }) => url.includes('/feedback-forms/answers'));
  // Picture a was uploaded too, but removing it keeps its md5 out of the report.
  expect(JSON.parse(report?.body ?? '')).toMatchObject({
    listing_id: '7',
    text: 'The camera is black',
    images: ['md5 of /tmp/c.jpg'],
  });
  await press('svReportDone');
  expect(pictures()).toEqual([]);

  // Who closes a report early doesn't find its pictures in the next one.
  await press('svReportIssue');
  fireEvent.press(screen.getByTestId('svAddPictures'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Two from the first report and two new ones.
  expect(waiting).toHaveLength(4);
  fireEvent.press(screen.getByTestId('svCancelReport'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId('svReportForm')).toBeNull();
  // The first two were resolved before, so calling them again changes nothing. The answers of the
  // last two come after the report was closed, and must not bring their pictures into the store.
  waiting.forEach((arrive) => arrive());
  await settle();
  expect(pictures()).toEqual([]);
});
