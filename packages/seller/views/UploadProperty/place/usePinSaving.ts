/*
 * Saves a pin by asking for the regions near it and then watching the selected landmark in the
 * store. The answer is recognised by its coordinates, not by a promise, so the landmark must carry
 * exactly the point that was asked for.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { MapPoint } from '@tavreno/common/platform/mapTypes';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UploadRequests } from '../state/uploadPropertyActions';
import { getSelectedLandmark } from '../state/uploadPropertySelectors';

/** Asks what lies at a point. `onSaved` hears once it is known, and kept as the property’s place. */
export const usePinSaving = (onSaved: () => void) => {
  const dispatch = useSellerDispatch();
  const landmark = useSellerSelector(getSelectedLandmark);
  const [saved, setSaved] = useState<MapPoint>();
  const isAnswered =
    saved !== undefined && landmark.latitude === saved.latitude && landmark.longitude === saved.longitude;
  // A landmark marked as an error ends the waiting, but `onSaved` isn't called.
  const isKept = isAnswered && landmark.isError !== true;
  // The effect calls the newest `onSaved` without running again whenever that function changes.
  const finish = useEffectEvent(onSaved);
  useEffect(() => {
    if (isKept) finish();
  }, [isKept]);
  return {
    isSaving: saved !== undefined && !isAnswered,
    save: (coordinate: MapPoint): void => {
      setSaved(coordinate);
      const { latitude, longitude, isError } = landmark;
      // For a known point, `setSaved` alone makes `isKept` true, and the effect finishes without a
      // request.
      const isSame = latitude === coordinate.latitude && longitude === coordinate.longitude;
      // What lies there is known already.
      if (isSame && !isError) return;
      dispatch(UploadRequests.fetchNearMeRegions({ coordinate, isNewLocalityFlow: true }));
    },
  };
};
