import { createAction, type ActionCreatorWithoutPayload } from '@reduxjs/toolkit';
import type { LandingContent } from './landingContent';

export const getVeltoServices = createAction('FETCH_VELTO_SERVICES');
export const getVeltoArticles = createAction('FETCH_VELTO_ARTICLES');
export const getVeltoFaq = createAction('FETCH_VELTO_FAQ');
export const getVeltoStats = createAction('FETCH_VELTO_STATS');
export const getVeltoTestimonials = createAction('FETCH_VELTO_TESTIMONIALS');

const asked = (ask: ActionCreatorWithoutPayload) => ({
  ask,
  failed: createAction<unknown>(`${ask.type}_FAILURE`),
});

/** What the page asks for. Moving in and the other services come with one answer. */
export const LANDING_REQUESTS = {
  services: asked(getVeltoServices),
  articles: asked(getVeltoArticles),
  faq: asked(getVeltoFaq),
  stats: asked(getVeltoStats),
  testimonials: asked(getVeltoTestimonials),
};

export type LandingRequest = keyof typeof LANDING_REQUESTS;

/** An update carries the new content under the name of its list, beside an empty payload. */
const updating = <List extends keyof LandingContent>(list: List, type: string) =>
  Object.assign((content: LandingContent[List]) => ({ type, payload: undefined, [list]: content }), { type });

export const landingUpdates = {
  tenantServices: updating('tenantServices', 'UPDATE_TENANT_SERVICES'),
  otherServices: updating('otherServices', 'UPDATE_OTHER_SERVICES'),
  testimonials: updating('testimonials', 'UPDATE_TESTIMONIALS'),
  articles: updating('articles', 'UPDATE_ARTICLES'),
  faq: updating('faq', 'UPDATE_FAQ'),
  stats: updating('stats', 'UPDATE_STATS'),
};
