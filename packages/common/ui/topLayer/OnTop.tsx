import type { ReactNode } from 'react';
import { use, useEffect, useId } from 'react';
import { TopLayerWays } from './TopLayer';

/**
 * Draws its children over everything of the bundle, also over a sheet or a box that is open. Without a `TopLayer`
 * around it they stay in their place.
 */
export const OnTop = ({ children }: { children: ReactNode }) => {
  const ways = use(TopLayerWays);
  const name = useId();
  useEffect(() => ways?.draw(name, children), [ways, name, children]);
  useEffect(() => () => ways?.draw(name, null), [ways, name]);
  return ways ? null : children;
};
