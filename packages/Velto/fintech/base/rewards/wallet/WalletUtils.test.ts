/*
 * Checks which texts a description gives for each type number, and how amounts are written. Broken
 * JSON and the JSON text `null` have to give empty parts rather than throw.
 */
import { WalletUtils } from './WalletUtils';

const { getTransactionDataBasedOnType: modelOf, getCreditDebitPrice, getAmountInRs } = WalletUtils;

test.each([
  [10, '{"name":"Ravi"}', 'Ravi', 'Phone no: XXX1234'],
  [14, '{"serviceTypeId":2,"orderId":7}', 'Office Rent', 'Order ID: 7'],
  [14, '{"serviceTypeId":99,"orderId":7}', 'House Rent', 'Order ID: 7'],
  [14, '{"cashbackName":"STELVANE_CASHBACK","milestoneId":3}', 'Stelvane', 'Milestone ID: 3'],
  [12, 'no JSON', '', 'Order ID: '],
  [15, 'null', '', 'Order ID: '],
])('cashback of the kind %s with %s', (type, description, header, subHeader) => {
  expect(modelOf(type)?.getDescription(description)).toMatchObject({ header, subHeader });
});

// 17 is a known kind without a model, 16 isn't in the table, and `undefined` becomes NaN: three
// ways to the same `undefined`.
test('what has expired has no texts, and an amount of 0 is one', () => {
  expect([modelOf(17), modelOf(16), modelOf(undefined)]).toEqual([undefined, undefined, undefined]);
  expect([getCreditDebitPrice(true, 0), getCreditDebitPrice(false, 5)]).toEqual(['+₹0', '-₹5']);
  expect(getCreditDebitPrice(false, null)).toBeUndefined();
  expect([getAmountInRs(0), getAmountInRs(undefined)]).toEqual(['₹0', undefined]);
});
