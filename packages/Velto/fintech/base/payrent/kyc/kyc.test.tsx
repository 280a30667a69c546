/*
 * Takes a refused payment through the identity check and looks at whether it is paid in the end.
 * `start` renders the sheet and has `stopUntilShown` open it, `proveWith` fills in and sends the
 * form, and the tests then read the screen and the `pay` mock. Timers are faked, so whatever waits
 * on one moves on only when `pass` advances the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pressBack } from '@tavreno/common/platform/backButton.web';
import { renderWith } from 'test-kit';
import { stopUntilShown } from '../payment/stoppedPayment';
import { supportEpics as epics } from '../support/supportEpics';
import { startPayRent } from '../testKit/startPayRent';
import { getKycRef } from './kycRef';
import { OneTimeKycModal } from './OneTimeKycModal';

// `pressBack` comes from the web module, so the sheet has to listen to that same module or the
// press would never reach it.
jest.mock('@tavreno/common/platform/backButton', () =>
  jest.requireActual('@tavreno/common/platform/backButton.web'),
);

/** A payment that was refused until its payer proves who they are. */
const start = async () => {
  const app = await startPayRent({ epics });
  renderWith(app, <OneTimeKycModal />);
  const pay = jest.fn();
  const pass = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));
  const road = { store: app } as unknown as Parameters<typeof stopUntilShown>[0];
  // The modal must be rendered before this, because `getKycRef()` is null until a sheet has
  // registered and the optional call would then open nothing.
  act(() => stopUntilShown(road, () => getKycRef()?.openModal(), pay).tell());
  await pass();
  return { ...app, pay, pass };
};

const write = (label: string, text: string): void =>
  void fireEvent.changeText(screen.getByLabelText(label), text);

const proveWith = async ({ pass }: Awaited<ReturnType<typeof start>>, pan: string): Promise<void> => {
  write('PAN', pan);
  write('Name, as on the document', 'Priya Nair');
  fireEvent.press(screen.getByTestId('kyc_submit'));
  await pass();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('who has proved who they are pays, after as many tries as it takes', async () => {
  const app = await start();
  fireEvent.press(screen.getByTestId('kyc_voter_id'));
  expect(screen.queryByTestId('kyc_pan')).toBeNull();
  fireEvent.press(screen.getByTestId('kyc_change_cta'));
  fireEvent.press(screen.getByTestId('kyc_pan'));

  // Five letters, four digits and a letter fit the PAN pattern in `kycOptions`, so it takes more
  // than that pattern to refuse this number.
  await proveWith(app, 'ABCPE0000F');
  expect(screen.getByText(/can’t read this document/)).toBeTruthy();
  await proveWith(app, 'abcpe1234f');
  expect(screen.getByText('Verification Successful')).toBeTruthy();
  expect(app.pay).not.toHaveBeenCalled();
  await app.pass(3000);
  expect(app.pay).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Verification Successful')).toBeNull();
});

test('who closes the sheet pays nothing, even when all was well', async () => {
  const app = await start();
  fireEvent.press(screen.getByTestId('kyc_pan'));
  await proveWith(app, 'ABCPE1234F');
  // The success message still stands here, and the 5000 ms that follow outlast the 3000 after
  // which the other test sees its payment made.
  act(() => void pressBack());
  await app.pass(5000);
  expect(app.pay).not.toHaveBeenCalled();
});
