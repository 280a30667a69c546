import { createContext } from 'react';
import type { ReportedCountPillHandle } from './ReportedCountPill';

/** Gets hold of the pill on a card’s reports, to point it out. */
export const ReportPillContext = createContext<((pill: ReportedCountPillHandle | null) => void) | undefined>(
  undefined,
);
