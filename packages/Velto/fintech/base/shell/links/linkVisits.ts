import { createLinkVisits } from '@tavreno/common/frame/links/createLinkVisits';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { getNavigationRefV2 } from '../../shared/navigationRefs';
import type { SuiteState } from '../../shared/state/SuiteState';

/** Links of the suite that take a while to open. */
export const linkVisits = createLinkVisits(
  () => getNavigationRefV2().current?.getRootState()?.routes.at(-1)?.key,
);

export type LinkThunk<Result = void> = (dispatch: Dispatch<SuiteState>, getState: () => SuiteState) => Result;
