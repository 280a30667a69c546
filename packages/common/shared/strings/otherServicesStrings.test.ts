import { otherServicesStrings as texts } from './otherServicesStrings';

test.each([
  [texts.balanceAmt(), 'Balance ₹0'],
  [texts.dynamicamount(), '₹0'],
  [texts.convienceFeesInclusive(12500), 'Convenience fees : ₹12,500 '],
  [texts.paying('House Rent', ''), 'Paying House Rent'],
  [texts.paying('House Rent', '25,000'), 'Paying House Rent of ₹25,000'],
  [texts.amountExpiryText(100, 3), '₹100 expires in 3 days'],
  [texts.amountExpiryText(100, 1), '₹100 expires in 1 day'],
  [texts.amountExpiryText(100, 0), '₹100 expires soon'],
  [texts.cashbackAmt('10%'), 'Get 10% cashback'],
  [texts.cashbackAmt(100), 'Get ₹100 cashback'],
  [texts.cashbackAmt(''), 'Get cashback'],
  [texts.usersPaidInTheLast24Hours('1'), '1 user has paid in the last 24 hours'],
  [texts.usersPaidInTheLast24Hours('12,345'), '12,345 users have paid in the last 24 hours'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test.each([
  [0, 'coin balance of 0 coins to'],
  [1, 'coin balance of 1 coin to'],
  [2, 'coin balance of 2 coins to'],
])('a balance of %i names its coins', (coins, expected) => {
  expect(texts.walletDesc2(coins, 50)).toContain(expected);
});
