/*
 * Runs the edit page against a store with the real epics and answers that each test can replace.
 * The helper edit loads the payer's data, picks an earlier payment, hands it to editPayment and
 * renders the screen, then returns the app with readers for the payee and for the number of
 * look-ups. The tests compare these before and after a press, to show which steps ask the bank and
 * which only restore what was known.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Store } from 'redux';
import { renderWith, settle, type Answer } from 'test-kit';
import type { SuiteState } from '../../shared/state/SuiteState';
import { getIsFormComplete } from '../form/payeeRules';
import { payRentEpics } from '../payrentEpics';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { blankOrderDetail } from '../payment/payAgainCards';
import { editPayment } from './editPayment';
import { EditScreen } from './EditScreen';
import { getSavedPayees } from './savedPayees';

beforeEach(() => jest.useFakeTimers());

/**
 * Timers are advanced between two settles, so that work which a timer starts can finish too. Two
 * seconds also outlast the one-second delay of the toast in useNextEligibleCategory.
 */
const rest = async (): Promise<void> => {
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await settle();
};

/** For as long as somebody doesn't answer. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

const SOCIETY = /Green Acres/;

/** Priya edits a payment that she has made before: her rent, or what she pays to the society of the house. */
const edit = async (payee: RegExp | undefined) => {
  // Read anew at each UPI request, so a test can set the answer after the app has started. While
  // it is undefined, the usual answer of the kit applies.
  let upiAnswer: Answer | Promise<Answer> | undefined;
  const app = await startPayRent({
    epics: payRentEpics,
    instead: ({ url }) => (url.includes('upi/validate') ? upiAnswer : undefined),
  });
  await app.send(POCActions.fetchRentOptions(), POCActions.fetchPocUserProfile());
  await rest();
  const cards = POCSelectors.getPayAgainCards(app.getState());
  // The ?? falls through only when no pattern was given, since a failed match is false and not
  // undefined. Without a pattern, the first payment that isn't to the society is taken.
  const order = cards.find(({ landlordName }) => payee?.test(landlordName) ?? !SOCIETY.test(landlordName));
  if (!order) throw new Error('She has no such payment');
  const navigate = jest.fn();
  const road = { store: app as unknown as Store<SuiteState>, navigation: { navigate } as never };
  // Comes before the render, as in the app: the screen decides at mount whether to ask for the
  // payer's name, and needs the filled form for that.
  editPayment(road, order);
  expect(navigate).toHaveBeenCalledWith('EDIT_FLOW');
  renderWith(app, EditScreen);
  await rest();
  return {
    ...app,
    order,
    // Counts requests since the start, so a test that cares about one step has to compare with an
    // earlier count.
    checks: () => app.urls().filter((url) => /ifsc|upi/.test(url)).length,
    payee: () => {
      const { accountNumber, reEnterAcctNos, ifscDetails, upiDetails, isUpiValid, components } =
        app.getState().pocReducer;
      const { landlordName } = components;
      return { accountNumber, reEnterAcctNos, ifscDetails, upiDetails, isUpiValid, landlordName };
    },
    answerUpi: (answer: Answer | Promise<Answer>) => void (upiAnswer = answer),
  };
};

test.each([
  ['to a bank account is looked up', undefined, 1],
  ['by UPI is known', SOCIETY, 0],
])('an earlier payment %s, and can be paid at once', async (_case, payee, checks) => {
  const app = await edit(payee);
  const state = app.getState();
  expect(getIsFormComplete(state)).toBe(true);
  expect(POCSelectors.getRentTypeId(state)).toBe(app.order.rentTypeId);
  // One look-up for a bank account, because fillInPayee asks about its IFSC code. None for UPI,
  // because editPayment passes the payee as known and the success is put in directly.
  expect(app.checks()).toBe(checks);
  expect(screen.getByText(/^Pay ₹/)).toBeTruthy();
});

test.each([undefined, SOCIETY])(
  'who looks at the sheet for a new payee and leaves it finds the payee of before (%s)',
  async (payee) => {
    const app = await edit(payee);
    // Taken before the sheet opens, because opening it empties the form.
    const [before, checks] = [app.payee(), app.checks()];
    fireEvent.press(screen.getByTestId('addPayee'));
    await rest();
    expect(app.payee()).toMatchObject({ accountNumber: '', isUpiValid: false, landlordName: { value: '' } });

    // The bank answers about another payee once the sheet has gone.
    let answer = (_answer: Answer): void => {};
    app.answerUpi(new Promise<Answer>((resolve) => (answer = resolve)));
    fireEvent.press(screen.getByText('UPI ID'));
    fireEvent.changeText(screen.getByTestId('rp_upi_input'), 'sneha.reddy@upi');
    await wait();
    // Proves that the look-up was really under way when the sheet is closed. Without it the test
    // could pass with no late answer at all.
    expect(app.checks()).toBe(checks + 1);
    fireEvent.press(screen.getByLabelText('Close'));
    await wait();
    answer({ body: { data: { success: true, vpa: 'sneha.reddy@upi', customerName: 'Sneha' } } });
    await rest();
    expect(app.payee()).toEqual(before);
    // Still only one more: the look-up of the payee of before had already finished, so bringing
    // them back repeats its result and sends nothing.
    expect(app.checks()).toBe(checks + 1);
  },
);

test('a new payee is paid, and stands among the others', async () => {
  const app = await edit(undefined);
  fireEvent.press(screen.getByTestId('addPayee'));
  await rest();
  fireEvent.press(screen.getByText('UPI ID'));
  fireEvent.changeText(screen.getByTestId('rp_upi_input'), 'sneha.reddy@upi');
  await rest();
  // The text can stand more than once on the screen, and the last one is pressed. The tile in the
  // list doesn't match, as its text begins with a plus sign.
  const button = screen.getAllByText('Add Payee').at(-1);
  if (button) fireEvent.press(button);
  await rest();
  expect(screen.getByText('UPI-sneha.reddy@upi')).toBeTruthy();
  // No name was typed, so this one came with the answer to the UPI check.
  expect(app.payee()).toMatchObject({ isUpiValid: true, landlordName: { value: 'Sneha Reddy' } });
  expect(getIsFormComplete(app.getState())).toBe(true);
});

test('a saved payee whom the bank can’t check is paid under their own name', async () => {
  const app = await edit(undefined);
  // Has to be set before the press, which sends the request at once.
  app.answerUpi({ status: 420, body: { statusCode: 420 } });
  fireEvent.press(screen.getByText(SOCIETY));
  await rest();
  expect(app.payee()).toMatchObject({
    accountNumber: '',
    landlordName: { value: 'Green Acres Society' },
    upiDetails: { isBypass: true },
  });
  expect(getIsFormComplete(app.getState())).toBe(true);
});

test('a payment that is begun anew names no payee, and offers none without an account', async () => {
  const app = await edit(undefined);
  const saved = getSavedPayees(app.getState()).length;
  // The edited payment was also among the cards and counted once. Now a blank order takes its
  // place, its key trims to nothing and is dropped, and the card still counts, so the length stays
  // the same.
  act(() => void app.dispatch(POCActions.updateLastOnGoingOrderDetails(blankOrderDetail(2))));
  expect(getSavedPayees(app.getState())).toHaveLength(saved);
});
