import { showModal } from '../../../shared/modalBox';
import { SVExitFeedback } from './SVExitFeedback';
import { SVExitIntent } from './SVExitIntent';

/** Nobody leaves the flow by a wrong press. */
export const askToLeave = (id: string, hasPhotos: boolean): void =>
  showModal({ renderedComponent: () => (hasPhotos ? <SVExitFeedback id={id} /> : <SVExitIntent />) });
