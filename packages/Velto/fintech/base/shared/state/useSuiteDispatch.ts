import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { useStore } from 'react-redux';
import type { SuiteState } from './SuiteState';

/** Sends actions, and functions of dispatch and the suite's state. */
export const useSuiteDispatch = (): Dispatch<SuiteState> =>
  useStore<SuiteState>().dispatch as Dispatch<SuiteState>;
