import type { ServiceOpeners } from '../shared/ServiceOpeners';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';

export const premiumOpeners: ServiceOpeners = [
  [
    veltoHooksConfig.TAVRENO_PREMIUM,
    ({ navigation, source }) => navigation?.navigate('TAVRENO_PREMIUM', { fromPage: source }),
  ],
];
