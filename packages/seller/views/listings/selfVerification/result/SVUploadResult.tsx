/*
 * Picks the view for the state of an upload. A 400 or a mocked location leads to the failure view;
 * everything else, a 200 and no verdict included, goes to the progress view, which reports success
 * itself.
 */
import type { SVStepProps } from '../SVStepProps';
import { SVUploadFailure } from './SVUploadFailure';
import { SVUploadProgress } from './SVUploadProgress';

interface SVUploadResultProps extends Pick<SVStepProps, 'id' | 'uuid' | 'service' | 'onUpdate'> {
  /** The verdict, once there is one. */
  status?: number | '';
  onRetry: () => void;
  /**
   * Outranks the verdict: while it is true the progress view isn't mounted, so not even a 200 can
   * call `onUpdate`.
   */
  isLocationMocked?: boolean;
}

const REFUSED = 400;

export const SVUploadResult = ({
  status = '',
  onRetry,
  id,
  onUpdate,
  uuid,
  service,
  isLocationMocked = false,
}: SVUploadResultProps) =>
  status === REFUSED || isLocationMocked ? (
    <SVUploadFailure
      id={id}
      isLocationMocked={isLocationMocked}
      onRetry={onRetry}
      service={service}
      uuid={uuid}
    />
  ) : (
    <SVUploadProgress id={id} onRetry={onRetry} onUpdate={onUpdate} uuid={uuid} />
  );
