/*
 * Renders the PAN sheet on the app's store and checks what the payer meets: which PANs can be
 * sent, how long the wait lasts and when trying again ends. `open` sets the configuration and past
 * attempts before rendering, then opens the sheet. The services answer PENDING throughout, so no
 * verdict cuts a wait short.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith } from 'test-kit';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { startPayRent } from '../testKit/startPayRent';
import { PAN_KYC_TEST_IDS as IDS } from './PAN_KYC_TEST_IDS';
import { panKycEpics as epics } from './panEpics';
import { PanKycActions } from './PanKycActions';
import { PanKycModal } from './PanKycModal';
import { PanKycSelectors } from './PanKycSelectors';
import type { PanStatus } from './panStatus';

const key = 'ravi@upi';

const open = async (status: PanStatus, { pan = '', attempts = 0, seconds = 0 } = {}) => {
  const app = await startPayRent({ epics, instead: () => ({ body: { data: { panStatus: 'PENDING' } } }) });
  const { dispatch, getState } = app;
  const config = { ModalCountDownTimer: seconds };
  dispatch(PocConfigActions.fetchConfigGroupsSuccess({ PanVerificationConfig: config }));
  // Each success adds one attempt for this payee without a request.
  for (let attempt = 0; attempt < attempts; attempt += 1)
    dispatch(PanKycActions.submitPanKycFormSuccess({ key }));
  renderWith(app, <PanKycModal />);
  // Steps second by second, so that React can render and set its next timer between the ticks.
  const pass = async (seconds: number): Promise<void> => {
    for (let second = 0; second < seconds; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  // The PAN has to be set second, because opening replaces it with the payee's stored one, here
  // none.
  act(() => {
    dispatch(PanKycActions.openPanKyc({ key, status }));
    dispatch(PanKycActions.setPanNumber(pan));
  });
  await act(() => jest.advanceTimersByTimeAsync(0));
  return { ...app, pass, isOpen: () => PanKycSelectors.getIsPanKycVisible(getState()) };
};

const isDisabled = (id: string): unknown => screen.getByTestId(id).props.accessibilityState?.disabled;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('only a PAN can be sent in', async () => {
  await open('REQUIRED', { pan: 'ABCPE1234' });
  expect(screen.getByText('Please enter a valid PAN')).toBeTruthy();
  // Lower case is accepted; an eleventh character or a digit in the last place isn't.
  const verdicts = ['abcpe1234f', 'ABCPE1234FG', 'ABCPE12345', 'ABCPE1234F'].map((pan) => {
    fireEvent.changeText(screen.getByLabelText("Enter beneficiary's PAN"), pan);
    return isDisabled(IDS.PAN_CARD_CTA_VERIFY);
  });
  expect(verdicts).toEqual([false, true, true, false]);
});

test.each([
  [0, 20],
  [5, 5],
])('with a countdown of %d the payer waits from %d down to 0, and is let go', async (seconds, first) => {
  const { pass, isOpen, sent, getState } = await open('PENDING', { seconds });
  expect(screen.getByText(String(first))).toBeTruthy();
  await pass(first);
  expect(screen.getByText('0')).toBeTruthy();
  expect(isOpen()).toBe(true);
  // The countdown rests on 0 for a second before the sheet closes: with 5 it closes after 6.
  await pass(1);
  expect(isOpen()).toBe(false);

  // Lets a look that is still held back by the debounce go out first; from then on the number of
  // requests has to stand still.
  await pass(1);
  const asked = sent.length;
  expect(asked).toBeGreaterThan(0);
  await pass(10);
  expect(sent).toHaveLength(asked);
  expect(PanKycSelectors.getPanKycComponentCounter(getState())).toBe(0);
  expect(screen.queryByTestId(IDS.PAN_CARD_PENDING_MODAL)).toBeNull();
});

// After two attempts a third is within the limit; after three, the next would be a fourth.
test.each([
  [2, false],
  [3, true],
])('after %d attempts out of three, trying again is over: %p', async (attempts, isOver) => {
  await open('FAILED', { attempts });
  expect(isDisabled(IDS.PAN_CARD_CTA_TRY_AGAIN)).toBe(isOver);
});
