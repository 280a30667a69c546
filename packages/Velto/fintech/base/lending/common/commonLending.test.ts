/*
 * Checks the edge cases of the lending actions and selectors: default payloads, and reads from a
 * state without the slice.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { CommonLendingActions, setLoansFormDataFilledAction } from './CommonLendingActions';
import { PayLaterSelectors } from './PayLaterSelectors';

test('a payload that isn’t given has its default, and null is one', () => {
  // Only a missing argument gets the default; the 0 below must come through untouched.
  expect(setLoansFormDataFilledAction().payload).toBe(false);
  expect(setLoansFormDataFilledAction(0).payload).toBe(0);
  expect(CommonLendingActions.saveMultipleOffers().payload).toEqual({});
  expect(CommonLendingActions.saveMultipleOffers(null).payload).toBeNull();
  // toEqual ignores keys that are undefined, so this checks the type and that no payload has a
  // value.
  expect(CommonLendingActions.clearMultipleOffers()).toEqual({
    type: 'COMMON_LENDING_ACTION/CLEAR_MULTIPLE_OFFERS',
  });
});

test('paying later is read without its slice, too', () => {
  // toBe asks for the very same object, not just another empty one, so a fallback that builds a
  // new object would fail.
  expect(PayLaterSelectors.getRnplUserInfo({})).toBe(EMPTY_STATE.OBJECT);
  expect(PayLaterSelectors.getShareBannerDetails(undefined)).toBe(EMPTY_STATE.OBJECT);
  expect(PayLaterSelectors.getRnplUserStatus({})).toBe('');
  expect(PayLaterSelectors.getFaqs({})).toEqual([]);
});
