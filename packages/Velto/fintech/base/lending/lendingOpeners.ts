/*
 * Opens the home loan landing screen for the HOME_LOANS entry, when navigation is given.
 */
import type { ServiceOpeners } from '../shared/ServiceOpeners';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';

export const lendingOpeners: ServiceOpeners = [
  [veltoHooksConfig.HOME_LOANS, ({ navigation }) => navigation?.navigate('HOME_LOAN_LANDING_SCREEN')],
];
