/*
 * Drives the new-card page, the gateway-field page and the undertaking sheet through a real store,
 * with requests answered by the test kit. The payment hook, the web page and the gateway's field
 * are replaced, so tests can see what the pages hand to them and call their callbacks. The shared
 * opening helper fills in the rent form, mounts a page and forgets the requests made so far.
 * Typing goes key by key and then waits, so that delayed fee requests are part of what is checked.
 */
import type { ComponentProps } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWith, settle, type Answer } from 'test-kit';
import { OpenPaymentActions } from '@tavreno/common/domain/checkout/openPayments/openPaymentActions';
import { setNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { callbackEpics } from '@tavreno/common/frame/state/callbackEpics';
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import type { CashfreeCardNumber } from '@tavreno/common/platform/payments/CashfreeCardNumber';
import type { WebPage } from '@tavreno/common/ui/webPage/WebPage';
import { setPocModalRef } from '../../shared/modalRefs';
import { veltoRootReducers } from '../../slices';
import { paymentEpics } from '../payment/paymentEpics';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { startPayRent } from '../testKit/startPayRent';
import { CashfreeCheckoutScreen } from './CashfreeCheckoutScreen';
import { CheckoutActions } from './CheckoutActions';
import { checkoutEpics } from './checkoutEpics';
import { NewCardCheckoutScreen } from './NewCardCheckoutScreen';
import { UndertakingTermsSheet } from './UndertakingTermsSheet';

/**
 * Stands in for the step after the button, so a test reads the arguments of a press instead of
 * paying. Jest lifts jest.mock above the imports and lets its factory use outer variables only
 * when their names start with mock.
 */
const mockPay = jest.fn();
jest.mock('../payment/usePOCLandingContext', () => ({
  usePOCLandingContext: () => ({ checkKycAndPay: mockPay, isPaying: false }),
}));

/**
 * The props of the latest render, so that a test can follow a link by calling onLink itself.
 */
let mockPage: ComponentProps<typeof WebPage>;
jest.mock('@tavreno/common/ui/webPage/WebPage', () => ({
  WebPage: (props: typeof mockPage) => {
    mockPage = props;
    return null;
  },
}));

type GatewayField = ComponentProps<typeof CashfreeCardNumber>;
/**
 * Kept up to date by each render, so onReport is the page's current handler.
 */
let mockField: GatewayField;
jest.mock('@tavreno/common/platform/payments/CashfreeCardNumber', () => ({
  CashfreeCardNumber: (props: GatewayField) => {
    mockField = props;
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  // The mock is shared by the whole module, so calls from an earlier test would otherwise be
  // counted.
  mockPay.mockClear();
});

/** Longer than the pause before a fee is asked for. */
const rest = async (): Promise<void> => {
  await settle();
  // The first settle lets pending work set its timers, this runs them, and the second settle takes
  // in the answers they led to.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();
};

/**
 * The 25,000 typed in the form lies between these limits.
 */
const HOUSE_RENT = { id: 1, rentType: 'House Rent', minAmount: 3000, maxAmount: 300_000 };

/**
 * The form is filled and the first fee fetched before the page mounts, so a page starts with a
 * known total.
 */
const open = async (page: typeof NewCardCheckoutScreen) => {
  // Read at each fee request, so a test can change the answer midway. Undefined leaves the request
  // to the usual answer.
  let feeAnswer: Answer | undefined;
  const app = await startPayRent({
    epics: [callbackEpics, ...paymentEpics, ...checkoutEpics],
    instead: ({ url }) => (url.includes('convenience-charge') ? feeAnswer : undefined),
  });
  const texts = { amount: '25,000', landlordName: 'Ravi Teja', tenantName: 'Priya Nair' } as const;
  for (const component of ['amount', 'landlordName', 'tenantName'] as const)
    app.dispatch(POCActions.updateInputValue({ component, value: texts[component], isValid: true }));
  await app.send(
    POCActions.saveFendlowOptions([HOUSE_RENT]),
    CheckoutActions.setCurrentFlow({ paymentFlow: 'PAYMENT_FORM' }),
    CheckoutActions.setConsentCheckbox(),
    POCActions.fetchConvFee(),
  );
  await rest();
  const { unmount } = renderWith(app, page);
  await rest();
  // Emptied in place, so that only requests made after the opening are counted.
  app.sent.length = 0;
  return {
    ...app,
    unmount,
    asked: (part: string) => app.urls().filter((url) => url.includes(part)),
    answerFee: (answer?: Answer) => void (feeAnswer = answer),
  };
};

const input = (name: string) => screen.getByLabelText(name);
/**
 * Appends to what the field shows, one key at a time, reading it anew because the page reformats
 * it. With 4111 1111 in sight, the ninth digit is sent as 4111 11111. A second call carries on
 * where the first ended.
 */
const type = async (name: string, text: string): Promise<void> => {
  for (let length = 1; length <= text.length; length++) {
    const shown = String(input(name).props.value ?? '');
    fireEvent.changeText(input(name), shown + text.charAt(length - 1));
  }
  await rest();
};
const typeRest = async (): Promise<void> => {
  await type('Expiry (MM/YY)', '1239');
  await type('Name on card', 'Priya Nair');
  await type('CVV', '123');
};
const payButton = () => screen.getByTestId('poc_common_pay_button');

test('a card is typed in groups, its issuer asked about once, and then it pays', async () => {
  const { asked, sent } = await open(NewCardCheckoutScreen);
  await type('Card number', '4111111111111111');
  // Sixteen digits and three gaps make the 19 characters.
  expect(input('Card number').props).toMatchObject({ value: '4111 1111 1111 1111', maxLength: 19 });
  // Sixteen keys lead to one lookup, made with the first six digits.
  expect(asked('card-issuers')).toEqual([expect.stringContaining('/411111?')]);
  expect(asked('convenience-charge')).toHaveLength(1);
  expect(screen.getByTestId('cc_bank_icon')).toBeTruthy();
  fireEvent.press(payButton());
  // The number alone isn't enough: expiry, name and CVV are still empty.
  expect(mockPay).not.toHaveBeenCalled();

  await typeRest();
  fireEvent.press(payButton());
  expect(mockPay.mock.calls).toEqual([
    [expect.objectContaining({ paymentFlow: 'PAYMENT_FORM' }), false, false, false],
  ]);
  // Six digits may leave for the issuer lookup, so the search is for seven.
  expect(sent.some(({ url, body = '' }) => (url + body).includes('4111111'))).toBe(false);
});

type Opened = Awaited<ReturnType<typeof open>>;

test.each<[string, (page: Opened) => void]>([
  ['its page is left', ({ unmount }) => unmount()],
  [
    'the money is taken',
    ({ dispatch }) => dispatch(OpenPaymentActions.reported({ id: '1', reported: 'paid' })),
  ],
])('a typed card outlasts a decline, and nothing keeps it once %s', async (_when, end) => {
  const app = await open(NewCardCheckoutScreen);
  await type('Card number', '4111111111111111');
  await typeRest();
  // A decline leaves the form filled in, so the payer can press again at once.
  act(() => void app.dispatch(OpenPaymentActions.reported({ id: '1', reported: 'failed' })));
  expect(payButton()).toBeEnabled();
  act(() => end(app));
  expect(app.getState().checkoutReducer.cardDetails).toEqual({});
  // The whole state is searched for the first six digits, so a copy outside cardDetails, such as
  // the issuer lookup's, fails the test too.
  expect(JSON.stringify(app.getState())).not.toContain('411111');
});

test('an unknown issuer gets a second chance at the ninth digit, a wrong number an error', async () => {
  const { asked } = await open(NewCardCheckoutScreen);
  await type('Card number', '400000');
  // Completes 4000001234567891, which fails the number check. The first lookup found nobody, so a
  // longer one follows with 400000123.
  await type('Card number', '1234567891');
  expect(asked('card-issuers').map((url) => /\d{6,}/.exec(url)?.[0])).toEqual(['400000', '400000123']);
  expect(screen.getByText('Please enter a valid card number')).toBeTruthy();
});

test('an erased card takes its fee with it', async () => {
  const { dispatch, getState } = await open(NewCardCheckoutScreen);
  const getFee = () => getState().pocReducer.convFee?.pocFee?.chargeInRupees;
  const usual = getFee();
  await type('Card number', '411111');
  // Puts a fee of 999 in the state by hand, so that a return to the usual fee can be told apart.
  act(() => {
    dispatch(POCActions.fetchConvFeeSuccessNewPaymentFlow({ pocFee: { chargeInRupees: 999 } }));
  });
  // Five digits are left, one fewer than an issuer lookup needs.
  fireEvent.changeText(input('Card number'), '4111 1');
  await rest();
  expect(getFee()).toBe(usual);
});

test.each([
  ['a failed fee', { status: 500 }],
  ['an answer without a fee', { body: { error: true } }],
])('after %s the button asks again, with the old total in sight, and doesn’t pay', async (_what, answer) => {
  const { answerFee, asked, getState } = await open(NewCardCheckoutScreen);
  answerFee(answer);
  await type('Card number', '4111111111111111');
  await typeRest();
  // The old total is the rent of 25,000 with 250 on top, fetched while the page opened.
  expect(screen.getByText(/We couldn’t check the total, which was ₹25,250/)).toBeTruthy();
  expect(screen.queryByTestId('poc_common_pay_button')).toBeNull();
  // A repeated payment has a total without it, so only this keeps the button away there.
  expect(POCSelectors.getConvFeeError(getState())).toBeTruthy();

  answerFee();
  // Counted afresh because failed requests are in the list as well.
  const before = asked('convenience-charge').length;
  fireEvent.press(screen.getByText('Check again'));
  await rest();
  expect(asked('convenience-charge')).toHaveLength(before + 1);
  // Checking again only renews the fee. Paying takes a press of its own.
  expect(mockPay).not.toHaveBeenCalled();
  fireEvent.press(payButton());
  expect(mockPay).toHaveBeenCalledTimes(1);
});

test('a number in the gateway’s field pays by the field’s verdict, and nobody learns it', async () => {
  const { asked, getState } = await open(CashfreeCheckoutScreen);
  // The field gives only the first digits and its verdict, never the whole number.
  const report = { isFocused: true, isEmpty: false, isValid: false, firstDigits: '411111' };
  act(() => mockField.onReport(report));
  await rest();
  expect(asked('card-issuers')).toHaveLength(1);
  await typeRest();
  fireEvent.press(payButton());
  // The rest of the form is complete, so only the field's verdict holds the payment back.
  expect(mockPay).not.toHaveBeenCalled();

  act(() => mockField.onReport({ ...report, isValid: true }));
  await rest();
  fireEvent.press(payButton());
  // The last argument is true here and false on the other card page.
  expect(mockPay.mock.calls).toEqual([[expect.anything(), false, false, true]]);
  expect(getState().checkoutReducer.cardDetails.number).toBe('');
});

test('only a web page that the undertaking links to opens, once the sheet is gone', () => {
  const navigate = jest.fn();
  const closeModal = jest.fn();
  setNavigationRef('VELTO', { current: { navigate, getCurrentRoute: () => undefined } } as never);
  setPocModalRef({ closeModal });
  renderWith(createBundleStore({ slices: veltoRootReducers, epics: [] }), <UndertakingTermsSheet />);
  // Not a web address, so the sheet doesn't even close.
  mockPage.onLink?.('tavreno://pay');
  expect(closeModal).not.toHaveBeenCalled();

  mockPage.onLink?.('https://news.test/terms');
  expect(navigate).not.toHaveBeenCalled();
  // The mocked closeModal never runs its callback, so the test does, playing the end of the
  // closing. Navigation before this point would fail the check above.
  (closeModal.mock.calls[0] as [() => void])[0]();
  expect(navigate.mock.calls).toEqual([['IN_APP_WEB_VIEW', { url: 'https://news.test/terms' }]]);
});
