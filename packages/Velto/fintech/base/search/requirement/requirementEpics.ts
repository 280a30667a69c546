/*
 * Answers the requirement actions with requests to the lead service and puts the results into the
 * requirement state. Preparing the form does the most: it fetches the saved record, stores it, and
 * builds a start for the form from that record, the recent search and the selected city. After a
 * post, the state takes over the body that was sent, not the answer.
 */
import { getCityByUuid } from '@tavreno/common/domain/cities/cityRecords';
import {
  setRequirmentGatheringInfo,
  updateLanguage,
  updateRgData,
} from '@tavreno/common/domain/places/requirmentGathering';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { headersWithAuthToken } from '../../shared/headersWithAuthToken';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { suiteRequest } from '../../shared/state/suiteRequest';
import {
  getLanguage,
  getRGData,
  getRMconnect,
  manageRgData,
  postRGData,
  postRMconnect,
} from './requirementActions';
import {
  readCallPreferences,
  readLanguages,
  readRequirement,
  REQUIREMENT_URLS,
  requirementBody,
} from './requirementApi';
import { type Requirement } from './requirementFilters';
import { RequirementSelectors } from './RequirementSelectors';

const { getPreviousRgDataToEdit, getRecentMappingServcies } = RequirementSelectors;

const fetchRequirement = suiteRequest({
  on: getRGData,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(REQUIREMENT_URLS.requirement, headersWithAuthToken(state)),
  done: (answer) => updateRgData({ ...readRequirement(answer) }),
  // What was known still holds.
  failed: (_error, _action, state) => updateRgData({ ...getPreviousRgDataToEdit(state) }),
});

/** Whoever has told nothing yet begins with their search. */
const startOf = (saved: Requirement, state: SuiteState): Requirement => {
  const start = getRecentMappingServcies(state, saved);
  const { uuid } = SelectedCitySelectors.getCurrentSelectedCity(state);
  // The selected city only fills a gap: a start that already has a city keeps it.
  return start.city_uuid || typeof uuid !== 'string' ? start : { ...start, city_uuid: uuid };
};

const prepareForm = suiteRequest({
  on: manageRgData,
  overlap: 'latest',
  // Clears the earlier start and the earlier failure before the request, so that a second attempt
  // does not begin with either.
  begin: () => setRequirmentGatheringInfo({ requiredFiltersData: null, hasFailed: false }),
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(REQUIREMENT_URLS.requirement, headersWithAuthToken(state)),
  done: (answer, _action, state) => {
    const saved = readRequirement(answer);
    // Kept apart from `saved`, because the form may start with more than the service holds, and
    // only the saved part goes to `updateRgData`.
    const requiredFiltersData = startOf(saved, state);
    const { serviceName: name, city_uuid: uuid } = requiredFiltersData;
    // The city falls back in two steps: the known record, else just its uuid, else an empty
    // object. With only a uuid, `useRequirementCity` looks for the name again later.
    return [
      updateRgData({ ...saved }),
      setRequirmentGatheringInfo({
        requiredFiltersData: { ...requiredFiltersData },
        service: { name },
        selectedCity: getCityByUuid(state.citySelect, requiredFiltersData, uuid) ?? (uuid ? { uuid } : {}),
      }),
    ];
  },
  failed: () => setRequirmentGatheringInfo({ hasFailed: true }),
});

const saveRequirement = suiteRequest({
  on: postRGData,
  overlap: 'first',
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(REQUIREMENT_URLS.requirement, requirementBody(payload), headersWithAuthToken(state)),
  // Takes what was posted, without the promise callbacks, so the state is up to date without
  // another fetch.
  done: (_answer, { payload }) => updateRgData({ ...requirementBody(payload) }),
});

const fetchLanguages = suiteRequest({
  on: getLanguage,
  overlap: 'first',
  begin: () => setRequirmentGatheringInfo({ hasLanguageFailed: false }),
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(REQUIREMENT_URLS.languages, headersWithAuthToken(state)),
  done: (answer) => {
    const languages = readLanguages(answer);
    // An empty list counts as a failure. `readLanguages` drops entries without an id or a name, so
    // an answer with nothing but such entries ends here as well.
    return languages.length
      ? updateLanguage(languages)
      : setRequirmentGatheringInfo({ hasLanguageFailed: true });
  },
  failed: () => setRequirmentGatheringInfo({ hasLanguageFailed: true }),
});

const fetchCallPreferences = suiteRequest({
  on: getRMconnect,
  overlap: 'latest',
  request: (_action, state, { ajax }) =>
    ajax.get<unknown>(REQUIREMENT_URLS.callPreferences, headersWithAuthToken(state)),
  // With nothing saved the reader gives undefined, and spreading that makes `connectRMData` an
  // empty object.
  done: (answer) => setRequirmentGatheringInfo({ connectRMData: { ...readCallPreferences(answer) } }),
});

const saveCallPreferences = suiteRequest({
  on: postRMconnect,
  overlap: 'first',
  request: ({ payload }, state, { ajax }) =>
    ajax.post<unknown>(
      REQUIREMENT_URLS.callPreferences,
      requirementBody(payload),
      headersWithAuthToken(state),
    ),
  // Stores the same fields that were sent; functions such as `resolve` do not belong in the state.
  done: (_answer, { payload }) =>
    setRequirmentGatheringInfo({ connectRMData: { ...requirementBody(payload) } }),
});

/**
 * The single epics are not exported, so a new one has to be added here to be reachable from
 * outside.
 */
export const requirementEpics: readonly AppEpic<SuiteState>[] = [
  fetchRequirement,
  prepareForm,
  saveRequirement,
  fetchLanguages,
  fetchCallPreferences,
  saveCallPreferences,
];
