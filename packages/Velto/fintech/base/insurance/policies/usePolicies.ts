/*
 * Gives a component the stored policies, the state of their request and a way to ask again. The
 * request goes out on mounting and on each login, but not while nobody is logged in.
 */
import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { InsuranceActions } from '../InsuranceActions';
import { InsuranceSelectors } from '../InsuranceSelectors';
import type { Policy } from '../insuranceTypes';

export interface Policies {
  /** Those that hold first. */
  policies: readonly Policy[];
  /**
   * False for who is logged out, whose request may stay at `init`. For others `init` counts as
   * loading, since the effect asks only after the first render.
   */
  isLoading: boolean;
  hasFailed: boolean;
  load: () => void;
}

/**
 * Builds a new array at each call, hence `shallowEqual` in the hook: compared by reference, it
 * would look changed each time.
 */
const getHeldFirst = (state: SuiteState): readonly Policy[] => [
  ...InsuranceSelectors.geActivePoliciesData(state),
  ...InsuranceSelectors.geExpiredPoliciesData(state),
];

/** The policies of who is logged in, asked for anew whenever a page shows them first. */
export const usePolicies = (): Policies => {
  const { dispatch } = useStore<SuiteState>();
  const isLoggedIn = useSuiteSelector((state) => Boolean(UserSelectors.getIsLoggedIn(state)));
  const policies = useSuiteSelector(getHeldFirst, shallowEqual);
  const { status } = useSuiteSelector(InsuranceSelectors.getPoliciesRequest);
  const load = (): void => void dispatch(InsuranceActions.fetchInsurancePolicies());
  // Keeps `load`, which is new at each render, out of the effect's dependencies; listed there, it
  // would send a request after each render.
  const begin = useEffectEvent(load);
  useEffect(() => {
    if (isLoggedIn) begin();
  }, [isLoggedIn]);
  return {
    policies,
    isLoading: isLoggedIn && (status === 'init' || status === 'pending'),
    hasFailed: status === 'error',
    load,
  };
};
