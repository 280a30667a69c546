/*
 * Pairs the pay-rent hook with an opener that does nothing without a navigation object.
 */
import type { ServiceOpeners } from '../../shared/ServiceOpeners';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';

export const payrentOpeners: ServiceOpeners = [
  [veltoHooksConfig.PAY_RENT, ({ navigation }) => navigation?.navigate('PAY_ON_CREDIT_V2')],
];
