import type { Dispatchable } from '@tavreno/common/frame/state/epics';

/** What a capability asks for whenever the suite starts. */
export type StartupRequests = readonly (() => Dispatchable)[];
