/*
 * Covers the way of a document from the settings and the file picker to the upload. The first
 * three tests call the helpers directly; the last one drives the whole sheet with a real store and
 * epics, and counts what was sent. The picker and the fault reports are mocked, so each test
 * decides which file is picked and can see what is reported.
 */
import { createRef } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { reportFault } from '@tavreno/common/frame/reports/nonFatalReports';
import { pickDocument } from '@tavreno/common/platform/documentPicker';
import { renderWith, settle, type Answer } from 'test-kit';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { POCActions } from '../state/POCActions';
import { startPayRent } from '../testKit/startPayRent';
import { isAsConfigured } from './DocumentFormField';
import { documentEpics as epics } from './documentEpics';
import { DocumentUploadModal, type DocumentUploadModalHandle } from './DocumentUploadModal';
import { handleFilePick } from './handleFilePick';
import { parseFormScreenConfig, parseIntroScreenConfig } from './uploadConfig';

jest.mock('@tavreno/common/platform/documentPicker');
// Only reportFault is replaced; the rest of the module stays real for the code that uses it.
jest.mock('@tavreno/common/frame/reports/nonFatalReports', () => ({
  ...jest.requireActual('@tavreno/common/frame/reports/nonFatalReports'),
  reportFault: jest.fn(),
}));

const MIB = 1024 * 1024;
const file = (type = 'image/png', size = 100) => ({ name: 'bill', type, size, content: new Blob(['bill']) });

// 2097152 bytes are exactly 2 MiB and pass; one byte more doesn't. A limit of 1.5 MiB is rounded
// down in the message, so it says 1 MB.
test.each([
  ['application/pdf', 2097152, undefined, undefined],
  ['image/png', 2097153, undefined, 'Please upload a file of at most 2 MB'],
  ['image/png', 5 * MIB + 1, 5 * MIB, 'Please upload a file of at most 5 MB'],
  ['image/png', 2 * MIB, 1.5 * MIB, 'Please upload a file of at most 1 MB'],
  ['image/heic', 1, undefined, 'Please upload a JPG, PNG or PDF file'],
])('a file of %s with %d bytes, where %p are allowed', async (type, size, most, refusal) => {
  const picked = file(type, size);
  jest.mocked(pickDocument).mockResolvedValue(picked);
  const dispatch = jest.fn();
  expect(await handleFilePick(dispatch, most)).toBe(refusal ? undefined : picked);
  // With no toast the list of calls is empty and reads "[]"; otherwise it has to contain the words
  // of the refusal.
  expect(JSON.stringify(dispatch.mock.calls)).toContain(refusal ?? '[]');
});

test('our settings group what they ask for by rent type, whatever is missing in them', () => {
  const documents = [
    { title: 'Agreement', image: 'a.png', eligibleRentTypes: [1, 3] },
    { title: 'Bill', eligibleRentTypes: [3] },
    { title: 'For nobody' },
    null,
  ];
  const agreement = { title: 'Agreement', image: 'a.png' };
  // The agreement is for types 1 and 3 and appears under both. The bill has no picture and gets an
  // empty text. The entry without rent types and the null leave no trace.
  expect(parseIntroScreenConfig({ introScreen: { title: 'Hello', documents } })).toEqual({
    title: 'Hello',
    documents: { 1: [agreement], 3: [agreement, { title: 'Bill', image: '' }] },
  });
  expect(parseFormScreenConfig(undefined)).toEqual({
    formFields: {},
    supportingDocuments: { documents: {} },
  });
});

// Spaces around an answer don't count against it. A pattern that is no valid regular expression
// lets the answer through and is reported once, so a mistake in the settings doesn't block the
// payer.
test.each([
  ['^[0-9]{3}$', ' 123 ', true, 0],
  ['^[0-9]{3}$', '12', false, 0],
  ['([0-9', 'anything', true, 1],
])('by the pattern %s, "%s" may be sent: %p', (validation, answer, isValid, faults) => {
  // The mock is shared by all rows, so calls from an earlier one would spoil the count.
  jest.mocked(reportFault).mockClear();
  const field = { fieldName: 'number', placeholder: '', errorMessage: '', type: '', validation };
  expect(isAsConfigured(field, answer)).toBe(isValid);
  expect(reportFault).toHaveBeenCalledTimes(faults);
});

test('a document is sent once, and the next payment asks for its own', async () => {
  let answer: Answer | undefined;
  const app = await startPayRent({ epics, instead: () => answer });
  // The field is for rent type 1, the id selected just below; with another id the form wouldn't
  // ask for it.
  const formFields = [{ fieldName: 'pan', placeholder: 'PAN', validation: '^.{3}$', eligibleRentTypes: [1] }];
  app.dispatch(POCActions.setSelectedPaymentOption({ id: 1, rentType: 'House Rent' }));
  app.dispatch(
    PocConfigActions.fetchConfigGroupsSuccess({
      RentPayConfig: { RAUploadConfig: { formScreen: { formFields } } },
    }),
  );
  jest.mocked(pickDocument).mockResolvedValue(file());
  const sheet = createRef<DocumentUploadModalHandle>();
  renderWith(app, <DocumentUploadModal ref={sheet} />);
  const press = async (id: string): Promise<void> => {
    fireEvent.press(screen.getByTestId(id));
    await settle();
  };

  act(() => sheet.current?.openModal({}));
  await press('documentUploadStart');
  await press('documentUploadChoose');
  await press('documentUploadSend');
  // The file is there but the PAN is still empty, so the press sends nothing.
  expect(app.sent).toHaveLength(0);
  fireEvent.changeText(screen.getByLabelText('PAN'), 'abc');

  answer = { body: { statusCode: '4XX', message: 'We can’t read this file' } };
  await press('documentUploadSend');
  // After a refusal the flag has to fall back, or the form would seem busy for good.
  expect(app.getState().documentUploadReducer).toMatchObject({ isDocumentUploading: false });
  answer = undefined;
  // There is no wait after this press, so the next one comes while the upload is still under way
  // and is ignored. Two requests in all: the refused one and this one.
  fireEvent.press(screen.getByTestId('documentUploadSend'));
  await press('documentUploadSend');
  expect(screen.getByTestId('documentUploadSuccess')).toBeTruthy();
  expect(app.sent).toHaveLength(2);

  act(() => sheet.current?.openModal({}));
  // The sheet was left on the success screen, yet it opens at the intro again.
  expect(screen.getByTestId('documentUploadStart')).toBeTruthy();
});
