import { createOverlays } from '@tavreno/common/frame/navigation/createOverlays';
import { hideModal } from './modalBox';

/** What lies over the seller app’s screens. */
export const overlays = createOverlays(hideModal);
