/*
 * Runs the slices of paying rent together in one store and checks what a sequence of actions
 * leaves behind. Epics are left out, so no request goes out by itself: the tests dispatch the
 * answers by hand. Some actions are sent as bare types, which pins the strings that the reducers
 * listen to.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { configData } from '../../shell/state/configData';
import { EditFlowActions } from '../edit/EditFlowActions';
import { setShowAllCategories } from '../onboarding/PocOnboardingV4Actions';
import { payrentSlices } from './payrentSlices';
import { POCActions } from './POCActions';
import { POCSelectors } from './POCSelectors';
import { ValidateTransfersActions } from './ValidateTransfersActions';

/**
 * A new store for each test, so no state passes from one to the next.
 */
const start = () => createBundleStore({ slices: { ...payrentSlices, configData }, epics: [] });

test('an order can stand while its payment is unverified', () => {
  const { dispatch, getState } = start();
  // The last step repeats the first on purpose: a new payment has to clear the 'pending' that the
  // failed one left in paymentStatus.
  const steps = ['INITIATE_PAYMENT', 'VERIFY_SIGNATURE_ERR', 'ORDER_STATUS_FAIL', 'INITIATE_PAYMENT'].map(
    (type) => {
      dispatch({ type });
      const { orderStatus, paymentStatus } = getState().paymentStatus;
      return [orderStatus, paymentStatus];
    },
  );
  expect(steps).toEqual([
    ['pending', null],
    ['success', 'pending'],
    ['failure', 'pending'],
    ['pending', null],
  ]);
});

test('a verdict on a self-transfer goes with its payee', () => {
  const { dispatch, getState } = start();
  dispatch(ValidateTransfersActions.initiateApiValidateSelfTransfer());
  dispatch(ValidateTransfersActions.resetData());
  // There is no verdict yet, so this dispatches nothing; a reset here would end the loading of a
  // check that still runs.
  dispatch(ValidateTransfersActions.debouncedResetData());
  expect(POCSelectors.getValidateSelfTransferLoading(getState())).toBe(true);
  dispatch(ValidateTransfersActions.success({ selfTransferDisabled: true }));
  expect(POCSelectors.getIsSelfTransferDisabled(getState())).toBe(true);
  // Now a verdict is held, so the same call does reset the slice.
  dispatch(ValidateTransfersActions.debouncedResetData());
  expect(getState().validateSelfTransfer).toEqual({ loading: false, data: null, error: null });
});

test('a paid rent is known beside the payment', () => {
  const { dispatch, getState } = start();
  const report = (payload: object) => dispatch({ type: 'SET_RENT_PAY_ORDER_STATUS', payload });
  dispatch(POCActions.setIsRentPaid(true));
  dispatch(POCActions.saveOrderEntityId({ orderId: 77 }));
  report({ orderId: 77, status: 'PAID' });
  // Has no status, and the report after it no time: each is laid over what is known of order 77,
  // so 30 outlives 'SENT'.
  report({ orderId: 77, estimatedPayoutTime: 30 });
  // An order that never names a time gets 2.
  report({ orderId: 78 });
  report({ orderId: 77, status: 'SENT' });
  expect(getState().rentPay).toMatchObject({
    isRentPaid: true,
    entityId: 77,
    orderStatus: {
      77: { orderId: 77, status: 'SENT', estimatedPayoutTime: 30 },
      78: { orderId: 78, estimatedPayoutTime: 2 },
    },
  });
  // The sign-out empties the orders along with the flag and the id.
  dispatch({ type: 'RESET_REDUCER' });
  expect(getState().rentPay).toMatchObject({ isRentPaid: false, entityId: null, orderStatus: {} });
});

test('the edit screen’s toast and remembered id go as they came', () => {
  const { dispatch, getState } = start();
  dispatch(EditFlowActions.showErrorToast());
  // Without a text the message is an empty string, not undefined.
  expect(getState().editFlowReducer).toMatchObject({ showErrorToast: true, errorToastMessage: '' });
  dispatch(EditFlowActions.showErrorToast('Try another payee'));
  dispatch(EditFlowActions.hideErrorToast());
  dispatch(EditFlowActions.setUPI(null));
  expect(getState().editFlowReducer).toMatchObject({
    showErrorToast: false,
    errorToastMessage: '',
    currUPI: null,
  });
  dispatch(EditFlowActions.clearAllData());
  // Setting null keeps the key, while clearing everything removes it, so the two can be told
  // apart.
  expect(getState().editFlowReducer).not.toHaveProperty('currUPI');
  expect(EditFlowActions.setUPI.type).toBe('EditFlow/EditFlowTypes.SET_UPI');
});

test('the list of categories is closed at the start', () => {
  const { dispatch, getState } = start();
  dispatch(setShowAllCategories(true));
  dispatch(POCActions.resetCategoryModal());
  expect(getState().pocOnboardingV4Reducer.showAllCategories).toBe(false);
});
