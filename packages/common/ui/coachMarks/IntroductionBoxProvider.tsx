/*
 * Keeps in React state what the desk last showed, and offers it to the components below as a
 * context. The desk owns the queue and the targets, and calls `show` at each change; the render
 * that follows builds a new context, so its readers ask again. Code outside the tree reaches the
 * same desk through `IntroBoxRef`.
 */
import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import type { IntroBoxDesk, ShownIntroBox } from './createIntroBoxDesk';
import { createIntroBoxDesk } from './createIntroBoxDesk';
import { isInLowerHalf } from './introBoxGeometry';
import { IntroBoxRenderer } from './IntroBoxRenderer';
import type { IntroBoxContext } from './IntroductionBoxContext';
import { IntroductionBoxContext } from './IntroductionBoxContext';
import { ReferencesHandler } from './ReferencesHandler';

/** The provider's way in for whoever shows a coach mark. */
export type IntroductionBoxHandle = Pick<IntroBoxDesk, 'subscribe' | 'unsubscribe' | 'open' | 'close'>;

/**
 * Empty while no provider is mounted, so callers must reckon with `undefined`.
 */
export const IntroBoxRef = new ReferencesHandler<IntroductionBoxHandle>();

const drawIntroBox = ({ request, entry }: ShownIntroBox, ctx: IntroBoxContext): ReactNode =>
  request &&
  entry && (
    <IntroBoxRenderer
      boxName={entry}
      intoBoxCtx={ctx}
      introBoxViewStyle={request.introBoxViewStyle}
      pointerStyle={request.pointerStyle}
      targetBoxViewStyle={request.targetBoxViewStyle}
      onClose={ctx.close}
    >
      {request.content}
    </IntroBoxRenderer>
  );

/** Stands around the screens and an `IntroBoxOverlay`, which draws the coach marks over them. */
export const IntroductionBoxProvider = ({ children }: { children: ReactNode[] }) => {
  const [shown, show] = useState<ShownIntroBox>({});
  // Made once, so that its functions keep their identity. Targets have `subscribe` and
  // `unsubscribe` as effect dependencies: with new ones they would sign off at each change, and
  // lose their waiting requests.
  const [desk] = useState(() => createIntroBoxDesk(show));

  useEffect(() => {
    const { subscribe, unsubscribe, open, close, measureTarget } = desk;
    IntroBoxRef.setReference({ subscribe, unsubscribe, open, close });
    // A turned or resized window moves the target, so the current one is measured again.
    const resized = Dimensions.addEventListener('change', measureTarget);
    return () => {
      IntroBoxRef.freeMemory();
      resized.remove();
    };
  }, [desk]);

  const { targetLayout, windowLayout } = shown.entry ?? {};
  const context: IntroBoxContext = {
    isBoxOpen: () => shown.request !== undefined,
    isInitialized: () => shown.entry !== undefined,
    isClosing: () => shown.isClosing ?? false,
    isTargetInLowerHalf: () =>
      Boolean(targetLayout && windowLayout && isInLowerHalf(targetLayout, windowLayout)),
    onBackdropRef: desk.onBackdropRef,
    boxMeasured: desk.boxMeasured,
    // `context` may name itself here, as this runs only after it has been assigned.
    makeIntroBox: () => drawIntroBox(shown, context),
    open: desk.open,
    close: () => void desk.close(),
    subscribe: desk.subscribe,
    unsubscribe: desk.unsubscribe,
  };
  return <IntroductionBoxContext value={context}>{children}</IntroductionBoxContext>;
};
