/*
 * Answers the pinning actions with requests to the back end, and turns the answers into further
 * actions or into calls of the callback that came with the action. Recommended projects and a
 * found project go through the same step, which fetches a project's units and parses both into one
 * `PinningProject`. Creating a pinning takes the project from the store and not from its action,
 * so the project must have been selected before. Its outcome also decides whether the usage is
 * counted again.
 */
import { catchError, forkJoin, map, of, switchMap, timeout, type Observable } from 'rxjs';
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import type { EpicDependencies } from '@tavreno/common/frame/state/epics';
import { phoneOS } from '@tavreno/common/platform/platform';
import {
  fieldsOf,
  numberIn,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { BrokerPackagesSelectors } from '../../packages/broker/brokerPackages';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { fetchBrokerVisibilityData } from '../../packages/packageActions';
import { hideLoader, showLoader } from '../../shared/generalActions';
import { loginCookie } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import type { SellerState } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { normalizeStatusCounts } from './normalizeStatusCounts';
import { npPinningsEpic, pinningsIn, pinningsPage } from './npPinnings';
import { parsePinningProject } from './parsePinningProject';
import {
  createNpPinningSlot,
  fetchRecommendedProjects,
  getNpPinningSlotDetails,
  getNpPinningUsageCount,
  getPinningStatusWiseCount,
  readPinningProject,
  recommendedProjectsFailed,
  requestNewProject,
  searchPinningProjects,
  setHasLatestPinning,
  setNpPinningUsageCount,
  setPinningStatusWiseCount,
  setRecommendedProjectsForPinning,
  setSelectedNpPinningCity,
  setSelectedNpPinningLocality,
} from './pinningActions';
import { buildPinningSlotBody, buildProjectRequestBody } from './pinningBodies';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningProject } from './PinningProject';
import { pinningUrls } from './pinningUrls';

const { NO_RECOMMENDATIONS, PINNING_UNCLEAR } = PINNING_TEXTS;
/**
 * Each recommended project brings a units request of its own, and these run side by side, so a
 * higher number here also means more requests at once.
 */
const RECOMMENDED = 6;
const TYPING_PAUSE = 300;
/** The units of one project don’t keep all the others waiting. */
const UNITS_PATIENCE = 12_000;

const latestPinning = sellerRequest({
  on: getNpPinningSlotDetails,
  overlap: 'latest',
  request: ({ payload }, state, { ajax }) => ajax.get(pinningsPage(payload), loginCookie(state)),
  done: (answer, _action, state) => {
    // The broker was faster.
    if (NPPinningSelector.hasSelectedPreferredLocation(state)) return undefined;
    const { boundingBoxName, boundingBoxUUID, localityName, localityUUID } = fieldsOf(pinningsIn(answer)[0]);
    // Without a city uuid in the first pinning, only the flag is dispatched, and no city or
    // locality is put forward.
    if (!textOf(boundingBoxUUID)) return setHasLatestPinning(false);
    return [
      setSelectedNpPinningCity({ name: textOf(boundingBoxName), uuid: textOf(boundingBoxUUID) }),
      setSelectedNpPinningLocality({ name: textOf(localityName), uuid: textOf(localityUUID) }),
      setHasLatestPinning(true),
    ];
  },
});

const statusCounts = sellerRequest({
  on: getPinningStatusWiseCount,
  overlap: 'latest',
  request: ({ payload: { opportunityId } }, state, { ajax }) =>
    ajax.get(
      pinningUrls.pinningStatusCounts() + queryOf({ opportunity_id: opportunityId }),
      loginCookie(state),
    ),
  done: (answer) => setPinningStatusWiseCount(normalizeStatusCounts(fieldsOf(answer).data)),
});

const usage = sellerRequest({
  on: getNpPinningUsageCount,
  overlap: 'latest',
  request: (_action, state, { ajax }) => ajax.get(pinningUrls.pinningUsage(), loginCookie(state)),
  done: (answer) => {
    const { npPinningCap, totalNpPinningSlots } = fieldsOf(fieldsOf(answer).data);
    return setNpPinningUsageCount({
      npPinningCap: numberIn(npPinningCap),
      totalNpPinningSlots: numberIn(totalNpPinningSlots),
    });
  },
});

/** A project whose units can’t be had is offered without them. */
const withUnits = (
  project: AnswerFields,
  isRecommended: boolean,
  state: SellerState,
  { ajax }: Pick<EpicDependencies, 'ajax'>,
): Observable<PinningProject> => {
  // The id may be a number or text, and the URL takes both.
  const id = typeof project.id === 'number' ? project.id : textOf(project.id);
  const url = pinningUrls.getNPPinningConfigData(id) + queryOf({ source: phoneOS() });
  // The order matters. `timeout` stands before `catchError`, so units that take 13 seconds end
  // like a failed request, as an empty list. Parsing comes after it, so an error thrown by the
  // parser is not mistaken for missing units but goes on to the caller.
  return ajax.get<unknown>(url, loginCookie(state)).pipe(
    timeout(UNITS_PATIENCE),
    map(({ response }) => response),
    catchError(() => of([])),
    map((configs) => parsePinningProject(project, configs, isRecommended)),
  );
};

const recommendations = sellerRequest({
  on: fetchRecommendedProjects,
  overlap: 'latest',
  // `dependencies` is kept whole because `withUnits` needs `ajax` again for each project.
  request: ({ payload: { polygonUuid } }, state, dependencies) => {
    const query = queryOf({ results_per_page: RECOMMENDED, polygon_uuid: polygonUuid });
    return dependencies.ajax
      .get<unknown>(pinningUrls.getProjectRecommendations() + query, loginCookie(state))
      .pipe(
        switchMap(({ response }) => {
          const projects = recordsOf(fieldsOf(response).data).filter((project) => !isEmpty(project));
          // `forkJoin` emits once, when the last project has its units, and keeps the order of the
          // list. For an empty array it would complete without emitting, and no answer would reach
          // `done`, so an empty list is emitted instead. As `withUnits` turns a failed units
          // request into an empty list, one such failure doesn't cost the other projects.
          return projects.length
            ? forkJoin(projects.map((project) => withUnits(project, true, state, dependencies)))
            : of([]);
        }),
        map((response) => ({ response })),
      );
  },
  // No projects is still an answer: the empty list is dispatched together with a toast, while
  // `recommendedProjectsFailed` is kept for requests that fail.
  done: (projects) => [
    setRecommendedProjectsForPinning(projects),
    ...(projects.length ? [] : [showNewToast(NO_RECOMMENDATIONS)]),
  ],
  failed: () => recommendedProjectsFailed(),
});

const search = sellerRequest({
  on: searchPinningProjects,
  overlap: 'latest',
  debounce: TYPING_PAUSE,
  resumes: false,
  request: ({ payload: { query, cityUuid } }, state, { ajax }) =>
    ajax.get(
      pinningUrls.searchProjects() + queryOf({ query, city_uuid: cityUuid || undefined }),
      loginCookie(state),
    ),
  // Records without a uuid are dropped: of three hits, one of them without it, two are handed on.
  answer: (answer) => recordsOf(fieldsOf(answer).data).filter(({ uuid }) => textOf(uuid) !== ''),
});

const foundProject = sellerRequest({
  on: readPinningProject,
  overlap: 'latest',
  resumes: false,
  begin: () => showLoader(),
  // `withUnits` emits the bare project, so it is wrapped to look like an ajax answer, with the
  // result under `response`.
  request: ({ payload: { project } }, state, dependencies) =>
    withUnits(project, false, state, dependencies).pipe(map((response) => ({ response }))),
  ended: () => hideLoader(),
});

/** How many pinnings are left, once one may have been spent. */
const countAgain = () => [fetchBrokerVisibilityData(), getNpPinningUsageCount()];

const creation = sellerRequest({
  on: createNpPinningSlot,
  // Each one is paid for.
  overlap: 'first',
  once: true,
  begin: () => showLoader(),
  request: ({ payload }, state, { ajax }) => {
    const project = NPPinningSelector.getSelectedProjectDetails(state);
    // The project comes from the store, and without one there is nothing to post.
    if (!project) return undefined;
    // The payload still holds `onSubmit`, but the builder picks its fields by name, so the
    // callback doesn't get into the body.
    const body = buildPinningSlotBody(payload, project, {
      profileUuid: UserSelectors.getProfileUuid(state) ?? '',
      opportunityId: BrokerPackagesSelectors.getCurrentOpportunityId(state),
    });
    const url = `${pinningUrls.createNpPinningSlot()}/${queryOf({ source: phoneOS() })}`;
    return ajax.post(url, body, loginCookie(state));
  },
  done: (answer, { payload: { onSubmit } }) => {
    const header = textOf(fieldsOf(fieldsOf(answer).data).msg);
    // The message decides, not the mere arrival of an answer: without `data.msg` the broker reads
    // the unclear text with a false status. The usage is counted again in both cases, since a
    // pinning may have been made.
    onSubmit({ header: header || PINNING_UNCLEAR, subHeader: '', status: header !== '' });
    return countAgain();
  },
  failed: ({ response }, { payload: { onSubmit } }) => {
    const header = textOf(fieldsOf(fieldsOf(response).error).msg);
    onSubmit({ header: header || PINNING_UNCLEAR, subHeader: '', status: false });
    // A message means that the back end has refused, so the counts still hold. Without one, as
    // when the connection breaks, the pinning may have been made all the same, so they are fetched
    // again.
    return header ? undefined : countAgain();
  },
  ended: () => hideLoader(),
});

const projectRequest = sellerRequest({
  on: requestNewProject,
  overlap: 'first',
  once: true,
  request: ({ payload: { form } }, state, { ajax }) => {
    const { getProfileUuid, getUserPhoneNos } = UserSelectors;
    // The form comes with the action, the broker's profile and phone from the store.
    const body = buildProjectRequestBody(form, getProfileUuid(state) ?? '', getUserPhoneNos(state));
    return ajax.post(pinningUrls.requestProject(), body, loginCookie(state));
  },
});

/** Projects that brokers put first: what they have pinned, and what they can pin. */
export const npPinningEpic = [
  npPinningsEpic,
  latestPinning,
  statusCounts,
  usage,
  recommendations,
  search,
  foundProject,
  creation,
  projectRequest,
];
