import { insuranceOpeners } from './insurance/insuranceOpeners';
import { lendingOpeners } from './lending/lendingOpeners';
import { payrentOpeners } from './payrent/navigator/payrentOpeners';
import { premiumOpeners } from './premium/premiumOpeners';
import type { ServiceOpeners } from './shared/ServiceOpeners';

const openers: ServiceOpeners = [
  ...payrentOpeners,
  ...insuranceOpeners,
  ...lendingOpeners,
  ...premiumOpeners,
];

/** The services that have a screen in the suite. All others open their web page. */
export const SERVICE_OPENERS = new Map(openers);
