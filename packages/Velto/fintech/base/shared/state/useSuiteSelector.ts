/*
 * Ties `useSelector` to the suite's state, so callers needn't annotate it.
 */
import { useSelector } from 'react-redux';
import type { SuiteState } from './SuiteState';

export const useSuiteSelector = useSelector.withTypes<SuiteState>();
