import { getParamsForDetailPage } from '@tavreno/common/frame/links/createLinkUtilities';
import { getQueryParams, type QueryParams } from '@tavreno/common/shared/utilities/queryParams';
import { fetchSimilarProperties } from '../../search/property/propertyActions';
import { firstOf } from '@tavreno/common/frame/links/readLink';
import { openOverFront } from './resets';

/** The page of a home or a project. */
export const openHome = (id: string, type: string, url = ''): void =>
  openOverFront('dedicated', getParamsForDetailPage(id, type, url));

export const FROM_PUSH = 'notification_click';

/** Homes like one that somebody has seen: they open once they are known. */
export const navigateToSimilarSERP = (
  type: string,
  id: string,
  details?: Readonly<Record<string, unknown>>,
) => fetchSimilarProperties({ type, id, details, source: FROM_PUSH });

const SAVED = 'saved_properties';
/** Of each kind. The back end is asked for all of them at once. */
const MOST_HOMES = 50;

const idsIn = (value: QueryParams[string] | undefined): string[] =>
  firstOf(value)
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean)
    .slice(0, MOST_HOMES);

/** A list of homes that somebody has sent. */
export const openSharedListing = (url: string): void => {
  const { listName, rent, resale, project } = getQueryParams(url);
  const isSaved = (firstOf(listName) || SAVED) === SAVED;
  openOverFront('sharedHomes', {
    title: isSaved ? 'Saved homes' : 'Contacted homes',
    rent: idsIn(rent),
    resale: idsIn(resale),
    project: idsIn(project),
  });
};
