/*
 * Checks on a real store that a landmark stays when it has both coordinates and no error, and is
 * otherwise replaced by an empty object. No epics are given, so just the reducers act on the
 * dispatched actions.
 */
import { createBundleStore } from '@tavreno/common/frame/state/createBundleStore';
import { sellerSlices } from '../slices';
import { checkLandmarkIsValidOrNot } from './startPosting';
import { getSelectedLandmark } from './state/uploadPropertySelectors';
import { ALL_ACTIONS } from './state/uploadPropertyActions';

const place = { name: 'Metro station', latitude: 18.5 };

test.each([
  [{ ...place, longitude: 73.8 }, true],
  [place, false],
  [{ ...place, longitude: 73.8, isError: true }, false],
])('the landmark %j stays: %p', (landmark, stays) => {
  const { dispatch, getState } = createBundleStore({ slices: sellerSlices, epics: [] });
  dispatch(ALL_ACTIONS.saveSelectedLandmark(landmark));
  dispatch(checkLandmarkIsValidOrNot());
  expect(getSelectedLandmark(getState())).toEqual(stays ? landmark : {});
});
