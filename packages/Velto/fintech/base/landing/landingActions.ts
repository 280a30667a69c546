import type { LandingContent } from './landingContent';

/** What the page asks for. Paying, moving and the other services come with one answer. */
export const LandingRequestTypes = {
  services: 'FETCH_VELTO_SERVICES',
  articles: 'FETCH_VELTO_ARTICLES',
  faq: 'FETCH_VELTO_FAQ',
  stats: 'FETCH_VELTO_STATS',
  testimonials: 'FETCH_VELTO_TESTIMONIALS',
} as const;

export type LandingRequest = keyof typeof LandingRequestTypes;

export const getVeltoServices = () => ({ type: LandingRequestTypes.services });
export const getVeltoArticles = () => ({ type: LandingRequestTypes.articles });
export const getVeltoFaq = () => ({ type: LandingRequestTypes.faq });
export const getVeltoStats = () => ({ type: LandingRequestTypes.stats });
export const getVeltoTestimonials = () => ({ type: LandingRequestTypes.testimonials });

export const LANDING_REQUEST_FAILED = 'LANDING_REQUEST_FAILED';
export const landingRequestFailed = (payload: LandingRequest) => ({ type: LANDING_REQUEST_FAILED, payload });

export const LandingUpdateTypes = {
  tenantServices: 'UPDATE_TENANT_SERVICES',
  otherServices: 'UPDATE_OTHER_SERVICES',
  testimonials: 'UPDATE_TESTIMONIALS',
  articles: 'UPDATE_ARTICLES',
  faq: 'UPDATE_FAQ',
  stats: 'UPDATE_STATS',
} as const satisfies Record<keyof LandingContent, string>;

/** Carries the new content under the name of its list. */
export const updateLanding = <List extends keyof LandingContent>(
  list: List,
  content: LandingContent[List],
) => ({ type: LandingUpdateTypes[list], [list]: content });
