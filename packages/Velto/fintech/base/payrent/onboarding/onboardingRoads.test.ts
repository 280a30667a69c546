/*
 * Checks two ways into a payment: which screens are opened for a step, and which card is opened
 * for a link. Both functions get mocks for navigation, dispatch and opening, so the results are
 * read from the recorded calls and need neither store nor screen.
 */
import { blankOrderDetail } from '../payment/payAgainCards';
import { updateOnboardingIndex } from '../state/POCActions';
import { handleDeeplinkParams, type EditLinkParams } from './handleDeeplinkParams';
import { navigateToOnboardingScreen } from './navigateToOnboardingScreen';

// Step 0 matches no early case and opens all four screens. Step 5 without a login stops at LOGIN
// and sets the stored step back to 3; step 3 is there already and dispatches nothing.
test.each([
  [1, true, 'AMOUNT'],
  [2, false, 'AMOUNT UPI'],
  [3, false, 'AMOUNT UPI LOGIN'],
  [3, true, 'AMOUNT UPI NAME'],
  [4, true, 'AMOUNT UPI NAME SUMMARY'],
  [0, false, 'AMOUNT UPI NAME SUMMARY'],
  [5, false, 'AMOUNT UPI LOGIN', updateOnboardingIndex(3)],
])('step %d, logged in %p: %s', (step, isLoggedIn, screens, ...actions) => {
  const navigate = jest.fn();
  const dispatch = jest.fn();
  navigateToOnboardingScreen(step, isLoggedIn, { navigate }, dispatch);
  // The order counts as well, since going back leads through the screens in reverse.
  expect(navigate.mock.calls.flat()).toEqual(screens.split(' ').map((name) => `${name}_SCREEN`));
  expect(dispatch.mock.calls.flat()).toEqual(actions);
});

/**
 * The order id tells a card taken from an earlier payment from a blank one. `house` comes first in
 * the list, which makes it the last payment.
 */
const house = { ...blankOrderDetail(1), orderId: 'house' };
const office = { ...blankOrderDetail(2), orderId: 'office' };
const catalogue = [1, 2, 3, 7].map((id) => ({ id, rentType: '' }));

// Category 3 has no earlier card, so the last one is copied with the new number. 'rent' parses to
// NaN, 99 isn't in the catalogue and 7 is refused although it is: all three fall back to `house`.
test.each<[EditLinkParams, object | undefined]>([
  [{ newEditFlow: '1', specificCategoryEdit: '1', categoryIdEdit: '2' }, blankOrderDetail(2)],
  [{ specificCategoryEdit: '1', categoryIdEdit: '2' }, office],
  [
    { specificCategoryEdit: '1', categoryIdEdit: '3' },
    { ...house, rentTypeId: 3 },
  ],
  [{ specificCategoryEdit: '1', categoryIdEdit: 'rent' }, house],
  [{ newEditFlow: '1', specificCategoryEdit: '1', categoryIdEdit: '99' }, house],
  [{ specificCategoryEdit: '1', categoryIdEdit: '7' }, house],
  [{ specificCategoryEdit: '1' }, house],
  [{ categoryIdEdit: '2' }, undefined],
])('a link with %j opens its card', (params, card) => {
  const open = jest.fn();
  handleDeeplinkParams(params, [house, office], catalogue, open, 'extra');
  expect(open.mock.calls).toEqual(card ? [[card, 'extra']] : []);
});

test('without an earlier payment there is none to edit', () => {
  const open = jest.fn();
  handleDeeplinkParams({ specificCategoryEdit: '1', categoryIdEdit: '3' }, [], catalogue, open, undefined);
  expect(open).not.toHaveBeenCalled();
});
