import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import type { RequestStatus } from '@tavreno/common/shared/constants/requestStates';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import type { LandingRequest } from './landingActions';
import type { LandingContent, VeltoService } from './landingContent';
import type { VeltoLandingState } from './veltoLanding';

interface State {
  readonly veltoLanding?: VeltoLandingState;
  readonly globalLoaders?: { readonly pocFullScreenLoader?: boolean };
}

const getFilteredTenantServices = ({ veltoLanding }: State): readonly VeltoService[] =>
  veltoLanding?.tenantServices ?? EMPTY_STATE.ARRAY;

export const VeltoLandingSelector = {
  getFilteredTenantServices,
  getPlServiceInfo: (state: State): Partial<VeltoService> =>
    getFilteredTenantServices(state).find(({ id }) => id === veltoHooksConfig.PERSONAL_LOAN) ??
    EMPTY_STATE.OBJECT,
  getVeltoFaqList: ({ veltoLanding }: State) => veltoLanding?.faq,
  getInstantLoanServices: ({ veltoLanding }: State): readonly VeltoService[] =>
    veltoLanding?.instantLoanServices ?? EMPTY_STATE.ARRAY,
  getInstantLoanServicesLoader: ({ veltoLanding }: State) => veltoLanding?.loaders.instantLoanServices,
  getIsLoading: ({ globalLoaders }: State) => globalLoaders?.pocFullScreenLoader,
};

export const getShowPlTag = ({ veltoLanding }: State): boolean => veltoLanding?.showPlTag ?? true;

export const getContent =
  <List extends keyof LandingContent>(list: List) =>
  ({ veltoLanding }: State): LandingContent[List] | undefined =>
    veltoLanding?.[list];

export const getRequestStatus =
  (request: LandingRequest) =>
  ({ veltoLanding }: State): RequestStatus =>
    veltoLanding?.requests[request] ?? 'init';
