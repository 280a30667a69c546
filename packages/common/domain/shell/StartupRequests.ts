import type { Dispatchable } from '../../frame/state/epics';

/** What a capability asks for whenever the suite starts. */
export type StartupRequests = readonly (() => Dispatchable)[];
