/*
 * Opens the protections' landing page for its hook, and does nothing without a navigation.
 */
import type { ServiceOpeners } from '../shared/ServiceOpeners';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';

export const insuranceOpeners: ServiceOpeners = [
  [veltoHooksConfig.TAVRENO_PROTECT, ({ navigation }) => navigation?.navigate('InsuranceLandingPage')],
];
