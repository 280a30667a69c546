/*
 * Tests the home loan form mostly from the outside: it presses and types by test id on
 * HomeLoanLandingScreen, then looks at the screen, the store and the requests sent. A few tests
 * call the rules and helpers directly. open starts the app with the home loan epics and can
 * replace chosen answers, and its show renders the screen. The fill helpers come after show and in
 * card order, because each continue button leads to the next card.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { netStatusChanged } from '@tavreno/common/frame/network/netInfo';
import { storeUserRecord, unsetUserData } from '@tavreno/common/frame/state/common/userActions';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { renderWith, settle, type Answer, type SentRequest } from 'test-kit';
import { startPayRent } from '../../payrent/testKit/startPayRent';
import { setModalRef } from '../../shared/modalRefs';
import { parseBankOffersData } from './bankOffers';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { homeLoanEpics } from './homeLoanEpics';
import { HomeLoanLandingScreen } from './HomeLoanLandingScreen';
import { findLoanFaults, findPersonalFaults } from './homeLoanRules';
import { HomeLoanUtils } from './HomeLoanUtils';

// With fake timers a delay passes only when a test advances it through wait.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * A faultless card without isDataValid, which the rules do not take. Each case overrides the one
 * field it is about.
 */
const LOAN = { loanAmount: 5_000_000, pinCode: null, city: 'Pune', propertyIdentified: 'Yes' };
const PERSON = { name: 'Priya Nair', age: '31', email: '', gender: 'Female', isNri: false };

/**
 * The async form also lets pending promises run between timers, so answers arrive and are rendered
 * within act.
 */
const wait = (ms = 600) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (id: string): Promise<void> => {
  fireEvent.press(screen.getByTestId(id));
  await wait();
};
/**
 * Only changes the text. What follows from it after a delay needs a wait.
 */
const write = (field: string, text: string): void => {
  fireEvent.changeText(screen.getByTestId(`home_loan_${field}_input`), text);
};

/**
 * instead sees each request first; where it returns undefined, the usual test answer is given.
 */
const open = async (instead?: (request: SentRequest) => Answer | undefined | Promise<Answer | undefined>) => {
  const app = await startPayRent({ epics: homeLoanEpics, instead });
  const openModal = jest.fn();
  setModalRef({
    openModal,
    // Runs the callback at once, as if the modal had already gone, so steps that wait for its
    // closing go on.
    closeModal: (whenGone?: () => void) => whenGone?.(),
    isModalBoxOpen: () => false,
  } as never);
  return {
    ...app,
    openModal,
    show: async () => {
      const shown = renderWith(app, HomeLoanLandingScreen);
      await settle();
      return shown;
    },
    // Finds requests by the end of their address, whatever host stands before it.
    asked: (part: string) => app.sent.filter(({ url }) => url.endsWith(`home-loans/${part}`)),
  };
};

/**
 * The pin code is left alone: null counts as faultless, so the card can still be continued.
 */
const fillLoanCard = async (amount = '5000000'): Promise<void> => {
  write('loanAmount', amount);
  await press('home_loan_city_Pune');
  await press('home_loan_identified_No');
  await press('loan_details_continue');
};

/**
 * No name is typed, as the signed-in user's profile supplies it. The company is needed because
 * Salaried counts as employed. The last press asks for the offers.
 */
const fillToOffers = async (): Promise<void> => {
  await fillLoanCard();
  write('age', '31');
  await press('home_loan_gender_Female');
  await press('personal_details_continue');
  await press('home_loan_profession_Salaried');
  write('monthlyIncome', '90000');
  write('currentCompany', 'Acme');
  await press('professional_details_continue');
};

// The limit itself passes: 99,999 is refused and 100,000 is not. A null amount gets another
// message than a small one.
test.each([
  [99_999, 'Property amount cannot be less than one lakh'],
  [100_000, undefined],
  [null, 'Please enter a valid amount'],
])('a home for %s', (loanAmount, fault) => {
  expect(findLoanFaults({ ...LOAN, loanAmount }).loanAmount).toBe(fault);
});

// Both ends of the range are allowed, so 18 and 65 pass while 17 and 66 fail. An empty age is not
// a number at all and gets its own message.
test.each([
  ['17', 'Select an age between 18-65'],
  ['18', undefined],
  ['65', undefined],
  ['66', 'Select an age between 18-65'],
  ['', 'Enter Valid age'],
])('a person of "%s" years', (age, fault) => {
  expect(findPersonalFaults({ ...PERSON, age }).age).toBe(fault);
});

test('a guest logs in after the first card, and finds there what was typed', async () => {
  const { dispatch, getState, show } = await open();
  // Kept before the sign-out, so that the same user can be logged in again below.
  const { data } = getState().common.user;
  dispatch(unsetUserData());
  const { opened } = await show();
  await fillLoanCard();
  expect(opened).toEqual([{ name: 'LOGIN_GATEWAY', params: { onLoginComplete: expect.any(Function) } }]);
  // Who gives it up stays on the card.
  expect(screen.getByTestId('home_loan_loanAmount_input')).toHaveProp('value', '50,00,000');

  // The profile must be in the store before the login reports its end, as the next card takes its
  // name from there.
  act(() => void dispatch(storeUserRecord(data)));
  act(() => (fieldsOf(opened[0]?.params).onLoginComplete as () => void)());
  await wait();
  expect(getState().homeLoan.homeLoanStep1).toMatchObject({ loanAmount: 5_000_000, isDataValid: true });
  expect(screen.getByTestId('home_loan_name_input')).toHaveProp('value', 'Priya Nair');
  // An emptied name must stay empty and not be filled from the profile again.
  write('name', '');
  await wait();
  expect(screen.getByTestId('home_loan_name_input')).toHaveProp('value', '');
});

test('offers that the connection has cost come once it is back', async () => {
  // While true, the request for offers is answered with status 0, as when no connection was made.
  let isLost = true;
  const { dispatch, show } = await open(({ url }) =>
    isLost && url.endsWith('home-loans/offers') ? { status: 0 } : undefined,
  );
  await show();
  await fillToOffers();
  expect(screen.getByText('The offers didn’t load')).toBeOnTheScreen();
  isLost = false;
  // Nothing is pressed here: the return of the connection alone has to ask again.
  act(() => void dispatch(netStatusChanged('online')));
  await wait();
  expect(screen.getAllByTestId('bank_offer').length).toBeGreaterThan(0);
});

test('a city whose name begins like a listed one can be typed to its end', async () => {
  const { show } = await open();
  await show();
  await press('home_loan_city_other');
  // On the way to the full name the text equals a listed city for a moment. The field must stay
  // open then, or the rest could not be typed.
  write('city', 'Pune');
  write('city', 'Pune Cantonment');
  expect(screen.getByTestId('home_loan_city_input')).toHaveProp('value', 'Pune Cantonment');
});

test('a raised amount asks the banks anew, and two presses send one request', async () => {
  const { getState, asked, show } = await open();
  await show();
  await fillToOffers();
  // Step four is valid only when a bank is chosen, so this shows that a proposed bank came already
  // selected.
  expect(getState().homeLoan.homeLoanStep4.isDataValid).toBe(true);
  const before = getState().homeLoan.bankOffers.offers;

  await press('card_header_0');
  write('loanAmount', '5500000');
  await press('loan_details_continue');
  // Exactly two requests, one for each amount: filling the cards sent the first and the raised
  // amount the second.
  expect(asked('offers').map(({ body }) => fieldsOf(JSON.parse(body ?? '')).loanAmount)).toEqual([
    5_000_000, 5_500_000,
  ]);
  expect(getState().homeLoan.bankOffers.offers).not.toEqual(before);

  // No wait between the presses, so the second falls while the first request is still under way.
  fireEvent.press(screen.getByTestId('home_loan_send'));
  fireEvent.press(screen.getByTestId('home_loan_send'));
  await wait();
  expect(asked('leads')).toHaveLength(1);
});

test('offers for older details are dropped', async () => {
  const { getState, send } = await open();
  // Makes the question with amount 1 the current one; the answer below belongs to amount 2 and
  // must not replace it.
  await send(Actions.fetchBankOffers('{"loanAmount":1}'));
  const current = getState().homeLoan.bankOffers;
  await send(Actions.saveBankOffers({ askedWith: '{"loanAmount":2}', offers: [{ bank: 'Late' }] }));
  // toBe asks for the same object, so the reducer must leave the offers untouched, not rebuild
  // equal ones.
  expect(getState().homeLoan.bankOffers).toBe(current);
});

test.each<[string, Answer]>([
  ['fails', { status: 500 }],
  ['is refused', { body: { error: true, message: 'Ask again tomorrow' } }],
])('a request that %s leaves the cards as they were', async (_how, answer) => {
  // Only the lead gets the bad answer. The offers still load, without which there would be nothing
  // to send.
  const { getState, show } = await open(({ url }) => (url.endsWith('leads') ? answer : undefined));
  await show();
  await fillToOffers();
  const before = getState().homeLoan;
  await press('home_loan_send');
  // The comparison includes the loaders: submitLeads went up with the press and must be down
  // again, or no second try would be possible.
  expect(getState().homeLoan).toEqual(before);
});

test('back asks whether to leave at every step, and closes an opened card first', async () => {
  const { openModal, show } = await open();
  await show();
  await press('service_close');
  expect(openModal).toHaveBeenCalledTimes(1);
  await fillLoanCard();
  // The first press on the header opens the finished card, the second closes it.
  await press('card_header_0');
  expect(screen.getByTestId('home_loan_loanAmount_input')).toBeOnTheScreen();
  await press('card_header_0');
  expect(screen.queryByTestId('home_loan_loanAmount_input')).toBeNull();
  // Still one call, from service_close before: closing an opened card must not ask about leaving.
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('the banks that the back end proposes are chosen', () => {
  const offers = [{ is_default_bank: true }, { bank: 'B' }, { is_default_bank: true }];
  // An offer that is not proposed keeps isSelected undefined, which counts as not chosen.
  expect(parseBankOffersData(offers).map(({ isSelected }) => isSelected)).toEqual([true, undefined, true]);
  expect(parseBankOffersData()).toEqual([]);
});

// Two earlier requests still let the next one count and three do not. A missing count is treated
// like a low one, and without a wish nothing counts.
test.each([
  [2, true, true],
  [3, true, false],
  [undefined, true, true],
  [0, false, false],
])('with %s requests from the popup, wanted: %s', (hlPopupLeadCount, isWanted, counts) => {
  const store = { value: { homeLoan: { hlPopupLeadCount } } };
  expect(HomeLoanUtils.shouldUpdateHomeLoanPopCount(store, isWanted)).toBe(counts);
});
