import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { NATIVE_TO_RN_ROUTE_MAP } from './NATIVE_TO_RN_ROUTE_MAP';

/** The page that the host means. One that a newer host knows, and this suite doesn't, is the empty one. */
export const getScreenForNativeRoute = (hostName: string): keyof SuiteRoutes =>
  (Object.hasOwn(NATIVE_TO_RN_ROUTE_MAP, hostName) && NATIVE_TO_RN_ROUTE_MAP[hostName]) || 'EMPTY_VIEW';

export default getScreenForNativeRoute;
