/*
 * Draws one step of the flow at a time, chosen from the place that useSVSteps keeps, the room plan
 * in the store and whether the current position is mocked. The outer component only turns the
 * route's params into props and a key; the inner one starts the verification when it mounts and
 * leaves it when it unmounts. The steps share a set of basic props and report back through
 * callbacks, which change the place and with it the next render.
 */
import { useEffect } from 'react';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { SVCamera } from '../camera/SVCamera';
import { leaveFlow } from '../exits/leaveFlow';
import { SVGallery } from '../gallery/SVGallery';
import { SVPhotoDetail } from '../gallery/SVPhotoDetail';
import { SVReview } from '../gallery/SVReview';
import { SVSuccess } from '../result/SVSuccess';
import { SVUpload } from '../result/SVUpload';
import { SV_SCREEN_MAPPER } from '../SV_SCREEN_MAPPER';
import { SVProgressSelectors, SVSelector } from '../selfVerification';
import { leaveVerification, startVerification } from '../selfVerificationActions';
import type { SelfVerificationRoutes } from '../selfVerificationRoutes';
import { SVEntry } from './SVEntry';
import { useSVPosition } from './useSVPosition';
import { useSVSteps } from './useSVSteps';

interface Verified {
  /** Of the listing. */
  id: string;
  service: string;
}

/**
 * After this upload status a retry leads to the gallery, where photos can be changed, instead of
 * sending the same ones again.
 */
const REFUSED = 400;

const Flow = ({ id, service, onNext }: Verified & { onNext: (next: Verified) => void }) => {
  const dispatch = useSellerDispatch();
  const uuid = useSellerSelector((state) => String(UserSelectors.getProfileUuid(state) ?? ''));
  const plan = useSellerSelector(SVSelector.getCameraConfig);
  // A position without the flag counts as a real one.
  const isMocked = useSellerSelector((state) => SVSelector.getCurrentWatchPosition(state).mocked === true);
  const { status } = useSellerSelector(SVProgressSelectors.getUpload);
  const position = useSVPosition();
  const steps = useSVSteps({ id, service });
  // Another id or service runs the clean-up before the new start, so the two stay paired.
  useEffect(() => {
    dispatch(startVerification({ id, service }));
    return () => void dispatch(leaveVerification());
  }, [dispatch, id, service]);

  const { step, photo } = steps;
  const props = { id, service, uuid, onUpdate: steps.goTo, onBack: steps.back };
  // This only covers the step: the place in useSVSteps stays as it was, so a real position brings
  // the same step back.
  if (isMocked && step !== SV_SCREEN_MAPPER.success)
    // No step can be seen beneath it that Back could lead to.
    return <SVUpload {...props} isLocationMocked onBack={steps.askToLeave} onRetry={position.lookAgain} />;

  // An index beyond the plan, as with an empty plan, gives undefined, and the camera steps then
  // draw nothing.
  const room = plan[steps.room];
  switch (step) {
    case SV_SCREEN_MAPPER.entry:
      return <SVEntry {...props} />;
    // Both camera steps look alike here; accept tells them apart by the step and goes on to
    // another room only from the first.
    case SV_SCREEN_MAPPER.camera:
    case SV_SCREEN_MAPPER.finalGalleryCamera:
      return (
        room && <SVCamera {...props} onAccept={steps.accept} positionFailure={position.failure} room={room} />
      );
    case SV_SCREEN_MAPPER.finalGallery:
      return <SVGallery {...props} lastRoom={steps.room} onChoose={steps.choose} />;
    case SV_SCREEN_MAPPER.finalGalleryAddPhoto:
      return (
        photo && (
          <SVPhotoDetail
            {...props}
            onRemove={steps.remove}
            onRetake={() => steps.goTo(SV_SCREEN_MAPPER.finalGalleryCamera)}
            photo={photo}
          />
        )
      );
    case SV_SCREEN_MAPPER.finalReview:
      return <SVReview {...props} onUpload={steps.send} />;
    case SV_SCREEN_MAPPER.upload:
      return (
        <SVUpload
          {...props}
          onRetry={status === REFUSED ? () => steps.goTo(SV_SCREEN_MAPPER.finalGallery) : steps.send}
        />
      );
    case SV_SCREEN_MAPPER.success:
      return <SVSuccess id={id} onFinish={leaveFlow} onNext={onNext} service={service} />;
  }
};

interface SelfVerificationScreenProps {
  route: { params?: Partial<SelfVerificationRoutes['SELF_VERIFICATION_FLOW']> };
}

/** A seller photographs the rooms of a listing where it lies. */
export const SelfVerificationScreen = ({
  route: { params: { id = '', service = '' } = {} },
}: SelfVerificationScreenProps) => {
  // New params change the key below, so the old Flow cleans up and a new one mounts at the entry
  // step.
  const navigation = useSellerNavigation();
  return (
    <Flow
      // The next listing begins without anything of this one.
      key={`${id}_${service}`}
      id={String(id)}
      onNext={(next) => navigation.setParams({ id: next.id, service: next.service })}
      service={service}
    />
  );
};
