/*
 * Checks three displays of an order's progress: the hint about money that hasn't arrived, the note
 * about a held payout, and the wording of single steps. The clock stands still at `NOW`, so limits
 * can be tested to the second.
 */
import { render, screen } from '@testing-library/react-native';
import { MoneyNotReceivedCta } from './MoneyNotReceivedCta';
import { getStepText, type OrderSteps } from './orderSteps';
import { PayoutDelayNote } from './PayoutDelayNote';

/**
 * Local time, 5 January 2024, 09:07; a payout due 24 hours later therefore reads "09:07 AM
 * tomorrow".
 */
const NOW = new Date(2024, 0, 5, 9, 7).getTime();
const WAIT = 'Please wait, it might take up to 1 hour to process';
const LINK = 'Money not received yet?';

beforeEach(() => void jest.useFakeTimers({ now: NOW }));

const ago = (seconds: number): number => NOW - seconds * 1000;
/**
 * The payout's beginning is the third step's date and its end the fourth's. The null shows that a
 * gap in the list is tolerated.
 */
const steps = (begun?: number, processed?: number): OrderSteps => [
  { stateId: 1, date: ago(9999) },
  null,
  { stateId: 3, date: begun },
  { stateId: 4, date: processed },
];

// Both limits include their last second: 3600 s still asks to wait and 3601 s offers the link;
// 432,000 s, five days, still offers it and one more ends it. Without a fourth step nothing shows,
// even after an hour.
test.each<[string, OrderSteps, string | null]>([
  ['an hour after the payout began', steps(ago(3600)), WAIT],
  ['a second later', steps(ago(3601)), LINK],
  ['five days after it ended', steps(ago(500_000), ago(432_000)), LINK],
  ['a second later still', steps(ago(500_000), ago(432_001)), null],
  ['before it began', steps(), null],
  ['with three steps', steps(ago(3601)).slice(0, 3), null],
])('%s', (_when, orderStatus, shown) => {
  render(<MoneyNotReceivedCta onPressCta={jest.fn()} orderStatus={orderStatus} />);
  // Both texts are checked in each case, so null means that neither is there.
  expect(screen.queryByText(WAIT) !== null).toBe(shown === WAIT);
  expect(screen.queryByText(LINK) !== null).toBe(shown === LINK);
});

// The note needs a payment that succeeded with its payout still to come: one second overdue, or a
// payout already begun, hides it.
test.each([
  ['PAYMENT_SUCCESSFUL', 24 * 3600, 'Transfer to beneficiary at 09:07 AM tomorrow'],
  ['PAYMENT_SUCCESSFUL', -1, null],
  ['PAYOUT_INITIATED', 3600, null],
])('a payout that is held: %s, due in %d s', (status, seconds, text) => {
  const payoutInfo = { status, isPayoutDelayed: true, payoutCreationTime: NOW + seconds * 1000 };
  render(<PayoutDelayNote payoutInfo={payoutInfo} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

// `static` changes the wording of the same step, and an unknown step gives an empty text instead
// of failing.
test.each([
  [{ stateId: 2, static: true }, 'TAVRENO_RENT', 'Message sent to Ravi'],
  [{ stateId: 2 }, 'TAVRENO_RENT', 'Payment received by Tavreno'],
  [{ stateId: 6, static: true }, 'RENT_PROTECT', 'Certificate Generated'],
  [{ stateId: 99 }, undefined, ''],
])('%j of %s reads %p', (step, orderType, text) => {
  expect(getStepText(step, orderType, 'Ravi')).toBe(text);
});
