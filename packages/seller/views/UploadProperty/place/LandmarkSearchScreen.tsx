/*
 * Wires the shared search page to landmarks: typed text goes out as a request through the store,
 * and a chosen place is dispatched by way of `landmarkFound`. The page starts from the search text
 * that the store holds, and enhancedValidateAddress is its test for what it accepts.
 */
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PlaceSearchPage } from '../../shared/places/PlaceSearchPage';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { enhancedValidateAddress } from '../state/typedTexts';
import { fetchLandmarkData } from '../state/uploadPropertyActions';
import { uploadPropertyConstants } from '../state/uploadPropertyConstants';
import { getSearchLandmark } from '../state/uploadPropertySelectors';
import { landmarkFound } from './landmarkFound';

/** A place in the city by which others find the property. */
export const LandmarkSearchScreen = () => {
  const dispatch = useSellerDispatch();
  // The selector hook stands within the props, but it runs on every render and in the same order,
  // as hooks must. Don’t move it behind a condition.
  return (
    <PlaceSearchPage
      accepts={enhancedValidateAddress}
      onSelect={(place) => dispatch(landmarkFound(place))}
      placeholder={uploadPropertyConstants.LANDMARK_OR_NEARBY}
      search={(input) => createPromiseDispatch(fetchLandmarkData, dispatch, { params: { input } })}
      searchString={useSellerSelector(getSearchLandmark)}
      testID="landmarkSearch"
      title="Choose a landmark"
    />
  );
};
