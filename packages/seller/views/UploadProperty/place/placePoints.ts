import type { MapPoint } from '@tavreno/common/platform/mapTypes';
import { numberIn, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SellerState } from '../../shared/state/SellerState';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors as Details } from '../state/PropertyDetailsSelectors';
import { getSelectedLandmark } from '../state/uploadPropertySelectors';

/** Where a place is that somebody has found. */
export const pointOfPlace = (place: AnswerFields | undefined): MapPoint | undefined => {
  const [east, north] = Array.isArray(place?.lon_lat) ? (place.lon_lat as unknown[]) : [];
  const latitude = numberIn(place?.latitude ?? north);
  const longitude = numberIn(place?.longitude ?? east);
  return latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined;
};

const NAGPUR: MapPoint = { latitude: 21.1458, longitude: 79.0882 };

/** Where a map begins: as near to the property as anybody knows. */
export const getMapStart = (state: SellerState): MapPoint =>
  [
    getSelectedLandmark(state),
    Details.getSublocalityPD(state),
    { lon_lat: Details.getMapLocalityPD(state)?.center },
    Details.getLocality(state),
    BasicDetailsSelectors.getSearchCityBD(state),
  ]
    .map((place) => pointOfPlace(place as AnswerFields | undefined))
    .find((point) => point !== undefined) ?? NAGPUR;
