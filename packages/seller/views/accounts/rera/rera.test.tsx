/*
 * Tests the certificate from the decision to show its card up to a saved upload, with the real
 * slices and epics and with scripted answers. The document picker is mocked, since it would open a
 * native dialog. The tests check who gets the card, which text each failure gives, that a saved
 * certificate survives another check, and that an error remains for the profile card.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { storeUserRecord } from '@tavreno/common/frame/state/common/userActions';
import { pickDocument } from '@tavreno/common/platform/documentPicker';
import { renderWith, settle, startStore, type Answer } from 'test-kit';
import { sellerSlices } from '../../slices';
import { getCheckReraTabVisibility, uploadReraCertificate } from './reraActions';
import { ReraCard } from './ReraCard';
import { ReraSelectors } from './reraCertificate';
import { ReraCertificateModal } from './ReraCertificateModal';
import { reraCertificateEpics } from './reraEpics';

jest.mock('@tavreno/common/platform/documentPicker');

const FILE = { name: 'my certificate.pdf', type: 'application/pdf', size: 9, content: new Blob(['x']) };

const start = (instead?: (url: string) => Answer | undefined) =>
  startStore({
    slices: sellerSlices,
    epics: reraCertificateEpics,
    person: 'ravi-teja',
    instead: ({ url }) => instead?.(url),
  });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * The same id as STATE_WITH_OFFER in the epics; the two must change together.
 */
const ASKS = { id: 'ad438cd0e52e47608b2a' };
/**
 * Months count from zero, so this is January. Noon in UTC keeps the fifth as the date in zones up
 * to eleven hours either way.
 */
const OWN = { rera_id: 'A1', polygon_name: 'Telangana', valid_thru: Date.UTC(2028, 0, 5, 12) };

// The first case also shows that only the first of several registrations counts. In the second the
// card is there without a certificate, so number and date are both empty and only the comma
// remains.
test.each([
  ['who is registered', { rera_ids: [OWN, { rera_id: 'A2' }] }, 'A1, 5 January 2028'],
  ['an expert where it is asked for', { operating_states: [ASKS], is_certified: true }, ', '],
  ['anybody else there', { operating_states: [ASKS] }, undefined],
  ['an expert elsewhere', { operating_states: [{ id: 'other' }], is_certified_pro: true }, undefined],
])('the card is there for %s', async (_who, profile_details, shown) => {
  const store = await start();
  store.dispatch(storeUserRecord({ login_auth_token: 't', profile: { profile_details } }));
  await store.send(getCheckReraTabVisibility());
  const state = store.getState();
  const { rera_number, end_date } = ReraSelectors.getReraCertificate(state);
  expect(ReraSelectors.shouldShowReraCertificateCard(state) ? `${rera_number}, ${end_date}` : undefined).toBe(
    shown,
  );
});

test('whatever goes wrong is said, and another file is taken; it stays when the page opens again', async () => {
  const read = { absolute_url: 'https://a.test/1.pdf', rera_number: 'A7', state: 'Telangana', end_date: '' };
  // Five attempts use these up: a server error, an answer with nothing in it, and three that can
  // be read. Only those three reach the save, which refuses with a reason, refuses without one,
  // and then accepts.
  const uploads: Answer[] = [{ status: 500 }, { body: null }, { body: read }, { body: read }, { body: read }];
  const saves: Answer[] = [
    { status: 422, body: { error_message: 'It has expired' } },
    { status: 422, body: { error_message: '' } },
    { body: {} },
  ];
  // The upload address contains `broker_rera_certificate` with underscores, so the check with a
  // hyphen matches only the save.
  const store = await start((url) =>
    url.includes('rera-certificate')
      ? saves.shift()
      : url.includes('documents')
        ? uploads.shift()
        : undefined,
  );
  jest.mocked(pickDocument).mockResolvedValue(FILE);
  renderWith(store, <ReraCertificateModal />);
  const pick = async (): Promise<void> => {
    fireEvent.press(screen.getByTestId('pickCertificate'));
    await settle();
  };
  const UNSAID = 'We couldn’t upload your certificate. Please try again.';
  // Trying again returns the modal to the picker, where the next round finds its button.
  for (const said of [UNSAID, UNSAID, 'It has expired', UNSAID]) {
    await pick();
    expect(screen.getByTestId('certificateError')).toHaveTextContent(said);
    fireEvent.press(screen.getByTestId('certificateTryAgain'));
  }
  await pick();
  expect(screen.getByTestId('certificateOk')).toBeOnTheScreen();
  // URLSearchParams writes the space in the file name as a plus sign.
  expect(store.urls()[0]).toMatch(
    /\?name=my\+certificate\.pdf&attr_name=broker_rera_certificate&app_name=NewProjects&resource_name=Project&extension=pdf$/,
  );

  // The saved certificate carries a `profile_uuid`, so this check keeps it instead of reading the
  // stored profile again.
  await store.send(getCheckReraTabVisibility());
  expect(ReraSelectors.getReraCertificate(store.getState()).rera_number).toBe('A7');
});

test('who hasn’t waited for a refusal reads it on the profile', async () => {
  const error_message = 'It has expired';
  const store = await start((url) =>
    url.includes('documents')
      ? { body: { absolute_url: 'https://a.test/1.pdf' } }
      : { status: 422, body: { error_message } },
  );
  // No modal is mounted here. The upload succeeds, the save is refused, and the card drawn
  // afterwards finds the reason in the store.
  await store.send(uploadReraCertificate({ file: FILE, onUploadSuccess: jest.fn() }));
  renderWith(store, <ReraCard />);
  expect(screen.getByText(error_message)).toBeOnTheScreen();
});
