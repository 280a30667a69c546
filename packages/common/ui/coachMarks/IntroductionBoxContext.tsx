import type { ComponentType, ReactNode } from 'react';
import { createContext, use } from 'react';
import type { BackSplashDropHandle } from './BackSplashDrop';
import type { IntroBoxRequest } from './createIntroBoxDesk';
import type { Size } from './introBoxGeometry';
import type { IntroBoxTarget } from './introBoxRegistry';

/** A new one whenever an answer changes. */
export interface IntroBoxContext {
  isBoxOpen: () => boolean;
  /** The target is measured. */
  isInitialized: () => boolean;
  isClosing: () => boolean;
  isTargetInLowerHalf: () => boolean;
  onBackdropRef: (backdrop: BackSplashDropHandle | null) => void;
  boxMeasured: (name: string, size: Size) => void;
  makeIntroBox: () => ReactNode;
  /** False when there is no such target. */
  open: (request: IntroBoxRequest) => boolean;
  close: () => void;
  subscribe: (target: IntroBoxTarget) => void;
  unsubscribe: (target: IntroBoxTarget) => void;
}

export const IntroductionBoxContext = createContext<IntroBoxContext | undefined>(undefined);

/** Hands a component the coach marks of the provider around it, as `ctx`. Without a provider it draws nothing. */
export const withIntroBoxCtx = <Props extends { ctx: IntroBoxContext }>(Component: ComponentType<Props>) => {
  const WithCtx = (props: Omit<Props, 'ctx'>) => {
    const ctx = use(IntroductionBoxContext);
    return ctx ? <Component {...({ ...props, ctx } as Props)} /> : null;
  };
  WithCtx.displayName = `withIntroBoxCtx(${Component.displayName ?? Component.name})`;
  return WithCtx;
};
