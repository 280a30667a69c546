import { Fragment, type ReactNode } from 'react';
import { useOverlayKey } from './overlays';

/** What lies over the screens, and gives way to a link. */
export const OverScreens = ({ children }: { children: ReactNode }) => (
  <Fragment key={useOverlayKey()}>{children}</Fragment>
);
