import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { getHaversineDistance, RADIUS } from '../capture/svUtils';
import { SVSelector } from '../selfVerification';

/** The seller isn’t at the listing. Until both places are known, nobody says so. */
export const useIsAway = (): boolean =>
  useSellerSelector((state) => {
    const { latitude, longitude } = SVSelector.getStartCoordinates(state);
    const { coords } = SVSelector.getCurrentWatchPosition(state);
    if (latitude === undefined || longitude === undefined || !coords) return false;
    return getHaversineDistance(latitude, longitude, coords.latitude, coords.longitude) > RADIUS;
  });
