/*
 * Works as the flow's state machine: one local value holds the step, the room and the photo, while
 * the plan and the state of the upload come from the store. The steps call the returned functions,
 * which change that value and, where photos change, dispatch a new plan. A photo in the place
 * means that the camera replaces it instead of adding one.
 */
import { useState } from 'react';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { askToLeave } from '../exits/askToLeave';
import { leaveFlow } from '../exits/leaveFlow';
import { SV_SCREEN_MAPPER, type SVStep } from '../SV_SCREEN_MAPPER';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import { setCameraConfig, uploadVerification, type SVPhoto } from '../selfVerificationActions';
import { photosOf, updateConfigPhotosData, withoutPhoto } from '../svRoomPlan';

interface Place {
  step: SVStep;
  /** The place of the room that the step is about … */
  room: number;
  /** … and a photo of it, if it’s about one. */
  photo?: SVPhoto;
}

const {
  entry,
  camera,
  finalGallery,
  finalGalleryCamera,
  finalGalleryAddPhoto,
  finalReview,
  upload,
  success,
} = SV_SCREEN_MAPPER;

/** Where the seller is in the flow, and which step follows which. */
export const useSVSteps = ({ id, service }: { id: string; service: string }) => {
  const dispatch = useSellerDispatch();
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  const { isRunning: isUploading } = useSellerSelector(SVProgressSelectors.getUpload);
  const [place, setPlace] = useState<Place>({ step: entry, room: 0 });
  const { step, room, photo } = place;
  const hasPhotos = photosOf(plan).length > 0;

  // Room and photo are kept. As it builds on the latest place, it may follow choose in the same
  // press without undoing it.
  const goTo = (next: SVStep): void => setPlace((before) => ({ ...before, step: next }));

  const ask = (): void => askToLeave(id, hasPhotos);
  const back = (): void => {
    // The Record type demands a way back for each step, so a new step without one doesn't compile.
    const ways: Record<SVStep, () => void> = {
      [entry]: ask,
      // With photos the gallery is the way back, though the camera was opened from the entry step.
      [camera]: () => goTo(hasPhotos ? finalGallery : entry),
      [finalGallery]: ask,
      // A photo in the place means a retake, so back returns to that photo, which is still in the
      // plan.
      [finalGalleryCamera]: () => goTo(photo ? finalGalleryAddPhoto : finalGallery),
      [finalGalleryAddPhoto]: () => goTo(finalGallery),
      [finalReview]: () => goTo(finalGallery),
      // A running upload isn't left without asking; after a failed one the review is a step back.
      [upload]: () => (isUploading ? ask() : goTo(finalReview)),
      [success]: leaveFlow,
    };
    ways[step]();
  };

  /** A photo of the room is good: on to the next one, or back to where the camera was opened. */
  const accept = (taken: SVPhoto): void => {
    // On a retake the old photo goes only now, once its successor is accepted.
    const kept = photo ? withoutPhoto(plan, photo) : plan;
    const next = updateConfigPhotosData(kept, room, taken);
    dispatch(setCameraConfig(next));
    // Looks in next, as plan is still the one from before this photo. If the first two of three
    // required rooms have photos, open is 2 and the camera goes on there; if none is missing it's
    // -1 and the gallery follows. Both ways drop the photo from the place.
    const open = next.findIndex(({ photos, isRequired }) => isRequired && photos.length === 0);
    const goesOn = step === camera && open >= 0;
    if (goesOn) setPlace({ step: camera, room: open });
    else setPlace({ step: finalGallery, room: step === camera ? 0 : room });
  };

  return {
    ...place,
    goTo,
    back,
    askToLeave: ask,
    accept,
    // Without a photo the earlier one is cleared, so the camera adds instead of replacing.
    choose: (chosen: number, one?: SVPhoto): void =>
      setPlace((before) => ({ ...before, room: chosen, photo: one })),
    remove: (): void => {
      if (photo) dispatch(setCameraConfig(withoutPhoto(plan, photo)));
      setPlace({ step: finalGallery, room });
    },
    /** Sends what isn’t up yet. */
    send: (): void => {
      dispatch(uploadVerification({ id, service }));
      goTo(upload);
    },
  };
};
