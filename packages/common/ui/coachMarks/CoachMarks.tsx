import type { ReactNode } from 'react';
import { IntroBoxOverlay } from './IntroBoxOverlay';
import { IntroductionBoxProvider } from './IntroductionBoxProvider';
import { withIntroBoxCtx } from './IntroductionBoxContext';

const Overlay = withIntroBoxCtx(IntroBoxOverlay);

/** Stands around a bundle's screens, and draws the coach marks of their `CoachMark`s over them. */
export const CoachMarks = ({ children }: { children: ReactNode }) => (
  <IntroductionBoxProvider>
    {children}
    <Overlay />
  </IntroductionBoxProvider>
);
