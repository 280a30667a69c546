import type { ReactNode } from 'react';
import { showModal } from '../../shared/modalBox';

/** On the whole screen, in the place of what the modal box may have shown before. */
export const showKycPage = (renderedComponent: () => ReactNode): void =>
  showModal({ renderedComponent, showFullScreen: true });
