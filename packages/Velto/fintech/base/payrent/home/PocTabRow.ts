import type { ComponentType } from 'react';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { PocTabRoute } from '../shared/payRentTabs';

/** What a capability gives the home of paying rent: a page beside the payments. */
export interface PocTabRow {
  readonly route: PocTabRoute;
  /** Called when the tab is first opened: the code of its module runs no earlier. */
  readonly getComponent: () => ComponentType;
  /** For whom it is there. By itself for everybody who is logged in. */
  readonly isShown?: (state: SuiteState) => boolean;
}
