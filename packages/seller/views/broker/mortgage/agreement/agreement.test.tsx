/*
 * Checks the agreement from its parts up to the sheet: list markers and text styles as pure
 * functions, then the preview and the download with a started store. The tests with a store wait
 * for settle before they look, as the screen and the toasts change asynchronously. Saving is
 * mocked, so no file is fetched.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, startStore } from 'test-kit';
import * as files from '@tavreno/common/platform/files';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { sellerSlices } from '../../../slices';
import { getPartnerDetails } from '../MortgageActions';
import { mortgagePartnerEpic } from '../mortgageEpics';
import { AgreementPreviewSheet } from './AgreementPreviewSheet';
import { createTextStyle } from './createTextStyle';
import { getListIndices } from './getListIndices';
import { useFileDownload } from './useFileDownload';

// The rows pin the edges. '2.8' goes up by 0.1 and reaches '3.0' rather than '3', because of
// toFixed(1). Letters follow character codes, so '[' comes after 'Z'. 'iv' fits no pattern and
// gives an empty list, although the count falls back to 100.
test.each([
  [
    ['a', 3],
    ['a.', 'b.', 'c.'],
  ],
  [
    ['1.', 2, '', ''],
    ['1.', '2.'],
  ],
  [
    ['2.8', 3, '', ''],
    ['2.8', '2.9', '3.0'],
  ],
  [
    ['Z', 2, '(', ')'],
    ['(Z)', '([)'],
  ],
  [
    ['', 2],
    ['', ''],
  ],
  [['iv'], []],
] as [Parameters<typeof getListIndices>, string[]][])('a list from %j is marked %j', (asked, markers) => {
  expect(getListIndices(...asked)).toEqual(markers);
});

test('lines are half as high again as their letters', () => {
  expect(createTextStyle({ size: 'sm' }).default).toMatchObject({
    fontSize: moderateScale(10),
    lineHeight: moderateScale(15),
  });
  // The given line height of 40 gives way to 1.5 × 14 = 21, because a font size is known. Without
  // align, usual text is justified and emphasised text goes left.
  const { default: usual, bold } = createTextStyle({ defaults: { fontSize: 14, lineHeight: 40 } });
  expect([usual.lineHeight, usual.textAlign, bold.textAlign]).toEqual([moderateScale(21), 'justify', 'left']);
});

test('the agreement shows the partner’s details, and lines for those that are missing', async () => {
  const store = await startStore({
    slices: sellerSlices,
    epics: mortgagePartnerEpic,
    person: 'neha-iyer',
  });
  renderWith(store, <AgreementPreviewSheet isVisible />);
  await settle();
  // Nothing has been fetched yet, so missing details show as sixteen underscores, the length that
  // fillAgreement uses.
  expect(screen.getAllByText(/_{16}/).length).toBeGreaterThan(0);
  await store.send(getPartnerDetails());
  expect(screen.getAllByText(/Neha Iyer/).length).toBeGreaterThan(0);
  expect(screen.queryByText(/_{16}|\{\{|\*\*/)).toBeNull();
});

const Download = () => {
  const { startDownload } = useFileDownload('https://a.example/b.pdf', 'b.pdf');
  return <PressArea onPress={() => void startDownload()} testID="download" />;
};

test.each([
  [true, 'Downloaded successfully'],
  [false, 'Download failed'],
])('a file that comes or doesn’t is told of: %s', async (hasCome, message) => {
  jest.spyOn(files, 'saveDownload').mockResolvedValue(hasCome);
  const store = await startStore({
    slices: sellerSlices,
    epics: [createToastEpics({ drawsToasts: true })],
    person: 'neha-iyer',
  });
  // Spied on before rendering, since the component may take hold of dispatch as it renders.
  const dispatched = jest.spyOn(store.redux, 'dispatch');
  renderWith(store, Download);
  fireEvent.press(screen.getByTestId('download'));
  await settle();
  expect(dispatched).toHaveBeenCalledWith(
    expect.objectContaining({ payload: expect.objectContaining({ message }) as object }),
  );
});
