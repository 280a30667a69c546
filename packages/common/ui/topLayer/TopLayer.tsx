import type { ReactNode } from 'react';
import { Fragment, createContext, use, useEffect, useId, useState } from 'react';

type Drawn = ReadonlyMap<string, ReactNode>;

interface TopLayerWays {
  /** Puts something on top; `null` takes it away. */
  draw: (name: string, node: ReactNode) => void;
  /** A window has opened over the others. Answers with how to say that it has closed. */
  enterWindow: (name: string) => () => void;
}

/** Stays the same for as long as the layer lives. */
export const TopLayerWays = createContext<TopLayerWays | undefined>(undefined);

const TopLayerContent = createContext<{ drawn: Drawn; window?: string }>({ drawn: new Map() });

/** Whether a window lies over the screens. What opens by itself waits until none does. */
export const useIsWindowOpen = (): boolean => use(TopLayerContent).window !== undefined;

/** Where the layer's content is drawn while `window` is the last that opened; without a name, while none is open. */
const TopPlace = ({ window }: { window?: string }) => {
  const content = use(TopLayerContent);
  if (content.window !== window) return null;
  return [...content.drawn].map(([name, node]) => <Fragment key={name}>{node}</Fragment>);
};

/** Stands in every window: on a phone each lies over all that was there before it. */
export const WindowTop = () => {
  const ways = use(TopLayerWays);
  const name = useId();
  useEffect(() => ways?.enterWindow(name), [ways, name]);
  return <TopPlace window={name} />;
};

/** Stands around a bundle's screens and boxes. What they put in `OnTop` is drawn over all of them. */
export const TopLayer = ({ children }: { children: ReactNode }) => {
  const [drawn, setDrawn] = useState<Drawn>(new Map());
  const [windows, setWindows] = useState<readonly string[]>([]);
  const [ways] = useState<TopLayerWays>(() => ({
    draw: (name, node) =>
      setDrawn((before) => {
        if (before.get(name) === (node ?? undefined)) return before;
        const after = new Map(before);
        if (node === null) after.delete(name);
        else after.set(name, node);
        return after;
      }),
    enterWindow: (name) => {
      setWindows((open) => [...open, name]);
      return () => setWindows((open) => open.filter((other) => other !== name));
    },
  }));

  return (
    <TopLayerWays value={ways}>
      <TopLayerContent value={{ drawn, window: windows.at(-1) }}>
        {children}
        <TopPlace />
      </TopLayerContent>
    </TopLayerWays>
  );
};
