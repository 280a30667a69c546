/*
 * Turns places of differing shapes into map points, and picks the point where a map opens.
 * `getMapStart` tries the landmark, the sublocality, the centre of the outline, the locality and
 * the city in that order, and takes the first that `pointOfPlace` can read.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { MapPoint } from '@tavreno/common/platform/mapTypes';
import { numberIn, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { BasicDetailsSelectors } from '../state/BasicDetailsSelectors';
import { PropertyDetailsSelectors as Details } from '../state/PropertyDetailsSelectors';
import { getSelectedLandmark } from '../state/uploadPropertySelectors';

/** Where a place is that somebody has found. */
export const pointOfPlace = (place: AnswerFields | undefined): MapPoint | undefined => {
  // The pair is longitude first: [73.7868, 18.559] gives latitude 18.559.
  const [east, north] = Array.isArray(place?.lon_lat) ? (place.lon_lat as unknown[]) : [];
  // Named fields go before the pair, which fills in only for a missing one.
  const latitude = numberIn(place?.latitude ?? north);
  const longitude = numberIn(place?.longitude ?? east);
  return latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined;
};

/**
 * The last resort, so that a map always has a start.
 */
const NAGPUR: MapPoint = { latitude: 21.1458, longitude: 79.0882 };

/** Where a map begins: as near to the property as anybody knows. */
export const getMapStart = createSelector(
  [
    getSelectedLandmark,
    Details.getSublocalityPD,
    Details.getMapLocalityPD,
    Details.getLocality,
    BasicDetailsSelectors.getSearchCityBD,
  ],
  (landmark, part, outline, locality, city): MapPoint =>
    [landmark, part, { lon_lat: outline?.center }, locality, city && { ...city }]
      .map(pointOfPlace)
      .find((point) => point !== undefined) ?? NAGPUR,
);
