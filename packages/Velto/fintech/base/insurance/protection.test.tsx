/*
 * Checks how a protection offered beside a rent payment is taken, shown, ordered and given up.
 * `start` puts a filled form, the prices and the eligibility into a store; the tests then press or
 * dispatch and compare the screen with the payment that the state would give. The titles of the
 * question on leaving are checked by a plain call, without a store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { saveRemoteConfig } from '@tavreno/common/frame/state/abTesting';
import { renderWith, settle } from 'test-kit';
import { CheckoutActions } from '../payrent/checkout/CheckoutActions';
import { checkoutEpics } from '../payrent/checkout/checkoutEpics';
import { CheckoutSelectors } from '../payrent/checkout/CheckoutSelectors';
import { TotalPaySheet } from '../payrent/checkout/TotalPaySheet';
import { getCurrentPayment, getProtectionOf } from '../payrent/payment/currentPayment';
import { orderBody } from '../payrent/payment/paymentBodies';
import { paymentEpics } from '../payrent/payment/paymentEpics';
import { blankOrderDetail } from '../payrent/payment/payAgainCards';
import { POCActions } from '../payrent/state/POCActions';
import { pocPaymentFlows, type PocPaymentFlow } from '../payrent/state/pocPaymentFlows';
import { startPayRent } from '../payrent/testKit/startPayRent';
import { getRetentionTitle } from './checkboxRetention';
import { CyberInsuranceAction } from './CyberInsuranceAction';
import { ProtectionAddOn } from './ProtectionAddOn';
import { getTakenProtection } from './protection';
import { RentProtectActions } from './RentProtectActions';

/**
 * The range includes the ₹25,000 of the form, so the amount is one this type of rent allows.
 */
const HOUSE_RENT = { id: 1, rentType: 'House Rent', minAmount: 3000, maxAmount: 300_000 };
const { PAYMENT_FORM, PAY_AGAIN_CARD } = pocPaymentFlows;

beforeEach(() => jest.useFakeTimers());

/**
 * Runs 1.5 seconds of faked timers between two rounds of settling, so that what a press sets off
 * can finish before the next look.
 */
const rest = async (): Promise<void> => {
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(1500));
  await settle();
};

/** A payment of ₹25,000 in the form, beside which a protection can be bought. */
const start = async (protection: 'rent' | 'cyber' = 'rent') => {
  const app = await startPayRent({ epics: [...paymentEpics, ...checkoutEpics] });
  // The amount is text with a comma, as typed. The order body has to turn it into something
  // `Number` can read, as `Number('25,000')` is NaN and the sum in `readOrder` would fail.
  const texts = { amount: '25,000', landlordName: 'Ravi Teja', tenantName: 'Priya Nair' } as const;
  for (const component of ['amount', 'landlordName', 'tenantName'] as const)
    app.dispatch(POCActions.updateInputValue({ component, value: texts[component], isValid: true }));
  // Both prices are stored, but only one protection is eligible. If the two were mixed up, the sum
  // would be off by 300.
  await app.send(
    POCActions.saveFendlowOptions([HOUSE_RENT]),
    saveRemoteConfig({ rentProtectFlow: true }),
    CyberInsuranceAction.setCyberInsurance({ monthlyPrice: 199 }),
    RentProtectActions.setRentProtectDetails({ monthlyPrice: 499 }),
    CyberInsuranceAction.setIsCyberInsuranceEligible(protection === 'cyber'),
    RentProtectActions.setRentProtectEligibility(protection === 'rent'),
  );
  return app;
};

test.each<[string, 'rent' | 'cyber', PocPaymentFlow, number]>([
  ['in the form', 'rent', PAYMENT_FORM, 499],
  ['of digital payments', 'cyber', PAYMENT_FORM, 199],
  ['with a repeated payment', 'rent', PAY_AGAIN_CARD, 499],
])('a protection %s is ordered just as the pay bar shows it', async (_case, offered, paymentFlow, price) => {
  const app = await start(offered);
  // A repeated payment brings its own details, with the amount as a number; for the form the card
  // stays undefined.
  const card = { ...blankOrderDetail(1), landlordName: 'Ravi Teja', amount: 25_000, orderId: 7 };
  const paymentCardData = paymentFlow === PAY_AGAIN_CARD ? card : undefined;
  await app.send(
    CheckoutActions.setCurrentFlow({ paymentFlow, paymentCardData }),
    CheckoutActions.setConsentCheckbox(),
  );
  renderWith(app, <TotalPaySheet iinDetails={null} isValid onPress={() => {}} />);
  fireEvent.press(await screen.findByText('Check again'));
  await rest();
  fireEvent.press(screen.getByLabelText('Show payment details'));
  await rest();

  const press = (name: RegExp) => fireEvent.press(screen.getByLabelText(name));
  /** Whether it is ordered. The bar must show the sum of all that is. */
  const readOrder = (): boolean => {
    // Taken anew at each call, as the presses in between change what is ordered.
    const state = app.getState();
    const orderDetail = CheckoutSelectors.paymentCardData(state);
    // Builds the body from the current state without sending it, so the order can be read several
    // times in one test.
    const { details } = orderBody({ paymentFlow, orderDetail }, state);
    // Whichever protection is in the body counts; with neither, nothing is ordered.
    const isOrdered = details.rentProtect ?? details.cyberInsurance ?? false;
    const { amount, convenienceFees = 0 } = details.rentInformation;
    // For ₹25,000 without a fee and with the protection at ₹499 this is ₹25,499; without the
    // protection it is ₹25,000.
    const total = Number(amount) + convenienceFees + (isOrdered ? price : 0);
    expect(screen.getByTestId('modalTotalPayText')).toHaveTextContent(`₹${total.toLocaleString('en-IN')}`);
    // Hidden elements are searched too, so that a line that is merely hidden isn't taken for one
    // that is missing.
    const named = screen.queryByText(new RegExp(`₹${price} protection`), { includeHiddenElements: true });
    expect(named !== null).toBe(isOrdered);
    return isOrdered;
  };
  expect(readOrder()).toBe(false);
  // The three presses follow without a pause, so the label has to have changed by the time of the
  // next one. The last press leaves the protection added.
  for (const name of [/^Add /, /^Remove /, /^Add /]) press(name);
  await rest();
  expect(readOrder()).toBe(true);
  press(/^Remove /);
  await rest();
  expect(readOrder()).toBe(false);
});

test.each([
  ['the subscription', 1, undefined, 'RENT_PROTECT'],
  ['the protection of the rent', 2, 'RENT_PROTECT', 'RENT_PROTECT'],
  ['another insurance', 3, undefined, undefined],
  ['nothing', -1, undefined, undefined],
] as const)(
  'once %s is drawn for the session, it stands alone in a form',
  async (_what, drawn, inForm, again) => {
    const app = await start();
    // The protection is ticked in each case, so where it is missing below, the draw is the reason
    // and not an empty choice.
    await app.send(
      saveRemoteConfig({ rentProtectFlow: true, newWidgetPolicyExp: true }),
      POCActions.setCurrSessionWidget(drawn),
      RentProtectActions.toggleRentProtect(true),
    );
    const bought = (paymentFlow: PocPaymentFlow) =>
      getProtectionOf(getCurrentPayment(app.getState(), { paymentFlow }));
    // The two flows are read from one and the same state. The subscription keeps the protection
    // out of the form but not out of a repeated payment; only the protection of the rent lets it
    // into both.
    expect([bought(PAYMENT_FORM), bought(PAY_AGAIN_CARD)]).toEqual([inForm, again]);
    renderWith(app, ProtectionAddOn);
    await rest();
    // The screen has to agree with the payment: the add-on is shown just when the form has the
    // protection.
    expect(screen.queryByTestId('protectionAddOn') !== null).toBe(inForm !== undefined);
  },
);

test('a protection ends with its payment: the next one is asked anew', async () => {
  const app = await start();
  app.dispatch(RentProtectActions.toggleRentProtect(true));
  // Shows that the protection was taken at first, without which the undefined at the end would
  // prove nothing.
  expect(getTakenProtection(app.getState())).toBe('RENT_PROTECT');
  app.dispatch(POCActions.fetchPaymentSignatureSuccess({}));
  expect(getTakenProtection(app.getState())).toBeUndefined();
});

// ₹99 is 1.98% of ₹5,000, written as 2.0%, and 0.99% of ₹10,000, written as 1.0%. One rupee below
// 5,000 the price is named instead of the share, and so it is when the amount is NaN.
test.each([
  ['rentProtect', 4999, / at just ₹99$/],
  ['rentProtect', 5000, / for just 2\.0% of your payment!$/],
  ['zuduzErud', 10_000, / takes up only 1\.0% of your payment!$/],
  ['zuduzErud', NaN, / at just ₹99$/],
] as const)('leaving %s beside ₹%d is told by what it costs', (type, amount, end) => {
  expect(getRetentionTitle(type, 99, amount)).toMatch(end);
});

// Drawing the sheet down keeps the protection, while a press beside the sheet gives it up just as
// skipping does.
test.each([
  ['a press beside the sheet', false],
  ['“Yes, Skip”', false],
  ['“No, Keep it”', true],
  ['drawing the sheet down', true],
])('who takes the tick away is asked: after %s, the protection stays: %s', async (way, stays) => {
  const app = await start();
  renderWith(app, ProtectionAddOn);
  const box = await screen.findByTestId('protectionAddOn');
  fireEvent.press(box);
  // The first press ticks the box, the second only brings up the question: until that is answered,
  // the tick has to stay.
  fireEvent.press(box);
  await rest();
  expect(box).toBeChecked();
  // The name of the case also picks the way out. Those in quotation marks lose them by `slice(1,
  // -1)`, which leaves the label of the button, such as `Yes, Skip`.
  if (way.includes('beside')) fireEvent.press(screen.getByLabelText('Close'));
  else if (way.includes('drawing'))
    act(() => {
      // The finger goes down on the grip and lets go 200 further down, all within one `act`, so
      // the updates it causes are applied before the test goes on.
      const finger = createGestureController('sheetGrip');
      finger.begin();
      finger.activate({ translationY: 0 });
      finger.end({ translationY: 200 });
    });
  else fireEvent.press(screen.getByText(way.slice(1, -1)));
  await rest();
  expect(box.props.accessibilityState).toMatchObject({ checked: stays });
  // Whatever the answer was, the question has to be gone.
  expect(screen.queryByText('No, Keep it')).toBeNull();
});
