/*
 * Reads the landing page's part of the suite's state. The selectors grouped in
 * VeltoLandingSelector bear a state that lacks the slice, while the ones after them need it whole
 * and throw without it. Missing lists come back as a shared empty constant, so a component doesn't
 * render again for a fresh array.
 */
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { PartialSuiteState, SuiteState } from '../shared/state/SuiteState';
import { veltoHooksConfig } from '../shared/veltoHooksConfig';
import type { LandingRequest } from './landingActions';
import type { LandingContent, VeltoService } from './landingContent';

const getFilteredTenantServices = (state: PartialSuiteState): readonly VeltoService[] =>
  state?.veltoLanding?.tenantServices ?? EMPTY_STATE.ARRAY;

export const VeltoLandingSelector = {
  getFilteredTenantServices,
  // Without that service the result is an empty object, so each field must be treated as possibly
  // absent.
  getPlServiceInfo: (state: PartialSuiteState): Partial<VeltoService> =>
    getFilteredTenantServices(state).find(({ id }) => id === veltoHooksConfig.PERSONAL_LOAN) ??
    EMPTY_STATE.OBJECT,
  getVeltoFaqList: (state: PartialSuiteState) => state?.veltoLanding?.faq,
  getInstantLoanServices: (state: PartialSuiteState): readonly VeltoService[] =>
    state?.veltoLanding?.instantLoanServices ?? EMPTY_STATE.ARRAY,
  getInstantLoanServicesLoader: (state: PartialSuiteState) =>
    state?.veltoLanding?.loaders?.instantLoanServices,
  getIsLoading: (state: PartialSuiteState) => state?.globalLoaders?.pocFullScreenLoader,
};

export const getShowPlTag = ({ veltoLanding }: SuiteState): boolean => veltoLanding.showPlTag;

/**
 * Takes the list's name first and gives back the selector: getContent('faq') reads the questions
 * only.
 */
export const getContent =
  <List extends keyof LandingContent>(list: List) =>
  ({ veltoLanding }: SuiteState): LandingContent[List] =>
    veltoLanding[list];

export const getRequestStatus =
  (request: LandingRequest) =>
  ({ veltoLanding }: SuiteState) =>
    veltoLanding.requests[request].status;

/** Nothing is there, and nothing is on its way. */
export const getHasAllFailed = ({ veltoLanding, veltoSpotlights }: SuiteState): boolean => {
  // Both tests must hold. If every request fails after an earlier success, the old lists are still
  // there and the page keeps showing them; one pending request is also enough for false.
  const { requests, tenantServices, otherServices, testimonials, articles, faq, stats } = veltoLanding;
  return (
    [...Object.values(requests), veltoSpotlights.requests.spotlights].every(
      ({ status }) => status === 'error',
    ) &&
    [tenantServices, otherServices, testimonials, articles, faq, stats, veltoSpotlights.spotlights].every(
      isEmpty,
    )
  );
};
