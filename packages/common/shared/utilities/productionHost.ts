import { buildConfig } from '../../platform/buildConfig';

/** Where a service lives for everybody: a tester's choice of hosts doesn't count. */
export const productionHost = (label: string): string => buildConfig.SERVICE_ORIGIN.replace('{label}', label);
