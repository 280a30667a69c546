import type { ReactNode } from 'react';
import { createContext, use, useEffect, useId, useState } from 'react';

type Names = readonly string[];

/** The sheets that lie over the ground, the newest last. */
const SheetsAbove = createContext<Names>([]);
/** Stays the same for as long as the ground lives. Answers with how to leave again. */
const EnterGround = createContext<((name: string) => () => void) | undefined>(undefined);

/** Stands around a content and the sheets that may come to lie over it, in the same view. */
export const SheetGround = ({ children }: { children: ReactNode }) => {
  const [sheets, setSheets] = useState<Names>([]);
  const [enter] = useState(() => (name: string) => {
    setSheets((open) => [...open, name]);
    return () => setSheets((open) => open.filter((other) => other !== name));
  });
  return (
    <EnterGround value={enter}>
      <SheetsAbove value={sheets}>{children}</SheetsAbove>
    </EnterGround>
  );
};

/** Whether a sheet lies over this part of a ground. A screen reader must not get there then. */
export const useIsUnderSheet = (): boolean => use(SheetsAbove).length > 0;

/** For a sheet in the page: it lies over its ground. Answers whether a newer one lies over it. */
export const useOverGround = (isInPage: boolean): boolean => {
  const name = useId();
  const enter = use(EnterGround);
  const sheets = use(SheetsAbove);
  useEffect(() => (isInPage ? enter?.(name) : undefined), [isInPage, enter, name]);
  return sheets.includes(name) && sheets.at(-1) !== name;
};
