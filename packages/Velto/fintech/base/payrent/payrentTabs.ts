import type { PocTabRow } from './home/PocTabRow';

/** The pages beside the payments, in their order. A capability joins with a line. */
export const payrentTabs: readonly PocTabRow[] = [];
