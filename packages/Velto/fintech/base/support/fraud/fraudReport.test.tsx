/*
 * Runs the container against a started test app with the real report epics, so a press passes
 * through form, epic, reducer and back to the view. The cases cover missing and wrong answers, a
 * failed report that is sent again, and the way out on both platforms. Only the platform check,
 * the Android toast and the console are replaced here; the bridge is observed through its mocks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { isIos } from '@tavreno/common/platform/platform';
import { showAndroidToast } from '@tavreno/common/platform/toast';
import { createToastEpics } from '@tavreno/common/ui/toasts/createToastEpics';
import { renderWith, settle, type Answer } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { CreditFraudReportContainer } from './CreditFraudReportContainer';
import { fraudReportEpics } from './fraudReportEpics';

// isIos is a mock so that a case can switch it. Style sheets are built on import, when it still
// says false, so a switch reaches only what is asked during rendering, effects and presses.
jest.mock('@tavreno/common/platform/platform', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/platform'),
  isAndroid: () => true,
  isIos: jest.fn(() => false),
}));

jest.mock('@tavreno/common/platform/toast', () => ({
  ...jest.requireActual<object>('@tavreno/common/platform/toast'),
  showAndroidToast: jest.fn(),
}));

const epics = [createToastEpics({ drawsToasts: true }), ...fraudReportEpics];

const host = NativeModules.NewBridgeModule as Record<
  'sendNavigationEvent' | 'changeVeltoModalHeight',
  jest.Mock
>;

const REPORT = {
  name: 'Priya Nair',
  phone: '9000000001',
  email: 'priya@example.com',
  cardLastDigits: '1111',
  amount: '25000',
  transactionDate: '05/01/2024',
};

/**
 * The optional function can give an answer in place of the test app's own; undefined leaves the
 * ordinary one.
 */
const open = async (instead?: () => Answer | undefined) => {
  const app = await startPayRent({ epics, instead });
  return { ...app, ...renderWith(app, <CreditFraudReportContainer />) };
};

/**
 * Fills the details as well, which are no part of REPORT because they have a box and a test ID of
 * their own.
 */
const write = (answers: Readonly<Record<string, string>>): void => {
  for (const [name, text] of Object.entries(answers))
    fireEvent.changeText(screen.getByTestId(`fraudReport_${name}_input`), text);
  fireEvent.changeText(screen.getByTestId('fraudReport_details'), 'I noticed it today');
};

const submit = async (): Promise<void> => {
  fireEvent.press(screen.getByTestId('fraudReportSubmit'));
  await settle();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Forgets the calls of earlier tests but keeps mocked return values, which is why each platform
  // case sets isIos itself.
  jest.clearAllMocks();
});

test('each of the seven questions says what is missing', async () => {
  const { sent } = await open();
  await submit();
  // Six questions from FRAUD_FIELDS and the details box make seven.
  expect(screen.getAllByText('Required')).toHaveLength(7);
  // The text has the right shape, but February has no 31st day, so the pattern alone would let it
  // pass.
  write({ ...REPORT, transactionDate: '31/02/2024' });
  await submit();
  expect(screen.getByText('Please enter a day such as 05/01/2026')).toBeOnTheScreen();
  // Covers both presses: neither the empty form nor the wrong day may cause a request.
  expect(sent).toHaveLength(0);
});

// The first answer arrives without a reference and fails in done; the other two are refused and go
// through failed. Only a plain text as data reaches the toast.
test.each<[string, Answer, string]>([
  ['has no number', { body: { data: {} } }, 'Something went wrong. Please try again'],
  ['is refused with a reason', { status: 400, body: { data: 'Too late' } }, 'Too late'],
  [
    'is refused with a record',
    { status: 400, body: { data: { a: 1 } } },
    'Something went wrong. Please try again',
  ],
])('a report that %s can be sent again', async (_what, answer, toast) => {
  // Read through a closure, so that the answer can change between two presses in the same app.
  let first: Answer | undefined = answer;
  const { getState } = await open(() => first);
  write(REPORT);
  await submit();
  expect(getState().fraudReport).toMatchObject({
    creditFraudStatus: 'failure',
    loaders: { creditFraud: false },
  });
  expect(jest.mocked(showAndroidToast).mock.lastCall?.[0]).toBe(toast);
  first = undefined;
  await submit();
  expect(getState().fraudReport.creditFraudStatus).toBe('success');
});

test.each([
  ['an iPhone', true, 'dismissModal', [[300]]],
  ['an Android phone', false, 'navigateToHomeSearch', []],
])('on %s the host closes it, and the next one begins anew', async (_phone, isIphone, action, heights) => {
  jest.mocked(isIos).mockReturnValue(isIphone);
  const { getState, unmount } = await open();
  write(REPORT);
  await submit();
  const { creditFraudTicket } = getState().fraudReport;
  expect(screen.getByText(new RegExp(`${creditFraudTicket}`))).toBeOnTheScreen();
  // Compares the whole list of calls, so on Android the empty list means that the bridge was never
  // asked for a height.
  expect(host.changeVeltoModalHeight.mock.calls).toEqual(heights);
  expect(getState().containerStyles.height).toBe(450);
  fireEvent.press(screen.getByTestId('fraudReportDone'));
  expect(host.sendNavigationEvent).toHaveBeenCalledWith({ action });
  // Unmounting runs the cleanup of the container, which has to bring the status and the ticket
  // back to null.
  act(unmount);
  expect(getState().fraudReport).toMatchObject({ creditFraudStatus: null, creditFraudTicket: null });
});
