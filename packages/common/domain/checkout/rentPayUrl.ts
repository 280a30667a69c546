import { getAPIEndPoint, getRentPayService } from '../../frame/network/serviceHosts';

/** The address of a path on the service that takes payments, in the environment that a tester may have chosen. */
export const rentPayUrl = (path: string): string =>
  getAPIEndPoint(getRentPayService(true), `castrel/${path}`);
