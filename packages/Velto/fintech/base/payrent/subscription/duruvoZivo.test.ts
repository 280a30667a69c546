/*
 * Runs actions through the reducer without a store, and checks the resulting state directly or
 * through the selectors.
 */
import { duruvoZivo } from './duruvoZivo';
import { DuruvoZivoActions, type PastOffer } from './DuruvoZivoActions';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';

const { reducer } = duruvoZivo;
/**
 * Starting from undefined makes the reducer supply its initial state to the first action. With no
 * actions at all, the fallback gives that initial state.
 */
const after = (...actions: { type: string }[]) =>
  actions.reduce<ReturnType<typeof reducer> | undefined>(reducer, undefined) ??
  reducer(undefined, { type: '' });

test('the latest three offers of each kind of payment are remembered', () => {
  // The index serves as order id. Types 1 and 2 land in the rental list with ids 0, 1, 3 and 4, of
  // which 0 is pushed out; types 3 and 7 land in the other with ids 2 and 5.
  const offers = [1, 2, 3, 1, 2, 7].map((rentTypeId, orderId): PastOffer => ({ rentTypeId, orderId }));
  const { rentalTransaction, nonRentalTransaction } = after(
    ...offers.map((offer) => DuruvoZivoActions.updateTransactionData(offer)),
  ).expPastTransactions;
  expect(rentalTransaction.map(({ orderId }) => orderId)).toEqual([1, 3, 4]);
  expect(nonRentalTransaction.map(({ orderId }) => orderId)).toEqual([2, 5]);
});

test('the two latest times at which the sheet was shown are remembered', () => {
  jest.useFakeTimers();
  const shown = [100, 200, 300].map((time) => {
    // The action is given no time, so the clock must be set before each one is created.
    jest.setSystemTime(time);
    return DuruvoZivoActions.rentWithSubscriptionModalOPened();
  });
  expect(after(...shown).lastPopupDisplayed).toEqual([200, 300]);
});

test('a bought subscription keeps what is known of its plan, and counts at once', () => {
  const state = {
    duruvoZivo: after(
      DuruvoZivoActions.setFendlowSubscriptionData({ displayPrice: 499, endDate: '2020-01-31' }),
    ),
  };
  expect(DuruvoZivoSelectors.getIsExpired(state)).toBe(true);
  // Applied to the earlier state, so that the price of 499 has to survive the purchase.
  const bought = { duruvoZivo: reducer(state.duruvoZivo, DuruvoZivoActions.setPOCSubscribed()) };
  expect(DuruvoZivoSelectors.getPocSubscriptionDetails(bought)).toMatchObject({
    displayPrice: 499,
    subscribed: true,
    newSubscribed: true,
  });
  expect(DuruvoZivoSelectors.getSubscribedOrInProgress(bought)).toBe(true);
});
