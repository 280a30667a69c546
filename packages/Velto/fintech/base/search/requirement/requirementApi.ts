/*
 * Turns answers of the lead service into the shapes that the form and the call preferences use,
 * and turns a dispatched payload into a body to post. Every reader takes an unknown answer, looks
 * under its `data` and leaves out what does not fit. The epics fetch from the addresses below and
 * hand the answers to these readers.
 */
import { getServiceUrl } from '@tavreno/common/frame/network/serviceHosts';
import { fieldsOf, numberOf, recordsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { freshFilters } from '@tavreno/common/domain/search/getFilterConfig';
import { filterParamsToPopulate, isTpRequirementFlow, type Requirement } from './requirementFilters';
import type { Language, PreferredTime, RmPreferences } from './requirementGatheringConfig';

export const REQUIREMENT_URLS = {
  requirement: getServiceUrl('leads', 'seeker-requirement', 'v0'),
  callPreferences: getServiceUrl('leads', 'seeker-requirement/call-preferences', 'v0'),
  languages: getServiceUrl('leads', 'seeker-requirement/languages', 'v0'),
};

/** Without what a promise or a page of results has added. */
export const requirementBody = (payload: object): object => {
  // The epics use the result both as the body to post and as what goes to the state, so the
  // promise callbacks must reach neither.
  const { resolve: _resolve, reject: _reject, secondaryKeys: _page, ...record } = fieldsOf(payload);
  return record;
};

/** Empty when nothing was saved. */
export const readRequirement = (answer: unknown): Requirement => {
  const saved = fieldsOf(fieldsOf(answer).data);
  const serviceName = textOf(saved.serviceName);
  // A service that is not in REQUIREMENT_SERVICES counts as nothing saved, whatever else the
  // answer holds.
  if (!isTpRequirementFlow(serviceName)) return {};
  const { secondaryKeys: _page, ...initial } = freshFilters(serviceName);
  // Only an explicit false turns `whatsApp` off; a missing value counts as yes.
  return { ...filterParamsToPopulate(initial, saved).filterData, whatsApp: saved.whatsApp !== false };
};

const readTime = (time: unknown): PreferredTime[] => {
  const { startTime, endTime } = fieldsOf(time);
  // A list, so that `flatMap` drops a time without a start. A start of "09:00" without an end is
  // kept with `endTime` null.
  return textOf(startTime) ? [{ startTime: textOf(startTime), endTime: textOf(endTime) || null }] : [];
};

/** Of an answer that lists what was saved; nothing when nothing was. */
export const readCallPreferences = (answer: unknown): RmPreferences | undefined => {
  const [first] = recordsOf(fieldsOf(answer).data);
  if (isEmpty(first)) return undefined;
  const { preferredDays, preferredTimes, language, alternateNumber, orderId, userId } = fieldsOf(first);
  const wordOf = (value: unknown): string => (typeof value === 'number' ? String(value) : textOf(value));
  // Days below 1 are dropped, so [0, 1, 7] becomes [1, 7].
  return {
    preferredDays: Array.isArray(preferredDays) ? preferredDays.map(numberOf).filter((day) => day > 0) : [],
    preferredTimes: Array.isArray(preferredTimes) ? preferredTimes.flatMap(readTime) : [],
    language: numberOf(language),
    alternateNumber: wordOf(alternateNumber),
    orderId: wordOf(orderId),
    userId: wordOf(userId),
  };
};

/**
 * An id of 0 is dropped too, since 0 stands for no choice in the preferences.
 */
export const readLanguages = (answer: unknown): Language[] =>
  recordsOf(fieldsOf(answer).data).flatMap(({ id, displayName }) =>
    numberOf(id) && textOf(displayName) ? [{ id: numberOf(id), displayName: textOf(displayName) }] : [],
  );
