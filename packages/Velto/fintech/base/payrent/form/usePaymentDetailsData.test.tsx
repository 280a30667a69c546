/*
 * Follows one payment through the hook that breaks up its price, first without a fee and then with
 * one. The component draws nothing and only hands its latest result out to the test, so each
 * expectation sees what the last render got.
 */
import { renderWith, settle } from 'test-kit';
import { POCActions } from '../state/POCActions';
import { startPayRent } from '../testKit/startPayRent';
import { usePaymentDetailsData, type PaymentDetails } from './usePaymentDetailsData';

test('the parts of a payment add up to its total, and without a fee there is none', async () => {
  const app = await startPayRent({ epics: [] });
  let shown: PaymentDetails | undefined;
  const Shown = () => {
    shown = usePaymentDetailsData({ flow: 'PAYMENT_FORM' });
    return null;
  };
  app.dispatch(POCActions.updateInputValue({ component: 'amount', value: '25,000', isValid: true }));
  renderWith(app, Shown);
  await settle();
  // The amount is typed already, yet no total shows: a missing fee keeps it at 0 and the rows
  // empty.
  expect(shown).toMatchObject({ convenienceData: { totalPayableAmount: 0 }, rows: [] });

  const appliedDiscounts = [{ id: 3, amount: 100.1, displayName: 'Invite code' }];
  const pocFee = { chargeInRupees: 250.2, discounts: { appliedDiscounts } };
  await app.send(POCActions.fetchConvFeeSuccessNewPaymentFlow({ pocFee }));
  expect(shown?.convenienceData).toEqual({
    totalPayableAmount: 25_250.2,
    convFee: 250.2,
    premium: 0,
    totalSavings: 100.1,
  });
  // The fee's row has the discount added back, 250.2 + 100.1 = 350.3, and 25,000 + 350.3 - 100.1
  // gives the total of 25,250.2.
  expect(shown?.rows.map(({ title, amount, isDiscount }) => [title, isDiscount ? -amount : amount])).toEqual([
    [expect.any(String), 25_000],
    ['Convenience fees', 350.3],
    ['Invite code', -100.1],
  ]);
});
