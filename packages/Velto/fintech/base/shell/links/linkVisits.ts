import { createLinkVisits } from '@tavreno/common/frame/links/createLinkVisits';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import type { SuiteState } from '../../shared/state/SuiteState';

/** Links of the suite that take a while to open. */
export const linkVisits = createLinkVisits(() => getSuiteNavigator()?.getRootState()?.routes.at(-1)?.key);

export type LinkThunk<Result = void> = (dispatch: Dispatch<SuiteState>, getState: () => SuiteState) => Result;
