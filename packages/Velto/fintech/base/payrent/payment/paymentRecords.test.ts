import type { LastTranPayload } from '../state/pocTypes';
import { getPaymentOptions, type PaymentInput } from './getPaymentOptions';
import { fendlowPaymentSectionsData, updatePaymentsBottomSheetAll } from './feeBreakup';
import {
  blankOrderDetail,
  landlordInformationOf,
  parseFendlowLastOrdersData,
  parseLastTransactionsData,
  updateCurrentPaymentData,
  updateLastTranPayload,
} from './payAgainCards';
import { parsePaymentSignatureData } from './paymentOutcome';

const card = {
  orderId: 7,
  landlordName: 'Asha Rao',
  amount: '25000',
  rentTypeId: 1,
  landLordbankAccounts: { upi: 'asha@ybl' },
  createdAt: Date.now() - 3.5 * 24 * 3600 * 1000,
  status: 'PAYOUT_SUCCESSFUL',
};

test('earlier payments are read field by field, and each is repeated to its own payee', () => {
  const { orderParsedData: [upi, bank] = [], isAnyOrderInPayoutSuccessState } = parseLastTransactionsData({
    data: [card, { ...card, landLordbankAccounts: { accountNumber: 123456789, ifscCode: 'HDFC0000001' } }],
  });
  expect(upi).toMatchObject({ amount: 25000, isUpi: true, paidDaysAgo: '3 days ago', recentConvFees: null });
  expect(isAnyOrderInPayoutSuccessState).toBe(true);
  expect([upi, bank].map((order) => order && landlordInformationOf(order).accountInformation)).toEqual([
    { upi: 'asha@ybl', accountType: 'UPI' },
    { accountNumber: '123456789', ifscCode: 'HDFC0000001', accountType: 'BANK_TRANSFER' },
  ]);
  expect(parseLastTransactionsData({ data: [null] }).orderParsedData).toHaveLength(1);
  expect(parseLastTransactionsData({})).toEqual({ isAnyOrderInPayoutSuccessState: false });
});

const everyOffer = {
  isRentProtectEligibile: true,
  isRentProtectFlowAbTest: true,
  isCyberInsuranceEligible: true,
  isInsuranceCheckbox: true,
};

test.each([
  ['protection', everyOffer, { isRentProtectApplied: true, isRPToBeShown: true }],
  [
    'the cyber cover in its place',
    { ...everyOffer, isCyberToBeSelectedShown: true },
    { isCyberInsuranceApplied: true, isCyberToBeShown: true },
  ],
  ['nothing', { ...everyOffer, isCyberInsuranceEligible: false, isCyberToBeSelectedShown: true }, {}],
])('a card offers %s', (_what, offers, insurance) => {
  const [plain] = parseLastTransactionsData({ data: [card] }).orderParsedData ?? [];
  const [order] = parseLastTransactionsData({ data: [card], ...offers }).orderParsedData ?? [];
  expect(order).toEqual({ ...plain, ...insurance });
});

test('only rent can be protected among the last orders', () => {
  const orders = parseFendlowLastOrdersData({
    ...everyOffer,
    isRpRepeatUserOptInExp: true,
    data: [{ order: card }, { order: { ...card, rentTypeId: 3 } }, {}],
  });
  expect(orders.map(({ isRentProtectApplied }) => isRentProtectApplied)).toEqual([
    true,
    undefined,
    undefined,
  ]);
});

test('a new fee keeps the add-ons that it holds, and a missing one leaves the old', () => {
  const convFees = { chargeInRupees: 300 };
  const order = { ...blankOrderDetail(1), orderId: 7, recentConvFees: convFees, isRentProtectApplied: true };
  const payload = updateLastTranPayload({ rpFee: { amount: 199 } }, order);
  expect(payload).toMatchObject({ convFees, rentProtectFee: { amount: 199 }, orderToBeModified: 7 });
  const withoutProtection: LastTranPayload = {
    ...payload,
    isRentProtectApplied: false,
    isDuruvoZivoApplied: true,
  };
  expect(updateCurrentPaymentData(order, withoutProtection)).toMatchObject({
    rentProtectFee: null,
    isRentProtectApplied: false,
    isDuruvoZivoApplied: true,
  });
});

const orders = (...amounts: number[]): PaymentInput['responseDtos'] =>
  amounts.map((amount, index) => ({
    initiatePaymentResponse: { amount, apiKeyId: `key${index}`, orderId: `order${index}` },
  }));

test.each([
  [[1000.5, 199, 49], 124850],
  [[19.99], 1999],
  [[0.1, 0.2], 30],
])('orders of %j rupees are %d paise', (amounts, paise) => {
  expect(getPaymentOptions({ responseDtos: orders(...amounts) })).toMatchObject({
    amount: paise,
    order_id: 'order0',
    key_id: 'key0',
    email: 'rent@tavreno.example',
  });
});

test.each<[string, Partial<PaymentInput>, object]>([
  [
    'a wallet',
    { fromSavedCard: true, isWalletSelected: true, walletCode: 'paywiz' },
    { method: 'wallet', wallet: 'paywiz' },
  ],
  [
    'a saved card, though a wallet was chosen before',
    { fromSavedCard: true, walletCode: 'paywiz', cardDetails: { tokenId: 't1' } },
    { method: 'card', token: 't1', emi_duration: null, card: { cvv: '' } },
  ],
  [
    'a new card in instalments',
    {
      cardDetails: { number: '4111111111111111', expiry: '07/29', save: true },
      selectedEmiPlan: { duration: 6 },
    },
    { method: 'emi', emi_duration: 6, save: 1, card: { expiry_month: '07', expiry_year: '29' } },
  ],
])('the gateway is told of %s', (_what, input, expected) => {
  expect(getPaymentOptions({ responseDtos: orders(1), ...input })).toMatchObject(expected);
});

test('a verified payment is split by what was bought', () => {
  const rent = { entityType: 'TAVRENO_RENT', entityId: 1 };
  const protection = { entityType: 'RENT_PROTECT', entityId: 2 };
  expect(parsePaymentSignatureData([protection, null, rent])).toEqual({
    rentData: rent,
    rentProtectData: protection,
  });
  expect(parsePaymentSignatureData(null)).toEqual({});
});

test('amounts fill the break-up: null empties a row, a missing one leaves it', () => {
  const before = updatePaymentsBottomSheetAll(fendlowPaymentSectionsData, {
    convFeeAmt: 300,
    rentProtectAmt: 199,
    isRPFeeAdded: false,
    walletBalAmt: 50,
  });
  const [charges, discounts] = updatePaymentsBottomSheetAll(before, {
    convFeeAmt: null,
    rentProtectAmt: null,
  });
  expect(before[0].data[1]).toMatchObject({ id: 'rentProtect', amount: 199, isAmountAdded: false });
  expect(charges.data.map(({ amount }) => amount)).toEqual([300, null, null, null]);
  expect(discounts.data[1]).toMatchObject({ id: 'wallet', amount: 50 });
  expect(fendlowPaymentSectionsData[0].data[0]?.amount).toBeNull();
});
