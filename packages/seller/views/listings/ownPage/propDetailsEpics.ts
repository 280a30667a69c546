/*
 * Fetches a listing or a project for its seller's page and turns the answer into the actions that
 * fill the propDetails state. The two requests share their key and their failure, and differ in
 * address and in how the answer is read.
 */
import { queryOf } from '@tavreno/common/domain/places/placeUrls';
import { fieldsOf, numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { loginHeader } from '../../shared/loginHeader';
import { sellerRequest } from '../../shared/state/sellerRequest';
import { initFetchPropertyDetails } from '../listingActions';
import { listingKey } from '../listingKeys';
import { listingUrls } from '../listingUrls';
import {
  fetchNewProjectDetails,
  propertyDetailsCame,
  propertyDetailsFailed,
  type PagePlace,
} from './ownPageActions';
import { readDetails } from './readDetails';

/**
 * The number alone would mix up a home and a commercial listing that share it.
 */
const keyOf = ({ payload: { id, type, isCommercial } }: { payload: PagePlace }): string =>
  `${listingKey(type, isCommercial)}/${id}`;
/**
 * Takes just the three fields that name a page, so extras such as source don't travel on into the
 * result.
 */
const placeOf = ({ id, type, isCommercial }: PagePlace): PagePlace => ({ id, type, isCommercial });

/** The back end knows no such number, or not as this seller’s. */
const failed = ({ status }: { status?: number }, { payload }: { payload: PagePlace }) =>
  propertyDetailsFailed({ ...placeOf(payload), isGone: status === 404 });

const detailsEpic = sellerRequest({
  on: initFetchPropertyDetails,
  overlap: 'latest',
  key: keyOf,
  request: ({ payload: { id, type: service, isCommercial } }, state, { ajax }) =>
    ajax.get(listingUrls.listingDetails({ id, service, isCommercial }), loginHeader(state)),
  // The sector that the details tell replaces the asked one. A link that asked without a sector
  // thus has its commercial record stored under the commercial key, where getPropertyObject looks
  // second.
  done: (answer: unknown, { payload }) => {
    const propertyData = readDetails(answer, payload);
    return propertyDetailsCame({
      ...placeOf(payload),
      isCommercial: propertyData.is_commercial,
      propertyData,
    });
  },
  failed,
});

const projectEpic = sellerRequest({
  on: fetchNewProjectDetails,
  overlap: 'latest',
  key: keyOf,
  request: ({ payload: { id, type } }, state, { ajax }) =>
    ajax.get(listingUrls.projectDetails(id) + queryOf({ type }), loginHeader(state)),
  done: (answer: unknown, { payload }) => {
    const project = fieldsOf(fieldsOf(answer).data);
    // The id that was read goes in last, over the raw one. Without it there is nothing to store,
    // so the reading stops with an error.
    const id = numberIn(project.id);
    if (id === undefined) throw new Error('The answer has no project');
    return propertyDetailsCame({ ...placeOf(payload), propertyData: { ...project, id } });
  },
  failed,
});

export const propDetailsEpics = [detailsEpic, projectEpic];
